/*
 * Gives the card its surface, in one of two forms. Without cardOnPress it is a plain View that
 * gets its background, padding and margin here; with it, a PressableCard takes over and is told
 * about padding and margin through its props.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { PressableCard } from '@/design-system/cards/PressableCard';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

interface InfoCardContainerProps {
  cardOnPress?: () => void;
  defaultPadding: boolean;
  defaultMargin: boolean;
  children: ReactNode;
}

export function InfoCardContainer({
  cardOnPress,
  defaultMargin,
  defaultPadding,
  children,
}: InfoCardContainerProps) {
  const styles = createStyles(useTheme());
  if (!cardOnPress)
    return (
      <View style={[styles.card, defaultPadding && styles.padding, defaultMargin && styles.margin]}>
        {children}
      </View>
    );
  return (
    <PressableCard
      cardId="infoCard"
      defaultMargin={defaultMargin}
      defaultPadding={defaultPadding}
      onPress={cardOnPress}
      style={styles.corners}>
      {children}
    </PressableCard>
  );
}

/**
 * Clipping makes a picture at the edge follow the rounded corners, so both forms need it. The
 * padding of 16 is the figure that InfoCard's picture undoes with negative margins.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors }) => ({
  card: { backgroundColor: colors.background.secondary, borderRadius: borderRadii.lg, overflow: 'hidden' },
  corners: { borderRadius: borderRadii.lg, overflow: 'hidden' },
  padding: { padding: 16 },
  margin: { marginVertical: 6 },
}));
