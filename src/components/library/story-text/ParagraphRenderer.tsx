/*
 * Renders the content of a paragraph as alternating blocks of text and pictures.
 * groupParagraphContent first merges neighbouring nodes of one type; each text group then becomes
 * one Body with its runs nested inside, so the words wrap together. Pictures stand between these
 * blocks at a fixed height, since an image cannot flow within the text.
 */
import { Image } from 'expo-image';
import { memo } from 'react';
import { View } from 'react-native';

import type { RichTextNode } from '@/data/library/records/RichTextDocument';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { TideraText } from '@/design-system/typography/TideraText';

import { type FormatSize, formatSizeMap } from '../formatSizeMap';
import { groupParagraphContent } from './groupParagraphContent';
import { useFollowLink } from './useFollowLink';

interface ParagraphRendererProps {
  content: readonly RichTextNode[] | undefined;
  /**
   * Sets font size and line height of the text blocks; pictures are not affected.
   */
  formatSize: FormatSize;
}

/**
 * One stretch of text with its own marks. Only bold and link have an effect here.
 */
function TextRun({ marks = [], text }: RichTextNode) {
  const styles = createStyles(useTheme());
  const follow = useFollowLink();
  // Undefined without a link mark, and also when that mark has no attributes; the run is then
  // neither pressable nor underlined.
  const link = marks.find(({ type }) => type === 'link')?.attrs;
  const isBold = marks.some(({ type }) => type === 'bold');
  return (
    <TideraText
      fontWeight={isBold ? '700' : undefined}
      onPress={link && (() => void follow(link))}
      style={link && styles.link}>
      {text}
    </TideraText>
  );
}

/** Running text, and the pictures that stand within it. */
export const ParagraphRenderer = memo(function ParagraphRenderer({
  content,
  formatSize,
}: ParagraphRendererProps) {
  const styles = createStyles(useTheme());
  // Covers both missing and empty content, so an empty paragraph leaves no margin behind.
  if (!content?.length) return null;
  return (
    <View style={styles.paragraph}>
      {groupParagraphContent(content).map(({ items, type }, index) => {
        if (type === 'text')
          return (
            <Body key={index} style={formatSizeMap[formatSize]}>
              {items.map((item, place) => (
                <TextRun key={place} {...item} />
              ))}
            </Body>
          );
        // Other kinds are skipped, among them an emoji without a character, which the grouping
        // leaves as its own type.
        if (type !== 'image') return null;
        return items.map(({ attrs }) => (
          <Image contentFit="contain" key={attrs?.src} source={attrs?.src} style={styles.image} />
        ));
      })}
    </View>
  );
});

const createStyles = stylesFromTheme(({ colors }) => ({
  paragraph: { marginVertical: 8 },
  image: { backgroundColor: colors.background.primary, borderRadius: 8, height: 200, marginTop: 8 },
  link: { color: colors.text.interactive, textDecorationLine: 'underline' },
}));
