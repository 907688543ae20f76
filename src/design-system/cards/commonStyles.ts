/*
 * Holds small layout styles that need no theme, to be combined in style lists.
 */
import { StyleSheet } from 'react-native';

/**
 * `spaceBetween`, `start` and `end` set the same property, so the last one in a list wins.
 */
export const commonStyles = StyleSheet.create({
  flex1: { flex: 1 },
  flexCenter: { alignItems: 'center', justifyContent: 'center' },
  flexAlignCenter: { alignItems: 'center' },
  textCentered: { textAlign: 'center' },
  alignSelfCenter: { alignSelf: 'center' },
  row: { flexDirection: 'row' },
  column: { flexDirection: 'column' },
  spaceBetween: { justifyContent: 'space-between' },
  start: { justifyContent: 'flex-start' },
  end: { justifyContent: 'flex-end' },
  opacity0: { opacity: 0 },
});
