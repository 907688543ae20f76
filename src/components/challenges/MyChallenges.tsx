/*
 * Renders the section with the member's active, upcoming and completed challenge, at most one card
 * for each, and a way to the past ones. One query feeds all three. A hidden section, loading and a
 * failed load each return early, in that order, before any card is built. Pressing a card or the
 * link to past challenges first reports an event and then navigates.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import type { Challenge, ChallengeStatus } from '@/data/challenges/Challenge';
import { trackChallengeEvent } from '@/data/challenges/trackChallengeEvent';
import { useAreChallengesShown, useGetUserChallengeEnrollmentsQuery } from '@/data/challenges/useChallenges';
import { InlineButtonWithChevron } from '@/design-system/buttons/InlineButtonWithChevron';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title3 } from '@/design-system/typography/Title3';

import { ChallengeCard } from './ChallengeCard';
import { ChallengeCardSkeleton } from './ChallengeCardSkeleton';

/** The challenges that the member is in, will be in, and was in last. */
export function MyChallenges({ onJumpToDailyProgress }: { onJumpToDailyProgress?: () => void }) {
  const styles = createStyles(useTheme());
  const { navigate } = useNavigation();
  // React needs the same hooks in the same order on every render, so all of them stand above the
  // first early return. The query hook is therefore called even when the section turns out to be
  // hidden.
  const { data, isLoading, isLoadingError, refetch } = useGetUserChallengeEnrollmentsQuery();
  const isShown = useAreChallengesShown();
  if (!isShown) return null;
  if (isLoading)
    return (
      <View style={styles.section}>
        <Title3 accessibilityRole="header">My Challenges</Title3>
        <ChallengeCardSkeleton />
      </View>
    );
  if (isLoadingError)
    return <LoadFailure failure="Your challenges could not be loaded" isSmall refetch={refetch} />;
  // The order here is the order on screen. The status doubles as the React key, so it may occur
  // only once, and an entry whose challenge is null or undefined draws no card.
  const challenges: [ChallengeStatus, Challenge | null | undefined][] = [
    ['active', data?.activeChallenge],
    ['upcoming', data?.upcomingChallenge],
    ['completed', data?.completedChallenge],
  ];
  // The status comes from the list above and not from the challenge itself, and the same value
  // goes to the event and to the details screen.
  const open = ({ challengeId, challengeName }: Challenge, status: ChallengeStatus) => {
    // The name is for the event alone; the details screen is given just the id and the status.
    const facts = { challengeId, challengeName, status, source: 'MyChallenges' };
    trackChallengeEvent('Challenge Card Pressed', facts);
    navigate('ChallengeDetails', { challengeId, status });
  };
  const openPast = () => {
    trackChallengeEvent('View Past Challenges Pressed');
    navigate('PastChallenges');
  };
  // With no challenge in any of the three places, the heading and the link to past challenges
  // still show. The jump button depends on the caller having passed a handler.
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Title3 accessibilityRole="header">My Challenges</Title3>
        {onJumpToDailyProgress && (
          <InlineTextButton
            buttonId="jump-to-daily-progress"
            label="Jump to Program Progress"
            onPress={onJumpToDailyProgress}
          />
        )}
      </View>
      {challenges.map(
        ([status, challenge]) =>
          challenge && (
            <ChallengeCard
              challenge={challenge}
              key={status}
              onPress={() => open(challenge, status)}
              status={status}
            />
          ),
      )}
      <InlineButtonWithChevron
        buttonId="view-past-challenges"
        label="View All Past Challenges"
        onPress={openPast}
      />
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  section: { gap: spacing.m },
  header: {
    alignItems: 'center',
    columnGap: spacing.s,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
  },
}));
