/*
 * Shows the newest update as a card that opens the story, with a link to the full list and a close
 * button. Whether it appears depends on the story the hook returns and on one persisted slug, that
 * of the update closed last. Closing writes the slug, which hides the card until a story with
 * another slug comes along.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { View } from 'react-native';

import { whatsNewCategory } from '@/components/library/libraryCategories';
import { useLatestUnseenWhatsNewContent } from '@/components/library/useLatestUnseenWhatsNewContent';
import { useLibraryContext } from '@/components/library/useLibraryContext';
import { CardCloseButton } from '@/design-system/buttons/CardCloseButton';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';
import { PERFORMANCE_MARK, performanceMark } from '@/lib/instrumentation/performanceHelper';
import { usePersistedString } from '@/lib/persisted-state/usePersistedString';
import type { ScreenNavigation } from '@/navigation/core/routes';

/** The latest change of the app, until the member closes it. */
export function WhatsNewCard() {
  const styles = createStyles(useTheme());
  const navigation = useNavigation<ScreenNavigation>();
  const { setCategory } = useLibraryContext();
  const story = useLatestUnseenWhatsNewContent({ skipViewedCheck: true });
  // Holds a single slug, not a history: closing a newer update overwrites the older one. Only the
  // close button writes it, so opening the story or the full list does not dismiss the card.
  const [dismissed, setDismissed] = usePersistedString('library-whats-new-card-last-dismissed-article', '');
  // Must stay below all the hooks, since React needs them called in the same order on every
  // render. With `dismissed` at 'a', a latest story 'a' gives nothing, while 'b' brings the card
  // back.
  if (!story || story.slug === dismissed) return null;
  // The category goes into the context first, as the pushed route has empty params and does not
  // name it.
  const seeAll = () => {
    setCategory(whatsNewCategory);
    performanceMark(PERFORMANCE_MARK.NAVIGATE_TO_LIBRARY_CATEGORY);
    navigation.push('library/all-categories/category-show', {});
  };
  return (
    <View style={styles.frame}>
      <PressableCard
        accessibilityLabel={`Latest update: ${story.name}`}
        cardId="Library.WhatsNewCard"
        onPress={() => navigation.push('library/story-show', { slug: story.slug })}
        style={styles.card}>
        <View style={styles.texts}>
          <Callout color="accent">Latest Update</Callout>
          <Headline numberOfLines={4}>{story.name}</Headline>
        </View>
        <Image contentFit="cover" source={story.content.image.filename} style={styles.image} />
      </PressableCard>
      <InlineTextButton
        buttonId="Library.WhatsNewCard.SeeAllButton"
        label="Tap to see all recent app updates"
        onPress={seeAll}
        style={styles.all}
      />
      <CardCloseButton
        accessibilityLabel="Hide this update"
        buttonId="Library.WhatsNewCard.HideCardButton"
        containerStyle={styles.close}
        onPress={() => setDismissed(story.slug)}
      />
    </View>
  );
}

/**
 * The close button is laid over the card's top right corner: its `right` and `top` repeat the
 * frame's padding. The card's right padding of 40 keeps the picture out from under it, so these
 * values belong together.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  frame: { gap: spacing.s, paddingHorizontal: spacing.m, paddingTop: spacing.s },
  card: { alignItems: 'center', flexDirection: 'row', gap: spacing.m, padding: spacing.m, paddingRight: 40 },
  texts: { flex: 1, gap: 4 },
  image: { backgroundColor: colors.background.primary, borderRadius: 10, height: 80, width: 80 },
  all: { alignSelf: 'flex-start' },
  close: { padding: 10, position: 'absolute', right: spacing.m, top: spacing.s },
}));
