/*
 * Draws the top row of the inbox: a close button, the centred title and the actions, with a search
 * field that opens under the row. Whether the field is open is state kept here, while the search
 * text and the filter belong to the caller and come in as props. Text typed in the field goes
 * straight up through onSearchChange and returns as searchQuery. The props that FilterDropdown
 * needs are not named here but handed on to it as they come.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useState } from 'react';
import { View } from 'react-native';

import { IconOpacityButton } from '@/design-system/buttons/IconOpacityButton';
import { SearchInput } from '@/design-system/inputs/SearchInput';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title2 } from '@/design-system/typography/Title2';

import { FilterDropdown, type FilterDropdownProps } from './FilterDropdown';

/**
 * Sets the size of the icons on the right and, together with GAP, the width reserved for them on
 * both sides, so the row stays balanced when it changes.
 */
const ICON_SIZE = 22;
const GAP = 12;

/**
 * Whatever FilterDropdown requires is required here, too, since the rest of the props is spread
 * into it.
 */
interface InboxHeaderProps extends FilterDropdownProps {
  title?: string;
  /**
   * False takes away search, filter and disclosure together, and the search field with them. The
   * button for a new conversation depends on its own callback alone.
   */
  showInboxActions?: boolean;
  onNewConversation?: () => void;
  /**
   * Without this callback its button is not drawn and no width is reserved for it.
   */
  onReviewDisclosure?: () => void;
  onClose: () => void;
  searchQuery: string;
  onSearchChange: (text: string) => void;
}

/** The head of the inbox, with a search that opens below it. */
export function InboxHeader({
  title = 'Inbox',
  showInboxActions = true,
  onNewConversation,
  onReviewDisclosure,
  onClose,
  searchQuery,
  onSearchChange,
  ...filter
}: InboxHeaderProps) {
  const styles = createStyles(useTheme());
  const [isSearching, setIsSearching] = useState(false);
  const toggleSearch = () => {
    // The query lives with the caller, so hiding the field does not empty it. Without this the
    // list would stay narrowed with no field to show why.
    if (isSearching) onSearchChange('');
    setIsSearching(!isSearching);
  };
  // Search and filter count as two, the disclosure as one more. With all of them and a new
  // conversation button there are 4 places, so both sides get a minWidth of 4 * (22 + 12) = 136. A
  // new action in the row must be counted here, or the title moves off the middle.
  const actions = (showInboxActions ? 2 : 0) + (showInboxActions && onReviewDisclosure ? 1 : 0);
  // The title stays in the middle: what it has on its right it gets on its left, too.
  const side = [styles.side, { minWidth: (actions + (onNewConversation ? 1 : 0)) * (ICON_SIZE + GAP) }];
  return (
    <View style={styles.head}>
      <View style={styles.row}>
        <View style={side}>
          <IconOpacityButton
            accessibilityLabel="Close"
            buttonId="inbox.close"
            hitSlop={10}
            name="close"
            onPress={onClose}
          />
        </View>
        <Title2 accessibilityRole="header" adjustsFontSizeToFit numberOfLines={1} style={styles.title}>
          {title}
        </Title2>
        <View style={[side, styles.actions]}>
          {showInboxActions && (
            <>
              {onReviewDisclosure && (
                <IconOpacityButton
                  accessibilityLabel="Quorvi and your data"
                  buttonId="inbox.reviewDisclosure"
                  hitSlop={8}
                  iconProps={{ size: ICON_SIZE }}
                  IconComponentFunction={MaterialCommunityIcons}
                  name="shield-check"
                  onPress={onReviewDisclosure}
                />
              )}
              <IconOpacityButton
                accessibilityLabel="Search conversations"
                buttonId="inbox.search"
                hitSlop={8}
                iconProps={{ size: ICON_SIZE }}
                name="search"
                onPress={toggleSearch}
              />
              <FilterDropdown {...filter} />
            </>
          )}
          {onNewConversation && (
            <IconOpacityButton
              accessibilityLabel="New Quorvi conversation"
              buttonId="quorvi.newConversation"
              hitSlop={8}
              iconProps={{ size: ICON_SIZE }}
              IconComponentFunction={MaterialCommunityIcons}
              name="square-edit-outline"
              onPress={onNewConversation}
            />
          )}
        </View>
      </View>
      {showInboxActions && isSearching && (
        <SearchInput
          autoFocus
          clearable
          onChangeText={onSearchChange}
          onClear={() => onSearchChange('')}
          placeholder="Search conversations"
          style={styles.search}
          value={searchQuery}
        />
      )}
    </View>
  );
}

/**
 * Both sides have flex 1 and the title flex 2, so the title gets half of the row unless the
 * minWidth of the sides takes more.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  head: { borderBottomColor: colors.glassDivider, borderBottomWidth: 1, paddingHorizontal: spacing.m },
  row: { alignItems: 'center', flexDirection: 'row', minHeight: 60 },
  side: { alignItems: 'center', flex: 1, flexDirection: 'row' },
  title: { flex: 2, textAlign: 'center' },
  actions: { gap: GAP, justifyContent: 'flex-end' },
  search: { marginBottom: spacing.sm },
}));
