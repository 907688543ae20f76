/*
 * Asks about a glucose spike and acts on the answer. The first alert offers to remove the anomaly
 * or to add a log; adding opens a second alert for the type, and that choice leads to a screen.
 * The source given to the hook decides how a new log is labelled and goes into the analytics
 * event.
 */
import { isYesterday } from 'date-fns/isYesterday';
import { useCallback } from 'react';

import { type NewLogType, showChooseNewLogTypeAlert } from '@/components/charts/showChooseNewLogTypeAlert';
import { DevicePlatform } from '@/constants/DevicePlatform';
import { useDismissAnomaly } from '@/data/anomalies/useDismissAnomaly';
import type { UiAnomaly } from '@/data/glucose/useAnomaliesInRange';
import { isAnyFoodLogType } from '@/data/logs/logTypes';
import { DEVICE_TIME_FORMAT, formatDate } from '@/lib/dateHelper/formatDate';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { useInstrumentedNavigation } from '@/navigation/core/useInstrumentedNavigation';
import { useNavigateToLogging } from '@/navigation/core/useNavigateToLogging';
import { alert } from '@/platform/alert';

type Anomaly = Pick<UiAnomaly, 'id' | 'startTime'>;

/** Where the member was asked, and the source of a log that comes of it. */
const LOG_SOURCES = {
  'chart tap': 'chart_anomaly',
  'timeline card press': 'timeline_anomaly',
  'day review card press': 'day_review',
} as const;
export type AnomalyAlertSource = keyof typeof LOG_SOURCES;

/**
 * The word "yesterday" is added for that day alone; for other days the text gives just the time.
 */
export const getGlucoseAnomalyNoticeStrings = ({ startTime }: Pick<Anomaly, 'startTime'>) => ({
  title: 'Glucose Spike Detected',
  body: `Did something happen${isYesterday(startTime) ? ' yesterday' : ''} at ${formatDate(startTime, DEVICE_TIME_FORMAT)}?`,
});

export function showAnomalyTaskConfirmationAlert(
  anomaly: Anomaly,
  onRemove: () => void,
  onAddLog: (startTime: number, anomalyId: string) => void,
): void {
  const { body, title } = getGlucoseAnomalyNoticeStrings(anomaly);
  const add = { text: 'Yes, Add Log', onPress: () => onAddLog(anomaly.startTime, anomaly.id) };
  const remove = { text: 'No, Remove', onPress: onRemove };
  // Cancel comes first on both platforms. Android then has remove before add, the others add
  // before remove.
  alert(
    title,
    body,
    [{ text: 'Cancel', style: 'cancel' }, ...(DevicePlatform.isAndroid ? [remove, add] : [add, remove])],
    { cancelable: true },
  );
}

/** Asks what caused a rapid change of glucose. The days, as "yyyy-MM-dd", are those whose anomalies are then pulled anew. */
export function useGlucoseAnomalyHandler(
  [firstDay, lastDay]: readonly [string, string],
  source: AnomalyAlertSource,
) {
  const dismissAnomaly = useDismissAnomaly();
  const navigation = useInstrumentedNavigation();
  const navigateToLogging = useNavigateToLogging();

  const showGlucoseAnomalyHandlerAlert = useCallback(
    (anomaly: Anomaly) => {
      // Nothing waits for the dismissal, so the alert's button handler returns at once.
      const remove = () => void dismissAnomaly(anomaly.id, [firstDay, lastDay]);
      const create = (type: NewLogType) => {
        // Ignoring a stretch is not a log: it has its own screen, which gets the start of the
        // anomaly, and the return keeps the logging steps below from running.
        if (type === 'IGNORED_GLUCOSE_RANGE') {
          navigation.navigate('IgnoreGlucose', { startDateToIgnore: anomaly.startTime });
          return;
        }
        // The anomaly's start becomes the time of the log, and its id goes along as sourceId,
        // which ties the log to what it explains.
        navigateToLogging({
          timestamp: anomaly.startTime,
          type,
          source: LOG_SOURCES[source],
          sourceId: anomaly.id,
          event: { name: 'Glucose Anomaly Alert - Log Button Pressed', properties: { entryType: type } },
        });
        // Other logs can be left without saving, so their screen dismisses the anomaly.
        if (isAnyFoodLogType(type)) remove();
      };
      showAnomalyTaskConfirmationAlert(anomaly, remove, () =>
        showChooseNewLogTypeAlert({ onPressType: create }),
      );
      // Recorded when the question is put, whatever the answer will be.
      posthogCapture('Glucose Anomaly Alert Shown', { anomalyId: anomaly.id, source });
    },
    [dismissAnomaly, firstDay, lastDay, navigateToLogging, navigation, source],
  );
  return { showGlucoseAnomalyHandlerAlert };
}
