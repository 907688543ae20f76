/*
 * Shows one requirement as a card: an icon, the title and a badge for the state, then day segments
 * and a description where there are any. The state picks the icon and the badge, and together with
 * the numbers it decides whether segments appear. The component keeps no state and takes its
 * values as they are given.
 */
import { View } from 'react-native';

import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import type { RequirementState } from '@/data/programs/baselineStatus';
import { Card } from '@/design-system/cards/Card';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';
import { ABBREV_MONTH_DAY_YEAR_FORMAT, formatDate, parseDate } from '@/lib/dateHelper/formatDate';

import { DaySegments } from './DaySegments';
import { StateBadge } from './StateBadge';

export interface ProgressItemProps {
  title: string;
  /**
   * Picks icon and badge, and holds back the date until the requirement is completed.
   */
  status: RequirementState;
  /** How many of the days are done. */
  progress?: number;
  /**
   * How many days are needed. Left out, it counts as 0 and no segments are drawn.
   */
  totalProgress?: number;
  description?: string;
  /** ISO date. */
  completionDate?: string | null;
}

/**
 * Has one entry per state, and the literal types keep the names acceptable to the icon component.
 */
const ICONS = {
  completed: 'check-circle',
  inProgress: 'access-time',
  upcoming: 'radio-button-unchecked',
} as const;

/** One requirement of the baseline phase. */
export function ProgressItem({
  title,
  status,
  progress = 0,
  totalProgress = 0,
  description,
  completionDate,
}: ProgressItemProps) {
  const styles = createStyles(useTheme());
  // With large text the badge moves below the title, which would otherwise have little width left
  // beside it.
  const isTextLarge = useIsTextLarge();
  const isDone = status === 'completed';
  // At 0 of 14 days there is no empty bar, only the badge; from the first day on all 14 segments
  // show. Requirements without days fall out through the defaults of 0.
  const hasSegments = status !== 'upcoming' && progress > 0 && totalProgress > 0;
  return (
    <Card defaultPadding style={styles.card}>
      <View style={styles.header}>
        <TideraIcon color={isDone ? 'green' : 'secondary'} name={ICONS[status]} size={20} />
        <View style={styles.title}>
          <Callout>{title}</Callout>
          {isDone && completionDate && (
            <Footnote color="tertiary">
              {formatDate(parseDate(completionDate), ABBREV_MONTH_DAY_YEAR_FORMAT)}
            </Footnote>
          )}
          {isTextLarge && <StateBadge state={status} />}
        </View>
        {!isTextLarge && <StateBadge state={status} />}
      </View>
      {hasSegments && <DaySegments isDone={isDone} progress={progress} total={totalProgress} />}
      {description && <Body color="secondary">{description}</Body>}
    </Card>
  );
}

/**
 * The title takes the free width and so pushes the badge to the right edge. Aligning to the start
 * keeps the badge as narrow as its text when it stands below the title.
 */
const createStyles = stylesFromTheme((theme) => ({
  card: { ...createProgramCardStyles(theme).card, gap: theme.spacing.sm },
  header: { alignItems: 'center', flexDirection: 'row', gap: theme.spacing.s },
  title: { alignItems: 'flex-start', flex: 1, gap: theme.spacing.xxs },
}));
