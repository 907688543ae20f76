import { createMemberStore } from '@/lib/memberStore';

/** Whether the assistant's window shows the earlier chats in the place of the present one. */
export const useHistoryView = createMemberStore('assistantHistoryView', () => ({ isShown: false }));

export const showHistory = () => useHistoryView.setState({ isShown: true });
export const hideHistory = () => useHistoryView.setState({ isShown: false });
