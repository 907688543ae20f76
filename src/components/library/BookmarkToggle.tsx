/*
 * A bookmark button whose state comes wholly from the library context. It keeps no state of its
 * own, so the icon changes when libraryMap does.
 */
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { lightHaptic } from '@/lib/haptics';

import { toolbarStyles } from './toolbarStyles';
import { useLibraryContext } from './useLibraryContext';

/** Keeps a piece of content for later. */
export function BookmarkToggle({ slug }: { slug: string }) {
  const {
    libraryMap,
    removeUserLibraryContentInteractionsRecordBookmark: remove,
    upsertUserLibraryContentInteractionsRecordBookmark: keep,
  } = useLibraryContext();
  // A slug with no entry in the map counts as not bookmarked.
  const isKept = !!libraryMap[slug]?.bookmarkedAt;
  return (
    <PressableWithHighlight
      accessibilityLabel="Bookmark"
      accessibilityState={{ selected: isKept }}
      onPress={() => {
        // Comes before the request, so the tap is felt at once, whatever the outcome.
        lightHaptic();
        // The state at the time of the render picks the mutation; both take the same variables.
        // The empty catch prevents an unhandled rejection.
        void (isKept ? remove : keep)({ variables: { slug } }).catch(() => {}); // it has been reported
      }}
      pressableId={`ToolbarRow - bookmark - ${slug}`}
      style={toolbarStyles.control}>
      <TideraCommunityIcon
        color={isKept ? 'interactiveTint' : 'primary'}
        name={isKept ? 'bookmark' : 'bookmark-outline'}
        size={24}
      />
    </PressableWithHighlight>
  );
}
