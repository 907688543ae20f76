/*
 * Decides when a member is invited to connect an outside assistant, and shows the invitation in a
 * bottom sheet. `useShouldAnnounce` joins the flag, the start-up state, the onboarding tasks, the
 * existing connections and the start date, while a request through `onAnnouncementRequest` opens
 * the sheet regardless of them. Each way out goes through `close`, which hides the sheet and
 * stores the answer, and the stored `seenAt` keeps it from opening by itself again.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { useAiAssistantConnections } from '@/data/assistant/useAiAssistantConnections';
import { useAreSetupTasksUnknown } from '@/data/onboarding-tasks/useAreSetupTasksUnknown';
import { useOnboardingProgress } from '@/data/onboarding-tasks/useOnboardingProgress';
import { useOnboardingTasksV2Enabled } from '@/data/onboarding-tasks/useOnboardingTasksV2Enabled';
import { useMatchesState } from '@/data/start-up/useMatchesState';
import { useMe } from '@/data/user/useMe';
import { useUserValue } from '@/data/user/useUserValue';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { BottomSheetModal } from '@/design-system/sheets/BottomSheetModal';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Title1 } from '@/design-system/typography/Title1';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { AiAssistantLogo } from './AiAssistantLogo';
import { onAnnouncementRequest } from './announcementRequests';
import { isTimeToAnnounce, startedBeforeConnectors } from './announcementTimes';

const KINDS = ['GROK', 'CLAUDE', 'CHATGPT'] as const;

interface Answer {
  /**
   * Set when the member connects or dismisses, not when the sheet appears, so a sheet that was
   * never answered can come back.
   */
  seenAt?: number;
  action?: 'connect' | 'dismiss';
}
const NOT_ANSWERED: Answer = {};

/** As the backend counts it: a task that is still locked need not keep the member from being done. */
function useIsSetUp(): boolean {
  const isUnknown = useAreSetupTasksUnknown();
  const hasTasks = useOnboardingTasksV2Enabled();
  const { isComplete } = useOnboardingProgress(hasTasks);
  // As long as the tasks are unknown the answer is no, so the sheet does not open too early for
  // someone who still has tasks to do. Members without tasks count as set up.
  return !isUnknown && (!hasTasks || isComplete);
}

function useShouldAnnounce(seenAt?: number): boolean {
  const isOn = Boolean(useFeatureFlag('mobile_ai_assistants_announcement_20261008'));
  const startedAt = useMe().me?.startedAt;
  const isStarted = useMatchesState('Complete');
  const isSetUp = useIsSetUp();
  const { connections, isLoading, isError } = useAiAssistantConnections();
  // The hooks above are called before the conditions are joined, since a hook inside this chain
  // would be skipped whenever an earlier condition failed. An empty list of connections counts
  // only when it has loaded without an error; otherwise a member who has already connected an
  // assistant could be invited.
  return (
    isOn &&
    isStarted &&
    !seenAt &&
    isSetUp &&
    !isLoading &&
    !isError &&
    connections.length === 0 &&
    isTimeToAnnounce(startedAt)
  );
}

/** Invites members once to connect the AI that they already use. */
export function AiAssistantsAnnouncement() {
  const styles = createStyles(useTheme());
  const navigation = useNavigation();
  const startedAt = useMe().me?.startedAt;
  const [{ seenAt }, store] = useUserValue('ai_assistants_announcement', NOT_ANSWERED);
  const shouldShow = useShouldAnnounce(seenAt);
  // Once it is there it stays until the member has answered it.
  const [isShown, setIsShown] = useState(false);
  // True after a request from elsewhere in the app. It opens the sheet even if `seenAt` is set,
  // and turns `countedPromo` off.
  const [isForced, setIsForced] = useState(false);
  // Subscribes once, on mount; a function returned by the subscription serves as the cleanup on
  // unmount.
  useEffect(() => onAnnouncementRequest(() => setIsForced(true)), []);

  const close = (action: 'connect' | 'dismiss') => {
    // The sheet is visible while any one of three values is true, so all three have to end here:
    // the two states are cleared, and the stored `seenAt` turns `shouldShow` off.
    setIsShown(false);
    setIsForced(false);
    store((before) => ({ ...before, seenAt: Date.now(), action }));
  };
  const dismiss = () => {
    posthogCapture('AI Assistants - Announcement - Dismissed');
    close('dismiss');
  };
  const connect = () => {
    posthogCapture('AI Assistants - Announcement - CTA Tapped');
    close('connect');
    // Without `as const` the screen names would widen to `string` and lose the exact names that
    // typed navigation checks.
    const settings = { screen: 'Settings' as const, params: { screen: 'AiAssistants' as const } };
    navigation.navigate('MainTabs', { screen: 'MoreTab', params: settings });
  };
  // `isShown` is set only when the modal reports that it is there. From then on a condition that
  // changes, such as `isError` turning true, no longer takes the sheet away. The backdrop, a
  // swipe, the close button and `Not now` share `dismiss`, so each of them is captured and stored
  // as a dismissal.
  return (
    <BottomSheetModal
      countedPromo={!isForced}
      defaultPadding
      isVisible={shouldShow || isShown || isForced}
      onBackdropPress={dismiss}
      onModalShow={() => {
        posthogCapture('AI Assistants - Announcement - Shown');
        setIsShown(true);
      }}
      onSwipeComplete={dismiss}>
      <View style={styles.close}>
        <CloseButton buttonId="aiAssistantsAnnouncement.close" onPress={dismiss} />
      </View>
      <View accessibilityLabel="Grok, Claude and ChatGPT" accessible style={styles.logos}>
        {KINDS.map((kind) => (
          <AiAssistantLogo key={kind} kind={kind} size={60} />
        ))}
      </View>
      <Title1 accessibilityRole="header" style={styles.text}>
        {startedBeforeConnectors(startedAt)
          ? 'Tidera now works inside your AI'
          : 'Connect the AI you already use'}
      </Title1>
      <Body color="secondary" style={styles.text}>
        Ask your favorite AI about your health data, or just tell it what you ate.
      </Body>
      <TideraButton
        buttonId="aiAssistantsAnnouncement.connect"
        containerStyle={styles.button}
        onPress={connect}
        size="medium"
        title="Connect an assistant"
        type="filled"
      />
      <TideraButton
        buttonId="aiAssistantsAnnouncement.dismiss"
        containerStyle={styles.button}
        onPress={dismiss}
        size="medium"
        title="Not now"
        type="grey"
      />
    </BottomSheetModal>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  close: { alignItems: 'flex-end' },
  logos: { flexDirection: 'row', gap: spacing.m, justifyContent: 'center', marginBottom: spacing.l },
  text: { marginBottom: spacing.m, textAlign: 'center' },
  button: { marginTop: spacing.s, width: '100%' },
}));
