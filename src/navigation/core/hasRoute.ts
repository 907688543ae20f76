import type { RootRoutes } from './routes';

let routes: readonly { name: string }[] = [];

/** The root navigator tells here what a signed-in member can open. */
export function setRootRoutes(list: readonly { name: string }[]): void {
  routes = list;
}

/** Whether the root stack lists that route, so that nothing offers a way to a screen that is not there. */
export const hasRoute = (name: keyof RootRoutes): boolean => routes.some((route) => route.name === name);
