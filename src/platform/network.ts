import NetInfo from '@react-native-community/netinfo';

interface NetworkState {
  isConnected: boolean | null;
  /** Null while unknown. */
  isInternetReachable: boolean | null;
}

export const readNetworkState = (): Promise<NetworkState> => NetInfo.fetch();
