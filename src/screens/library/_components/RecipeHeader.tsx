/*
 * Draws the top of a recipe from plain props: media, author row, title and an optional callout. A
 * video address selects the player, otherwise the picture is shown, and both sit in a box of the
 * same size. The slug identifies the recipe for analytics and for the author screen, while the
 * favourite heart works with the separate storyblok id.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { VideoPlayer } from '@/components/video/VideoPlayer';
import { Layout } from '@/constants/Layout';
import type { GuideProfile } from '@/data/library/records/Recipe';
import { useFavoriteContentActions } from '@/data/library/useFavoriteContentActions';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { ContentCallout } from '@/design-system/cards/ContentCallout';
import { SvgIcon } from '@/design-system/icons/SvgIcon';
import { RemotePicture } from '@/design-system/media/RemotePicture';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title1 } from '@/design-system/typography/Title1';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { ScreenNavigation } from '@/navigation/core/routes';

import { AuthorLabel } from './AuthorLabel';

interface RecipeHeaderProps {
  /** Under this id the recipe is kept as a favourite. */
  storyblokUuid: string;
  slug: string;
  title: string;
  /**
   * Also serves as the thumbnail of the video when `videoThumbnailUrl` is empty.
   */
  imageUrl: string;
  /**
   * Empty means there is no video, and the picture takes its place.
   */
  videoUrl: string;
  videoThumbnailUrl: string;
  authorName: string;
  authorProfile: GuideProfile | '';
  /**
   * The callout is left out when this is empty.
   */
  whyWeLoveIt: string;
  /**
   * Off unless the caller passes true.
   */
  favoritesEnabled?: boolean;
}

/**
 * The 40 is the header's horizontal margin of 20 on both sides; change them together.
 */
const WIDTH = Layout.screen.width - 40;
/**
 * Square unless that would take more than 40% of the screen's height. On a screen of 390 by 844
 * the width is 350 and the limit 337.6, so the height is 337.6; on 360 by 1000 the width of 320
 * wins over 400. Worked out once, when the module loads, so later changes of the screen size have
 * no effect here.
 */
const HEIGHT = Math.min(WIDTH, Layout.screen.height * 0.4);

/** The film or picture of a recipe, its title and who made it. */
export function RecipeHeader(props: RecipeHeaderProps) {
  const { authorName, authorProfile, favoritesEnabled = false, imageUrl, slug, title } = props;
  const { videoThumbnailUrl, videoUrl, whyWeLoveIt } = props;
  const styles = createStyles(useTheme());
  const { push } = useNavigation<ScreenNavigation>();
  return (
    <View style={styles.header}>
      {videoUrl ? (
        <View style={styles.media}>
          <VideoPlayer
            autohideControls
            onStateChangedToPlay={() =>
              posthogCapture('Healthier Choices - Recipe Details - Video played', { slug })
            }
            thumbnailUrl={videoThumbnailUrl || imageUrl}
            url={videoUrl}
          />
        </View>
      ) : (
        <RemotePicture source={imageUrl} style={styles.media} />
      )}
      <View style={styles.author}>
        <View style={styles.authorName}>
          <AuthorLabel
            authorName={authorName}
            authorProfile={authorProfile}
            onPress={() => push('library/author-show', { postSlug: slug })}
          />
        </View>
        {favoritesEnabled && <FavoriteHeart contentId={props.storyblokUuid} title={title} />}
      </View>
      <Title1 accessibilityRole="header" style={styles.title}>
        {title}
      </Title1>
      {!!whyWeLoveIt && <ContentCallout body={whyWeLoveIt} style={styles.note} title="Why we love it" />}
    </View>
  );
}

/**
 * A component of its own, so that the favourites hook runs only where `favoritesEnabled` lets the
 * heart be rendered. Icon, label and action all follow from one membership test, which keeps them
 * in agreement.
 */
function FavoriteHeart({ contentId, title }: { contentId: string; title: string }) {
  const { favorites, toggleFavorite } = useFavoriteContentActions();
  // `toggleFavorite` is given this value as it was before the press, not the state wanted after
  // it.
  const isFavorite = favorites.includes(contentId);
  const Heart = isFavorite ? SvgIcon.HeartFilled : SvgIcon.Heart;
  return (
    <OpacityButton
      accessibilityLabel={isFavorite ? 'Remove from favorites' : 'Add to favorites'}
      activeOpacity={0.85}
      buttonId="recipeHeader.favorite"
      onPress={() => void toggleFavorite(contentId, title, isFavorite)}>
      <Heart />
    </OpacityButton>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  header: { marginHorizontal: 20, marginVertical: 16 },
  media: {
    backgroundColor: colors.background.tertiary,
    borderRadius: 8,
    height: HEIGHT,
    overflow: 'hidden',
    width: '100%',
  },
  author: { alignItems: 'center', flexDirection: 'row', marginTop: 16 },
  authorName: { alignItems: 'flex-start', flex: 1 },
  title: { marginTop: 4 },
  note: { marginTop: 24 },
}));
