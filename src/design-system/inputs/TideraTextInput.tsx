/*
 * Wraps BaseTideraTextInput with focus colours, an error outline and a button that reveals a
 * secret. Focus, blur and layout events each update local state first and are then passed to the
 * caller's handler. The text itself is not kept here: value and onChangeText travel through the
 * remaining props. Whether the field is secret at all comes from secureTextEntry, and isHidden
 * only decides whether the secret shows at the moment.
 */
import { useState } from 'react';
import type { FocusEvent, LayoutChangeEvent, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import type { TextFieldProps } from '@/platform/TextField';

import { BaseTideraTextInput } from './BaseTideraTextInput';

const HEIGHT = 54;
/**
 * Content types that are secret by default. The default applies only where secureTextEntry is
 * undefined, so an explicit false keeps even a 'password' field readable and without a button.
 */
const SECRETS = ['password', 'newPassword'];

interface TideraTextInputProps extends Omit<TextFieldProps, 'style'> {
  inputId?: string;
  hasError?: boolean;
  /** Styles the view that holds the field. */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The text field of forms. It hides a password until the member asks to see it. */
export function TideraTextInput({
  inputId,
  hasError = false,
  style,
  textStyle,
  textContentType,
  secureTextEntry = SECRETS.includes(textContentType ?? ''),
  onBlur,
  onFocus,
  onLayout,
  ...props
}: TideraTextInputProps) {
  const theme = useTheme();
  const { colors, dark } = theme;
  const styles = createStyles(theme);
  const [isFocused, setIsFocused] = useState(false);
  const [isHidden, setIsHidden] = useState(true);
  // Where the field lies inside its holder. The error outline takes its left and width from here,
  // so it still fits when the holder's style adds padding at the sides.
  const [place, setPlace] = useState({ left: 0, width: 0 });

  const measure = (event: LayoutChangeEvent) => {
    const { x: left, width } = event.nativeEvent.layout;
    // Returning the last object for an unchanged place lets React skip the render that a new,
    // equal object would cause.
    setPlace((last) => (last.left === left && last.width === width ? last : { left, width }));
    onLayout?.(event);
  };
  const focus = (event: FocusEvent) => {
    setIsFocused(true);
    onFocus?.(event);
  };
  const blur = (event: FocusEvent) => {
    setIsFocused(false);
    onBlur?.(event);
  };
  const hintColor = isFocused ? colors.text.secondary : colors.text.tertiary;

  // The remaining props are spread in the middle: they can replace the keyboard look, hint colours
  // and testID above them, but not what follows. An inputId of 'gallery.password' gives the button
  // the id 'gallery.password.secureTextVisibilityButton'; without an inputId it gets none.
  return (
    <View style={style}>
      <BaseTideraTextInput
        keyboardAppearance={dark ? 'dark' : 'light'}
        placeholderTextColor={hintColor}
        selectionColor={hintColor}
        testID={inputId}
        underlineColorAndroid="transparent"
        {...props}
        onBlur={blur}
        onFocus={focus}
        onLayout={measure}
        secureTextEntry={secureTextEntry && isHidden}
        style={[styles.input, isFocused ? styles.inputFocused : styles.inputUnfocused, textStyle]}
        textContentType={textContentType}
      />
      {hasError && <View pointerEvents="none" style={[styles.inputErrorOutline, place]} />}
      {secureTextEntry && (
        <OpacityButton
          accessibilityLabel={isHidden ? 'Show password' : 'Hide password'}
          buttonId={inputId && `${inputId}.secureTextVisibilityButton`}
          containerStyle={styles.secureTextVisibilityButton}
          onPress={() => setIsHidden(!isHidden)}>
          <TideraIcon
            color="primary"
            name={isHidden ? 'visibility' : 'visibility-off'}
            style={styles.secureTextVisibilityIcon}
          />
        </OpacityButton>
      )}
    </View>
  );
}

/**
 * Field and button share HEIGHT, which centres the icon on the text line, and half of it, 27,
 * rounds the ends fully. The error outline repeats that radius to cover the field's own border.
 */
const createStyles = stylesFromTheme(({ colors, dark }) => ({
  input: {
    alignItems: 'center',
    alignSelf: 'stretch',
    borderRadius: HEIGHT / 2,
    fontSize: 18,
    fontWeight: '600',
    height: HEIGHT,
    paddingHorizontal: 20,
    paddingVertical: 0,
    textAlignVertical: 'center',
  },
  inputFocused: {
    backgroundColor: dark ? colors.background.tertiary : colors.background.secondary,
    borderColor: dark ? colors.text.primary : colors.text.interactive,
    borderWidth: dark ? 1 : 2,
    color: colors.text.primary,
  },
  inputUnfocused: {
    backgroundColor: dark ? colors.transparent : colors.background.secondary,
    borderColor: dark ? colors.text.primary : colors.glassDivider,
    borderWidth: 1,
    color: colors.text.secondary,
  },
  inputErrorOutline: {
    borderColor: colors.text.negative,
    borderRadius: HEIGHT / 2,
    borderWidth: 3,
    bottom: 0,
    position: 'absolute',
    top: 0,
  },
  secureTextVisibilityButton: { height: HEIGHT, justifyContent: 'center', position: 'absolute', right: 0 },
  secureTextVisibilityIcon: { paddingLeft: 12, paddingRight: 20 },
}));
