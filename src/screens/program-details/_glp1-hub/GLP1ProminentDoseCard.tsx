/*
 * Draws the large dose card: a tile with weekday and day of the month beside a heading, the time
 * and the medication. All of it is derived from nextDose, and no state is kept. Whether the status
 * has an entry in STATUS_LINES settles both the heading and whether the dose can be logged from
 * here.
 */
import { View } from 'react-native';

import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import type { GLP1NextDose } from '@/data/glp1/glp1NextDose';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { Card } from '@/design-system/cards/Card';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { TEXT_SCALE } from '@/design-system/typography/textScale';
import { Title1 } from '@/design-system/typography/Title1';
import { Title2 } from '@/design-system/typography/Title2';
import { DAY_OF_MONTH_ONLY_FORMAT, formatDate, parseDate } from '@/lib/dateHelper/formatDate';

import { formatDoseTime } from './doseTexts';

interface GLP1ProminentDoseCardProps {
  nextDose: GLP1NextDose;
  /**
   * Takes no date: the hub binds the dose's scheduledDate before passing this in.
   */
  onLogDose: () => void;
  onEditSchedule: () => void;
}

/**
 * Partial makes a lookup possibly undefined, and that absence is used as a signal: 'due' gives
 * 'Due today' and the Log dose button, a status with no entry gives 'Coming up' and no button.
 * Adding an entry here therefore also brings up the button for that status.
 */
const STATUS_LINES: Partial<Record<string, string>> = { overdue: 'Dose due now', due: 'Due today' };

/** A dose that is due, or soon will be. */
export function GLP1ProminentDoseCard({ nextDose, onLogDose, onEditSchedule }: GLP1ProminentDoseCardProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // A missing or empty label leaves out its line. The !! below turns an empty one into false, so
  // no bare string ends up inside a View, where React Native doesn't want text.
  const { medicationLabel, scheduledDate, status } = nextDose;
  // One parsed day feeds both parts of the tile, so the weekday and the number can't disagree.
  // 'EEE' is the short weekday name: in English a Tuesday reads TUE.
  const day = parseDate(scheduledDate);
  const statusLine = STATUS_LINES[status];
  return (
    <Card style={[createProgramCardStyles(theme).card, styles.card]} testID="glp1-prominent-dose-card">
      <View style={styles.top}>
        <TideraCommunityIcon color="interactiveTint" name="calendar-clock" size={18} />
        <FootnoteStrong color="secondary" style={styles.eyebrow}>
          NEXT DOSE
        </FootnoteStrong>
        <InlineTextButton
          accessibilityLabel="Edit dose schedule"
          buttonId="glp1NextDose.editProminent"
          label="Edit"
          onPress={onEditSchedule}
          textStyle={TEXT_SCALE.footnoteStrong}
        />
      </View>
      <View style={styles.hero}>
        <View style={styles.tile}>
          <FootnoteStrong color="interactive">{formatDate(day, 'EEE').toUpperCase()}</FootnoteStrong>
          <Title2>{formatDate(day, DAY_OF_MONTH_ONLY_FORMAT)}</Title2>
        </View>
        <View style={styles.texts}>
          <Title1>{statusLine ?? 'Coming up'}</Title1>
          <Title2>{formatDoseTime(nextDose)}</Title2>
          {!!medicationLabel && <Body color="secondary">{medicationLabel}</Body>}
        </View>
      </View>
      {statusLine && <TideraButton buttonId="glp1NextDose.logDose" onPress={onLogDose} title="Log dose" />}
    </Card>
  );
}

/**
 * The tile has a fixed width but just a minimum height, so it can grow when the text is enlarged.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  card: { gap: spacing.m, padding: spacing.m },
  top: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  eyebrow: { flex: 1 },
  hero: { alignItems: 'center', flexDirection: 'row', gap: spacing.m },
  tile: {
    alignItems: 'center',
    backgroundColor: colors.background.positive,
    borderRadius: borderRadii.lg,
    justifyContent: 'center',
    minHeight: 78,
    width: 72,
  },
  texts: { flex: 1 },
}));
