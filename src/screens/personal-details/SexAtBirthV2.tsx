/*
 * Asks for the biological sex with buttons of which at most one is selected, and saves it to the
 * demographics. The stored value is shown until the first tap; from then on the local choice
 * decides, even when it is empty.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useHealthProfileFlow, useSubmitAnswer } from '@/components/health-profile/HealthProfileFlow';
import { QuestionScreen } from '@/components/health-profile/QuestionScreen';
import { OptionButton } from '@/components/onboarding-tasks/OptionButton';
import { OnboardingScreenType } from '@/data/gql/enums';
import { USER_SEX } from '@/data/user/personalizationOptions';
import { useGetDemographicsQuery } from '@/data/user/useGetDemographicsQuery';
import { useSetDemographicsMutation } from '@/data/user/useSetDemographicsMutation';

import { useDemographicsProgress } from './_data/useDemographicsProgress';

const TYPE = OnboardingScreenType.SexAtBirth;

export function SexAtBirthV2() {
  const { editMode } = useHealthProfileFlow();
  const stored = useGetDemographicsQuery().data?.sex ?? undefined;
  // The object tells "not touched yet" (undefined) from "deselected" ({ sex: undefined }). With a
  // bare string, deselecting would fall back to the stored value and the button would light up
  // again.
  const [choice, setChoice] = useState<{ sex?: string }>();
  const { sex } = choice ?? { sex: stored };
  const { mutateAsync: setDemographics } = useSetDemographicsMutation();
  const { isSaving, submit } = useSubmitAnswer(TYPE, { what: 'biological sex', logged: 'user sex' });
  // Tapping the selected button clears it. With "a" stored, a tap on "a" gives { sex: undefined }:
  // no button is selected and submitting is disabled until one is chosen.
  return (
    <QuestionScreen
      disabled={!sex || isSaving}
      headerTitle="Biological Sex"
      onSubmit={() => submit(() => setDemographics({ sex }))}
      progress={useDemographicsProgress(TYPE)}
      submitTitle={editMode ? 'Save' : 'Next'}
      subtitle="If biological sex is not selected, the app will default to Female for some recommendations, guidance, and results."
      title="What is your biological sex?">
      <View style={{ gap: 8 }}>
        {USER_SEX.map(({ id, name }) => (
          <OptionButton
            buttonId={`onboardingOptions.[${name}]`}
            isSelected={id === sex}
            key={id}
            label={name}
            onPress={() => setChoice({ sex: id === sex ? undefined : id })}
          />
        ))}
      </View>
    </QuestionScreen>
  );
}
