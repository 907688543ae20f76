import type { RouteName } from './routes';

type Names = readonly { name: string }[];

let stacks: readonly Names[] = [];

/** The navigators tell here what a signed-in member can open. */
export function setKnownRoutes(...lists: Names[]): void {
  stacks = lists;
}

/** Whether the app has that screen, so that nothing offers a way to one that is not there. */
export const hasRoute = (name: RouteName): boolean =>
  stacks.some((routes) => routes.some((route) => route.name === name));
