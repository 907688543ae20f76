import type { NowRoutes, RootRoutes } from './routes';

let routes: readonly { name: string }[] = [];

/** The navigators tell here what a signed-in member can open: the root stack's screens and those of Today. */
export function setKnownRoutes(list: readonly { name: string }[]): void {
  routes = list;
}

/** Whether the app has that screen, so that nothing offers a way to one that is not there. */
export const hasRoute = (name: keyof RootRoutes | keyof NowRoutes): boolean =>
  routes.some((route) => route.name === name);
