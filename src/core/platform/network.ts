import { addEventListener, fetch, type NetInfoState } from '@react-native-community/netinfo';
import type { NetworkState } from './types';

export async function getNetworkState(): Promise<NetworkState> {
  return toNetworkState(await fetch());
}

export function onNetworkChange(listener: (state: NetworkState) => void): () => void {
  return addEventListener((state) => listener(toNetworkState(state)));
}

/** Through a VPN, Android may call the internet unreachable while everything works. */
function toNetworkState({ type, isConnected, isInternetReachable }: NetInfoState): NetworkState {
  const isUnsure = type === 'vpn' && !isInternetReachable;
  return { isConnected, isInternetReachable: isUnsure ? null : isInternetReachable };
}
