/*
 * Renders the line from a few readings and checks where its pieces begin, by reading the path data
 * of the measured and the ignored line.
 */
import { render, renderHook } from '@testing-library/react-native';
import { Svg } from 'react-native-svg';

import { useChartLinearScale, useChartTimeScale } from '@/components/charts/chartScales';
import { getChartMetrics } from '@/data/glucose/getChartMetrics';
import { MINUTE_MS } from '@/lib/dateHelper/units';

import { GlucoseChartGradientDataLine } from './GlucoseChartGradientDataLine';

/**
 * 100 minutes on a width of 100 make one minute one unit of x.
 */
const end = 100 * MINUTE_MS;
const readings = [0, 10, 60, 70].map((minute) => ({
  time: minute * MINUTE_MS,
  value: 100 + minute,
  kind: '',
}));
/**
 * Minutes 62 to 65 belong to the ignored line, so the measured one resumes at 66.
 */
const ignored = { id: '', type: '', startTime: 62 * MINUTE_MS, endTime: 65 * MINUTE_MS };

test('breaks the line at a gap and at an ignored stretch, which it draws on its own', () => {
  const { result } = renderHook(() => ({
    x: useChartTimeScale({ min: 0, max: end, contentWidth: 100 }),
    y: useChartLinearScale({ min: 70, max: 250, contentHeight: 180 }),
  }));
  const { getByTestId } = render(
    <Svg>
      <GlucoseChartGradientDataLine
        {...result.current}
        data={getChartMetrics([0, end], readings, [], [ignored])}
      />
    </Svg>,
  );
  // Each piece of a path opens with the command M, and the number up to the comma is its x.
  const startsOf = (id: string) =>
    String(getByTestId(id).props.d)
      .split('M')
      .slice(1)
      .map((piece) => Number(piece.split(',')[0]));
  expect(startsOf('data-line')).toEqual([0, 60, 66]);
  expect(startsOf('ignored-data-line')).toEqual([62]);
});
