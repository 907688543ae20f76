import { createEvent } from '@/lib/createEvent';

/** The sign-in service has refused to renew the member's session, or there is none any more. */
export const [emitSessionRefused, onSessionRefused] = createEvent();
