import type { ViewStyle } from 'react-native';

/** For areas that follow the fingers themselves: there a browser neither scrolls nor zooms the page. */
export const KHURUU_DAGAKH_TALBAI = { touchAction: 'none' } as ViewStyle;
