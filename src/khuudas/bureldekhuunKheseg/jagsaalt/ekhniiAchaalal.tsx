import { ActivityIndicator } from 'react-native';
import { UNGU, ZAI } from '../ungu';

/** The spinner of a list that has no rows yet; later pages have theirs under the last row. */
export function EkhniiAchaalal({
  jagsaalt,
  jagsaaltDuudajBaina,
}: {
  jagsaalt: readonly unknown[];
  jagsaaltDuudajBaina: boolean;
}) {
  if (jagsaalt.length > 0 || !jagsaaltDuudajBaina) return null;
  return (
    <ActivityIndicator
      accessibilityLabel="Уншиж байна"
      size={30}
      color={UNGU.textBudeg}
      style={{ margin: ZAI.x4 }}
    />
  );
}
