/*
 * Makes a `TextView` that takes animated styles from Reanimated.
 */
import Animated from 'react-native-reanimated';

import { TextView } from '@/platform/TextView';

export const AnimatedTextView = Animated.createAnimatedComponent(TextView);
