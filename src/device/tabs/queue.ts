import type { Tabs } from './contract';

const last = new Map<string, Promise<unknown>>();

/** One after the other within this tab. */
export const inTurn: Tabs['inTurn'] = async (name, work) => {
  const before = last.get(name);
  const turn = (async () => {
    await before?.catch(() => {});
    return work();
  })();
  last.set(name, turn);
  return turn;
};
