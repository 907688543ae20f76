import type { UiEntry } from '@/data/entries/UiEntry';
import type { LogSource } from '@/navigation/core/LogSource';
import { useNavigateToLogging } from '@/navigation/core/useNavigateToLogging';

/** The press of a card that opens its log for editing. */
export function useEditLogPress(
  { id, title, type }: Pick<UiEntry, 'id' | 'title' | 'type'>,
  source: LogSource,
): () => void {
  const navigateToLogging = useNavigateToLogging();
  const event = { name: 'Zone Entries List - Edit Pressed' };
  return () => navigateToLogging({ id, title, type, source, event });
}
