import { Figure } from 'art/components';
import { pauseTweens, resumeTweens, type Touch } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { boxOf, isInside } from 'kits/drag/hits';
import { LevelCtrl_CounterRunner } from 'kits/runner/CounterRunner';
import { CounterSign } from 'kits/runner/CounterSign';
import type { Reaction } from 'kits/story/cues';
import { lost, won } from './ending';
import { lines } from './lines';
import { bands, items, limits, plates } from './weight';

/** Seconds until somebody else has a costume for him. */
const SUIT = 7;

/** The poster is guarded as long as he can't fill it. */
const TOO_EARLY: Reaction = [
  { who: 'paper', clip: 'shake', meanwhile: true },
  { who: 'bat', seems: 'startled', clip: 'shake', wait: 0.6 },
];

/** Nobody holds him, and both gates creak by. */
const CREAKS: Reaction = [
  { who: 'trolley', clip: 'shake', meanwhile: true },
  { who: 'bat', seems: 'startled', wait: 0.9 },
];

/** Nobody pushes it away. Only the poster helps. */
const STAYS: Reaction = [
  { who: 'clotheNode', clip: 'wobble', meanwhile: true },
  { who: 'paper', clip: 'beat' },
];

/** It shows nothing but him, or it tears along all that he has on. */
const FITS: Reaction = [
  { who: 'clotheNode', clip: 'fadeOut', meanwhile: true },
  { who: 'face', shown: true },
  { who: 'hero', mood: 'laughing', clip: 'jelly', wait: 0.6 },
];
const TEARS: Reaction = [
  { who: 'clotheNode', clip: 'fadeOut', meanwhile: true },
  { who: 'torn', shown: true },
  { who: 'hero', mood: 'shocked', clip: 'shake', wait: 0.3 },
  { who: 'tornLeft', to: { x: -64, angle: 16 }, seconds: 0.3, ease: 'backOut', sound: 'lv750_6_tear', meanwhile: true },
  { who: 'tornRight', to: { x: 64, angle: -16 }, seconds: 0.3, ease: 'backOut' },
  { wait: 0.7 },
  { who: 'hero', mood: 'sad', meanwhile: true },
  { who: 'tornLeft', to: { x: -150, y: -190, angle: 80, opacity: 0 }, seconds: 0.5, ease: 'quadIn', meanwhile: true },
  { who: 'tornRight', to: { x: 150, y: -190, angle: -80, opacity: 0 }, seconds: 0.5, ease: 'quadIn' },
  // He has his poster, and only the number is to blame.
  { who: 'weightcountui', to: { scale: 1.4 }, seconds: 0.3, ease: 'backOut' },
  { who: 'weightcountui', clip: 'shake', wait: 1.2 },
];

/** A ghost with too much on him has to become light enough to float, and then needs his poster. */
export class lv750_6_LevelCtrl extends LevelCtrl_CounterRunner {
  override weightcount = 2400;
  override bounds = { least: 0, whole: 'down' } as const;
  override wants = 'less' as const;
  override lvdata = limits;
  override bands = bands;
  override itemdata = items;
  override gameitemlist = plates.map(() => [3, 3, 2, 3, 3]);
  override droptime = 1.2;
  override fall = { speed: 300, triggey1: -400, triggey2: -500 };
  override platetime = 2.5;
  override levelplatedata = plates;

  /** Has he got the poster on? Nobody knows before the suit comes. */
  private isWear: boolean | null = null;

  override async play() {
    this.onTap('paper', () => this.find('paper').the(Draggable).enabled || void this.perform(TOO_EARLY));
    void this.ready();
    await this.startAni();
    await this.RunGame();
    this.isWear = await this.wearCloth();
    this.halt();
    this.find('paper').active &&= !this.isWear;
    if (this.isWear && !this.isWon) this.find('weightcountui').the(CounterSign).tone = 'red';
    if (this.isWear) await this.perform(this.isWon ? FITS : TEARS);
    await this.gameOver(this.isWon);
  }

  private async startAni(): Promise<void> {
    const rival = this.find('startRole');
    const story: Reaction = [
      { who: 'owner', says: lines.wanted },
      () => Object.assign(rival.the(Figure), { view: 'front' }),
      { who: rival, says: lines.turn },
      { who: 'hero', says: lines.heavy },
      { who: 'hero', says: lines.low },
    ];
    await this.tell(story, 'owner', rival);
    void this.clip('yl', 'fadeOut');
  }

  protected override get isWon() {
    return !!this.isWear && this.weightcount <= 90;
  }
  protected override settle(): void {
    if (this.isWear === null) this.tellPanel('CLOSESETTIME');
    else super.settle();
  }
  /** Whoever has only tapped a gate, or let go too early, sees once more how he is led. */
  protected override passBetween(): void {
    super.passBetween();
    void this.perform(CREAKS);
    if (this.gamestep < plates.length - 1) void this.ready();
  }
  protected override counted(value: number) {
    return { text: `体重：${value}` };
  }

  /** Nobody dodges the suit: it comes down on him wherever he is led. */
  override update(seconds: number): void {
    const suit = this.find('clotheNode');
    suit.x += (this.hero.x - suit.x) * (1 - Math.exp(-4 * seconds));
  }

  /** He is done with gates. Is the poster on him before the suit is? */
  private async wearCloth(): Promise<boolean> {
    const paper = this.find('paper');
    paper.the(Draggable).enabled = true;
    this.find('gudiehint').active = false;
    // Who only taps it, or him, has not understood yet: the hand stays as long as the poster hangs there.
    const showWay = (): void => this.guide(paper, { to: 'map/home', until: 'told' });
    showWay();
    void this.perform([
      { who: 'bat', clip: 'wobble', meanwhile: true },
      { who: 'hero', mood: 'scared', meanwhile: true },
      { who: 'paper', clip: 'beat' },
    ]);
    this.onTap('costume', () => this.reply(STAYS));
    const suit = this.perform([{ who: 'clotheNode', shown: true, to: { y: -30 }, seconds: SUIT, ease: 'linear' }]).then(() => false);
    // It waits for a poster that is on its way.
    const lifted = (): void => {
      this.hideGuide();
      pauseTweens(this.find('clotheNode'));
    };
    const released = (): void => {
      if (this.isWear === null) showWay();
      resumeTweens(this.find('clotheNode'));
    };
    paper.on('lifted', lifted, this);
    paper.on('released', released, this);
    const isWear = await Promise.race([this.dropped('paper').then(() => true), this.fetched(), suit]);
    this.hideGuide();
    return isWear;
  }
  /** Whoever has led him about all the time leads him to his poster, too: onto it, or below it on the carpet. */
  private fetched(): Promise<true> {
    return new Promise((resolve) => {
      const paper = this.find('paper');
      // Who still holds him beside the last gate has not led him there.
      let isLed = false;
      this.hero.on('taken', () => (isLed = true), this);
      const below = ({ point }: Touch): void => {
        if (isLed && point.x > boxOf(paper).x) resolve(true);
      };
      this.hero.on('steered', below, this);
      this.hero.on('released', (touch: Touch) => isInside(paper, touch.point) && resolve(true), this);
    });
  }

  private async gameOver(isWon: boolean): Promise<void> {
    await this.blackout();
    this.find('map').active = false;
    this.find(isWon ? 'winScene' : 'failScene').active = true;
    await this.perform(isWon ? won : lost);
    if (isWon) await this.finale({ on: 'poster', cast: 'all' });
    if (isWon) this.win();
    else this.lose();
  }
}
