/*
 * Draws a help icon or a text button for one input mode, both titled by that mode's onboarding
 * video config.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { HelpButton } from '@/design-system/buttons/HelpButton';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import type { LogInputMode } from '@/navigation/core/logInputModes';

import { getOnboardingVideoConfigForMode } from './getOnboardingVideoConfigForMode';

interface ShowOnboardingButtonProps {
  mode: LogInputMode;
  type: 'helpIcon' | 'textButton';
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Leads to a short explanation of a way to add items. */
export function ShowOnboardingButton({ mode, type, ...props }: ShowOnboardingButtonProps) {
  const customFoodsMode = useLoggingWithMacrosState((state) => state.selectedCustomTabMode);
  // Custom foods have tabs of their own, so the tab becomes part of the id. With 'customFoods' and
  // 'recipes' a help icon gets "Logging.ShowOnboardingButton.helpIcon.customFoods.recipes".
  const place = mode === 'customFoods' ? `${mode}.${customFoodsMode}` : mode;
  const buttonId = `Logging.ShowOnboardingButton.${type}.${place}`;
  const { title } = getOnboardingVideoConfigForMode(mode, { customFoodsMode });
  // The icon has no visible text, so the title becomes its accessibility label. On the text button
  // it is the label itself.
  return type === 'helpIcon' ? (
    <HelpButton {...props} accessibilityLabel={title} buttonId={buttonId} />
  ) : (
    <InlineTextButton {...props} buttonId={buttonId} label={title} />
  );
}
