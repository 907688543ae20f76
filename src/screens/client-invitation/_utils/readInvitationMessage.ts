import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { isOwnPage } from '@/lib/isOwnPage';

export const JOIN_PATH = '/pro/clients/join';

type Wish =
  | { command: 'goBack' | 'invitationAccepted' }
  | { command: 'openEnrollmentInBrowser'; url: string };

/** Whether the address is the enrolment of this very invitation. */
function isEnrollmentOf(token: string | undefined, url: unknown): url is string {
  if (!token || typeof url !== 'string' || !isOwnPage(url)) return false;
  const { pathname, searchParams } = new URL(url);
  return pathname === JOIN_PATH && searchParams.get('token') === token;
}

/** What the join page asks for; nothing when another page speaks or the wish is none that it may have. */
export function readInvitationMessage(text: string, pageUrl: string, token?: string): Wish | undefined {
  if (!isOwnPage(pageUrl)) return undefined;
  try {
    const message: { command?: string; data?: { url?: unknown } } | null = JSON.parse(text);
    const url = message?.data?.url;
    switch (message?.command) {
      case 'goBack':
      case 'invitationAccepted':
        return { command: message.command };
      case 'openEnrollmentInBrowser':
        return isEnrollmentOf(token, url) ? { command: 'openEnrollmentInBrowser', url } : undefined;
      default:
        return undefined;
    }
  } catch (error) {
    sendErrorReport(error, 'ClientInvitationScreen.handleMessage');
    return undefined;
  }
}
