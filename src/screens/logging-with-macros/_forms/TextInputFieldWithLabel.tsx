/*
 * Frames any input of a form with its label, an optional "Required" mark and an error line. It
 * checks nothing itself: the caller hands over the finished input and the message, and the message
 * is drawn only when it is not empty.
 */
import { memo, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Eyebrow } from '@/design-system/typography/Eyebrow';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';

interface TextInputFieldWithLabelProps {
  label: string;
  /**
   * As the component is memoized, it skips a render only if this element, too, is the same one as
   * before.
   */
  inputField: ReactNode;
  errorMessage?: string;
  /** Draws the label larger. */
  isKeyItem?: boolean;
  /**
   * Draws the mark only. Whether an empty value is refused depends on the field's rule, so the two
   * have to agree.
   */
  isRequired?: boolean;
  /** How many steps it is moved to the right, as a part of what stands above it. */
  insetMultiple?: number;
  style?: StyleProp<ViewStyle>;
}

/** A field of a form with its name above it, and below it what is wrong. */
export const TextInputFieldWithLabel = memo(function TextInputFieldWithLabel({
  label,
  inputField,
  errorMessage,
  isKeyItem = false,
  isRequired = false,
  insetMultiple = 0,
  style,
}: TextInputFieldWithLabelProps) {
  // Each step of insetMultiple adds one spacing.m on the left, so 2 gives twice that. The caller's
  // style comes last and can override it.
  const theme = useTheme();
  const styles = createStyles(theme);
  return (
    <View style={[styles.field, { marginLeft: insetMultiple * theme.spacing.m }, style]}>
      <View style={styles.labels}>
        {isKeyItem ? (
          <Headline fontWeight="600" style={styles.label}>
            {label}
          </Headline>
        ) : (
          <Footnote style={styles.label}>{label}</Footnote>
        )}
        {isRequired && <Eyebrow color="tertiary">Required</Eyebrow>}
      </View>
      {inputField}
      {!!errorMessage && (
        <Caption1 accessibilityLiveRegion="polite" color="negative" style={styles.error}>
          {errorMessage}
        </Caption1>
      )}
    </View>
  );
});

/**
 * The label may shrink, so that a long one leaves room for "Required" beside it.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  field: { marginBottom: spacing.m },
  labels: {
    alignItems: 'baseline',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginBottom: 4,
    marginHorizontal: 10,
  },
  label: { flexShrink: 1 },
  error: { marginLeft: 10, marginTop: 4 },
}));
