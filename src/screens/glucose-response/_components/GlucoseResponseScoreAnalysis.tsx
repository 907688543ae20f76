/*
 * Shows the reasons for a score in a horizontal pager with dots, a tile for each kind of score
 * that the zone has. Scrolling writes the position, counted in pages, to a shared value. The tiles
 * take their shift, size and opacity from it without a render, and a reaction hands the rounded
 * page to React state. That state decides which tile can be used; the others lie under a cover
 * that scrolls to them.
 */
import { type ComponentType, type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Layout } from '@/constants/Layout';
import type { UiZone, UiZoneStats } from '@/data/zones/UiZone';
import { Pagination } from '@/design-system/pagers/Pagination';
import { Control } from '@/design-system/press/Control';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Reachable } from '@/platform/Reachable';

import { GlucoseResponseGlucoseAnalysis } from './GlucoseResponseGlucoseAnalysis';
import { GlucoseResponseMacronutrientBonus } from './GlucoseResponseMacronutrientBonus';
import { MealReviewMicronutrientBonus } from './MealReviewMicronutrientBonus';

/**
 * The least height of a tile: taller content makes it grow.
 */
const PAGE_HEIGHT = 225;
/** Of the pager's width. */
const TILE_SHARE = 0.85;
const NEIGHBOUR_SCALE = 0.9;
/** Brings the neighbours in, so that their edges show. */
const PARALLAX = 58;

interface Page {
  key: string;
  /** Without this score the page is left out. */
  score: keyof UiZoneStats;
  Content: ComponentType<{ zone: UiZone }>;
}

/**
 * The order here is the order on the screen.
 */
const PAGES: Page[] = [
  { key: 'glucose', score: 'glucoseDeltaScore', Content: GlucoseResponseGlucoseAnalysis },
  { key: 'macronutrient', score: 'macrosScore', Content: GlucoseResponseMacronutrientBonus },
  { key: 'micronutrient', score: 'attributesScore', Content: MealReviewMicronutrientBonus },
];

/** What made the zone's score, a page for each kind of reason. */
export function GlucoseResponseScoreAnalysis({ zone }: { zone: UiZone }) {
  const styles = createStyles(useTheme());
  // The screen's width serves until the first layout. Inside a padded card the measured width is
  // smaller.
  const [width, setWidth] = useState(Layout.screen.width);
  const [current, setCurrent] = useState(0);
  const pager = useAnimatedRef<Animated.ScrollView>();
  /** In pages. */
  const position = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler({
    // Counts in pages: at a width of 358, an offset of 179 is position 0.5. While the pager has no
    // size the position stays as it was, and the current page with it.
    onScroll: ({ contentOffset, layoutMeasurement }) => {
      if (layoutMeasurement.width > 0) position.set(contentOffset.x / width);
    },
  });
  // The page changes halfway: 0.49 still rounds to 0, and 0.5 to 1. Comparing with the last result
  // keeps React state out of the many scroll events between two pages. The reaction runs on the UI
  // thread, so the setter has to be scheduled on the React Native one.
  useAnimatedReaction(
    () => Math.round(position.get()),
    (page, last) => {
      if (page !== last) scheduleOnRN(setCurrent, page);
    },
  );
  // Pagination gets an offset in screen widths, not in the pager's own: page 1 is 390 on a screen
  // of 390, though the pager has scrolled only 358.
  const dots = useDerivedValue(() => position.get() * Layout.screen.width);

  // A score of 0 keeps its page. Indexes count the pages that are left: without a macrosScore the
  // micronutrient page moves from 2 to 1. The early return below has to stay after the hooks.
  const pages = PAGES.filter(({ score }) => zone.stats[score] !== undefined);
  if (!pages.length) return null;
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    // Behind another screen a browser gives the pager no size. It keeps its own, and so its page.
    if (nativeEvent.layout.width > 0) setWidth(nativeEvent.layout.width);
  };
  // Shared by the dots and the covers. At a width of 358, page 2 lies at 716.
  const open = (page: number) => pager.current?.scrollTo({ x: page * width, animated: true });
  return (
    <View onLayout={measure} style={styles.pager}>
      <Animated.ScrollView
        horizontal
        onScroll={onScroll}
        pagingEnabled
        ref={pager}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}>
        {pages.map(({ key, Content }, index) => (
          <Tile
            cover={
              index !== current && (
                // The dots lead there too, and say where.
                <Control accessibilityRole="none" onPress={() => open(index)} style={styles.cover} />
              )
            }
            index={index}
            key={key}
            position={position}
            width={width}>
            <Content zone={zone} />
          </Tile>
        ))}
      </Animated.ScrollView>
      <Pagination onPressItem={open} scrollX={dots} style={styles.dots} totalItems={pages.length} />
    </View>
  );
}

interface TileProps {
  index: number;
  /**
   * The same value for all tiles, written by the pager's scroll handler; a tile only reads it.
   */
  position: SharedValue<number>;
  width: number;
  children: ReactNode;
  /** Takes the touches while another page is the current one. */
  cover: ReactNode;
}

function Tile({ index, position, width, children, cover }: TileProps) {
  const styles = createStyles(useTheme());
  const moved = useAnimatedStyle(() => {
    // Signed distance in pages: 1 for the next tile, 0 for the current one, -1 for the one before.
    const away = index - position.get();
    // At a width of 358 a tile is 304 wide, and 274 as a neighbour, which leaves 42 to the edge of
    // its page. The shift of 58 carries it about 16 into view, within the 27 that the current tile
    // leaves free. The shift comes before the scale, so it is not scaled down.
    return {
      transform: [
        { translateX: -away * PARALLAX },
        { scale: interpolate(away, [-1, 0, 1], [NEIGHBOUR_SCALE, 1, NEIGHBOUR_SCALE], 'clamp') },
      ],
    };
  });
  // Of a neighbour only the edge is seen: cut off texts would look like a mistake.
  const faded = useAnimatedStyle(() => ({
    opacity: interpolate(Math.abs(index - position.get()), [0, 1], [1, 0], 'clamp'),
  }));
  // The cover follows the content, so it lies on top and gets the touches, and it stands outside
  // the faded view. Its presence also tells Reachable that the content is out of use.
  return (
    <View style={[styles.page, { width }]}>
      <Animated.View style={[styles.tile, { width: width * TILE_SHARE }, moved]}>
        <Animated.View style={faded}>
          <Reachable when={!cover}>{children}</Reachable>
        </Animated.View>
        {cover}
      </Animated.View>
    </View>
  );
}

/**
 * The cover fills the tile by its four zero insets, padding included.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, dark, spacing }) => ({
  pager: { paddingBottom: spacing.m, paddingTop: spacing.s },
  page: { alignItems: 'center' },
  tile: {
    backgroundColor: dark ? colors.background.glass : colors.background.glassInverse,
    borderRadius: borderRadii.lg,
    flex: 1,
    minHeight: PAGE_HEIGHT,
    overflow: 'hidden',
    padding: spacing.sm,
  },
  cover: { bottom: 0, left: 0, position: 'absolute', right: 0, top: 0 },
  dots: { alignSelf: 'center', marginTop: spacing.sm },
}));
