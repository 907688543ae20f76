/*
 * Draws the row at the head of a reply, with an icon, a name and buttons to copy or rate the text.
 * It holds no state and does not remember a rating: each tap goes straight to the callback of the
 * caller. While the reply is being written, the row shows only the icon and the name.
 */
import { View } from 'react-native';

import { IconOpacityButton } from '@/design-system/buttons/IconOpacityButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';

import type { Rating } from './useTideraGuideFeedback';

interface AssistantMessageHeaderProps {
  /** The reply is still being written, so there is nothing to be done with it yet. */
  isBusy?: boolean;
  /**
   * Leaving this out does not hide the rating buttons; a tap on them then does nothing.
   */
  onFeedback?: (rating: Rating) => void;
  onCopy?: () => void;
  /**
   * Hides the two rating buttons but not the copy button. They are shown if it is left out.
   */
  canProvideFeedback?: boolean;
}

/** Who has written a reply, and what the member can do with it. */
export function AssistantMessageHeader({
  isBusy = false,
  onFeedback,
  onCopy,
  canProvideFeedback = true,
}: AssistantMessageHeaderProps) {
  const styles = createStyles(useTheme());
  // Spread into all three buttons, so that they keep the same icon size and touch margin.
  const look = { iconProps: { size: 18, style: styles.icon }, hitSlop: 8 };
  return (
    <View style={styles.row}>
      <TideraIcon color="interactiveTint" name="assistant" size={18} />
      <FootnoteStrong color="secondary" style={styles.name}>
        Quorvi
      </FootnoteStrong>
      {!isBusy && (
        <IconOpacityButton {...look} accessibilityLabel="Copy reply" name="content-copy" onPress={onCopy} />
      )}
      {!isBusy && canProvideFeedback && (
        <>
          <IconOpacityButton
            {...look}
            accessibilityLabel="Helpful"
            name="thumb-up"
            onPress={() => onFeedback?.('positive')}
          />
          <IconOpacityButton
            {...look}
            accessibilityLabel="Not helpful"
            name="thumb-down"
            onPress={() => onFeedback?.('negative')}
          />
        </>
      )}
    </View>
  );
}

/**
 * The name fills the free width and so pushes the buttons to the right. Its negative margin brings
 * it closer to the icon than the gap of the row would.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.m, paddingHorizontal: spacing.m },
  name: { flex: 1, marginLeft: -spacing.s },
  icon: { color: colors.text.tertiary },
}));
