/*
 * Shows the active coach recommendation with the actions that fit it, or nothing when there is
 * none. A recommendation of a new program gets a button to the program selection, and one that
 * yields a habit offer gets its text and an Accept button. Accepting changes the habit first and
 * then marks the recommendation completed, while "Not now" only marks it dismissed.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import { RecommendationType, UserRecommendationStatus } from '@/data/gql/enums';
import { useActiveCoachRecommendation } from '@/data/programs/useActiveCoachRecommendation';
import type { UserRecommendation } from '@/data/recommendations/getRecommendationsQuery';
import { useUpdateRecommendationStatus } from '@/data/recommendations/useUpdateRecommendationStatus';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { Card } from '@/design-system/cards/Card';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { toastIfFails } from '@/design-system/toast/toastIfFails';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';

import { useCoachHabitOffer } from '../_data/useCoachHabitOffer';

/** What the coach recommends about the program, if anything. */
export function CoachRecommendationCard() {
  const { recommendation } = useActiveCoachRecommendation();
  // The key remounts the content when another recommendation becomes active, so the pending state
  // of the previous one's updates does not carry over to its buttons.
  return recommendation ? <Content key={recommendation.id} recommendation={recommendation} /> : null;
}

function Content({ recommendation }: { recommendation: UserRecommendation }) {
  const styles = createStyles(useTheme());
  const { navigate } = useNavigation();
  // Undefined when the recommendation names no usable habit; the offer line and the Accept button
  // then drop out, and "Not now" remains.
  const offer = useCoachHabitOffer(recommendation);
  const { mutateAsync: updateStatus, isPending } = useUpdateRecommendationStatus();
  const { id, title, description, type, metadata } = recommendation;
  // A name made of blanks trims to an empty string, which is falsy, so the heading falls back to
  // "Recommended for you" as it does without a name.
  const author = metadata?.createdBy?.name?.trim();
  // Uses the promise of mutateAsync, since toastIfFails needs it to notice a failed save.
  const close = (status: UserRecommendationStatus) =>
    toastIfFails(updateStatus({ id, status }), 'That could not be saved. Please try again.');
  const accept = async () => {
    // The status is saved only after the habit change reported true. On false the recommendation
    // stays open and can be accepted again; the offer has by then shown its own error toast.
    // Saving first would close a recommendation whose change never happened.
    if (await offer?.accept()) close(UserRecommendationStatus.Completed);
  };
  return (
    <Card defaultPadding style={styles.card}>
      <Footnote color="accent" fontWeight="600">
        {author ? `${author} recommends` : 'Recommended for you'}
      </Footnote>
      <Headline accessibilityRole="header">{title}</Headline>
      <Body color="secondary">{description}</Body>
      {offer && <Body fontWeight="600">{offer.text}</Body>}
      <View style={styles.actions}>
        {type === RecommendationType.NewProgram && (
          <TideraButton
            buttonId="coachRecommendation.seeProgram"
            onPress={() => navigate('ProgramFlowModal', { screen: 'ProgramSelection' })}
            size="medium-compact"
            title="See the Program"
            type="tinted"
          />
        )}
        {offer && (
          <TideraButton
            buttonId="coachRecommendation.accept"
            disabled={offer.isBusy || isPending}
            onPress={() => void accept()}
            size="medium-compact"
            title="Accept"
            type="tinted"
          />
        )}
        <InlineTextButton
          buttonId="coachRecommendation.dismiss"
          enabled={!isPending}
          label="Not now"
          onPress={() => close(UserRecommendationStatus.Dismissed)}
        />
      </View>
    </Card>
  );
}

/**
 * The gap comes after the spread, so it wins over a gap the shared card style may bring.
 */
const createStyles = stylesFromTheme((theme) => ({
  card: { ...createProgramCardStyles(theme).card, gap: theme.spacing.s },
  actions: { alignItems: 'center', flexDirection: 'row', gap: theme.spacing.m, marginTop: theme.spacing.s },
}));
