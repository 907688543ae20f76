/*
 * Pages through cards horizontally, one screen width a page, with the neighbours' edges in view.
 * The caller owns `selectedIndex`; the pager reports a new one through `onSelect`, either when a
 * swipe comes to rest or at once when a dot, a neighbour or the card itself asks to go elsewhere.
 * Separately, the shared `scrollX` follows the finger and drives both the placing of the pages and
 * the dots, without a render.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  clamp,
  type SharedValue,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { DevicePlatform } from '@/constants/DevicePlatform';
import { Layout } from '@/constants/Layout';
import { Pagination } from '@/design-system/pagers/Pagination';
import { Control } from '@/design-system/press/Control';
import { useIsDrawn } from '@/lib/hooks/useIsDrawn';
import { followPagerScroll } from '@/platform/pagerScroll';
import { Reachable } from '@/platform/Reachable';

const PAGE = Layout.screen.width;
/**
 * On a screen 400 wide a card is 360 on iOS and 340 elsewhere.
 */
const CARD = Math.round(PAGE * (DevicePlatform.isIOS ? 0.9 : 0.85));
/** A neighbour is drawn smaller and pulled in, so that its edge shows. */
const PULL = 58;
/**
 * Measured against the card, so that a neighbour is 0.78 of the screen on either platform: 312 of
 * 400, a scale of about 0.87 on iOS.
 */
const NEIGHBOUR_SCALE = (PAGE * 0.78) / CARD;

interface CardPagerProps<Item> {
  items: readonly Item[];
  height: number;
  selectedIndex: number;
  /** A card has come to rest in the middle. */
  onSelect: (index: number) => void;
  onPressDot?: (index: number) => void;
  onPressNeighbour?: (index: number) => void;
  renderCard: (item: Item, card: { isActive: boolean; goTo: (index: number) => void }) => ReactNode;
}

/** Cards to swipe through, with the edges of the neighbours in sight. Another key starts it anew. */
export function CardPager<Item>({
  items,
  height,
  selectedIndex,
  onSelect,
  onPressDot,
  onPressNeighbour,
  renderCard,
}: CardPagerProps<Item>) {
  const view = useAnimatedRef<Animated.ScrollView>();
  // Kept from the first render. A later `selectedIndex` alone does not scroll the pager, which is
  // why a caller that resets the selection from outside has to change the key as well.
  const startOffset = useRef(selectedIndex * PAGE).current;
  const scrollX = useSharedValue(startOffset);
  const isDrawn = useIsDrawn();
  // Holds the newest closure, so that the effect below can subscribe once and still compare with
  // the current `selectedIndex` and call the current `onSelect`.
  const settle = useRef((_offset: number) => {});
  settle.current = (offset) => {
    // Offsets may be a little off at rest: 790 on pages of 400 is 1.98, hence card 2. Coming to
    // rest on the card already chosen reports nothing.
    const index = Math.round(offset / PAGE);
    if (index !== selectedIndex) onSelect(index);
  };
  useEffect(
    () =>
      followPagerScroll(view.current, startOffset, {
        begin: () => {},
        rest: (offset) => settle.current(offset),
      }),
    [startOffset, view],
  );
  const rest = (offset: number) => settle.current(offset);
  const onScroll = useAnimatedScrollHandler({
    onScroll: ({ contentOffset, layoutMeasurement }) => {
      // Behind another screen a browser gives the pager no size, and no place either.
      if (layoutMeasurement.width > 0) scrollX.set(contentOffset.x);
    },
    // The handler runs on the UI thread, while `rest` touches a ref and React state, so it has to
    // be scheduled over to the JS thread.
    onMomentumEnd: ({ contentOffset }) => scheduleOnRN(rest, contentOffset.x),
  });
  // Selects before the scroll arrives; once the caller has taken the index over, the rest at the
  // end finds it unchanged and stays silent.
  const goTo = (index: number) => {
    view.current?.scrollTo({ x: index * PAGE, animated: true });
    if (index !== selectedIndex) onSelect(index);
  };

  return (
    <View style={styles.pager}>
      <Animated.ScrollView
        contentContainerStyle={styles.pages}
        contentOffset={{ x: startOffset, y: 0 }}
        horizontal
        onScroll={onScroll}
        pagingEnabled
        ref={view}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}>
        {items.map((item, index) => {
          const isActive = index === selectedIndex;
          // Only the chosen card and those beside it are rendered at first, the others once
          // `isDrawn` holds. Their pages keep their width meanwhile, so the offsets are right from
          // the start.
          const isNear = Math.abs(index - selectedIndex) <= 1;
          const pressNeighbour = () => {
            onPressNeighbour?.(index);
            goTo(index);
          };
          return (
            <Page index={index} key={index} scrollX={scrollX}>
              <View style={[styles.card, { height }]}>
                <Reachable style={styles.content} when={isActive}>
                  {(isNear || isDrawn) && renderCard(item, { isActive, goTo })}
                </Reachable>
                {!isActive && (
                  // The dots lead there too, and say where.
                  <Control
                    accessibilityRole="none"
                    onPress={pressNeighbour}
                    style={StyleSheet.absoluteFill}
                  />
                )}
              </View>
            </Page>
          );
        })}
      </Animated.ScrollView>
      <Pagination
        onPressItem={(index) => {
          onPressDot?.(index);
          goTo(index);
        }}
        scrollX={scrollX}
        style={styles.dots}
        totalItems={items.length}
      />
    </View>
  );
}

interface PageProps {
  index: number;
  scrollX: SharedValue<number>;
  children: ReactNode;
}

function Page({ index, scrollX, children }: PageProps) {
  const place = useAnimatedStyle(() => {
    // Runs from 0 in the middle to 1 or -1 a page away, and stays there for pages farther off. One
    // page to the right of the middle, on a 400 wide screen, the card moves 58 to the left and its
    // edge lands at 386, leaving 14 in sight.
    const away = clamp(index - scrollX.value / PAGE, -1, 1);
    return {
      transform: [{ translateX: -away * PULL }, { scale: 1 - Math.abs(away) * (1 - NEIGHBOUR_SCALE) }],
    };
  });
  return (
    // Only the card itself is touched: its page reaches over the neighbour's.
    <Animated.View pointerEvents="box-none" style={[styles.page, place]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // The shadows of the cards need some room, below more than above.
  pager: { marginTop: -12 },
  pages: { paddingBottom: 26, paddingTop: 12 },
  page: { alignItems: 'center', width: PAGE },
  card: { width: CARD },
  content: { flex: 1, justifyContent: 'center' },
  dots: { alignSelf: 'center', marginTop: -14 },
});
