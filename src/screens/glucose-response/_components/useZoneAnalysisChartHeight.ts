import { Layout } from '@/constants/Layout';

/** Of the charts of a zone. The glucose is the main one. */
export const useZoneAnalysisChartHeight = ({ isGlucoseChart }: { isGlucoseChart: boolean }): number =>
  Layout.screen.width * (isGlucoseChart ? 0.57 : 0.34);
