/*
 * Shows a modal with a search field and the zones that match it. The typed text passes through a
 * debounce into the search hook, whose result decides between a loading indicator, a list of cards
 * and a note that nothing was found. A press on a card hands the zone's id to the parent. The
 * parent owns visibility, so it also has to close the modal after a choice.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ZoneCard } from '@/components/zones/ZoneCard';
import { Layout } from '@/constants/Layout';
import { useFindMealZones } from '@/data/zones/useFindMealZones';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { useHeaderHeightPatched } from '@/design-system/headers/useHeaderHeightPatched';
import { SearchInput } from '@/design-system/inputs/SearchInput';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { TideraFlatList } from '@/design-system/lists/TideraFlatList';
import { TideraModal } from '@/design-system/sheets/TideraModal';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Headline } from '@/design-system/typography/Headline';
import { useDebounce } from '@/lib/hooks/useDebounce';

/**
 * Each keystroke starts the wait again: three letters typed 100 ms apart lead to one search, about
 * 300 ms after the last.
 */
const KEYWORD_WAIT_MS = 300;
/**
 * Added to the safe area below: an inset of 34 makes a padding of 66 under the last card.
 */
const BELOW_LIST = 32;

interface AddZoneModalProps {
  isVisible: boolean;
  /**
   * Called by the Cancel button and by the modal's own close request, such as the back button on
   * Android.
   */
  close: () => void;
  /**
   * Receives the id alone. Nothing in here closes the modal afterwards.
   */
  onSelectZone: (zoneId: string) => void;
}

/** Finds a scored meal of the past. */
export function AddZoneModal({ isVisible, close, onSelectZone }: AddZoneModalProps) {
  const styles = createStyles(useTheme());
  const { bottom, top } = useSafeAreaInsets();
  const headerHeight = useHeaderHeightPatched();
  // Undefined until the member types, which differs from the empty text left after clearing the
  // field. The input gets a string in both cases and so stays controlled. The parent keeps this
  // component mounted while it is hidden, so the text survives closing and opening.
  const [text, setText] = useState<string>();
  // The field shows the text at once, while the search follows with the debounced one. The hook is
  // called even while the modal is hidden.
  const { data: zones, loading } = useFindMealZones(useDebounce(text, KEYWORD_WAIT_MS));
  // The header's height includes the top inset: a height of 100 with an inset of 44 leaves 56 for
  // its content. Its texts don't grow freely with the system's font size, since that height is
  // fixed. Loading replaces an earlier list, and a missing result reads the same as an empty one.
  // Taps are marked as handled so that a card reacts to the first press while the keyboard is
  // open, instead of that press just closing the keyboard.
  return (
    <TideraModal
      animationType="slide"
      contentContainerStyle={styles.window}
      isVisible={isVisible}
      onRequestClose={close}>
      <TideraContentView edges={['left', 'right']} style={styles.content}>
        <View style={[styles.header, { height: headerHeight, paddingTop: top }]}>
          <View style={styles.side}>
            <InlineTextButton
              allowFontScaling={false}
              buttonId="addZoneModal.cancelButton"
              label="Cancel"
              onPress={close}
            />
          </View>
          <Headline accessibilityRole="header" maxFontSizeMultiplier={1}>
            Select glucose response
          </Headline>
          <View style={styles.side} />
        </View>
        <SearchInput
          onChangeText={setText}
          placeholder="Search previous logs"
          style={styles.search}
          value={text ?? ''}
        />
        {loading ? (
          <LoadingIndicator size="large" />
        ) : zones?.length ? (
          <TideraFlatList
            contentContainerStyle={[styles.list, { paddingBottom: BELOW_LIST + bottom }]}
            data={zones}
            floatingTabBarPadding={false}
            keyboardShouldPersistTaps="handled"
            keyExtractor={({ id }) => id}
            renderItem={({ item }) => <ZoneCard id={item.id} onPress={({ id }) => onSelectZone(id)} />}
          />
        ) : (
          <View style={styles.empty}>
            <Body>No results to display.</Body>
          </View>
        )}
      </TideraContentView>
    </TideraModal>
  );
}

/**
 * The two sides share the free width equally, so the title stays in the middle although only the
 * left side has a button. The list takes its distances from gap and padding.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  window: { backgroundColor: colors.background.primary, flex: 1 },
  content: { flex: 1 },
  header: { alignItems: 'center', flexDirection: 'row', paddingHorizontal: Layout.padding.screenHorizontal },
  side: { alignItems: 'flex-start', flex: 1 },
  search: { marginHorizontal: Layout.padding.screenHorizontal, marginVertical: spacing.s },
  list: {
    gap: 2 * Layout.margin.cardVertical,
    paddingHorizontal: Layout.padding.screenHorizontal,
    paddingTop: spacing.s,
  },
  empty: { alignItems: 'center', height: 100, justifyContent: 'center' },
}));
