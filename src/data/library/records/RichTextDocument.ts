export interface RichTextMark {
  /** "bold" and "link" are drawn; any other is left out. */
  type: string;
  attrs?: {
    href?: string;
    linktype?: string;
    uuid?: string | null;
    anchor?: string | null;
    target?: string | null;
  };
}

export interface RichTextNode {
  type: string;
  attrs?: {
    level?: number;
    emoji?: string | null;
    src?: string;
    order?: unknown;
    textAlign?: string | null;
  };
  text?: string;
  marks?: readonly RichTextMark[];
  content?: readonly RichTextNode[];
}

/** A text with headings, lists, links and pictures, as the CMS keeps it. */
export interface RichTextDocument {
  type: 'doc';
  content: readonly RichTextNode[];
}
