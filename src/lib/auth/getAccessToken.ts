import { getAuthenticatedUser } from './getAuthenticatedUser';

/** The token that the backend asks for; it is renewed when it has expired. */
export async function getAccessToken(): Promise<string> {
  const user = await getAuthenticatedUser();
  return user.getSignInUserSession()?.getAccessToken().getJwtToken() ?? '';
}
