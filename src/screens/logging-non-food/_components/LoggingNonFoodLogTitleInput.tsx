/*
 * Draws the card in which the member names the log and adds a photo. The title is a controlled
 * input: each change goes to the shared `updateTitle` action and returns as the `title` prop. The
 * photo slot works in the same way, with one action that opens the camera and one that removes the
 * picture.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { LogPhotoSlot } from '@/components/camera/LogPhotoSlot';
import { Layout } from '@/constants/Layout';
import { BaseTideraTextInput } from '@/design-system/inputs/BaseTideraTextInput';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { useLoggingNonFoodActions } from '../_data/LoggingNonFoodFormProvider';

/**
 * Placeholders by log type. The record is partial, so a lookup can give undefined, and a type not
 * listed here falls back to the example about feeling tired or stressed.
 */
const EXAMPLES: Partial<Record<string, string>> = {
  EXERCISE: 'HIIT, yoga, running, etc.',
  LIFESTYLE: 'Cold plunge, sauna, etc.',
};

interface LoggingNonFoodLogTitleInputProps {
  /**
   * Key of a stored photo, from the saved log or a chosen suggestion. It is null when there is
   * none.
   */
  imageKey: string | null;
  /**
   * Where a photo picked in this form lies. It is undefined until one is picked, and both this and
   * the key go to the slot.
   */
  photoUri?: string;
  title: string;
  type: string;
}

/** Says what the log is about, in words and with a photo. */
export const LoggingNonFoodLogTitleInput = memo(function LoggingNonFoodLogTitleInput({
  imageKey,
  photoUri,
  title,
  type,
}: LoggingNonFoodLogTitleInputProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { displayCameraView, removePicture, updateTitle } = useLoggingNonFoodActions();
  // The input takes the focus on opening, so the member can type at once. The placeholder follows
  // the type, so changing the tab while the title is empty changes the example.
  return (
    <View style={styles.card}>
      <BaseTideraTextInput
        accessibilityLabel="Title"
        autoFocus
        clearButtonMode="while-editing"
        keyboardAppearance={theme.dark ? 'dark' : 'light'}
        maxFontSizeMultiplier={1.2}
        multiline
        onChangeText={updateTitle}
        placeholder={EXAMPLES[type] ?? 'Feeling tired, stressed, etc.'}
        placeholderTextColor={theme.colors.text.tertiary}
        returnKeyType="next"
        spellCheck
        style={styles.input}
        value={title}
      />
      <LogPhotoSlot
        imageKey={imageKey}
        onPressAddImage={displayCameraView}
        onPressRemoveImage={removePicture}
        photoUri={photoUri}
        savedPhotoOpens={false}
      />
    </View>
  );
});

/**
 * The input takes the width that the photo slot leaves. It starts at a height of 55 and grows with
 * its lines up to 120, after which the text scrolls inside it and the suggestions below keep their
 * room.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  card: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    borderColor: colors.glassDivider,
    borderRadius: borderRadii.lg,
    borderWidth: 1,
    flexDirection: 'row',
    gap: spacing.sm,
    marginHorizontal: Layout.padding.screenHorizontal,
    marginVertical: spacing.s,
    padding: spacing.sm,
  },
  input: {
    color: colors.text.primary,
    flex: 1,
    maxHeight: 120,
    minHeight: 55,
    paddingHorizontal: spacing.xs,
    paddingVertical: 16,
  },
}));
