/*
 * Asks the lifestyle questions one by one within a single screen, moving an index through
 * LIFESTYLE_STEPS. The range to ask is fixed on the first render: all from the start question on
 * in the set-up, or one group of the review in edit mode. Answers gather in local state, which
 * survives steps back and forth, and the last question saves them in one call. Both the header's
 * back button and the phone's back action step to the question before until the start of the range
 * is reached.
 */
import { useIsFocused, useNavigation, usePreventRemove } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import { QuestionScreen } from '@/components/health-profile/QuestionScreen';
import { QuestionTitle } from '@/components/health-profile/QuestionTitle';
import { StoredHealthProfile } from '@/components/health-profile/StoredHealthProfile';
import { useSaveProfileAnswers } from '@/components/health-profile/useSaveProfileAnswers';
import { HealthProfileOptionGroup } from '@/components/onboarding-tasks/HealthProfileOptionGroup';
import { OnboardingScreenType } from '@/data/gql/enums';
import type { HealthHistoryGoalsProfile } from '@/data/health-profile/HealthHistoryGoalsProfile';
import {
  answerLifestyle,
  getLifestyleOptionId,
  pickLifestyleAnswers,
} from '@/data/health-profile/lifestyleAnswers';
import { trackOnboardingEvent } from '@/data/onboarding-tasks/trackOnboardingEvent';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';
import { IS_ABOUT_CALLER } from '@/navigation/core/createStack';

import { useDemographicsProgress } from './_data/useDemographicsProgress';
import { getLifestyleRange, LIFESTYLE_STEPS } from './_utils/lifestyleSteps';

const TYPE = OnboardingScreenType.Lifestyle;

function Steps({ current }: { current: number }) {
  const styles = createStyles(useTheme());
  const total = LIFESTYLE_STEPS.length;
  // The bars are read out as one element with one label. With current at 2, three of the five bars
  // are filled and the label says "step 3 of 5".
  return (
    <View accessible accessibilityLabel={`Lifestyle step ${current + 1} of ${total}`} style={styles.steps}>
      {LIFESTYLE_STEPS.map(({ step }, index) => (
        <View key={step} style={[styles.step, index <= current && styles.reached]} />
      ))}
    </View>
  );
}

function Questions({ profile }: { profile: HealthHistoryGoalsProfile }) {
  const styles = createStyles(useTheme());
  const { editMode, isSaving, save, scrollTo } = useSaveProfileAnswers(TYPE, 'lifestyle answers');
  const progress = useDemographicsProgress(TYPE);
  // Kept from the first render, so the range can't shift under the member. Editing from "alcohol"
  // gives start 3 and end 4; the set-up without a start question gives 0 and 4.
  const [{ start, end }] = useState(() => getLifestyleRange(scrollTo, editMode));
  const [current, setCurrent] = useState(start);
  // Seeded once from the stored profile, so stored answers show as selected and later profile
  // updates don't undo the member's taps.
  const [answers, setAnswers] = useState(() => pickLifestyleAnswers(profile));
  const navigation = useNavigation();
  // Doesn't check the range itself; both callers use it only while current is above start.
  const toQuestionBefore = () => setCurrent(current - 1);
  // The phone's ways back lead there, too: no answer is saved before the last one is given.
  usePreventRemove(useIsFocused() && current > start && !isSaving, ({ data: { action } }) => {
    // The removal has already been stopped here. An action listed in IS_ABOUT_CALLER turns into a
    // step back, while another kind is dispatched again so that it still goes through. The guard
    // is off on the first question, during saving and when another screen lies on top, so in those
    // cases the screen can be removed.
    if (IS_ABOUT_CALLER.has(action.type)) toQuestionBefore();
    else navigation.dispatch(action);
  });
  const question = LIFESTYLE_STEPS[current];
  // Must stay below the hooks above, which have to run in the same order on each render.
  if (!question) return null;
  const { options, step, text } = question;
  const answer = getLifestyleOptionId(answers, step);
  // Compared with the end of the range, not of the list: editing sleep and stress ends at index 1
  // and saves there.
  const isLast = current === end;

  const submit = () => {
    const next = LIFESTYLE_STEPS[current + 1];
    // A missing next question leads to saving, too, so the index can't run past the list.
    if (!isLast && next) {
      trackOnboardingEvent('Personal Details Lifestyle Step Advanced', { from: step, to: next.step });
      setCurrent(current + 1);
    } else save(answers);
  };
  // In edit mode the bars and the count are left out, since just a part of the questions is asked.
  // Editing from "sleep" shows "Next" on the first question and "Save" on stress; in the set-up
  // the last button reads "Finish".
  return (
    <QuestionScreen
      disabled={isSaving || answer === undefined}
      headerTitle="Lifestyle"
      onBack={current > start ? toQuestionBefore : undefined}
      onSubmit={submit}
      progress={progress}
      submitTitle={!isLast ? 'Next' : editMode ? 'Save' : 'Finish'}>
      {!editMode && <Steps current={current} />}
      <Caption1 color="tertiary" style={styles.label}>
        {editMode ? 'Lifestyle' : `${current + 1} of ${LIFESTYLE_STEPS.length}`}
      </Caption1>
      <QuestionTitle title={text} />
      <HealthProfileOptionGroup
        onSelect={(id) => setAnswers(answerLifestyle(answers, step, id))}
        options={options}
        selectedIds={answer === undefined ? [] : [answer]}
      />
    </QuestionScreen>
  );
}

/** The lifestyle questions, one at a time. They are saved together. */
export const LifestyleV2 = () => (
  <StoredHealthProfile headerTitle="Lifestyle" progress={useDemographicsProgress(TYPE)}>
    {(profile) => <Questions profile={profile} />}
  </StoredHealthProfile>
);

/**
 * Each bar has flex 1, so the bars share the row's width equally however many steps there are.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  steps: { flexDirection: 'row', gap: spacing.xs },
  step: { backgroundColor: colors.overlay, borderRadius: 2, flex: 1, height: 4 },
  reached: { backgroundColor: colors.text.interactive },
  label: { marginBottom: spacing.l, marginTop: spacing.s, textAlign: 'center' },
}));
