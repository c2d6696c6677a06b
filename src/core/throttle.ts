/** Works at once, and then at most once in each period, with what came last. Times are in milliseconds. */
export function throttle<Args extends unknown[]>(work: (...args: Args) => void, period: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let held: Args | undefined;
  const run = (args: Args) => {
    held = undefined;
    timer = setTimeout(() => {
      timer = undefined;
      if (held) run(held);
    }, period);
    work(...args);
  };
  const throttled = (...args: Args) => {
    if (timer) held = args;
    else run(args);
  };
  return Object.assign(throttled, {
    /** Does now what it has put off. */
    flush() {
      const args = held;
      held = undefined;
      if (args) work(...args);
    },
    /** Forgets what it has put off, and begins anew. */
    cancel() {
      held = undefined;
      clearTimeout(timer);
      timer = undefined;
    },
  });
}
