import type { RouteName } from './routes';

let stacks: readonly object[] = [];

/** The navigators tell here what a signed-in member can open. */
export function setKnownRoutes(...lists: object[]): void {
  stacks = lists;
}

/** Whether the app has that screen, so that nothing offers a way to one that is not there. */
export const hasRoute = (name: RouteName): boolean => stacks.some((routes) => name in routes);
