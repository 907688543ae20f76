import { OptionCard } from '@/components/programs/OptionCard';
import type { GLP1TreatmentState } from '@/data/glp1/treatmentStates';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';

import { QuestionPage } from './_components/QuestionPage';
import { useGLP1Answers } from './_data/useGLP1Answers';
import { useProgramFlowRouter } from './_data/useProgramFlowRouter';

const STATES: readonly { state: GLP1TreatmentState; label: string; help: string }[] = [
  {
    state: 'prescribed_not_started',
    label: 'Prescribed, not started',
    help: 'Get dose-day reminders ready before your first dose.',
  },
  {
    state: 'starting',
    label: 'Starting',
    help: 'Focus on consistency, hydration, protein, fiber, and how you feel.',
  },
  {
    state: 'already_taking',
    label: 'Already taking',
    help: 'Keep medication tracking, weight, and habits in one routine.',
  },
  {
    state: 'maintenance',
    label: 'Maintenance',
    help: 'Watch trends and keep the habits that protect your results.',
  },
  {
    state: 'tapering_or_stopped',
    label: 'Tapering or stopped',
    help: 'Track hunger, weight, glucose, and habit consistency.',
  },
];

export function GLP1TreatmentStateScreen() {
  useNewScreenHeaderStyle('GLP-1 Program');
  const { next } = useProgramFlowRouter();
  const { answers, change } = useGLP1Answers();
  return (
    <QuestionPage
      buttonId="glp1TreatmentState.next"
      disabled={!answers.treatmentState}
      onNext={next}
      question="Where are you in your GLP-1 journey?">
      {STATES.map(({ state, label, help }) => (
        <OptionCard
          description={help}
          isSelected={state === answers.treatmentState}
          key={state}
          onPress={() => change({ treatmentState: state })}
          optionId={`glp1TreatmentState.${state}`}
          title={label}
        />
      ))}
    </QuestionPage>
  );
}
