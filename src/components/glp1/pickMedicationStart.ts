import { formatDate, getTodaysDateFormatted, parseDate } from '@/lib/dateHelper/formatDate';
import { pickDate } from '@/platform/datePicker';

/** Asks since which "yyyy-MM-dd" day the member takes her medication. It cannot be one that is still to come. */
export function pickMedicationStart(current: string | null, onPick: (date: string) => void): void {
  const today = getTodaysDateFormatted();
  pickDate({
    value: parseDate(current && current < today ? current : today),
    maximumDate: new Date(),
    onConfirm: (date) => onPick(formatDate(date)),
  });
}
