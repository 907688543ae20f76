import type { RichTextNode } from '@/data/library/records/RichTextDocument';

interface ParagraphGroup {
  type: string;
  items: RichTextNode[];
}

/** Puts neighbours of one kind together, so that they flow as one text. An emoji is text if it has its character. */
export function groupParagraphContent(nodes: readonly RichTextNode[]): ParagraphGroup[] {
  const groups: ParagraphGroup[] = [];
  for (const node of nodes) {
    const emoji = node.type === 'emoji' ? node.attrs?.emoji : undefined;
    const item = emoji ? { type: 'text', text: emoji } : node;
    const last = groups.at(-1);
    if (last?.type === item.type) last.items.push(item);
    else groups.push({ type: item.type, items: [item] });
  }
  return groups;
}
