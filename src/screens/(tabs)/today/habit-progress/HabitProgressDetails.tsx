/*
 * Shows a habit's header and data for the day and target given by the route. For today the screen
 * header also gets an edit button, which opens the sheet for the target value.
 */
import { useRoute } from '@react-navigation/native';
import { useMemo } from 'react';

import { useHabitEditTargetValueBottomSheet } from '@/components/habits/useHabitEditTargetValueBottomSheet';
import { METRIC_NAME_MAPPING } from '@/data/habit-targets/habitMetricTexts';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import type { RouteOf } from '@/navigation/core/routes';

import { HabitData } from './_components/HabitData';
import { HabitDetailHeader } from './_components/HabitDetailHeader';

/** One habit on one day. Today's target can be changed. */
export function HabitProgressDetails() {
  const { date, target } = useRoute<RouteOf<'HabitProgressDetails'>>().params;
  // The sheet is rendered beside the scrolling container, not in it, so it does not scroll with
  // the content.
  const { openHabitConfiguration, bottomSheet } = useHabitEditTargetValueBottomSheet();
  // Both sides are formatted date strings, so the route has to carry its date in the same format.
  const isToday = date === getTodaysDateFormatted();
  // The memo keeps the header options the same object between renders until the day, the target or
  // the opener changes. Another day has no options and thus no button.
  const header = useMemo(
    () =>
      isToday
        ? {
            headerRight: () => (
              <InlineTextButton
                buttonId={`targetDetail.editButton[${target}]`}
                label="Edit"
                onPress={() => openHabitConfiguration(target)}
              />
            ),
          }
        : undefined,
    [isToday, openHabitConfiguration, target],
  );
  useNewScreenHeaderStyle(METRIC_NAME_MAPPING[target], header);
  return (
    <>
      <ScrollingScreenContainer
        defaultPadding
        makeContentContainerAtLeastSameHeightAsScrollView
        touchesEdges="bottom">
        <HabitDetailHeader date={date} target={target} />
        <HabitData date={date} target={target} />
      </ScrollingScreenContainer>
      {bottomSheet}
    </>
  );
}
