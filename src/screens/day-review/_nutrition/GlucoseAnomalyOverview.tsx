/*
 * Shows a prompt card for a glucose spike and hands the spike to the shared anomaly alert when the
 * card is pressed.
 */
import { isToday } from 'date-fns/isToday';
import { isYesterday } from 'date-fns/isYesterday';

import { useGlucoseAnomalyHandler } from '@/components/glucose/useGlucoseAnomalyHandler';
import type { UiAnomaly } from '@/data/glucose/useAnomaliesInRange';
import { DEVICE_TIME_FORMAT, formatDate } from '@/lib/dateHelper/formatDate';

import { PromptCard } from '../_components/PromptCard';
import { CARD_HEIGHT } from './CARD_HEIGHT';

/**
 * The word brings its own leading space, so the title reads "happen today at" or, for an older
 * day, "happen at" without a double space.
 */
function nameDay(time: number): string {
  if (isToday(time)) return ' today';
  return isYesterday(time) ? ' yesterday' : '';
}

/** Asks what caused a spike that no log explains. */
export function GlucoseAnomalyOverview({ glucoseAnomaly }: { glucoseAnomaly: UiAnomaly }) {
  const { startTime } = glucoseAnomaly;
  const date = formatDate(startTime);
  // The range starts and ends on the same date, so it covers just the day on which the spike
  // began.
  const { showGlucoseAnomalyHandlerAlert } = useGlucoseAnomalyHandler([date, date], 'day review card press');
  return (
    <PromptCard
      buttonId="dayReview.nutrition.noData.addLog"
      cardId="dayReview.anomaly"
      eyebrow="Glucose spike detected"
      height={CARD_HEIGHT}
      icon="show-chart"
      label="Review now"
      onPress={() => showGlucoseAnomalyHandlerAlert(glucoseAnomaly)}
      title={`Did something happen${nameDay(startTime)} at ${formatDate(startTime, DEVICE_TIME_FORMAT)}?`}
    />
  );
}
