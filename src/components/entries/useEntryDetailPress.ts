import { hasRoute } from '@/navigation/core/hasRoute';
import { useNavigateToEntryDetail } from '@/navigation/core/useNavigateToEntryDetail';

/** The press of a log's card, which opens the log. */
export function useEntryDetailPress(id: string, type: string): (() => void) | undefined {
  const navigateToEntryDetail = useNavigateToEntryDetail();
  return hasRoute('EntryDetail') ? () => navigateToEntryDetail(id, type) : undefined;
}
