/*
 * Lists the treatment answers as rows and opens the matching editor when one is pressed. Values
 * come from useGLP1Answers, and every editor writes back through its change function with just the
 * field it is about, so the rows and the editors draw from the same answers. Local state holds
 * nothing but the name of the open editor. The details of the medication depend on the treatment
 * state and disappear when that state does not call for them.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { GLP1DoseAmountSheet } from '@/components/glp1/GLP1DoseAmountSheet';
import { GLP1MedicationPicker } from '@/components/glp1/GLP1MedicationPicker';
import { GLP1TreatmentStatePicker } from '@/components/glp1/GLP1TreatmentStatePicker';
import { pickMedicationStart } from '@/components/glp1/pickMedicationStart';
import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import { GLP1_TREATMENT_STATE_LABELS, shouldShowGLP1MedicationDetails } from '@/data/glp1/treatmentStates';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { CardGroup } from '@/design-system/layout/CardGroup';
import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { Title3 } from '@/design-system/typography/Title3';

import { useGLP1Answers } from '../_data/useGLP1Answers';
import { formatGLP1EnrollmentSchedule, formatGLP1EnrollmentStartDate } from '../_utils/glp1EnrollmentTexts';
import { GLP1EnrollmentScheduleSheet } from './GLP1EnrollmentScheduleSheet';

/**
 * The start date has no entry, because pickMedicationStart brings its own picker and needs no
 * sheet in this tree.
 */
type Editor = 'treatmentState' | 'medication' | 'dose' | 'schedule';

/** What the member has answered about her treatment. Until the program starts, each answer can be changed here. */
export function GLP1EnrollmentSummary() {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { answers, change } = useGLP1Answers();
  // The default applies when no state has been answered. It then feeds the label, the check for
  // the detail rows and the state picker, so all three agree.
  const { doseAmount, medicationName, medicationStartDate, treatmentState = 'not_set' } = answers;
  // One value instead of a flag per sheet, so no two editors can be open together. Undefined means
  // that none is.
  const [editor, setEditor] = useState<Editor>();
  const close = () => setEditor(undefined);
  // Hands over the present date as the starting point and stores the one that is picked.
  const pickStart = () =>
    pickMedicationStart(medicationStartDate, (date) => change({ medicationStartDate: date }));
  // Needs the key because the detail rows are rendered as an array. The id serves as key and as
  // the end of the button id, as in "glp1EnrollmentSummary.dose".
  const row = (id: string, label: string, value: string, onPress: () => void) => (
    <StatusRow
      buttonId={`glp1EnrollmentSummary.${id}`}
      key={id}
      label={label}
      onPress={onPress}
      value={value}
    />
  );
  // An empty name or amount counts as missing, too: || turns both undefined and '' into "Not set".
  // The editors stay mounted and are shown by isVisible. In the schedule sheet the answers are
  // spread first, so the explicit props after them win, and change fits as onChange because both
  // take a part of the answers.
  return (
    <View style={styles.section}>
      <Title3 accessibilityRole="header">Treatment</Title3>
      <CardGroup
        dividerLeftIndent={theme.spacing.m}
        dividerRightIndent={theme.spacing.m}
        style={createProgramCardStyles(theme).card}>
        {row('status', 'Status', GLP1_TREATMENT_STATE_LABELS[treatmentState], () =>
          setEditor('treatmentState'),
        )}
        {shouldShowGLP1MedicationDetails(treatmentState) && [
          row('medication', 'Medication', medicationName || 'Not set', () => setEditor('medication')),
          row('dose', 'Dose', doseAmount || 'Not set', () => setEditor('dose')),
          row('started', 'Started', formatGLP1EnrollmentStartDate(medicationStartDate), pickStart),
          row('schedule', 'Schedule', formatGLP1EnrollmentSchedule(answers), () => setEditor('schedule')),
        ]}
      </CardGroup>
      <GLP1TreatmentStatePicker
        isVisible={editor === 'treatmentState'}
        onClose={close}
        onSelectTreatmentState={(state) => change({ treatmentState: state })}
        profile={{ treatmentState }}
      />
      <GLP1MedicationPicker
        isVisible={editor === 'medication'}
        medicationName={medicationName}
        onClose={close}
        onSelect={(name) => change({ medicationName: name })}
      />
      <GLP1DoseAmountSheet
        doseAmount={doseAmount}
        isVisible={editor === 'dose'}
        onClose={close}
        onSave={(amount) => change({ doseAmount: amount })}
      />
      <GLP1EnrollmentScheduleSheet
        {...answers}
        isVisible={editor === 'schedule'}
        onChange={change}
        onClose={close}
      />
    </View>
  );
}

/**
 * The value arrives as finished text, so the caller decides how a date or a missing answer reads.
 */
interface StatusRowProps {
  label: string;
  value: string;
  buttonId: string;
  onPress: () => void;
}

/** An answer that a press changes. */
function StatusRow({ label, value, buttonId, onPress }: StatusRowProps) {
  const styles = createStyles(useTheme());
  // Label and value are joined for screen readers, so a row is read as one phrase, such as "Dose,
  // Not set".
  return (
    <PressableWithHighlight
      accessibilityLabel={`${label}, ${value}`}
      onPress={onPress}
      pressableId={buttonId}>
      <View style={styles.row}>
        <Footnote color="secondary">{label}</Footnote>
        <View style={styles.value}>
          <FootnoteStrong style={styles.valueText}>{value}</FootnoteStrong>
          <TideraCommunityIcon color="tertiary" name="chevron-right" size={18} />
        </View>
      </View>
    </PressableWithHighlight>
  );
}

/**
 * Shared by the section and its rows. The value and its text may both shrink, so a long medication
 * name wraps instead of pushing the chevron out of the row. The dotted underline marks the text as
 * something that can be changed.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  section: { gap: spacing.sm },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.m,
    justifyContent: 'space-between',
    minHeight: 52,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
  value: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: spacing.xs },
  valueText: {
    flexShrink: 1,
    textAlign: 'right',
    textDecorationColor: colors.text.primary,
    textDecorationLine: 'underline',
    textDecorationStyle: 'dotted',
  },
}));
