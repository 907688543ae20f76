/*
 * Draws the bar above a recipe or story and wires its buttons. The screen owns the text size and
 * the share action, and this header only calls back; rating and bookmarking are left to components
 * that need just the slug. Optional props decide the shape: closeButtonId moves the way out from
 * the left to the right end, and onShare adds the share button.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BookmarkToggle } from '@/components/library/BookmarkToggle';
import { type FormatSize, nextFormatSize } from '@/components/library/formatSizeMap';
import { Thumbs } from '@/components/library/Thumbs';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { lightHaptic } from '@/lib/haptics';

interface ContentHeaderProps {
  slug: string;
  formatSize: FormatSize;
  /**
   * Called with the size that follows the current one in nextFormatSize, so one button steps
   * through the sizes.
   */
  setFormatSize: (size: FormatSize) => void;
  /**
   * True unless set. With false the header starts without padding, for a screen that does not
   * reach the top edge.
   */
  addTopInset?: boolean;
  /** In a window of its own the page is closed, not left by a way back. */
  closeButtonId?: string;
  /** Only what has a page on the web can be shared. */
  onShare?: () => void;
}

/** What a reader can do: go back, rate, change the size of the text, share and keep. */
export function ContentHeader(props: ContentHeaderProps) {
  const { addTopInset = true, closeButtonId, formatSize, onShare, setFormatSize, slug } = props;
  const styles = createStyles(useTheme());
  const { top } = useSafeAreaInsets();
  const { goBack } = useNavigation();
  // A plain function that returns an element, not a component, so it must not use hooks. Declared
  // as a component in here, it would be a new type at each render and its buttons would be mounted
  // afresh.
  const button = (
    id: string,
    label: string,
    icon: 'chevron-left' | 'format-size' | 'share',
    press: () => void,
  ) => (
    <PressableWithHighlight
      accessibilityLabel={label}
      onPress={() => {
        // The haptic comes first, so the finger feels the press before the action changes the
        // screen.
        lightHaptic();
        press();
      }}
      pressableId={`library.story.${id}`}
      style={styles.control}>
      <TideraCommunityIcon name={icon} size={icon === 'chevron-left' ? 32 : 25} />
    </PressableWithHighlight>
  );
  return (
    <View style={[styles.header, { paddingTop: addTopInset ? top : 0 }]}>
      {closeButtonId ? <View /> : button('back', 'Back', 'chevron-left', goBack)}
      <View style={styles.right}>
        <Thumbs slug={slug} />
        {button('textSize', `Text size: ${formatSize}`, 'format-size', () =>
          setFormatSize(nextFormatSize[formatSize]),
        )}
        {onShare && button('share', 'Share', 'share', onShare)}
        <BookmarkToggle slug={slug} />
        {closeButtonId && <CloseButton buttonId={closeButtonId} onPress={goBack} />}
      </View>
    </View>
  );
}

/**
 * space-between needs two children: when the back button gives way to a close button, an empty
 * View keeps the left place and the controls stay on the right.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  header: {
    alignItems: 'center',
    borderBottomColor: colors.glassDivider,
    borderBottomWidth: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingBottom: 4,
    paddingHorizontal: 8,
  },
  right: { alignItems: 'center', flexDirection: 'row' },
  control: { borderRadius: 8, padding: 8 },
}));
