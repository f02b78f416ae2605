import { Figure } from 'art/components';
import { headOf } from 'art/components/ui/faces';
import { type Box, holds, type Node, register, type Touch } from 'engine';
import { MEANT } from 'kits/find/entities';
import type { Finds } from 'kits/find/FindLevel';
import { LevelCtrl_PanoramaFind } from 'kits/find/PanoramaFind';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { AudioManager, VideoManager } from 'services';
import { bitten, napkin, playedFlute } from './drawings';
import { lines } from './lines';
import { PLAYERS } from './orchestra';

/** Seconds from beat to beat. */
const BEAT = 0.5;
const SCREEN = 720;

/** Caught in the act; and then nothing matters any more. */
const eats = (name: string, line: keyof typeof lines, supper: Cue = {}): Reaction => {
  const who = `${name}/player`;
  return [
    { who, mood: 'scared', wait: 0.4 },
    { who, mood: 'stuffed', move: 'eat', wears: { sewn: [napkin] }, sound: 'lv77_24_eat', ...supper, meanwhile: true },
    // It still drips and crumbles; some speak of it.
    { who: `${name}/trace`, clip: 'sign', meanwhile: true },
    { who, says: lines[line] },
    { who, mood: 'happy' },
  ];
};
/** What really plays has one wrong note. */
const offKey = (who: string) => [who, [{ who, clip: 'wobble', sound: 'lv77_24_false' }]] as const;

/** The musicians have had no supper, so they play on it. */
export class LC_77_24 extends LevelCtrl_PanoramaFind {
  override finds: Finds = {
    1: eats('baton_1', 1, { wears: { sewn: [napkin], hold: { R: bitten } } }),
    2: eats('triangle_2', 2),
    3: eats('horn_3', 3),
    4: eats('trumpet_4', 4),
    5: eats('harp_5', 5, { hold: 'steaming-bowl' }),
    6: eats('piano_6', 6, { hold: 'rice-cracker' }),
    7: eats('drum_7', 7, { hold: 'watermelon' }),
    8: eats('flute_8', 8, { wears: { sewn: [napkin], hold: { R: playedFlute } } }),
    9: eats('cymbals_9', 9),
    10: eats('violin_10', 10),
  };
  override asides: Answers = {
    // It hangs right above him.
    ban: [
      [
        { who: 'ban', clip: 'wobble', meanwhile: true },
        { who: 'baton_1/player', strikes: 'cheer' },
      ],
    ],
    score: [
      { who: 'score', look: 'menu', how: 'jelly', sound: 'lv316_paper' },
      { who: 'score', look: 'notes', how: 'jelly', sound: 'lv316_paper' },
    ],
    case: [[{ who: 'case', seems: 'open', how: 'jelly', sound: '300_ef_open_cabinet', wait: 1.6 }, { sound: 'lv77_24_shut' }]],
    guest: [{ who: 'guest', seems: 'front', wait: 1.4 }],
    chandelier: [
      [
        { who: 'chandelier', clip: 'wobble', meanwhile: true },
        { who: 'crystal', shown: true, to: { y: -230 }, seconds: 0.7, ease: 'quadIn' },
        { who: 'crystal', clip: 'fadeOut', sound: 'lv77_24_ting' },
        { who: 'crystal', to: { y: 350 }, seconds: 0 },
      ],
    ],
    // Her nose is to be had for a video.
    nose: [
      [
        { who: 'nose', clip: 'jelly', meanwhile: true },
        { who: 'help', clip: 'beat' },
      ],
    ],
    ...Object.fromEntries(Object.keys(PLAYERS).map(offKey)),
  };
  private beat = 0;

  override load(): void {
    super.load();
    this.hearFed();
  }
  override async play() {
    this.every(this.chew, BEAT);
    this.onTap('help', () => this.askForHelp());
    await this.search();
    this.cancel(this.chew);
    AudioManager.stopMusic();
    await this.poster('end');
    this.win();
  }

  /** Whoever pulls a supper to its player's mouth has it eaten, though the picture goes along with the finger. */
  private hearFed(): void {
    const fed = new WeakMap<Touch, { spot: Node; head: Box }>();
    const start = (touch: Touch): void => {
      const spot = touch.target.name === 'rect' ? touch.target.parent : null;
      if (spot) fed.set(touch, { spot, head: headOf(spot.at('player').the(Figure)) });
    };
    const end = (touch: Touch): void => {
      const { spot, head } = fed.get(touch) ?? {};
      if (spot && head && touch.notes.scrolls && this.input.isOpen && holds(head, touch.point)) spot.emit(MEANT, touch);
    };
    this.node.on('touchStart', start, this);
    this.node.on('touchEnd', end, this);
  }
  /** With each find the tune loses an instrument, and somebody chews on the beat. */
  private readonly chew = (): void => {
    AudioManager.setMusicVolume(1 - this.num / this.totalCount);
    if (this.beat++ % this.totalCount < this.num) this.sound('lv77_24_crunch');
  };
  /** Her nose finds what nobody has found when the video is over. */
  private askForHelp(): void {
    if (this.useful().length) VideoManager.getInstance().showVideo(() => this.useful().slice(0, 1).forEach(this.sniffOut, this), this);
  }
  /** It comes in from the right, as far as the picture goes. */
  private sniffOut(spot: Node): void {
    const picture = this.find('picture');
    picture.x = (SCREEN - spot.height) / 2 - spot.placeIn(picture).x;
    this.discover(spot);
  }
}
register({ LC_77_24 });
