import { watchNetworkState } from '@/platform/network';

/** Resolves when the phone has come back online, and after so long in any case. */
export const untilOnlineAgain = (longestMs: number): Promise<void> =>
  new Promise((resolve) => {
    let wasOffline = false;
    const end = () => {
      clearTimeout(timer);
      unwatch();
      resolve();
    };
    const timer = setTimeout(end, longestMs);
    const unwatch = watchNetworkState(({ isInternetReachable }) => {
      if (isInternetReachable && wasOffline) end();
      wasOffline ||= isInternetReachable === false;
    });
  });
