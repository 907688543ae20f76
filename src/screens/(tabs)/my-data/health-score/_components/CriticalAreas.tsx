/*
 * Writes a one-sentence warning that names the given areas as inline links, and nothing if there
 * are none.
 */
import { Fragment } from 'react';

import type { HealthArea } from '@/data/gql/enums';
import { getHealthAreaLabel } from '@/data/health-score/healthScoreConstants';
import type { LabHealthCategoryScore } from '@/data/health-score/healthScoreRecords';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';

interface CriticalAreasProps {
  /**
   * Taken as already filtered: no check for critical markers happens here, so the parent must pass
   * only areas that have one.
   */
  areas: readonly LabHealthCategoryScore[];
  onAreaPress: (area: HealthArea) => void;
}

/** Leads to the areas in which a marker is far out of range. */
export function CriticalAreas({ areas, onAreaPress }: CriticalAreasProps) {
  const { colors } = useTheme();
  if (areas.length === 0) return null;
  // The links are texts nested in a text, so they wrap like words of one sentence. The comma
  // stands before each name but the first and outside the link, so it is neither underlined nor
  // pressable.
  return (
    <TideraText color={colors.text.negative} fontSize={12}>
      {'⚠️ Critical markers in: '}
      {areas.map(({ area }, index) => (
        <Fragment key={area}>
          {index > 0 && ', '}
          <TideraText onPress={() => onAreaPress(area)} style={{ textDecorationLine: 'underline' }}>
            {getHealthAreaLabel(area)}
          </TideraText>
        </Fragment>
      ))}
    </TideraText>
  );
}
