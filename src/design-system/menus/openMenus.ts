let count = 0;

/** Tells whether a menu is up, so that the row below it takes no press. */
export const openMenus = {
  add: () => {
    count += 1;
    return () => void (count -= 1);
  },
  isAny: () => count > 0,
};
