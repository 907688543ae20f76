/** "item" for one, else "items". */
export const plural = (count: number, one: string): string => (count === 1 ? one : `${one}s`);

/** "1 item", "2 items". */
export const countOf = (count: number, one: string): string => `${count} ${plural(count, one)}`;
