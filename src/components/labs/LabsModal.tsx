/*
 * A bottom sheet that shows the member one lab prompt at a time: an introduction, news of results
 * or a reminder. The prompt comes from useLabsModal or a debug type, is copied into content, and
 * from there decides the texts, the flag to save and where the main button leads. Closing runs
 * through close, whichever way the member leaves; dismissing also sets a notification, while
 * acting goes on to follow the prompt. Two states keep the sheet steady: isOnScreen holds its
 * content, and isDismissed holds back the next prompt.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';

import { useOpenGuideCard } from '@/components/guide-cards/useOpenGuideCard';
import { LABS_METABOLIC_HEALTH_PANEL } from '@/content/staticGuideCards';
import { NotificationType } from '@/data/gql/enums';
import type { LabResultsProgress } from '@/data/labs/labRecords';
import { getResultsAreInModalCopy, type LabsPrompt, type LabsPromptType } from '@/data/labs/labsPrompt';
import { useLabsModal, useLabsModalDisplayFlags } from '@/data/labs/useLabsModal';
import { useSetPhlebotomyVisitNotification } from '@/data/labs/useSetPhlebotomyVisitNotification';
import { useIsEligibleForMetabolicPanel } from '@/data/user/memberFacts';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { BottomSheetModal } from '@/design-system/sheets/BottomSheetModal';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Title2 } from '@/design-system/typography/Title2';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { useNavigateToWebScreen } from '@/navigation/core/useNavigateToWebScreen';

/**
 * The keys are the prompt types, since dismiss looks up the notification by the type of the prompt
 * shown.
 */
const NOTIFICATIONS = {
  discovery: NotificationType.NotOrdered,
  results_are_in: NotificationType.ResultsReady,
  time_for_another_test: NotificationType.TimeForAnotherTest,
};

function getTexts({ type }: LabsPrompt, progress?: LabResultsProgress | null) {
  // The copy for results depends on how many have arrived, so it is worked out from the progress;
  // the other prompts have fixed texts.
  if (type === 'results_are_in') {
    return { ...getResultsAreInModalCopy(progress), icon: 'test-tube', later: 'Dismiss' } as const;
  }
  // Discovery and the reminder share icon, title and dismiss text, and differ in subtitle and main
  // button.
  const isFirst = type === 'discovery';
  return {
    icon: 'microscope',
    title: 'Take a look inside',
    subtitle: isFirst
      ? 'Measure the most important markers of metabolic health with Labs.'
      : "It's been over 3 months since your last lab test. Schedule your next draw to see how you're trending.",
    button: isFirst ? 'Order your lab test' : 'Schedule your lab test',
    later: 'Not now',
  } as const;
}

/** Opens what a prompt is about. */
function useFollowPrompt() {
  const { navigate } = useNavigation();
  const navigateToWebScreen = useNavigateToWebScreen();
  const openGuide = useOpenGuideCard();
  return ({ type, visitId }: LabsPrompt) => {
    if (type === 'results_are_in') {
      // With initial set to false, the tab's own first screen stays beneath the summary, so going
      // back leads there.
      navigate('MainTabs', {
        screen: 'TrendsTab',
        params: { screen: 'LabResultsSummary', params: { visitId }, initial: false },
      });
    } else if (type === 'discovery') {
      openGuide(LABS_METABOLIC_HEALTH_PANEL);
    } else {
      navigateToWebScreen({
        url: '/labs?darkMode=true&appMode=true',
        title: 'Labs',
        shouldAuthenticate: true,
        shouldHandleMessagesFromWebApp: true,
      });
    }
  };
}

/** Tells members who can order lab tests about new results, and when a test is due. */
export const LabsModal = () => useIsEligibleForMetabolicPanel() && <LabsModalRenderer />;

interface LabsModalRendererProps {
  /** Shows the prompt to those who build the app: the member's own is none the wiser. */
  debugMode?: boolean;
  /** In place of what there is to say to the member. */
  debugType?: LabsPromptType;
  debugResultsProgress?: LabResultsProgress;
}

export function LabsModalRenderer({
  debugMode = false,
  debugType,
  debugResultsProgress,
}: LabsModalRendererProps) {
  const styles = createStyles(useTheme());
  const follow = useFollowPrompt();
  const due = useLabsModal();
  // Memoized because the effects below compare prompt by identity. A fresh debug object on each
  // render would set content again and again while the sheet is not yet on screen.
  const prompt = useMemo(() => (debugType ? { type: debugType } : due.prompt), [debugType, due.prompt]);
  const resultsProgress = debugMode ? debugResultsProgress : due.resultsProgress;
  const [flags, setFlags] = useLabsModalDisplayFlags();
  const notify = useSetPhlebotomyVisitNotification();
  // True from the moment the sheet reports that it is shown until close runs. It keeps the sheet
  // open even if the prompt turns null meanwhile.
  const [isOnScreen, setIsOnScreen] = useState(false);
  const [isDismissed, setIsDismissed] = useState(false);
  // What else there is to say does not follow at once: it waits until there was nothing to say.
  useEffect(() => {
    // A change straight from one prompt to another leaves isDismissed true. After closing news of
    // results, a reminder that is due at once stays hidden until prompt has been null.
    if (!prompt) setIsDismissed(false);
  }, [prompt]);
  // What is on screen stays as it is, also while it leaves.
  const [content, setContent] = useState<
    Pick<ReturnType<typeof useLabsModal>, 'prompt'> & { resultsProgress?: LabResultsProgress | null }
  >({ prompt, resultsProgress });
  useEffect(() => {
    // Nothing is copied while the sheet is on screen, so late progress cannot change the text
    // under the reader. A null prompt is not copied either, which leaves the last texts in place.
    if (prompt && !isOnScreen) setContent({ prompt, resultsProgress });
  }, [prompt, resultsProgress, isOnScreen]);

  const shown = content.prompt;
  // This must come after the hooks, as React needs the same hooks to run on each render.
  if (!shown) return null;
  const { button, icon, later, subtitle, title } = getTexts(shown, content.resultsProgress);
  const { type: feature, visitId } = shown;
  const report = (event: string) => posthogCapture(`Labs - Prompt ${event}`, { feature });

  // Both states change together: with isOnScreen alone set to false, a prompt that is still due
  // would keep the sheet visible.
  const close = () => {
    setIsOnScreen(false);
    setIsDismissed(true);
    report('dismissed');
    // A debug run stops before the flags, so trying out a prompt does not mark it as seen.
    if (debugMode) return;
    if (feature === 'discovery') setFlags({ ...flags, discovery_modal_seen: true });
    else if (visitId) {
      // Seen times are kept per type and visit, such as results_are_in_seen with the visit's id as
      // key. The inner spread keeps the times of other visits. A prompt without a visitId, other
      // than discovery, saves nothing.
      const key = `${feature}_seen` as const;
      setFlags({ ...flags, [key]: { ...flags[key], [visitId]: Date.now() } });
    }
  };
  const dismiss = () => {
    close();
    // The prompt is closed either way, and the client reports a failure.
    notify({ variables: { type: NOTIFICATIONS[feature] } }).catch(() => {});
  };
  // Since close comes first, a tap here is reported as "dismissed" and then as "CTA tapped". The
  // prompt to follow is the one captured in shown, so the state changes in close do not affect it.
  // No notification is set on this path.
  const act = () => {
    close();
    report('CTA tapped');
    follow(shown);
  };
  return (
    <BottomSheetModal
      countedPromo={!debugMode}
      defaultPadding
      isVisible={isOnScreen || (prompt !== null && !isDismissed)}
      onBackdropPress={dismiss}
      onModalShow={() => {
        setIsOnScreen(true);
        report('displayed');
      }}
      onSwipeComplete={dismiss}>
      <CloseButton
        buttonId="labsModal.closeButton"
        containerStyle={styles.close}
        onPress={dismiss}
        useCircleVariation
      />
      <View style={styles.content}>
        <View style={styles.disc}>
          <TideraCommunityIcon name={icon} size={48} style={styles.icon} />
        </View>
        <Title2 accessibilityRole="header" style={styles.text}>
          {title}
        </Title2>
        <Callout color="secondary" style={styles.text}>
          {subtitle}
        </Callout>
      </View>
      <View style={styles.buttons}>
        <TideraButton buttonId="labsModal.ctaButton" onPress={act} size="medium" title={button} />
        <TideraButton
          buttonId="labsModal.dismissButton"
          onPress={dismiss}
          size="medium"
          title={later}
          type="grey"
        />
      </View>
    </BottomSheetModal>
  );
}

/**
 * The radius of 48 is half of 96, which makes the disc behind the icon a circle.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  close: { alignSelf: 'flex-end' },
  content: { alignItems: 'center', gap: spacing.sm, paddingBottom: spacing.l },
  disc: {
    alignItems: 'center',
    backgroundColor: colors.background.positive,
    borderRadius: 48,
    height: 96,
    justifyContent: 'center',
    marginBottom: spacing.s,
    width: 96,
  },
  icon: { color: colors.text.interactive },
  text: { textAlign: 'center' },
  buttons: { gap: spacing.s },
}));
