/** In this time a screen or a sheet has come or gone. */
const DURATION = 300;

/** Acts once the screen or sheet that was just opened or closed has come to rest. Answers what calls it off. */
export function afterTransition(act: () => void): () => void {
  const timer = setTimeout(act, DURATION);
  return () => clearTimeout(timer);
}
