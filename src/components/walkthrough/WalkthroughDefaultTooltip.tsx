/*
 * Draws the text of a step in a box that zooms in, above a row of buttons to skip, go back or go
 * on. It keeps no state: the place in the tour and the callbacks come from tooltipcntx, and the
 * sizes, colours and button texts from tooltipopts.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';

import { PressArea } from '@/platform/PressArea';

import type { TooltipProps } from './WalkthroughStepOptions';

interface CustomButtonProps {
  callback: () => void;
  text: string;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * The styles passed in come after the shared ones and win over them: the skip label turns grey but
 * keeps the font size of 12.
 */
const CustomButton = ({ buttonStyle, callback, text, textStyle }: CustomButtonProps) => (
  <PressArea accessibilityRole="button" onPress={callback}>
    <View style={[styles.button, buttonStyle]}>
      <Text style={[styles.label, textStyle]}>{text}</Text>
    </View>
  </PressArea>
);

/** The tooltip of steps that bring none of their own. */
export function WalkthroughDefaultTooltip({
  content,
  duration,
  tooltip,
  tooltipcntx,
  tooltipopts,
}: TooltipProps) {
  const { backgroundColor, borderRadius, fontSize, height, text, width } = tooltipopts;
  // The current step counts from 1. Step 1 of 3 has no button to go back, and step 3 reads
  // text.finish but still calls onNext, so ending the tour there is up to that callback.
  const { current, onNext, onPrev, onSkip, steps } = tooltipcntx;
  // The text is cut off after as many lines as the height holds: a height of 110 allows 5. The
  // divisor of 20 is the lineHeight of styles.text and has to change with it.
  return (
    <Animated.View
      entering={ZoomIn.duration(duration)}
      style={[styles.box, tooltip, { backgroundColor, borderRadius, height, width }]}>
      <View style={styles.content}>
        <Text numberOfLines={Math.floor(height / 20)} style={[styles.text, { fontSize }]}>
          {content}
        </Text>
      </View>
      <View style={styles.row}>
        <CustomButton callback={onSkip} text={text.skip} textStyle={styles.skip} />
        <View style={styles.row}>
          {current > 1 && <CustomButton callback={onPrev} text={text.previous} />}
          <CustomButton
            buttonStyle={styles.next}
            callback={onNext}
            text={current < steps ? text.next : text.finish}
            textStyle={styles.nextLabel}
          />
        </View>
      </View>
    </Animated.View>
  );
}

/**
 * The flex of content takes the height left over by the buttons, which keeps their row at the
 * lower edge of the box.
 */
const styles = StyleSheet.create({
  box: { padding: 10, position: 'absolute' },
  content: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  text: { lineHeight: 20, textAlign: 'center' },
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  button: { padding: 5 },
  label: { color: '#27AE60', fontSize: 12 },
  skip: { color: '#7F8C8D' },
  next: { backgroundColor: '#27AE60', borderRadius: 5 },
  nextLabel: { color: 'white', fontWeight: 'bold' },
});
