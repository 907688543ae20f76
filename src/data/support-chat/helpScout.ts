import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { GenerateHelpScoutSignature } from '@/data/user/graphql/GenerateHelpScoutSignature';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { logger } from '@/lib/instrumentation/logger';
import { registerMemberData } from '@/lib/memberData';
import { createMemberStore } from '@/lib/memberStore';
import { configuration } from '@/platform/configuration';

import { type ChatUser, supportPage, type SupportTopic } from './supportPage';

interface SupportChatState {
  /** The widget that is open. */
  page?: ReturnType<typeof supportPage>;
}

/** Whoever has an email address is signed in to the chat, with a signature that the backend gives for them. */
interface Identity {
  user?: ChatUser;
  signature?: Promise<string | null>;
}

export const useSupportChatStore = createMemberStore<SupportChatState>('supportChatPage', () => ({}));

/** Help is also there when the app has failed before it knew anybody. */
let beaconId = configuration.HELPSCOUT_BEACON_ID;
let identity: Identity = {};
let hasWarned = false;

/** British members write to a team of their own. */
export function initHelpScout(isUKMember: boolean): void {
  beaconId = configuration[isUKMember ? 'HELPSCOUT_BEACON_ID_UK' : 'HELPSCOUT_BEACON_ID'];
}

export function identifyHelpScout(user: ChatUser): void {
  if (user.email === identity.user?.email) identity.user = user;
  else identity = { user };
}

async function requestSignature(): Promise<string | null> {
  try {
    const { generateHelpScoutSignature } = await graphqlRequestClient.request(GenerateHelpScoutSignature);
    return generateHelpScoutSignature || null;
  } catch (error) {
    const reason = error instanceof Error ? error.message : String(error);
    logger.warn('Failed to generate HelpScout signature', { reason });
    return null;
  }
}

/** Those who ask at the same time share one request. After a failure the next one asks again. */
async function getSignature(of: Identity): Promise<string | null> {
  if (!of.user?.email) return null;
  of.signature ??= requestSignature();
  const signature = await of.signature;
  if (!signature) of.signature = undefined;
  return signature;
}

async function open(topic: SupportTopic): Promise<void> {
  const { HELPSCOUT_URL } = configuration;
  if (!HELPSCOUT_URL || !beaconId) {
    if (!hasWarned) logger.warn('Without an id and an address there is no support chat');
    hasWarned = true;
    return;
  }
  const isStillSignedIn = watchSignOut();
  const signature = await getSignature(identity);
  if (!isStillSignedIn()) return;
  const page = supportPage({ address: HELPSCOUT_URL, beaconId, user: identity.user, signature, topic });
  useSupportChatStore.setState({ page });
}

export const openHelpScoutBeacon = (): Promise<void> => open({});
export const searchHelpScoutBeacon = (query: string): Promise<void> => open({ query });
/** Opens the form with which a member writes to the support team, filled in. */
export const showHelpScoutContactForm = (subject: string, text: string): Promise<void> =>
  open({ subject, text });

export const closeHelpScoutBeacon = (): void => useSupportChatStore.setState({ page: undefined });

/** The widget itself keeps nothing on the phone. */
export function logoutFromHelpScout(): void {
  identity = {};
  closeHelpScoutBeacon();
}

registerMemberData('supportChat', logoutFromHelpScout);
