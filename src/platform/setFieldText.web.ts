import type * as phone from './setFieldText';

/** Here the field is the page's own element. */
export const setFieldText: typeof phone.setFieldText = (field: unknown, text) => {
  if (field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement) field.value = text;
};
