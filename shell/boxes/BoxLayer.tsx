/*
 * Shows how near the player is to opening the box and offers what his keys allow. `init` picks the
 * buttons from the stored count: opening with three keys or more, otherwise a video or going on. A
 * video fills up the count and, if the popup is still there, runs `init` again. Opening spends
 * three keys, records them as owed and calls up the page with the nine boxes.
 */
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { INK, TYPE } from 'art/components/ui/caption';
import { FillBar } from 'art/components/ui/FillBar';
import { KeyRow } from 'art/components/ui/KeyRow';
import { PopupPanel } from 'art/components/ui/PopupPanel';
import { Rays } from 'art/components/ui/Rays';
import { Treasure } from 'art/components/ui/Treasure';
import { UIAni_Rotate } from 'behaviours/loops';
import { ClipPlayer, clip, Label, link, type Markup, tween } from 'engine';
import { GameData, ListenerManager, ListenerType, owe, VideoManager } from 'services';
import { BaseLayer } from 'shell/BaseLayer';
import { afterRewards } from 'shell/leaveLevel';
import { PopupLayer } from 'shell/PopupLayer';

/** Keys that open the box. */
const NEEDED = 3;

/** Shows how many keys the player has on the way to the box. */
class BoxLayer extends BaseLayer {
  keys = link(KeyRow);
  sp_proBar = link(FillBar);
  btn_open = link();
  btn_video = link();
  btn_continue = link();

  override load(): void {
    this.onTap(this.btn_open, this.onClickOpen);
    this.onTap(this.btn_video, () => VideoManager.getInstance().showVideo(this.fill));
    this.onTap(this.btn_continue, afterRewards);
    this.init();
  }

  private init(): void {
    const { key } = GameData.localData;
    const isFull = key >= NEEDED;
    // The count may be higher than the row and the bar can show: 5 keys appear as 3 and a full
    // bar, 2 keys as 2 and two thirds.
    this.keys.keys = Math.min(key, NEEDED);
    tween(this.sp_proBar).to(0.4, { value: Math.min(1, key / NEEDED) }, 'quadOut');
    this.btn_open.active = isFull;
    this.btn_video.active = !isFull;
    this.btn_continue.active = !isFull;
  }
  /**
   * An arrow function, because it is handed over without its object. The keys are granted even if
   * the popup has gone by then; only the drawing needs it alive.
   */
  private readonly fill = (): void => {
    // Counted when the video is over, not at the tap. It fills the gap and no more: 1 key gets 2,
    // and 3 or more get none.
    const missing = NEEDED - GameData.localData.key;
    if (missing > 0) {
      GameData.addKey(missing);
      GameData.storage();
    }
    if (!this.isAlive) return;
    this.init();
    // Nobody has to open it now: there is a way back below.
    this.btn_open.y = this.btn_video.y;
    // `init` has just hidden this button because the box is full, so this must come after it.
    this.btn_continue.active = true;
  };
  private onClickOpen(): void {
    // Takes three and leaves the rest: 5 becomes 2. The three stay on record as owed, and the next
    // page settles one for each box opened, so those unused when it closes are not forgotten.
    GameData.addKey(-NEEDED);
    GameData.storage();
    // Until each has opened its box.
    owe({ keys: NEEDED });
    this.node.destroy();
    ListenerManager.getInstance().trigger(ListenerType.OPENBOXLAYER);
  }
}

/** Something in there wants out. */
const wiggle = clip({ angle: { 1.5: 0, 1.58: 5, 1.7: -5, 1.82: 4, 1.94: -4, 2.04: 0 } }, { loops: true });

/** In the middle, where the coins of the level are still heaped up: they must not hide the keys. */
const CHEST = 74;

/**
 * Opening stands at -220 while it is the only button. After a video it moves up to -186, the
 * video's place, to leave room for going on at -308.
 */
export const boxLayer = (): Markup => (
  <PopupLayer name="boxLayer">
    <BoxLayer
      animationState="scaleTo"
      keys="./panel/keys"
      sp_proBar="./panel/bar"
      btn_open="./panel/open"
      btn_video="./panel/video"
      btn_continue="./panel/continue"
    />
    <PopupPanel name="panel" title="神秘宝箱" tone="orange" h={820}>
      <Rays r={230} y={CHEST}>
        <UIAni_Rotate />
      </Rays>
      <Treasure y={CHEST} size={250}>
        <ClipPlayer clips={{ wiggle }} auto />
      </Treasure>
      <KeyRow name="keys" y={248} />
      <FillBar name="bar" y={-104} w={400} tone="yellow" />
      <CaptionButton name="open" caption="打开宝箱" tone="green" w={420} h={112} y={-220} />
      <CaptionButton name="video" caption="立即解锁" tone="green" badge="video" w={420} h={104} y={-186} />
      <CaptionButton name="continue" caption="继续" icon="play" w={300} y={-308} />
      <Label text="点的越快，福利越多哦~" size={TYPE.small} color={INK} y={316} />
    </PopupPanel>
  </PopupLayer>
);
