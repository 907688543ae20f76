/*
 * Shows the meal's title field beside its photo slot, with the title notes below. The store holds
 * the title: each edit goes through updateLogTitle and comes back as the field's value, so there
 * is no local copy to keep in step. The photo slot reads its image from the store too and opens
 * the camera on behalf of the review.
 */
import { memo } from 'react';
import { Keyboard, type StyleProp, View, type ViewStyle } from 'react-native';

import { LogPhotoSlot } from '@/components/camera/LogPhotoSlot';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { IconOpacityButton } from '@/design-system/buttons/IconOpacityButton';
import { BaseTideraTextInput } from '@/design-system/inputs/BaseTideraTextInput';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { joinLines } from '@/lib/stringUtils';

import { TitleNotes } from './TitleNotes';

/** Names the meal and gives it a photo. */
export const LogTitleAndImage = memo(function LogTitleAndImage({ style }: { style?: StyleProp<ViewStyle> }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // A title that is not set becomes an empty string, which keeps the input controlled and makes
  // hasTitle false.
  const title = useLoggingWithMacrosState((state) => state.logTitle) ?? '';
  // The slot receives both an image key and the uri of a selected image, either of which may be
  // absent. LogPhotoSlot decides between them.
  const imageKey = useLoggingWithMacrosState((state) => state.logImageKey);
  const photoUri = useLoggingWithMacrosState((state) => state.selectedLogImage?.uri);
  const updateLogTitle = useLoggingWithMacrosState((state) => state.updateLogTitle);
  const showCamera = useLoggingWithMacrosState((state) => state.showCamera);
  const removeLogImage = useLoggingWithMacrosState((state) => state.removeLogImage);
  // There is no trimming here, so a title of one space counts as a title and shows the clear
  // button.
  const hasTitle = title !== '';
  return (
    <View style={style}>
      <View style={styles.row}>
        <View style={styles.field}>
          <BaseTideraTextInput
            accessibilityLabel="Meal title"
            autoCapitalize="none"
            clearButtonMode="never"
            id="LogReview.LogTitle"
            keyboardAppearance="dark"
            maxFontSizeMultiplier={1.2}
            multiline
            // The platform would start a new line.
            onChangeText={(text) => updateLogTitle(joinLines(text))}
            onKeyPress={({ nativeEvent }) => {
              // The field is multiline so that a long title can wrap, and Enter therefore has to
              // close the keyboard explicitly.
              if (nativeEvent.key === 'Enter') Keyboard.dismiss();
            }}
            placeholder="Add a meal title (optional)"
            placeholderTextColor={theme.colors.text.tertiary}
            returnKeyType="done"
            style={[styles.input, hasTitle && styles.inputWithClearButton]}
            submitBehavior="blurAndSubmit"
            value={title}
          />
          <IconOpacityButton
            accessibilityElementsHidden={!hasTitle}
            accessibilityLabel="Clear title"
            aria-hidden={!hasTitle}
            buttonId="LogTitleAndImage.ClearTitleButton"
            containerStyle={[styles.clearReach, !hasTitle && styles.hidden]}
            disabled={!hasTitle}
            iconProps={{ size: 16, style: styles.clearIcon }}
            name="clear"
            onPress={() => {
              // The clear button stays mounted without a title. Opacity, the disabled state and
              // the accessibility flags all depend on hasTitle and have to change together, or an
              // unseen button could still be pressed or read aloud.
              updateLogTitle('');
              Keyboard.dismiss();
            }}
            style={styles.clear}
          />
        </View>
        <LogPhotoSlot
          imageKey={imageKey}
          onPressAddImage={() => showCamera('logReview')}
          onPressRemoveImage={removeLogImage}
          photoUri={photoUri}
        />
      </View>
      <TitleNotes />
    </View>
  );
});

/**
 * The clear button is 22 wide with 11 of padding on each side, which gives a touch area of 22 + 2
 * × 11 = 44. It lies over the input, so inputWithClearButton keeps 40 free on the right and the
 * text does not run under the icon.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.m },
  field: { flex: 1, justifyContent: 'center' },
  input: {
    backgroundColor: colors.background.glass,
    borderColor: colors.glassDivider,
    borderRadius: borderRadii.mdxl,
    borderWidth: 1,
    color: colors.text.primary,
    minHeight: 55,
    paddingHorizontal: spacing.sm,
    paddingVertical: 15,
  },
  inputWithClearButton: { paddingRight: 40 },
  clearReach: { padding: 11, position: 'absolute', right: 0 },
  clear: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    borderRadius: 11,
    height: 22,
    justifyContent: 'center',
    width: 22,
  },
  clearIcon: { color: colors.text.primary + HexOpacity.percent60 },
  hidden: { opacity: 0 },
}));
