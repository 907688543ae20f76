import { Text } from 'react-native';

/** Stands in Today's place when the start is measured, see `scripts/measureStart.mjs`. */
export const NowRootContainer = () => <Text testID="empty">Empty</Text>;
