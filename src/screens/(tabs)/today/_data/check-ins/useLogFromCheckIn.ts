/*
 * Turns a check-in into a timeline entry, either a glass of water or a supplement that counts as
 * food. offer makes the button available, log starts one mutation, and its success shows a toast
 * and withdraws the offer. The mutation's key names the check-in and its day, so a list mounted
 * anew finds a save that an earlier one began. The subType chooses the supplement; without a
 * match, water is logged.
 */
import { useIsMutating, useMutation } from '@tanstack/react-query';
import { useState } from 'react';

import { useAddOrEditLog } from '@/components/entries/useAddOrEditLog';
import { useCreateFoodLogWithMacros } from '@/components/food/useCreateFoodLogWithMacros';
import type { ConfiguredCheckIn } from '@/data/check-ins/ConfiguredCheckIn';
import {
  getProteinSupplementLogFoodItem,
  getPsylliumHuskSupplementLogFoodItem,
} from '@/data/check-ins/supplementFoods';
import { getFoodLogInputsForCreate } from '@/data/foodItems/mealInputs';
import { CheckInSubType, CheckInType } from '@/data/gql/enums';
import { Toast } from '@/design-system/toast/Toast';
import { getClientDate } from '@/lib/dateHelper/formatDate';
import { getTimeOnDay } from '@/lib/dateHelper/getTimeOnDay';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

const WATER_OZ = 8;
const WATER_LOGGING = 'mobile_water_intake_logging_release_20260715';

/** What the supplements that are food stand for on the timeline. */
const SUPPLEMENTS = {
  [CheckInSubType.PsylliumHusk]: {
    getFoodItem: getPsylliumHuskSupplementLogFoodItem,
    analyticsEvent: 'Check Ins - Log Psyllium Husk Button Pressed',
    buttonId: 'fiber-log-button-inline',
    logTitle: 'Psyllium husk fiber supplement',
    successTitle: 'Fiber supplement logged',
  },
  [CheckInSubType.Protein]: {
    getFoodItem: getProteinSupplementLogFoodItem,
    analyticsEvent: 'Check Ins - Log Protein Supplement Button Pressed',
    buttonId: 'protein-log-button-inline',
    logTitle: 'Protein supplement',
    successTitle: 'Protein supplement logged',
  },
};
type LoggedSupplement = keyof typeof SUPPLEMENTS;
type Supplement = (typeof SUPPLEMENTS)[LoggedSupplement];

/**
 * Narrows the subType to a key of SUPPLEMENTS, so the lookup below is typed. Null and undefined
 * give false.
 */
const isLogged = (subType?: CheckInSubType | null): subType is LoggedSupplement =>
  !!subType && subType in SUPPLEMENTS;

/** Puts on the timeline what a ticked check-in stands for, once for each tick. The check-in itself is not touched. */
export function useLogFromCheckIn(checkIn: ConfiguredCheckIn) {
  const { scheduledCheckInId, subType, title, type } = checkIn;
  // Taken from the check-in and not from the clock, so a check-in of an earlier day is logged on
  // that day.
  const day = getClientDate(checkIn.activeAt);
  const [isOffered, setIsOffered] = useState(false);
  // The flag governs water alone; supplements are offered without it.
  const canLogWater = !!useFeatureFlag(WATER_LOGGING) && type === CheckInType.Water;
  const meal = useCreateFoodLogWithMacros({ shouldDisplayToastOnSuccess: false });
  const water = useAddOrEditLog({ shouldDisplayToastOnSuccess: false });
  const supplement = isLogged(subType) ? SUPPLEMENTS[subType] : undefined;

  const facts = { checkInId: scheduledCheckInId, source: 'check_in_list_item', title } as const;

  async function logWater() {
    posthogCapture('Check Ins - Log Water Button Pressed', { ...facts, volumeOz: WATER_OZ });
    const input = { type: 'WATER_INTAKE', title: `Water - ${WATER_OZ} fl oz`, timestamp: getTimeOnDay(day) };
    await water.mutateAsync({ ...input, imageKey: null, source: facts.source, waterVolumeOz: WATER_OZ });
    return { text1: 'Water logged', what: `${WATER_OZ} fl oz of water` };
  }
  // Resolves to the texts for the toast, as logWater does, so one success handler serves both.
  async function logSupplement({ analyticsEvent, getFoodItem, logTitle, successTitle }: Supplement) {
    posthogCapture(analyticsEvent, { ...facts, subType });
    const logTimestamp = getTimeOnDay(day);
    const input = { foodItems: [getFoodItem()], logTimestamp, title: logTitle, userEditedTitle: true };
    // The draft text depends on the check-in and its day alone, so another try after a failure
    // passes the same one.
    await meal.mutateAsync({ draft: `${scheduledCheckInId} ${day}`, meal: getFoodLogInputsForCreate(input) });
    return { text1: successTitle, what: logTitle };
  }

  // The list may have gone by the end, or come back before it.
  const mutationKey = ['log from check-in', scheduledCheckInId, day];
  // Counts the running mutations with this key in the whole query client, including one whose list
  // has unmounted. The isPending below knows just the one started here.
  const isSaving = useIsMutating({ mutationKey }) > 0;
  const { isPending, mutate } = useMutation({
    mutationKey,
    // Water is the fallback for whatever is not a listed supplement; isOffered keeps the button
    // away when neither applies.
    mutationFn: () => (supplement ? logSupplement(supplement) : logWater()),
    // Given to useMutation and not to mutate, because callbacks given to mutate are dropped when
    // the component unmounts and the toast would be lost.
    onSuccess({ text1, what }) {
      Toast.show({ text1, text2: `${what} has been added to your timeline` });
      setIsOffered(false);
    },
  });

  // A running save counts as an offer, so the button stays in a list that came back meanwhile.
  // After a failure the offer remains where offer was called, and the member can press again.
  return {
    isOffered: (isOffered || isSaving) && (canLogWater || !!supplement),
    offer: () => setIsOffered(true),
    buttonId: supplement?.buttonId ?? 'water-log-button-inline',
    isSaving,
    log: () => {
      // A press while the same entry is being saved does nothing; otherwise two quick presses
      // would log it twice.
      if (!isSaving && !isPending) mutate();
    },
  };
}
