/*
 * Draws the quiet form of the dose reminder: an icon, a heading, a text made by describeDose and
 * an Edit button in one row. It keeps no state and logs nothing; GLP1ProgramHub picks it over the
 * larger card when the dose isn't prominent, and hands in the callback behind Edit.
 */
import { View } from 'react-native';

import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import type { GLP1NextDose } from '@/data/glp1/glp1NextDose';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { Card } from '@/design-system/cards/Card';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { TEXT_SCALE } from '@/design-system/typography/textScale';

import { describeDose } from './doseTexts';
import { IconDisc } from './IconDisc';

interface GLP1CompactDoseRowProps {
  nextDose: GLP1NextDose;
  onEditSchedule: () => void;
}

/** When the next dose is, while there is nothing to do about it. */
export function GLP1CompactDoseRow({ nextDose, onEditSchedule }: GLP1CompactDoseRowProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // Picks both the icon and the heading. Every status other than 'completed' gets the needle and
  // 'Next dose', so a status added later falls there too.
  const isCompleted = nextDose.status === 'completed';
  return (
    <Card style={[createProgramCardStyles(theme).card, styles.row]} testID="glp1-compact-dose-row">
      <IconDisc name={isCompleted ? 'check' : 'needle'} />
      <View style={styles.texts}>
        <FootnoteStrong>{isCompleted ? 'Dose completed' : 'Next dose'}</FootnoteStrong>
        <Footnote color="secondary">{describeDose(nextDose)}</Footnote>
      </View>
      <InlineTextButton
        accessibilityLabel="Edit dose schedule"
        buttonId="glp1NextDose.editCompact"
        label="Edit"
        onPress={onEditSchedule}
        textStyle={TEXT_SCALE.footnoteStrong}
      />
    </Card>
  );
}

/**
 * The texts take the free width, which pushes Edit to the far end and lets long dose texts wrap.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm, padding: spacing.m },
  texts: { flex: 1 },
}));
