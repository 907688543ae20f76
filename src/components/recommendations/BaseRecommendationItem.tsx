import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { type RecommendationType, UserRecommendationStatus } from '@/data/gql/enums';
import { useOnboardingNotCompletedGate } from '@/data/onboarding-tasks/useOnboardingNotCompletedGate';
import { useUpdateRecommendationStatus } from '@/data/recommendations/useUpdateRecommendationStatus';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { TideraIcon, type TideraIconProps } from '@/design-system/icons/TideraIcon';
import type { MenuEvent } from '@/design-system/menus/MenuAction';
import { TideraContextMenu } from '@/design-system/menus/TideraContextMenu';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { toastIfFails } from '@/design-system/toast/toastIfFails';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { describeRecommendationState } from './describeRecommendationState';
import { type Feedback, RecommendationFeedbackModal } from './RecommendationFeedbackModal';
import type { RecommendationItemProps } from './RecommendationItemProps';

/** What the member can do about a recommendation, beside dismissing it. */
export interface RecommendationAction {
  title: string;
  /** Named as on iOS. */
  systemIcon: string;
  onPress: () => void;
}

interface MainAction extends RecommendationAction {
  /** In the menu, where the card's kind does not stand beside it. */
  menuTitle?: string;
  buttonId: string;
  isBusy?: boolean;
}

interface BaseRecommendationItemProps extends RecommendationItemProps {
  /** The kind of the recommendation in a word or two. */
  label: string;
  icon: TideraIconProps['name'];
  /** An article shows its own title in its details. */
  showCatalogTitleAndDescription?: boolean;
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

const FEEDBACK: Record<string, Feedback> = { 'Good Recommendation': 'up', 'Poor Recommendation': 'down' };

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
  const [feedback, setFeedback] = useState<Feedback>();
  const [isGivingFeedback, setIsGivingFeedback] = useState(false);
  const { mutateAsync: updateStatus, isPending: isDismissing } = useUpdateRecommendationStatus();
  const { description, id, status, title, type } = recommendation;
  const gate = useOnboardingNotCompletedGate();
  const isLocked = needsSetup && gate.isGated;
  const isActive = status === UserRecommendationStatus.Active;
  const report = (event: string) =>
    posthogCapture(`Recommendations - ${event}`, {
      recommendationId: id,
      recommendationType: type satisfies RecommendationType,
      ...eventProperties,
    });

  const dismiss = () => {
    report('Dismiss Pressed');
    toastIfFails(
      updateStatus({ id, status: UserRecommendationStatus.Dismissed }),
      'Could not dismiss it',
      'Please try again',
    );
  };
  const actions: RecommendationAction[] = [
    ...(isActive && mainAction ? [{ ...mainAction, title: mainAction.menuTitle ?? mainAction.title }] : []),
    ...(isActive && configureAction ? [configureAction] : []),
    ...(status === UserRecommendationStatus.Dismissed
      ? []
      : [{ title: 'Dismiss', systemIcon: 'xmark.circle', onPress: dismiss }]),
  ];
  const choose = ({ nativeEvent: { name = '' } }: MenuEvent) => {
    const given = FEEDBACK[name];
    setFeedback(given);
    if (given) setIsGivingFeedback(true);
    else if (isLocked && name !== 'Dismiss') gate.showGateAlert();
    else actions.find((action) => action.title === name)?.onPress();
  };
  const cardAction = opensOnPress ? mainAction : configureAction;
  const pressCard = () => {
    if (isLocked) return gate.showGateAlert();
    report('Card Pressed');
    cardAction?.onPress();
  };

  return (
    <>
      <RaisedCard
        cardId={`recommendation.card.${id}`}
        onPress={isActive && cardAction ? pressCard : undefined}
        style={[styles.card, contentStyle]}>
        <View style={styles.header}>
          <TideraIcon name={icon} size={18} style={styles.icon} />
          <Footnote color="interactive" fontWeight="600" style={styles.label}>
            {label}
          </Footnote>
          <TideraContextMenu
            actions={[
              ...actions.map(({ systemIcon, title: name }) => ({ systemIcon, title: name })),
              {
                title: 'Feedback',
                inlineChildren: true,
                actions: [
                  { title: 'Good Recommendation', systemIcon: 'hand.thumbsup' },
                  { title: 'Poor Recommendation', systemIcon: 'hand.thumbsdown' },
                ],
              },
            ]}
            buttonId={`recommendation.menu.${id}`}
            onPress={choose}
          />
        </View>
        {showCatalogTitleAndDescription && !!title && <Headline>{title}</Headline>}
        {showCatalogTitleAndDescription && !!description && (
          <Callout color="secondary">{description}</Callout>
        )}
        {details}
        {showDateAndStatus && (
          <Footnote color="tertiary">{describeRecommendationState(recommendation)}</Footnote>
        )}
        {isActive && mainAction && isLocked && (
          <View style={styles.buttons}>
            <TideraButton
              buttonId={`recommendation.gated.${id}`}
              onPress={gate.showGateAlert}
              size="tiny"
              title="Complete Setup to Unlock"
              type="grey"
            />
          </View>
        )}
        {isActive && mainAction && !isLocked && (
          <View style={styles.buttons}>
            <TideraButton
              buttonId={mainAction.buttonId}
              disabled={mainAction.isBusy}
              onPress={mainAction.onPress}
              size="tiny"
              title={mainAction.title}
              type="tinted"
            />
            <TideraButton
              buttonId={`recommendation.dismiss.${id}`}
              disabled={isDismissing}
              onPress={dismiss}
              size="tiny"
              title="Dismiss"
              type="grey"
            />
          </View>
        )}
      </RaisedCard>
      <RecommendationFeedbackModal
        initialFeedback={feedback}
        isVisible={isGivingFeedback}
        onClose={() => {
          setIsGivingFeedback(false);
          setFeedback(undefined);
        }}
        recommendation={recommendation}
      />
    </>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  card: { borderRadius: borderRadii.lgxl, gap: spacing.s, padding: spacing.m },
  header: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
  icon: { color: colors.text.interactive },
  label: { flex: 1 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s, marginTop: spacing.xs },
}));
