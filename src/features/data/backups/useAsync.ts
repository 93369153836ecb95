import { useState } from 'react';

/** The last answer of an operation, and how its last run went. A run never fails; the old answer stays then. */
export function useAsync<Args extends unknown[], Value>(operation: (...args: Args) => Promise<Value>) {
  const [value, setValue] = useState<Value>();
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState<unknown>();

  const run = async (...args: Args): Promise<void> => {
    setLoading(true);
    setError(undefined);
    try {
      setValue(await operation(...args));
    } catch (problem) {
      setError(problem ?? new Error('Failed'));
    } finally {
      setLoading(false);
    }
  };
  return [value, { loading, error, run }] as const;
}
