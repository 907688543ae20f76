/*
 * Lays its children over one another in a square box; the rings are positioned absolutely, so
 * centring them gives them one common centre.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Centres rings on one another. */
export const ConcentricRings = ({ size, children }: { size: number; children: ReactNode }) => (
  <View style={[styles.rings, { height: size, width: size }]}>{children}</View>
);

const styles = StyleSheet.create({
  rings: { alignItems: 'center', alignSelf: 'center', justifyContent: 'center', overflow: 'visible' },
});
