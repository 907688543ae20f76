import { useNavigateToEntryDetail } from '@/navigation/core/useNavigateToEntryDetail';

/** The press of a log's card, which opens the log. */
export function useEntryDetailPress(id: string, type: string): () => void {
  const navigateToEntryDetail = useNavigateToEntryDetail();
  return () => navigateToEntryDetail(id, type);
}
