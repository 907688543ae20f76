/*
 * Checks which sections a search leaves, and how many rows each still has, by running the plain
 * filter without React. The fixtures mirror the section titles of the screen, since the filter
 * matches on those titles.
 */
import type { TrendMetric } from '@/data/gql/enums';

import { filterSections } from './useFilteredSections';
import type { MetricTrendsItem } from './useMetricsData';
import type { MyDataRow, MyDataSection } from './useMyDataSections';

const row = (metric: TrendMetric): MetricTrendsItem => ({
  type: 'metricTrends',
  metric,
  unit: '',
  value: 1,
  data: { startDate: '', endDate: '', values: [] },
});
const section = (type: MyDataSection['type'], title: string, data: MyDataRow[] = []): MyDataSection => ({
  type,
  title,
  action: { title: '' },
  data,
});
const metrics = (['SLEEP_DURATION', 'STEPS_SUM', 'TOTAL_PROTEIN'] as const).map(row);
const SECTIONS = [
  section('myHealth', 'My Health'),
  section('recommendations', 'Recommendations'),
  section('nutrition', 'My Nutrition'),
  section('labResults', 'My Lab Results'),
  section('data', 'My Habits', [{ type: 'subheader', label: 'Primary' }, row('STEPS_SUM')]),
  section('data', 'All Data', metrics),
];
/**
 * The second recommendation has no metadata, which the search must pass over without failing.
 */
const DATA = {
  allMetricData: metrics,
  recommendations: [{ metadata: { metricType: 'step_count' } }, { metadata: null }],
  labResults: [{ displayName: 'Vitamin D' }],
  labResultsScore: { healthAreaScores: [{ area: 'liver' }], individualScores: [{ biomarkerName: 'ApoB' }] },
  categories: [{ key: 'thyroid', name: 'Thyroid' }],
};
/**
 * Writes each section as its title and row count, such as "My Habits 2"; a count of 0 is dropped,
 * so a section without rows is its title alone.
 */
const find = (query: string) =>
  filterSections(SECTIONS, query, DATA).map(({ data, title }) => `${title} ${data.length}`.replace(' 0', ''));

// "habit" keeps both rows of My Habits, subheader included, while "steps" filters that section
// down to its one metric. "my liver" is found because the search holds the name of the area, and
// "all data" by the title alone, which leaves no rows.
test.each([
  [' ', ['My Health', 'Recommendations', 'My Nutrition', 'My Lab Results', 'My Habits 2', 'All Data 3']],
  [' HABIT ', ['Recommendations', 'My Habits 2']],
  ['steps', ['Recommendations', 'My Habits 1', 'All Data 1']],
  ['protein', ['My Nutrition', 'All Data 1']],
  ['my liver', ['My Health']],
  ['apob', ['My Health']],
  ['vitamin', ['My Lab Results']],
  ['thyroid', ['My Health', 'My Lab Results']],
  ['all data', ['All Data']],
  ['xyz', []],
])('"%s" finds %j', (query, found) => {
  expect(find(query)).toEqual(found);
});
