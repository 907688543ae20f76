/** Where the hooks for persisted values keep the value of a name. For code that is no view. */
export const persistedKey = (name: string): string => `@persistedState:${name}`;
