/*
 * Shows the list thumbnail in several settings one below the other, each with a caption and some
 * text beside it, to compare them by eye. The cases are a fixed table from caption to props, and
 * the screen only loops over it.
 */
import { Image } from 'expo-image';
import { type ComponentProps, Fragment } from 'react';
import { View } from 'react-native';

import { cmsAsset } from '@/content/writing/cmsFiles';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { LIST_ITEM_CONTENT_DEFAULT_THUMBNAIL_SIZE } from '@/design-system/lists/LIST_ITEM_CONTENT_DEFAULT_THUMBNAIL_SIZE';
import { ListItemContentThumbnail } from '@/design-system/lists/ListItemContentThumbnail';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';

/**
 * The default thumbnail size on both sides, so that the picture fills the same square that a list
 * item reserves for it.
 */
const size = {
  height: LIST_ITEM_CONTENT_DEFAULT_THUMBNAIL_SIZE,
  width: LIST_ITEM_CONTENT_DEFAULT_THUMBNAIL_SIZE,
};
/**
 * One element serves all cases with a picture. That works because React elements are never
 * changed, and each place that renders it gets its own instance.
 */
const picture = <Image source={cmsAsset('thumbnail.jpg', '200x300').filename} style={size} />;

/**
 * The key is both the caption and the React key. Object.entries keeps the order written here, so
 * the rows appear in this order. The empty case leaves every prop to the component's defaults,
 * while the next one turns the placeholder off explicitly.
 */
const CASES: Record<string, ComponentProps<typeof ListItemContentThumbnail>> = {
  'ListItemContentThumbnail with placeholder': {},
  'ListItemContentThumbnail without placeholder': { showPlaceholder: false },
  'ListItemContentThumbnail with 1 thumbnail': { ThumbnailComponent: picture },
  'ListItemContentThumbnail with multiple thumbnails': {
    ThumbnailComponent: picture,
    showMultipleThumbnails: true,
  },
};

export function ListItemContentThumbnailDemo() {
  useNewScreenHeaderStyle('Content Thumbnail Demo');
  const styles = createStyles(useTheme());
  // Each case is spread onto the component as it stands, so a new row needs only a new entry in
  // the table.
  return (
    <ScrollingScreenContainer contentContainerStyle={styles.page}>
      {Object.entries(CASES).map(([description, settings]) => (
        <Fragment key={description}>
          <Callout color="accent">{`${description}:`}</Callout>
          <View style={styles.row}>
            <ListItemContentThumbnail {...settings} />
            <Headline style={styles.text}>Just some text beside</Headline>
          </View>
        </Fragment>
      ))}
    </ScrollingScreenContainer>
  );
}

/**
 * The text takes the width that the thumbnail leaves, so a change in the thumbnail's width shows
 * up as a shift of the text.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  page: { padding: spacing.l },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.m,
    marginBottom: spacing.xl,
    marginTop: spacing.sm,
  },
  text: { flex: 1 },
}));
