/** Gives a view the id under which automated tests find it. */
export const testProperties = (testID?: string, notAccessible = false) =>
  testID ? { testID, ...(notAccessible && { accessible: false }) } : null;
