import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import { isSimulated } from '@/platform/camera/CameraDevice';
import { CameraPreview, type CameraPreviewProps } from '@/platform/camera/CameraPreview';

import { SimulatedCamera } from './SimulatedCamera';

/** How far two fingers must part for the closest picture. */
const PINCH_SPAN = 4;

/** What the camera sees, in the space that its parent leaves it. Two fingers bring it closer. */
export function CameraView({ style, zoom: givenZoom, ...props }: CameraPreviewProps) {
  const [pinched, setPinched] = useState<number>();
  // Once the member has pinched, that value wins over the zoom from the parent for as long as the
  // view stays mounted.
  const zoom = pinched ?? givenZoom ?? props.device.neutralZoom;
  const newest = useRef(zoom);
  // The gesture is built once, so it reads the zoom through this ref; a captured variable would
  // stay at the first render's value.
  newest.current = zoom;
  const start = useRef(zoom);

  // Zoom runs from 0 to 1. Starting at 0.2, a scale of 3 adds (3 - 1) / 4 and gives 0.7; a scale
  // of 5 would give 1.2 and is held at 1.
  const pinch = useMemo(
    () =>
      Gesture.Pinch()
        .runOnJS(true)
        .onBegin(() => {
          start.current = newest.current;
        })
        .onUpdate(({ scale }) =>
          setPinched(Math.min(1, Math.max(0, start.current + (scale - 1) / PINCH_SPAN))),
        ),
    [],
  );

  if (isSimulated(props.device)) return <SimulatedCamera ref={props.ref} style={style} />;
  return (
    <GestureDetector gesture={pinch}>
      <View collapsable={false} style={[styles.filling, style]}>
        <CameraPreview {...props} style={StyleSheet.absoluteFill} zoom={zoom} />
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  filling: { alignSelf: 'center', flex: 1, overflow: 'hidden', width: '100%' },
});
