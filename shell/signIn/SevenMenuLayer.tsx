/*
 * Builds the sheet of daily rewards and runs the claiming of them. The services decide what is
 * due; the layer asks them, lets the coins or hints fly, refreshes the bars and redraws itself.
 * Both buttons end in show, one directly and the other after a video. refreshUI is the one place
 * that brings cells, buttons and remark in line with the stored days, and a check each second
 * calls it when the answer has changed.
 */
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { INK, TYPE } from 'art/components/ui/caption';
import { PopupPanel } from 'art/components/ui/PopupPanel';
import { Portrait } from 'art/components/ui/Portrait';
import { SignInCell } from 'art/components/ui/SignInCell';
import { prop } from 'art/props';
import { at } from 'art/svg';
import { UIAni_Breathe } from 'behaviours/loops';
import { Label, link, type Markup, tween } from 'engine';
import { canSignIn, type SignInReward, signIn, signInAhead, signInDays, signInRewards, VideoManager } from 'services';
import { BaseLayer } from 'shell/BaseLayer';
import { FloatManager } from 'shell/feedback/FloatManager';
import { PopupLayer } from 'shell/PopupLayer';
import { refreshBars } from 'shell/purse/refreshBars';
import { SignItem } from './SignItem';

/** The more gold, the more coins, and the further they scatter. */
const COINS = [
  { from: 500, count: 40, spread: 75 },
  { from: 300, count: 30, spread: 70 },
  { from: 0, count: 25, spread: 65 },
] as const;

/**
 * The first fitting step wins, so COINS has to stay sorted from high to low: 300 gold gives 30
 * coins, 299 gives 25. Rewards of type 1 are hints and skip the coins.
 */
const fly = ({ type, num }: SignInReward): void => {
  const coins = COINS.find(({ from }) => num >= from);
  if (type === 1) FloatManager.ins.showFloatIcon_freehint(num);
  else if (coins) FloatManager.ins.showFloatIcon_gold(coins.count, coins.spread);
};

/** What grandpa, who counts everything, says to the sheet. */
const REMARKS = {
  open: '天天来，金币我替你数着。',
  taken: '今天的拿好，明天赶早！',
  full: '七天全勤！我都没做到。',
} as const;

/** So far the days come down when all are claimed. */
const FULL = -58;

/** Seven rewards, one for each day on which the player comes. Missed days cost nothing. */
class SevenMenuLayer extends BaseLayer {
  btn_close = link();
  btn_sign = link(CaptionButton);
  btn_double = link();
  itemArray = link();
  remark = link(Label);
  /**
   * The answer of canSignIn that is on display now; watchDate compares against it to notice a
   * change.
   */
  private claimable = false;

  override load(): void {
    this.onTap(this.btn_close, this.animationOut);
    this.onTap(this.btn_sign.node, this.onClickSign);
    this.onTap(this.btn_double, this.onClickDouble);
    // Draws the sheet at once, since the check below is there for later changes only.
    this.refreshUI();
    this.every(this.watchDate, 1);
  }

  /**
   * Can be called at any time, as it reads everything afresh. When all days are claimed, both
   * buttons vanish and the days slide into place in 0.3 s, or at once if the layer is not running
   * yet.
   */
  refreshUI(): void {
    const count = signInDays();
    const isFull = count >= signInRewards.length;
    // Has to be set before the cells and the button are refreshed, because both take their state
    // from it.
    this.claimable = canSignIn();
    for (const item of this.itemArray.all(SignItem)) item.refreshUI(this.claimable, count);
    Object.assign(this.btn_sign, { caption: this.claimable ? '签到' : '已签到', disabled: !this.claimable });
    this.btn_sign.node.active = !isFull;
    this.btn_double.active = !isFull;
    // The days take the place of the buttons too.
    if (isFull) tween(this.itemArray).to(this.isRunning ? 0.3 : 0, { y: FULL }, 'quadInOut');
    this.remark.text = REMARKS[isFull ? 'full' : this.claimable ? 'open' : 'taken'];
  }
  /** Midnight may come while the sheet is open. */
  private readonly watchDate = (): void => {
    if (this.claimable !== canSignIn()) this.refreshUI();
  };

  private onClickSign(): void {
    const rewards = signIn();
    // With no reward returned, the tip is undefined and show falls back to an empty one, so
    // nothing floats up.
    this.show(rewards, rewards[0]?.tip);
  }
  private onClickDouble(): void {
    VideoManager.getInstance().showVideo(() => {
      const rewards = signInAhead();
      const [ahead] = rewards;
      // Only a hint reward brings its tip along here; for gold the flying coins have to do.
      this.show(rewards, ahead?.type === 1 ? ahead.tip : '');
    });
  }
  /**
   * A video may end after the sheet has been closed: the reward still flies and the bars are
   * refreshed, but the sheet is redrawn only while it is alive.
   */
  private show(rewards: readonly SignInReward[], tip = ''): void {
    rewards.forEach(fly);
    if (tip) FloatManager.ins.showFloatTips(tip);
    refreshBars();
    if (this.isAlive) this.refreshUI();
  }
}

/**
 * Indexed by the type of a reward, so the order matters: 0 is the coin, 1 the light bulb.
 */
const SIGNS = ['coin', 'light-bulb'] as const;
/**
 * Runs from the outside in, so the middle coin is drawn last and lies on top. Sizes go from 64 at
 * the edges over 74 to 84 in the middle.
 */
const heap = [-2, 2, -1, 1, 0].map((i) => at(i * 42, Math.abs(i) * 5, prop('coin', 84 - Math.abs(i) * 10))).join('');

/** Three days to a row, and the last one alone across the whole sheet. */
const Day = ({ row }: { row: number }): Markup => {
  const isLast = row === signInRewards.length - 1;
  // Row 4, for example, gets x (1 - 1) * 168 = 0 and y 178 - 186 = -8, the middle of the second
  // line.
  const place = isLast ? { y: -188, w: 486, h: 160, art: heap } : { x: ((row % 3) - 1) * 168, y: 178 - Math.floor(row / 3) * 186 };
  return (
    <SignInCell day="" amount="" prize={SIGNS[signInRewards[row]?.type ?? 0]} {...place}>
      <SignItem id={row} />
    </SignInCell>
  );
};

export const sevenLayer = (): Markup => (
  <PopupLayer name="sevenLayer">
    <SevenMenuLayer
      animationState="scaleTo"
      btn_close="./panel/close"
      btn_sign="./panel/sign"
      btn_double="./panel/ahead"
      itemArray="./panel/days"
      remark="./panel/remark"
    />
    <PopupPanel name="panel" title="每日签到" h={900} y={-20} closable>
      <Portrait who="grandpa" mood="laughing" d={84} x={-204} y={330}>
        <UIAni_Breathe />
      </Portrait>
      <Label name="remark" size={TYPE.small} color={INK} x={30} y={330} />
      <node name="days">
        {signInRewards.map((_, row) => (
          <Day row={row} />
        ))}
      </node>
      <CaptionButton name="sign" caption="签到" tone="green" w={220} h={104} x={-134} y={-348} />
      <CaptionButton name="ahead" caption="提前签到" tone="yellow" badge="video" w={250} h={104} x={118} y={-348} />
    </PopupPanel>
  </PopupLayer>
);
