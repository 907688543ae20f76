import { createHmac } from 'node:crypto';

/** The signature with which a picture may be sent under this key. */
export const signatureFor = (key: string) => createHmac('sha256', 'pictures').update(key).digest('hex');
