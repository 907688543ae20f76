import type * as phone from './phonePosition';

export type { PhonePosition } from './phonePosition';

/** A browser turns its page by itself. */
export const watchPhonePosition: typeof phone.watchPhonePosition = () => () => {};
