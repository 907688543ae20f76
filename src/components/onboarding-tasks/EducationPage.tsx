/*
 * Stacks the parts of one explanation in a fixed order: picture, badge, eyebrow, heading, text,
 * rows, quote, children and tip. Only heading and text are required; each other part is left out
 * when its prop is missing. It keeps no state and returns a fragment, so the parts become direct
 * children of the caller's container, which has to supply the padding and the gaps between them.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { OnboardingTaskType } from '@/data/gql/enums';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { TideraIcon, type TideraIconProps } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Callout } from '@/design-system/typography/Callout';
import { Subhead } from '@/design-system/typography/Subhead';
import { Title1 } from '@/design-system/typography/Title1';

import { OnboardingTaskIllustration } from './OnboardingTaskIllustration';

type Glyph = TideraIconProps['name'];

interface EducationPageProps {
  /** A task's picture, or a glyph on a disc. */
  picture?: { taskType: OnboardingTaskType; label: string };
  /**
   * Independent of `picture`: if both are given, both are drawn, with the picture first.
   */
  badge?: Glyph;
  eyebrow?: string;
  heading: string;
  text: string;
  /**
   * Each text also serves as the React key of its row, so no two rows of a page may have the same
   * text. An empty list still draws the box; leave the prop out to have none.
   */
  rows?: readonly (readonly [icon: Glyph, text: string])[];
  quote?: string;
  tip?: string;
  /**
   * Placed after the quote and before the tip.
   */
  children?: ReactNode;
}

/** One page of an explanation: a picture, what it is about, and the points to keep in mind. */
export function EducationPage(props: EducationPageProps) {
  const { badge, children, eyebrow, heading, picture, quote, rows, text, tip } = props;
  const styles = createStyles(useTheme());
  // The `!!` before the optional strings turns an empty one into false. React Native does not
  // accept a bare string outside a text component, so an empty string must not reach a View as a
  // child.
  return (
    <>
      {picture && (
        <OnboardingTaskIllustration
          accessibilityLabel={picture.label}
          height={205}
          taskType={picture.taskType}
        />
      )}
      {badge && (
        <View style={styles.badge}>
          <TideraIcon color="interactiveTint" name={badge} size={40} />
        </View>
      )}
      {!!eyebrow && (
        <Subhead color="tertiary" letterSpacingPercentage={8} style={styles.centred}>
          {eyebrow}
        </Subhead>
      )}
      <Title1 accessibilityRole="header" style={styles.centred}>
        {heading}
      </Title1>
      <Body color="secondary" style={styles.centred}>
        {text}
      </Body>
      {rows && (
        <GlassBorder borderRadius={24} style={styles.box}>
          {rows.map(([icon, row]) => (
            <View key={row} style={styles.row}>
              <TideraIcon color="interactiveTint" name={icon} size={22} />
              <Callout color="secondary" style={styles.rowText}>
                {row}
              </Callout>
            </View>
          ))}
        </GlassBorder>
      )}
      {!!quote && (
        <View style={styles.quote}>
          <Callout color="secondary" style={styles.centred}>
            {quote}
          </Callout>
        </View>
      )}
      {children}
      {!!tip && (
        <Body color="tertiary" style={styles.centred}>
          {tip}
        </Body>
      )}
    </>
  );
}

/**
 * The badge's radius is half its side of 80, which makes it a disc; change the two together.
 */
const createStyles = stylesFromTheme(({ colors, dark }) => ({
  centred: { textAlign: 'center' },
  badge: {
    alignItems: 'center',
    alignSelf: 'center',
    backgroundColor: dark ? colors.overlay : colors.background.secondary,
    borderRadius: 40,
    height: 80,
    justifyContent: 'center',
    marginTop: 24,
    width: 80,
  },
  box: {
    backgroundColor: dark ? colors.background.glass : colors.background.secondary,
    gap: 12,
    padding: 16,
  },
  row: { flexDirection: 'row', gap: 12 },
  rowText: { flex: 1 },
  quote: {
    backgroundColor: colors.background.accent,
    borderLeftColor: colors.text.accent,
    borderLeftWidth: 3,
    borderRadius: 24,
    padding: 16,
  },
}));
