/*
 * Draws a single score as a round button and hands that score to `onSubmit` when pressed.
 */
import { View } from 'react-native';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';

interface ScoreBubbleProps {
  score: number;
  onSubmit: (score: number) => void;
}

/** One answer on the scale from 0 to 10. */
export function ScoreBubble({ score, onSubmit }: ScoreBubbleProps) {
  const styles = createStyles(useTheme());
  // The circle has a fixed size of 50, so the growth of the number with the system font is capped
  // at 1.4.
  return (
    <OpacityButton
      accessibilityLabel={`${score} of 10`}
      buttonId={`npsModal.score-${score}`}
      containerStyle={styles.place}
      onPress={() => onSubmit(score)}
      style={styles.content}>
      <View style={styles.circle}>
        <Headline maxFontSizeMultiplier={1.4} style={styles.number}>
          {score}
        </Headline>
      </View>
    </OpacityButton>
  );
}

/**
 * Six places of 16.66% take 99.96% of a row, so eleven scores wrap into 0 to 5 and 6 to 10.
 * Rounded up to 16.67%, six would need 100.02% and the sixth would wrap too.
 */
const createStyles = stylesFromTheme(({ colors: { buttons } }) => ({
  place: { width: '16.66%' },
  content: { alignItems: 'center' },
  circle: {
    alignItems: 'center',
    backgroundColor: buttons.filled.background,
    borderRadius: 25,
    height: 50,
    justifyContent: 'center',
    width: 50,
  },
  number: { color: buttons.filled.text },
}));
