import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';

export interface DatePickerOptions {
  value: Date;
  mode?: 'date' | 'time';
  minimumDate?: Date;
  maximumDate?: Date;
  onConfirm: (date: Date) => void;
  onCancel?: () => void;
}

/** Asks for a day or a time in the phone's own window. */
export function pickDate({ onConfirm, onCancel, mode = 'date', ...options }: DatePickerOptions): void {
  DateTimePickerAndroid.open({
    ...options,
    mode,
    onChange: ({ type }, date) => (type === 'set' && date ? onConfirm(date) : onCancel?.()),
  });
}
