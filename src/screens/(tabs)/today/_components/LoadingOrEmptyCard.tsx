/*
 * Shows a spinner or a message in one card of fixed height, so that the change from loading to
 * empty does not move what lies below.
 */
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';

import { Card } from '@/design-system/cards/Card';
import { createTodayCardStyles } from '@/design-system/cards/createTodayCardStyles';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';

interface LoadingOrEmptyCardProps {
  loading: boolean;
  emptyMessage: string;
  /**
   * Comes last in the card's style list, so a value given here wins over the card's own, its
   * height included.
   */
  style?: StyleProp<ViewStyle>;
}

export function LoadingOrEmptyCard({ loading, emptyMessage, style }: LoadingOrEmptyCardProps) {
  const theme = useTheme();
  const { lightCardShadow, lightCardSurface } = createTodayCardStyles(theme);
  return (
    <Card
      defaultMargin
      glass={theme.dark}
      style={[createStyles(theme).card, lightCardSurface, lightCardShadow, style]}>
      {loading ? (
        <ActivityIndicator color={theme.colors.text.secondary} size="small" />
      ) : (
        <Headline>{emptyMessage}</Headline>
      )}
    </Card>
  );
}

/**
 * Both states are centred within the same 140, and neither the spinner nor the message decides the
 * height.
 */
const createStyles = stylesFromTheme(() => ({
  card: { alignItems: 'center', height: 140, justifyContent: 'center' },
}));
