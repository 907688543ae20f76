/*
 * Draws one habit's ring with a fixed size and stroke, in a box that keeps its room because the
 * ring is positioned absolutely.
 */
import { StyleSheet, View } from 'react-native';

import { type HabitRingProps, SingleRing } from './SingleRing';

const SIZE = 45;
const STROKE_WIDTH = 9;

/** The small ring of a card. */
export const RingSingle = (props: HabitRingProps) => (
  <View style={styles.box}>
    <SingleRing {...props} size={SIZE} strokeWidth={STROKE_WIDTH} />
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', height: SIZE, justifyContent: 'center', width: SIZE },
});
