import { createPhoneStore } from '@/lib/memberStore';

/** From a sign-out's beginning to its end. Meanwhile the member has no screens, so none of them can write. */
export const useSigningOut = createPhoneStore(() => ({ isSigningOut: false }));
