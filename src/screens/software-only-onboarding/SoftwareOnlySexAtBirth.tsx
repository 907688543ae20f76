/*
 * Asks for the member's biological sex, starting from the stored answer if there is one. A tap
 * changes only local state; submitting sends the choice to the demographics mutation by way of
 * useSaveAnswer's function. Without a selection, or while a save is running, there is no submit
 * handler.
 */
import { useState } from 'react';

import { USER_SEX } from '@/data/user/personalizationOptions';
import { useGetDemographicsQuery } from '@/data/user/useGetDemographicsQuery';
import { useSetDemographicsMutation } from '@/data/user/useSetDemographicsMutation';
import { Callout } from '@/design-system/typography/Callout';
import { Title2 } from '@/design-system/typography/Title2';

import { Options } from './_components/Options';
import { ScreenWrapper } from './_components/ScreenWrapper';
import { StepScrollView } from './_components/StepScrollView';
import { useSaveAnswer } from './_data/useSaveAnswer';

/** Many reference values differ by sex. */
export function SoftwareOnlySexAtBirth() {
  const stored = useGetDemographicsQuery().data?.sex ?? undefined;
  const { isPending, mutateAsync: setDemographics } = useSetDemographicsMutation();
  const saveAnswer = useSaveAnswer();
  // The wrapping object tells "not touched yet" from "deselected". Untouched, the stored answer
  // shows; tapping that same answer gives { sex: undefined }, which leaves nothing selected. With
  // a bare string the stored answer would come straight back.
  const [choice, setChoice] = useState<{ sex?: string }>();
  const { sex } = choice ?? { sex: stored };

  const submit = () => saveAnswer('user sex', () => setDemographics({ sex }), { sex });
  return (
    <ScreenWrapper headerTitle="Select Option">
      <StepScrollView onSubmit={sex && !isPending ? () => void submit() : null}>
        <Title2 accessibilityRole="header">What is your biological sex?</Title2>
        <Callout color="tertiary">
          If biological sex is not selected, the app will default to Female for some recommendations,
          guidance, and results.
        </Callout>
        <Options
          onSelect={(id) => setChoice({ sex: id === sex ? undefined : id })}
          options={USER_SEX}
          selected={sex}
        />
      </StepScrollView>
    </ScreenWrapper>
  );
}
