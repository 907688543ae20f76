import { configuration } from '@/platform/configuration';

const read = (key: string) => configuration[key] ?? '';

/** The web app and its REST paths. */
export const API_URL = read('API_URL');
export const GRAPHQL_API_URL = read('GRAPHQL_API_URL');
/** "prod", "beta" or "dev". */
export const TIDERA_ENV = read('TIDERA_ENV');

export const WEB_AUTH_PASSTHROUGH_API_URL = read('WEB_AUTH_PASSTHROUGH_API_URL');
export const IN_APP_LABS_RELATIVE_URL = read('IN_APP_LABS_RELATIVE_URL');
export const IN_APP_CONSENT_FORM = read('IN_APP_CONSENT_FORM');
export const IN_APP_DEXCOM_CONNECT_RELATIVE_URL = read('IN_APP_DEXCOM_CONNECT_RELATIVE_URL');
/** Articles on sensors, accounts and the app. */
export const HELP_CENTER_URL = read('HELP_CENTER_URL');
/** The help site of the sensors' maker. */
export const DEXCOM_HELP_URL = read('DEXCOM_HELP_URL');
/** Where members write what they think of the app. */
export const FEEDBACK_EMAIL = read('FEEDBACK_EMAIL');
/** Short addresses that lead to films and articles, and can change where they lead. */
export const SHORT_LINK_URL = read('SHORT_LINK_URL');
/** What has changed in the scoring of meals. */
export const MEAL_SCORE_RELEASE_NOTES_URL = read('MEAL_SCORE_RELEASE_NOTES_URL');
/** The survey that gathers what members think of their program. */
export const POSTHOG_PROGRAMS_SURVEY_ID = read('POSTHOG_PROGRAMS_SURVEY_ID');
export const POSTHOG_CHECK_IN_SUGGESTION_SURVEY_ID = read('POSTHOG_CHECK_IN_SUGGESTION_SURVEY_ID');
export const IN_APP_MED_CONSULT_URL = '/medical-consult?profile=true';
export const IN_APP_SUBSCRIPTION_URL = '/account/billing';

export const AWS_USER_POOL_ID = read('AWS_USER_POOL_ID');
export const AWS_USER_POOL_MOBILE_CLIENT_ID = read('AWS_USER_POOL_MOBILE_CLIENT_ID');
export const AWS_USER_POOL_ENDPOINT = read('AWS_USER_POOL_ENDPOINT');

export const FILE_PATH_URI_PREFIX = 'file://';
/** Height and width in pixels of a log's photo on the timeline and on its own page. */
export const DEFAULT_IMAGE_SIZE = 300;

/** The name under which the monitoring service files what the app sends. */
export const getEnv = () => (isBeta() ? 'staging' : 'prod');
export const isBeta = () => TIDERA_ENV === 'beta';
export const isProdOrBeta = () => TIDERA_ENV === 'prod' || isBeta();
