/*
 * Compares the program of the selected day with the active one and shows a short note when they
 * differ. Both come from queries, and nothing is drawn until both have settled or when there is no
 * active program.
 */
import { View } from 'react-native';

import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import { useActiveProgram } from '@/data/programs/useActiveProgram';
import { useProgramForDate } from '@/data/programs/useProgramForDate';
import { Card } from '@/design-system/cards/Card';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';

/** Tells that the member followed another program on that day ("yyyy-MM-dd"). */
export function ProgramDateCallout({ selectedDate }: { selectedDate: string }) {
  const styles = createStyles(useTheme());
  const { data: active, isLoading: isActiveLoading } = useActiveProgram();
  const { data: program, isLoading } = useProgramForDate(selectedDate);
  // Without the wait, a program still loading would look like a day without one, and the note
  // could flash up wrongly.
  if (!active || isActiveLoading || isLoading) return null;
  // Types are compared, so an earlier run of the same type gives no note. With no program found, a
  // day before the active start counts as another program. Plain string comparison works because
  // zero-padded "yyyy-MM-dd" text sorts by date; the start day itself is not earlier, and a
  // missing start date gives false.
  const wasInAnother = program
    ? program.programType !== active.programType
    : !!active.startDate && selectedDate < active.startDate;
  if (!wasInAnother) return null;
  return (
    <Card defaultPadding glassBorder={false} style={styles.card}>
      <View style={styles.row}>
        <TideraCommunityIcon color="secondary" name="information-outline" size={16} />
        <Callout color="secondary" style={styles.text}>
          {program?.definition.title
            ? `You were in the "${program.definition.title}" program on this date.`
            : 'You were in a different program on this date.'}
        </Callout>
      </View>
    </Card>
  );
}

const createStyles = stylesFromTheme((theme) => ({
  card: createProgramCardStyles(theme).card,
  row: { alignItems: 'center', flexDirection: 'row', gap: theme.spacing.s },
  text: { flex: 1 },
}));
