/*
 * Edits one text in a bottom sheet and hands it back trimmed. The typed text is local state,
 * seeded from the text prop whenever the sheet opens or closes. Saving does not close the sheet;
 * that is up to the caller, who controls isVisible.
 */
import { useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraTextInput } from '@/design-system/inputs/TideraTextInput';
import { BottomSheetModal } from '@/design-system/sheets/BottomSheetModal';
import { useModalContentKeyboardAwareBottomInset } from '@/design-system/sheets/useModalContentKeyboardAwareBottomInset';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Title3 } from '@/design-system/typography/Title3';

interface TreatmentTextSheetProps {
  isVisible: boolean;
  title: string;
  message: string;
  /** What the field begins with. What was typed and not saved is gone when the sheet opens again. */
  text: string;
  placeholder: string;
  inputId: string;
  buttonId: string;
  autoCapitalize: 'none' | 'words';
  onClose: () => void;
  /** Gets the text without the space around it. */
  onSave: (text: string) => void;
}

/** A sheet with one field about the treatment. */
export function TreatmentTextSheet({
  isVisible,
  title,
  message,
  text,
  placeholder,
  inputId,
  buttonId,
  autoCapitalize,
  onClose,
  onSave,
}: TreatmentTextSheetProps) {
  const styles = createStyles(useTheme());
  const aboveKeyboard = useModalContentKeyboardAwareBottomInset({ isVisible });
  const [entered, setEntered] = useState(text);
  // The props of the last render that was taken in, kept to notice when the sheet opens or closes
  // or gets another text.
  const [seed, setSeed] = useState({ isVisible, text });
  // State is set during the render, not in an effect, so React renders again before it shows the
  // old text. Storing the new seed makes this condition false the next time, which ends the loop.
  if (isVisible !== seed.isVisible || text !== seed.text) {
    setSeed({ isVisible, text });
    // Here seed still has the values from before. If the text goes from "A" to "C" while the sheet
    // stays open and the member has typed "B", both checks are false and "B" stays. On opening or
    // closing, one of them is true and the field takes the prop.
    if (!isVisible || !seed.isVisible) setEntered(text);
  }
  // Serves the button and the keyboard's done key alike. A field with only spaces gives an empty
  // string, which is passed on too.
  const save = () => onSave(entered.trim());
  return (
    <BottomSheetModal
      defaultPadding
      isVisible={isVisible}
      onBackdropPress={onClose}
      onSwipeComplete={onClose}
      showTopSwipeBar>
      <Animated.View style={aboveKeyboard}>
        <View style={styles.content}>
          <View style={styles.texts}>
            <Title3 accessibilityRole="header">{title}</Title3>
            <Footnote color="secondary">{message}</Footnote>
          </View>
          <TideraTextInput
            accessibilityLabel={title}
            autoCapitalize={autoCapitalize}
            inputId={inputId}
            onChangeText={setEntered}
            onSubmitEditing={save}
            placeholder={placeholder}
            returnKeyType="done"
            value={entered}
          />
          <TideraButton buttonId={buttonId} onPress={save} title="Save" />
        </View>
      </Animated.View>
    </BottomSheetModal>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { gap: spacing.m },
  texts: { gap: spacing.xs },
}));
