import { useNavigateToEntryDetail } from '@/navigation/core/useNavigateToEntryDetail';
import { alert } from '@/platform/alert';

/** Opens a log. One that the AI still analyses stays closed and says so. */
export function useOnPressEntry({
  entryId,
  type,
  isAnalyzing,
}: {
  entryId: string;
  type: string;
  isAnalyzing: boolean;
}) {
  const navigateToEntryDetail = useNavigateToEntryDetail();
  return () =>
    isAnalyzing
      ? alert('Analyzing', 'Please wait for the analysis to complete before opening this log.')
      : navigateToEntryDetail(entryId, type);
}
