/*
 * Checks two behaviours of the chart parts through real renders. The first test moves a selection
 * and counts how often the axis writes its labels, to show that the axis is left alone. The second
 * sends a row of pinches to a chart that redraws on each report, and looks at the zoom that each
 * one ends with.
 */
import { act, render } from '@testing-library/react-native';
import { useState } from 'react';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { Svg, Text } from 'react-native-svg';

import { Chart } from './Chart';

/**
 * With a time scale from 0 to 300 over a width of 300, a millisecond is one unit of x, so times
 * can be read as places.
 */
const SIZE = { contentWidth: 300, contentHeight: 200 };
const POINTS = [100, 120].map((value, index) => ({ time: new Date(index * 100), value }));

test('draws only the tooltip when the selection moves', () => {
  // Counts each label that the axis formats, and so shows whether the axis was drawn again.
  const writeLevel = jest.fn(String);
  let select: (time: Date | null) => void = () => undefined;
  function SampleChart() {
    const x = Chart.useTimeScale({ ...SIZE, min: 0, max: 300 });
    const y = Chart.useLinearScale({ ...SIZE, min: 70, max: 250 });
    const [time, setTime] = Chart.useSelectedTime(null);
    const [point] = Chart.useSelectedDataPoint(time, POINTS);
    // Hands the setter out of the component, so that the test can move the selection without a
    // gesture.
    select = setTime;
    return (
      <Svg>
        <Chart.YAxis formatDisplayValue={writeLevel} y={y} />
        <Chart.SelectionTooltip
          calloutLineIsVisible
          displayValue={point && String(point.value)}
          height={200}
          time={time}
          value={point?.value}
          width={300}
          x={x}
          y={y}
        />
      </Svg>
    );
  }
  const { getByTestId, UNSAFE_getAllByType } = render(<SampleChart />);
  const before = writeLevel.mock.calls.length;
  act(() => select(new Date(5)));
  expect(getByTestId('tooltip-vertical-line').props).toMatchObject({ x1: 5, x2: 5 });
  // 90 is nearer to the point at 100 than to that at 0, so the tooltip has to show 120.
  act(() => select(new Date(90)));
  expect(UNSAFE_getAllByType(Text).some(({ props }) => props.children === '120')).toBe(true);
  expect(writeLevel).toHaveBeenCalledTimes(before);
  // Without this, an axis that never wrote a label would pass the check above.
  expect(before).toBeGreaterThan(0);
});

test('the zoom of pinches multiplies and never falls below 1', async () => {
  const scales: number[] = [];
  function ZoomChart() {
    const [, setScale] = useState(1);
    const onZoom = ({ scale }: { scale: number }) => {
      scales.push(scale);
      setScale(scale); // a redraw under the fingers loses nothing
    };
    return <Chart.InteractionHandlers onZoom={onZoom} />;
  }
  render(<ZoomChart />);
  // The scale of a gesture counts from its own start, so every pinch begins at 1.
  const pinchTo = (scale: number) =>
    act(async () =>
      fireGestureHandler(getByGestureTestId('chart.pinch'), [
        { state: State.BEGAN, scale: 1 },
        { state: State.ACTIVE, scale: 1 },
        { scale },
        { state: State.END, scale },
      ]),
    );
  const ends: (number | undefined)[] = [];
  for (const scale of [2, 1.5, 0.25, 2]) {
    await pinchTo(scale);
    ends.push(scales.at(-1));
  }
  // 1 × 2 = 2, then 2 × 1.5 = 3, then 3 × 0.25 = 0.75, which is raised to 1. The last pinch gives
  // 2 and not 1.5, so the raised value is the one that is kept.
  expect(ends).toEqual([2, 3, 1, 2]);
});
