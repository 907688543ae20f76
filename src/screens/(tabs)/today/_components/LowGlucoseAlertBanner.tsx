/*
 * Watches the readings of the current day and opens a system dialog when one of them is low
 * enough; it draws nothing itself. The effect waits until a low reading is there, then decides a
 * single time per mount whether to show the dialog. A persisted flag keeps the member's wish not
 * to see it again.
 */
import { endOfDay } from 'date-fns/endOfDay';
import { useEffect, useRef } from 'react';

import { withUserWearingSensorModel } from '@/components/sensors/withUserWearingSensorModel';
import { HELP_CENTER_URL } from '@/constants/environment';
import { useGlucoseInRange } from '@/data/glucose/useGlucoseInRange';
import { useCurrentSensorConfiguration } from '@/data/sensors/useCurrentSensorConfiguration';
import { getTodaysDateFormatted, parseDate } from '@/lib/dateHelper/formatDate';
import { usePersistedBoolean } from '@/lib/persisted-state/usePersistedBoolean';
import { useNavigateToWebScreen } from '@/navigation/core/useNavigateToWebScreen';
import { alert } from '@/platform/alert';

/**
 * Inclusive: a reading of 55 counts as low, one of 56 does not.
 */
const LOW_GLUCOSE = 55;
const ARTICLE = '/article/196-i-got-a-critical-alarm-overnight-what-should-i-do';

function LowGlucoseAlert() {
  const today = parseDate(getTodaysDateFormatted());
  const { value: readings } = useGlucoseInRange(today.getTime(), endOfDay(today).getTime());
  const isStelo = useCurrentSensorConfiguration()?.model === 'stelo';
  const [isUnwanted, setIsUnwanted] = usePersistedBoolean('LowGlucoseAlertBanner:doNotShowLowGlucoseAlert');
  const openPage = useNavigateToWebScreen();
  // A ref, because setting it must not cause a render, and because it has to outlive the effect's
  // later runs when `isUnwanted` or another dependency changes.
  const isDecided = useRef(false);
  const isLow = Boolean(readings?.some(({ value }) => value <= LOW_GLUCOSE));

  useEffect(() => {
    // Without a low reading nothing is decided yet, so one that arrives later in the day can still
    // open the dialog.
    if (!isLow || isStelo || isDecided.current) return;
    // Decided once: at sign-out the member's wish is forgotten while this is still on screen.
    isDecided.current = true;
    // Stands after the mark on purpose: a stored refusal uses up the decision too, so that
    // clearing the flag later does not open the dialog.
    if (isUnwanted) return;
    const learnMore = () =>
      openPage({ url: HELP_CENTER_URL + ARTICLE, title: 'What is a Critical Alert?', openInModal: true });
    alert(
      'Dexcom Alerts',
      'Did you know that you can turn sensor alarms off in the Dexcom app?',
      [
        { text: 'Learn more', onPress: learnMore, isPreferred: true },
        { text: 'Do not show this alert again', onPress: () => setIsUnwanted(true) },
        { text: 'Dismiss', style: 'cancel' },
      ],
      { cancelable: true },
    );
  }, [isLow, isStelo, isUnwanted, openPage, setIsUnwanted]);
  return null;
}

/** Points members with a Dexcom account to the alarms of its app, once, when a reading of today is very low. */
export const LowGlucoseAlertBanner = withUserWearingSensorModel({ connection: 'dexcom_oauth' })(
  LowGlucoseAlert,
);
