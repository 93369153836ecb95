export function onUncaught(report: (error: unknown) => void): void {
  // Without an error it is the browser's own notice, as of a size that changed while it was measured.
  window.addEventListener('error', ({ error }) => error && report(error));
  window.addEventListener('unhandledrejection', ({ reason }) => report(reason));
}
