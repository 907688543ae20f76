/*
 * Finds the story to show, either handed over in the route parameters or looked up by its template
 * name, and passes it to the viewer. While the lookup runs, a loading view that can be closed
 * takes its place. When neither way yields a story, the screen closes itself: with a toast if a
 * name was given, with an error report if not.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useStoryOfTemplate } from '@/data/insights/useStoryOfTemplate';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { LoadingMessageWithIndicator } from '@/design-system/layout/LoadingMessageWithIndicator';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import type { RouteOf } from '@/navigation/core/routes';

import { InsightContentViewer } from './InsightContentViewer';

/** Shows an insight as a story. */
export function InsightContentViewerModal() {
  const { goBack } = useNavigation();
  const { insight, insightIdentifier, onCompleted } =
    useRoute<RouteOf<'InsightContentViewerModal'>>().params ?? {};
  // The default applies only when the lookup gives undefined, so a loaded template wins over an
  // insight passed along with it.
  const { isLoading, story = insight } = useStoryOfTemplate(insightIdentifier);
  const isMissing = !isLoading && !story;

  // An effect, because toasts and navigation must not be set off during rendering; until it has
  // run, the screen draws nothing.
  useEffect(() => {
    if (!isMissing) return;
    if (insightIdentifier) Toast.show({ type: 'error', text1: 'This story could not be loaded.' });
    else
      sendErrorReport(
        new Error('InsightContentViewerModal: No insight or insightIdentifier provided'),
        'InsightContentViewerModal',
      );
    goBack();
  }, [goBack, insightIdentifier, isMissing]);

  if (isLoading) return <Loading onClose={goBack} />;
  return story ? <InsightContentViewer insight={story} onCompleted={onCompleted} /> : null;
}

function Loading({ onClose }: { onClose: () => void }) {
  const styles = createStyles(useTheme());
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.loading, { paddingTop: top }]}>
      <CloseButton
        buttonId="insightViewerModal.closeButton"
        containerStyle={styles.close}
        onPress={onClose}
      />
      <View style={styles.message}>
        <LoadingMessageWithIndicator message="Loading content..." />
      </View>
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  loading: { backgroundColor: colors.background.primary, flex: 1 },
  close: { alignSelf: 'flex-end', margin: spacing.m },
  message: { flex: 1, justifyContent: 'center' },
}));
