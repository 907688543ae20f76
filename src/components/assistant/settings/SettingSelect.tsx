/*
 * Lists the options of one setting under its label and hands the pressed one to the caller. The
 * options come from a table keyed by the setting. Which one is lit follows from the value passed
 * in, so a press shows only once the caller passes the new value.
 */
import { View } from 'react-native';

import { type Setting, SETTING_OPTIONS } from '@/data/assistant/responseSettings';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Subhead } from '@/design-system/typography/Subhead';

import { SelectableOption } from './SelectableOption';

interface SettingSelectProps {
  label: string;
  setting: Setting;
  value: string;
  /**
   * Gets the setting along with the value, so one function can serve several lists, as it does on
   * the settings sheet.
   */
  onChange: (setting: Setting, value: string) => void;
}

/** One setting with all its options below one another. */
export const SettingSelect = ({ label, setting, value, onChange }: SettingSelectProps) => (
  <View style={{ gap: 6 }}>
    <Subhead fontWeight="600">{label}</Subhead>
    {SETTING_OPTIONS[setting].map((option) => {
      // A value that matches no option leaves them all unlit.
      const isSelected = option.value === value;
      return (
        <SelectableOption
          buttonId={`quorviSettings.${setting}.${option.value}`}
          isSelected={isSelected}
          key={option.value}
          onPress={() => onChange(setting, option.value)}>
          <Subhead color={isSelected ? 'accent' : undefined} fontWeight="500">
            {option.label}
          </Subhead>
          <Caption1 color="secondary">{option.description}</Caption1>
        </SelectableOption>
      );
    })}
  </View>
);
