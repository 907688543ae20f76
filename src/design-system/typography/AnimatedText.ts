/*
 * Wraps `TextView` so that Reanimated can drive its styles.
 */
import Animated from 'react-native-reanimated';

import { TextView } from '@/platform/TextView';

export const AnimatedText = Animated.createAnimatedComponent(TextView);
