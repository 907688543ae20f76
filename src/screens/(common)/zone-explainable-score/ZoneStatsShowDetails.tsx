/*
 * Opens from a score card and explains the one input that the route names. The screen sets the
 * header and reports the view, then Page picks the text by the input.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { ScoreInputType, ScoreType } from '@/data/zones/ScoreInputType';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { RouteOf } from '@/navigation/core/routes';

import { AttributeDetails } from './_details/AttributeDetails';
import { GlucoseAreaUnderCurveDetails } from './_details/GlucoseAreaUnderCurveDetails';
import { GlucoseIncreaseDetails } from './_details/GlucoseIncreaseDetails';
import { GlucoseSlopeDetails } from './_details/GlucoseSlopeDetails';
import { MacrosDetails } from './_details/MacrosDetails';

/** Explains one input of a score: what it is, what to aim for and how. */
export function ZoneStatsShowDetails() {
  const { spacing } = useTheme();
  // ScoreCard sends no scoreType, so whoever comes from there gets the texts for a zone.
  const { scoreInput, scoreType = ScoreType.ZONE } = useRoute<RouteOf<'ZoneStatsShowDetails'>>().params;
  // The value of the input is itself the title, so a change to the enum's text shows up here and
  // in the event's name below.
  useNewScreenHeaderStyle(scoreInput);
  useEffect(
    // The brace belongs to the event's name, under which earlier views are counted.
    () =>
      posthogCapture(
        `explainable meal score - explainable score details screen - ${scoreInput} screen viewed}`,
      ),
    [scoreInput],
  );
  return (
    <TideraScrollView contentContainerStyle={{ paddingHorizontal: spacing.l, paddingVertical: spacing.m }}>
      <Page scoreInput={scoreInput} scoreType={scoreType} />
    </TideraScrollView>
  );
}

/**
 * Of these pages only the one for attributes differs by scoreType; the others ignore it.
 */
function Page({ scoreInput, scoreType }: { scoreInput: ScoreInputType; scoreType: ScoreType }) {
  switch (scoreInput) {
    case ScoreInputType.GLUCOSE_DELTA:
      return <GlucoseIncreaseDetails />;
    case ScoreInputType.GLUCOSE_AREA_UNDER_CURVE:
      return <GlucoseAreaUnderCurveDetails />;
    case ScoreInputType.GLUCOSE_SLOPE:
      return <GlucoseSlopeDetails />;
    case ScoreInputType.MACROS_DETAILS:
      return <MacrosDetails />;
    case ScoreInputType.ATTRIBUTE_DETAILS:
      return <AttributeDetails scoreType={scoreType} />;
    // Reached by an input without a case above, so a new one needs both its page and its case.
    default:
      return <Body>This should never render.</Body>;
  }
}
