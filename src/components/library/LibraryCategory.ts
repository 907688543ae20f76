/** A part of the library that has a list of its own. */
export interface LibraryCategory {
  title: string;
  /** "content/" and the name of the collection. */
  path: string;
  __type: 'post' | 'recipe' | 'story' | 'recommended' | 'metabolic-video-series';
}
