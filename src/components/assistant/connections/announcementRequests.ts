import { createEvent } from '@/lib/createEvent';

/** The first shows the invitation now, to whomever and whenever it was shown last. */
export const [forceShowAiAssistantsAnnouncement, onAnnouncementRequest] = createEvent();
