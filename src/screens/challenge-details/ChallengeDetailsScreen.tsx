/*
 * Loads one challenge by the id in the route and lays out its details by phase: upcoming, running
 * or over. The query result passes through Loaded to Details, which compares the challenge's dates
 * with today and works out the progress once for the sections below it. Details also holds the
 * chosen day, which the day card changes and the widget pager follows. Leaving goes through a
 * confirmation and a mutation, and on success back to the previous screen.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { ChallengeBadge } from '@/components/challenges/ChallengeBadge';
import { ResourcesSection } from '@/components/challenges/ResourcesSection';
import type { Challenge } from '@/data/challenges/Challenge';
import { getChallengeProgress } from '@/data/challenges/challengeProgress';
import { formatChallengeDateRange } from '@/data/challenges/challengeTexts';
import { useAbandonChallenge } from '@/data/challenges/useChallengeMutations';
import { useGetChallengeDetailsQuery } from '@/data/challenges/useChallenges';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { Loaded } from '@/design-system/layout/Loaded';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { toastIfFails } from '@/design-system/toast/toastIfFails';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { Title2 } from '@/design-system/typography/Title2';
import { useChosenDay } from '@/lib/hooks/useChosenDay';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';
import type { NowRoutes } from '@/navigation/core/routes';
import { alert } from '@/platform/alert';

import { AdherenceSummary } from './_components/AdherenceSummary';
import { ChallengeWidgetPager } from './_components/ChallengeWidgetPager';
import { DailyAdherenceCard } from './_components/DailyAdherenceCard';
import { DetailsSkeleton } from './_components/DetailsSkeleton';
import { RewardSection } from './_components/RewardSection';
import { UpcomingSummary } from './_components/UpcomingSummary';

/** One challenge of the member: before it begins, while it runs, and when it is over. */
export function ChallengeDetailsScreen() {
  useNewScreenHeaderStyle('Challenge Details');
  const { challengeId, initialDate } = useRoute<RouteProp<NowRoutes, 'ChallengeDetails'>>().params;
  const query = useGetChallengeDetailsQuery(challengeId);
  // Shared by both ways of failing, so a failed query and an empty answer show the same text and
  // retry button id.
  const failure = { buttonId: 'ChallengeDetails.retry', failure: 'The challenge could not be loaded' };
  // A query can succeed and still bring no challenge. That case gets the failure view with a
  // refetch, since Details needs a challenge to read its dates from.
  return (
    <Loaded {...failure} of={query} wait={<DetailsSkeleton />}>
      {(challenge) =>
        challenge ? (
          <Details challenge={challenge} initialDate={initialDate} />
        ) : (
          <LoadFailure {...failure} refetch={query.refetch} />
        )
      }
    </Loaded>
  );
}

/**
 * The requirement text doubles as the React key, so the texts within one challenge have to differ
 * from each other.
 */
function Requirements({ challenge: { dailyRequirements } }: { challenge: Challenge }) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.section}>
      <Headline accessibilityRole="header">Daily Requirements</Headline>
      {dailyRequirements.map((requirement) => (
        <View key={requirement} style={styles.row}>
          <TideraCommunityIcon color="interactiveTint" name="check-circle-outline" />
          <Body style={styles.text}>{requirement}</Body>
        </View>
      ))}
    </View>
  );
}

function LeaveButton({ challengeId }: Pick<Challenge, 'challengeId'>) {
  const { goBack } = useNavigation();
  const { isPending, mutateAsync } = useAbandonChallenge();
  // goBack is handed over as onSuccess instead of being called right away, so a failed request
  // leaves the member on this screen, where the button can be pressed again.
  const leave = () =>
    toastIfFails(
      mutateAsync(challengeId, { onSuccess: goBack }),
      'You could not leave the challenge.',
      'Please try again.',
    );
  // Pressing the button sends nothing yet. The mutation starts from the destructive choice in the
  // dialog, and Cancel has no handler.
  const ask = () =>
    alert(
      'Leave Challenge',
      "Are you sure you want to leave this challenge? You can rejoin again anytime as long as the challenge hasn't completed yet.",
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Leave', style: 'destructive', onPress: leave },
      ],
    );
  // Disabled while the mutation is pending, so a second press cannot open the dialog again and
  // send the same request twice.
  return (
    <TideraButton
      buttonId="ChallengeDetails.leave"
      disabled={isPending}
      onPress={ask}
      size="medium"
      title="Leave Challenge"
      type="grey"
    />
  );
}

/**
 * A component of its own, so its hooks run with a loaded challenge and the screen above can switch
 * between loading, failure and content without changing its own order of hooks.
 */
function Details({ challenge, initialDate }: { challenge: Challenge; initialDate?: string }) {
  const styles = createStyles(useTheme());
  const today = useTodaysDateStr();
  const { challengeId, challengeName, endDate, startDate } = challenge;
  // Dates are compared as "yyyy-MM-dd" strings, whose alphabetical order is also their order in
  // time. The last day still belongs to the challenge: with an endDate of 2025-07-31 it is running
  // on 2025-07-31 and over on 2025-08-01.
  const isOver = endDate < today;
  // The start day counts as begun. Before it, the adherence cards give way to the countdown and
  // the list of requirements.
  const hasBegun = startDate <= today;
  // The latest day the member may look at: today while the challenge runs, its last day
  // afterwards. This keeps the day card from moving past the end or into the future.
  const lastDate = isOver ? endDate : today;
  // One state for two sections: DailyAdherenceCard sets the day, and ChallengeWidgetPager shows
  // the habits and meals of that same day.
  const [selectedDate, setSelectedDate] = useChosenDay(initialDate, lastDate);
  const progress = getChallengeProgress(challenge, today);
  // The badge is judged by pace while the challenge runs and by the goal once it is over. Before
  // the start hasBegun holds it back, whatever the progress says. The leave button goes away when
  // the challenge is over.
  return (
    <TideraScrollView>
      <TideraContentView style={styles.content}>
        <View style={styles.row}>
          <View style={styles.text}>
            <Title2 accessibilityRole="header">{challengeName}</Title2>
            <Footnote color="tertiary">{formatChallengeDateRange(startDate, endDate)}</Footnote>
          </View>
          <ChallengeBadge
            achieved={hasBegun && (isOver ? progress.isGoalMet : progress.isOnTrack)}
            size={44}
          />
        </View>
        {hasBegun ? (
          <>
            <AdherenceSummary challenge={challenge} isOver={isOver} progress={progress} today={today} />
            <DailyAdherenceCard
              challenge={challenge}
              lastDate={lastDate}
              onDateChange={setSelectedDate}
              selectedDate={selectedDate}
            />
            <View style={styles.pager}>
              <ChallengeWidgetPager selectedDate={selectedDate} />
            </View>
          </>
        ) : (
          <>
            <UpcomingSummary startDate={startDate} today={today} />
            <Requirements challenge={challenge} />
          </>
        )}
        <RewardSection challenge={challenge} isOver={isOver} progress={progress} />
        <ResourcesSection />
        {!isOver && <LeaveButton challengeId={challengeId} />}
      </TideraContentView>
    </TideraScrollView>
  );
}

/**
 * The negative margin of pager cancels the horizontal padding that content takes from pagePadding.
 * Both read the same object, so a changed page padding keeps them matched.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { ...pagePadding, gap: spacing.l },
  section: { gap: spacing.s },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  text: { flex: 1 },
  // Its pages are as wide as the screen.
  pager: { marginHorizontal: -pagePadding.paddingHorizontal },
}));
