/*
 * Lists the insights from the feed with a text search and a switch for guided ones. The feed is
 * first reduced to distinct insights, then filtered by the throttled search text and the switch,
 * and the result feeds both the list and the count in its header. Pulling the list down loads the
 * feed again. The search text and the switch live in this screen only and are gone when it closes.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';

import { INSIGHT_CARD_GUIDE_URL } from '@/constants/outsidePages';
import { useInsightsFeed } from '@/data/insights/useInsightsFeed';
import { MiniButton } from '@/design-system/buttons/MiniButton';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { SearchInput } from '@/design-system/inputs/SearchInput';
import { Switch } from '@/design-system/inputs/Switch';
import { LoadingMessageWithIndicator } from '@/design-system/layout/LoadingMessageWithIndicator';
import { MessageView } from '@/design-system/layout/MessageView';
import { TideraFlatList } from '@/design-system/lists/TideraFlatList';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { openUrl } from '@/platform/openUrl';

import { UserFeedTemplateCard } from './_components/UserFeedTemplateCard';
import { filterInsights, getDistinctInsights } from './_data/filterInsights';
import { useThrottledText } from './_data/useThrottledText';

/**
 * Serves as the visible label and as the switch's accessibility label, so the two cannot drift
 * apart.
 */
const ONLY_GUIDED = 'Show Only Guided Day Review Insights';
const FILTER_EVERY_MS = 500;

/**
 * Failures are reported here because the press handler does not wait for the promise.
 */
const openGuide = () =>
  void openUrl(INSIGHT_CARD_GUIDE_URL).catch((error) => sendErrorReport(error, 'InsightsDebugger'));

/** Every insight of the last year, with all that the backend says of it. */
export function InsightsDebugger() {
  useNewScreenHeaderStyle('Insights Debugger');
  const styles = createStyles(useTheme());
  const { feedData, loading, reload } = useInsightsFeed();
  // What the field shows, updated with each letter. Filtering uses the throttled copy below, so
  // typing stays quick even when the list is long.
  const [search, setSearch] = useState('');
  const [onlyGuided, setOnlyGuided] = useState(false);
  const filter = useThrottledText(search, FILTER_EVERY_MS);
  // Depends on the feed alone, so neither typing nor the switch repeats this step. The identifiers
  // are the list's keys, which is why doubles must be gone by here.
  const all = useMemo(() => getDistinctInsights(feedData), [feedData]);
  // Runs again only when the feed, the throttled text or the switch changes, not on each letter
  // typed.
  const shown = useMemo(() => filterInsights(all, filter, onlyGuided), [all, filter, onlyGuided]);

  // An element, not a component defined in here. Such a component would be a new type on each
  // render, so React would mount the search field afresh and it would lose focus while typing.
  // Clear empties the field only; the list follows through the throttled text.
  const header = (
    <View style={styles.header}>
      <View style={styles.row}>
        <SearchInput
          accessibilityLabel="Search insights"
          autoCorrect={false}
          onChangeText={setSearch}
          placeholder="Search insights"
          returnKeyType="search"
          style={styles.fill}
          submitBehavior="blurAndSubmit"
          value={search}
        />
        <MiniButton
          testID="insightsDebugger.clear"
          onPress={() => setSearch('')}
          title="Clear"
          type="lowest"
        />
      </View>
      <View style={styles.row}>
        <Callout style={styles.fill}>{ONLY_GUIDED}</Callout>
        <Switch accessibilityLabel={ONLY_GUIDED} onValueChange={setOnlyGuided} value={onlyGuided} />
      </View>
      <Footnote color="accent" onPress={openGuide}>
        {
          "Tap to open the 'Insight Card Tooling' Notion doc with instructions for adding all insights for testing."
        }
      </Footnote>
      <Footnote color="secondary">{`Showing ${shown.length} of ${all.length} results.`}</Footnote>
    </View>
  );
  // "No matching insights." needs a feed with rows and no load under way, because only then is the
  // filter the reason for an empty list. In other cases an empty list shows the loading message.
  return (
    <TideraFlatList
      contentContainerStyle={styles.list}
      data={shown}
      keyboardShouldPersistTaps="handled"
      keyExtractor={({ identifier }) => identifier}
      ListEmptyComponent={
        feedData.length > 0 && !loading ? (
          <MessageView message="No matching insights." />
        ) : (
          <LoadingMessageWithIndicator />
        )
      }
      ListHeaderComponent={header}
      onRefresh={reload}
      refreshing={loading}
      renderItem={({ item }) => <UserFeedTemplateCard content={item.content} identifier={item.identifier} />}
    />
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  list: { paddingHorizontal: spacing.m, paddingTop: spacing.s },
  header: { gap: spacing.m, paddingBottom: spacing.m },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  fill: { flex: 1 },
}));
