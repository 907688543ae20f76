import type { ComponentProps } from 'react';

import { SettingRow } from '@/design-system/settings/SettingRow';
import { SettingSwitchRow } from '@/design-system/settings/SettingSwitchRow';

import { getSettingLabel, type SettingId } from '../_utils/settingsItems';
import type { SectionRow } from './SettingsSection';

/** A setting that opens or starts something. */
export const rowThatOpens = (
  id: SettingId,
  onPress: () => void,
  looks?: ComponentProps<typeof SettingRow>,
): SectionRow => [
  id,
  (place) => <SettingRow label={getSettingLabel(id)} {...looks} {...place} onPress={onPress} />,
];

/** A setting that is on or off. */
export const rowThatSwitches = (
  id: SettingId,
  value: boolean,
  onValueChange: (value: boolean) => void,
  description?: string,
): SectionRow => [
  id,
  (place) => (
    <SettingSwitchRow
      {...place}
      description={description}
      label={getSettingLabel(id)}
      onValueChange={onValueChange}
      value={value}
    />
  ),
];
