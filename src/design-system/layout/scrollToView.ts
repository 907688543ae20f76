import type { ScrollView, View } from 'react-native';

/** React Native's types leave out this method of its scroll view. */
interface Scrolled {
  getInnerViewRef?: () => View | null;
}
const getContent = (scroll: ScrollView & Scrolled) => scroll.getInnerViewRef?.();

/** Brings a view of a scroll view to its top, with some space above it. */
export function scrollToView(scroll: ScrollView | null, view: View | null, spaceAbove: number): void {
  const content = scroll && getContent(scroll);
  if (!content) return;
  view?.measureLayout(content, (_, y) => scroll.scrollTo({ y: Math.max(0, y - spaceAbove) }));
}
