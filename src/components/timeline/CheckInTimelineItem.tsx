/*
 * Draws a check-in response as a timeline card with the type's icon, a title made of name and
 * time, and the answer itself. When the response carries a context text, a button beside the
 * answer shows that text in a toast and records the view in analytics.
 */
import { StyleSheet, View } from 'react-native';

import { CheckInAnswer } from '@/components/check-ins/CheckInAnswer';
import { CheckInTypeIcon } from '@/components/check-ins/CheckInTypeIcon';
import { getDisplayableCheckInTypeName } from '@/data/check-ins/checkInKinds';
import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import { timeInterval } from '@/data/entries/entryTexts';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { Toast } from '@/design-system/toast/Toast';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { ICON_SIZE, TimelineItemCard } from './TimelineItemCard';

/** An answer to a check-in, with a way to the member's note. */
export function CheckInTimelineItem({ checkIn }: { checkIn: CheckInResponse }) {
  const { context, timestamp, type } = checkIn;
  const name = getDisplayableCheckInTypeName(type);
  // Runs from a button that is rendered just for a non-empty context, so has_context can be a
  // constant true. The ?? '' below satisfies the type, since the closure does not carry that check
  // along.
  const showNote = () => {
    const facts = { check_in_type: type, has_context: true, timestamp };
    posthogCapture('Check Ins - Timeline Context Note Viewed', facts);
    // autoHide is off so that the note does not vanish on a timer while it is being read.
    Toast.show({ text1: `${name} check-in added context:`, text2: context ?? '', autoHide: false });
  };
  // The !! before context turns an empty string into false. A bare empty string would become a
  // child of the View, and React Native wants text inside a text component.
  return (
    <TimelineItemCard
      icon={
        <View style={styles.icon}>
          <CheckInTypeIcon type={type} />
        </View>
      }
      itemType="checkIn"
      title={`${name} check-in at ${timeInterval(timestamp)}`}>
      <View style={styles.row}>
        <CheckInAnswer response={checkIn} />
        {!!context && (
          <OpacityButton
            accessibilityLabel="Read your note"
            buttonId="checkInTimelineItem.checkInContextButton"
            onPress={showNote}>
            <TideraCommunityIcon name="text-box" />
          </OpacityButton>
        )}
      </View>
    </TimelineItemCard>
  );
}

const styles = StyleSheet.create({
  icon: { alignItems: 'center', width: ICON_SIZE },
  row: { alignItems: 'center', flexDirection: 'row', gap: 16, marginLeft: 8 },
});
