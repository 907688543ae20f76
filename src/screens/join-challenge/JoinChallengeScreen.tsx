import { useNavigation } from '@react-navigation/native';

import {
  type AvailableChallenge,
  useAvailableChallenges,
  useGetUserChallengeEnrollmentsQuery,
} from '@/data/challenges/useChallenges';
import { useJoinChallenge } from '@/data/challenges/useChallengeMutations';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { Body } from '@/design-system/typography/Body';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';

import { AvailableChallengeCard } from './_components/AvailableChallengeCard';

/** The challenges on offer. The one that the member is in comes first. */
export function JoinChallengeScreen() {
  useNewScreenHeaderStyle('Join a Challenge');
  const styles = createStyles(useTheme());
  const { navigate } = useNavigation();
  const { data: offers, isLoading, refetch } = useAvailableChallenges();
  const { data: enrollments } = useGetUserChallengeEnrollmentsQuery();
  const { isPending, mutate: join } = useJoinChallenge();
  const enrolledIds = [enrollments?.upcomingChallenge, enrollments?.activeChallenge].map(
    (challenge) => challenge?.challengeId,
  );
  const isEnrolled = ({ challenge }: AvailableChallenge) => enrolledIds.includes(challenge.challengeId);
  const seeDetails = ({ challenge: { challengeId, startDate } }: AvailableChallenge) => {
    const status = startDate <= getTodaysDateFormatted() ? 'active' : 'upcoming';
    const params = { screen: 'ChallengeDetails', params: { challengeId, status } } as const;
    navigate('MainTabs', { screen: 'NowTab', params });
  };
  const tellFailure = () =>
    Toast.show({ type: 'error', text1: 'You could not join the challenge.', text2: 'Please try again.' });

  if (isLoading) return <LoadingIndicator />;
  if (!offers)
    return (
      <ScreenNotice
        button={{ buttonId: 'joinChallenge.retry', title: 'Try Again', onPress: () => void refetch() }}
        message="Please try again."
        title="The challenges could not be loaded"
      />
    );
  return (
    <TideraScrollView>
      <TideraContentView style={styles.content}>
        <Body color="secondary">
          Browse available challenges below and join one that fits your schedule. The earliest available date
          is the Monday following your lab appointment or upload date.
        </Body>
        {!offers.length && (
          <ScreenNotice message="Check back soon!" title="No challenges are available right now" />
        )}
        {offers
          .toSorted((one, other) => Number(isEnrolled(other)) - Number(isEnrolled(one)))
          .map((offer) => (
            <AvailableChallengeCard
              isEnrolled={isEnrolled(offer)}
              isJoining={isPending}
              key={offer.challenge.challengeId}
              offer={offer}
              onJoin={() => join(offer.challenge.challengeId, { onError: tellFailure })}
              onSeeDetails={() => seeDetails(offer)}
            />
          ))}
      </TideraContentView>
    </TideraScrollView>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({ content: { gap: spacing.l, padding: spacing.m } }));
