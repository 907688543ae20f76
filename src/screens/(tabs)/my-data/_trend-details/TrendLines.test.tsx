/*
 * Renders two successive targets and checks which names are drawn, depending on how close their
 * ends and their values are.
 */
import { render } from '@testing-library/react-native';
import { scaleLinear, scaleTime } from 'd3-scale';
import { Svg } from 'react-native-svg';

import { TrendMetric } from '@/data/gql/enums';
import { HOUR_MS } from '@/lib/dateHelper/units';

import { TrendLines } from './TrendLines';

/**
 * Fourteen days over 300 make about 21 a day, and 1,000 steps take up 20 in height.
 */
const DAY = 24 * HOUR_MS;
const timePeriod = {
  data: [],
  startDate: '',
  endDate: '',
  startTimestamp: 0,
  endTimestamp: 14 * DAY,
  aggregationDays: 1,
};

test('a target that was changed near the end gives its place to the name of the new one', () => {
  const namesOf = (changedOn: number, target: number) => {
    const { toJSON } = render(
      <Svg>
        <TrendLines
          metric={TrendMetric.StepsSum}
          timePeriod={timePeriod}
          timeScale={scaleTime([0, 14 * DAY], [0, 300])}
          trendLines={[
            { start: 0, end: changedOn * DAY, value: 7000 },
            { start: changedOn * DAY, end: 14 * DAY, value: target },
          ]}
          unit="steps"
          y={scaleLinear([10_000, 0], [0, 200])}
        />
      </Svg>,
    );
    // Each name is drawn twice, as outline and as fill, so the set reduces the matches to one of
    // each.
    return [...new Set(JSON.stringify(toJSON()).match(/\d,\d{3} steps/g))];
  };
  // The ends are about 21 apart and the heights 5, so the older name gives way. At 9,000 the
  // heights differ by 40, and a change on day 5 puts the ends about 193 apart, so both names stay.
  expect(namesOf(13, 7250)).toEqual(['7,250 steps']);
  expect(namesOf(13, 9000)).toEqual(['7,000 steps', '9,000 steps']);
  expect(namesOf(5, 7250)).toEqual(['7,000 steps', '7,250 steps']);
});
