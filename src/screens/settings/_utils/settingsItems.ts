/** The titles of the sections, and what holds the cards above them. */
export const SETTINGS_SECTION = {
  cards: 'Offers',
  internal: 'Internal',
  account: 'Account & Profile',
  dataPrivacy: 'Data & Privacy',
  notifications: 'Notifications & Communication',
  appExperience: 'App Experience',
  devices: 'Devices & Integrations',
} as const;

/**
 * Taken from the keys of the object, so an entry names its section as 'account' and not by the
 * title on the screen. Renaming a key there makes each entry that still uses the old one fail to
 * compile.
 */
export type SettingsSectionKey = keyof typeof SETTINGS_SECTION;

/**
 * ENTRIES is checked against this with `satisfies`, which keeps the literal ids that SettingId is
 * built from. Annotating the list with this type instead would widen them to string.
 */
interface SettingsEntry {
  /**
   * Has to be unique: the label map is keyed by it, and a repeated id would keep the last label.
   */
  id: string;
  /**
   * Both the text that getSettingLabel returns and one of the texts that the search looks through.
   */
  label: string;
  /**
   * The key, which createSettingsSearchIndex replaces with the title.
   */
  section: SettingsSectionKey;
  /** Other words that find the setting. */
  keywords: string;
}

/** Every setting once, in the order of the screen. */
const ENTRIES = [
  {
    id: 'refer-friend',
    label: 'Invite friends to Tidera',
    section: 'cards',
    keywords: 'refer referral share discount code',
  },
  {
    id: 'gift-cards',
    label: 'Gift Cards',
    section: 'cards',
    keywords: 'give present membership buy',
  },
  {
    id: 'report-issue',
    label: 'Report an Issue',
    section: 'internal',
    keywords: 'bug problem feedback',
  },
  {
    id: 'debug-menu',
    label: 'Debug Menu',
    section: 'internal',
    keywords: 'developer flags',
  },
  {
    id: 'personal-information',
    label: 'Personal Information',
    section: 'account',
    keywords: 'personalization sex birth weight height interests goal',
  },
  {
    id: 'setup-tasks',
    label: 'My Setup Tasks',
    section: 'account',
    keywords: 'onboarding checklist start',
  },
  {
    id: 'about',
    label: 'About',
    section: 'account',
    keywords: 'version build licences app',
  },
  { id: 'help', label: 'Help', section: 'account', keywords: 'support contact chat faq question' },
  { id: 'sign-out', label: 'Sign Out', section: 'account', keywords: 'log out logout leave' },
  {
    id: 'save-log-photos',
    label: 'Save Meal Photos',
    section: 'dataPrivacy',
    keywords: 'camera roll library pictures images storage',
  },
  {
    id: 'health-data-import',
    label: 'Health Data Import',
    section: 'dataPrivacy',
    keywords: 'health connect apple steps sleep workouts',
  },
  {
    id: 'offline-data',
    label: 'Offline Data',
    section: 'dataPrivacy',
    keywords: 'sync database clear cache storage missing repair',
  },
  {
    id: 'disclaimer',
    label: 'Disclaimer',
    section: 'dataPrivacy',
    keywords: 'terms privacy policy legal medical wellness',
  },
  {
    id: 'notifications-settings',
    label: 'Notifications',
    section: 'notifications',
    keywords: 'push alerts reminders',
  },
  {
    id: 'daily-email',
    label: 'Daily Summary Email',
    section: 'notifications',
    keywords: 'e-mail mail informer report',
  },
  {
    id: 'weekly-email',
    label: 'Weekly Summary Email',
    section: 'notifications',
    keywords: 'e-mail mail report',
  },
  {
    id: 'new-features',
    label: 'New Feature Updates',
    section: 'notifications',
    keywords: "what's new announcements news",
  },
  {
    id: 'dark-theme',
    label: 'Dark Theme',
    section: 'appExperience',
    keywords: 'light mode appearance colour color night',
  },
  {
    id: 'glucose-chart',
    label: 'Glucose Chart on Today',
    section: 'appExperience',
    keywords: 'show hide graph display sensor',
  },
  {
    id: 'group-related-logs',
    label: 'Group Related Logs',
    section: 'appExperience',
    keywords: 'timeline zones cards together',
  },
  {
    id: 'show-macros',
    label: 'Show Macros on Timeline',
    section: 'appExperience',
    keywords: 'nutrients protein carbs fat meals',
  },
  {
    id: 'suggested-meals',
    label: 'Suggested Meals on Timeline',
    section: 'appExperience',
    keywords: 'usual repeat quick log food',
  },
  {
    id: 'heart-rate',
    label: 'Maximum Heart Rate',
    section: 'appExperience',
    keywords: 'exercise zones pulse bpm workout',
  },
  {
    id: 'sensor-status',
    label: 'Sensor Status',
    section: 'devices',
    keywords: 'setup sensor cgm dexcom libre stelo glucose connect device',
  },
  {
    id: 'ai-assistants',
    label: 'AI Assistants',
    section: 'devices',
    keywords: 'grok claude chatgpt connect integration',
  },
] as const satisfies readonly SettingsEntry[];

/**
 * A union of the ids in ENTRIES, such as 'about' or 'sign-out', so a misspelt id does not compile.
 * It rests on the `as const` of the list.
 */
export type SettingId = (typeof ENTRIES)[number]['id'];

/**
 * Built once when the module loads, so that looking up a label does not walk the list.
 */
const labels = new Map<SettingId, string>(ENTRIES.map(({ id, label }) => [id, label]));

/**
 * Each SettingId comes from ENTRIES and so has a label; the '' is there because Map.get may return
 * undefined by its type.
 */
export const getSettingLabel = (id: SettingId): string => labels.get(id) ?? '';

/**
 * An entry made ready for searchSettings. 'sign-out' gets the section 'Account & Profile' and the
 * keywords 'log', 'out', 'logout' and 'leave'.
 */
export interface SettingsSearchItem {
  id: SettingId;
  label: string;
  /**
   * The title and not the key, so 'privacy' finds everything under 'Data & Privacy'.
   */
  section: string;
  /**
   * Single words, split at the spaces. 'camera roll' therefore matches no keyword as a phrase, but
   * is found because both of its words are.
   */
  keywords: string[];
}

/** All settings that this app has, as the search reads them. */
export const createSettingsSearchIndex = (): SettingsSearchItem[] =>
  ENTRIES.map(({ id, label, section, keywords }) => ({
    id,
    label,
    section: SETTINGS_SECTION[section],
    keywords: keywords.split(' '),
  }));
