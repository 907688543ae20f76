/*
 * Builds a modal dialog around a date or time field and turns the field's text back into a Date.
 * Both buttons and the browser's own cancelling end in one function, which removes the dialog
 * before it tells the caller. Texts are written and read in local time.
 */
import type * as phone from './datePicker';

const pad = (number: number) => String(number).padStart(2, '0');
/**
 * toISOString would give the day in UTC: half past midnight on 5 March, one hour ahead of UTC,
 * would become 4 March.
 */
const dayText = (date: Date) => `${date.getFullYear()}-${pad(date.getMonth() + 1)}-${pad(date.getDate())}`;
const timeText = (date: Date) => `${pad(date.getHours())}:${pad(date.getMinutes())}`;

const STYLE = `
  box-sizing:border-box;width:min(320px,calc(100vw - 48px));padding:24px 16px 16px;border-radius:24px;
  border:1px solid var(--color-glassBorder-edge);background:var(--color-background-secondary);
  color:var(--color-text-primary);font:inherit;text-align:center`;
const FIELD_STYLE = `
  width:100%;min-height:48px;box-sizing:border-box;padding:8px 12px;border-radius:12px;font:inherit;font-size:17px;
  border:1px solid var(--color-divider);background:var(--color-background-primary);color:inherit`;
const BUTTON_STYLE = `
  flex:1;min-height:44px;border:0;border-radius:22px;font:inherit;font-size:16px;font-weight:600;cursor:pointer`;

/** A browser has no such window, so the page draws one around the browser's own field. */
export const pickDate: typeof phone.pickDate = ({
  value,
  mode = 'date',
  minimumDate,
  maximumDate,
  onConfirm,
  onCancel,
}) => {
  const toText = mode === 'date' ? dayText : timeText;
  const field = document.createElement('input');
  field.type = mode;
  field.value = toText(value);
  if (mode === 'date' && minimumDate) field.min = dayText(minimumDate);
  if (mode === 'date' && maximumDate) field.max = dayText(maximumDate);
  const name = mode === 'date' ? 'Date' : 'Time';
  field.setAttribute('aria-label', name);
  field.style.cssText = FIELD_STYLE;

  const box = document.createElement('dialog');
  box.setAttribute('aria-label', name);
  const close = (answer?: () => void) => {
    box.remove();
    answer?.();
  };
  const confirm = () => {
    // An empty field counts as valid because it is not required, so it needs a check of its own.
    // The validity check refuses days outside the bounds. Either way the dialog stays open.
    if (!field.value || !field.checkValidity()) return;
    // The half that was not asked for comes from the old value. With 5 March 2024, 18:30 and a
    // picked 9 March this reads 2024-03-09T18:30, with a picked time of 07:15 it reads
    // 2024-03-05T07:15. Without a zone the text means local time, and seconds become zero.
    const picked = new Date(
      mode === 'date' ? `${field.value}T${timeText(value)}` : `${dayText(value)}T${field.value}`,
    );
    close(() => onConfirm(picked));
  };
  const button = (text: string, press: () => void, colours: string) => {
    const element = document.createElement('button');
    element.textContent = text;
    element.onclick = press;
    // The shared style ends without a semicolon, so the colours must begin with one.
    element.style.cssText = BUTTON_STYLE + colours;
    return element;
  };
  const row = document.createElement('div');
  row.style.cssText = 'display:flex;gap:8px;margin-top:20px';
  row.append(
    button(
      'Cancel',
      () => close(onCancel),
      ';background:var(--color-overlay);color:var(--color-text-primary)',
    ),
    button(
      'OK',
      confirm,
      ';background:var(--color-buttons-tinted-background);color:var(--color-buttons-tinted-text)',
    ),
  );
  box.style.cssText = STYLE;
  box.append(field, row);
  box.oncancel = () => close(onCancel);
  // showModal throws for a dialog that is not in the document, so it is added first.
  document.body.append(box);
  box.showModal();
};
