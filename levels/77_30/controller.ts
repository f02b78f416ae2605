import { register } from 'engine';
import { glint } from 'kits/drag/StandsOut';
import { Cover } from 'kits/find/Cover';
import type { Finds } from 'kits/find/FindLevel';
import { LevelCtrl_PanoramaFind } from 'kits/find/PanoramaFind';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { lines, type Who } from './lines';

/** They pack, and go on talking. */
const leaves = (no: Who, who: string, ...cues: readonly Cue[]): Reaction => [
  ...cues.map((cue) => ({ ...cue, meanwhile: true })),
  { who, mood: 'shocked', pose: 'stand', hold: 'luggage', sound: 'lv77_30_foam' },
  { who, says: lines[no] },
  { who, mood: 'bored' },
];
const swings = (...cues: readonly Cue[]): Reaction => [
  ...[-15, 10, -5, 0].map((angle, i) => ({ who: 'uvula', to: { angle }, seconds: 0.1, ...(!i && { sound: 'lv77_30_bell' }) })),
  ...cues,
];
/** The watchman sleeps on it, and holds on for two of three. */
const RINGS: readonly Reaction[] = [
  swings({ who: 'boots', clip: 'jelly', meanwhile: true }),
  swings({ who: 'boots', clip: 'shake', meanwhile: true }),
  swings(
    { who: 'boots', shown: false },
    { who: 'sleeper', shown: true, to: { y: -280 }, ease: 'quadIn' },
    { who: 'sleeper', shown: false },
    { who: 'guard_6', clip: 'popIn' },
  ),
];

/** All this goes on in somebody's mouth. */
const TICKLES: Cue = { who: 'street', clip: 'shake', sound: 'lv77_30_giggle' };

/** He did brush. They have a contract. */
export class LC_77_30 extends LevelCtrl_PanoramaFind {
  override finds: Finds = {
    1: leaves(1, 'boss_1', { who: 'boss_1', wears: { hold: {} } }),
    2: leaves(2, 'granny_2', { who: 'wok', look: 'burning' }),
    3: leaves(3, 'grandpa_3', { who: 'spinach', clip: 'fadeOut' }),
    4: leaves(4, 'zombie_4'),
    5: leaves(5, 'neighbour_5', { who: 'party', clip: 'jump' }),
    6: leaves(6, 'guard_6'),
    7: leaves(7, 'agent_7'),
    8: leaves(8, 'heroine_8'),
  };
  override asides: Answers = {
    tongue: [TICKLES],
    upper: [TICKLES],
    // Too soon to ring again: his boots still move.
    uvula: [[() => this.perform(this.find('boots').active ? { who: 'boots', clip: 'jelly' } : TICKLES)]],
    outside: [
      [
        { who: 'outside', look: 'closer', how: 'jelly' },
        { who: 'night', shown: true, wait: 1 },
        { who: 'night', shown: false },
        { who: 'outside', look: 'eye', how: 'jelly' },
      ],
    ],
    // The sugar in it is hers.
    wok: [[() => (this.hasFound(2) ? this.perform({ who: 'wok', clip: 'wobble' }) : this.discover('granny_2'))]],
    // Whoever knocks at their doors means them.
    kitchen: this.knocking(2, 'granny_2'),
    grey: this.knocking(4, 'zombie_4'),
    pool: [[() => this.find('heroine_8').active && this.knock(8, 'heroine_8')]],
    ...this.shining('healthy1', 'healthy2', 'healthy3'),
    // Whoever knocks there finds nobody at home.
    block: [
      [
        { who: 'block', look: 'dark', sound: 'lv306_button', wait: 0.8 },
        { who: 'block', look: 'lit', sound: 'lv306_button' },
      ],
    ],
    throat: [
      [
        { sound: 'lv77_30_echo', wait: 0.7 },
        { who: 'throat', clip: 'jelly', sound: 'lv77_30_burp' },
      ],
    ],
    bat: [
      { who: 'bat', to: { y: 440 }, sound: 'lv77_30_bat' },
      { who: 'bat', to: { y: 330 }, sound: 'lv77_30_bat' },
    ],
    seed: [
      { who: 'seed', to: { x: 860, angle: 720 }, seconds: 0.8, sound: 'lv77_30_bat' },
      { who: 'seed', to: { x: 1120, angle: 0 }, seconds: 0.8, sound: 'lv77_30_bat' },
    ],
  };
  override wrongTries: Answers = {
    any: [TICKLES],
    // Whoever is brushed or gets wet has to go, as if he had been tapped.
    boss_1: this.knocking(1, 'boss_1'),
    grandpa_3: this.knocking(3, 'grandpa_3'),
    grey: this.knocking(4, 'zombie_4'),
    neighbour_5: this.knocking(5, 'neighbour_5'),
    guard_6: this.knocking(6, 'guard_6'),
    agent_7: this.knocking(7, 'agent_7'),
    // A shut door opens to both, and whoever sleeps on the bell hears it.
    milk: [[() => (this.find('neighbour_5').active ? this.knock(5, 'neighbour_5') : this.find('milk').the(Cover).open())]],
    uvula: [[() => this.countsAsTap('uvula') || this.perform(swings())]],
    wok: this.pouring(),
    kitchen: this.pouring(),
  };

  override async play() {
    // It is his mouth, and both look in at its end.
    void this.say('outside', lines.brushed);
    void this.ring();
    this.beckon({
      milk: { who: 'milk', clip: 'wobble' },
      uvula: { who: 'boots', clip: 'jelly' },
      sticky: { who: 'sticky', clip: 'jelly' },
      pool: { who: 'straw', clip: 'jump' },
    });
    for (const tool of ['brush', 'glass']) this.onStray(tool, () => this.reply(TICKLES));
    this.needs('sticky', 'brush', { who: 'sticky', clip: 'jelly' });
    this.needs('pool', 'glass', { who: 'straw', clip: 'jump' });
    await this.search();
    await this.say('outside', lines.clean);
    await this.poster('end', { sound: 'lv77_30_foam' });
    this.win();
  }
  private knocking(no: Who, who: string): readonly Reaction[] {
    return [[() => this.knock(no, who)]];
  }
  /** Water spoils her sweets; later it puts the fire out. */
  private pouring(): readonly Reaction[] {
    const douse: Cue = { who: 'wok', look: 'burnt', how: 'jelly', sound: 'lv77_30_pour' };
    return [[() => (this.hasFound(2) ? this.perform(douse) : this.discover('granny_2'))]];
  }
  private knock(no: Who, who: string): unknown {
    return this.hasFound(no) ? this.perform({ who, clip: 'nods' }) : this.discover(who);
  }
  /** A clean tooth flashes. */
  private shining(...teeth: readonly string[]): Answers {
    const flash = (who: string): Reaction => [() => glint(this.find(who)), { who, clip: 'beat', sound: 'lv77_30_ting' }];
    return Object.fromEntries(teeth.map((who) => [who, [flash(who)]]));
  }
  private async ring() {
    for (const swing of RINGS) {
      await this.tapped('uvula');
      await this.perform(swing);
    }
  }
}
register({ LC_77_30 });
