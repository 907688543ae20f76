import { Platform } from 'react-native';

import type { LearnContentExtras, LearnFileContent } from '@/data/library/records/LearnContent';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { Toast } from '@/design-system/toast/Toast';
import { openUrl } from '@/platform/openUrl';
import { WebPage } from '@/platform/WebPage';

/** A document. Android's web view cannot show one, so there it opens in the phone's own reader. */
export function Pdf({ content: { title, url } }: { content: LearnFileContent & LearnContentExtras }) {
  if (Platform.OS !== 'android') return <WebPage source={{ uri: url }} />;
  const open = () =>
    void openUrl(url).catch(() => Toast.show({ type: 'error', text1: 'The document could not be opened' }));
  return (
    <ScreenNotice
      button={{ buttonId: 'pdf.open', title: 'Open document', onPress: open }}
      message="This document opens in your phone's PDF reader."
      title={title}
    />
  );
}
