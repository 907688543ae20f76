import { rememberedBoolean } from '@/lib/storage/rememberedValues';

/** Whether the assistant's window was last left at its full height. */
export const [getConversationalModalMaximizedPreference, setConversationalModalMaximizedPreference] =
  rememberedBoolean('CONVERSATIONAL_MODAL_MAXIMIZED');
