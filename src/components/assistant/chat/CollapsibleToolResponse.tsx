/*
 * Draws a heading that can be tapped and a body that folds open below it. The caller owns the open
 * state: a tap only reports the id, and nothing moves until isExpanded comes back changed. One
 * progress value between 0 and 1 then drives the arrow, the height and the opacity together.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';

const UNFOLD = { duration: 200, easing: Easing.inOut(Easing.ease) };
/**
 * The height of the content is not measured, so the animation needs a fixed limit to run to.
 * Halfway the limit is 500, so a body of 200 has its full height from a progress of 0.2 on.
 */
const MOST_HEIGHT = 1000;

interface CollapsibleToolResponseProps {
  /**
   * Handed back by onToggle, so one handler can serve many lines.
   */
  responseId: string;
  title: string;
  isExpanded: boolean;
  onToggle: (responseId: string) => void;
  children: ReactNode;
}

/** The line of a tool that has ended. It unfolds to show what came of it. */
export function CollapsibleToolResponse({
  responseId,
  title,
  isExpanded,
  onToggle,
  children,
}: CollapsibleToolResponseProps) {
  const styles = createStyles(useTheme());
  // A change of isExpanded starts a new timing from the current value, so a tap halfway turns the
  // movement around without a jump.
  const progress = useDerivedValue(() => withTiming(isExpanded ? 1 : 0, UNFOLD));
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${180 * progress.get()}deg` }] }));
  const body = useAnimatedStyle(() => ({
    maxHeight: MOST_HEIGHT * progress.get(),
    opacity: progress.get(),
  }));
  // The children stay mounted while folded, hidden by a height and an opacity of 0, and so keep
  // their state.
  return (
    <View style={styles.frame}>
      <OpacityButton
        accessibilityState={{ expanded: isExpanded }}
        activeOpacity={0.7}
        onPress={() => onToggle(responseId)}
        style={styles.head}>
        <TideraIcon color="tertiary" name="settings" size={16} />
        <Footnote color="secondary" numberOfLines={2} style={styles.title}>
          {title}
        </Footnote>
        <Animated.View style={turn}>
          <TideraIcon color="tertiary" name="expand-more" size={20} />
        </Animated.View>
      </OpacityButton>
      <Animated.View style={[styles.body, body]}>
        <View style={styles.content}>{children}</View>
      </Animated.View>
    </View>
  );
}

/**
 * The body has to hide its overflow, or the limit on its height would not clip the content.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  frame: { marginHorizontal: spacing.m },
  head: { alignItems: 'center', flexDirection: 'row', gap: spacing.s, minHeight: 44 },
  title: { flex: 1 },
  body: { overflow: 'hidden' },
  content: { borderTopColor: colors.glassDivider, borderTopWidth: 1, paddingVertical: spacing.s },
}));
