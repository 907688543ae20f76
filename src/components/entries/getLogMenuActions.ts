/*
 * Builds the menu of a log by filtering one fixed list of actions. The kind of log decides on
 * editing, copying and deleting, while the photo and the details depend on the entry and on the
 * screen.
 */
import type { UiEntry } from '@/data/entries/UiEntry';
import { isAnyFoodLogType } from '@/data/logs/logTypes';
import type { MenuAction } from '@/design-system/menus/MenuAction';

type LogAction = 'edit' | 'editTime' | 'copy' | 'delete' | 'viewDetails' | 'viewPhoto';

interface LogMenuAction extends MenuAction {
  id: LogAction;
}

/** What can be done with a log of that kind. The phone's own records of water and rest can only be deleted. */
function getPossibleActions({ payload, type }: UiEntry): LogAction[] {
  // Water logged in the app can be changed but not copied. A missing payload falls through to the
  // next line.
  if (type === 'WATER_INTAKE' && payload?.source === 'tidera') return ['edit', 'editTime', 'delete'];
  if (type === 'WATER_INTAKE' || type === 'MINDFUL_TIME') return ['delete'];
  return ['edit', 'editTime', 'copy', 'delete'];
}

export function getLogMenuActions(entry: UiEntry, isOnEntryDetailsScreen = false): LogMenuAction[] {
  const isMeal = isAnyFoodLogType(entry.type);
  const what = isMeal ? 'meal' : 'log';
  // The filter keeps this order, so it is also the order in the menu.
  const all: LogMenuAction[] = [
    { id: 'edit', title: `Edit ${what}`, systemIcon: 'pencil' },
    { id: 'editTime', title: isMeal ? 'Edit meal time' : 'Edit time', systemIcon: 'clock' },
    { id: 'copy', title: `Copy ${what}`, systemIcon: 'doc.on.doc' },
    { id: 'delete', title: `Delete ${what}`, systemIcon: 'trash', destructive: true },
    { id: 'viewDetails', title: 'View meal details', systemIcon: 'arrow.forward' },
    { id: 'viewPhoto', title: 'View photo', systemIcon: 'photo' },
  ];
  const possible = getPossibleActions(entry);
  // These two ids never come from getPossibleActions, so they must be decided before its list is
  // asked.
  return all.filter(({ id }) => {
    if (id === 'viewPhoto') return Boolean(entry.imageKey);
    if (id === 'viewDetails') return isMeal && !isOnEntryDetailsScreen;
    return possible.includes(id);
  });
}
