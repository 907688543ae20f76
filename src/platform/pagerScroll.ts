interface PagerScroll {
  begin: () => void;
  /** The pages have come to rest after the member has moved them. */
  rest: (offset: number) => void;
}

/** On a phone the scroll view itself tells when it is dragged and at rest, and where it starts. */
export function followPagerScroll(_view: unknown, _startOffset: number, _events: PagerScroll): () => void {
  return () => {};
}
