/*
 * Draws the white Grok paths in the middle of a layer that fills its parent and lets touches
 * through. The shared progress drives it by way of LAYERS.grok: hidden up to 0.9, full from 0.955
 * to 0.975, shrunk and gone at 1.
 */
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';

import { GROK_PATHS, GROK_VIEW_BOX } from '@/images/assistantLogos';

import { LAYERS, useLayerStyle } from './layers';

/** The mark of Grok, which flashes up before the assistant opens. */
export const GrokField = ({ progress }: { progress: SharedValue<number> }) => (
  <Animated.View
    pointerEvents="none"
    style={[StyleSheet.absoluteFill, styles.centred, useLayerStyle(progress, LAYERS.grok)]}>
    <Svg height={146} viewBox={GROK_VIEW_BOX} width={150}>
      {GROK_PATHS.map((path) => (
        <Path d={path} fill="#FFFFFF" key={path} />
      ))}
    </Svg>
  </Animated.View>
);

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
