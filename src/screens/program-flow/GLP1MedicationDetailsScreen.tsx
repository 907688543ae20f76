/*
 * Collects the medication, its start date and, if the member likes, dose and frequency. All of it
 * goes straight into the GLP-1 answers; the only local state is whether the sheet for typing a
 * name is open. A listed medication is stored by its option name, while any other is stored as the
 * typed name or, failing that, as the label of the last card.
 */
import { useState } from 'react';

import { GLP1MedicationNameSheet } from '@/components/glp1/GLP1MedicationNameSheet';
import { pickMedicationStart } from '@/components/glp1/pickMedicationStart';
import { OptionCard } from '@/components/programs/OptionCard';
import {
  getOwnGLP1MedicationName,
  GLP1_MEDICATION_OPTIONS,
  GLP1_MEDICATION_OTHER_OPTION,
  isKnownGLP1MedicationName,
} from '@/data/glp1/treatmentStates';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { TideraTextInput } from '@/design-system/inputs/TideraTextInput';
import { Subhead } from '@/design-system/typography/Subhead';
import { ABBREV_MONTH_DAY_YEAR_FORMAT, formatDate, parseDate } from '@/lib/dateHelper/formatDate';

import { QuestionPage } from './_components/QuestionPage';
import { useGLP1Answers } from './_data/useGLP1Answers';
import { useProgramFlowRouter } from './_data/useProgramFlowRouter';

/**
 * The literal values serve as the stored answer, as the list key and as the end of the option id,
 * for example glp1MedicationDetails.weekly.
 */
const FREQUENCIES = [
  { frequency: 'weekly', title: 'Once a week' },
  { frequency: 'daily', title: 'Every day' },
] as const;

export function GLP1MedicationDetailsScreen() {
  useNewScreenHeaderStyle('GLP-1 Program');
  const { next } = useProgramFlowRouter();
  const { answers, change } = useGLP1Answers();
  const { medicationName, medicationStartDate, doseAmount, doseFrequency } = answers;
  const [isNaming, setIsNaming] = useState(false);
  // Any non-empty name that isn't among the known ones counts as other. A typed name therefore
  // keeps the last card marked although it equals no card title, and an empty name marks no card.
  const isOther = !!medicationName && !isKnownGLP1MedicationName(medicationName);
  // The picker starts from the present answer, and the answer changes only when the picker calls
  // back with a date.
  const pickStart = () =>
    pickMedicationStart(medicationStartDate, (date) => change({ medicationStartDate: date }));
  // The label is stored before the sheet opens, so closing the sheet without a name still leaves
  // an answer. If a name of the member's own is already there, it is kept; writing the label on
  // every press would wipe it out.
  const chooseOther = () => {
    // Whoever is not sure leaves it at that.
    if (!isOther) change({ medicationName: GLP1_MEDICATION_OTHER_OPTION });
    // This runs in both cases, so pressing the card again opens the sheet with the earlier name
    // for editing.
    setIsNaming(true);
  };
  // A name and a start date are required, dose and frequency are not. A name of blanks alone is
  // trimmed to nothing and keeps the button disabled.
  return (
    <QuestionPage
      buttonId="glp1MedicationDetails.next"
      disabled={!medicationName?.trim() || !medicationStartDate}
      onNext={next}
      question="What do you take?">
      <Subhead accessibilityRole="header" color="secondary">
        Medication
      </Subhead>
      {GLP1_MEDICATION_OPTIONS.map((name) => (
        <OptionCard
          isSelected={name === medicationName}
          key={name}
          onPress={() => change({ medicationName: name })}
          optionId={`glp1MedicationDetails.${name}`}
          title={name}
        />
      ))}
      <OptionCard
        description={getOwnGLP1MedicationName(medicationName) || undefined}
        isSelected={isOther}
        onPress={chooseOther}
        optionId={`glp1MedicationDetails.${GLP1_MEDICATION_OTHER_OPTION}`}
        title={GLP1_MEDICATION_OTHER_OPTION}
      />
      <GLP1MedicationNameSheet
        isVisible={isNaming}
        medicationName={medicationName}
        onClose={() => setIsNaming(false)}
        onSave={(name) => change({ medicationName: name })}
      />
      <Subhead accessibilityRole="header" color="secondary">
        Started on
      </Subhead>
      <TideraButton
        buttonId="glp1MedicationDetails.startDate"
        onPress={pickStart}
        size="medium"
        title={
          medicationStartDate
            ? formatDate(parseDate(medicationStartDate), ABBREV_MONTH_DAY_YEAR_FORMAT)
            : 'Choose a date'
        }
        type="tinted"
      />
      <Subhead accessibilityRole="header" color="secondary">
        Dose
      </Subhead>
      <TideraTextInput
        accessibilityLabel="Dose"
        inputId="glp1MedicationDetails.dose"
        onChangeText={(text) => change({ doseAmount: text })}
        placeholder="2.5 mg (optional)"
        value={doseAmount ?? ''}
      />
      {FREQUENCIES.map(({ frequency, title }) => (
        <OptionCard
          isSelected={frequency === doseFrequency}
          key={frequency}
          onPress={() => change({ doseFrequency: frequency })}
          optionId={`glp1MedicationDetails.${frequency}`}
          title={title}
        />
      ))}
    </QuestionPage>
  );
}
