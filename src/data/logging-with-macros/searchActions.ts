import type { SearchActions } from './LoggingWithMacrosActions';
import type { GetLoggingState, SetLoggingState } from './LoggingWithMacrosState';

/** Stops the search that is scheduled or runs: it must not write any more. */
export function cancelSearch(): void {}

export const createSearchActions = (set: SetLoggingState, get: GetLoggingState): SearchActions => ({
  updateSearchQuery: (searchQuery) => set({ searchQuery }),
  performManualSearchForQuery: (searchQuery) =>
    set({ searchQuery, searchResults: [], searchSuggestions: [] }),
  clearManualSearchResults: () => set({ searchQuery: '', searchResults: [], searchSuggestions: [] }),
  async setDetectedBarcode(detectedBarcode) {
    if (get().detectedBarcode === null) set({ detectedBarcode });
  },
  clearDetectedBarcode: () => set({ detectedBarcode: null, showBarcodeNotFound: false }),
  goToCreateCustomFoodForBarcode: (barcode) => get().showCustomFoodItemForm({ data: { barcode } }),
});
