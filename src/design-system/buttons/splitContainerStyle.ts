import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** What places a view among others, as opposed to its looks and its own content. */
const OUTER_KEYS = new Set(
  [
    'margin marginTop marginBottom marginLeft marginRight marginHorizontal marginVertical marginStart marginEnd',
    'width height minWidth minHeight maxWidth maxHeight alignSelf flex flexGrow flexShrink flexBasis',
    'position top bottom left right',
  ].flatMap((keys) => keys.split(' ')),
);

/** Splits a style between an outer view, which takes the place, and an inner one, which takes the looks. */
export function splitContainerStyle(style: StyleProp<ViewStyle>): { outer: ViewStyle; inner: ViewStyle } {
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  const pick = (isOuter: boolean): ViewStyle =>
    Object.fromEntries(entries.filter(([key]) => OUTER_KEYS.has(key) === isOuter));
  return { outer: pick(true), inner: pick(false) };
}
