/*
 * Shows one of two notices, chosen by whether a retry callback is passed: a failed load with a
 * retry button, or an invitation to choose a program.
 */
import { useNavigation } from '@react-navigation/native';

import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { hasRoute } from '@/navigation/core/hasRoute';

/** Shown to a member without a program, or when it could not be loaded. */
export function NoProgram({ onRetry }: { onRetry?: () => void }) {
  const { navigate } = useNavigation();
  if (onRetry)
    return (
      <ScreenNotice
        button={{ buttonId: 'programDetails.retry', title: 'Try again', onPress: onRetry }}
        message="Check your connection and try again."
        title="Your program could not be loaded"
      />
    );
  const choose = {
    buttonId: 'programDetails.chooseProgram',
    title: 'Choose a Program',
    onPress: () => navigate('ProgramFlowModal', { screen: 'ProgramSelection' }),
  };
  // Without the ProgramReview route the button is left out and the notice is text only.
  return (
    <ScreenNotice
      button={hasRoute('ProgramReview') ? choose : undefined}
      message="A program gives you a goal, three daily habits and 60 days to make them yours."
      title="You have no program yet"
    />
  );
}
