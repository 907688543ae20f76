/*
 * Turns a type and optional colours into the props of LegacyButtonBase. getMiniButtonColors gives
 * three states; the default or the disabled one is spread as the resting colours, and the touched
 * one fills the pressed props.
 */
import { StyleSheet } from 'react-native';

import { useTheme } from '@/design-system/theme/useTheme';

import { LegacyButtonBase, type LegacyButtonBaseProps } from './LegacyButtonBase';
import { getMiniButtonColors, type MiniButtonConfig, type MiniButtonType } from './miniButtonColors';

/**
 * These props are set here, so callers cannot pass them through; title comes back below as an
 * optional one.
 */
type Looks =
  | 'backgroundColor'
  | 'borderRadius'
  | 'pressedBackgroundColor'
  | 'pressedTextColor'
  | 'showBorder'
  | 'textColor'
  | 'title';

interface MiniButtonProps extends Omit<LegacyButtonBaseProps, Looks> {
  title?: string;
  type?: MiniButtonType;
  /** Colours in place of the type's own. */
  buttonConfig?: MiniButtonConfig;
}

/** The older small button for secondary actions. */
export function MiniButton({
  title = '',
  type = 'high',
  buttonConfig,
  containerStyle,
  textStyle,
  ...props
}: MiniButtonProps) {
  const colors = getMiniButtonColors(useTheme(), type, buttonConfig);
  // disabled is read from props without being taken out, so it still travels on to Control.
  const resting = props.disabled ? colors.disabled : colors.default;
  return (
    <LegacyButtonBase
      {...props}
      {...resting}
      borderRadius={8}
      containerStyle={[styles.container, containerStyle]}
      pressedBackgroundColor={colors.touched.backgroundColor}
      pressedTextColor={colors.touched.textColor}
      showBorder={type === 'medium'}
      textStyle={[styles.title, textStyle]}
      title={title}
    />
  );
}

const styles = StyleSheet.create({
  container: { minHeight: 36 },
  title: {
    fontSize: 15,
    fontWeight: '500',
    includeFontPadding: false,
    paddingHorizontal: 14,
    paddingVertical: 7,
    textAlign: 'center',
  },
});
