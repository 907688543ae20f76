/*
 * Edits the catalogue's search parameters on a draft of its own. The draft starts as a copy of the
 * store's parameters, and each control changes only that copy. Apply writes it back and leaves,
 * Close leaves without writing, and Clear resets the store directly. The catalogue reads the same
 * store, so it sees nothing of an edit until Apply is pressed.
 */
import { useNavigation } from '@react-navigation/native';
import isEqual from 'fast-deep-equal';
import { type PropsWithChildren, useMemo, useState } from 'react';
import { View } from 'react-native';

import { Layout } from '@/constants/Layout';
import type { ActivityCatalogueSearchParams } from '@/data/activity-catalogue/activityCatalogueSearchParams';
import { useActivityCatalogueStore } from '@/data/activity-catalogue/useActivityCatalogueStore';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { CheckBox } from '@/design-system/inputs/CheckBox';
import { CheckBoxes } from '@/design-system/inputs/CheckBoxes';
import { RangeSlider } from '@/design-system/inputs/RangeSlider';
import { SearchInput } from '@/design-system/inputs/SearchInput';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { Separated } from '@/design-system/layout/Separated';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title } from '@/design-system/typography/older/Title';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

type Params = ActivityCatalogueSearchParams;

/**
 * Typing the values by `focusOn` lets the compiler reject an option that the search parameters do
 * not know.
 */
const KINDS: { title: string; value: Params['focusOn'] }[] = [
  { title: 'All Logs', value: 'ALL' },
  { title: 'Logs with Food', value: 'FOOD' },
  { title: 'Logs with Exercise', value: 'EXERCISE' },
  { title: 'Logs with Food + Exercise', value: 'FOOD+EXERCISE' },
  { title: 'Logs with Notes', value: 'NOTE' },
];
/**
 * Any order but `TIME_DESC` also brings up the sort button in the catalogue's search bar, which
 * flips between the two score orders.
 */
const ORDERS: { title: string; value: Params['sortOrder'] }[] = [
  { title: 'Date, latest to oldest', value: 'TIME_DESC' },
  { title: 'Meal score, best to worst', value: 'SCORE_DESC' },
  { title: 'Meal score, worst to best', value: 'SCORE_ASC' },
];
/**
 * Puts one prefix before every event of this screen, so callers pass only the part that differs.
 */
const record = (what: string, properties?: Record<string, unknown>) =>
  posthogCapture(`Activity Catalog Filters - ${what}`, properties);

/** Narrows and orders the catalogue. Nothing counts before it is applied. */
export function ActivityCatalogueFilters() {
  const styles = createStyles(useTheme());
  const { goBack } = useNavigation();
  const { reset, searchParams, setSearchParams } = useActivityCatalogueStore();
  // The store's value is read as the initial state only. A later change in the store does not flow
  // into a draft that is already open.
  const [draft, setDraft] = useState(searchParams);
  // Merges the change into the draft and reports it in one step. Typing a keyword goes around this
  // and calls `setDraft` directly, so neither the text nor its keystrokes are reported.
  const change = (changes: Partial<Params>, what: string) => {
    setDraft({ ...draft, ...changes });
    // The score slider changes two fields at once, so its change is reported whole, for example `{
    // scoreGreaterThan: 3, scoreLessThan: 8 }`. The others change one field and send just its
    // value: `{ sortOrder: 'SCORE_ASC' }` becomes `{ value: 'SCORE_ASC' }`.
    record(what, 'scoreLessThan' in changes ? changes : { value: Object.values(changes)[0] });
  };
  // Memoized so that the header options keep their identity while the draft changes. The buttons
  // use nothing from the draft; one that did would need it among the dependencies, or it would see
  // an old copy.
  const header = useMemo(
    () => ({
      // Does not touch the store. The draft is local state and is lost when the screen unmounts.
      headerLeft: () => (
        <CloseButton
          buttonId="activityCatalogueFilters.closeButton"
          onPress={() => {
            goBack();
            record('Close Button pressed');
          }}
        />
      ),
      // Takes effect at once, with no need for Apply: it resets the store itself and ignores the
      // draft.
      headerRight: () => (
        <InlineTextButton
          allowFontScaling={false}
          buttonId="activityCatalogueFilters.clearButton"
          label="Clear"
          onPress={() => {
            goBack();
            reset();
            record('Clear Button pressed');
          }}
        />
      ),
    }),
    [goBack, reset],
  );
  useNewScreenHeaderStyle('Filter', header);
  // `includeNullScores` is shown the other way round: the box is ticked when it is false, so
  // ticking "Only show logs with meal scores" stores false. A missing keyword becomes an empty
  // string to keep the input controlled.
  const { focusOn, includeNullScores, keyword, scoreGreaterThan, scoreLessThan, sortOrder } = draft;
  return (
    <ScrollingScreenContainer
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      touchesEdges="bottom">
      <Separated>
        <Section title="Focus on">
          <CheckBoxes
            onChange={(value) => change({ focusOn: value }, 'Focus on option pressed')}
            options={KINDS}
            selectedValue={focusOn}
          />
        </Section>
        <OpacityButton
          accessibilityRole="checkbox"
          accessibilityState={{ checked: !includeNullScores }}
          onPress={() =>
            change({ includeNullScores: !includeNullScores }, 'Only Show Logs with Meal Scores pressed')
          }
          style={styles.onlyScored}>
          <CheckBox checked={!includeNullScores} squared />
          <Title>Only show logs with meal scores</Title>
        </OpacityButton>
        <Section title="Keyword">
          <SearchInput
            accessibilityLabel="Keyword"
            onChangeText={(text) => setDraft({ ...draft, keyword: text })}
            placeholder="Keyword"
            value={keyword ?? ''}
          />
        </Section>
        <Section title={`Score (${scoreGreaterThan}-${scoreLessThan})`}>
          <RangeSlider
            accessibilityLabel="Score"
            max={10}
            min={0}
            onValuesChange={([from, to]) =>
              change({ scoreGreaterThan: from, scoreLessThan: to }, 'Score option pressed')
            }
            values={[scoreGreaterThan, scoreLessThan]}
          />
        </Section>
        <Section title="Sort by">
          <CheckBoxes
            onChange={(value) => change({ sortOrder: value }, 'Sort by option pressed')}
            options={ORDERS}
            selectedValue={sortOrder}
          />
        </Section>
      </Separated>
      <TideraButton
        buttonId="activityCatalogueFilters.applyButton"
        disabled={isEqual(draft, searchParams)}
        onPress={() => {
          // Hands over the whole draft in one call, so several edits lead to one change of the
          // search. The button is disabled while draft and store are deeply equal, so choosing an
          // option and then the former one again disables it once more.
          setSearchParams(draft);
          goBack();
          record('Apply Button pressed');
        }}
        size="medium"
        title="Apply"
      />
    </ScrollingScreenContainer>
  );
}

/**
 * Takes its styles from the theme itself, so callers pass only a title and the control beneath it.
 */
function Section({ title, children }: PropsWithChildren<{ title: string }>) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.section}>
      <Title size="large">{title}</Title>
      {children}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { paddingBottom: spacing.l, paddingHorizontal: Layout.padding.screenHorizontal },
  section: { gap: spacing.s, paddingVertical: spacing.m },
  onlyScored: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.sm,
    minHeight: 56,
    paddingVertical: spacing.s,
  },
}));
