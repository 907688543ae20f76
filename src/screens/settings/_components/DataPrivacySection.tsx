/*
 * Builds the rows about the member's data: one switch for saving meal photos to the phone, and
 * three rows that open something.
 */
import { useNavigation } from '@react-navigation/native';

import { useOfflineDataManager } from '@/data/offline-data/useOfflineDataManager';
import type { ScreenNavigation } from '@/navigation/core/routes';

import { useSavingOfPhotos } from '../_data/useSavingOfPhotos';
import { rowThatOpens, rowThatSwitches } from './sectionRows';
import { type SearchFilterProps, SettingsSection } from './SettingsSection';

export function DataPrivacySection({ searchFilter }: SearchFilterProps) {
  const navigation = useNavigation<ScreenNavigation>();
  // The setter's result is discarded with void below, so the row does not wait for it.
  const [savesPhotos, setSavesPhotos] = useSavingOfPhotos();
  // Offline data opens by setting a flag in a store instead of navigating. Reading it through
  // getState() at press time spares this section a subscription.
  return (
    <SettingsSection
      rows={[
        rowThatSwitches(
          'save-log-photos',
          savesPhotos,
          (isOn) => void setSavesPhotos(isOn),
          "Keep what you photograph for a meal in your phone's photo library too",
        ),
        rowThatOpens('health-data-import', () => navigation.push('settings/health-data-import')),
        rowThatOpens('offline-data', () =>
          useOfflineDataManager.getState().setOfflineDataManagerVisible(true),
        ),
        rowThatOpens('disclaimer', () => navigation.push('Disclaimer')),
      ]}
      searchFilter={searchFilter}
      section="dataPrivacy"
    />
  );
}
