/*
 * Checks in local clock time how samples and range ends are rounded into slots.
 */
import { getStepChartPoints } from './useStepCountZoneChartMetrics';

const at = (time: string) => new Date(`2025-11-03T${time}`).getTime();
const slots = (points: ReturnType<typeof getStepChartPoints>) =>
  points.map(({ displayValue, time }) => `${time.getHours()}:${time.getMinutes()} ${displayValue}`);

test('every slot of the range has its steps, the latest sample of each', () => {
  const samples = [
    { time: at('10:04'), value: 30 },
    { time: at('10:06'), value: 1040 },
  ];
  // Both samples round to 10:05, where the later one wins; the ends 10:01 and 10:09 round outwards
  // to 10:00 and 10:10.
  expect(slots(getStepChartPoints(samples, [at('10:01'), at('10:09')]))).toEqual([
    '10:0 0',
    '10:5 1,040',
    '10:10 0',
  ]);
  expect(slots(getStepChartPoints([], [at('09:50'), at('11:10')], 30))).toEqual([
    '10:0 0',
    '10:30 0',
    '11:0 0',
  ]);
});
