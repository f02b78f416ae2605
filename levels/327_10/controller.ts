import { Figure } from 'art/components';
import { likeness } from 'art/components/likeness';
import { Popup } from 'art/components/ui/Popup';
import { type Node, register, tween } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { StandsOut } from 'kits/drag/StandsOut';
import type { Cue } from 'kits/story/cues';
import { SOFTLY } from 'kits/story/Speech';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { AudioManager, isDecided } from 'services';
import { lines } from './lines';
import { Puzzle } from './Puzzle';
import { STAGES, type Stage } from './stages';

const TRAPS = ['hammerNode', 'publicPhoneNode'] as const;
const HE = 'boyNode';

/** Ten doors, ten wishes, and a bride who walks through walls. */
export class LevelCtrl_327_10 extends StoryLevel {
  override music = 'lv327_10_bgm';
  override manner = SOFTLY;
  override wrongTries: Answers = {
    // What the door wants shakes its head.
    lock: [
      [
        () => this.perform({ who: this.door.at('lock'), clip: 'shake', meanwhile: true }),
        { who: HE, mood: 'puzzled', strikes: 'shrug' },
        () => this.pointOut(),
      ],
    ],
    boyNode: (['dizzy', 'cheeky', 'shy'] as const).map((mood) => ({ who: HE, mood })),
  };
  /** The door that he stands before, from 1. */
  _stage = 1;

  override async play() {
    void this.say(HE, lines.hair);
    this.onTap('pocketPhotoNode', () => this.showsHimself());
    this.onMiss('things', (refusing, thing) => refusing === this.find(HE) && this.triesOn(thing));
    const his = ['pocketPhotoNode', 'bowNode'].map((one) => this.find(one));
    this.onTap(HE, ({ target }) => !target.lineage.some((one) => his.includes(one)) && this.isSought({ who: HE, mood: 'puzzled', strikes: 'shrug' }));
    for (const trap of TRAPS) void this.dropped(trap, HE).then(() => this._gameFail(trap));
    this.guide('keyNode', { to: 'lock' });
    for (const stage of STAGES) await this.pass(stage);
    await this.settled();
    await this._gameSuccess();
  }
  private get door(): Node {
    return this.find(`doorsNode/door${this._stage}`);
  }

  private async pass({ wants, on, does = [], ends = [] }: Stage): Promise<void> {
    const isLast = this._stage === STAGES.length;
    const wish = this.door.at('lock');
    // Whoever knocks anywhere at the door is shown its wish.
    const stop = this.onTap(this.door, () => wants === 'puzzleLockNode' || this.isSought({ who: wish, clip: 'shake' }));
    if (isLast) for (const trap of TRAPS) this.find(trap).the(Draggable).onto = [];
    // What he needs himself the door takes for him, too.
    if (on) await this.dropped(wants, on === 'lock' ? on : [on, 'lock']);
    else await this.taken(wants);
    stop();
    if (isLast) this.decide('won');
    this.stir('right', this.door);
    const isDance = wants === 'soundNode';
    if (isDance) void AudioManager.playMusic('327_ef_kms');
    for (const next of [() => this.perform(does), () => this.openDoorAni(this.door)]) {
      await next();
      // He has made trouble meanwhile, and gets no further.
      if (!isLast && isDecided(this.node)) return new Promise(() => {});
    }
    if (isDance) void AudioManager.playMusic(this.music);
    // The next door may have its wish while he still speaks.
    this._stage += 1;
    this.last = this.perform(ends);
  }
  /** The bride is in it as well, but behind him: a door that asks for her wants the other photo. */
  private showsHimself(): void {
    const photo = this.find('photoPopNode');
    photo.the(Popup).open();
    photo.onNext('closed', () => STAGES[this._stage - 1]?.wants === 'photoNode' && this.beat(this.find('photoNode')), this);
  }
  /** Whoever taps a pocket on the door, or wants him to sing, is close, too. */
  private isSought(sign: Cue): Promise<void> {
    this.pointOut();
    return this.reply(sign);
  }
  /** Whoever brings a loudspeaker to an ear is close: what it wants he has on him. */
  private pointOut(): void {
    const stage = STAGES[this._stage - 1];
    if (stage && !stage.on) this.beat(this.find(stage.wants));
  }
  private beat(what: Node): void {
    if (what.isActiveInTree) void this.clip(what, 'beat');
  }
  /** Things that only want a tap: a photo, a bow tie, and a lock that is a puzzle. */
  private async taken(what: string): Promise<void> {
    this.find(what).attach(StandsOut);
    if (what === 'puzzleLockNode') return this.solved();
    await this.tapped(what);
    if (what !== 'pocketPhotoNode') return;
    await this.wait(1.5);
    await this.shut('photoPopNode');
    this.find(what).active = false;
  }
  private async solved(): Promise<void> {
    const puzzle = this.find('puzzleNode');
    const stop = this.onTap(this.door, () => puzzle.the(Popup).open());
    await new Promise<void>((resolve) => puzzle.onNext(Puzzle.EventType.PUZZLE_SOLVE, () => resolve(), this));
    stop();
    await this.wait(1);
    await this.shut('puzzleNode');
  }
  /** The player may be closing it too. */
  private async shut(what: string): Promise<void> {
    const node = this.find(what);
    if (!node.active) return;
    const closed = new Promise<void>((resolve) => node.onNext('closed', () => resolve(), this));
    void node.the(Popup).close();
    await closed;
  }
  private async openDoorAni(door: Node): Promise<void> {
    this.sound('lv316_door_open_lock');
    await this.perform([
      { who: door.at('lock'), to: { opacity: 0, scale: 1.5 }, meanwhile: true },
      { who: door.at('left'), to: { scaleX: 0.1, opacity: 0 }, meanwhile: true },
      { who: door.at('right'), to: { scaleX: 0.1, opacity: 0 } },
    ]);
    for (const part of ['lock', 'left', 'right']) door.at(part).active = false;
    this.sound('lv316_successS');
  }
  /** Whatever is brought to him, he looks how it suits him. */
  private async triesOn(thing: Node): Promise<void> {
    // Whoever gives him a loudspeaker for the ear is close, too.
    this.pointOut();
    const copy = likeness(thing, this.find('boyNode/tries'));
    copy.position = { x: 0, y: 0 };
    await this.wait(0.8);
    copy.destroy();
    // It was for the door.
    if (thing.name === STAGES[this._stage - 1]?.wants) this.beat(this.door.at('lock'));
  }

  private async _gameSuccess(): Promise<void> {
    const he = this.find(HE);
    he.the(Figure).move = 'walk';
    void this.perform({ who: 'girlNode', mood: 'winking' });
    await tween(he).to(2, { x: -46, y: -30, scale: 0.36 }).done;
    await this.perform([
      { who: 'girlNode', clip: 'fadeOut', sound: lines.giggle.clip },
      { who: HE, move: null, mood: 'shocked', wait: 0.6 },
    ]);
    await this.blackout();
    this.find('end').active = true;
    await this.finale({ on: 'end/poster', says: ['end/groom', lines.walls], cast: 'all' });
    this.win();
  }

  private async _gameFail(prop: (typeof TRAPS)[number]): Promise<void> {
    this.decide('lost');
    this.stir('wrong', HE);
    if (prop === 'hammerNode') {
      void this.perform({ who: 'knocks', clip: 'knocks' });
      for (let i = 0; i < 4; i++) {
        await this.wait(0.3);
        this.sound('lv316_hammer');
      }
    } else {
      void this.perform([
        { who: 'rings', clip: 'popIn', sound: 'lv327_10_phone' },
        { who: 'rings', clip: 'shake' },
      ]);
    }
    await this.perform([
      { who: HE, mood: 'scared', pose: 'hide', meanwhile: true },
      { who: 'securityNode', mood: 'angry', to: { x: -100, y: -470 } },
      { who: 'securityNode', says: lines.table },
    ]);
    await this.blackout();
    this.find('kids').active = true;
    await this.wait(2.5);
    this.lose();
  }
}
register({ '327_10_LevelCtrl': LevelCtrl_327_10 });
