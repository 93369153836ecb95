import { useDeferredValue } from 'react';

/** For a long FlashList: the rows that are seen are drawn first and in one go, those around them right after. */
export const useSeenFirst = () => ({
  drawDistance: useDeferredValue(250, 0),
  overrideProps: { initialDrawBatchSize: 8 },
});
