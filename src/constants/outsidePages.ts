import { configuration } from '@/platform/configuration';

const read = (key: string) => configuration[key] ?? '';

export const TERMS_OF_SERVICE_URL = read('TERMS_OF_SERVICE_URL');
export const PRIVACY_POLICY_URL = read('PRIVACY_POLICY_URL');
/** How the team puts insights into a member's feed to try them. */
export const INSIGHT_CARD_GUIDE_URL = read('INSIGHT_CARD_GUIDE_URL');
export const GIFT_CARDS_URL = read('GIFT_CARDS_URL');
/** Where members say more about the score that they gave the app: 9 and 10, 7 and 8, and below. */
export const NPS_PROMOTER_URL = read('NPS_PROMOTER_URL');
export const NPS_PASSIVE_URL = read('NPS_PASSIVE_URL');
export const NPS_DETRACTOR_URL = read('NPS_DETRACTOR_URL');
/** Where members find help. */
export const SUPPORT_EMAIL = read('SUPPORT_EMAIL');
/** The partner through whom members meet their dietitian. */
export const DIETITIAN_DASHBOARD_URL = read('DIETITIAN_DASHBOARD_URL');
/** Where the app of the Stelo sensor can be had. */
export const STELO_APP_URL = read('STELO_APP_URL');
