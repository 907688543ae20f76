/*
 * An info button that records the tap and then opens one fixed story, through the logging flow's
 * own route when isWithinLogging is set and through the library's otherwise.
 */
import { useNavigation } from '@react-navigation/native';

import { InfoButton } from '@/design-system/buttons/InfoButton';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

/**
 * Both routes receive these same params, so a change has to suit both.
 */
const STORY = { slug: 'explaining-macros-calories' };

/** Opens the article that explains macros and calories. */
export function MacroSummaryPercentagesInfoButton({ isWithinLogging }: { isWithinLogging: boolean }) {
  const navigation = useNavigation();
  return (
    <InfoButton
      buttonId="MacrosSummary.PercentagesInfoButton"
      iconProps={{ color: 'secondary', size: 22 }}
      onPress={() => {
        posthogCapture('Macros Summary - Percentages Info Button Tapped');
        if (isWithinLogging) navigation.navigate('LoggingWithMacrosLibraryStoryShow', STORY);
        else navigation.navigate('library/story-show', STORY);
      }}
    />
  );
}
