import { Component, game, maybe } from 'engine';
import { GameData, VideoManager } from 'services';
import { FloatManager } from 'shell/feedback/FloatManager';
import { GiftButton } from './GiftButton';
import { giveHints } from './giveHints';

/** The first present is small and free, the later ones cost a video. */
const STAGES = [
  { isad: false, rewardscount: 1 },
  { isad: true, rewardscount: 2 },
  { isad: true, rewardscount: 3 },
] as const;

/** A present for each minute in the game, whatever screen is shown; the next minute begins when it is taken. Its node is a `GiftButton`. */
abstract class TimedGift extends Component {
  /** Seconds to wait. */
  totalTime = 60;
  rewardsstage = 0;
  /** Points at the first present. */
  hand = maybe();
  /** The game's time at which this minute began. */
  private since = 0;

  override load(): void {
    this.node.on('tap', this.onClick, this);
  }
  override enable(): void {
    this.refreshUI();
    this.every(this.refreshUI, 0.1);
  }

  protected get stage(): (typeof STAGES)[number] {
    return STAGES[this.rewardsstage] ?? STAGES[2];
  }
  protected get secondsLeft(): number {
    // Steps of time are added up as fractions.
    return Math.max(0, Math.ceil(this.since + this.totalTime - game.time - 1e-6));
  }
  protected readonly refreshUI = (): void => {
    const { stage, secondsLeft } = this;
    const isReady = secondsLeft === 0;
    const words = isReady ? '待领取' : GameData.Format_Time_mmss(secondsLeft);
    Object.assign(this.node.the(GiftButton), { num: `x${stage.rewardscount}`, words, isReady, ad: isReady && stage.isad });
    if (this.hand) this.hand.active = isReady && !stage.isad;
  };

  private onClick(): void {
    if (this.secondsLeft > 0) FloatManager.ins.showFloatTips('未到解锁时间');
    else if (this.stage.isad) VideoManager.getInstance().showVideo(this.give);
    else this.give();
  }
  private readonly give = (): void => {
    const { isad, rewardscount } = this.stage;
    giveHints(rewardscount);
    this.celebrate(rewardscount, isad);
    this.rewardsstage += 1;
    this.since = game.time;
    this.refreshUI();
    game.touches.ignoreDoubleTap();
  };
  protected abstract celebrate(count: number, isPaid: boolean): void;
}

export class getOnlinerewards extends TimedGift {
  override start(): void {
    this.node.active = GameData.ispenOnlinerewards;
  }
  protected override celebrate(count: number, isPaid: boolean): void {
    if (isPaid) FloatManager.ins.showFloatIcon_freehint(count);
    FloatManager.ins.showFloatTips(`获得提示x${count}`);
  }
}

export class UFOrewards extends TimedGift {
  protected override celebrate(count: number): void {
    FloatManager.ins.showFloatIcon_freehint(count);
  }
}
