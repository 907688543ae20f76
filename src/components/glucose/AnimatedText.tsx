import { useState } from 'react';
import Animated, { type SharedValue, useAnimatedProps, useAnimatedStyle } from 'react-native-reanimated';

import { BaseTideraTextInput } from '@/design-system/inputs/BaseTideraTextInput';
import { useTheme } from '@/design-system/theme/useTheme';
import { fitText } from '@/platform/fitText';
import type { TextFieldProps } from '@/platform/TextField';

/** An input takes its text from the animation thread, which a text view does not. */
const AnimatedInput = Animated.createAnimatedComponent((props: TextFieldProps & { text?: string }) => (
  <BaseTideraTextInput {...props} />
));

interface AnimatedTextProps extends Omit<TextFieldProps, 'defaultValue' | 'editable' | 'ref' | 'value'> {
  text: SharedValue<string>;
  color?: SharedValue<string>;
}

/** A text that changes with an animation, frame by frame and without a render. */
export function AnimatedText({ text, color, style, ...props }: AnimatedTextProps) {
  const { colors } = useTheme();
  const [firstText] = useState(() => text.get());
  const animatedProps = useAnimatedProps(() => ({ text: text.get() }));
  const animatedColor = useAnimatedStyle(() => (color ? { color: color.get() } : {}));
  return (
    <AnimatedInput
      {...props}
      animatedProps={animatedProps}
      defaultValue={firstText}
      editable={false}
      style={[fitText, { color: colors.white }, style, animatedColor]}
      underlineColorAndroid="transparent"
    />
  );
}
