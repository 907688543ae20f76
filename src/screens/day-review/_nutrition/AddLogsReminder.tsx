/*
 * Shows a prompt card that opens the logging screen with the given time filled in, so that the
 * added meal lands where the gap was and not at the present moment. The time is a timestamp in
 * milliseconds.
 */
import { useInstrumentedNavigation } from '@/navigation/core/useInstrumentedNavigation';

import { PromptCard } from '../_components/PromptCard';
import { CARD_HEIGHT } from './CARD_HEIGHT';

/** Asks for a meal that seems to be missing at a time. */
export function AddLogsReminder({ time }: { time: number }) {
  const navigation = useInstrumentedNavigation();
  return (
    <PromptCard
      buttonId="dayReview.nutrition.noData.addMoreLogs"
      cardId="dayReview.logging.reminder"
      eyebrow="Did you forget to log a meal?"
      height={CARD_HEIGHT}
      icon="local-dining"
      label="Add a meal"
      onPress={() => navigation.navigate('LoggingWithMacros', { timestamp: time, source: 'day_review' })}
      title="Looks like some meals might be missing."
    />
  );
}
