/*
 * Collects samples of the habit editor and of the card for choosing a habit, in the states that
 * are worth comparing. Editor and Choice fill in fixed data for step_count, and each sample passes
 * only what sets it apart. The handlers do nothing, so pressing changes no sample.
 */
import { View } from 'react-native';

import { Sample } from '@/design-system/gallery/Sample';
import { useTheme } from '@/design-system/theme/useTheme';

import { HabitConfigurationContent } from './HabitConfigurationContent';
import type { HabitConfigurationOperations } from './HabitConfigurationOperations';
import { HabitMetricCard } from './HabitMetricCard';

const press = () => {};
/**
 * Gives the editor a bounded page to fill, because in the gallery it stands among other samples
 * and not on a screen of its own.
 */
const PAGE = { height: 620 };
const LOOPS = { total_protein: 120, total_fiber: 30, step_count: 7000 };
const OPERATIONS = { configurations: LOOPS, onRemove: press, onSave: press };

/**
 * Its props are the operations themselves. They are spread last and so win over OPERATIONS: with
 * allowSecondaryHabits={false}, the three loops and the empty handlers remain.
 */
const Editor = (operations: Partial<HabitConfigurationOperations>) => (
  <View style={PAGE}>
    <HabitConfigurationContent
      metricType="step_count"
      onNavigateBack={press}
      operations={{ ...OPERATIONS, ...operations }}
    />
  </View>
);

/**
 * The progress is the same in both states, 4200 of 7000 or 60 percent, so two samples differ only
 * by the props they were given.
 */
function Choice({ isActive = false, hideRing = false }) {
  const { ringColors } = useTheme().colors;
  return (
    <HabitMetricCard
      canAddMoreHabits
      hideRing={hideRing}
      metricState={{ colors: ringColors.default, isActive, metricValue: 4200, targetValue: 7000 }}
      metricType="step_count"
      onPress={press}
      selectedText="Chosen"
      unselectedText="Choose"
    />
  );
}

export const HabitConfigurationGallery = () => (
  <>
    <Sample name="a habit that the member has">
      <Editor currentValue={7000} recommendation={8000} />
    </Sample>
    <Sample name="beside three loops; without a place">
      <Editor recommendation={8000} />
      <Editor allowSecondaryHabits={false} recommendation={8000} />
    </Sample>
    <Sample name="to choose, with texts of its own; chosen, without a ring">
      <Choice />
      <Choice hideRing isActive />
    </Sample>
  </>
);
