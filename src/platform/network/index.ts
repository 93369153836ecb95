import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

/** Calls back each time the device has found a network: the last one again, or another. */
export function onNetworkFound(listener: () => void): () => void {
  let last: NetworkState | undefined;
  void getNetworkStateAsync().then((state) => {
    last ??= state;
  });
  const subscription = addNetworkStateListener((state) => {
    // Phones also report each change of its strength. That it leads anywhere may turn out a little later.
    const isFound = state.type !== last?.type || (state.isInternetReachable && !last?.isInternetReachable);
    last = state;
    if (isFound && state.isConnected) listener();
  });
  return () => subscription.remove();
}
