/*
 * Frames whatever stands in place of a log, such as a skeleton or a failure, and sets a neutral
 * header title meanwhile.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { transparentHeaderOptions } from '@/design-system/headers/navigatorOptions';
import { useHeaderHeightPatched } from '@/design-system/headers/useHeaderHeightPatched';

import { MIN_HEADER_HEIGHT_EXCLUDING_TOP_INSET } from './MIN_HEADER_HEIGHT_EXCLUDING_TOP_INSET';
import { NativeHeaderWithAnimatedBackground } from './NativeHeaderWithAnimatedBackground';

/** A page of a log that is not there, yet or at all. */
export function PlaceholderPage({ children }: PropsWithChildren) {
  // Nothing on this page scrolls or writes to this value. It stays at 0, before the start of the
  // input range, so the header's ground remains invisible.
  const scrollY = useSharedValue(0);
  const { top } = useSafeAreaInsets();
  const headerHeight = useHeaderHeightPatched();
  return (
    <View style={styles.page}>
      <NativeHeaderWithAnimatedBackground
        headerOptions={transparentHeaderOptions}
        headerTitle="..."
        input={[headerHeight, MIN_HEADER_HEIGHT_EXCLUDING_TOP_INSET + top]}
        scrollY={scrollY}
      />
      {children}
    </View>
  );
}

/**
 * The header's ground is positioned absolutely and takes no room in the layout, so the page itself
 * pushes its children down.
 */
const styles = StyleSheet.create({ page: { flex: 1, paddingTop: 120 } });
