/*
 * Shows one glucose anomaly as a timeline card with a warning icon, the notice's body as its title
 * and a pulsing peak below. A press passes the anomaly on to the shared alert handler, which also
 * learns that the press came from a timeline card.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import {
  getGlucoseAnomalyNoticeStrings,
  useGlucoseAnomalyHandler,
} from '@/components/glucose/useGlucoseAnomalyHandler';
import type { UiAnomaly } from '@/data/glucose/useAnomaliesInRange';
import { SvgIcon } from '@/design-system/icons/SvgIcon';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { usePulse } from '@/design-system/layout/usePulse';
import { useTheme } from '@/design-system/theme/useTheme';
import { formatDate } from '@/lib/dateHelper/formatDate';

import { ICON_SIZE, TimelineItemCard } from './TimelineItemCard';

/** Asks what a rapid change of glucose came from. */
export function AnomalyTimelineItem({ anomaly }: { anomaly: UiAnomaly }) {
  const { colors } = useTheme();
  // The start time alone decides the day, and that day is both ends of the range given to the
  // handler. An anomaly from 23:50 to 00:20 therefore belongs to the day on which it began.
  const day = formatDate(anomaly.startTime);
  const { showGlucoseAnomalyHandlerAlert } = useGlucoseAnomalyHandler([day, day], 'timeline card press');
  return (
    <TimelineItemCard
      icon={<TideraIcon name="warning" size={ICON_SIZE} style={{ color: colors.text.warning }} />}
      itemType="anomaly"
      onPress={() => showGlucoseAnomalyHandlerAlert(anomaly)}
      title={getGlucoseAnomalyNoticeStrings(anomaly).body}>
      <RisingPeak />
    </TimelineItemCard>
  );
}

/** A steep peak that rises and falls. */
function RisingPeak() {
  const low = { opacity: 0.6, transform: [{ scaleY: 0.6 }] };
  const rise = usePulse({ opacity: 1, transform: [{ scaleY: 1 }] }, low, 1500);
  return (
    <Animated.View style={[styles.peak, rise]}>
      <SvgIcon.AnomalyDark height={ICON_SIZE} width={ICON_SIZE} />
    </Animated.View>
  );
}

/**
 * Scaling from the bottom edge keeps the foot of the peak in place while its tip moves. At the low
 * scale of 0.6 a peak 20 points high would measure 12, with all 8 taken off the top.
 */
const styles = StyleSheet.create({
  peak: { alignSelf: 'center', height: ICON_SIZE, transformOrigin: 'bottom', width: ICON_SIZE },
});
