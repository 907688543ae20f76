/** The outside assistants that the app tells apart. */
export type AiAssistantKind = 'CHATGPT' | 'CLAUDE' | 'GEMINI' | 'GROK' | 'OTHER';

export interface ConnectableAssistant {
  /**
   * A connection can be told to be GEMINI, but no entry can describe it, so a lookup for that kind
   * gives undefined.
   */
  kind: Exclude<AiAssistantKind, 'GEMINI'>;
  /**
   * Also a matching key: a connection must carry exactly this text as its `appName`. Once it is
   * changed here, connections under the former text match no entry.
   */
  name: string;
  /** What the member does, one after the other. */
  steps: string[];
  /** Of the button that opens the assistant. */
  actionTitle?: string;
  /** The first step has a button that copies the member's link. */
  copiesUrl: boolean;
  /**
   * OTHER has none, as there is no one address for it. Claude's puts `serverUrl` into the address,
   * while the others ignore it and rely on the copied link.
   */
  buildOpenUrl?: (serverUrl: string) => string;
  sheetNote?: string;
  requirement?: string;
}

/**
 * Both lookups take the first entry that fits, so a second one of the same kind and name would not
 * be found.
 */
export const CONNECTABLE_ASSISTANTS: ConnectableAssistant[] = [
  {
    kind: 'GROK',
    name: 'Grok',
    steps: [
      'Copy your Tidera link',
      'In Grok, open Connectors and tap Add',
      'Paste the link, then sign in to Tidera',
    ],
    actionTitle: 'Open Grok',
    copiesUrl: true,
    buildOpenUrl: () => 'https://grok.com/connectors',
  },
  {
    kind: 'CLAUDE',
    name: 'Claude',
    steps: ['Claude opens with Tidera filled in', 'Tap Add to confirm', 'Sign in to Tidera and tap Allow'],
    actionTitle: 'Open Claude',
    copiesUrl: false,
    // Encoding keeps a `?` or `&` within the link from ending the parameter early. Because the
    // link travels along, there is nothing to copy here.
    buildOpenUrl: (serverUrl) =>
      'https://claude.ai/customize/connectors?modal=add-custom-connector&connectorName=Tidera' +
      `&connectorUrl=${encodeURIComponent(serverUrl)}`,
  },
  {
    kind: 'CHATGPT',
    name: 'ChatGPT',
    steps: [
      'Copy your Tidera link',
      'In ChatGPT, open Settings › Apps and turn on Developer mode',
      'Tap Create, paste the link, then sign in to Tidera',
    ],
    actionTitle: 'Open ChatGPT',
    copiesUrl: true,
    buildOpenUrl: () => 'https://chatgpt.com/#settings/Connectors',
    sheetNote: 'Needs ChatGPT Plus or Pro',
  },
  {
    kind: 'OTHER',
    name: 'Another AI app',
    steps: [
      'Copy your Tidera link',
      'Add it as a custom connector in your AI app',
      'Sign in to Tidera to approve',
    ],
    copiesUrl: true,
    requirement: 'Any app that supports MCP connectors',
  },
];

/**
 * `satisfies` checks the spelling of each kind but not that the list is complete: a kind added to
 * the type and forgotten here would be taken for OTHER. The wider `string[]` lets `includes`
 * accept whatever string comes.
 */
const KNOWN: readonly string[] = ['GROK', 'CLAUDE', 'CHATGPT', 'GEMINI'] satisfies AiAssistantKind[];
const isKnown = (kind: string): kind is AiAssistantKind => KNOWN.includes(kind);

/**
 * Null, undefined, an empty text and an unknown kind become OTHER. Case counts, so 'claude'
 * becomes OTHER too.
 */
export const toAssistantKind = (kind?: string | null): AiAssistantKind =>
  kind && isKnown(kind) ? kind : 'OTHER';

/**
 * Goes by kind alone and so finds the entry for OTHER as well. An unknown kind gives undefined,
 * not OTHER, unless it went through `toAssistantKind` before.
 */
export const getConnectableAssistant = (kind: string): ConnectableAssistant | undefined =>
  CONNECTABLE_ASSISTANTS.find((assistant) => assistant.kind === kind);

/** The assistant that a connection belongs to. One that has signed in under another name belongs to none. */
export const getConnectableAssistantForConnection = (connection: {
  /**
   * OTHER is ruled out even if the name fits, since its entry stands for no particular app.
   */
  kind: string;
  appName: string;
}): ConnectableAssistant | undefined =>
  CONNECTABLE_ASSISTANTS.find(
    ({ kind, name }) => kind !== 'OTHER' && kind === connection.kind && name === connection.appName,
  );

/** What a connected assistant can do. */
export const ASSISTANT_CAPABILITIES = [
  {
    icon: 'visibility',
    title: 'Sees your Tidera data',
    description: 'Glucose, meals and logs, check-ins, labs, your program and insights',
  },
  {
    icon: 'edit',
    title: 'Logs and edits for you',
    description: 'Meals, exercise, sleep, weight, notes, check-in answers and lab results',
  },
  {
    icon: 'delete-outline',
    title: 'Can delete what it logs',
    description: 'Logs, check-in answers and manually entered lab results',
  },
] as const;
