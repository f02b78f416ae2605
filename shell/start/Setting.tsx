/*
 * Builds the settings popup and runs its switches. The markup hands the component the paths of its
 * buttons inside the panel. A tap flips a flag in `GameData.localData`, stores it, and redraws
 * both switches from the flags before any sound starts or stops.
 */
import { INK, TYPE } from 'art/components/ui/caption';
import { PopupPanel } from 'art/components/ui/PopupPanel';
import { QuietButton } from 'art/components/ui/QuietButton';
import { game, Label, link, type Markup, maybe } from 'engine';
import { AudioManager, GameData, Platforms_Android } from 'services';
import { BaseLayer } from 'shell/BaseLayer';
import { PopupLayer } from 'shell/PopupLayer';
import { Toggle } from './Toggle';

/** Music and effects, on or off. */
class Setting extends BaseLayer {
  btn_music = link(Toggle);
  btn_effect = link(Toggle);
  btn_close = link();
  /** Only the phone's host has such a page. */
  yisi = maybe();

  override load(): void {
    this.show();
    this.onTap(this.btn_music.node, this.switchMusic);
    this.onTap(this.btn_effect.node, this.switchEffects);
    this.onTap(this.btn_close, this.animationOut);
    this.onTap(this.yisi, () => Platforms_Android.getInstance().yszc());
  }

  /**
   * The flags are the truth and the switches merely mirror them, so this has to follow each change
   * of a flag.
   */
  private show(): void {
    this.btn_music.on = GameData.localData.musicSwitch;
    this.btn_effect.on = GameData.localData.effectSwitch;
  }
  private switchMusic(): void {
    GameData.localData.musicSwitch = !GameData.localData.musicSwitch;
    GameData.storage();
    this.show();
    // The flag alone does not silence a track that is already playing, so switching off stops it
    // here and switching on starts the background music.
    if (GameData.localData.musicSwitch) void AudioManager.playMusic(AudioManager.audioName.BACKGROUND);
    else game.audio.stopMusic();
  }
  private switchEffects(): void {
    GameData.localData.effectSwitch = !GameData.localData.effectSwitch;
    GameData.storage();
    this.show();
    // Only now it can be heard.
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
  }
}

/**
 * The layout is worked out anew at each call. With the policy button the panel is 560 high and the
 * rows sit at 110 and -20, which leaves room for the button at -180. Without it the panel is 440
 * high and the rows sit at 56 and -74.
 */
export const settingLayer = (): Markup => {
  const hasPolicy = Platforms_Android.getInstance().isOnAndroid;
  const top = hasPolicy ? 110 : 56;
  return (
    <PopupLayer name="settingLayer">
      <Setting btn_music="./panel/music" btn_effect="./panel/effect" btn_close="./panel/close" yisi={hasPolicy ? './panel/yisi' : undefined} />
      <PopupPanel name="panel" title="设置" tone="violet" h={hasPolicy ? 560 : 440} closable>
        <Label text="音乐" size={TYPE.heading} color={INK} x={-130} y={top} />
        <Toggle name="music" x={120} y={top} />
        <Label text="音效" size={TYPE.heading} color={INK} x={-130} y={top - 130} />
        <Toggle name="effect" x={120} y={top - 130} />
        {hasPolicy && <QuietButton name="yisi" caption="隐私政策" y={-180} />}
      </PopupPanel>
    </PopupLayer>
  );
};
