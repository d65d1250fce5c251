import { useRef, useState } from 'react';

/**
 * The same function at every drawing, which does what the latest `action` does. Rows of a long list, which are drawn
 * anew only when their props change, take such functions.
 */
export function useSteady<Given extends unknown[], Result>(
  action: (...given: Given) => Result,
): (...given: Given) => Result {
  const latest = useRef(action);
  latest.current = action;
  const [steady] = useState(
    () =>
      (...given: Given) =>
        latest.current(...given),
  );
  return steady;
}
