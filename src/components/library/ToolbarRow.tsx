/*
 * Lays out the controls under a piece of content: a badge once it was viewed, the thumbs if asked
 * for, the bookmark, and a share button if there is a link. The slug ties them together, as the
 * key into the interaction map and as the argument of the child controls.
 */
import { View } from 'react-native';

import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subhead } from '@/design-system/typography/Subhead';
import { lightHaptic } from '@/lib/haptics';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { shareLink } from '@/platform/shareLink';

import { BookmarkToggle } from './BookmarkToggle';
import { Thumbs } from './Thumbs';
import { toolbarStyles } from './toolbarStyles';
import { useLibraryContext } from './useLibraryContext';

interface ToolbarRowProps {
  slug: string;
  /** Its address on the web; what has none cannot be shared. */
  link?: string;
  /**
   * Off by default, so a card offers rating only where its caller asks for it.
   */
  showThumbs?: boolean;
}

/**
 * Runs without being awaited by the button, which is why failures are caught here and do not
 * become unhandled rejections.
 */
async function share(slug: string, link: string): Promise<void> {
  lightHaptic();
  try {
    // The link is passed on its own and also stands within the message text.
    await shareLink(
      'Check out this article from Tidera',
      link,
      `I think you'll like this article from Tidera: ${link}`,
    );
  } catch (error) {
    sendErrorReport(error, 'library/card-toolbar - share()');
  }
  // Also reached when sharing failed, because the catch does not rethrow: the event counts
  // presses, not completed shares.
  posthogCapture('library (toolbar) - clicked share link', { slug });
}

/** What the member has done with a piece of content, and can do with it. */
export function ToolbarRow({ link, showThumbs = false, slug }: ToolbarRowProps) {
  const styles = createStyles(useTheme());
  // A slug without a record has no entry in the map, hence the optional access to viewedAt below.
  const { libraryMap } = useLibraryContext();
  return (
    <View style={[toolbarStyles.row, styles.toolbar]}>
      {libraryMap[slug]?.viewedAt && (
        <View style={styles.read}>
          <Subhead>✓ Read</Subhead>
        </View>
      )}
      {showThumbs && <Thumbs slug={slug} />}
      <BookmarkToggle slug={slug} />
      {!!link && (
        <PressableWithHighlight
          accessibilityLabel="Share"
          onPress={() => void share(slug, link)}
          pressableId={`ToolbarRow - share - ${slug}`}
          style={toolbarStyles.control}>
          <TideraCommunityIcon name="share" size={23} />
        </PressableWithHighlight>
      )}
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  toolbar: { marginLeft: -8, marginTop: 4 },
  read: {
    backgroundColor: colors.background.accent,
    borderRadius: 5,
    marginHorizontal: 8,
    paddingHorizontal: 6,
  },
}));
