import type { NavigationAction, NavigationState, PartialState } from '@react-navigation/native';

import { navigationRef } from './navigationRef';

type State = NavigationState | PartialState<NavigationState>;
interface Way {
  name: string;
  /** The next step of the way, within that screen. */
  params?: { screen?: string; params?: object };
}

const isWay = (payload?: object): payload is Way => payload !== undefined && 'name' in payload;

/** The stack in front, or that of any tab: what lies in the others stays open. */
const findOpen = ({ index = 0, routes, type }: State, name: string) =>
  type === 'tab' ? routes.find((route) => route.name === name) : routes[index];

/**
 * A link leads from the root down. A stack on its way that is open already would close its screens unasked: it is told
 * only what to open within. So the way begins there.
 */
export function beginWhereOpen<Action extends NavigationAction>(action: Action): Action {
  if (action.type !== 'NAVIGATE' || !isWay(action.payload) || !navigationRef.isReady()) return action;
  let state: State | undefined = navigationRef.getRootState();
  let way = action.payload;
  for (;;) {
    const open: State['routes'][number] | undefined = state && findOpen(state, way.name);
    const { screen, ...next } = way.params ?? {};
    if (!open?.state || open.name !== way.name || !screen) break;
    state = open.state;
    way = { ...next, name: screen };
  }
  return { ...action, payload: way, target: state?.key };
}
