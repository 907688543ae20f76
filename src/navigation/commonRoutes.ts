import { transparentHeaderOptions } from '@/design-system/headers/navigatorOptions';
import type { CommonRoutes } from '@/navigation/core/routes';
import { ZoneExplainableScore } from '@/screens/(common)/zone-explainable-score/ZoneExplainableScore';
import { ZoneStatsShowDetails } from '@/screens/(common)/zone-explainable-score/ZoneStatsShowDetails';
import { EntryDetailScreen } from '@/screens/entry-detail/EntryDetailScreen';
import { GlucoseResponse } from '@/screens/glucose-response/GlucoseResponse';
import { NotFoundScreen } from '@/screens/not-found/NotFoundScreen';
import { SleepSourcesScreen } from '@/screens/sleep-sources/SleepSourcesScreen';
import { WebScreen } from '@/screens/web/WebScreen';
import { ZoneCompare } from '@/screens/zone-compare/ZoneCompare';
import { ZoneCompareSelect } from '@/screens/zone-compare/ZoneCompareSelect';

import type { RouteList } from './RouteList';

/** The screens that Today and My Data both hold. */
export const commonRoutes: RouteList<CommonRoutes> = [
  {
    name: 'EntryDetail',
    getComponent: () => EntryDetailScreen,
    options: { title: 'Details', ...transparentHeaderOptions },
  },
  {
    name: 'GlucoseResponse',
    getComponent: () => GlucoseResponse,
    options: { title: 'Glucose Response', ...transparentHeaderOptions },
  },
  {
    name: 'ZoneExplainableScore',
    getComponent: () => ZoneExplainableScore,
    options: { title: 'Score Calculation', ...transparentHeaderOptions },
  },
  { name: 'ZoneStatsShowDetails', getComponent: () => ZoneStatsShowDetails, options: { title: '' } },
  { name: 'ZoneCompareSelect', getComponent: () => ZoneCompareSelect },
  { name: 'ZoneCompare', getComponent: () => ZoneCompare },
  { name: 'SleepSources', getComponent: () => SleepSourcesScreen },
  { name: 'NotFound', getComponent: () => NotFoundScreen },
  { name: 'WebModal', getComponent: () => WebScreen },
];
