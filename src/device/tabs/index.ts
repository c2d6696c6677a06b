import type { Tabs } from './contract';
import { inTurn } from './queue';

export const tabs: Tabs = {
  inTurn,
  asFirst: async (_, work) => work(),
  onWritten() {},
  askBeforeClosing() {},
  restart() {},
  async renew() {},
};
