import { StatusBar } from 'react-native';

import type { Theme } from './Theme';

/** Content is drawn under the bar. */
export const AppStatusBar = ({ theme }: { theme: Theme }) => (
  <StatusBar
    backgroundColor={theme.colors.background.primary}
    barStyle={theme.dark ? 'light-content' : 'dark-content'}
    translucent
  />
);
