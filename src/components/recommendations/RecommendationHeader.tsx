/*
 * Draws the top row of a card: icon, label and a menu of the card's actions, with two feedback
 * entries after them. The menu reports only the name of the chosen entry, so the row finds out by
 * title whether to hand a rating to the card or to run one of the actions. Titles therefore act as
 * keys here, not just as text.
 */
import { View } from 'react-native';

import { TideraIcon, type TideraIconProps } from '@/design-system/icons/TideraIcon';
import type { MenuEvent } from '@/design-system/menus/MenuAction';
import { TideraContextMenu } from '@/design-system/menus/TideraContextMenu';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';

import type { Feedback } from './RecommendationFeedbackModal';

/** What the member can do about a recommendation. */
export interface RecommendationAction {
  /**
   * Also the key by which a menu choice is matched. Within one card it must be unique and must not
   * equal either feedback title, or the wrong entry would answer.
   */
  title: string;
  /** Named as on iOS. */
  systemIcon: string;
  /**
   * Stays on this side of the menu, which is given only title and icon.
   */
  onPress: () => void;
}

interface RecommendationHeaderProps {
  recommendationId: string;
  /** The kind of the recommendation in a word or two. */
  label: string;
  icon: TideraIconProps['name'];
  /**
   * Shown in the given order; when empty, the menu holds just the feedback.
   */
  actions: readonly RecommendationAction[];
  onFeedback: (feedback: Feedback) => void;
}

/**
 * The keys must equal the titles of the two feedback entries in the menu below, letter for letter.
 * If one is reworded alone, its choice no longer finds a rating and nothing happens.
 */
const FEEDBACK: Record<string, Feedback> = { 'Good Recommendation': 'up', 'Poor Recommendation': 'down' };

/** The kind of a recommendation beside the menu of what can be done about it. */
export function RecommendationHeader({
  recommendationId,
  label,
  icon,
  actions,
  onFeedback,
}: RecommendationHeaderProps) {
  const styles = createStyles(useTheme());
  // The event may lack a name; the empty default keeps the lookup on strings.
  const choose = ({ nativeEvent: { name = '' } }: MenuEvent) => {
    // Undefined for ordinary actions, although the record's type does not say so. Hence the check
    // before the rating is passed on.
    const feedback = FEEDBACK[name];
    if (feedback) onFeedback(feedback);
    else actions.find(({ title }) => title === name)?.onPress();
  };
  // The label takes up the free width, which pushes the menu to the far end of the row.
  return (
    <View style={styles.header}>
      <TideraIcon name={icon} size={18} style={styles.icon} />
      <Footnote color="interactive" fontWeight="600" style={styles.label}>
        {label}
      </Footnote>
      <TideraContextMenu
        actions={[
          ...actions.map(({ systemIcon, title }) => ({ systemIcon, title })),
          {
            title: 'Feedback',
            inlineChildren: true,
            actions: [
              { title: 'Good Recommendation', systemIcon: 'hand.thumbsup' },
              { title: 'Poor Recommendation', systemIcon: 'hand.thumbsdown' },
            ],
          },
        ]}
        buttonId={`recommendation.menu.${recommendationId}`}
        onPress={choose}
      />
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  header: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
  icon: { color: colors.text.interactive },
  label: { flex: 1 },
}));
