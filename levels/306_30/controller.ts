import { type Node, register } from 'engine';
import { FindLevel, type Finds } from 'kits/find/FindLevel';
import { FloatCount } from 'kits/find/FloatCount';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';

/** Seconds until the heaviest piece can't wait any longer. */
const PATIENCE = 3;

/** What mother and daughter make of each find. */
const FACES = [
  [{ mood: 'shocked', pose: 'shrug' }, { mood: 'laughing' }],
  [{ mood: 'angry', pose: 'hips' }, { mood: 'cheeky' }],
  [{ mood: 'puzzled', pose: 'think' }, { mood: 'happy' }],
  [{ mood: 'shy', pose: 'hide' }, { mood: 'laughing' }],
  [{ mood: 'furious', pose: 'hips' }, { mood: 'scared' }],
  [{ mood: 'shocked', pose: 'plead' }, { mood: 'cheeky' }],
  [{ mood: 'weepy', pose: 'shrug' }, { mood: 'smug' }],
  [{ mood: 'scared', pose: 'hide' }, { mood: 'laughing' }],
  [{ mood: 'crying', pose: 'plead' }, { mood: 'shocked' }],
  [{ mood: 'weepy', pose: 'hide' }, { mood: 'weepy' }],
] as const;

/** With each piece of her own she grows younger. */
const YOUNGER: readonly Cue[] = [{ wears: { hair: 'pigtails' } }, { costume: 'tracksuit' }, { wears: { age: 'child', eyes: 'big' } }];

/** The string has waited thirty years, too. */
const FALL: Reaction = [
  { who: 'bale_8', clip: 'jelly', sound: 'lv306_30_15' },
  { who: 'rope', shown: false },
  { who: 'bale_8', to: { x: 192, y: 14 }, seconds: 0.3, ease: 'quadIn' },
  { who: 'bale_8', clip: 'popOut', sound: 'lv316_patch', meanwhile: true },
];

/** Three of ten pieces are not the child's. */
export class LevelCtrl_306_30 extends FindLevel {
  override music = 'lv306_30_bgm';
  override findSound = 'lv306_findSpot';
  override worth = { 1: 1, 2: 200, 3: 8, 4: 60, 5: 10, 6: 15, 7: 50, 8: 10086, 9: 400, 10: 600 };
  private found = 0;
  private ownFound = 0;
  override finds: Finds = {
    1: this.hers(1, 'diary_1'),
    2: this.hers(2, 'potato_2'),
    3: this.hers(3, 'buns_3'),
    4: this.hers(4, 'nest_4'),
    5: this.hers(5, 'cutting_5'),
    6: this.own(6, 'copybook_6'),
    7: this.own(7, 'words_7'),
    8: [{ wait: 0.9 }, () => this.growYounger(), { who: 'mother', says: lines[8] }],
    9: this.hers(9, 'hat_9'),
    10: this.hers(10, 'plan_10'),
  };
  override asides: Answers = {
    granny: [{ who: 'knitting', clip: 'jelly', sound: 'lv306_30_needles' }],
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
    this.decide();
    await this.settled();
    await this.poster('end', { sound: 'lv306_30_needles' });
    this.win();
  }

  private hers(no: keyof typeof lines, piece: string): Reaction {
    return [
      { who: piece, clip: 'popOut', meanwhile: true },
      { who: 'girl', says: lines[no] },
    ];
  }
  private own(no: keyof typeof lines, piece: string): Reaction {
    return [{ who: piece, clip: 'popOut', meanwhile: true }, () => this.growYounger(), { who: 'mother', says: lines[no] }];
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
    this.discover('bale_8');
  }
  /** The heaviest one first comes down on whoever has written it. */
  protected override async bring(id: number, node: Node): Promise<void> {
    if (id === 8) await this.perform(FALL);
    await super.bring(id, node);
  }

  private face(): void {
    const [mother, girl] = FACES[this.found++] ?? [];
    void this.perform([
      { who: 'mother', ...mother, meanwhile: true },
      { who: 'girl', ...girl },
    ]);
  }
  private growYounger(): void {
    void this.perform({ who: 'mother', clip: 'jelly', ...YOUNGER[this.ownFound++] });
  }
}
register({ '306_30_levelCtrl': LevelCtrl_306_30 });
