/*
 * Shows a card that recommends habits in one sentence and has one button to accept them. With a
 * recommender and at least one habit the sentence names both; otherwise a general text names three
 * fixed habits. The names are set in bold and joined as an English list by separatorBefore.
 */
import { Fragment } from 'react';

import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { METRIC_UNIT_NAME_MAPPING } from '@/data/habit-targets/habitMetricTexts';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { Card } from '@/design-system/cards/Card';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { TideraText } from '@/design-system/typography/TideraText';

import { habitsCommonStyles } from './habitsCommonStyles';

interface RecommendationBannerProps {
  /**
   * Only feeds the text. Without recommendedBy it is ignored and the general sentence appears, and
   * the same happens when it is empty.
   */
  recommendedHabits?: readonly SupportedTargetMetricType[];
  recommendedBy?: { name: string; title?: string };
  /**
   * Receives no metrics, so the parent has to know which habits the shown sentence stands for.
   */
  onAccept: () => void;
}

/**
 * Gives what stands before the name at an index. Three names get '', ', ' and ', and ', as in
 * "protein, fiber, and steps"; two get '' and ' and ', without a comma; a single name gets ''.
 */
function separatorBefore(index: number, count: number): string {
  if (index === 0) return '';
  if (index < count - 1) return ', ';
  return count === 2 ? ' and ' : ', and ';
}

/** Offers the recommended habits, all at once. */
export function RecommendationBanner({
  recommendedHabits = [],
  recommendedBy,
  onAccept,
}: RecommendationBannerProps) {
  const theme = useTheme();
  const styles = habitsCommonStyles(theme);
  // The names serve as keys and must therefore differ from each other within one list.
  const list = (names: readonly string[]) =>
    names.map((name, index) => (
      <Fragment key={name}>
        {separatorBefore(index, names.length)}
        <TideraText style={styles.boldText}>{name}</TideraText>
      </Fragment>
    ));
  return (
    <Card glass={theme.dark} style={[styles.bannerCard, styles.lightBanner]}>
      <Body style={styles.centred}>
        {recommendedBy && recommendedHabits.length > 0 ? (
          <>
            {recommendedBy.name}
            {recommendedBy.title ? ` (${recommendedBy.title})` : ''} recommends tracking{' '}
            {list(recommendedHabits.map((metric) => METRIC_UNIT_NAME_MAPPING[metric].toLowerCase()))} as your
            habit loops.
          </>
        ) : (
          <>
            We recommend tracking {list(['protein', 'fiber', 'steps'])} as your three habit loops. These are
            great starting points for improving your metabolic health.
          </>
        )}
      </Body>
      <TideraButton
        buttonId="targetSelection.acceptRecommendationsButton"
        onPress={onAccept}
        size="medium"
        title="Use Recommended Habits"
      />
    </Card>
  );
}
