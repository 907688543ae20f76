/*
 * Asks for the goal within the flow, suggests one derived from the present weight, and moves on
 * after it has been saved.
 */
import { IntakeForm } from '@/components/programs/IntakeForm';
import { PoundsPicker } from '@/components/weight/PoundsPicker';
import { useLatestWeight } from '@/data/weight/useLatestWeight';
import { WEIGHT_DEFAULT_LBS } from '@/data/weight/weightConstants';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { Loaded } from '@/design-system/layout/Loaded';

import { useProgramFlow } from './_data/programFlowContext';
import { useProgramFlowRouter } from './_data/useProgramFlowRouter';

/** Where the wheels begin, in pounds under the present weight. */
const FIRST_GOAL = 10;

export function IdealWeightScreen() {
  useNewScreenHeaderStyle('Ideal Weight');
  const { next } = useProgramFlowRouter();
  const { intakeData, updateIntakeData, saveIntakeData, isSaving } = useProgramFlow();
  const latest = useLatestWeight();
  // A weight entered in this flow outranks the latest recorded one, and the default serves only if
  // both are missing. With 180 entered and 190 recorded, the wheels begin at 180 - 10 = 170.
  const present = intakeData.currentWeight ?? latest.data?.value ?? WEIGHT_DEFAULT_LBS;
  const idealWeight = intakeData.idealWeight ?? present - FIRST_GOAL;
  // The suggestion is saved even if the wheels are never touched. The button therefore waits for
  // the latest weight, or a goal reckoned from the default could be stored.
  return (
    <IntakeForm
      buttonId="idealWeight.next"
      buttonTitle="Next"
      disabled={latest.isPending || latest.isLoadingError}
      isLoading={isSaving}
      onSubmit={async () => {
        if (await saveIntakeData({ idealWeight })) next();
      }}
      question="What is your ideal weight?">
      <Loaded failure="Your latest weight could not be loaded" of={latest}>
        {() => (
          <PoundsPicker
            onWeightChange={(weight) => updateIntakeData({ idealWeight: weight })}
            weight={idealWeight}
          />
        )}
      </Loaded>
    </IntakeForm>
  );
}
