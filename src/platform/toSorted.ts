/** The phone's JavaScript engine knows all of ES2023 but this. */
if (!Array.prototype.toSorted)
  Object.defineProperty(Array.prototype, 'toSorted', {
    configurable: true,
    writable: true,
    value<Item>(this: Item[], compare?: (a: Item, b: Item) => number): Item[] {
      return [...this].sort(compare);
    },
  });
