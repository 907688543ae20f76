/*
 * Shows toasts in two ways. The first sample draws the component directly, so those toasts have no
 * timer and stay; their close buttons empty the store but leave the samples standing. The second
 * goes through `Toast.show` and needs a mounted host to draw anything.
 */
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { Sample } from '@/design-system/gallery/Sample';

import { TideraToastComponent } from './TideraToastComponent';
import { Toast } from './Toast';

/**
 * Long enough to show both free wrapping and the cut made by a limit on lines.
 */
const LONG =
  'The meal could not be saved because the phone is offline. It is kept here and sent as soon as you are back.';

/**
 * The two buttons share one slot: pressing the second while a toast is up replaces it, here at the
 * other edge.
 */
export const ToastGallery = () => (
  <>
    <Sample name="default, with a second line, error, a long one, cut short" style={{ marginHorizontal: -4 }}>
      <TideraToastComponent text1="Meal saved" />
      <TideraToastComponent
        onPress={() => {}}
        text1="Log successfully removed."
        text2="Press to bring it back"
      />
      <TideraToastComponent
        text1="The meal was not saved"
        text2="Check your connection and try again"
        type="error"
      />
      <TideraToastComponent text1={LONG} type="error" />
      <TideraToastComponent text1={LONG} text1NumberOfLines={1} text2={LONG} text2NumberOfLines={2} />
    </Sample>
    <Sample name="shown by the host" row>
      <TideraButton
        buttonId="gallery.toast"
        onPress={() => Toast.show({ text1: 'Meal saved' })}
        size="small"
        title="Show one"
      />
      <TideraButton
        buttonId="gallery.errorToast"
        onPress={() => Toast.show({ type: 'error', text1: 'The meal was not saved', position: 'top' })}
        size="small"
        title="Show an error at the top"
        type="negative"
      />
    </Sample>
  </>
);
