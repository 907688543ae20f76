/*
 * Lays out a library row with texts, an optional picture and a toolbar supplied by the caller. The
 * toolbar is a sibling of the pressable area, placed over space kept free at its foot, so its
 * buttons take their own touches and do not open the content.
 */
import { Image } from 'expo-image';
import { type ReactNode } from 'react';
import { View } from 'react-native';

import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Subhead } from '@/design-system/typography/Subhead';
import { Title3 } from '@/design-system/typography/Title3';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';

interface ContentCardProps {
  cardId: string;
  title: string;
  /**
   * Two unless given, and ignored when the member uses large text.
   */
  titleLines?: number;
  /** A kind that stands out, such as a category. */
  tag?: string;
  details?: string;
  author?: string;
  imageUrl?: string;
  /**
   * Should fit within TOOLBAR_HEIGHT, as its position is absolute and it does not push the texts
   * up.
   */
  toolbar: ReactNode;
  onPress: () => void;
}

/**
 * Space kept free below the texts. A taller toolbar would cover the last line of text, usually the
 * author.
 */
const TOOLBAR_HEIGHT = 36;

/** A row of the library: what it is about, a picture, and below it what can be done with it. */
export function ContentCard(props: ContentCardProps) {
  const { author, cardId, details, imageUrl, onPress, tag, title, titleLines = 2, toolbar } = props;
  const styles = createStyles(useTheme());
  // Large text lifts the line limits on title and author, so they wrap instead of being cut off.
  const isTextLarge = useIsTextLarge();
  return (
    <View style={styles.card}>
      <PressableWithHighlight
        accessibilityLabel={[title, tag, details].filter(Boolean).join(', ')}
        onPress={onPress}
        pressableId={cardId}
        style={styles.pressable}>
        <View style={styles.row}>
          <View style={styles.texts}>
            <View style={styles.top}>
              {!!tag && (
                <Subhead color="secondary" numberOfLines={1} style={styles.tag}>
                  {tag}
                </Subhead>
              )}
              {!!details && <Subhead color="secondary">{details}</Subhead>}
            </View>
            <Title3 numberOfLines={isTextLarge ? undefined : titleLines}>{title}</Title3>
            {!!author && (
              <Callout color="secondary" numberOfLines={isTextLarge ? undefined : 1}>
                {author}
              </Callout>
            )}
          </View>
          {!!imageUrl && <Image contentFit="cover" source={imageUrl} style={styles.image} transition={150} />}
        </View>
      </PressableWithHighlight>
      <View style={styles.toolbar}>{toolbar}</View>
    </View>
  );
}

/**
 * The toolbar's bottom and left offsets repeat the card's padding, because an absolute position
 * ignores it; change them together. The row is at least 100 high, the same as the picture, so rows
 * with and without one share a minimum height.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  card: { paddingHorizontal: spacing.m, paddingVertical: spacing.s },
  pressable: { borderRadius: 10 },
  row: { flexDirection: 'row', gap: spacing.m, minHeight: 100 },
  // The toolbar lies below the texts, but is no part of what opens the content.
  texts: { flex: 1, gap: 4, paddingBottom: TOOLBAR_HEIGHT },
  toolbar: { bottom: spacing.s, left: spacing.m, position: 'absolute' },
  top: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s },
  tag: {
    backgroundColor: colors.background.quaternary,
    borderRadius: 5,
    overflow: 'hidden',
    paddingHorizontal: 6,
  },
  image: { backgroundColor: colors.background.primary, borderRadius: 10, height: 100, width: 100 },
}));
