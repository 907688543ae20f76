import { useNavigation } from '@react-navigation/native';

import { useCurrentSensorConfiguration } from '@/data/sensors/useCurrentSensorConfiguration';
import type { ScreenNavigation } from '@/navigation/core/routes';

import { rowThatOpens } from './sectionRows';
import { type SearchFilterProps, SettingsSection } from './SettingsSection';

export function DevicesSection({ searchFilter }: SearchFilterProps) {
  const navigation = useNavigation<ScreenNavigation>();
  const hasSensor = useCurrentSensorConfiguration() !== null;
  return (
    <SettingsSection
      rows={[
        rowThatOpens('sensor-status', () => navigation.push('SensorModule'), {
          label: hasSensor ? 'Sensor Status' : 'Setup Sensor',
        }),
        rowThatOpens('ai-assistants', () => navigation.push('AiAssistants')),
      ]}
      searchFilter={searchFilter}
      section="devices"
    />
  );
}
