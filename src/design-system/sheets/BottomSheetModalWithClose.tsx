/*
 * Fills the sheet with a close button, an image, a title, optional texts and up to two more
 * buttons. The ways out (backdrop, swipe, close button, dismiss button and, by default, the main
 * button) meet in `onClose`, which has to make the owner turn `visible` to false. With
 * `avoidKeyboard` the same content sits in a scroll view that follows the keyboard.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Keyboard, type ScrollView, View } from 'react-native';

import { CloseButton } from '@/design-system/buttons/CloseButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { LargeTitle } from '@/design-system/typography/LargeTitle';
import { Subhead } from '@/design-system/typography/Subhead';
import { TideraText } from '@/design-system/typography/TideraText';

import { BottomSheetModal } from './BottomSheetModal';

interface BottomSheetModalWithCloseProps {
  /** Names the buttons: "libre.closeButton". */
  modalId: string;
  visible: boolean;
  /**
   * Only asks for closing. As long as `visible` stays true, so does the sheet.
   */
  onClose: () => void;
  image?: ReactNode;
  title: string;
  subtitle?: string;
  body?: string;
  children?: ReactNode;
  /**
   * Without a text there is no main button, and `onCtaPress` is never called.
   */
  ctaButtonText?: string;
  /**
   * Blocks the main button alone; the sheet can still be closed in the other ways.
   */
  ctaDisabled?: boolean;
  onCtaPress?: () => void;
  /**
   * For a press whose outcome decides whether to close. The owner then has to close the sheet
   * itself.
   */
  keepOpenOnCtaPress?: boolean;
  dismissButtonText?: string;
  avoidKeyboard?: boolean;
}

/** A sheet with a title, a text and up to two buttons. */
export function BottomSheetModalWithClose({
  visible,
  onClose,
  avoidKeyboard = false,
  ...props
}: BottomSheetModalWithCloseProps) {
  // Keep `avoidKeyboard` constant while the sheet is shown: switching it puts a different
  // component in this place, so the content mounts anew and the state of its children is lost.
  const content = <Content {...props} onClose={onClose} />;
  return (
    <BottomSheetModal defaultPadding isVisible={visible} onBackdropPress={onClose} onSwipeComplete={onClose}>
      {avoidKeyboard ? <AboveKeyboard>{content}</AboveKeyboard> : content}
    </BottomSheetModal>
  );
}

/**
 * The dismiss button's look depends on the main one: grey beside it, tinted when it stands alone.
 */
function Content({
  modalId,
  onClose,
  image,
  title,
  subtitle,
  body,
  children,
  ctaButtonText,
  ctaDisabled,
  onCtaPress,
  keepOpenOnCtaPress = false,
  dismissButtonText,
}: Omit<BottomSheetModalWithCloseProps, 'avoidKeyboard' | 'visible'>) {
  const styles = createStyles(useTheme());
  // The action runs before the closing, so if it throws, the sheet stays open. A promise it
  // returns is not awaited: the sheet closes while that work still runs.
  const pressCta = () => {
    onCtaPress?.();
    if (!keepOpenOnCtaPress) onClose();
  };
  return (
    <>
      <View style={styles.closeContainer}>
        <CloseButton
          buttonId={`${modalId}.closeButton`}
          iconProps={{ size: 16 }}
          onPress={onClose}
          style={styles.closeButton}
        />
      </View>
      <View style={styles.container}>
        <View style={styles.imageContainer}>{image}</View>
        <View style={styles.titleContainer}>
          <LargeTitle accessibilityRole="header" allowFontScaling={false}>
            {title}
          </LargeTitle>
          {subtitle ? <Subhead style={styles.subtitle}>{subtitle}</Subhead> : null}
        </View>
        {body ? <TideraText style={styles.body}>{body}</TideraText> : null}
        {children}
        {ctaButtonText ? (
          <TideraButton
            buttonId={`${modalId}.ctaButton`}
            containerStyle={styles.buttonSpacing}
            disabled={ctaDisabled}
            onPress={pressCta}
            size="medium"
            title={ctaButtonText}
            type="filled"
          />
        ) : null}
        {dismissButtonText ? (
          <TideraButton
            buttonId={`${modalId}.dismissButton`}
            containerStyle={styles.buttonSpacing}
            onPress={onClose}
            size="medium"
            title={dismissButtonText}
            type={ctaButtonText ? 'grey' : 'tinted'}
          />
        ) : null}
      </View>
    </>
  );
}

/** Scrolls to its end when the keyboard comes, where the field and the buttons are. */
function AboveKeyboard({ children }: { children: ReactNode }) {
  const styles = createStyles(useTheme());
  const view = useRef<ScrollView>(null);
  // Held as state because the extra space at the bottom has to be rendered when the keyboard comes
  // and taken away when it goes.
  const [isKeyboardShown, setIsKeyboardShown] = useState(false);
  // Subscribes once on mount. The ref and the state setter stay the same between renders, so the
  // listeners never hold old values.
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => {
        setIsKeyboardShown(true);
        view.current?.scrollToEnd({ animated: true });
      }),
      Keyboard.addListener('keyboardDidHide', () => setIsKeyboardShown(false)),
    ];
    // Without this the listeners would outlive the sheet, and each new mount would add two more.
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  // With "handled", a tap on a button works while the keyboard is up; by default the first tap
  // would merely close the keyboard. When the keyboard is hidden the style is false, which React
  // Native ignores.
  return (
    <TideraScrollView
      contentContainerStyle={isKeyboardShown && styles.scrollContentWithKeyboard}
      keyboardShouldPersistTaps="handled"
      ref={view}
      showsVerticalScrollIndicator={false}>
      {children}
    </TideraScrollView>
  );
}

/**
 * The bottom padding of 280 gives the scroll view room to lift the last field and the buttons when
 * the keyboard is shown. The close button is a circle, its radius of 12 being half of 24, and the
 * icon of 16 leaves 4 on each side.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  container: { paddingHorizontal: 20 },
  closeContainer: { alignItems: 'flex-end' },
  closeButton: {
    alignItems: 'center',
    backgroundColor: colors.overlay,
    borderRadius: 12,
    height: 24,
    justifyContent: 'center',
    width: 24,
  },
  imageContainer: { marginBottom: 24 },
  titleContainer: { marginBottom: 24 },
  subtitle: { fontWeight: '400', marginTop: 8 },
  body: { lineHeight: 24, marginBottom: 16 },
  buttonSpacing: { marginTop: 16 },
  scrollContentWithKeyboard: { paddingBottom: 280 },
}));
