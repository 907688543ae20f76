/*
 * Sets up ContextMenu as a menu that opens on a tap, with three dots as the trigger when there are
 * no children. ContextMenu sends one event for the opening and another for the choice; only the
 * second gives haptic feedback and goes on to the instrumented `onPress`. The remaining props are
 * spread last, so a caller can override presets such as the label or `dropdownMenuMode`.
 */
import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { DevicePlatform } from '@/constants/DevicePlatform';
import { HIT_SLOP } from '@/design-system/buttons/HIT_SLOP';
import { ThreeDotMenuIcon } from '@/design-system/icons/ThreeDotMenuIcon';
import { UIAction } from '@/design-system/press/UIAction';
import { useInstrumentedUIAction } from '@/design-system/press/useInstrumentedUIAction';
import { useTheme } from '@/design-system/theme/useTheme';

import { ContextMenu, type ContextMenuProps } from './ContextMenu';
import type { MenuEvent } from './MenuAction';

interface TideraContextMenuProps extends Partial<ContextMenuProps> {
  buttonId?: string;
  hapticFeedbackStyleOnPress?: ImpactFeedbackStyle;
  disableAndroid?: boolean;
  iconStyle?: StyleProp<TextStyle>;
}

/** The menu behind three dots, or behind whatever it holds. Each choice is felt and logged. */
export function TideraContextMenu({
  actions = [],
  onPress,
  buttonId,
  hapticFeedbackStyleOnPress = ImpactFeedbackStyle.Light,
  disableAndroid = false,
  iconStyle,
  style,
  children,
  ...props
}: TideraContextMenuProps) {
  const { text } = useTheme().colors;
  const choose = useInstrumentedUIAction(buttonId, UIAction.Press, onPress);
  // Stands after the hooks, which must run in the same order at each render. Without children
  // there would be nothing to show in the menu's place, so the three dots stay even with
  // `disableAndroid`.
  if (disableAndroid && DevicePlatform.isAndroid && children) return children;

  const press = (event: MenuEvent) => {
    // The opening comes without a name. If it passed, merely opening the menu would be felt and
    // logged like a choice.
    if (event.nativeEvent.name === undefined) return;
    void impactAsync(hapticFeedbackStyleOnPress);
    choose?.(event);
  };
  return (
    <ContextMenu
      accessibilityLabel={children ? undefined : 'More options'}
      actions={actions}
      dropdownMenuMode
      hitSlop={HIT_SLOP}
      onPress={press}
      style={[!children && DevicePlatform.isAndroid && styles.besideEdge, style]}
      {...props}>
      {children ?? <ThreeDotMenuIcon size={26} style={[{ color: text.primary }, iconStyle]} />}
    </ContextMenu>
  );
}

const styles = StyleSheet.create({ besideEdge: { marginRight: -8 } });
