import { Figure } from 'art/components/Figure';
import { FillBar } from 'art/components/ui/FillBar';
import type { MoodName } from 'art/figure';
import { Component, Label, link, playClip, stopTweens, tween } from 'engine';
import { AudioManager, VideoManager } from 'services';

/** What is called out on the way, from so many percent on, and what it does to the one who holds the packet. */
const CHEERS: readonly { from: number; text: string; mood: MoodName }[] = [
  { from: 0, text: '猛点拿金币', mood: 'smug' },
  { from: 30, text: '加油666', mood: 'shocked' },
  { from: 60, text: '拼手速的时候到了', mood: 'weepy' },
  { from: 80, text: '冲刺时刻', mood: 'crying' },
];

/** Percent that a tap brings, and that run off in a second. */
const TAP = 5;
const DRAIN = 3;
/** Above so many percent, a video may do the rest. */
const OFFER = 70;
/** Seconds for which the number of taps is shown. */
const SHOWN = 3;

/** A bar that runs empty while quick taps fill it up. Its node hears "full". */
export class TapGame extends Component {
  bar = link(FillBar);
  packet = link();
  holder = link(Figure);
  title2 = link(Label);
  clickNum = link(Label);
  guidehand2 = link();
  btn_hit = link();
  btn_hit_video = link();
  btn_no_video = link();
  curProgress = 0;
  private isReduceProgress = false;
  private wasOffered = false;
  private titleState = 0;
  private countnum = 0;

  override load(): void {
    this.btn_hit.on('touchStart', this.hit, this);
    this.btn_hit_video.on('tap', this.askVideo, this);
    this.btn_no_video.on('tap', this.goOn, this);
  }
  override start(): void {
    this.goOn();
    this.cheer();
  }
  override update(seconds: number): void {
    if (!this.isReduceProgress) return;
    this.fill(Math.max(0, this.curProgress - DRAIN * seconds));
    if (this.curProgress > (CHEERS[this.titleState + 1]?.from ?? 100)) {
      this.titleState += 1;
      this.cheer();
    }
  }

  private goOn(): void {
    this.offer(false);
  }
  private offer(isOffered: boolean): void {
    this.isReduceProgress = !isOffered;
    this.btn_hit.active = !isOffered;
    this.btn_hit_video.active = isOffered;
    this.btn_no_video.active = isOffered;
  }
  private askVideo(): void {
    this.fill(100);
    VideoManager.getInstance().showVideo(() => this.end(), this);
  }

  private hit(): void {
    void AudioManager.playEffect1('redpacket_click');
    if (!this.wasOffered && this.curProgress > OFFER) {
      this.wasOffered = true;
      this.offer(true);
    }
    this.guidehand2.active = false;
    this.fill(Math.min(100, this.curProgress + TAP));
    void playClip(this.packet, 'wobble');
    this.count();
    if (this.curProgress >= 100) this.end();
  }
  private count(): void {
    this.countnum += 1;
    const { node } = this.clickNum;
    this.clickNum.text = `${this.countnum % 100}`.padStart(2, '0');
    node.active = true;
    stopTweens(node);
    node.scale = 0.6;
    tween(node).to(0.5, { scale: 1.5 }, 'backOut');
    this.once(this.rest, SHOWN);
  }
  private readonly rest = (): void => {
    this.clickNum.node.active = false;
    this.guidehand2.active = this.btn_hit.active;
  };

  private fill(percent: number): void {
    this.curProgress = percent;
    this.bar.value = percent / 100;
    this.packet.scale = 1 + percent / 1000;
  }
  private cheer(): void {
    const cheer = CHEERS[this.titleState];
    if (!cheer) return;
    this.title2.text = cheer.text;
    this.holder.mood = cheer.mood;
    void playClip(this.title2.node, 'popIn');
  }
  private end(): void {
    this.isReduceProgress = false;
    this.node.emit('full');
  }
}
