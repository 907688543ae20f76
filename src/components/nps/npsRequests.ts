import { createEvent } from '@/lib/createEvent';

/** The first asks the member now, whoever was asked when. */
export const [forceShowNpsModal, onNpsRequest] = createEvent();
