/*
 * Turns a connection's status, which may come in as a loose string, into a known key and draws its
 * label as a coloured tag or as plain text. The label table feeds both the type and the check at
 * runtime, so a status added there is known to both.
 */
import { CapsuleTag } from '@/design-system/badges/CapsuleTag';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';

const CONNECTION_STATUS_LABELS = {
  CONNECTED: 'Connected',
  NEEDS_SIGN_IN: 'Needs authentication',
  PAUSED: 'Paused',
  UNAVAILABLE: 'Unavailable',
};
export type AiAssistantConnectionStatus = keyof typeof CONNECTION_STATUS_LABELS;

/**
 * Object.hasOwn leaves out inherited names, so 'toString' does not pass as a status.
 */
const isStatus = (status: string): status is AiAssistantConnectionStatus =>
  Object.hasOwn(CONNECTION_STATUS_LABELS, status);

export const toConnectionStatus = (status?: string | null): AiAssistantConnectionStatus =>
  status && isStatus(status) ? status : 'CONNECTED';

interface ConnectionStatusPillProps {
  status: AiAssistantConnectionStatus;
  /** As plain text, for the end of a row. */
  compact?: boolean;
}

export function ConnectionStatusPill({ status, compact = false }: ConnectionStatusPillProps) {
  const { text } = useTheme().colors;
  const label = CONNECTION_STATUS_LABELS[status];
  if (compact) return <Callout color="tertiary">{label}</Callout>;
  // Only these two have a colour of their own; the others take the tertiary text colour.
  const colors = { CONNECTED: text.interactive, NEEDS_SIGN_IN: text.warning };
  const color = status === 'CONNECTED' || status === 'NEEDS_SIGN_IN' ? colors[status] : text.tertiary;
  return <CapsuleTag color={color} label={label} />;
}
