import { type Node, register } from 'engine';
import { Cover } from 'kits/find/Cover';
import { FindLevel, type Finds } from 'kits/find/FindLevel';
import { FloatCount } from 'kits/find/FloatCount';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';
import { CAP } from './schoolgirl';

/** Seconds until the heaviest piece can't wait any longer. */
const PATIENCE = 3;

/** What mother, daughter and granny make of each find. */
const FACES = [
  [{ mood: 'shocked', pose: 'shrug' }, { mood: 'laughing' }, 'laughing'],
  [{ mood: 'angry', pose: 'hips' }, { mood: 'cheeky' }, 'smug'],
  [{ mood: 'puzzled', pose: 'think' }, { mood: 'happy' }, 'winking'],
  [{ mood: 'shy', pose: 'hide' }, { mood: 'laughing' }, 'laughing'],
  [{ mood: 'furious', pose: 'hips' }, { mood: 'scared' }, 'shocked'],
  [{ mood: 'shocked', pose: 'plead' }, { mood: 'cheeky' }, 'smug'],
  [{ mood: 'weepy', pose: 'shrug' }, { mood: 'smug' }, 'laughing'],
  [{ mood: 'scared', pose: 'plead' }, { mood: 'laughing' }, 'angry'],
  [{ mood: 'crying', pose: 'plead' }, { mood: 'shocked' }, 'winking'],
  [{ mood: 'weepy', pose: 'shrug' }, { mood: 'weepy' }, 'laughing'],
] as const;

/** With each piece of her own she grows younger. */
const YOUNGER: readonly Cue[] = [{ wears: { hair: 'pigtails' } }, { costume: 'tracksuit' }, { wears: CAP }];

/** The string has waited thirty years, too; it comes down on whoever has written it. */
const FALL: Reaction = [
  { who: 'bale_8', clip: 'jelly', sound: 'lv306_30_15', meanwhile: true },
  { wait: 0.4 },
  { who: 'rope', shown: false },
  { who: 'bale_8', to: { x: 176, y: 10, angle: -6 }, seconds: 0.3, ease: 'quadIn' },
  { who: 'mother', mood: 'dizzy', clip: 'jelly', sound: 'lv316_patch', meanwhile: true },
  { wait: 0.7 },
];
/** Seconds of all that. */
const FALLS = 1.4;

/** Three of ten pieces are not the child's. */
export class LevelCtrl_306_30 extends FindLevel {
  override music = 'lv306_30_bgm';
  override findSound = 'lv306_findSpot';
  override worth = { 1: 1, 2: 200, 3: 8, 4: 60, 5: 10, 6: 15, 7: 50, 8: 10086, 9: 400, 10: 600 };
  private found = 0;
  private ownFound = 0;
  /** Settles when what was found last has been shown around. */
  private shown: Promise<void> = Promise.resolve();
  private fallen: Promise<unknown> = Promise.resolve();
  override finds: Finds = {
    1: this.hers(1, 'diary_1'),
    2: this.hers(2, 'potato_2'),
    3: this.hers(3, 'buns_3'),
    4: this.hers(4, 'nest_4'),
    5: this.hers(5, 'cutting_5'),
    6: this.own(6, 'copybook_6'),
    7: this.own(7, 'words_7'),
    8: [() => this.fallen, () => this.growYounger(), { who: 'mother', mood: 'shocked', says: lines[8] }],
    9: this.hers(9, 'hat_9'),
    10: this.hers(10, 'plan_10'),
  };
  override asides: Answers = {
    granny: [{ who: 'knitting', clip: 'jelly', sound: 'lv306_30_needles' }],
    dog: [{ who: 'dog', clip: 'jelly' }],
    steamer: [{ who: 'steamer', clip: 'jelly' }],
    garlic: [
      [
        { who: 'clove', to: { y: 206 }, shown: true, seconds: 0.3, ease: 'quadIn' },
        { who: 'girl', mood: 'shocked', strikes: 'point', sound: 'lv316_patch', meanwhile: true },
        { who: 'clove', to: { x: -190, y: -180, angle: 300 }, seconds: 0.5, ease: 'quadIn' },
        { who: 'clove', shown: false, to: { x: -148, y: 400, angle: 0 }, seconds: 0 },
      ],
    ],
    // It is no piece of hers, and whoever reaches for it is told so.
    mouseHole: [
      [
        { who: 'mouseHole', seems: 'mouse', how: 'jelly', sound: 'lv306_30_mouse', wait: 2.2, meanwhile: true },
        { wait: 0.3 },
        { who: 'nibbled', clip: 'popIn', meanwhile: true },
        { who: 'mouseHole', says: lines.mouse },
        { who: 'nibbled', shown: false },
      ],
    ],
    nibbled: [{ who: 'nibbled', clip: 'shake' }],
  };

  override async play() {
    this.node.the(FloatCount).init(11430, 0, '$1/$2');
    this.node.on('found', this.face, this);
    void this.say('mother', lines.start);
    await this.input.during(this.lightUp());
    this.guide('quilt');
    this.giveSigns();
    void this.fallByItself();
    await this.allFound();
    this.decide('won');
    await this.settled();
    await this.poster('end', { sound: 'lv306_30_needles' });
    this.win();
  }

  /** The girl's, and she has a reason for everything. */
  private hers(no: keyof typeof lines, piece: string): Reaction {
    return [
      { who: piece, clip: 'popOut', meanwhile: true },
      { who: 'girl', says: lines[no] },
    ];
  }
  /** The mother's own. */
  private own(no: keyof typeof lines, piece: string): Reaction {
    return [{ who: piece, clip: 'popOut', meanwhile: true }, () => this.growYounger(), { who: 'mother', says: lines[no] }];
  }

  /** What can still be lifted gives a little, too. */
  protected override useful(): readonly Node[] {
    return [...super.useful(), ...this.node.all(Cover).flatMap(({ isOpen, node }) => (isOpen ? [] : node))];
  }

  private async lightUp(): Promise<void> {
    await this.wait(2);
    await this.perform([
      { who: 'mask', clip: 'fadeOut', sound: 'lv306_30_lamp', meanwhile: true },
      { who: 'mother', hold: {}, pose: 'hips' },
    ]);
  }
  private async fallByItself(): Promise<void> {
    await this.wait(PATIENCE);
    this.hideGuide();
    this.discover('bale_8');
    await this.wait(3 * FALLS);
    if (this.found === 1 && !this.find('quilt').the(Cover).isOpen) this.guide('quilt');
  }
  protected override async bring(id: number, node: Node): Promise<void> {
    if (id !== 8) {
      this.shown = super.bring(id, node);
      return this.shown;
    }
    this.fallen = this.fall();
    await this.fallen;
    await super.bring(id, node);
  }
  /** It stays on her head while another piece is shown around: it would hide that, and its line. */
  private async fall(): Promise<void> {
    await this.perform(FALL);
    await this.shown;
    void this.perform({ who: 'bale_8', clip: 'popOut' });
  }

  private face(): void {
    const [mother, girl, granny] = FACES[this.found++] ?? [];
    void this.perform([
      { who: 'mother', ...mother, meanwhile: true },
      { who: 'granny', ...(granny && { mood: granny }), meanwhile: true },
      { who: 'girl', ...girl },
    ]);
  }
  private growYounger(): void {
    void this.perform({ who: 'mother', clip: 'jelly', ...YOUNGER[this.ownFound++] });
  }
}
register({ '306_30_levelCtrl': LevelCtrl_306_30 });
