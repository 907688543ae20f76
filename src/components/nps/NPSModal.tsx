/*
 * Asks for a score from 0 to 10 in a bottom sheet and, once one is tapped, swaps the question for
 * an offer to write feedback. `useNpsPrompt` decides when the sheet is visible, while the stored
 * state keeps the score and the times. A tap stores the answer, passes it to marketing and turns
 * the content over; the feedback button then reads the stored score to pick the page. The sheet
 * must report that it was shown, as this is what keeps it open once the question counts as asked.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { NPS_DETRACTOR_URL, NPS_PASSIVE_URL, NPS_PROMOTER_URL } from '@/constants/outsidePages';
import { MarketingEvent } from '@/data/gql/graphql';
import { trackMarketingEvent } from '@/data/marketing/trackMarketingEvent';
import { upsertMarketingUser } from '@/data/marketing/upsertMarketingUser';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { BottomSheetModal } from '@/design-system/sheets/BottomSheetModal';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title1 } from '@/design-system/typography/Title1';
import { Title2 } from '@/design-system/typography/Title2';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { useNavigateToWebScreen } from '@/navigation/core/useNavigateToWebScreen';

import { ScoreBubble } from './ScoreBubble';
import { useNpsPrompt } from './useNpsPrompt';
import { useNpsState } from './useNpsState';

/**
 * Eleven values, 0 to 10, as both ends belong to the scale.
 */
const SCORES = Array.from({ length: 11 }, (_, score) => score);

/**
 * 9 and 10 lead to the first page, 7 and 8 to the second, 0 to 6 to the last. The second check
 * relies on the first having returned.
 */
function getFeedbackUrl(score: number): string {
  if (score >= 9) return NPS_PROMOTER_URL;
  return score >= 7 ? NPS_PASSIVE_URL : NPS_DETRACTOR_URL;
}

/**
 * Neither call is awaited and each reports its own failure, so one can fail without stopping the
 * other or holding up the member.
 */
function tellMarketing(score: number): void {
  const report = (error: unknown) => sendErrorReport(error, 'NPSModal');
  upsertMarketingUser({ customFields: { latestNps: score } }).catch(report);
  trackMarketingEvent({ event: MarketingEvent.NpsSent, properties: { score } }).catch(report);
}

/** Asks members now and then how likely they are to recommend the app. */
export function NPSModal() {
  const styles = createStyles(useTheme());
  const openPage = useNavigateToWebScreen();
  const prompt = useNpsPrompt();
  const [{ score: givenScore }, store] = useNpsState();
  const [hasAnswered, setHasAnswered] = useState(false);

  const submit = (score: number) => {
    posthogCapture('NPS Modal - Score Tapped', { value: score });
    // With `submittedAt` set, `isTimeToAsk` answers false from now on. The sheet stays open for
    // the feedback step because it is held by then.
    store((before) => ({ ...before, score, submittedAt: Date.now() }));
    tellMarketing(score);
    setHasAnswered(true);
    prompt.hideBanner();
  };
  // For the backdrop and the swipe. The Close button of the second step calls `prompt.close`
  // directly and so captures no such event.
  const dismiss = () => {
    posthogCapture('NPS Modal - Closed');
    prompt.close();
  };
  const giveFeedback = () => {
    prompt.close();
    // Compared with undefined because 0 is a valid score, which a plain truth check would leave
    // without a page.
    if (givenScore !== undefined)
      openPage({ url: getFeedbackUrl(givenScore), title: 'Provide feedback to Tidera' });
  };
  return (
    <BottomSheetModal
      countedPromo={prompt.countedPromo}
      defaultPadding
      isVisible={prompt.isVisible}
      onBackdropPress={dismiss}
      onClosed={() => setHasAnswered(false)}
      onModalShow={() => {
        posthogCapture('NPS Modal - Shown');
        // Marks the question as asked when it is really on view, not when it became due.
        prompt.recordSheetShown();
      }}
      onSwipeComplete={dismiss}
      showTopSwipeBar>
      {hasAnswered ? (
        <>
          <Title2 accessibilityRole="header" style={styles.title}>
            We'd love to hear more! Tell us about your experience with Tidera.
          </Title2>
          <View style={styles.buttons}>
            <TideraButton
              buttonId="nps-modal-submit-feedback"
              onPress={giveFeedback}
              size="medium"
              title="Submit Feedback"
            />
            <TideraButton
              buttonId="nps-modal-cancel-feedback"
              onPress={prompt.close}
              size="medium"
              title="Close"
              type="tinted"
            />
          </View>
        </>
      ) : (
        <>
          <Title1 accessibilityRole="header" style={styles.title}>
            How likely are you to recommend Tidera to a friend?
          </Title1>
          <View style={styles.scores}>
            {SCORES.map((score) => (
              <ScoreBubble key={score} onSubmit={submit} score={score} />
            ))}
          </View>
        </>
      )}
    </BottomSheetModal>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  title: { marginBottom: spacing.l, marginTop: spacing.s, textAlign: 'center' },
  scores: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: spacing.sm },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm, justifyContent: 'center' },
}));
