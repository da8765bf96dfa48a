import { addEventListener, fetch, type NetInfoState } from '@react-native-community/netinfo';
import type { NetworkState } from './types';

export async function getNetworkState(): Promise<NetworkState> {
  return toNetworkState(await fetch());
}

export function onNetworkChange(listener: (state: NetworkState) => void): () => void {
  return addEventListener((state) => listener(toNetworkState(state)));
}

function toNetworkState({ isConnected, isInternetReachable }: NetInfoState): NetworkState {
  return { isConnected, isInternetReachable };
}
