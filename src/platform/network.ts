import NetInfo from '@react-native-community/netinfo';

interface NetworkState {
  isConnected: boolean | null;
  /** Null while unknown. */
  isInternetReachable: boolean | null;
}

export const readNetworkState = (): Promise<NetworkState> => NetInfo.fetch();

/** Tells of each change, at first of the present state. Gives the function that ends it. */
export const watchNetworkState = (listener: (state: NetworkState) => void): (() => void) =>
  NetInfo.addEventListener(listener);
