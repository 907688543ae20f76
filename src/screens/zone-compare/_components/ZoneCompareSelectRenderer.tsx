/*
 * Shows the reference zone next to a place for a second one and leads on to the comparison.
 * Pressing that place opens AddZoneModal, which answers with an id; the id is looked up, and the
 * zone found fills the place and brings up the Compare button. All state of the choice lives here,
 * while the modal and ZoneComparison just report presses.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { UiZone } from '@/data/zones/UiZone';
import { useZoneById } from '@/data/zones/useZoneById';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';

import { AddZoneModal } from './AddZoneModal';
import { ZoneComparison } from './ZoneComparison';

/** The zone with a free place beside it for another one. */
export function ZoneCompareSelectRenderer({ referenceZone }: { referenceZone: UiZone }) {
  const styles = createStyles(useTheme());
  const navigation = useNavigation();
  const [isPicking, setIsPicking] = useState(false);
  // Only the id is stored, and the zone itself comes from the lookup below. Between a pick and the
  // result there may be no zone yet, which is why the button depends on the zone and not on the
  // id.
  const [selectedZoneId, setSelectedZoneId] = useState('');
  const { value: selectedZone } = useZoneById(selectedZoneId);
  // Compare passes both zones whole, with the reference first. That order carries over to the
  // lines, colors and cards of the next screen. The modal stays mounted here even while hidden, so
  // it keeps its search text between openings.
  return (
    <ScrollingScreenContainer contentContainerStyle={styles.content}>
      <Callout color="secondary" style={styles.instruction}>
        Tap + to choose a glucose response to compare:
      </Callout>
      <ZoneComparison
        onEdit={() => setIsPicking(true)}
        referenceZone={referenceZone}
        selectedZone={selectedZone}
      />
      {selectedZone && (
        <TideraButton
          buttonId="ZoneCompareSelect.compareButton"
          containerStyle={styles.button}
          onPress={() => navigation.navigate('ZoneCompare', { zones: [referenceZone, selectedZone] })}
          size="medium"
          title="Compare"
        />
      )}
      <AddZoneModal
        close={() => setIsPicking(false)}
        isVisible={isPicking}
        onSelectZone={(id) => {
          // A later pick replaces the earlier one. The modal doesn't close by itself, so this
          // handler has to do it too.
          setSelectedZoneId(id);
          setIsPicking(false);
        }}
      />
    </ScrollingScreenContainer>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  content: {
    backgroundColor: colors.background.primary,
    ...pagePadding,
  },
  instruction: { marginBottom: spacing.m, textAlign: 'center' },
  button: { alignSelf: 'center', marginTop: spacing.l },
}));
