import { createEvent } from '@/lib/createEvent';

/** Signs the member out from wherever the backend's refusal was noticed. */
export const [emitSignOutEvent, onSignOutEvent] = createEvent();
