import { Figure } from 'art/components/Figure';
import { type Point, register } from 'engine';
import { Cover } from 'kits/find/Cover';
import type { Finds } from 'kits/find/FindLevel';
import { LevelCtrl_PanoramaFind } from 'kits/find/PanoramaFind';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';
import { CAT } from './town';

/** It flies home and is pegged, and whoever had it has to live without. Nothing of it stays in the way of his words; only 豆豆 stands in his cape's place. */
const missed = (piece: string, ...cues: readonly Cue[]): Reaction => [
  { who: piece === 'cape_3' ? 'cape_3/trace' : piece, shown: false, sound: 'lv77_29_gust', wait: 0.5 },
  { sound: 'lv77_29_peg' },
  { who: 'granny', clip: 'jump', meanwhile: true },
  ...cues,
];
/** Against the wind, as long as that allows; nobody gets broader by it. */
const turned = (who: string, sound: string, size = 1): Answers => ({
  [who]: [
    [
      { who, to: { scaleX: -size }, seconds: 0.2, sound, wait: 0.9 },
      { who, to: { scaleX: size }, seconds: 0.15 },
    ],
  ],
});
/** Only as far as the rest of the sock stays in the chimney. */
const PEEPS: readonly Cue[] = [
  { who: 'toe', to: { y: 128 }, seconds: 0.15, ease: 'quadOut' },
  { who: 'toe', to: { y: 112 }, seconds: 0.25, ease: 'bounceOut' },
];
const GRIPS = ['puzzled', 'puzzled', 'puzzled', 'scared', 'scared', 'scared', 'shocked', 'shocked', 'laughing'] as const;

/** Below the upper cord with its pegs, or not far above it. */
const CORD = -390;

/** Each piece that comes home is one more sail. */
export class LC_77_29 extends LevelCtrl_PanoramaFind {
  override finds: Finds = {
    1: missed('johns_1'),
    2: missed('sheet_2', { who: 'ghost', mood: 'crying', says: lines.bride }),
    3: missed('cape_3', { who: 'boy', mood: 'shy', pose: 'stand', says: lines.hero }),
    4: missed(
      'gloves_4',
      { who: 'dove1', to: { x: 130 }, seconds: 0.3, meanwhile: true },
      { who: 'dove2', to: { x: 180 }, seconds: 0.3, sound: 'lv77_29_birds' },
      { who: 'dove1', clip: 'wobble', meanwhile: true },
      { who: 'dove2', clip: 'wobble' },
    ),
    5: missed('curtain_5', { who: 'neighbour', mood: 'puzzled', says: lines.curtain }),
    6: missed('towel_6', { who: 'charmer', mood: 'shocked', says: lines.turban }, { who: 'charmer', mood: 'smug' }),
    7: missed('hat_7', { who: 'chicks', clip: 'popIn', sound: 'lv77_29_birds' }),
    8: missed('sock_8', { who: 'flue', clip: 'jelly', sound: 'lv77_29_sneeze', says: lines.flue }),
  };
  override asides: Answers = {
    ...turned('vane', 'lv77_29_rooster'),
    ...turned('cat', 'lv77_29_cat', CAT),
    // The string is no longer than it was: the kite takes him along.
    flyer: [275, 315, 355].map((y) => [
      { who: 'father', mood: 'crying', meanwhile: true },
      { who: 'flyer', to: { y }, sound: 'lv77_29_gust' },
    ]),
    dove1: [{ who: 'dove1', clip: 'wobble', sound: 'lv77_29_birds' }],
    dove2: [{ who: 'dove2', clip: 'wobble', sound: 'lv77_29_birds' }],
    peg: [{ who: 'peg', clip: 'jump', sound: 'lv77_29_peg' }],
    plant: [
      [
        { who: 'plant', clip: 'wobble', sound: 'lv77_29_gust', meanwhile: true },
        { who: 'leaves', shown: true, to: { x: 1780, angle: 300 }, seconds: 0.7, ease: 'quadOut' },
        { who: 'leaves', to: { x: 2100, angle: 0 }, seconds: 0.5, ease: 'quadIn' },
        { who: 'leaves', shown: false },
      ],
    ],
  };
  override wrongTries: Answers = {
    // Whoever fetches it with the broom has it, too.
    gloves_4: [[() => this.discover('gloves_4')]],
    curtain_5: [[() => this.discover('curtain_5')]],
    skylight: [[() => this.knock(this.find('skylight').the(Cover))]],
    corn: [{ who: 'corn', seems: 'popcorn', clip: 'jelly', sound: 'lv77_29_pop', wait: 1 }],
  };

  override async play() {
    // Whoever taps a piece through the wind means the piece.
    this.find('gusts').clips = () => false;
    this.node.on('found', () => Object.assign(this.find('granny').the(Figure), { mood: GRIPS[this.num] }), this);
    this.beckon({
      skylight: { who: 'skylight/shut', clip: 'wobble' },
      barrel: { who: 'barrel/shut', clip: 'jelly' },
      pigeon: { who: 'pigeon', clip: 'nod' },
      flue: PEEPS,
    });
    this.needs('pigeon', 'corn', { who: 'pigeon', clip: 'nod' });
    this.needs('flue', 'broom', ...PEEPS);
    await this.search();
    await this.perform([
      { who: 'granny', says: lines.away },
      { who: 'answer', to: { y: 300, angle: 6 }, seconds: 1, ease: 'quadIn', sound: 'lv77_29_gust' },
      { who: 'answer', to: { x: 800, y: 760, angle: 20 }, seconds: 0.8 },
    ]);
    await this.poster('end');
    this.win();
  }
  /** Down to the washing line. */
  protected override isHome(point: Point): boolean {
    return this.find('answer').toLocal(point).y < CORD;
  }
  /** The shutters give way to a broom as well; after that it only meets her face. */
  private knock(shutters: Cover): Promise<void> {
    return shutters.isOpen ? this.perform({ who: 'neighbour', feels: 'shocked', clip: 'shake' }) : shutters.open();
  }
}
register({ LC_77_29 });
