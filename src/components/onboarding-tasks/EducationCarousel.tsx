import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Layout } from '@/constants/Layout';
import { trackOnboardingEvent } from '@/data/onboarding-tasks/trackOnboardingEvent';
import { GlassCloseButton } from '@/design-system/buttons/GlassCloseButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { Control } from '@/design-system/press/Control';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';

export interface EducationCarouselPage {
  key: string;
  title: string;
  content: ReactNode;
}

interface EducationCarouselProps {
  pages: readonly EducationCarouselPage[];
  /** Begins the names of all events, such as "Learn the Basics". */
  analyticsPrefix: string;
  completeButtonTitle?: string;
  onComplete: () => void;
}

const PAGE = Layout.screen.width;
const LONGEST_SCROLL_MS = 800;

/** Explains something in a few pages to swipe through. The last one has the button that ends it. */
export function EducationCarousel(props: EducationCarouselProps) {
  const { analyticsPrefix, completeButtonTitle = 'Done', onComplete, pages } = props;
  const styles = createStyles(useTheme());
  const { addListener, goBack } = useNavigation();
  const { bottom, top } = useSafeAreaInsets();
  const view = useRef<ScrollView>(null);
  const [active, setActive] = useState(0);
  const page = pages[active];
  const isLast = active === pages.length - 1;

  const count = pages.length;
  const key = page?.key;
  useEffect(
    () =>
      trackOnboardingEvent(`${analyticsPrefix} - Page Viewed`, {
        page: key,
        stepNumber: active,
        totalSteps: count,
      }),
    [active, analyticsPrefix, count, key],
  );
  useEffect(() => trackOnboardingEvent(`${analyticsPrefix} - Viewed`), [analyticsPrefix]);
  const maxPageReached = useRef(0);
  maxPageReached.current = Math.max(maxPageReached.current, active);
  // Whatever closes it: its buttons or the phone's way back.
  useEffect(
    () =>
      addListener('beforeRemove', () =>
        trackOnboardingEvent(`${analyticsPrefix} - Closed`, {
          page: key,
          stepNumber: active,
          maxPageReached: maxPageReached.current,
          totalSteps: count,
        }),
      ),
    [active, addListener, analyticsPrefix, count, key],
  );
  /** The page that a button has asked for; until it is there, the pages in between do not count. */
  const target = useRef<number>(undefined);
  const goTo = (index: number) => {
    target.current = index;
    setTimeout(() => (target.current = undefined), LONGEST_SCROLL_MS);
    view.current?.scrollTo({ x: index * PAGE, animated: true });
    setActive(index);
  };
  const follow = (offset: number) => {
    const place = Math.round(offset);
    const isAtRest = Math.abs(offset - place) < 0.02;
    if (isAtRest && (target.current === undefined || target.current === place)) setActive(place);
  };
  const next = () => {
    if (isLast) {
      onComplete();
      return;
    }
    trackOnboardingEvent(`${analyticsPrefix} - Next Pressed`, { page: key, stepNumber: active });
    goTo(active + 1);
  };
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <Headline accessibilityRole="header" style={styles.title}>
          {page?.title}
        </Headline>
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
              trackOnboardingEvent(`${analyticsPrefix} - Progress Dot Pressed`, {
                fromPage: key,
                toPage: id,
                stepNumber: index,
              });
              goTo(index);
            }}
            style={styles.segment}>
            <View style={[styles.bar, index <= active && styles.reached]} />
          </Control>
        ))}
      </View>
      <ScrollView
        horizontal
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x / PAGE)}
        pagingEnabled
        ref={view}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        style={styles.pages}>
        {pages.map(({ content, key: id }) => (
          <TideraScrollView contentContainerStyle={styles.page} key={id} style={styles.pageFrame}>
            {content}
          </TideraScrollView>
        ))}
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + 16 }]}>
        <TideraButton
          buttonId="educationCarousel.nextButton"
          onPress={next}
          size="large"
          title={isLast ? completeButtonTitle : 'Next'}
        />
      </View>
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
  title: { flex: 1 },
  progress: { flexDirection: 'row', gap: 4, paddingHorizontal: 24 },
  segment: { flex: 1, justifyContent: 'center', minHeight: 24 },
  bar: { backgroundColor: colors.overlay, borderRadius: 1.5, height: 3 },
  reached: { backgroundColor: colors.text.interactive },
  pages: { flex: 1 },
  pageFrame: { width: PAGE },
  page: { gap: 16, paddingBottom: 24, paddingHorizontal: 24, paddingTop: 8 },
  footer: { paddingHorizontal: 24, paddingTop: 16 },
}));
