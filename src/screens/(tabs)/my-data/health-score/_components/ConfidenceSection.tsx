/*
 * Shows the confidence of a single area and, if there are some, the reasons for it, below a
 * dividing line.
 */
import { View } from 'react-native';

import type { ScoreConfidence } from '@/data/gql/enums';
import { toTitleCase } from '@/data/health-score/scoreTexts';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';

import { Reasons } from './Reasons';

interface ConfidenceSectionProps {
  confidence: ScoreConfidence;
  reasons: readonly string[] | null;
}

/** How sure the score of an area is. */
export function ConfidenceSection({ confidence, reasons }: ConfidenceSectionProps) {
  const styles = createStyles(useTheme());
  // The double negation matters for an empty list: a bare length of 0 would be rendered as a
  // child, and React Native fails on text outside a text component.
  return (
    <View style={styles.section}>
      <TideraText fontSize={15} fontWeight="600">
        Confidence: {toTitleCase(confidence)}
      </TideraText>
      {!!reasons?.length && <Reasons reasons={reasons} />}
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  section: {
    borderTopColor: colors.glassDivider,
    borderTopWidth: 1,
    gap: spacing.xs,
    paddingBottom: spacing.s,
    paddingTop: spacing.m,
  },
}));
