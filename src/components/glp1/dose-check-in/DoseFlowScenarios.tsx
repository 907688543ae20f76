/*
 * Draws a wrapping row of small buttons, one for each development scenario, and reports the id of
 * the pressed one. The caller keeps the selection and passes it back, which fills that button and
 * leaves the others tinted.
 */
import { View } from 'react-native';

import { DOSE_FLOW_DEV_SCENARIOS, type DoseFlowDevScenario } from '@/data/glp1/glp1DoseFlow';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

interface DoseFlowScenariosProps {
  /**
   * Compared with the id of each scenario, so it has to be one of the listed ids for a button to
   * show as chosen.
   */
  selected: DoseFlowDevScenario;
  onSelect: (scenario: DoseFlowDevScenario) => void;
}

/** Lets the team try each course of the check-in on any day. */
export function DoseFlowScenarios({ selected, onSelect }: DoseFlowScenariosProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.chips}>
      {DOSE_FLOW_DEV_SCENARIOS.map(({ id, label }) => (
        <TideraButton
          buttonId={`glp1DoseCheckIn.scenario.${id}`}
          key={id}
          onPress={() => onSelect(id)}
          selected={id === selected}
          size="tiny"
          title={label}
          type={id === selected ? 'filled' : 'tinted'}
        />
      ))}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs },
}));
