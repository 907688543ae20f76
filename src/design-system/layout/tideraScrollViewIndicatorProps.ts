import type { ScrollViewProps } from 'react-native';

/** How lists and scroll views draw their scroll indicators. */
export const tideraScrollViewIndicatorProps = {
  scrollIndicatorInsets: { right: 1 },
  indicatorStyle: 'white',
} satisfies Partial<ScrollViewProps>;
