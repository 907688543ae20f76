/*
 * Draws a row of the review with the supplement's icon, its name, its schedule and notification
 * summaries, and an edit button. The enabled flag steers the look: a disabled supplement is dimmed
 * and loses both summaries, but keeps its guide link and its edit button. Editing itself is left
 * to the parent.
 */
import { View } from 'react-native';

import { SupplementIcon } from '@/components/check-ins/checkInIcons';
import type { CheckInConfigEntry } from '@/data/check-ins/CheckInConfigEntry';
import { getNotificationSummary, getScheduleTimeSummary } from '@/data/check-ins/checkInSchedules';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';

import { LearnMoreButton } from './LearnMoreButton';

interface SupplementReviewItemProps {
  /**
   * Read straight from the entry, with no local copy, so an edited schedule shows as soon as the
   * parent passes the new entry.
   */
  config: CheckInConfigEntry;
  onEditPress: () => void;
}

/** How a supplement will be asked for. One that is switched off can be switched on from here. */
export function SupplementReviewItem({ config, onEditPress }: SupplementReviewItemProps) {
  const styles = createStyles(useTheme());
  // The headline shows the name, while the guide is looked up by the kind first and by the name
  // when there is no kind.
  const { enabled, name, schedules, subType } = config;
  // A plain function that returns elements, not a component. Nesting the value inside the outer
  // text keeps label and value in one flowing line, with just the value in heavier type.
  const summary = (label: string, value: string) => (
    <Callout color="tertiary">
      {label}: <Callout fontWeight="600">{value}</Callout>
    </Callout>
  );
  return (
    <GlassBorder borderRadius={24} style={styles.card}>
      <View style={[styles.badge, !enabled && styles.off]}>
        <SupplementIcon color={enabled ? 'interactiveTint' : 'tertiary'} size={24} />
      </View>
      <View style={styles.texts}>
        <Headline color={enabled ? 'primary' : 'tertiary'}>{name}</Headline>
        {enabled && summary('Schedule', getScheduleTimeSummary(schedules))}
        {enabled && summary('Notifications', getNotificationSummary(schedules))}
        <LearnMoreButton event="Review Learn More Pressed" supplement={subType ?? name} />
      </View>
      <TideraButton
        accessibilityLabel={`Edit ${name}`}
        buttonId={enabled ? 'supplement.edit' : 'supplement.editDisabled'}
        onPress={onEditPress}
        size="small"
        title="Edit"
        type="tinted"
      />
    </GlassBorder>
  );
}

/**
 * The badge is a circle, as its radius of 22 is half of its 44 by 44 size. The texts take the
 * width left between badge and button, so a long name wraps instead of pushing the button out. The
 * opacity suffix is appended to the colour string, which works as long as the colour is a
 * six-digit hex value.
 */
const createStyles = stylesFromTheme(({ colors, dark, spacing }) => ({
  card: {
    alignItems: 'center',
    backgroundColor: dark ? colors.background.glass : colors.background.secondary,
    flexDirection: 'row',
    gap: spacing.sm,
    padding: spacing.m,
  },
  badge: {
    alignItems: 'center',
    backgroundColor: dark ? colors.white + HexOpacity.percent7 : colors.buttons.tinted.background,
    borderRadius: 22,
    height: 44,
    justifyContent: 'center',
    width: 44,
  },
  off: { opacity: 0.4 },
  texts: { flex: 1, gap: 2 },
}));
