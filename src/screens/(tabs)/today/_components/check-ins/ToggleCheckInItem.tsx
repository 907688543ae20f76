/*
 * Joins two hooks behind one checkbox row: useCheckInToggle holds the tick, and useLogFromCheckIn
 * offers a button that logs the item as an entry. A press gives a haptic tap, makes the offer if
 * it is a tick, and then toggles. Analytics and the parent's callbacks wait for onTicked and do
 * not run on the press itself.
 */
import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';

import { CheckInType } from '@/data/gql/enums';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { useCheckInToggle } from '../../_data/check-ins/useCheckInToggle';
import { useLogFromCheckIn } from '../../_data/check-ins/useLogFromCheckIn';
import type { CheckInItemProps } from './CheckInItemProps';
import { CheckInListItem } from './CheckInListItem';

/** A glass of water or a supplement: one touch ticks it off, another takes the tick back. */
export function ToggleCheckInItem({
  checkIn,
  isUpcoming,
  onCheckInCompleted,
  onWidgetCheckInEvent,
}: CheckInItemProps) {
  const { checkInId, scheduledCheckInId, subType, title, type } = checkIn;
  // Whatever is not water is worded and tracked as a supplement.
  const isWater = type === CheckInType.Water;
  const entry = useLogFromCheckIn(checkIn);
  const { isDone, toggle } = useCheckInToggle({
    checkIn,
    name: isWater ? 'water check-in' : 'supplement',
    // The answer is spread last, so its fields win over those of the check-in with the same name.
    onTicked(answer) {
      const facts = { checkInId, scheduledCheckInId, title, type, subType, ...answer };
      posthogCapture(`Check Ins - ${isWater ? 'Water' : 'Supplement'} Checked`, facts);
      onCheckInCompleted();
      onWidgetCheckInEvent();
    },
    onUnticked: onWidgetCheckInEvent,
  });
  // isDone is the value from before this press, so false means that the press is a tick. Taking a
  // tick back makes no new offer.
  const press = () => {
    void impactAsync(ImpactFeedbackStyle.Medium);
    if (!isDone) entry.offer();
    toggle();
  };
  return (
    <CheckInListItem
      actionButton={
        entry.isOffered && (
          <TideraButton
            accessibilityLabel={`Log it: ${title}`}
            buttonId={entry.buttonId}
            disabled={entry.isSaving}
            onPress={entry.log}
            size="tiny"
            title={entry.isSaving ? 'Logging...' : 'Log it'}
          />
        )
      }
      checkIn={checkIn}
      isCheckbox
      isCompleted={isDone}
      isDimmed={isDone || isUpcoming}
      onPress={press}
    />
  );
}
