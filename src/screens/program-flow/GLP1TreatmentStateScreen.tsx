/*
 * Asks for the state of the treatment, writes each press into the GLP-1 answers and lets the
 * member go on only when one state is set.
 */
import { OptionCard } from '@/components/programs/OptionCard';
import {
  GLP1_TREATMENT_STATE_CHOICES,
  GLP1_TREATMENT_STATE_HELP,
  GLP1_TREATMENT_STATE_LABELS,
} from '@/data/glp1/treatmentStates';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';

import { QuestionPage } from './_components/QuestionPage';
import { useGLP1Answers } from './_data/useGLP1Answers';
import { useProgramFlowRouter } from './_data/useProgramFlowRouter';

export function GLP1TreatmentStateScreen() {
  useNewScreenHeaderStyle('GLP-1 Program');
  const { next } = useProgramFlowRouter();
  // The answers decide which card is marked, so a state that is already known shows as chosen when
  // the screen opens, and Next can be pressed at once. Pressing another card replaces it, since
  // there is one field for all the choices.
  const { answers, change } = useGLP1Answers();
  return (
    <QuestionPage
      buttonId="glp1TreatmentState.next"
      disabled={!answers.treatmentState}
      onNext={next}
      question="Where are you in your GLP-1 journey?">
      {GLP1_TREATMENT_STATE_CHOICES.map((state) => (
        <OptionCard
          description={GLP1_TREATMENT_STATE_HELP[state]}
          isSelected={state === answers.treatmentState}
          key={state}
          onPress={() => change({ treatmentState: state })}
          optionId={`glp1TreatmentState.${state}`}
          title={GLP1_TREATMENT_STATE_LABELS[state]}
        />
      ))}
    </QuestionPage>
  );
}
