/*
 * Shows a result's value with its unit, a badge for its range and a line about its date. The whole
 * header is also a press target that clears the selection in the chart, and it does nothing while
 * no handler is passed. It is not an accessibility element of its own, so screen readers reach the
 * texts inside one by one.
 */
import { Pressable, View } from 'react-native';

import { BiomarkerStatusBadge } from '@/components/labs/BiomarkerStatusBadge';
import type { EnrichedBiomarkerResult } from '@/data/labs/labRecords';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption2 } from '@/design-system/typography/Caption2';
import { Headline } from '@/design-system/typography/Headline';
import { XLTitle } from '@/design-system/typography/XLTitle';

import { describeResultDate } from './describeResultDate';

interface BiomarkerHeaderProps {
  biomarker: EnrichedBiomarkerResult;
  /** Only while a point of the chart is selected. */
  onClearSelection?: () => void;
}

/** The latest value, whatever the chart shows. */
export function BiomarkerHeader({ biomarker, onClearSelection }: BiomarkerHeaderProps) {
  const styles = createStyles(useTheme());
  // The range flag has three states: true and false both show the badge, and undefined, for a
  // result that cannot be judged, shows none. A null or empty unit is left out.
  const { isInRange, unit, value } = biomarker;
  return (
    <Pressable accessible={false} onPress={onClearSelection}>
      <View style={styles.row}>
        <View style={styles.value}>
          <XLTitle>{value}</XLTitle>
          {!!unit && <Headline color="secondary">{unit}</Headline>}
        </View>
        {isInRange !== undefined && <BiomarkerStatusBadge isInRange={isInRange} />}
      </View>
      <Caption2 color="secondary">{describeResultDate(biomarker)}</Caption2>
    </Pressable>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.s, justifyContent: 'space-between' },
  value: { alignItems: 'baseline', flexDirection: 'row', flexShrink: 1, flexWrap: 'wrap', gap: spacing.xs },
}));
