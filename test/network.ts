/**
 * Plays a phone that stays online: the watcher reports no change, and stopping it does nothing.
 */
export const readNetworkState = async () => ({ isConnected: true, isInternetReachable: true });
export const watchNetworkState = () => () => {};
