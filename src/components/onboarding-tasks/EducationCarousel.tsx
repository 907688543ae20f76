/*
 * Shows pages in a swipe pager under a header of cross-fading titles and a row of progress bars
 * that also work as buttons. Taps set `active`, which tells the pager where to go; the pager
 * reports back through `settle`, which brings `active` and `settled` together again. The shared
 * `position` drives titles, bars and a custom footer during the move, without a render for each
 * frame. Viewing, paging and closing are tracked under the caller's prefix.
 */
import { useNavigation } from '@react-navigation/native';
import { type ComponentType, type ReactNode, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { trackOnboardingEvent } from '@/data/onboarding-tasks/trackOnboardingEvent';
import { GlassCloseButton } from '@/design-system/buttons/GlassCloseButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { SwipePager } from '@/design-system/pagers/SwipePager';
import { Control } from '@/design-system/press/Control';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';

export interface EducationCarouselPage {
  /**
   * Must be unique among the pages: it is the React key, part of the element id and the page's
   * name in events.
   */
  key: string;
  title: string;
  content: ReactNode;
}

/** What a footer of its own gets to know. */
export interface EducationFooterProps {
  /**
   * True only once the last page has come to rest, not while it is still sliding in.
   */
  isLastPage: boolean;
  lastPageIndex: number;
  handleNext: () => void;
  /** The place of the pages while they move. */
  scrollProgress: SharedValue<number>;
}

interface EducationCarouselProps {
  pages: readonly EducationCarouselPage[];
  /** Begins the names of all events, such as "Learn the Basics". */
  analyticsPrefix: string;
  completeButtonTitle?: string;
  /**
   * Runs when the button is pressed on the last page. The carousel does not close itself then, so
   * this callback has to do it if that is wanted.
   */
  onComplete?: () => void;
  /** In place of the button that goes on. */
  FooterComponent?: ComponentType<EducationFooterProps>;
}

const TITLE_TRANSLATE_X = 12;

function AnimatedTitle({
  index,
  position,
  title,
}: {
  index: number;
  position: SharedValue<number>;
  title: string;
}) {
  const styles = createStyles(useTheme());
  const motion = useAnimatedStyle(() => {
    // Signed distance in pages from this title's own page. At position 1.25, title 1 is 0.25 away,
    // which gives opacity 0.5 and a shift of -6; title 2 is at -0.75, clamped to opacity 0 and a
    // shift of 12. Halfway between two pages neither title shows.
    const away = position.value - index;
    return {
      opacity: interpolate(away, [-0.5, 0, 0.5], [0, 1, 0], 'clamp'),
      transform: [
        { translateX: interpolate(away, [-0.5, 0.5], [TITLE_TRANSLATE_X, -TITLE_TRANSLATE_X], 'clamp') },
      ],
    };
  });
  // Only the first title stays in the layout and gives the row its height; the others lie over it.
  return (
    <Animated.View style={[index > 0 && styles.nextTitle, motion]}>
      <Headline adjustsFontSizeToFit numberOfLines={1}>
        {title}
      </Headline>
    </Animated.View>
  );
}

/** Fills while the pages move towards its own. */
function ProgressBar({ index, position }: { index: number; position: SharedValue<number> }) {
  const styles = createStyles(useTheme());
  // At position 1.25, bars 0 and 1 are full and bar 2 stands at 25%. The first bar's range is -1
  // to 0, so it is full from the start.
  const fill = useAnimatedStyle(() => ({
    width: `${100 * interpolate(position.value, [index - 1, index], [0, 1], 'clamp')}%`,
  }));
  return (
    <View style={styles.bar}>
      <Animated.View style={[styles.reached, fill]} />
    </View>
  );
}

/** Explains something in a few pages to swipe through. The last one has the button that ends it. */
export function EducationCarousel(props: EducationCarouselProps) {
  const { analyticsPrefix, completeButtonTitle = 'Done', FooterComponent, onComplete, pages } = props;
  const styles = createStyles(useTheme());
  const { addListener, goBack } = useNavigation();
  const { bottom, top } = useSafeAreaInsets();
  const position = useSharedValue(0);
  /** The page that was asked for, and the one that has come to rest. A second tap comes in between. */
  const [active, setActive] = useState(0);
  const [settled, setSettled] = useState(0);
  const count = pages.length;
  // Undefined when there are no pages; `isLastPage` is then false too, as 0 is not -1.
  const key = pages[settled]?.key;
  const isLastPage = settled === count - 1;

  useEffect(() => trackOnboardingEvent(`${analyticsPrefix} - Viewed`), [analyticsPrefix]);
  // A ref, so the close listener reads the latest value when it fires, and raising it needs no
  // render of its own.
  const maxPageReached = useRef(0);
  // Whatever closes it: its buttons or the phone's way back.
  useEffect(
    () =>
      addListener('beforeRemove', () =>
        trackOnboardingEvent(`${analyticsPrefix} - Closed`, {
          page: key,
          stepNumber: settled,
          maxPageReached: maxPageReached.current,
          totalSteps: count,
        }),
      ),
    [addListener, analyticsPrefix, count, key, settled],
  );
  // `active` is set here as well, because a swipe arrives at a page that no tap asked for. Without
  // it the header label, the selected bar and the pager's `page` would keep naming the old page.
  const settle = (index: number) => {
    setActive(index);
    setSettled(index);
    maxPageReached.current = Math.max(maxPageReached.current, index);
    trackOnboardingEvent(`${analyticsPrefix} - Page Viewed`, {
      page: pages[index]?.key,
      stepNumber: index,
      totalSteps: count,
    });
  };
  const next = () => {
    // Judged by the settled page, so a quick double tap cannot finish by accident. With three
    // pages, a tap on page 1 asks for page 2; a second tap before that settles still finds
    // `isLastPage` false and asks for page 2 again.
    if (isLastPage) return onComplete?.();
    trackOnboardingEvent(`${analyticsPrefix} - Next Pressed`, { page: key, stepNumber: settled });
    setActive(settled + 1);
  };
  // The titles form one accessible element labelled with the active page's title, so a screen
  // reader does not read out the invisible ones.
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <View
          accessibilityLabel={pages[active]?.title}
          accessibilityRole="header"
          accessible
          style={styles.titles}>
          {pages.map(({ key: id, title }, index) => (
            <AnimatedTitle index={index} key={id} position={position} title={title} />
          ))}
        </View>
        <GlassCloseButton buttonId="educationCarousel.closeButton" onPress={goBack} />
      </View>
      <View style={styles.progress}>
        {pages.map(({ key: id, title }, index) => (
          <Control
            accessibilityLabel={title}
            accessibilityState={{ selected: index === active }}
            elementId={`educationCarousel.page.${id}`}
            key={id}
            onPress={() => {
              // `fromPage` is the settled page, so a tap during a move still names the page being
              // left.
              trackOnboardingEvent(`${analyticsPrefix} - Progress Dot Pressed`, {
                fromPage: key,
                toPage: id,
                stepNumber: index,
              });
              setActive(index);
            }}
            style={styles.segment}>
            <ProgressBar index={index} position={position} />
          </Control>
        ))}
      </View>
      <SwipePager onSettle={settle} page={active} position={position}>
        {pages.map(({ content, key: id }) => (
          <TideraScrollView contentContainerStyle={styles.page} key={id}>
            {content}
          </TideraScrollView>
        ))}
      </SwipePager>
      {FooterComponent ? (
        <FooterComponent
          handleNext={next}
          isLastPage={isLastPage}
          lastPageIndex={count - 1}
          scrollProgress={position}
        />
      ) : (
        <View style={[styles.footer, { paddingBottom: bottom + 16 }]}>
          <TideraButton
            buttonId="educationCarousel.nextButton"
            onPress={next}
            size="large"
            title={isLastPage ? completeButtonTitle : 'Next'}
          />
        </View>
      )}
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 24,
    paddingVertical: 4,
  },
  titles: { flex: 1 },
  nextTitle: { left: 0, position: 'absolute', right: 0, top: 0 },
  progress: { flexDirection: 'row', gap: 4, paddingHorizontal: 24 },
  segment: { flex: 1, justifyContent: 'center', minHeight: 24 },
  bar: { backgroundColor: colors.overlay, borderRadius: 1.5, height: 3, overflow: 'hidden' },
  reached: { backgroundColor: colors.text.interactive, borderRadius: 1.5, height: '100%' },
  page: { gap: 16, paddingBottom: 24, paddingHorizontal: 24, paddingTop: 8 },
  footer: { paddingHorizontal: 24, paddingTop: 16 },
}));
