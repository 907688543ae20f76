/*
 * Lists the curriculum as a row of cards that scrolls sideways and starts at the story for the
 * member's week and treatment state. The featured slug gives a position, and the position times
 * STEP gives the scroll offset set on layout. A press opens the story in the browser.
 */
import { Image } from 'expo-image';
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';

import { buildBlogUrl } from '@/components/blog/openBlogInBrowser';
import { GLP1_CURRICULUM } from '@/components/glp1/glp1Curriculum';
import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import { openWebUrlInBrowser } from '@/components/web-page/openWebUrlInBrowser';
import type { GLP1ProgramProfile } from '@/data/glp1/GLP1ProgramProfile';
import {
  getGLP1ProgramWeek,
  getProgramStart,
  selectGLP1FeaturedStorySlug,
} from '@/data/glp1/glp1ProgramWeek';
import type { ActiveProgram } from '@/data/programs/useActiveProgram';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Title3 } from '@/design-system/typography/Title3';

const CARD_WIDTH = 176;
const GAP = 12;
/**
 * One card and the gap after it, 176 + 12 = 188. Snapping and the first offset both rely on it, so
 * the card style and the list gap must use these constants.
 */
const STEP = CARD_WIDTH + GAP;

interface ThisWeekSectionProps {
  profile?: GLP1ProgramProfile;
  activeProgram: ActiveProgram | null;
}

/** The program's stories, beginning with the one that fits where the member is. */
export function ThisWeekSection({ profile, activeProgram }: ThisWeekSectionProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const scroll = useRef<ScrollView>(null);
  const weekNumber = getGLP1ProgramWeek(getProgramStart(profile, activeProgram));
  // Also the ScrollView's key: when another story becomes featured, the list is mounted anew, its
  // layout event fires again and the jump is repeated. Without the key it would stay where it was.
  const featured = selectGLP1FeaturedStorySlug({ treatmentState: profile?.treatmentState, weekNumber });
  // findIndex gives -1 for a slug that isn't in the curriculum, which Math.max turns into 0, the
  // first card. Index 3 scrolls to 3 * 188 = 564.
  const position = Math.max(
    0,
    GLP1_CURRICULUM.findIndex(({ slug }) => slug === featured),
  );
  const open = (slug: string) => void openWebUrlInBrowser(buildBlogUrl(slug), theme).catch(() => {}); // The member sees that nothing has opened.
  return (
    <View style={styles.section}>
      <Title3 accessibilityRole="header">Resources</Title3>
      <ScrollView
        contentContainerStyle={styles.list}
        decelerationRate="fast"
        horizontal
        key={featured}
        onLayout={() => scroll.current?.scrollTo({ animated: false, x: position * STEP })}
        ref={scroll}
        showsHorizontalScrollIndicator={false}
        snapToInterval={STEP}
        style={styles.bleed}>
        {GLP1_CURRICULUM.map(({ image, slug, title }) => (
          <PressableCard
            accessibilityLabel={title}
            cardId={`glp1ThisWeek.${slug}`}
            key={slug}
            onPress={() => open(slug)}
            style={[createProgramCardStyles(theme).card, styles.card]}>
            <Image contentFit="cover" source={image} style={styles.image} />
            <Footnote numberOfLines={2} style={styles.title}>
              {title}
            </Footnote>
          </PressableCard>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The list's padding equals the negative margin of bleed, so at offset 0 the first card lines up
 * with the heading, while scrolled cards pass through the margin.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  section: { gap: spacing.sm },
  // The cards run to the edge of the screen.
  bleed: { marginHorizontal: -spacing.m },
  list: { gap: GAP, paddingHorizontal: spacing.m },
  card: { width: CARD_WIDTH },
  image: { height: 104, width: '100%' },
  title: { minHeight: 36, marginHorizontal: spacing.sm, marginVertical: spacing.s },
}));
