/*
 * Draws a single-choice list as a radio group of buttons. It holds no state: a press hands the id
 * to the parent, and the check mark moves when the parent passes that id back as the selected one.
 */
import { StyleSheet, View } from 'react-native';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';

export interface Option {
  /**
   * Compared with the selected id and used as the React key, so it must be unique within one list.
   */
  id: string;
  name: string;
}

interface OptionsProps {
  options: readonly Option[];
  /**
   * Left undefined, or set to an id that is not in the list, it leaves the whole list unchecked.
   */
  selected?: string;
  onSelect: (id: string) => void;
}

/** A list of answers, of which one can be chosen. */
export const Options = ({ onSelect, options, selected }: OptionsProps) => (
  <View accessibilityRole="radiogroup" style={styles.list}>
    {options.map(({ id, name }) => (
      <TideraButton
        accessibilityRole="radio"
        accessibilityState={{ checked: id === selected }}
        buttonId={`onboardingOptions.[${name}]`}
        key={id}
        onPress={() => onSelect(id)}
        renderRightComponent={() =>
          id === selected ? <TideraCommunityIcon color="interactiveTint" name="check" /> : <View />
        }
        selected={id === selected}
        size="large"
        title={name}
        type={id === selected ? 'tinted' : 'grey'}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ list: { gap: 12 } });
