/*
 * Turns a glucose anomaly into a card with the title and body of its notice. A press hands the
 * same anomaly to the handler, which shows its alert.
 */
import { GenericCard } from '@/components/entries/GenericCard';
import {
  getGlucoseAnomalyNoticeStrings,
  useGlucoseAnomalyHandler,
} from '@/components/glucose/useGlucoseAnomalyHandler';
import { GlucoseAnomalyIcon } from '@/components/log-icons/GlucoseAnomalyIcon';
import type { UiAnomaly } from '@/data/glucose/useAnomaliesInRange';
import { formatDate } from '@/lib/dateHelper/formatDate';

/** Asks what a rapid change of glucose came from. */
export function GlucoseAnomalyCard({ anomaly }: { anomaly: UiAnomaly }) {
  // The handler takes a pair of days, and both are the day on which the anomaly began. One that
  // starts at 23:50 and runs past midnight is still handled under its first day.
  const day = formatDate(anomaly.startTime);
  const { showGlucoseAnomalyHandlerAlert } = useGlucoseAnomalyHandler([day, day], 'timeline card press');
  const { title, body } = getGlucoseAnomalyNoticeStrings(anomaly);
  return (
    <GenericCard
      icon={<GlucoseAnomalyIcon />}
      onPress={() => showGlucoseAnomalyHandlerAlert(anomaly)}
      pressableId={`glucoseAnomalyCard.${anomaly.id}`}
      primaryText={title}
      secondaryText={body}
    />
  );
}
