import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { useTheme } from '@/design-system/theme/useTheme';

/** Says that an answer was not saved. A press tries again. */
export const StepError = ({ buttonId, onRetry }: { buttonId: string; onRetry: () => void }) => (
  <InlineTextButton
    buttonId={buttonId}
    color={useTheme().colors.text.negative}
    label="Couldn't save — try again"
    onPress={onRetry}
  />
);
