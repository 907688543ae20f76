/*
 * Lays out one story in a scroll view: media, title, a line, then the body text. The first video
 * of the story is played if there is one; otherwise a picture is shown, for which an image from
 * the GLP-1 lookup has priority over the story's own. The text size affects the body only, as the
 * title has a fixed size.
 */
import { getGLP1StoryImage } from '@/components/glp1/glp1Curriculum';
import { type FormatSize } from '@/components/library/formatSizeMap';
import { readableName } from '@/components/library/readableName';
import { StoryRenderer } from '@/components/library/story-text/StoryRenderer';
import { StoryVideoPlayer } from '@/components/library/StoryVideoPlayer';
import { Layout } from '@/constants/Layout';
import type { LearnArticle } from '@/data/library/records/LearnArticle';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { SeparatorWithoutMargin } from '@/design-system/layout/SeparatorWithoutMargin';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { RemotePicture } from '@/design-system/media/RemotePicture';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';

/**
 * Used both as the padding of the content and to work out the film's width, so the film fills the
 * space between the paddings.
 */
const INSET = 16;
const ASSET_WIDTH = Layout.screen.width - 2 * INSET;
/**
 * Height equals width up to 40% of the screen's height. At 390 by 844 the width is 358 and the
 * limit 337.6, so the film is 358 by 337.6. The still picture does not use this; its height is
 * 200.
 */
const ASSET = { height: Math.min(ASSET_WIDTH, Layout.screen.height * 0.4), width: ASSET_WIDTH };

/** A story with its film or picture. */
export function StoryShowView({
  formatSize = 'medium',
  story,
}: {
  story: LearnArticle;
  formatSize?: FormatSize;
}) {
  const styles = createStyles(useTheme());
  const { body, image, video } = story.content;
  // Further videos are ignored, and an empty list leaves `film` undefined, which selects the
  // picture.
  const [film] = video;
  // Seen only without a film: a film lacking a thumbnail falls back to the story's own image, not
  // to this one.
  const picture = getGLP1StoryImage(story.slug) ?? image.filename;
  return (
    <TideraScrollView>
      <TideraContentView style={styles.content}>
        {film ? (
          <StoryVideoPlayer
            slug={story.slug}
            style={[ASSET, styles.film]}
            thumbnailUrl={film.thumbnail.filename || image.filename}
            url={film.url.url}
          />
        ) : (
          <RemotePicture source={picture} style={styles.image} />
        )}
        <TideraText
          accessibilityRole="header"
          color="primary"
          fontSize={32}
          fontWeight="600"
          style={styles.title}>
          {readableName(story.name)}
        </TideraText>
        <SeparatorWithoutMargin style={styles.line} />
        <StoryRenderer content={body.content} formatSize={formatSize} />
      </TideraContentView>
    </TideraScrollView>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  content: { padding: INSET, paddingBottom: 32 },
  film: { alignSelf: 'center', borderRadius: 8, overflow: 'hidden' },
  image: { backgroundColor: colors.background.primary, borderRadius: 8, height: 200, marginTop: 16 },
  title: { marginTop: 16 },
  line: { marginVertical: 12 },
}));
