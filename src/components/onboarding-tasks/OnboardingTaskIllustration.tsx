/*
 * Looks up the built-in picture for a task type and draws it, scaled to fit, in a full-width box
 * of the given height.
 */
import { Image, type StyleProp, type ViewStyle, View } from 'react-native';

import type { OnboardingTaskType } from '@/data/gql/enums';

import { getTaskIllustration } from './taskIllustrations';

interface OnboardingTaskIllustrationProps {
  taskType: OnboardingTaskType;
  accessibilityLabel: string;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

export function OnboardingTaskIllustration({
  accessibilityLabel,
  height = 176,
  style,
  taskType,
}: OnboardingTaskIllustrationProps) {
  const picture = getTaskIllustration(taskType);
  // A type without a picture renders nothing at all, so no empty box of that height is left in the
  // layout.
  if (!picture) return null;
  return (
    <View style={[{ alignItems: 'center', height, width: '100%' }, style]}>
      <Image
        accessibilityLabel={accessibilityLabel}
        accessibilityRole="image"
        resizeMode="contain"
        source={picture}
        style={{ height, width: '100%' }}
      />
    </View>
  );
}
