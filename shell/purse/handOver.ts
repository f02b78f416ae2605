import { payDue } from 'services';
import { FloatManager } from 'shell/feedback/FloatManager';
import { refreshBars } from './refreshBars';

/** Rewards that were earned and never taken come now, where the player sees them: perhaps the page was closed too early. */
export const handOver = (): void => {
  const due = payDue();
  if (!due) return;
  const parts = [due.gold && `金币x${due.gold}`, due.keys && `钥匙x${due.keys}`];
  FloatManager.ins.showFloatTips(`获得${parts.filter(Boolean).join('，')}`);
  if (due.gold) FloatManager.ins.showFloatIcon_gold(20);
  refreshBars();
};
