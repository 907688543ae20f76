import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ADD_ITEMS_MODE_SELECTOR_HEIGHT } from './loggingHeights';

/** The modes to add items and the search field over them, with some air. */
const BARS_HEIGHT = ADD_ITEMS_MODE_SELECTOR_HEIGHT + 72;

/** The foot of what it holds stands clear of the bars that add items. */
export const AboveAddItemsBars = ({ children }: { children: ReactNode }) => (
  <View pointerEvents="box-none" style={[styles.place, { bottom: BARS_HEIGHT + useSafeAreaInsets().bottom }]}>
    {children}
  </View>
);

const styles = StyleSheet.create({ place: { left: 0, position: 'absolute', right: 0 } });
