/*
 * Maps the shared route names to their screens and header options. The type requires an entry for
 * each name in CommonRoutes, so a route added there must get its screen here. ZoneStatsShowDetails
 * has an empty title on purpose of display: with none at all, the header would fall back on the
 * route's name.
 */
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

import type { Screens } from './Screens';

/** The screens that Today and My Data both hold. */
export const commonRoutes: Screens<CommonRoutes> = {
  EntryDetail: {
    // The spread comes after the title, so a title within transparentHeaderOptions would win over
    // this one. The same order holds for the two entries below.
    getComponent: () => EntryDetailScreen,
    options: { title: 'Details', ...transparentHeaderOptions },
  },
  GlucoseResponse: {
    getComponent: () => GlucoseResponse,
    options: { title: 'Glucose Response', ...transparentHeaderOptions },
  },
  ZoneExplainableScore: {
    getComponent: () => ZoneExplainableScore,
    options: { title: 'Score Calculation', ...transparentHeaderOptions },
  },
  ZoneStatsShowDetails: { getComponent: () => ZoneStatsShowDetails, options: { title: '' } },
  ZoneCompareSelect: { getComponent: () => ZoneCompareSelect },
  ZoneCompare: { getComponent: () => ZoneCompare },
  SleepSources: { getComponent: () => SleepSourcesScreen },
  NotFound: { getComponent: () => NotFoundScreen },
  WebModal: { getComponent: () => WebScreen },
};
