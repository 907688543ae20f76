/*
 * Turns the top-level nodes of a rich text document into native views. Paragraphs go to
 * ParagraphRenderer, and lists go to List, which calls StoryRenderer again for the content of each
 * item, so lists can nest to the depth of the document. The chosen reading size is handed down
 * through this recursion.
 */
import { memo } from 'react';
import { View } from 'react-native';

import type { RichTextNode } from '@/data/library/records/RichTextDocument';
import { Divider } from '@/design-system/layout/Divider';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { TideraText } from '@/design-system/typography/TideraText';

import { type FormatSize, formatSizeMap } from '../formatSizeMap';
import { ParagraphRenderer } from './ParagraphRenderer';

interface StoryRendererProps {
  content: readonly RichTextNode[] | undefined;
  /**
   * Applies to paragraphs and list markers; headings take their size from their level alone.
   */
  formatSize: FormatSize;
}

/**
 * The base from which heading sizes are counted down, not a size that a level of 1 or more
 * reaches: level 1 gives 30 - 2 = 28, level 2 gives 26. A missing level, or 0, counts as 1.
 */
const LARGEST_HEADING = 30;

/** Editors like to begin a heading with an emoji, which is a node of its own. */
const headingText = ({ content = [] }: RichTextNode) =>
  content.map(({ attrs, text }) => text ?? attrs?.emoji ?? '').join('');

/**
 * Draws the marker and the content of each item side by side. Numbers come from the position, so
 * every ordered list, a nested one too, starts at 1.
 */
function List({
  formatSize,
  isNumbered,
  items,
}: {
  items: readonly RichTextNode[];
  isNumbered: boolean;
  formatSize: FormatSize;
}) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.list}>
      {items.map((item, index) => (
        <View key={index} style={styles.item}>
          <Body fontWeight={isNumbered ? '400' : '700'} style={[formatSizeMap[formatSize], styles.marker]}>
            {isNumbered ? `${index + 1}.` : '•'}
          </Body>
          <View style={styles.itemText}>
            <StoryRenderer content={item.content} formatSize={formatSize} />
          </View>
        </View>
      ))}
    </View>
  );
}

/** The body of a story. What it does not know it leaves out. */
export const StoryRenderer = memo(function StoryRenderer({ content, formatSize }: StoryRendererProps) {
  const styles = createStyles(useTheme());
  // Missing content yields undefined, which draws nothing. The nodes carry no identity of their
  // own, so their position serves as the key.
  return content?.map((node, index) => {
    switch (node.type) {
      case 'heading':
        return (
          <TideraText
            accessibilityRole="header"
            fontSize={LARGEST_HEADING - 2 * (node.attrs?.level || 1)}
            fontWeight="700"
            key={index}
            style={styles.heading}>
            {headingText(node)}
          </TideraText>
        );
      case 'paragraph':
        return <ParagraphRenderer content={node.content} formatSize={formatSize} key={index} />;
      // Both kinds share one component and differ only in the marker. A list without content
      // becomes an empty one.
      case 'bullet_list':
      case 'ordered_list':
        return (
          <List
            formatSize={formatSize}
            isNumbered={node.type === 'ordered_list'}
            items={node.content ?? []}
            key={index}
          />
        );
      case 'horizontal_rule':
        return <Divider key={index} leftIndent={0} />;
      // An unknown type costs only its own node; the rest of the story still shows.
      default:
        return null;
    }
  });
});

const createStyles = stylesFromTheme(({ colors }) => ({
  heading: { color: colors.text.primary, marginTop: 16 },
  list: { marginVertical: 8 },
  item: { alignItems: 'flex-start', flexDirection: 'row' },
  marker: { marginRight: 8, marginTop: 8 },
  itemText: { flex: 1 },
}));
