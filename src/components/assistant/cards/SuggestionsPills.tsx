/*
 * Shows a column of texts that can be tapped, or a pulsing icon with a message while they are
 * still being loaded. It keeps no state of its own: the caller says whether loading goes on, and a
 * tap hands the text of the pill back through onSuggestionTap. The compact variant takes the same
 * path and differs in sizes, spacing and the number of lines a text may fill.
 */
import { View } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { usePulse } from '@/design-system/layout/usePulse';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';

const APPEAR_MS = 300;
/**
 * Each pill starts this much later than the one above it. The third waits 2 * 50 = 100 ms and
 * stands still after 400 ms.
 */
const STEP_MS = 50;

interface SuggestionsPillsProps {
  suggestions: string[];
  onSuggestionTap: (suggestion: string) => void;
  isLoading: boolean;
  variant?: 'normal' | 'compact';
  loadingMessage?: string;
}

function LoadingRow({ message, isCompact }: { message: string; isCompact: boolean }) {
  const styles = createStyles(useTheme());
  // Only the scale moves, up to 15 % larger. A transform leaves the layout alone, so the message
  // below the icon stays in place.
  const pulse = usePulse({ transform: [{ scale: 1 }] }, { transform: [{ scale: 1.15 }] }, 800);
  return (
    <View style={styles.loading}>
      <Animated.View style={pulse}>
        <TideraIcon color="interactiveTint" name="assistant" size={isCompact ? 24 : 32} />
      </Animated.View>
      <Callout color="tertiary">{message}</Callout>
    </View>
  );
}

/** Questions that the member can ask with one tap. */
export function SuggestionsPills({
  suggestions,
  onSuggestionTap,
  isLoading,
  variant = 'normal',
  loadingMessage,
}: SuggestionsPillsProps) {
  const styles = createStyles(useTheme());
  const isCompact = variant === 'compact';
  // Loading comes first, so suggestions passed along with it stay hidden. Without a message
  // nothing is drawn.
  if (isLoading) return loadingMessage ? <LoadingRow isCompact={isCompact} message={loadingMessage} /> : null;
  if (!suggestions.length) return null;
  // The key of a pill holds its index, which keeps two equal suggestions apart, and its text, so a
  // changed text mounts a new pill and plays the entrance again.
  return (
    <View style={isCompact ? styles.compactList : styles.list}>
      {suggestions.map((suggestion, index) => (
        <Animated.View
          entering={FadeInDown.duration(APPEAR_MS).delay(STEP_MS * index)}
          key={`${suggestion}-${index}`}>
          <OpacityButton buttonId={`suggestion-pill-${index}`} onPress={() => onSuggestionTap(suggestion)}>
            <GlassBorder
              borderRadius={isCompact ? 12 : 16}
              style={[styles.pill, isCompact && styles.compactPill]}>
              <Callout fontSize={isCompact ? 14 : 16} numberOfLines={isCompact ? 1 : 2} style={styles.text}>
                {suggestion}
              </Callout>
              <ChevronIcon color="tertiaryIcon" size={isCompact ? 18 : 22} />
            </GlassBorder>
          </OpacityButton>
        </Animated.View>
      ))}
    </View>
  );
}

/**
 * compactPill is laid over pill and replaces only the height and the side padding.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  list: { gap: spacing.sm },
  compactList: { gap: spacing.s },
  pill: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    borderColor: colors.glassDivider,
    borderWidth: 1,
    flexDirection: 'row',
    gap: spacing.s,
    minHeight: 52,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
  compactPill: { minHeight: 44, paddingHorizontal: spacing.sm },
  text: { flex: 1 },
  loading: { alignItems: 'center', gap: spacing.sm, paddingVertical: spacing.l },
}));
