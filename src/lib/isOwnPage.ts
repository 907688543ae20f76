import { API_URL } from '@/constants/environment';

const OWN_ORIGIN = API_URL && new URL(API_URL).origin;

/** Whether the address lies on the web app's own site. Only its pages may ask something of the app. */
export const isOwnPage = (url: string): boolean =>
  URL.canParse(url) && Boolean(OWN_ORIGIN) && new URL(url).origin === OWN_ORIGIN;
