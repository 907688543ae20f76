/*
 * Puts the header, the chart, a program suggestion if there is one and the explanation of a
 * biomarker on one card. It owns the selected point: the chart sets or clears it, and the header
 * can clear it. The header still receives the biomarker itself, so a selection does not change the
 * value it shows.
 */
import { useState } from 'react';

import { BiomarkerProgramSuggestion } from '@/components/labs/BiomarkerProgramSuggestion';
import type { EnrichedBiomarkerResult } from '@/data/labs/labRecords';
import { useShouldShowProgramSuggestion } from '@/data/labs/useProgramSuggestions';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import type { BiomarkerChartPoint } from '../_data/getBiomarkerChartData';
import { BiomarkerChart } from './BiomarkerChart';
import { BiomarkerHeader } from './BiomarkerHeader';
import { BiomarkerInfo } from './BiomarkerInfo';

interface BiomarkerHistoricalViewProps {
  /** The latest with a number. */
  biomarker: EnrichedBiomarkerResult;
  /** Newest first. */
  historicalResults: readonly EnrichedBiomarkerResult[];
}

export function BiomarkerHistoricalView({ biomarker, historicalResults }: BiomarkerHistoricalViewProps) {
  const styles = createStyles(useTheme());
  const { suggestion } = useShouldShowProgramSuggestion(biomarker);
  // Lives here because the header and the chart both need it. The setter goes to the chart as it
  // is, so a call without a point clears the selection. The header gets its handler only while
  // there is something to clear.
  const [selectedPoint, setSelectedPoint] = useState<BiomarkerChartPoint>();
  return (
    <RaisedCard style={styles.card}>
      <BiomarkerHeader
        biomarker={biomarker}
        onClearSelection={selectedPoint && (() => setSelectedPoint(undefined))}
      />
      <BiomarkerChart
        biomarker={biomarker}
        historicalResults={historicalResults}
        onPointSelect={setSelectedPoint}
        selectedPoint={selectedPoint}
      />
      {suggestion && <BiomarkerProgramSuggestion suggestion={suggestion} />}
      <BiomarkerInfo biomarker={biomarker} />
    </RaisedCard>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  card: { borderRadius: borderRadii.lgxl, gap: spacing.m, marginTop: spacing.m, padding: spacing.m },
}));
