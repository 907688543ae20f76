/*
 * Shows the challenges on offer and lets the member join one. Offers waits for two queries, the
 * offers and the enrollments, and hands both to OfferList, which splits the offers into the
 * member's own and the rest and draws a card for each one shown. A successful join is passed back
 * up through onJoined, and the screen scrolls to its top. When the route's source is 'onboarding',
 * buttons to finish or skip the set-up task are added.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { type ReactNode, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';

import { NavigationV2 } from '@/components/onboarding-tasks/NavigationV2';
import { OnboardingScrollView } from '@/components/onboarding-tasks/OnboardingScrollView';
import { ScreenWrapperV2 } from '@/components/onboarding-tasks/ScreenWrapperV2';
import { useJoinChallenge } from '@/data/challenges/useChallengeMutations';
import {
  type AvailableChallenge,
  useAvailableChallenges,
  useGetUserChallengeEnrollmentsQuery,
} from '@/data/challenges/useChallenges';
import { OnboardingTaskInputStatus, OnboardingTaskStatus, OnboardingTaskType } from '@/data/gql/enums';
import { trackOnboardingEvent } from '@/data/onboarding-tasks/trackOnboardingEvent';
import { useOnboardingTask } from '@/data/onboarding-tasks/useOnboardingTask';
import { useOnboardingTaskActions } from '@/data/onboarding-tasks/useOnboardingTaskActions';
import { Loaded } from '@/design-system/layout/Loaded';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { toastIfFails } from '@/design-system/toast/toastIfFails';
import { Body } from '@/design-system/typography/Body';
import { Title3 } from '@/design-system/typography/Title3';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import type { JoinChallengeRoutes } from '@/navigation/core/routes';

import { AvailableChallengeCard } from './_components/AvailableChallengeCard';
import { OtherChallengesHeader } from './_components/OtherChallengesHeader';

const taskType = OnboardingTaskType.JoinChallenge;

/** The challenges on offer. The one that the member is in comes first. It is a set-up task too. */
export function JoinChallengeScreen() {
  const styles = createStyles(useTheme());
  const { params } = useRoute<RouteProp<JoinChallengeRoutes, 'JoinChallengeHome'>>();
  // Kept at this level because the list that reports a join sits inside the scroll view that has
  // to move. Enrolled cards are drawn first, so scrolling to y 0 leads to them.
  const scrollView = useRef<ScrollView>(null);
  return (
    <ScreenWrapperV2 headerTitle="Join a Challenge">
      <OnboardingScrollView contentContainerStyle={styles.content} ref={scrollView}>
        <Body color="secondary">
          Browse available challenges below and join one that fits your schedule. The earliest available date
          is the Monday following your lab appointment or upload date.
        </Body>
        <Offers onJoined={() => scrollView.current?.scrollTo({ y: 0 })} />
      </OnboardingScrollView>
      {params?.source === 'onboarding' && <TaskButtons />}
    </ScreenWrapperV2>
  );
}

/** The task is done once a challenge was joined. Until then it can be left for later. */
function TaskButtons() {
  const { goBack } = useNavigation();
  const { resetTasks, updateTaskStatus } = useOnboardingTaskActions();
  // A missing task gives undefined here and counts as not completed, so skipping stays possible.
  const isCompleted = useOnboardingTask(taskType)?.status === OnboardingTaskStatus.Completed;
  // Writes no status of its own. It resets the tasks without waiting for the result and goes back
  // at once, whereas skip records Skipped.
  const finish = () => {
    trackOnboardingEvent('Join Challenge Done Pressed', { taskType });
    void resetTasks();
    goBack();
  };
  const skip = () => {
    trackOnboardingEvent('Join Challenge Skipped', { taskType });
    updateTaskStatus(taskType, OnboardingTaskInputStatus.Skipped);
    goBack();
  };
  return <NavigationV2 nextButtonTitle="Done" onSkip={isCompleted ? undefined : skip} onSubmit={finish} />;
}

/** Nothing can be joined before it is known which challenge the member is in. */
function Offers({ onJoined }: { onJoined: () => void }) {
  const styles = createStyles(useTheme());
  const offers = useAvailableChallenges();
  const enrollments = useGetUserChallengeEnrollmentsQuery();
  // Spread into both nested Loaded wrappers, so the indicator, the failure text and the button id
  // are the same whichever query is being waited for.
  const waiting = {
    buttonId: 'joinChallenge.retry',
    failure: 'The challenges could not be loaded',
    wait: (
      <>
        <LoadingIndicator size="large" />
        <Body color="secondary" style={styles.loading}>
          Loading available challenges...
        </Body>
      </>
    ),
  };
  return (
    <Loaded {...waiting} of={offers}>
      {(known) => (
        <Loaded {...waiting} of={enrollments}>
          {(own) => <OfferList enrollments={own} offers={known} onJoined={onJoined} />}
        </Loaded>
      )}
    </Loaded>
  );
}

interface OfferListProps {
  offers: readonly AvailableChallenge[];
  /**
   * Read with optional chaining below, so missing data simply means that no offer counts as
   * enrolled.
   */
  enrollments: ReturnType<typeof useGetUserChallengeEnrollmentsQuery>['data'];
  onJoined: () => void;
}

function OfferList({ enrollments, offers, onJoined }: OfferListProps) {
  const { navigate } = useNavigation();
  // One mutation serves all the cards, so while a join is under way isPending disables the join
  // button on each of them, not just on the one pressed.
  const { isPending, mutateAsync } = useJoinChallenge();
  const [areOthersShown, setAreOthersShown] = useState(false);

  const join = (challengeId: string) => {
    trackOnboardingEvent('Join Challenge Pressed', { taskType, challengeId });
    // onJoined is passed as the success callback, so a failed join does not scroll. The promise
    // goes to toastIfFails together with the words for the failure.
    toastIfFails(
      mutateAsync(challengeId, { onSuccess: onJoined }),
      'You could not join the challenge.',
      'Please try again.',
    );
  };
  const seeDetails = ({ challenge: { challengeId, startDate } }: AvailableChallenge) => {
    // This compares strings, so it relies on both having the same year-first, zero-padded form. A
    // start day equal to today gives 'active', and the day after gives 'upcoming'.
    const status = startDate <= getTodaysDateFormatted() ? 'active' : 'upcoming';
    navigate('ChallengeDetails', { challengeId, status });
  };

  if (!offers.length)
    return <ScreenNotice message="Check back soon!" title="No challenges are available right now." />;

  // Upcoming is looked up before active, which sets the order of the cards. An enrollment that is
  // absent, or not among the offers, yields an empty array that flatMap drops. With offers A, B
  // and C and only B active, enrolled is [B] and others becomes [A, C].
  const enrolled = [enrollments?.upcomingChallenge, enrollments?.activeChallenge].flatMap(
    (own) => offers.find(({ challenge }) => challenge.challengeId === own?.challengeId) ?? [],
  );
  // The test is by object identity. It works because enrolled holds the very objects found in
  // offers, not copies.
  const others = offers.filter((offer) => !enrolled.includes(offer));
  const renderCard = (offer: AvailableChallenge) => (
    <AvailableChallengeCard
      isEnrolled={enrolled.includes(offer)}
      isJoining={isPending}
      key={offer.challenge.challengeId}
      offer={offer}
      onJoin={() => join(offer.challenge.challengeId)}
      onSeeDetails={() => seeDetails(offer)}
    />
  );
  // With nothing enrolled, others is the full list, so it is shown open and without a toggle.
  // Otherwise it stays folded until the header is pressed.
  if (!enrolled.length) return <Section title="Available Challenges">{others.map(renderCard)}</Section>;
  return (
    <>
      <Section title="Your Challenge">{enrolled.map(renderCard)}</Section>
      {others.length > 0 && (
        <OtherChallengesHeader
          count={others.length}
          isExpanded={areOthersShown}
          onPress={() => setAreOthersShown((last) => !last)}
        />
      )}
      {areOthersShown && others.map(renderCard)}
    </>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.section}>
      <Title3 accessibilityRole="header">{title}</Title3>
      {children}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { ...pagePadding, gap: spacing.l },
  section: { gap: spacing.m },
  loading: { textAlign: 'center' },
}));
