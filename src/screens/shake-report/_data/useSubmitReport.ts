/*
 * Sends a report and keeps its progress as state. The screenshot is encoded first, then the
 * context is gathered, and then the mutation runs with both. An error in any of these steps ends
 * in the same toast.
 */
import { useState } from 'react';

import { submitInternalBugReportMutation } from '@/data/bug-reports/submitInternalBugReportMutation';
import { Toast } from '@/design-system/toast/Toast';
import { messageForMember } from '@/lib/network/messageForMember';

import { getReportContext } from '../_utils/getReportContext';
import { encodeScreenshotForUpload } from '../_utils/screenshot/encodeScreenshotForUpload';

interface Report {
  description: string;
  screenName: string | null;
  screenshotUri: string | null;
}

/** Sends a report. What was written stays with the screen until it has arrived. */
export function useSubmitReport() {
  const [isSending, setIsSending] = useState(false);
  const [issue, setIssue] = useState<{ issueIdentifier: string; issueUrl: string }>();

  async function submit({ description, screenName, screenshotUri }: Report): Promise<void> {
    setIsSending(true);
    try {
      // Without a picture this is undefined and the report goes out with text and context.
      const screenshot = screenshotUri ? await encodeScreenshotForUpload(screenshotUri) : undefined;
      const context = await getReportContext(screenName);
      const answer = await submitInternalBugReportMutation({ description, context, screenshot });
      // An empty answer counts as a failure, so `issue` is never set without one.
      if (!answer) throw new Error('No issue was created.');
      setIssue(answer);
    } catch (error) {
      Toast.show({
        type: 'error',
        text1: 'The report was not sent',
        text2: messageForMember(error),
      });
    }
    // Reached after success and failure alike, since the catch does not throw again; otherwise the
    // form would stay disabled after an error.
    setIsSending(false);
  }
  return { isSending, issue, submit };
}
