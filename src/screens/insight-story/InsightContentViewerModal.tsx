import { useQuery } from '@apollo/client/react';
import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { UserFeedTemplateContentQuery } from '@/data/insights/graphql/UserFeedTemplateContentQuery';
import type { InsightStory } from '@/data/insights/UserFeed';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { LoadingMessageWithIndicator } from '@/design-system/layout/LoadingMessageWithIndicator';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import type { RouteOf } from '@/navigation/core/routes';

import { InsightContentViewer } from './InsightContentViewer';

/** The story of a template that is no insight of a day. */
function useStoryOfTemplate(identifier = '') {
  const { data, error, loading } = useQuery(UserFeedTemplateContentQuery, {
    skip: !identifier,
    variables: { identifier },
  });
  useEffect(() => {
    if (error) sendErrorReport(error, 'useLazilyQueryUserFeedTemplateContent');
  }, [error]);
  const template = data?.getUserFeedTemplateByIdentifier;
  const [openedAt] = useState(Date.now);
  const story = useMemo(
    (): InsightStory | undefined =>
      template?.content
        ? { id: 'ephemeral', identifier, activeAt: openedAt, content: template.content }
        : undefined,
    [identifier, openedAt, template],
  );
  return { isLoading: loading && !story, story };
}

/** Shows an insight as a story. */
export function InsightContentViewerModal() {
  const { goBack } = useNavigation();
  const { insight, insightIdentifier, onCompleted } =
    useRoute<RouteOf<'InsightContentViewerModal'>>().params ?? {};
  const { isLoading, story = insight } = useStoryOfTemplate(insightIdentifier);
  const isMissing = !isLoading && !story;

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
