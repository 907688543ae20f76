/*
 * Lays out the entries of `SECTIONS` as a column, in the order of that list. Each entry goes to
 * `Section`, which draws the icon and title and, where there is a body, the text, bullets and
 * example beneath them. `SectionVisual` turns the entry's `visual` value into one of three preview
 * components. All of them take their styles from the one theme-based factory at the end.
 */
import { View } from 'react-native';

import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Callout } from '@/design-system/typography/Callout';
import { Title3 } from '@/design-system/typography/Title3';

import { GLP1CheckInsPreview } from './GLP1CheckInsPreview';
import { GLP1GlucoseLinePreview } from './GLP1GlucoseLinePreview';
import { GLP1HabitLoopsPreview } from './GLP1HabitLoopsPreview';
import { type PostEnrollmentSection, SECTIONS } from './sections';

export function GLP1PostEnrollmentSections() {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.sections} testID="glp1PostEnrollment.sections">
      {SECTIONS.map((section) => (
        <Section key={section.key} section={section} />
      ))}
    </View>
  );
}

/**
 * Bullets and visual are nested in the body's branch, so an entry without a body shows its header
 * alone, as 'all-set' does, and bullets or a visual given without a body would not appear.
 */
function Section({ section }: { section: PostEnrollmentSection }) {
  // `key` is read from the section object because React does not hand the `key` prop on to a
  // component.
  const { body, bullets, icon, key, title, visual } = section;
  const styles = createStyles(useTheme());
  return (
    <View style={styles.section} testID={`glp1PostEnrollment.section.${key}`}>
      <View style={styles.header}>
        <View style={styles.chip}>
          <TideraCommunityIcon color="interactiveTint" name={icon} size={18} />
        </View>
        <Title3 accessibilityRole="header" style={styles.text}>
          {title}
        </Title3>
      </View>
      {body && (
        <View style={styles.content}>
          <Body color="secondary" style={styles.body}>
            {body}
          </Body>
          {bullets && (
            <View style={styles.bullets}>
              {bullets.map((bullet) => (
                <View key={bullet} style={styles.bullet}>
                  <View style={styles.dot} />
                  <Callout style={styles.text}>{bullet}</Callout>
                </View>
              ))}
            </View>
          )}
          {visual && <SectionVisual visual={visual} />}
        </View>
      )}
    </View>
  );
}

/** An example of what the section tells of. Nothing in it can be pressed. */
function SectionVisual({ visual }: Required<Pick<PostEnrollmentSection, 'visual'>>) {
  const styles = createStyles(useTheme());
  // The check-ins preview is returned without the shared card, so it gets neither the card's
  // padding and background nor its `pointerEvents`.
  if (visual === 'check-ins') return <GLP1CheckInsPreview />;
  // The glucose chart is the fallback here: a value newly added to the `visual` union would end up
  // with it and raise no type error. `pointerEvents="none"` keeps touches from reaching the
  // preview.
  return (
    <View pointerEvents="none" style={styles.preview}>
      {visual === 'habits' ? <GLP1HabitLoopsPreview /> : <GLP1GlucoseLinePreview />}
    </View>
  );
}

/**
 * Half of it as radius makes the chip a circle. It also sets the indent of the content, chip width
 * plus header gap, so that the body lines up with the title.
 */
const CHIP = 32;

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  sections: { gap: spacing.xl, paddingBottom: spacing.m },
  section: { gap: spacing.m },
  header: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  chip: {
    alignItems: 'center',
    backgroundColor: colors.background.secondary,
    borderRadius: CHIP / 2,
    height: CHIP,
    justifyContent: 'center',
    width: CHIP,
  },
  text: { flex: 1 },
  content: { gap: spacing.m, paddingLeft: CHIP + spacing.sm },
  body: { lineHeight: 22 },
  bullets: { gap: spacing.s },
  bullet: { flexDirection: 'row', gap: spacing.s },
  dot: { backgroundColor: colors.text.interactive, borderRadius: 3, height: 6, marginTop: 7, width: 6 },
  preview: {
    alignItems: 'center',
    backgroundColor: colors.background.secondary,
    borderRadius: borderRadii.lg,
    padding: spacing.m,
    width: '100%',
  },
}));
