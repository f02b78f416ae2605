import { CaptionButton } from 'art/components/ui/CaptionButton';
import { CurrencyBar } from 'art/components/ui/CurrencyBar';
import { KeyRow } from 'art/components/ui/KeyRow';
import { PopupPanel } from 'art/components/ui/PopupPanel';
import { link, type Markup } from 'engine';
import { clearsSoFar, GameData, owe, RandomUtils, settle, VideoManager } from 'services';
import { BaseLayer } from 'shell/BaseLayer';
import { FloatManager } from 'shell/feedback/FloatManager';
import { afterRewards } from 'shell/leaveLevel';
import { PopupLayer } from 'shell/PopupLayer';
import { ticketBar as TicketBar } from 'shell/purse/bars';
import { refreshBars } from 'shell/purse/refreshBars';
import { Box, ClosedBox, type Prize } from './Box';

const BOXES = 9;
/** Keys in one go. */
const KEYS = 3;

/** Of a hundred boxes with gold, so many hold no more than this. */
const GOLD = [
  [60, 50],
  [80, 100],
  [89, 150],
  [100, 200],
] as const;

const anyGold = (): Prize => {
  const chance = RandomUtils.getRandomInt(1, 100);
  return { kind: 'gold', amount: GOLD.find(([most]) => chance <= most)?.[1] ?? 50 };
};
const TICKET: Prize = { kind: 'ticket', amount: 1 };

/** Eight boxes with gold, and a ticket in any of nine places. */
const dealt = (): Prize[] => Array.from({ length: BOXES - 1 }, anyGold).toSpliced(RandomUtils.getRandomInt(0, BOXES - 1), 0, TICKET);

/** Nine boxes, and a key for each try. */
class OpenBoxLayer extends BaseLayer {
  boxParent = link();
  /** Keys and tickets; they make room for the buttons. */
  belongings = link();
  keys = link(KeyRow);
  btn_video = link();
  btn_continue = link();
  /** These keys are a present; else the player has paid with his own. */
  isFree = false;
  private keyCount = KEYS;
  /** So many of them are still the player's if the page closes now. */
  private owed = 0;
  private opened = 0;

  override load(): void {
    this.owed = this.isFree ? 0 : KEYS;
    for (const box of this.boxParent.all(Box)) this.onTap(box.node, () => this.onClickBox(box));
    this.onTap(this.btn_video, () => VideoManager.getInstance().showVideo(this.addKeys));
    this.onTap(this.btn_continue, this.onClickContinue);
    this.refreshUI();
  }

  private onClickBox(box: Box): void {
    if (box.isOpen) return;
    if (this.keyCount <= 0) {
      FloatManager.ins.showFloatTips('钥匙不足！');
      return;
    }
    // Whoever comes here for the first time leaves with a ticket.
    const isSure = this.opened === KEYS - 1 && clearsSoFar() === 3;
    const prize = isSure ? TICKET : box.prize;
    this.keyCount -= 1;
    // Presents are used up first.
    if (this.owed > this.keyCount) {
      this.owed -= 1;
      settle({ keys: 1 });
    }
    this.opened += 1;
    box.open(prize);
    this.give(prize);
    this.refreshUI();
  }
  private give({ kind, amount }: Prize): void {
    if (kind === 'gold') {
      GameData.addGold(amount);
      FloatManager.ins.showFloatTips(`获得金币x${amount}`);
      FloatManager.ins.showFloatIcon_gold(20);
    } else {
      GameData.addFragment(amount);
      FloatManager.ins.showFloatTips(`获得福利卷x${amount}`);
    }
    GameData.storage();
    refreshBars();
  }
  private readonly addKeys = (): void => {
    this.keyCount += KEYS;
    this.owed += KEYS;
    owe({ keys: KEYS });
    if (this.isAlive) this.refreshUI();
  };
  private onClickContinue(): void {
    this.node.destroy();
    afterRewards();
  }
  private refreshUI(): void {
    const isOut = this.keyCount <= 0;
    this.keys.keys = this.keyCount;
    this.belongings.y = isOut ? 0 : -64;
    this.btn_continue.active = isOut;
    this.btn_video.active = isOut && this.opened < BOXES;
  }
}

export const openBoxLayer = ({ isFree = false } = {}): Markup => (
  <PopupLayer name="openBoxLayer">
    <OpenBoxLayer
      animationState="scaleTo"
      isFree={isFree}
      boxParent="./panel/boxes"
      belongings="./panel/belongings"
      keys="./panel/belongings/keys"
      btn_video="./panel/video"
      btn_continue="./panel/continue"
    />
    <PopupPanel name="panel" title="点击宝箱获得奖励" tone="orange" h={940} w={640}>
      <node name="boxes" y={90}>
        {dealt().map((prize, i) => (
          <ClosedBox name={`${i + 1}`} prize={prize} x={((i % 3) - 1) * 186} y={(1 - Math.floor(i / 3)) * 176} />
        ))}
      </node>
      <node name="belongings">
        <KeyRow name="keys" y={-250} x={-120} />
        <CurrencyBar kind="tickets" more={false} y={-250} x={150}>
          <TicketBar />
        </CurrencyBar>
      </node>
      <CaptionButton name="video" caption="补充钥匙" icon="key" tone="green" badge="video" w={288} x={-152} y={-370} />
      <CaptionButton name="continue" caption="返回首页" tone="violet" w={272} x={148} y={-370} />
    </PopupPanel>
  </PopupLayer>
);
