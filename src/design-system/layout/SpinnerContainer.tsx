import type { StyleProp, ViewStyle } from 'react-native';

import { TideraContentView } from '@/design-system/cards/TideraContentView';

import { LoadingIndicator } from './LoadingIndicator';

/** Holds a screen's place while it loads. */
export const SpinnerContainer = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <TideraContentView defaultPadding style={style}>
    <LoadingIndicator size="large" />
  </TideraContentView>
);
