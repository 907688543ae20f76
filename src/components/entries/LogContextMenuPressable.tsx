import { memo, type ReactNode, useCallback, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { FullScreenFoodImage } from '@/components/food/FullScreenFoodImage';
import { DevicePlatform } from '@/constants/DevicePlatform';
import type { UiEntry } from '@/data/entries/UiEntry';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import type { MenuEvent } from '@/design-system/menus/MenuAction';
import { TideraContextMenu } from '@/design-system/menus/TideraContextMenu';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { useNavigateToEntryDetail } from '@/navigation/core/useNavigateToEntryDetail';

import { EditEntryTimeModal } from './EditEntryTimeModal';
import { getLogMenuActions } from './getLogMenuActions';
import { useConfirmLogDeletion } from './useConfirmLogDeletion';
import { useEditOrCopyLog } from './useEditOrCopyLog';

interface LogContextMenuPressableProps {
  entry: UiEntry;
  foodLogWithFoodItems?: FoodLogWithFoodItems | null;
  isOnEntryDetailsScreen?: boolean;
  /** A finger that rests on it opens the menu. Without it there are three dots to press. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** On Android the content stands alone, without a menu. */
  disableAndroid?: boolean;
}

/** The menu of one log: edit it, move it, copy it, delete it, open it. */
export const LogContextMenuPressable = memo(function LogContextMenuPressable({
  disableAndroid = false,
  ...props
}: LogContextMenuPressableProps) {
  // Most cards of a long day take this way, and so cost nothing of the menu.
  if (disableAndroid && DevicePlatform.isAndroid && props.children) return props.children;
  return <LogMenu {...props} />;
});

/** A window that a long list of menus holds only where it has been asked for. */
function useWindow() {
  const [state, setState] = useState<'unused' | 'open' | 'closed'>('unused');
  const open = useCallback(() => setState('open'), []);
  const close = useCallback(() => setState('closed'), []);
  return { wasOpened: state !== 'unused', isOpen: state === 'open', open, close };
}

function LogMenu({
  entry,
  foodLogWithFoodItems,
  isOnEntryDetailsScreen = false,
  children,
  style,
}: Omit<LogContextMenuPressableProps, 'disableAndroid'>) {
  const log = { entry, foodLogWithFoodItems, isOnEntryDetailsScreen };
  const timeEditor = useWindow();
  const photo = useWindow();
  const { copy, edit } = useEditOrCopyLog(log);
  const confirmDeletion = useConfirmLogDeletion(log);
  const navigateToEntryDetail = useNavigateToEntryDetail();
  const actions = getLogMenuActions(entry, isOnEntryDetailsScreen);
  const run = {
    edit,
    editTime: timeEditor.open,
    copy,
    delete: confirmDeletion,
    viewDetails() {
      posthogCapture('Entry Detail Context Menu - View Entry Details Pressed');
      navigateToEntryDetail(entry.id, entry.type);
    },
    viewPhoto() {
      posthogCapture('Entry Detail Context Menu - View Photo Pressed');
      photo.open();
    },
  };
  const choose = ({ nativeEvent: { name } }: MenuEvent) => {
    const action = actions.find(({ title }) => title === name);
    if (action) run[action.id]();
  };
  return (
    <>
      <TideraContextMenu
        actions={actions}
        buttonId={`EntryDetailCard.ContextMenu.${entry.id}`}
        dropdownMenuMode={!children}
        onPress={choose}
        style={style}>
        {children}
      </TideraContextMenu>
      {timeEditor.wasOpened && (
        <EditEntryTimeModal entry={entry} isVisible={timeEditor.isOpen} onHide={timeEditor.close} />
      )}
      {photo.wasOpened && entry.imageKey && (
        <FullScreenFoodImage imageKey={entry.imageKey} isOpen={photo.isOpen} onClose={photo.close} />
      )}
    </>
  );
}
