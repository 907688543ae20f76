/*
 * Gives its children a raised, padded card that takes the room its parent leaves. Spare height
 * goes between the children, so the first of several stands at the top and the last at the bottom.
 */
import type { PropsWithChildren } from 'react';

import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

/** The frame of the energy cards. */
export const EnergyCardContainer = ({ children }: PropsWithChildren) => (
  <RaisedCard style={createStyles(useTheme()).card}>{children}</RaisedCard>
);

const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  card: {
    borderRadius: borderRadii.lg,
    flex: 1,
    gap: spacing.s,
    justifyContent: 'space-between',
    padding: spacing.m,
  },
}));
