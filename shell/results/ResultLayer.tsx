/*
 * Builds the victory popup and settles what becomes of the reward. resultLayer passes the win both
 * to the layout and to ResultLayer, which pays it once, pays it fivefold after a video, or gives
 * it up when the player moves straight on. A first win has neither the next nor the home button.
 * Paying comes before the bars are refreshed, and the popup is destroyed before the next screen is
 * asked for.
 */
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { Confetti } from 'art/components/ui/Confetti';
import { PopupPanel } from 'art/components/ui/PopupPanel';
import { Rays } from 'art/components/ui/Rays';
import { UIAni_Breathe, UIAni_Rotate } from 'behaviours/loops';
import { link, type Markup, maybe } from 'engine';
import {
  AudioManager,
  GameData,
  GameGlobal,
  ListenerManager,
  ListenerType,
  Platforms_Android,
  PopularLevelConfig,
  pay,
  payLate,
  settle,
  VideoManager,
  type Win,
} from 'services';
import { BaseLayer } from 'shell/BaseLayer';
import { Cast } from 'shell/Cast';
import { FloatManager } from 'shell/feedback/FloatManager';
import { PopupLayer } from 'shell/PopupLayer';
import { refreshBars } from 'shell/purse/refreshBars';
import { Applause } from 'shell/secrets';
import { NextLevel } from './NextLevel';
import { Prizes } from './Prizes';
import { winners } from './winners';

const bus = ListenerManager.getInstance();

/** A level is won: the reward is taken here. */
class ResultLayer extends BaseLayer {
  btn_normal = link();
  btn_video = link();
  /**
   * Optional links, because resultLayer passes no path for these two on a first win.
   */
  btn_next = maybe();
  btn_home = maybe();
  protected override sound = AudioManager.audioName.VICTORY;
  /**
   * Only a placeholder until resultLayer hands over the real win.
   */
  win: Win = { isFirst: false, clears: 0, reward: { gold: 0, keys: 0 } };

  override load(): void {
    Platforms_Android.getInstance().gameOver();
    if (this.win.isFirst && this.win.clears === 1) bus.trigger(ListenerType.REDPACKETLAYER);
    this.onTap(this.btn_normal, () => this.take(1));
    // A watched video leads to take(5); payRest is handed along for the case that the reward was
    // settled before the video came through.
    this.onTap(this.btn_video, () => VideoManager.getInstance().showVideo(() => this.take(5), this, this.payRest));
    this.onTap(this.btn_next, this.onClickNext);
    this.onTap(this.btn_home, () => bus.trigger(ListenerType.BACK_TO_MAIN));
  }

  /** Whoever has not waited for the video has taken or turned down one share, and the others are still to come. */
  private readonly payRest = (): void => {
    payLate(this.win.reward);
    refreshBars();
  };
  private take(times: 1 | 5): void {
    const { isFirst, reward } = this.win;
    pay(reward, times);
    // Gives 20, 30 or 40, and SPREAD needs an entry for each: a first win with video makes 30 + 10
    // = 40 coins, which scatter by 75. The number is for show only; the amount paid comes from
    // pay.
    const coins = (isFirst ? 30 : 20) + (times > 1 ? 10 : 0);
    FloatManager.ins.showFloatIcon_gold(coins, SPREAD[coins]);
    refreshBars();
    this.node.destroy();
    bus.trigger(ListenerType.BOXLAYER);
  }
  /** On to the next level: that turns the reward down. */
  private onClickNext(): void {
    // Too little energy leaves the popup open and the reward untouched, so it can still be taken.
    // A level without data counts as costing 0.
    if (GameData.localData.energy < (GameGlobal.currLevelData?.energy ?? 0)) {
      bus.trigger(ListenerType.OPEN_ADDENERGYLAYER);
      return;
    }
    settle(this.win.reward);
    this.node.destroy();
    bus.trigger(PopularLevelConfig.length ? ListenerType.SHOW_POPULARLEVELLAYER : ListenerType.NEXT_GAME);
  }
}
/** The more coins, the further they scatter. */
const SPREAD: Readonly<Record<number, number>> = { 20: 60, 30: 70, 40: 75 };

/** Upper edge of the panel. */
const TOP = 262;

/** Offers the reward of a win. */
export const resultLayer = (win: Win): Markup => {
  const { isFirst, clears } = win;
  // On the second and third clear that still count as first wins, the plain and the video button
  // change places if isbtnchange is set.
  const isSwapped = GameData.isbtnchange && isFirst && (clears === 2 || clears === 3);
  const [normalY, videoY] = isSwapped ? [70, -56] : [-56, 70];
  // A repeated win needs 120 more for the bottom row. The panel hangs from TOP and the body makes
  // up for the height, so its contents stay put: -103 - 10 and -163 + 50 both give -113.
  const h = isFirst ? 730 : 850;
  return (
    <PopupLayer name="resultLayer">
      <ResultLayer
        animationState="scaleTo"
        win={win}
        btn_normal="./panel/body/normal"
        btn_video="./panel/body/video"
        btn_next={isFirst ? undefined : './panel/next'}
        btn_home={isFirst ? undefined : './panel/home'}
      />
      <Rays r={1100} tone="violet" y={250}>
        <UIAni_Rotate />
      </Rays>
      <Cast y={TOP}>{winners()}</Cast>
      <PopupPanel name="panel" title="演出成功" tone="green" h={h} y={TOP - h / 2}>
        <node name="body" y={h / 2 - 375}>
          <Prizes win={win} y={isFirst ? 200 : 212} />
          <CaptionButton name="video" caption="五倍领取" tone="green" badge="video" w={420} h={100} y={videoY}>
            <UIAni_Breathe />
          </CaptionButton>
          <CaptionButton name="normal" caption="领 取" tone="yellow" w={420} h={100} y={normalY} />
          <NextLevel y={-218} />
        </node>
        {!isFirst && <CaptionButton name="home" caption="返回首页" icon="home" tone="violet" w={244} x={-134} y={94 - h / 2} />}
        {!isFirst && <CaptionButton name="next" caption="下一关" icon="play" tone="yellow" w={244} x={134} y={94 - h / 2} />}
      </PopupPanel>
      <Confetti y={100} />
      <Applause />
    </PopupLayer>
  );
};
