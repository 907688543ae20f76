/** A stack that follows in the same text stays. */
const REFUSED_VALUE = /\s?got invalid value[^]*?(?=\n\s+at |$)/g;
const UNREADABLE_TEXT = /Unexpected token[^]*? is not valid JSON/g;

/** Whoever refuses a value or cannot read a text quotes it in the message, and it may be the member's. */
export const withoutInput = (message: string): string =>
  message.replace(REFUSED_VALUE, '').replace(UNREADABLE_TEXT, 'The text is no JSON');
