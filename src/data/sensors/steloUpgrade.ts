import { useState } from 'react';

import { HOUR_MS } from '@/lib/dateHelper/units';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';
import { logger } from '@/lib/instrumentation/logger';
import { AppStorage } from '@/lib/storage/AppStorage';

import { useMatchCurrentSensorConfiguration } from './useMatchCurrentSensorConfiguration';

const DAY_MS = 24 * HOUR_MS;

/** How often the member has closed an offer, and when last. */
interface OfferSchedule {
  dismissalCount: number;
  lastDismissalTimestamp: number;
}

/** After how many days an offer comes back, by the number of times that it was closed. */
const PAUSES = [0, 3, 6, 9, 15];
const NEW_SCHEDULE: OfferSchedule = { dismissalCount: 0, lastDismissalTimestamp: 0 };

export function isOfferDue({ dismissalCount, lastDismissalTimestamp }: OfferSchedule, now: number): boolean {
  const pause = PAUSES[dismissalCount];
  return pause !== undefined && Math.floor((now - lastDismissalTimestamp) / DAY_MS) >= pause;
}

function readSchedule(key: string): OfferSchedule {
  try {
    const stored: Partial<OfferSchedule> = JSON.parse(AppStorage.getString(key) ?? '{}');
    return { ...NEW_SCHEDULE, ...stored };
  } catch (error) {
    logger.error(`Failed to load the schedule of ${key}`, { error });
    return NEW_SCHEDULE;
  }
}

/** The schedule of one offer on this phone, and whether it is due now. */
export function useOfferSchedule(key: string) {
  const [schedule, setSchedule] = useState(() => readSchedule(key));
  const [openedAt] = useState(Date.now);
  const dismiss = (): number => {
    const next = { dismissalCount: schedule.dismissalCount + 1, lastDismissalTimestamp: Date.now() };
    setSchedule(next);
    try {
      AppStorage.setString(key, JSON.stringify(next));
    } catch (error) {
      logger.error(`Failed to save the schedule of ${key}`, { error });
    }
    return next.dismissalCount;
  };
  return { isDue: isOfferDue(schedule, openedAt), dismissalCount: schedule.dismissalCount, dismiss };
}

const STELO_BY_PHONE = { manufacturer: 'dexcom', model: 'stelo', connection: 'mobile' };

/** Whether the member's Stelo could send its readings directly instead of through the phone. */
export const useShouldShowSteloUpgrade = (): boolean => useMatchCurrentSensorConfiguration(STELO_BY_PHONE);

/** How often readings of a Stelo are fetched. */
export const useSteloRefreshMinutes = (): number =>
  useFeatureFlag('stelo_five_minute_refresh_enabled_20260917') ? 5 : 15;
