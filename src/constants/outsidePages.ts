import { configuration } from '@/platform/configuration';

const read = (key: string) => configuration[key] ?? '';

export const TERMS_OF_SERVICE_URL = read('TERMS_OF_SERVICE_URL');
export const PRIVACY_POLICY_URL = read('PRIVACY_POLICY_URL');
/** How the team puts insights into a member's feed to try them. */
export const INSIGHT_CARD_GUIDE_URL = read('INSIGHT_CARD_GUIDE_URL');
export const GIFT_CARDS_URL = read('GIFT_CARDS_URL');
/** The partner through whom members meet their dietitian. */
export const DIETITIAN_DASHBOARD_URL = read('DIETITIAN_DASHBOARD_URL');
/** Where the app of the Stelo sensor can be had. */
export const STELO_APP_URL = read('STELO_APP_URL');
