import { View } from 'react-native';

import { Sample } from '@/design-system/gallery/Sample';

import { HabitConfigurationContent } from './HabitConfigurationContent';
import type { HabitConfigurationOperations } from './HabitConfigurationOperations';

const press = () => {};
const PAGE = { height: 620 };
const LOOPS = { total_protein: 120, total_fiber: 30, step_count: 7000 };
const OPERATIONS = { configurations: LOOPS, onRemove: press, onSave: press };

const Editor = (operations: Partial<HabitConfigurationOperations>) => (
  <View style={PAGE}>
    <HabitConfigurationContent
      metricType="step_count"
      onNavigateBack={press}
      operations={{ ...OPERATIONS, ...operations }}
    />
  </View>
);

export const HabitConfigurationGallery = () => (
  <>
    <Sample name="a habit that the member has">
      <Editor currentValue={7000} recommendation={8000} />
    </Sample>
    <Sample name="beside three loops; without a place">
      <Editor recommendation={8000} />
      <Editor allowSecondaryHabits={false} recommendation={8000} />
    </Sample>
  </>
);
