let read: () => string | undefined = () => undefined;

/** The navigation says here where the member is. */
export function setCurrentScreenSource(getName: () => string | undefined): void {
  read = getName;
}

export const getCurrentScreenName = (): string => read() ?? 'n/a';
