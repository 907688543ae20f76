/*
 * Lists the first few health areas under a header that folds and unfolds them. The areas and their
 * trends arrive as separate props and are joined by area while the rows are drawn. The score of an
 * area gives one colour, which its grade and its trend indicator share. Whether the list is open
 * is held in a persisted boolean, which drives the chevron, the accessibility state and the rows
 * alike.
 */
import { View } from 'react-native';

import { getScoreColor } from '@/components/health-score/getScoreColor';
import { TrendIndicator } from '@/components/health-score/TrendIndicator';
import type { HealthArea } from '@/data/gql/enums';
import { getHealthAreaLabel, HEALTH_SCORE_CONSTANTS } from '@/data/health-score/healthScoreConstants';
import type { GradeTrend, SimplifiedHealthArea } from '@/data/health-score/healthScoreRecords';
import { toTitleCase } from '@/data/health-score/scoreTexts';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { SeparatorWithoutMargin } from '@/design-system/layout/SeparatorWithoutMargin';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { usePersistedBoolean } from '@/lib/persisted-state/usePersistedBoolean';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

interface PriorityAreasSectionProps {
  /**
   * Nothing here sorts the areas: the list is cut after its first entries, so those that matter
   * most must already come first. Each area may occur only once, as it is the key of its row.
   */
  areas: readonly SimplifiedHealthArea[];
  /**
   * An area may be absent or null here; its row then appears without a trend indicator.
   */
  trends: Partial<Record<HealthArea, GradeTrend | null>>;
}

/** The areas of health that need the member's attention most. The phone remembers whether they are folded away. */
export function PriorityAreasSection({ areas, trends }: PriorityAreasSectionProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // Open until the member folds it, as the default is true.
  const [isExpanded, setIsExpanded] = usePersistedBoolean('myHealthCard.prioritiesExpanded', true);
  const toggle = () => {
    // The event names the state that the press leads to: while the list is open, a press reports
    // 'collapsed'. Both this and the new value are worked out from the same render's isExpanded,
    // so they agree.
    posthogCapture('Health Score - Priority Areas Toggled', {
      action: isExpanded ? 'collapsed' : 'expanded',
    });
    setIsExpanded(!isExpanded);
  };
  return (
    <View>
      <SeparatorWithoutMargin />
      <OpacityButton
        accessibilityState={{ expanded: isExpanded }}
        buttonId="myHealthCard.priorityAreas"
        onPress={toggle}
        style={styles.header}>
        <FootnoteStrong color="secondary">Priority Areas</FootnoteStrong>
        <ChevronIcon
          color="tertiary"
          size={20}
          style={{ transform: [{ rotate: isExpanded ? '90deg' : '0deg' }] }}
        />
      </OpacityButton>
      {isExpanded && (
        <View style={styles.areas}>
          {areas
            .slice(0, HEALTH_SCORE_CONSTANTS.MAX_PRIORITY_AREAS_DISPLAY)
            .map(({ area, label, letterGrade, score }) => {
              // Worked out once for each row, so that the letter and the trend indicator cannot
              // differ in colour.
              const color = getScoreColor(score, theme);
              const trend = trends[area];
              return (
                <View key={area} style={styles.area}>
                  <FootnoteStrong color={color} style={styles.grade}>
                    {letterGrade}
                  </FootnoteStrong>
                  <View style={styles.name}>
                    <Footnote>{getHealthAreaLabel(area)}</Footnote>
                    {trend && (
                      <TrendIndicator
                        currentLetterGrade={letterGrade}
                        currentScoreColor={color}
                        trend={trend}
                      />
                    )}
                  </View>
                  <Footnote color="secondary">{toTitleCase(label)}</Footnote>
                </View>
              );
            })}
        </View>
      )}
    </View>
  );
}

/**
 * The least height of 44 keeps the header easy to press although its text is small. The least
 * width of 24 for a grade lets the names start at the same place whether the grade is "A" or "B+".
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: spacing.m,
  },
  areas: { gap: spacing.s, paddingBottom: spacing.m, paddingHorizontal: spacing.m },
  area: { alignItems: 'baseline', flexDirection: 'row', gap: spacing.s },
  grade: { minWidth: 24 },
  name: { alignItems: 'baseline', columnGap: spacing.s, flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
}));
