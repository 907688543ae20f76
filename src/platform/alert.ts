import {
  Alert,
  type AlertButton,
  type AlertOptions,
  Platform,
  type TurboModule,
  TurboModuleRegistry,
} from 'react-native';

export type { AlertButton, AlertOptions };

/** Android's own windows. Those with buttons hold three at the most, those with a list any number. */
interface AndroidDialogs extends TurboModule {
  getConstants(): { buttonClicked: string };
  showAlert(
    window: { title: string; items: string[]; cancelable: boolean },
    onError: (message: string) => void,
    onAction: (action: string, item?: number) => void,
  ): void;
}
const MOST_ANDROID_BUTTONS = 3;

function showList(
  title: string,
  buttons: AlertButton[],
  { cancelable = false, onDismiss }: AlertOptions,
): void {
  const dialogs = TurboModuleRegistry.getEnforcing<AndroidDialogs>('DialogManagerAndroid');
  const { buttonClicked } = dialogs.getConstants();
  dialogs.showAlert(
    { title, items: buttons.map(({ text = '' }) => text), cancelable },
    (problem) => console.warn(problem),
    (action, item = -1) => (action === buttonClicked ? buttons[item]?.onPress?.() : onDismiss?.()),
  );
}

/** Asks the member something in the system's own window. Without buttons it has an "OK". */
export function alert(
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
): void {
  if (Platform.OS === 'android' && buttons && buttons.length > MOST_ANDROID_BUTTONS)
    showList([title, message].filter(Boolean).join('\n'), buttons, options ?? {});
  else Alert.alert(title, message, buttons, options);
}
