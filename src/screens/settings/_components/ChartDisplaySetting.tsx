/*
 * Offers three modes for the glucose chart in one settings row and stores the one chosen.
 */
import { StyleSheet, View } from 'react-native';

import { useOverrideGlucoseComponentsEnabled } from '@/data/display-preferences/useOverrideGlucoseComponentsEnabled';
import { SegmentedControl } from '@/design-system/inputs/SegmentedControl';
import { RowDescription } from '@/design-system/settings/RowDescription';
import { SettingRow } from '@/design-system/settings/SettingRow';
import { Callout } from '@/design-system/typography/Callout';

import { getSettingLabel } from '../_utils/settingsItems';

/**
 * The keys are the stored values, so renaming one would orphan preferences already saved. 'as
 * const' keeps them as literal types for the control.
 */
const MODES = [
  { key: 'auto', label: 'Automatic' },
  { key: 'on', label: 'Always' },
  { key: 'off', label: 'Never' },
] as const;

/** When Today shows its glucose chart. */
export function ChartDisplaySetting(place: { showSeparator: boolean }) {
  const [stored, setMode] = useOverrideGlucoseComponentsEnabled();
  // A stored value that matches no key falls back to 'off', so the control has a selected segment
  // in any case: 'auto' stays 'auto', undefined becomes 'off'.
  const mode = MODES.find(({ key }) => key === stored)?.key ?? 'off';
  return (
    <SettingRow
      {...place}
      customContent={
        <View style={styles.setting}>
          <View>
            <Callout>{getSettingLabel('glucose-chart')}</Callout>
            <RowDescription>Automatic shows it on days with sensor readings</RowDescription>
          </View>
          <SegmentedControl onValueChange={setMode} options={MODES} selectedValue={mode} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ setting: { gap: 10, paddingVertical: 4 } });
