/*
 * Lays out a question with a wheel: title on top, the wheel passed as children in the middle, and
 * the buttons below. The screens that use it own the value and the saving; this component takes
 * the button's wording and the skip action from the health profile flow.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useHealthProfileFlow } from '@/components/health-profile/HealthProfileFlow';
import { QuestionTitle } from '@/components/health-profile/QuestionTitle';
import { NavigationV2 } from '@/components/onboarding-tasks/NavigationV2';
import { ScreenWrapperV2 } from '@/components/onboarding-tasks/ScreenWrapperV2';
import { Layout } from '@/constants/Layout';
import type { OnboardingScreenType } from '@/data/gql/enums';

import { useDemographicsProgress } from '../_data/useDemographicsProgress';

/**
 * Padding below the wheel. As the wheel is centred in what is left, 150 moves its centre up by 75.
 */
const ROOM_FOR_BUTTONS = 150;

interface WheelQuestionProps {
  type: OnboardingScreenType;
  headerTitle: string;
  question: string;
  /**
   * Has no effect in edit mode, where there is no next question to skip to.
   */
  canSkip?: boolean;
  disabled: boolean;
  onSubmit: () => void;
  children: ReactNode;
}

/** A question that is answered by turning a wheel. */
export function WheelQuestion(props: WheelQuestionProps) {
  const { canSkip = false, children, disabled, headerTitle, onSubmit, question, type } = props;
  // Skipping calls onScreenComplete directly and bypasses onSubmit, so nothing is saved for this
  // question.
  const { editMode, onScreenComplete } = useHealthProfileFlow();
  const progress = useDemographicsProgress(type);
  return (
    <ScreenWrapperV2 headerTitle={headerTitle} progress={progress}>
      <View style={styles.title}>
        <QuestionTitle title={question} />
      </View>
      <View style={styles.wheel}>{children}</View>
      <NavigationV2
        disabled={disabled}
        nextButtonTitle={editMode ? 'Save' : 'Next'}
        onSkip={canSkip && !editMode ? () => onScreenComplete(type, false) : undefined}
        onSubmit={onSubmit}
      />
    </ScreenWrapperV2>
  );
}

/**
 * The const assertion keeps 'center' a literal type; as a plain string it would not be accepted as
 * a style value.
 */
const styles = {
  title: { paddingHorizontal: Layout.padding.screenHorizontal, paddingTop: 16 },
  wheel: { flex: 1, justifyContent: 'center', paddingBottom: ROOM_FOR_BUTTONS },
} as const;
