/*
 * Builds the entries of the debug menu, each with a title, an icon and what a press does. An entry
 * either opens another screen by its route name or runs an action in place, such as those of
 * debugActions. The hook supplies the two things that the actions cannot get by themselves:
 * navigation and the request for recommendations.
 */
import { useNavigation } from '@react-navigation/native';
import { type ComponentProps, useMemo } from 'react';

import { forceShowAiAssistantsAnnouncement } from '@/components/assistant/connections/announcementRequests';
import { forceShowNpsModal } from '@/components/nps/npsRequests';
import { useCreateRecommendations } from '@/data/recommendations/useCreateRecommendations';
import type { TideraIcon } from '@/design-system/icons/TideraIcon';

import {
  clearCelebrationStates,
  refreshRecommendations,
  resetBaselineCompletion,
  showLastInsightsAsNew,
  switchConstantCelebration,
} from './debugActions';

export interface DebugItem {
  title: string;
  /**
   * Taken from the props of TideraIcon, so a name that the icon does not accept fails the type
   * check.
   */
  iconName: ComponentProps<typeof TideraIcon>['name'];
  /**
   * A promise is allowed, but the asynchronous actions listed below deal with their own failures,
   * so a caller need not await it.
   */
  onPress: () => void | Promise<void>;
}

/** The tools in the order of the menu. */
export function useDebugMenuItems(): DebugItem[] {
  const { navigate } = useNavigation();
  // The variant that returns a promise is needed, because refreshRecommendations awaits the result
  // and catches the rejection to choose its toast.
  const { mutateAsync: createRecommendations } = useCreateRecommendations();
  // The same array is handed out until navigate or createRecommendations changes, so a list that
  // compares its items does not see new ones at each render.
  return useMemo(() => {
    const items: DebugItem[] = [
      {
        title: 'Override feature flags',
        iconName: 'tune',
        onPress: () => navigate('OverrideFeatureFlags'),
      },
      {
        title: 'Enabled feature flags',
        iconName: 'flag',
        onPress: () => navigate('EnabledFeatureFlagsViewer'),
      },
      {
        title: 'Health debugger',
        iconName: 'monitor-heart',
        onPress: () => navigate('HealthDebugger'),
      },
      { title: 'Insights', iconName: 'lightbulb-outline', onPress: () => navigate('InsightsDebugger') },
      { title: 'Labs prompts', iconName: 'science', onPress: () => navigate('LabsDebugger') },
      { title: 'Onboarding screens', iconName: 'school', onPress: () => navigate('OnboardingDebugger') },
      {
        title: 'Refresh recommendations',
        iconName: 'refresh',
        // Wrapped, since this action needs the request passed in. The other functions of
        // debugActions take no arguments and are handed over as they are.
        onPress: () => refreshRecommendations(createRecommendations),
      },
      { title: 'Reset baseline completion', iconName: 'restart-alt', onPress: resetBaselineCompletion },
      { title: 'Clear check-in celebrations', iconName: 'celebration', onPress: clearCelebrationStates },
      { title: 'Celebrate every check-in', iconName: 'all-inclusive', onPress: switchConstantCelebration },
      { title: 'Show last insights as new', iconName: 'fiber-new', onPress: showLastInsightsAsNew },
      { title: 'Ask for a recommendation score', iconName: 'thumbs-up-down', onPress: forceShowNpsModal },
      {
        title: 'Invite to connect an AI assistant',
        iconName: 'smart-toy',
        onPress: forceShowAiAssistantsAnnouncement,
      },
      { title: 'Component library', iconName: 'widgets', onPress: () => navigate('ComponentLibrary') },
      { title: 'Typography', iconName: 'text-fields', onPress: () => navigate('TypographyDemo') },
      {
        title: 'Content thumbnails',
        iconName: 'image',
        onPress: () => navigate('ListItemContentThumbnailDemo'),
      },
      { title: 'Toast messages', iconName: 'announcement', onPress: () => navigate('ToastMessagesDemo') },
      { title: 'Queued modals', iconName: 'layers', onPress: () => navigate('QueuedModalDemo') },
      { title: 'Performance', iconName: 'speed', onPress: () => navigate('PerformanceDemo') },
      {
        title: 'Partner AI announcement',
        iconName: 'auto-awesome',
        onPress: () => navigate('XaiPoweredByTideraDemo'),
      },
    ];
    return items;
  }, [createRecommendations, navigate]);
}
