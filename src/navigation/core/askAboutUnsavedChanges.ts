import { type AlertButton, alert } from '@/platform/alert';

interface Answers {
  /** Of what: "unsaved changes to your target". */
  changes?: string;
  onDiscard: () => void;
  /** Left out while the changes cannot be saved. */
  onSave?: () => void;
}

export function askAboutUnsavedChanges({ changes = 'unsaved changes', onDiscard, onSave }: Answers): void {
  const buttons: AlertButton[] = [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Discard', style: 'destructive', onPress: onDiscard },
  ];
  if (onSave) buttons.push({ text: 'Save', onPress: onSave });
  alert('Unsaved Changes', `You have ${changes}. What would you like to do?`, buttons);
}
