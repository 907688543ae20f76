const FORMAT = new Intl.DateTimeFormat('en-US', { day: 'numeric', month: 'short', year: 'numeric' });

/** "Jan 5, 2024", or nothing without a date. */
export const libraryFormatDate = (value: string | number | Date | null | undefined): string =>
  value ? FORMAT.format(new Date(value)) : '';
