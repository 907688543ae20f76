/*
 * Draws a multiline text field under a title and a helper text; the text itself belongs to the
 * owner. On focus it hands its outer view to useScrollOnKeyboardShow, so the title and helper text
 * are part of what is scrolled to. The return key ends the input instead of adding a line.
 */
import { type RefObject, useRef } from 'react';
import { type LayoutChangeEvent, type ScrollView, View } from 'react-native';

import { TideraTextInput } from '@/design-system/inputs/TideraTextInput';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Subhead } from '@/design-system/typography/Subhead';

import { useScrollOnKeyboardShow } from './useScrollOnKeyboardShow';

interface HealthProfileTextListFieldProps {
  title: string;
  helperText: string;
  placeholder: string;
  /**
   * The text as it was typed; it is not split at the commas here.
   */
  value: string;
  onChangeText: (text: string) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  /**
   * Without it the field still works, but gaining focus scrolls nothing.
   */
  scrollRef?: RefObject<ScrollView | null>;
}

/** A field for a list that the member writes, with commas between the entries. */
export function HealthProfileTextListField({
  title,
  helperText,
  onLayout,
  scrollRef,
  ...field
}: HealthProfileTextListFieldProps) {
  const styles = createStyles(useTheme());
  const view = useRef<View>(null);
  const keepInView = useScrollOnKeyboardShow(scrollRef);
  return (
    <View onLayout={onLayout} ref={view} style={styles.field}>
      <Subhead color="primary">{title}</Subhead>
      <Body color="secondary">{helperText}</Body>
      <TideraTextInput
        {...field}
        accessibilityLabel={title}
        inputId={`healthProfileTextInput.${title}`}
        multiline
        numberOfLines={4}
        onFocus={() => keepInView(view.current)}
        returnKeyType="done"
        submitBehavior="blurAndSubmit"
        textStyle={styles.text}
      />
    </View>
  );
}

/**
 * The height is fixed: four lines of 22 take 88 of the 112, which leaves 24 for the vertical
 * padding.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  field: { gap: spacing.xs, marginBottom: spacing.l },
  text: {
    borderRadius: 20,
    fontWeight: '400',
    height: 112,
    lineHeight: 22,
    marginTop: spacing.xs,
    paddingVertical: spacing.sm,
    textAlignVertical: 'top',
  },
}));
