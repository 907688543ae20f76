/** Header options that only the browser's header has: they keep its buttons as far off the edges as a phone does. */
export const headerSpace: object = {
  headerLeftContainerStyle: { paddingStart: 16 },
  headerRightContainerStyle: { paddingEnd: 16 },
};
