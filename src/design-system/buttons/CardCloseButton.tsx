/*
 * A small, muted close glyph on an OpacityButton. A style from the caller replaces the centring
 * style instead of adding to it.
 */
import { StyleSheet } from 'react-native';

import { TideraIcon } from '@/design-system/icons/TideraIcon';

import { OpacityButton, type OpacityButtonProps } from './OpacityButton';

/** The close control in a card's corner. */
export const CardCloseButton = (props: Omit<OpacityButtonProps, 'children'>) => (
  <OpacityButton accessibilityLabel="Close" style={styles.corner} {...props}>
    <TideraIcon color="tertiary" name="close" size={20} />
  </OpacityButton>
);

/**
 * Centres the glyph; the position comes from outside.
 */
const styles = StyleSheet.create({ corner: { alignItems: 'center', justifyContent: 'center' } });
