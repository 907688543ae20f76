/*
 * Shows one group with the variants of its rows: with and without a handler, with a count,
 * switched, disabled, and as a text button. Only the daily summary switch keeps state, so it alone
 * reacts to a touch.
 */
import { useState } from 'react';

import { Sample } from '@/design-system/gallery/Sample';

import { SettingRow } from './SettingRow';
import { SettingsGroup } from './SettingsGroup';
import { SettingSwitchRow } from './SettingSwitchRow';

/**
 * It does nothing, but it has to be passed: a row without a handler shows no chevron and can't be
 * pressed.
 */
const press = () => {};

export function SettingsGallery() {
  const [isOn, setIsOn] = useState(true);
  return (
    <Sample name="a group of settings" style={{ marginHorizontal: -16 }}>
      <SettingsGroup description="What the group is about." showBetaTag title="Notifications">
        <SettingRow label="Opens a screen" onPress={press} />
        <SettingRow description="Three things wait" label="With a count" onPress={press} unreadCount={3} />
        <SettingRow label="Opens nothing" />
        <SettingSwitchRow
          description="Each morning"
          label="Daily summary"
          onValueChange={setIsOn}
          value={isOn}
        />
        <SettingSwitchRow disabled label="Out of reach" onValueChange={press} value={false} />
        <SettingRow
          label="Sign Out"
          labelAsTextButton
          onPress={press}
          showChevron={false}
          showSeparator={false}
        />
      </SettingsGroup>
    </Sample>
  );
}
