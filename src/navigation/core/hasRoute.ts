import type { RootRoutes } from './routes';

let listed: ReadonlySet<string> = new Set();

/** The root navigator tells here what a signed-in member can open. */
export function setRootRouteNames(names: readonly string[]): void {
  listed = new Set(names);
}

/** Whether the root stack lists that route, so that nothing offers a way to a screen that is not there. */
export const hasRoute = (name: keyof RootRoutes): boolean => listed.has(name);
