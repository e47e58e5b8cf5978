import { RefreshControl, type RefreshControlProps } from 'react-native';

/** The `refreshControl` of scroll areas and lists: pulling them down refreshes them. */
export function SergeekhTatalt(props: RefreshControlProps) {
  return <RefreshControl title="Уншиж байна..." {...props} />;
}
