/*
 * Offers two things to do with a zone: compare it, which leads to another screen, or change its
 * end time, which opens an editor beside the menu. The menu reports the title that was chosen, and
 * choose matches it against the constants.
 */
import { useNavigation } from '@react-navigation/native';
import { memo, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { UiZone } from '@/data/zones/UiZone';
import { TideraContextMenu } from '@/design-system/menus/TideraContextMenu';
import { useOpening } from '@/lib/hooks/useOpening';

import { ZoneEditEndTime } from './ZoneEditEndTime';

/**
 * Each title is both the text in the menu and the value that choose compares, so the titles must
 * differ from each other.
 */
const COMPARE = { title: 'Compare glucose response', systemIcon: 'arrow.right.arrow.left' };
const CHANGE_END = { title: 'Change end time', systemIcon: 'pencil' };

interface GlucoseResponseContextMenuPressableProps {
  zone: UiZone;
  /** A finger that rests on it opens the menu. Without it there are three dots to press. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** What can be done with a zone. */
export const GlucoseResponseContextMenuPressable = memo(function GlucoseResponseContextMenuPressable({
  zone,
  children,
  style,
}: GlucoseResponseContextMenuPressableProps) {
  const navigation = useNavigation();
  const endEditor = useOpening();
  // A missing or unknown title matches neither action and does nothing.
  const choose = (title?: string) => {
    if (title === COMPARE.title) navigation.navigate('ZoneCompareSelect', { zoneId: zone.id });
    if (title === CHANGE_END.title) endEditor.open();
  };
  // The editor is mounted only while it is open, so isVisible can stay true, and closing it drops
  // whatever state it held.
  return (
    <>
      <TideraContextMenu
        actions={[COMPARE, CHANGE_END]}
        buttonId={`EntryDetailCard.ContextMenu.${zone.id}`}
        dropdownMenuMode={!children}
        onPress={({ nativeEvent: { name } }) => choose(name)}
        style={style}>
        {children}
      </TideraContextMenu>
      {endEditor.isOpen && (
        <ZoneEditEndTime isVisible setEditZoneEndTimeModalVisible={endEditor.close} zone={zone} />
      )}
    </>
  );
});
