/*
 * Signs a member in within 30 seconds, saves the session and then reports the login. A failure up
 * to and including the saving clears the stored sign-in data and is thrown on, for the start-up
 * machine to show.
 */
import { MarketingEvent } from '@/data/gql/enums';
import { trackMarketingEvent } from '@/data/marketing/trackMarketingEvent';
import { useSession } from '@/data/session/useSession';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { Storage } from '@/lib/auth/Storage';
import { NO_ANSWER } from '@/lib/auth/userPool';
import { posthog } from '@/lib/posthog/posthog';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { withTimeout } from '@/lib/promiseHelper';

const LONGEST_SIGN_IN_MS = 30_000;

/** Signs the member in, or leaves nothing behind. */
export async function doLogin(
  email: string,
  password: string,
  saveSession = useSession.getState().saveSession,
) {
  try {
    const signIn = signInWithPassword(email.toLowerCase().trim(), password);
    const user = await withTimeout(signIn, LONGEST_SIGN_IN_MS, NO_ANSWER);
    // Awaited before returning, because the machine enters Onboarding as soon as this function
    // resolves.
    await saveSession(user);
    posthog.wait();
    posthogCapture('User Login', { from: 'APP' });
    // Not awaited, and a rejection is swallowed, so marketing cannot fail a sign-in.
    trackMarketingEvent({ event: MarketingEvent.UserLoggedInApp }).catch(() => undefined);
    return user;
  } catch (error) {
    await Storage.forget().catch(() => undefined); // the first failure tells more
    throw error;
  }
}
