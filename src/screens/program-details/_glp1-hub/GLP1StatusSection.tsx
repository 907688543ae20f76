/*
 * Shows the treatment state, medication, dose and start date from the profile, and lets each be
 * edited in place. One editor value says which of the three sheets is open; the start date goes
 * through pickMedicationStart instead. Every edit passes through save, which hands the running
 * save to tellIfNotSaved and then calls onChanged, so the parent can refresh what depends on the
 * treatment. Until a profile is there, a placeholder or a retry card stands in for the whole
 * section.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { GLP1DoseAmountSheet } from '@/components/glp1/GLP1DoseAmountSheet';
import { GLP1MedicationPicker } from '@/components/glp1/GLP1MedicationPicker';
import { GLP1TreatmentStatePicker } from '@/components/glp1/GLP1TreatmentStatePicker';
import { pickMedicationStart } from '@/components/glp1/pickMedicationStart';
import { tellIfNotSaved } from '@/components/glp1/tellIfNotSaved';
import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import { GLP1_TREATMENT_STATE_LABELS } from '@/data/glp1/treatmentStates';
import { useGLP1ProgramProfile } from '@/data/glp1/useGLP1ProgramProfile';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { Card } from '@/design-system/cards/Card';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { CardGroup } from '@/design-system/layout/CardGroup';
import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { Title3 } from '@/design-system/typography/Title3';
import { ABBREV_MONTH_DAY_YEAR_FORMAT, formatDate, parseDate } from '@/lib/dateHelper/formatDate';

/**
 * The start date has no entry, as its picker is opened by a call and not by a visible flag.
 */
type Editor = 'treatmentState' | 'medication' | 'dose';

/** What the member has told of her treatment. Each answer can be changed in its place. */
export function GLP1StatusSection({ onChanged }: { onChanged: () => void }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { card } = createProgramCardStyles(theme);
  // Calls the same hook as the hub rather than taking props, so this section judges loading and
  // failure for itself.
  const {
    profile,
    isLoading,
    refetch,
    setDoseAmount,
    setMedicationName,
    setMedicationStartDate,
    setTreatmentState,
  } = useGLP1ProgramProfile();
  // undefined means that no sheet is open; a single value rather than a flag per sheet rules out
  // two being open at once. It stands above the early returns because hooks must run in the same
  // order on each render.
  const [editor, setEditor] = useState<Editor>();
  const close = () => setEditor(undefined);
  // The setter has already been called when its promise arrives here, so saving is under way
  // before tellIfNotSaved sees it. onChanged waits for tellIfNotSaved to resolve; called earlier,
  // it could refresh from the old treatment.
  const save = (saving: Promise<boolean>) => void tellIfNotSaved(saving).then(onChanged);

  // Comes before the profile check, since a profile that is still loading would otherwise be
  // reported as a failure.
  if (isLoading)
    return (
      <Card style={[card, styles.loading]}>
        <Skeleton height={14} radius={4} width={112} />
        <Skeleton height={24} radius={4} width={116} />
      </Card>
    );
  // Tests for the profile and not for an error flag, so a failed refetch leaves the details on
  // screen as long as the hook still returns them. No editor can open here, because the sheets are
  // mounted only below.
  if (!profile)
    return (
      <Card style={[card, styles.failure]}>
        <FootnoteStrong>Unable to load treatment</FootnoteStrong>
        <Body color="secondary">Try again before changing treatment details.</Body>
        <TideraButton
          buttonId="glp1Status.retry"
          onPress={() => void refetch()}
          size="small"
          title="Retry"
          type="tinted"
        />
      </Card>
    );

  const { doseAmount, medicationName, medicationStartDate, treatmentState } = profile;
  // Hands over the stored start date, and saves the picked one through the same path as the
  // sheets.
  const pickStart = () =>
    pickMedicationStart(medicationStartDate, (date) => save(setMedicationStartDate(date)));
  return (
    <>
      <CardGroup dividerLeftIndent={theme.spacing.m} dividerRightIndent={theme.spacing.m} style={card}>
        <View style={styles.summary}>
          <View style={styles.header}>
            <TideraCommunityIcon color="interactiveTint" name="needle" size={18} />
            <FootnoteStrong color="secondary" style={styles.eyebrow}>
              TREATMENT
            </FootnoteStrong>
            <InlineTextButton
              accessibilityLabel="Edit treatment status"
              buttonId="glp1Status.update"
              label="Edit"
              onPress={() => setEditor('treatmentState')}
            />
          </View>
          <Title3>{GLP1_TREATMENT_STATE_LABELS[treatmentState]}</Title3>
        </View>
        <StatusRow label="Medication" onPress={() => setEditor('medication')} value={medicationName} />
        <StatusRow label="Dose" onPress={() => setEditor('dose')} value={doseAmount} />
        <StatusRow
          label="Started"
          onPress={pickStart}
          value={
            medicationStartDate && formatDate(parseDate(medicationStartDate), ABBREV_MONTH_DAY_YEAR_FORMAT)
          }
        />
      </CardGroup>
      <GLP1TreatmentStatePicker
        isVisible={editor === 'treatmentState'}
        onClose={close}
        onSelectTreatmentState={(state) => save(setTreatmentState(state))}
        profile={profile}
      />
      <GLP1MedicationPicker
        isVisible={editor === 'medication'}
        medicationName={medicationName}
        onClose={close}
        onSelect={(name) => save(setMedicationName(name))}
      />
      <GLP1DoseAmountSheet
        doseAmount={doseAmount}
        isVisible={editor === 'dose'}
        onClose={close}
        onSave={(amount) => save(setDoseAmount(amount))}
      />
    </>
  );
}

interface StatusRowProps {
  label: string;
  /**
   * null means not answered yet; the row then reads 'Not set' and says the same to screen readers.
   */
  value: string | null;
  onPress: () => void;
}

/**
 * The label doubles as the source of the id: 'Started' gives 'glp1Status.started'. Renaming or
 * translating a label therefore changes the id as well.
 */
function StatusRow({ label, value, onPress }: StatusRowProps) {
  const styles = createStyles(useTheme());
  return (
    <PressableWithHighlight
      accessibilityLabel={`${label}, ${value ?? 'not set'}`}
      onPress={onPress}
      pressableId={`glp1Status.${label.toLowerCase()}`}>
      <View style={styles.row}>
        <Footnote color="secondary">{label}</Footnote>
        <FootnoteStrong style={styles.value}>{value ?? 'Not set'}</FootnoteStrong>
        <TideraCommunityIcon color="tertiary" name="chevron-right" size={18} />
      </View>
    </PressableWithHighlight>
  );
}

/**
 * The loading card's minimum height keeps room for the rows to come, which lessens the jump when
 * the profile arrives. In a row, value takes the free width and aligns right, so it sits beside
 * the chevron.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  loading: { gap: spacing.s, minHeight: 168, padding: spacing.m },
  failure: { alignItems: 'flex-start', gap: spacing.s, padding: spacing.m },
  summary: {
    gap: spacing.xs,
    paddingBottom: spacing.sm,
    paddingHorizontal: spacing.m,
    paddingTop: spacing.s,
  },
  header: { alignItems: 'center', flexDirection: 'row', gap: spacing.s, minHeight: 32 },
  eyebrow: { flex: 1 },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.s,
    minHeight: 52,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
  value: { flex: 1, textAlign: 'right' },
}));
