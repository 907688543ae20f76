/*
 * A table of sample toasts becomes a column of buttons, and two switches above it set how the next
 * toast behaves. Each press goes through show, which joins the sample with the present switch
 * settings and passes the result to Toast.show. A further button hides the toast, and the last one
 * opens a sheet and asks for a toast in the same press. The open state of the sheet lives here,
 * apart from the toast settings.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { Switch } from '@/design-system/inputs/Switch';
import { MessageView } from '@/design-system/layout/MessageView';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { SeparatorWithoutMargin } from '@/design-system/layout/SeparatorWithoutMargin';
import { BottomSheetModal } from '@/design-system/sheets/BottomSheetModal';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { Title } from '@/design-system/typography/older/Title';
import { alert } from '@/platform/alert';

/**
 * Taken from the signature of Toast.show, so the samples below stop compiling if its options
 * change.
 */
type ToastOptions = Parameters<typeof Toast.show>[0];

const OVER_A_MODAL =
  'This modal will show, and the toast will still show over top! This is because BottomSheetModal also has a Toast ' +
  'instance within its Modal component, and the lib knows when to show a toast in a modal instance instead of the ' +
  'main app instance in ToastContainer. 🙌';

/**
 * The id ends up in the button's buttonId and is also the React key, so it has to be unique. A
 * sample leaves out autoHide and position, because show sets both.
 */
const EXAMPLES: { id: string; title: string; toast: ToastOptions }[] = [
  {
    id: 'show1LineToast',
    title: 'Show 1-line toast message',
    toast: { text1: 'This toast has one line.' },
  },
  {
    id: 'showToastAfterDelay',
    title: 'Show toast message after 1s delay',
    toast: { delay: 1000, text1: 'This toast waited 1 second to show.' },
  },
  {
    id: 'showToastWithSubtitle',
    title: 'Show toast message with subtitle',
    toast: {
      text1: 'Toasts can have both a title and subtitle. This is the title.',
      text2:
        'This is the subtitle. Something like "Tap to go to your profile" could indicate what tapping on the toast ' +
        'would do.',
    },
  },
  {
    id: 'showToastWithOnPress',
    title: 'Show toast message with an onPress',
    toast: {
      text1: 'This toast has an on press action.',
      text2: 'Tap to show an alert.',
      // This is the alert imported from the platform folder, which shadows the global function of
      // the same name.
      onPress: () => alert('Whoa'),
    },
  },
  {
    id: 'showErrorToast',
    title: 'Show an error toast message',
    toast: {
      type: 'error',
      text1: 'Something had an error. 😱',
      text2: 'Tap to retry.',
      onPress: () => alert("Pretend like I'm retrying"),
    },
  },
];

/** Every kind of toast. */
export function ToastMessagesDemo() {
  useNewScreenHeaderStyle('Toast Messages Demo');
  const styles = createStyles(useTheme());
  const [autoHide, setAutoHide] = useState(true);
  const [isAtTop, setIsAtTop] = useState(false);
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  // The settings come after the spread and so win over anything a sample might carry. With both
  // switches as they start, the one-line sample goes out as text1 plus autoHide true and position
  // 'bottom'. The switches are read at the time of the press, so a later change affects only the
  // next toast.
  const show = (toast: ToastOptions) =>
    Toast.show({ ...toast, autoHide, position: isAtTop ? 'top' : 'bottom' });
  // Both ways of closing the sheet come here. The sheet follows isSheetOpen, so the flag has to
  // return to false, or the next press would set true over true and change nothing.
  const closeSheet = () => setIsSheetOpen(false);

  // A plain function that returns elements, called as setting(...) and not used as a tag. As a
  // component declared in here it would be a new type on every render, and its Switch would be
  // mounted again each time.
  const setting = (label: string, value: boolean, onValueChange: (value: boolean) => void) => (
    <View style={styles.setting}>
      <Title style={styles.label}>{label}</Title>
      <Switch accessibilityLabel={label} onValueChange={onValueChange} value={value} />
    </View>
  );
  // Only the boolean autoHide is passed on; the 3.5 seconds appear in the label and nowhere in the
  // options.
  return (
    <ScrollingScreenContainer defaultPadding>
      <View style={styles.page}>
        {setting('Automatically hide after 3.5 seconds', autoHide, setAutoHide)}
        {setting('Show at top of screen', isAtTop, setIsAtTop)}
        <SeparatorWithoutMargin />
        {EXAMPLES.map(({ id, title, toast }) => (
          <TideraButton
            buttonId={`ToastMessagesDemo.${id}`}
            key={id}
            onPress={() => show(toast)}
            size="medium"
            title={title}
          />
        ))}
        <TideraButton
          buttonId="ToastMessagesDemo.hideToast"
          onPress={Toast.hide}
          size="medium"
          title="Hide toast message"
        />
        <MessageView message="Note: The below demo does not currently work due to a bug in the lib, which has been reported." />
        <TideraButton
          buttonId="ToastMessagesDemo.showToastOverModal"
          onPress={() => {
            setIsSheetOpen(true);
            // The sheet is asked to open at once and the toast carries a delay of 1000, which puts
            // a second between the two requests. The switch settings apply to this toast as well.
            show({
              delay: 1000,
              text1: 'I am Mr. Toast 🍞, showing over a Modal in my own instance.',
            });
          }}
          size="medium"
          title="Show a toast message over a modal"
        />
      </View>
      <BottomSheetModal
        defaultPadding
        isVisible={isSheetOpen}
        onBackdropPress={closeSheet}
        onSwipeComplete={closeSheet}>
        <MessageView message={OVER_A_MODAL} />
      </BottomSheetModal>
    </ScrollingScreenContainer>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  page: { gap: spacing.m },
  setting: { alignItems: 'center', flexDirection: 'row', gap: spacing.m },
  label: { flex: 1 },
}));
