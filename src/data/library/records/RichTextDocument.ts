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

/** What an embedded block refers to. */
interface ReferredStory {
  name?: string;
  content?: {
    component?: string;
    title?: string;
    muxPlaybackId?: string;
    /** The film's number on its former host. */
    vimeo?: string;
  };
}

/** A block that stands within an article, such as a reference to another one. Only the CMS sends them. */
export interface EmbeddedBlock {
  component: string;
  reference?: string | ReferredStory;
}

export interface RichTextNode {
  type: string;
  attrs?: {
    level?: number;
    emoji?: string | null;
    src?: string;
    alt?: string | null;
    title?: string | null;
    body?: readonly EmbeddedBlock[];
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
