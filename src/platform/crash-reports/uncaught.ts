/** Calls back with what nobody catches: an error in a press, a timer or a promise. */
export function onUncaught(report: (error: unknown) => void): void {
  const handle = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    report(error);
    handle(error, isFatal);
  });
  // While the app is developed, React Native follows promises itself.
  if (__DEV__) return;
  const engine = HermesInternal as { enablePromiseRejectionTracker?: (options: object) => void } | null;
  engine?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id: number, error: unknown) => report(error),
  });
}
