/*
 * Lays out the bar at the top of a form: the caller's way out on the left, Save on the right, and
 * the title in a layer of its own. That layer fills the whole bar, so the title stays centred
 * however wide the buttons are, and it lets touches through to them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { Headline } from '@/design-system/typography/Headline';
import { NAV_BAR_HEIGHT_EXCLUDING_SAFE_AREA_INSET } from '@/navigation/core/floatingTabBar';

interface FormHeaderProps {
  title: string;
  /** The way out. */
  leftButton: ReactNode;
  saveButtonId: string;
  /**
   * The caller decides. RecipeForm passes its adding and saving states here but not missing
   * values, so that a press can still explain these.
   */
  isSaveDisabled: boolean;
  onSave: () => void;
}

export const FormHeader = ({ title, leftButton, saveButtonId, isSaveDisabled, onSave }: FormHeaderProps) => (
  <View style={styles.header}>
    <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.middle]}>
      <Headline accessibilityRole="header" allowFontScaling={false}>
        {title}
      </Headline>
    </View>
    {leftButton}
    <TideraButton
      buttonId={saveButtonId}
      disabled={isSaveDisabled}
      onPress={onSave}
      size="small"
      testID="save-new-custom-food-item-button"
      title="Save"
      type="tinted"
    />
  </View>
);

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    height: NAV_BAR_HEIGHT_EXCLUDING_SAFE_AREA_INSET,
    justifyContent: 'space-between',
    paddingHorizontal: 8,
  },
  middle: { alignItems: 'center', justifyContent: 'center' },
});
