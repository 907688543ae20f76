/*
 * Shows the dose check-in as a row whose press, after a haptic tap, asks the parent to open the
 * dose sheet. The answer is not kept here: it is looked up in todayResponses at each render, so
 * the row changes once the parent passes new responses.
 */
import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';

import { getDoseQuestion, getOptionLabel, getOptions } from '@/data/glp1/glp1DoseAnswers';
import { TideraButton } from '@/design-system/buttons/TideraButton';

import type { CheckInItemProps } from './CheckInItemProps';
import { CheckInListItem } from './CheckInListItem';

/** Today's dose. Its sheet asks what became of it; the row then says so. */
export function GLP1DoseItem({ checkIn, isUpcoming, onOpenGLP1DoseSheet, todayResponses }: CheckInItemProps) {
  const { isComplete, scheduledCheckInId } = checkIn;
  const question = getDoseQuestion(checkIn);
  // Both ids must match, so a response to another question of the same check-in is not taken for
  // the dose's.
  const answer = todayResponses.find(
    (response) => response.scheduledCheckInId === scheduledCheckInId && response.questionId === question?.id,
  );
  // Without an answer this stays undefined, and the row gets no status button.
  const status = answer && getOptionLabel(getOptions(question), answer.answer);

  const open = () => {
    void impactAsync(ImpactFeedbackStyle.Medium);
    onOpenGLP1DoseSheet(checkIn);
  };
  return (
    <CheckInListItem
      actionButton={
        status && (
          <TideraButton
            buttonId="glp1-medication-status-inline"
            onPress={open}
            size="tiny"
            title={status}
            type="tinted"
          />
        )
      }
      checkIn={checkIn}
      isCompleted={isComplete}
      isDimmed={isComplete || isUpcoming}
      onPress={open}
    />
  );
}
