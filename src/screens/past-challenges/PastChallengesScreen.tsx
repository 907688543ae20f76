/*
 * Shows the member's finished challenges in a list that loads in pages. One query result drives it
 * all: Loaded picks between skeleton cards, a failure notice with retry and the list, and
 * growAtEnd takes the same query to extend the list at its end. Pressing a card reports the event
 * and then opens the details, and a further button leads to joining a new challenge.
 */
import { useNavigation } from '@react-navigation/native';

import { ChallengeCard } from '@/components/challenges/ChallengeCard';
import { ChallengeCardSkeleton } from '@/components/challenges/ChallengeCardSkeleton';
import type { Challenge } from '@/data/challenges/Challenge';
import { trackChallengeEvent } from '@/data/challenges/trackChallengeEvent';
import { useGetAllPastChallengesQuery } from '@/data/challenges/useChallenges';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { Loaded } from '@/design-system/layout/Loaded';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { growAtEnd } from '@/design-system/lists/growAtEnd';
import { TideraFlatList } from '@/design-system/lists/TideraFlatList';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

/** The challenges that are over, as many as the member scrolls to. */
export function PastChallengesScreen() {
  useNewScreenHeaderStyle('Past Challenges');
  const styles = createStyles(useTheme());
  const { navigate } = useNavigation();
  // Passed to both Loaded and growAtEnd, which must get the same query so that the list shown is
  // the one being extended.
  const past = useGetAllPastChallengesQuery();
  // The status is fixed to completed, as this screen lists nothing else, and the event and the
  // details screen get the same value.
  const open = ({ challengeId, challengeName }: Challenge) => {
    trackChallengeEvent('Past Challenge Card Pressed', { challengeId, challengeName, status: 'completed' });
    navigate('ChallengeDetails', { challengeId, status: 'completed' });
  };
  // Pages are flattened into one array, and a missing page or one without challenges adds nothing:
  // pages of 10, none and 4 give 14 cards. Keys come from challengeId, so an id must not occur on
  // two pages. The props spread from growAtEnd come first, so those written after it win if names
  // clash. More is asked for once the end is within half a screen of the visible part.
  return (
    <Loaded
      buttonId="pastChallenges.retry"
      failure="Your challenges could not be loaded"
      of={past}
      wait={
        <TideraContentView style={styles.list}>
          <ChallengeCardSkeleton />
          <ChallengeCardSkeleton />
          <ChallengeCardSkeleton />
        </TideraContentView>
      }>
      {({ pages }) => (
        <TideraFlatList
          {...growAtEnd(
            past,
            <TideraButton
              buttonId="pastChallenges.join"
              onPress={() => navigate('JoinChallenge', { source: 'standalone' })}
              size="medium"
              title="Join a Challenge"
              type="tinted"
            />,
          )}
          contentContainerStyle={styles.list}
          data={pages.flatMap((page) => page?.challenges ?? [])}
          keyExtractor={({ challengeId }) => challengeId}
          ListEmptyComponent={
            <ScreenNotice
              message="You haven't completed any challenges yet. Join a challenge to start tracking your progress!"
              title="No Past Challenges"
            />
          }
          onEndReachedThreshold={0.5}
          renderItem={({ item }) => (
            <ChallengeCard
              challenge={item}
              hasStatusTag={false}
              onPress={() => open(item)}
              status="completed"
            />
          )}
        />
      )}
    </Loaded>
  );
}

/**
 * Shared by the skeleton and the real list, so cards keep the same padding and gaps when loading
 * ends.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({ list: { ...pagePadding, gap: spacing.m } }));
