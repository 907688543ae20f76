/*
 * Puts a health area into a card with a header that always shows and details that exist only while
 * it is open. The parent owns the open state: a press calls `onToggle`, and the new value comes
 * back as `isExpanded`. The list of unique biomarkers is built once per render and shared by the
 * header and the details, so both work from the same set.
 */
import { memo } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import type { HealthArea } from '@/data/gql/enums';
import { getAllUniqueBiomarkers } from '@/data/health-score/biomarkerScores';
import { getHealthAreaLabel, HEALTH_SCORE_CONSTANTS } from '@/data/health-score/healthScoreConstants';
import type { GradeTrend, LabHealthCategoryScore } from '@/data/health-score/healthScoreRecords';
import type { BiomarkerTrends } from '@/data/health-score/useHealthScoreDetailTrends';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { AreaDetails } from './AreaDetails';
import { AreaHeader } from './AreaHeader';
import { CriticalMarkerWarning } from './CriticalMarkerWarning';

interface HealthAreaSectionProps {
  area: LabHealthCategoryScore;
  isExpanded: boolean;
  /**
   * Receives the area as an argument, so one stable function can serve many sections without
   * defeating `memo`.
   */
  onToggle: (area: HealthArea) => void;
  areaTrend?: GradeTrend | null;
  biomarkerTrends: BiomarkerTrends;
  /**
   * Passes on the layout of the outermost view, together with the area it belongs to. Its `y` is
   * relative to the parent of this section, and it fires again when opening or closing changes the
   * layout.
   */
  onLayout: (area: HealthArea, event: LayoutChangeEvent) => void;
}

/** One health area. Its biomarkers show once it is opened. */
export const HealthAreaSection = memo(function HealthAreaSection({
  area,
  isExpanded,
  onToggle,
  areaTrend,
  biomarkerTrends,
  onLayout,
}: HealthAreaSectionProps) {
  const styles = createStyles(useTheme());
  const biomarkers = getAllUniqueBiomarkers(area);
  // Only the header lies within the button, so touching the warning or the details does not close
  // the area. Closing unmounts the details at once; the animation covers just their entrance.
  return (
    <View onLayout={(event) => onLayout(area.area, event)}>
      <RaisedCard style={styles.card}>
        <OpacityButton
          accessibilityLabel={`${getHealthAreaLabel(area.area)}, ${area.letterGrade}`}
          accessibilityState={{ expanded: isExpanded }}
          activeOpacity={0.7}
          onPress={() => onToggle(area.area)}
          style={styles.header}>
          <AreaHeader area={area} biomarkers={biomarkers} isExpanded={isExpanded} trend={areaTrend} />
        </OpacityButton>
        {area.hasCriticalOutlier && <CriticalMarkerWarning />}
        {isExpanded && (
          <Animated.View entering={FadeIn.duration(HEALTH_SCORE_CONSTANTS.EXPAND_ANIMATION_DURATION_MS)}>
            <AreaDetails area={area} biomarkers={biomarkers} biomarkerTrends={biomarkerTrends} />
          </Animated.View>
        )}
      </RaisedCard>
    </View>
  );
});

const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  card: { borderRadius: borderRadii.lgxl },
  header: { padding: spacing.m },
}));
