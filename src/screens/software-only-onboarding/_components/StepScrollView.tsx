/*
 * Puts a step's content in a scroll view and the navigation bar over its lower end. The bar
 * reports its height on layout, and that height becomes bottom padding of the content.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Layout } from '@/constants/Layout';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';

import { Navigation } from './Navigation';

/**
 * The layout callback is left out because this component needs it for measuring the bar.
 */
interface StepScrollViewProps extends Omit<Parameters<typeof Navigation>[0], 'children' | 'onLayout'> {
  children: ReactNode;
}

/** What a step says, over its buttons. Its end can be scrolled clear of them. */
export function StepScrollView({ children, ...navigation }: StepScrollViewProps) {
  // Zero until the first layout. A bar 90 high then gives a bottom padding of 110, so the last
  // line can be scrolled above it.
  const [barHeight, setBarHeight] = useState(0);
  return (
    <>
      <TideraScrollView contentContainerStyle={[styles.content, { paddingBottom: barHeight + 20 }]}>
        {children}
      </TideraScrollView>
      <Navigation {...navigation} onLayout={({ nativeEvent }) => setBarHeight(nativeEvent.layout.height)} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, paddingHorizontal: Layout.padding.screenHorizontal, paddingTop: 24 },
});
