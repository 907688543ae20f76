import { createEvent } from '@/lib/createEvent';

/** Says that a setting of the member was not saved, and why if that is known, where its screen wants that shown. */
export const [emitUserValueRefused, onUserValueRefused] = createEvent<string | undefined>();
