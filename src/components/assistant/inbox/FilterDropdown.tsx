/*
 * Puts a menu behind a filter icon, with the choice between all and archived conversations and, if
 * the parent passes onMarkAllRead, an entry for that. The filter belongs to the parent: it comes
 * in as a prop, decides the selected entry and the dot, and a choice goes back through
 * onFilterChange.
 */
import { View } from 'react-native';

import { ConversationFilter } from '@/data/gql/enums';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { ContextMenu } from '@/design-system/menus/ContextMenu';
import type { MenuEvent } from '@/design-system/menus/MenuAction';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

export interface FilterDropdownProps {
  filter: ConversationFilter;
  onFilterChange: (filter: ConversationFilter) => void;
  onMarkAllRead?: () => void;
}

/**
 * Both the entry's title and what choose compares with, so the two cannot drift apart.
 */
const MARK_ALL_READ = 'Mark all as read';
const FILTERS = [
  { title: 'All', id: ConversationFilter.All, systemIcon: 'list.bullet' },
  { title: 'Archived', id: ConversationFilter.Archived, systemIcon: 'archivebox' },
];

/** Which conversations are listed. A dot tells that it is not all of them. */
export function FilterDropdown({ filter, onFilterChange, onMarkAllRead }: FilterDropdownProps) {
  const styles = createStyles(useTheme());
  const markAllRead = { title: MARK_ALL_READ, id: 'mark_all_read', systemIcon: 'checkmark.circle' };
  // Entries are told apart by title and not by id, so no two may share one. 'Archived' finds the
  // second filter and passes on its id; a title that is not in the list changes nothing.
  const choose = ({ nativeEvent: { name } }: MenuEvent) => {
    if (name === MARK_ALL_READ) return onMarkAllRead?.();
    const chosen = FILTERS.find(({ title }) => title === name);
    if (chosen) onFilterChange(chosen.id);
  };
  return (
    <ContextMenu
      accessibilityLabel="Filter conversations"
      actions={[
        ...FILTERS.map((option) => ({ ...option, selected: option.id === filter })),
        ...(onMarkAllRead ? [markAllRead] : []),
      ]}
      dropdownMenuMode
      hitSlop={10}
      onPress={choose}>
      <View testID="inbox.filter">
        <TideraIcon color="primary" name="filter-list" size={22} />
        {filter !== ConversationFilter.All && <View style={styles.dot} />}
      </View>
    </ContextMenu>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  dot: {
    backgroundColor: colors.text.accent,
    borderRadius: 4,
    height: 8,
    position: 'absolute',
    right: -2,
    top: -2,
    width: 8,
  },
}));
