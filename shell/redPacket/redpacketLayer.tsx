import { Figure } from 'art/components/Figure';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { Confetti } from 'art/components/ui/Confetti';
import { TYPE } from 'art/components/ui/caption';
import { Drawn } from 'art/components/ui/Drawn';
import { FillBar } from 'art/components/ui/FillBar';
import { GuideHand } from 'art/components/ui/GuideHand';
import { icon } from 'art/components/ui/glyphs';
import { Ribbon } from 'art/components/ui/PopupPanel';
import { QuietButton } from 'art/components/ui/QuietButton';
import { Rays } from 'art/components/ui/Rays';
import { UIAni_Rotate } from 'behaviours/loops';
import { Label, link, type Markup, Particles, playClip, Sprite, tween } from 'engine';
import { AudioManager, owe, pay } from 'services';
import { BaseLayer } from 'shell/BaseLayer';
import { FloatManager } from 'shell/feedback/FloatManager';
import { PopupLayer } from 'shell/PopupLayer';
import { refreshBars } from 'shell/purse/refreshBars';
import { coin, ground, packet } from './drawings';
import { TapGame } from './TapGame';

const PRIZE = { gold: 100, keys: 0 };
/** Seconds until the game begins by itself. */
const PATIENCE = 5;

/** One at a time. */
const playsound = (name: string): void => {
  AudioManager.pausesound();
  void AudioManager.playEffect1(name);
};

/** A red packet: grab it, tap it open, take what is in it. There is no other way out. */
class RedpacketLayer extends BaseLayer {
  panel1 = link();
  Go = link();
  panel2 = link();
  panel3 = link();

  override start(): void {
    void this.play();
  }
  override disable(): void {
    AudioManager.pausesound();
    void AudioManager.playMusic(AudioManager.audioName.BACKGROUND);
  }

  private async play(): Promise<void> {
    await this.intro();
    playsound('redpacket_go');
    await playClip(this.Go, 'popIn');
    await this.wait(0.4);
    this.Go.active = false;
    await this.game();
    await this.prize();
    await this.collect();
  }

  private async intro(): Promise<void> {
    const grab = this.panel1.at('grab');
    playsound('redpacket_Start');
    await playClip(this.panel1.at('redpacket'), 'drop');
    void playClip(this.panel1.at('redpacket'), 'sway');
    void playClip(grab, 'popIn');
    await new Promise<void>((go) => {
      let left = PATIENCE;
      const tick = (): void => {
        left -= 1;
        grab.at('num').the(Label).text = `( ${left}s )`;
        if (left === 1) grab.at('hand').active = false;
        if (left === 0) go();
      };
      this.every(tick, 1);
      this.onTap(grab, go);
    });
    this.cancelAll();
    this.panel1.active = false;
  }
  private async game(): Promise<void> {
    void AudioManager.playMusic('redpacket_bgm');
    void playClip(this.panel2, 'popIn');
    await new Promise<void>((full) => this.panel2.on('full', full, this));
    this.panel2.active = false;
  }
  private async prize(): Promise<void> {
    const { panel3 } = this;
    owe(PRIZE);
    const light = panel3.at('light');
    void AudioManager.playMusic(AudioManager.audioName.BACKGROUND);
    void AudioManager.playEffect('redpacket_light');
    panel3.active = true;
    await tween(light).set({ scale: 6 }).to(1, { angle: 360 }).to(0.5, { angle: 540, scale: 4 }).to(0.5, { angle: 720, scale: 1 }, 'quadInOut').done;
    void playClip(light, 'turn');
    playsound('redpacket_get');
    for (const piece of ['title', 'shuzik', 'confetti']) panel3.at(piece).active = true;
    void playClip(panel3.at('title'), 'popIn');
    await playClip(panel3.at('jinbi'), 'drop');
    void playClip(panel3.at('award'), 'popIn');
  }
  private async collect(): Promise<void> {
    await new Promise<void>((taken) => this.onTap(this.panel3.at('award'), taken));
    this.panel3.at('award').active = false;
    pay(PRIZE, 1);
    refreshBars();
    FloatManager.ins.showFloatIcon_gold(40, 75);
    FloatManager.ins.showFloatTips(`获得${PRIZE.gold}金币`);
    playsound('redpacket_End');
    await this.animationOut();
  }
}

const Intro = (): Markup => (
  <node name="panel1">
    <Label text="老钱发红包啦" size={TYPE.huge} outline={0x8c1b42} outlineWidth={10} color={0xffe985} y={370} />
    <node name="redpacket" active={false}>
      <Figure who="grandpa" mood="winking" shadow={false} y={-34} />
      <Sprite picture={packet} y={-20} />
    </node>
    <CaptionButton name="grab" caption="立即开抢" sound="redpacket_click" tone="yellow" w={380} h={124} y={-330} active={false}>
      <Label name="num" text={`( ${PATIENCE}s )`} size={TYPE.body} y={-104} />
      <GuideHand name="hand" x={150} y={-24} />
    </CaptionButton>
  </node>
);

const sparks = {
  amount: 16,
  streams: true,
  life: [1, 1.6],
  speed: [260, 520],
  size: [26, 44],
  spin: [-200, 200],
  pull: -500,
  picture: coin,
} as const;

const Game = (): Markup => (
  <node name="panel2" active={false}>
    <TapGame
      bar="./bar"
      packet="./packet"
      holder="./holder"
      title2="./title2"
      clickNum="./clickNum"
      guidehand2="./guidehand2"
      btn_hit="./hit"
      btn_hit_video="./hit_video"
      btn_no_video="./no_video"
    />
    <Particles of={sparks} />
    <Figure name="holder" who="grandpa" pose="hips" shadow={false} y={-16} />
    <Sprite name="packet" picture={packet} y={-60} />
    <Label name="title2" size={64} outline={0x8c1b42} outlineWidth={8} color={0xffe985} y={440} />
    <Label name="clickNum" size={TYPE.title} outline={0x8c1b42} x={250} y={150} active={false} />
    <FillBar name="bar" w={520} h={52} tone="yellow" y={-326} />
    <CaptionButton name="hit" caption="快速点击" sound="" tone="yellow" w={420} h={140} y={-450} />
    <CaptionButton name="hit_video" caption="立即解锁" tone="green" badge="video" w={420} h={116} y={-436} />
    <QuietButton name="no_video" caption="不了，谢谢" ink="#ffffff" y={-544} />
    <GuideHand name="guidehand2" x={160} y={-474} />
  </node>
);

const Prize = (): Markup => (
  <node name="panel3" active={false}>
    <Rays name="light" r={1000} y={90} />
    <Ribbon name="title" title="恭喜发财" y={360} active={false} />
    <Drawn name="jinbi" art={icon('coin', 260)} y={90} active={false} />
    <Label name="shuzik" text={`+${PRIZE.gold}`} size={TYPE.huge} outline={0xc1761d} outlineWidth={8} y={-110} active={false} />
    <CaptionButton name="award" caption="开心收下" tone="green" w={380} h={124} y={-330} active={false} />
    <Confetti name="confetti" active={false} />
  </node>
);

export const redpacketLayer = (): Markup => (
  <PopupLayer name="redpacketLayer">
    <RedpacketLayer animationState="scaleTo" panel1="./panel/panel1" Go="./panel/Go" panel2="./panel/panel2" panel3="./panel/panel3" />
    <node name="panel">
      <Sprite picture={ground} kind="sliced" borders={[2, 2, 2, 2]} keepsSize width={728} height={2400} />
      <Rays r={1100} tone="coral" y={20}>
        <UIAni_Rotate />
      </Rays>
      <Intro />
      <Label name="Go" text="开抢！" size={150} outline={0x8c1b42} outlineWidth={14} color={0xffe985} active={false} />
      <Game />
      <Prize />
    </node>
  </PopupLayer>
);
