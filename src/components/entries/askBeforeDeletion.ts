import { alert } from '@/platform/alert';

/** The question before a log goes for good. */
export const askBeforeDeletion = (onYes: () => void, onCancel?: () => void): void =>
  alert('Delete this log', 'Are you sure you want to delete this log? This action cannot be undone.', [
    { text: 'Yes', onPress: onYes },
    { text: 'Cancel', style: 'cancel', onPress: onCancel },
  ]);
