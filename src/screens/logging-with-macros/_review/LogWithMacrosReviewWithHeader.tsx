import { View } from 'react-native';

import { LogWithMacrosHeader } from './LogWithMacrosHeader';

/** The meal as it stands. */
export const LogWithMacrosReviewWithHeader = () => (
  <View style={{ flex: 1 }}>
    <LogWithMacrosHeader />
  </View>
);
