/*
 * Wraps the platform switch with themed colours and a fixed size. Colour defaults come before the
 * caller's props, so those can replace them, while style and trackColor are taken out and merged
 * by hand.
 */
import { useRef } from 'react';
import { StyleSheet, Switch as PlatformSwitch, type SwitchProps } from 'react-native';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';
import { useStaysFree } from '@/navigation/core/lowerEdge';
import { knobLooks } from '@/platform/switchLooks';

/** The phone's own switch in the app's colours. */
export function Switch({ trackColor, style, ...props }: SwitchProps) {
  const { colors, dangerouslyUsePaletteColors: palette } = useTheme();
  const view = useRef<PlatformSwitch>(null);
  useStaysFree(view);
  // Used twice: as the off track colour and as the iOS background behind the track.
  const off = palette.gray[300] + HexOpacity.percent32;
  return (
    <PlatformSwitch
      ref={view}
      ios_backgroundColor={off}
      style={[style, styles.size, props.disabled && styles.disabled]}
      trackColor={trackColor ?? { false: off, true: colors.buttons.filled.background }}
      {...knobLooks(colors.white)}
      {...props}
    />
  );
}

/**
 * Listed after the caller's style, so a height, width or disabled opacity given there has no
 * effect.
 */
const styles = StyleSheet.create({ disabled: { opacity: 0.5 }, size: { height: 31, width: 51 } });
