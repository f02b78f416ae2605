/*
 * Offers a locked level for one video or for gold, and all levels for a run of videos. The markup
 * gives the component its buttons by path and the level's index, and load ties each button to its
 * way of paying. Whatever succeeds goes through end, which tells the player, brings the cells of
 * the list up to date and closes the popup.
 */
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { INK, TYPE } from 'art/components/ui/caption';
import { PopupPanel } from 'art/components/ui/PopupPanel';
import { UIAni_Breathe } from 'behaviours/loops';
import { game, Label, link, type Markup } from 'engine';
import { AudioManager, buyLevel, countModeVideo, GameData, LEVEL_PRICE, MODE_VIDEOS, unlockLevel, VideoManager } from 'services';
import { BaseLayer } from 'shell/BaseLayer';
import { FloatManager } from 'shell/feedback/FloatManager';
import { LevelPicture } from 'shell/LevelPicture';
import { PopupLayer } from 'shell/PopupLayer';
import { refreshBars } from 'shell/purse/refreshBars';
import { levelItem } from './levelItem';

const countText = (watched: number): string => `开始欣赏(${watched}/${MODE_VIDEOS})`;

/** Opens a locked level for a video or for gold, or all levels for a day. */
class TempUnlockLayer extends BaseLayer {
  watchVideoBtn = link(CaptionButton);
  unlockVideoBtn = link();
  unlockgoldBtn = link();
  closeBtn = link();
  index = 0;
  /**
   * Kept from the moment the popup is made, because a video's reward comes later: unlock then
   * opens the level in this mode, whatever GameData.leveltype says by that time.
   */
  private readonly leveltype = GameData.leveltype;

  override load(): void {
    // A tap only asks for the video; the reward is handed on as a bare function, so unlock and
    // countVideo are arrow fields that keep their "this".
    const forVideo = (reward: () => void) => () => VideoManager.getInstance().showVideo(reward);
    this.onTap(this.unlockVideoBtn, forVideo(this.unlock));
    this.onTap(this.watchVideoBtn.node, forVideo(this.countVideo));
    this.onTap(this.unlockgoldBtn, this.unlockgoleOnClick);
    this.onTap(this.closeBtn, this.animationOut);
  }

  private readonly unlock = (): void => {
    unlockLevel(this.index, this.leveltype);
    this.end();
  };
  private unlockgoleOnClick(): void {
    // A false result leaves the popup open with a notice: 99 gold are refused, 100 open the level
    // and leave 0.
    if (buyLevel(this.index)) {
      refreshBars();
      this.end();
    } else FloatManager.ins.showFloatTips('金币不足');
  }
  private readonly countVideo = (): void => {
    const { watched, isOpen } = countModeVideo();
    // The count goes on even if the popup has closed during the video; only its caption must not
    // be touched then.
    if (this.isAlive) this.watchVideoBtn.caption = countText(watched);
    if (isOpen) this.end();
  };
  private end(): void {
    FloatManager.ins.showFloatTips('解锁成功');
    void AudioManager.playEffect('shell_unlock');
    // The cells read the state afresh, so the unlocking has to come first. All are asked, since
    // videos may open many and the beckoning may move to another cell.
    for (const cell of game.find('Canvas/level')?.all(levelItem) ?? []) cell.changeState();
    if (this.isAlive) void this.animationOut();
  }
}

export const tempUnlockLayer = (level: levelItem): Markup => {
  const { iconTitle, iconUrl } = level.entry;
  return (
    <PopupLayer name="tempUnlockLayer">
      <TempUnlockLayer
        animationState="scaleTo"
        watchVideoBtn="./panel/watch"
        unlockVideoBtn="./panel/video"
        unlockgoldBtn="./panel/gold"
        closeBtn="./panel/close"
        index={level.index}
      />
      <PopupPanel name="panel" title="解锁关卡" tone="violet" h={900} closable>
        <Label text={iconTitle || ' '} fit="shrink" width={480} height={56} size={TYPE.heading} color={INK} y={348} />
        <LevelPicture of={iconUrl} y={176} />
        <CaptionButton name="video" caption="视频解锁" tone="green" badge="video" w={420} h={100} y={-32}>
          <UIAni_Breathe />
        </CaptionButton>
        <CaptionButton name="gold" caption={`金币解锁 ${LEVEL_PRICE}`} icon="coin" tone="blue" w={420} h={100} y={-150} />
        <CaptionButton
          name="watch"
          caption={countText(GameData.tempUnlockCount[GameData.leveltype] ?? 0)}
          tone="violet"
          badge="video"
          w={420}
          y={-318}
        />
        <Label text="或者，所有关卡开放一整天" size={TYPE.small} color={INK} y={-240} />
      </PopupPanel>
    </PopupLayer>
  );
};
