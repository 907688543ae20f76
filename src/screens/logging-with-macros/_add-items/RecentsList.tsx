/*
 * Shows sections of past entries, or one of three things in their place: a loading message, a
 * failure with a way to try again, or the caller's own empty component. The caller supplies the
 * keys and rows, while headings, lines and keyboard behaviour are set here. Sections that are
 * already there stay in view during a reload and after a failure.
 */
import type { ReactElement } from 'react';
import { type SectionListProps, View } from 'react-native';

import type { Section } from '@/data/foodItems/groupPastFoods';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { LoadingMessageWithIndicator } from '@/design-system/layout/LoadingMessageWithIndicator';
import { ListSectionHeader } from '@/design-system/lists/ListSectionHeader';
import { TideraSectionList } from '@/design-system/lists/TideraSectionList';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { RowLine, SectionLine } from './listLines';

/**
 * Keys and rows are typed by the same `Item` as the sections, so a caller cannot mix meals with
 * foods unnoticed.
 */
interface RecentsListProps<Item> extends Pick<
  SectionListProps<Item, Section<Item>>,
  'keyExtractor' | 'renderItem'
> {
  sections: Section<Item>[];
  isLoading: boolean;
  loadingMessage: string;
  /** They could not be loaded. */
  onTryAgain?: () => unknown;
  /** Shows when nothing is there and nothing is on its way. */
  ListEmptyComponent: ReactElement;
}

/** Past meals or foods under their headings. */
export function RecentsList<Item>({
  isLoading,
  ListEmptyComponent,
  loadingMessage,
  onTryAgain,
  sections,
  ...props
}: RecentsListProps<Item>) {
  const styles = createStyles(useTheme());
  // Loading with sections present does not count as waiting, or a refresh would put the message
  // over a readable list.
  const isWaiting = isLoading && !sections.length;
  // A given `onTryAgain` is itself the sign of failure and wins over the empty component. Both are
  // list content for the empty case, so neither shows beside sections.
  const nothing = onTryAgain ? (
    <LoadFailure failure="Your meals could not be loaded" refetch={onTryAgain} />
  ) : (
    ListEmptyComponent
  );
  return (
    <View style={styles.panel}>
      <TideraSectionList
        {...props}
        contentContainerStyle={styles.content}
        ItemSeparatorComponent={RowLine}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={isWaiting ? null : nothing}
        renderSectionHeader={({ section }) => (
          <>
            <ListSectionHeader
              defaultPadding
              title={section.title}
              titleProps={{ color: 'secondary' }}
              type="default-items"
            />
            <RowLine />
          </>
        )}
        SectionSeparatorComponent={SectionLine}
        sections={sections}
        stickySectionHeadersEnabled={false}
      />
      {isWaiting && (
        <View style={styles.waiting}>
          <LoadingMessageWithIndicator message={loadingMessage} />
        </View>
      )}
    </View>
  );
}

/**
 * `flexGrow` lets the content of an empty list fill the panel's height. The waiting message lies
 * over the list and keeps a height of 200 even in a lower panel.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  panel: { backgroundColor: colors.background.primary, flex: 1 },
  content: { flexGrow: 1 },
  waiting: { bottom: 0, left: 0, minHeight: 200, position: 'absolute', right: 0, top: 0 },
}));
