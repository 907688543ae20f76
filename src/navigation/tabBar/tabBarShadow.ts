import type { ViewStyle } from 'react-native';

/** In the light theme the bar's glass has no frame to stand out by. */
export const tabBarShadow: ViewStyle = { boxShadow: '0 2px 8px rgba(0, 0, 0, 0.12)' };
