/*
 * Draws the box of a tour step: its text, and below it a bar of buttons that depend on where the
 * step stands in the tour. It holds no state, so moving on or stopping is up to the callbacks it
 * is given.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';

import type { Labels } from '@/components/walkthrough/WalkthroughStepOptions';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { Separated } from '@/design-system/layout/Separated';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';

interface ToolTipProps {
  content: ReactNode;
  /** An empty one takes its button away. */
  labels: Labels<string>;
  isFirstStep: boolean;
  isLastStep: boolean;
  onNext: () => void;
  onPrevious: () => void;
  onStop: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Works out the buttons from the place of the step. With all labels filled, the first of three
 * steps has skip and next, the second skip, previous and next, the third previous and finish. A
 * tour of one step is both first and last and keeps finish alone. Skip and finish both run onStop.
 */
function getActions({ isFirstStep, isLastStep, labels, onNext, onPrevious, onStop }: ToolTipProps) {
  const all = [
    !isLastStep && { id: 'skip', label: labels.skip, run: onStop },
    !isFirstStep && { id: 'previous', label: labels.previous, run: onPrevious },
    isLastStep
      ? { id: 'finish', label: labels.finish, run: onStop }
      : { id: 'next', label: labels.next, run: onNext },
  ];
  // The first filter removes the false left by conditions that did not hold; the second could not
  // read a label from those.
  return all.filter((action) => action !== false).filter(({ label }) => label);
}

/** What a tour says of the part of the screen on which it shines. Without words there is no box. */
export function ToolTip(props: ToolTipProps) {
  const styles = createStyles(useTheme());
  const actions = getActions(props);
  // This comes after useTheme, because a hook must run on every render, also on one that draws
  // nothing.
  if (!props.content) return null;
  return (
    <Animated.View entering={ZoomIn.duration(250)} style={[styles.box, props.style]}>
      <TideraText style={styles.text}>{props.content}</TideraText>
      <View style={styles.bar}>
        <Separated vertical>
          {actions.map(({ id, label, run }) => (
            <OpacityButton buttonId={`tour.${id}`} key={id} onPress={run} style={styles.button}>
              <TideraText color="interactive">{label}</TideraText>
            </OpacityButton>
          ))}
        </Separated>
      </View>
    </Animated.View>
  );
}

/**
 * The box is placed absolutely and has no position or background of its own; these come with the
 * style prop, which is applied last and so wins.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  box: {
    alignItems: 'center',
    paddingBottom: 16,
    paddingHorizontal: spacing.m,
    paddingTop: 24,
    position: 'absolute',
  },
  text: { textAlign: 'center' },
  bar: { flexDirection: 'row', gap: 4, justifyContent: 'flex-end', marginTop: 10, width: '100%' },
  button: { padding: 4 },
}));
