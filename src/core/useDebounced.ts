import { useEffect, useMemo, useRef } from 'react';

/** Does something once its calls have paused, with what the last of them said. */
export function useDebounced<Args extends unknown[]>(action: (...args: Args) => void, pause: number) {
  const latest = useRef(action);
  latest.current = action;
  const debounced = useMemo(() => {
    let timer: ReturnType<typeof setTimeout>;
    const cancel = () => clearTimeout(timer);
    const run = (...args: Args) => {
      cancel();
      timer = setTimeout(() => latest.current(...args), pause);
    };
    return { run, cancel };
  }, [pause]);
  useEffect(() => debounced.cancel, [debounced]);
  return debounced;
}
