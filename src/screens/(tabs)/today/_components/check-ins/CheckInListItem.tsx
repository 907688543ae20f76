/*
 * Draws the row that check-ins share: icon, question, an optional time, and at the end a tick, an
 * empty circle or a chevron. The caller decides what completed and dimmed mean and what a press
 * does. An action button, shown only on a completed row, lies over the row as a sibling of the
 * main button, so its touches stay apart; its measured width is then kept free beside the texts.
 */
import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';

import { CheckInTypeIcon } from '@/components/check-ins/CheckInTypeIcon';
import { type ConfiguredCheckIn, isAnytime } from '@/data/check-ins/ConfiguredCheckIn';
import { timeInterval } from '@/data/entries/entryTexts';
import { CheckInCategory } from '@/data/gql/enums';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';

import { CompletionCheckmark } from './CompletionCheckmark';

interface CheckInListItemProps {
  checkIn: ConfiguredCheckIn;
  isCompleted: boolean;
  isDimmed: boolean;
  /** Touching the row ticks it off; otherwise it opens something. */
  isCheckbox?: boolean;
  onPress: () => void;
  /** What a completed row offers beside its tick. */
  actionButton?: ReactNode;
}

/** One check-in of the day: what it asks, when, and whether it is done. */
export function CheckInListItem({
  checkIn,
  isCompleted,
  isDimmed,
  isCheckbox = false,
  onPress,
  actionButton,
}: CheckInListItemProps) {
  const styles = createStyles(useTheme());
  // Keeps the value of the first render. A row that was already done when mounted gets a checkmark
  // with isNew false, and one completed while on view gets true.
  const wasCompletedAtFirst = useRef(isCompleted);
  // Stays 0 until the action has been laid out, so the texts get their margin one render later.
  const [actionWidth, setActionWidth] = useState(0);
  const { activeAt, category, content, scheduledCheckInId, type } = checkIn;
  const [question] = content;
  // Only the first content entry is used, and without one there is no row. The hooks stand above
  // this return because they must run on every render.
  if (!question) return null;
  // Other categories show no time, and neither does a reminder that can be answered at any time.
  const hasTime = category === CheckInCategory.Reminder && !isAnytime(checkIn);
  // Falsy while the row is not completed, even if a button was passed.
  const action = isCompleted && actionButton;
  // For the screen reader: a completed reminder with a time reads as that time followed by ",
  // done". A checkbox leaves "done" out because its state already says checked.
  const details = [hasTime && timeInterval(activeAt), isCompleted && !isCheckbox && 'done'];
  // A row with an action is not faded as a whole, since that opacity would dim the button as well;
  // its texts still take the secondary colour.
  return (
    <View style={[styles.row, isDimmed && !action && styles.done]}>
      <OpacityButton
        accessibilityLabel={question.text}
        accessibilityRole={isCheckbox ? 'checkbox' : 'button'}
        accessibilityState={isCheckbox ? { checked: isCompleted } : undefined}
        accessibilityValue={{ text: details.filter(Boolean).join(', ') }}
        buttonId={`check-in-list-item-${scheduledCheckInId}`}
        containerStyle={styles.press}
        onPress={onPress}
        style={styles.content}>
        <CheckInTypeIcon type={type} />
        <View style={[styles.texts, !!action && { marginRight: actionWidth }]}>
          <Body color={isDimmed ? 'secondary' : 'primary'}>{question.text}</Body>
          {hasTime && (
            <Footnote color={isDimmed ? 'secondary' : 'tertiary'}>{timeInterval(activeAt)}</Footnote>
          )}
        </View>
        {isCompleted ? (
          // Its place is kept, so that the button beside it lies over the row and not in it.
          <CompletionCheckmark isNew={!wasCompletedAtFirst.current} />
        ) : isCheckbox ? (
          <TideraIcon color="tertiary" name="radio-button-unchecked" />
        ) : (
          <ChevronIcon />
        )}
      </OpacityButton>
      {action && (
        <View onLayout={({ nativeEvent }) => setActionWidth(nativeEvent.layout.width)} style={styles.action}>
          {action}
        </View>
      )}
    </View>
  );
}

/**
 * The action's distance from the right is the row's padding plus 24 and a gap, which leaves the
 * tick uncovered. It has to follow any change to the padding of the content.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  row: { justifyContent: 'center' },
  done: { backgroundColor: colors.background.glassInverse, opacity: 0.6 },
  press: { width: '100%' },
  content: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.sm,
    minHeight: 56,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
  texts: { flex: 1 },
  action: { position: 'absolute', right: spacing.m + 24 + spacing.s },
}));
