/*
 * Renders a coloured view with a clock and offers the same takePhoto call as a real camera through
 * its ref. A photo is a capture of that view, written to a path. After each capture the background
 * gets a new random colour, and the clock ticks every second.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Title3 } from '@/design-system/typography/Title3';
import { useTimeout } from '@/lib/hooks/useTimeout';
import type { Camera } from '@/platform/camera/CameraPreview';
import { takePictureOfView } from '@/platform/takePictureOfView';

const NEW_COLOR_DELAY_MS = 500;
const QUALITY = 0.8;

/**
 * Gives two hex digits for a number from 0 to 255. A 7 becomes "07"; without the padding the
 * colour string could come out too short.
 */
const randomChannel = () =>
  Math.floor(Math.random() * 256)
    .toString(16)
    .padStart(2, '0');
const randomColor = () => `#${randomChannel()}${randomChannel()}${randomChannel()}`;

/** Stands in where there is no camera. Its pictures show the time and have changing colours, so that they differ. */
export function SimulatedCamera({ ref, style }: { ref?: Ref<Camera>; style?: StyleProp<ViewStyle> }) {
  const styles = createStyles(useTheme());
  // Passes the function itself, so React calls it for the first render only.
  const [backgroundColor, setBackgroundColor] = useState(randomColor);
  const [now, setNow] = useState(() => new Date());
  const newColor = useTimeout();
  const view = useRef<View>(null);

  useEffect(() => {
    const clock = setInterval(() => setNow(new Date()), 1000);
    // Stops the clock on unmount; otherwise it would go on setting state.
    return () => clearInterval(clock);
  }, []);
  useImperativeHandle(ref, () => ({
    async takePhoto() {
      // The capture must finish before the colour change is scheduled, so the picture keeps the
      // colour that was on screen. The path is returned without waiting for the new colour.
      const path = await takePictureOfView(view, QUALITY);
      newColor.set({ callback: () => setBackgroundColor(randomColor()), delay: NEW_COLOR_DELAY_MS });
      return { path };
    },
  }));
  // Android may flatten a plain layout view out of the native tree; collapsable={false} keeps it
  // there for the capture.
  return (
    <View collapsable={false} ref={view} style={[styles.picture, { backgroundColor }, style]}>
      <View style={styles.label}>
        <Title3 style={styles.text}>Simulator Camera</Title3>
        <Body style={styles.text}>{now.toString()}</Body>
      </View>
    </View>
  );
}

/**
 * The label's background appends an opacity suffix to the colour, which works only while black is
 * a hex string.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  picture: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: 20, width: '100%' },
  label: {
    backgroundColor: colors.black + HexOpacity.percent30,
    borderRadius: 20,
    justifyContent: 'space-evenly',
    minHeight: 120,
    padding: 20,
  },
  text: { color: colors.white, textAlign: 'center' },
}));
