/*
 * Draws the card that the kinds of recommendation share and decides which actions it offers. From
 * the status, the setup gate and the actions handed in, it builds one list for the header's menu,
 * one press for the card as a whole and the buttons at the bottom. A locked card answers its main
 * and configure actions with the gate's alert, while dismissing stays open. The feedback chosen in
 * the menu is held here and opens the feedback sheet beside the card.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { type RecommendationType, UserRecommendationStatus } from '@/data/gql/enums';
import { useOnboardingNotCompletedGate } from '@/data/onboarding-tasks/useOnboardingNotCompletedGate';
import { useUpdateRecommendationStatus } from '@/data/recommendations/useUpdateRecommendationStatus';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import type { TideraIconProps } from '@/design-system/icons/TideraIcon';
import { ControlFace } from '@/design-system/press/ControlFace';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { toastIfFails } from '@/design-system/toast/toastIfFails';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { describeRecommendationState } from './describeRecommendationState';
import { type Feedback, RecommendationFeedbackModal } from './RecommendationFeedbackModal';
import { type RecommendationAction, RecommendationHeader } from './RecommendationHeader';
import type { RecommendationItemProps } from './RecommendationItemProps';

interface MainAction extends RecommendationAction {
  /** In the menu, where the card's kind does not stand beside it. */
  menuTitle?: string;
  /**
   * Written out by the caller with the recommendation's id in it, so that several cards in one
   * list have distinct buttons.
   */
  buttonId: string;
  /**
   * Disables the main button while its work is under way.
   */
  isBusy?: boolean;
}

interface BaseRecommendationItemProps extends RecommendationItemProps {
  /** The kind of the recommendation in a word or two. */
  label: string;
  /**
   * Stands in the header beside the label.
   */
  icon: TideraIconProps['name'];
  /** An article shows its own title in its details. */
  showCatalogTitleAndDescription?: boolean;
  /**
   * Drawn under the catalog title and description, inside the same pressable face.
   */
  details?: ReactNode;
  /** Joins each event of the card. */
  eventProperties?: Record<string, unknown>;
  /** Only while the recommendation is active. */
  mainAction?: MainAction;
  /** To choose a value rather than accept the recommended one. A press on the card never accepts by chance. */
  configureAction?: RecommendationAction;
  /** A press on the card does the main action. */
  opensOnPress?: boolean;
  /** Its actions change habits or the program, which open only once the member is set up. */
  needsSetup?: boolean;
}

/** The frame of every recommendation: what is recommended, why, and what to do about it. */
export function BaseRecommendationItem({
  recommendation,
  showDateAndStatus = false,
  contentStyle,
  label,
  icon,
  showCatalogTitleAndDescription = true,
  details,
  eventProperties,
  mainAction,
  configureAction,
  opensOnPress = false,
  needsSetup = false,
}: BaseRecommendationItemProps) {
  const styles = createStyles(useTheme());
  // One state serves as both the chosen rating and the visibility of the sheet: undefined means
  // closed, and closing sets it back to undefined.
  const [feedback, setFeedback] = useState<Feedback>();
  const { mutateAsync: updateStatus, isPending: isDismissing } = useUpdateRecommendationStatus();
  const { description, id, status, title, type } = recommendation;
  const gate = useOnboardingNotCompletedGate();
  // Without `needsSetup` the gate has no say, so such a card is never locked.
  const isLocked = needsSetup && gate.isGated;
  // Swaps a press for the gate's alert while the card is locked. The menu entries and the card
  // press both go through it, so they cannot disagree about the lock.
  const ifSetUp = (press: () => void) => (isLocked ? gate.showGateAlert : press);
  // The caller's properties are spread last, so one named like the card's own would replace it in
  // the event.
  const report = (event: string) =>
    posthogCapture(`Recommendations - ${event}`, {
      recommendationId: id,
      recommendationType: type satisfies RecommendationType,
      ...eventProperties,
    });

  const isActive = status === UserRecommendationStatus.Active;
  // Shared by the menu entry and the button. It is not wrapped in `ifSetUp`, so a member who has
  // not finished setup can still dismiss from the menu.
  const dismiss = () => {
    report('Dismiss Pressed');
    toastIfFails(
      updateStatus({ id, status: UserRecommendationStatus.Dismissed }),
      'Could not dismiss it',
      'Please try again',
    );
  };
  // The order of the pushes is the order in the menu: main action, configure, dismiss.
  const actions: RecommendationAction[] = [];
  if (isActive && mainAction) {
    // The button sits under the card's label and can be short, while the menu entry has to speak
    // for itself: a program card has 'Configure' on the button and 'Configure Program' in the
    // menu. Without a `menuTitle` both read the same.
    const { menuTitle = mainAction.title, onPress } = mainAction;
    actions.push({ ...mainAction, title: menuTitle, onPress: ifSetUp(onPress) });
  }
  if (isActive && configureAction)
    actions.push({ ...configureAction, onPress: ifSetUp(configureAction.onPress) });
  // Looser than the two checks above: a recommendation that is over but was not dismissed can
  // still be dismissed, and one already dismissed has only the feedback entries in its menu.
  if (status !== UserRecommendationStatus.Dismissed)
    actions.push({ title: 'Dismiss', systemIcon: 'xmark.circle', onPress: dismiss });

  // With `opensOnPress` the card repeats its main button. Otherwise a press configures, so a habit
  // card with an 'Accept' button opens the configuration instead of accepting. If the chosen
  // action is missing, the card gets no press handler at all.
  const cardAction = opensOnPress ? mainAction : configureAction;
  // The report is inside the wrapped function, so a press on a locked card shows the alert and
  // does not count as 'Card Pressed'.
  const pressCard = ifSetUp(() => {
    report('Card Pressed');
    cardAction?.onPress();
  });

  // The sheet is a sibling of the card, not a child, and stays mounted while hidden; it follows
  // `feedback` through its props.
  return (
    <>
      <RaisedCard
        cardId={`recommendation.card.${id}`}
        holdsControls
        onPress={isActive && cardAction ? pressCard : undefined}
        style={[styles.card, contentStyle]}>
        <RecommendationHeader
          actions={actions}
          icon={icon}
          label={label}
          onFeedback={setFeedback}
          recommendationId={id}
        />
        <ControlFace style={styles.texts}>
          {showCatalogTitleAndDescription && !!title && <Headline>{title}</Headline>}
          {showCatalogTitleAndDescription && !!description && (
            <Callout color="secondary">{description}</Callout>
          )}
          {details}
          {showDateAndStatus && (
            <Footnote color="tertiary">{describeRecommendationState(recommendation)}</Footnote>
          )}
        </ControlFace>
        {isActive && mainAction && (
          <View style={styles.buttons}>
            {isLocked ? (
              <TideraButton
                buttonId={`recommendation.gated.${id}`}
                onPress={gate.showGateAlert}
                size="tiny"
                title="Complete Setup to Unlock"
                type="grey"
              />
            ) : (
              <MainButtons
                isDismissing={isDismissing}
                mainAction={mainAction}
                onDismiss={dismiss}
                recommendationId={id}
              />
            )}
          </View>
        )}
      </RaisedCard>
      <RecommendationFeedbackModal
        initialFeedback={feedback}
        isVisible={feedback !== undefined}
        onClose={() => setFeedback(undefined)}
        recommendation={recommendation}
      />
    </>
  );
}

/**
 * Passed in by the card, which has already checked that the recommendation is active and not
 * locked.
 */
interface MainButtonsProps {
  recommendationId: string;
  mainAction: MainAction;
  /**
   * Keeps a second dismissal from being sent with this button while the first is pending.
   */
  isDismissing: boolean;
  onDismiss: () => void;
}

/**
 * Calls the main action directly, without the gate. That holds only because the card draws these
 * buttons when it is not locked and shows the single setup button otherwise, so a new place of use
 * would have to check the lock itself.
 */
const MainButtons = ({ recommendationId, mainAction, isDismissing, onDismiss }: MainButtonsProps) => (
  <>
    <TideraButton
      buttonId={mainAction.buttonId}
      disabled={mainAction.isBusy}
      onPress={mainAction.onPress}
      size="tiny"
      title={mainAction.title}
      type="tinted"
    />
    <TideraButton
      buttonId={`recommendation.dismiss.${recommendationId}`}
      disabled={isDismissing}
      onPress={onDismiss}
      size="tiny"
      title="Dismiss"
      type="grey"
    />
  </>
);

const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  card: { borderRadius: borderRadii.lgxl, gap: spacing.s, padding: spacing.m },
  texts: { gap: spacing.s },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s, marginTop: spacing.xs },
}));
