/*
 * Builds the popup that offers one bonus level and carries out what the player chooses. Building
 * it already picks the offer and notes its place in `GameGlobal`. The ticket and the video both
 * end in `play`, which reads that place back, makes the level the current one and asks for a
 * restart. Giving up leaves the current level as it is and asks for the next game.
 */
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { CurrencyBar } from 'art/components/ui/CurrencyBar';
import { INK, TYPE } from 'art/components/ui/caption';
import { PopupPanel } from 'art/components/ui/PopupPanel';
import { QuietButton } from 'art/components/ui/QuietButton';
import { Rays } from 'art/components/ui/Rays';
import { UIAni_Rotate } from 'behaviours/loops';
import { Label, link, type Markup } from 'engine';
import { GameData, GameGlobal, type LevelEntry, ListenerManager, ListenerType, PopularLevelConfig, VideoManager } from 'services';
import { BaseLayer } from 'shell/BaseLayer';
import { FloatManager } from 'shell/feedback/FloatManager';
import { LevelPicture } from 'shell/LevelPicture';
import { PopupLayer } from 'shell/PopupLayer';
import { ticketBar as TicketBar } from 'shell/purse/bars';

const bus = ListenerManager.getInstance();

/** Offers a bonus level before the next ordinary one: for a ticket or a video. */
class PopularLevelLayer extends BaseLayer {
  /** Place of the next offer in the list. */
  static index = 0;
  btn_close = link();
  btn_video = link();
  btn_enter = link();

  override load(): void {
    this.onTap(this.btn_close, () => this.go(ListenerType.NEXT_GAME));
    this.onTap(this.btn_video, () => VideoManager.getInstance().showVideo(() => this.play(), this));
    this.onTap(this.btn_enter, this.useTicket);
  }

  private useTicket(): void {
    // `fragment` counts the tickets. With none left the popup stays open, so the video can still
    // be chosen.
    if (GameData.localData.fragment <= 0) {
      FloatManager.ins.showFloatTips('福利券不足！');
      return;
    }
    // Paid and stored before the level starts; the video way skips this and goes straight to
    // `play`.
    GameData.addFragment(-1);
    GameData.storage();
    this.play();
  }
  private play(): void {
    // Set before the signal goes out, so that whoever answers it finds the bonus level already
    // current.
    GameGlobal.currLevelIsPopularLevel = true;
    GameGlobal.currLevelData = PopularLevelConfig[GameGlobal.currPopularLevelIndex] ?? null;
    this.go(ListenerType.RESTART_GAME);
  }
  private go(to: string): void {
    this.node.destroy();
    bus.trigger(to);
  }
}

/** Each time the next one of the list, round and round. */
const nextOffer = (): LevelEntry => {
  // The counter is static because each popup is made anew. It may stand one past the end, hence
  // the remainder: with three levels the places run 0, 1, 2, and then 3 % 3 = 0.
  const index = PopularLevelLayer.index % PopularLevelConfig.length;
  PopularLevelLayer.index = index + 1;
  GameGlobal.currPopularLevelIndex = index;
  return PopularLevelConfig[index] as LevelEntry;
};

export const popularLevelLayer = (): Markup => {
  // Called once for each popup: another call would move the list on, and `play` would start a
  // different level from the one shown.
  const { iconTitle, iconUrl } = nextOffer();
  return (
    <PopupLayer name="popularLevelLayer">
      <PopularLevelLayer animationState="scaleTo" btn_close="./panel/close" btn_video="./panel/video" btn_enter="./panel/enter" />
      <PopupPanel name="panel" title="福利关卡，剧情更精彩" tone="orange" h={900}>
        <Rays r={240} y={184}>
          <UIAni_Rotate />
        </Rays>
        <LevelPicture of={iconUrl} y={190} />
        <Label text={iconTitle} size={TYPE.heading} color={INK} y={16} />
        <CaptionButton name="video" caption="立即体验" tone="green" badge="video" w={420} h={104} y={-78} />
        <CaptionButton name="enter" caption="立即进入" icon="admission-tickets" tone="yellow" w={420} h={104} y={-202} />
        <Label text="( 福利券解锁 )" size={TYPE.small} color={INK} x={-70} y={-290} />
        <CurrencyBar kind="tickets" more={false} x={120} y={-290} w={140}>
          <TicketBar />
        </CurrencyBar>
        <QuietButton name="close" caption="放 弃" y={-374} />
      </PopupPanel>
    </PopupLayer>
  );
};
