/*
 * Small captions that lie over the chart and let touches through. They ignore the system's font
 * scaling, so their fixed offsets keep fitting.
 */
import { StyleSheet } from 'react-native';

import { X_AXIS_HEIGHT, Y_AXIS_RIGHT_PADDING } from '@/components/charts/chartLayout';
import { Caption1Strong } from '@/design-system/typography/Caption1Strong';
import { Caption2 } from '@/design-system/typography/Caption2';

const FONT_SIZE = 11;
/**
 * Line height and the step between rows in one: row 0 sits right above the time axis, row 1
 * another 13 higher.
 */
const LINE = 13;
/** Clear of the levels, and of the day's review at the end of the line. */
const ATTRIBUTION_RIGHT = 58;

/**
 * Called once per text while the module loads, so each component keeps its identity between
 * renders; made during a render, it would be mounted anew each time. The styles declared further
 * down are read only when it renders.
 */
const attribution = (text: string) =>
  function Attribution({ row = 0 }: { row?: number }) {
    return (
      <Caption2
        allowFontScaling={false}
        fontSize={FONT_SIZE}
        style={[styles.attribution, { bottom: X_AXIS_HEIGHT + row * LINE }]}>
        {text}
      </Caption2>
    );
  };

export const GlucoseChartSteloAttribution = attribution('Powered by Stelo');
export const GlucoseChartDexcomAttribution = attribution('Dexcom CGM');

export const GlucoseChartYAxisUnit = () => (
  <Caption1Strong allowFontScaling={false} aria-hidden style={styles.unit}>
    mg/dL
  </Caption1Strong>
);

const caption = { opacity: 0.65, pointerEvents: 'none', position: 'absolute' } as const;
const styles = StyleSheet.create({
  attribution: { ...caption, lineHeight: LINE, right: ATTRIBUTION_RIGHT },
  unit: { ...caption, right: Y_AXIS_RIGHT_PADDING, textAlign: 'center', top: 0 },
});
