import { Figure } from 'art/components';
import { middle, type Node, register } from 'engine';
import { FindLevel, type Finds } from 'kits/find/FindLevel';
import type { Cue, Reaction } from 'kits/story/cues';
import { SOFTLY } from 'kits/story/Speech';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';
import { Savings } from './Savings';

const squeaks = (cue: Cue): Cue => ({ ...cue, sound: 'lv306_34_squeak' });
const taken = (who: string): Cue => ({ who, clip: 'fadeOut' });

/** Where something is hidden, by the number of its spot. */
const PLACES: Readonly<Record<number, string>> = {
  1: 'bed',
  5: 'curtain',
  9: 'family',
  10: 'steamer',
  3: 'wardrobe',
  61: 'red1',
  62: 'red2',
  63: 'red3',
  7: 'wall',
  4: 'dog',
  8: 'bank',
  2: 'lamp',
};
/** What mother and son make of each find: she has less and less to say. */
const FACES = [
  [{ mood: 'shocked', pose: 'shrug' }, { mood: 'puzzled' }],
  [{ mood: 'smug', pose: 'hips' }, { mood: 'happy' }],
  [{ mood: 'shy', pose: 'plead' }, { mood: 'shocked' }],
  [{ mood: 'puzzled', pose: 'think' }, { mood: 'happy' }],
  [{ mood: 'shocked', pose: 'shrug' }, { mood: 'laughing' }],
  [{ mood: 'shy', pose: 'hips' }, { mood: 'love' }],
  [{ mood: 'scared', pose: 'plead' }, { mood: 'happy' }],
  [{ mood: 'shocked', pose: 'cuddle' }, { mood: 'laughing' }],
  [{ mood: 'weepy', pose: 'plead' }, { mood: 'shocked' }],
  [{ mood: 'scared', pose: 'hide' }, { mood: 'love' }],
  [{ mood: 'weepy', pose: 'cuddle' }, { mood: 'laughing' }],
  [{ mood: 'crying', pose: 'hide' }, { mood: 'love' }],
] as const;

/** A dragon has kept her son's money so well that she can't find it. */
export class LevelCtrl_306_34 extends FindLevel {
  override manner = SOFTLY;
  override findSound = 'lv306_findSpot';
  override worth = { 1: 300, 2: 200, 3: 300, 4: 20, 5: 200, 61: 50, 62: 50, 63: 30, 7: 200, 8: 300, 9: 300, 10: 50 };
  override together = { 6: [61, 62, 63] };
  override finds: Finds = {
    1: [taken('sleeper_1'), { who: 'hammer', clip: 'popIn' }],
    2: this.emptied('lamp_2', 'lamp', 'empty'),
    3: [
      { who: 'lap_3', clip: 'fadeOut' },
      { who: 'father', mood: 'crying', wait: 0.5 },
      { who: 'inside', shown: false },
      { who: 'wardrobe', look: 'closed', how: 'jelly', sound: 'lv306_doorCloseLock' },
      () => this.onTap('wardrobe', () => this.clip('hush', 'whispers')),
    ],
    4: [
      // He gets up, and his horns with him.
      { who: 'horns', to: { x: 0, y: 98, angle: 0 }, seconds: 0 },
      { who: 'dog', look: 'startled', how: 'jelly' },
      taken('few_4'),
      { who: 'dog', look: 'sits', how: 'jelly' },
    ],
    5: taken('range_5'),
    61: this.emptied('sock_61', 'red1', 'limp'),
    62: this.emptied('sock_62', 'red2', 'limp'),
    63: this.emptied('sock_63', 'red3', 'limp'),
    7: taken('hole_7'),
    8: taken('heirs_8'),
    9: taken('niche_9'),
    10: taken('dumplings_10'),
  };
  override asides: Answers = {
    boy: [
      [
        { who: 'boy', does: 'shiver', meanwhile: true },
        { who: 'moth', clip: 'popIn' },
        { who: 'moth', to: { x: 200, y: -60, opacity: 0 }, seconds: 1.2 },
        { who: 'moth', shown: false, to: { x: 140, y: -326, opacity: 255 }, seconds: 0 },
      ],
      { who: 'boy', strikes: 'shrug' },
    ],
    mother: [{ who: 'mother', strikes: 'hush', sound: 'lv316_money' }],
    // He trembles, and what he sits in rings.
    father: [
      [
        { who: 'father', does: 'shiver', meanwhile: true },
        { who: 'lap_3', clip: 'jelly', sound: 'lv316_money' },
      ],
    ],
    // A finger alone won't do, but there is something in them.
    wall: [[() => this.betrays(), { who: 'wall', clip: 'shake', sound: 'lv306_34_squeak' }]],
    bank: [[() => this.betrays(), { who: 'bank', clip: 'wobble', sound: 'lv316_money' }]],
  };
  /** The hammer only squeaks on them. Whoever has something to hide shakes. */
  override wrongTries: Answers = {
    steamer: [squeaks({ who: 'steamer', clip: 'jelly' })],
    mother: [squeaks({ who: 'mother', strikes: 'hide' })],
    boy: [squeaks({ who: 'boy', strikes: 'hide' })],
    dog: [squeaks({ who: 'dog', clip: 'jump' })],
    family: [squeaks({ who: 'family', clip: 'shake' })],
    curtain: [squeaks({ who: 'curtain', clip: 'shake' })],
    wardrobe: [squeaks({ who: 'wardrobe', clip: 'shake' })],
    lamp_2: [squeaks({ who: 'lamp', clip: 'wobble' })],
  };
  private found = 0;
  private glances = 0;

  /** Nothing more is in there, and it only swings at a tap. */
  private emptied(place: string, who: string, look: string): Reaction {
    return [{ who, look, how: 'jelly' }, () => void this.onTap(place, () => this.clip(who, 'wobble'))];
  }

  override async play() {
    this.node.on('found', this.save, this);
    this.every(this.glance, 5);
    // His snores rise before the red packet, and take no touch from it.
    this.find('dog').clips = ({ y }) => y < 78;
    void this.say('mother', lines.start);
    await this.allFound();
    this.decide('won');
    await this.settled();
    await this.poster('end', { sound: 'lv316_money' });
    this.win();
  }

  private save(id: keyof typeof this.worth, spot: Node): void {
    const from = spot.parent?.toWorld(middle(spot.ownBox())) ?? spot.toWorld();
    this.last = Promise.all([this.last, this.node.the(Savings).add(this.worth[id], from)]);
    const [mother, boy] = FACES[this.found++] ?? [];
    void this.perform([
      { who: 'mother', ...mother, meanwhile: true },
      { who: 'boy', ...boy },
    ]);
  }

  /** She can't help looking where there still is something, one place after the other. */
  private readonly glance = (): void => {
    const left = this.useful().filter(({ name }) => PLACES[idOf(name)]);
    const spot = left[this.glances++ % left.length];
    if (spot) this.looksAt(spot);
  };
  /** She knows where the hammer is. */
  private betrays(): void {
    if (!this.hasFound(1)) this.looksAt(this.find('sleeper_1'));
  }
  private looksAt(spot: Node): void {
    const place = this.find(PLACES[idOf(spot.name)] ?? spot);
    const seen = place.isActiveInTree ? place : spot;
    this.find('mother').the(Figure).notice('shocked', seen, 1.6);
    void this.clip(seen, 'jelly');
  }
}
const idOf = (name: string): number => Number(name.split('_')[1]);
register({ '306_34_LevelCtrl': LevelCtrl_306_34 });
