import { Figure } from 'art/components';
import { register } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Cover } from 'kits/find/Cover';
import { FindLevel, type Finds } from 'kits/find/FindLevel';
import { FloatCount } from 'kits/find/FloatCount';
import type { Cue, Reaction } from 'kits/story/cues';
import { DragLesson } from 'kits/story/DragLesson';
import { SOFTLY } from 'kits/story/Speech';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';

/** What there is of it, and what 老钱 says of that. */
const hoard = (no: keyof typeof lines, ...cues: readonly Cue[]): Reaction => [
  ...cues.map((cue) => ({ ...cue, meanwhile: true })),
  { who: 'male', says: lines[no] },
];
const taken = (who: string): Cue => ({ who, clip: 'popOut' });
/** The cat's only treasure. */
const GRABS: Reaction = [
  { who: 'cat', seems: 'sits', how: 'jelly', sound: 'lv316_2_cat', wait: 0.9, meanwhile: true },
  { wait: 0.5 },
  { who: 'button', to: { x: 700 }, seconds: 0.3, wait: 0.4 },
];

/** 老钱 has no money, and the bathroom is full of it. */
export class LevelCtrl_316_2 extends FindLevel {
  override manner = SOFTLY;
  override worth = { 1: 250, 2: 4, 3: 120, 4: 50, 5: 10, 6: 6, 7: 260, 8: 200, 9: 300, 10: 88 };
  override finds: Finds = {
    1: hoard(1, taken('fool_1')),
    2: hoard(2, taken('change'), { who: 'mug', look: 'empty', how: 'jelly', sound: 'lv316_money' }),
    3: hoard(3, taken('patient_3')),
    4: hoard(4, taken('fifty_4')),
    5: hoard(
      5,
      taken('ten'),
      { who: 'sock_5', clip: 'wobble' },
      { who: 'peg', to: { x: 60, y: -420, angle: -300 }, ease: 'quadIn', sound: 'lv306_1_3' },
    ),
    6: hoard(6, { who: 'duck', clip: 'jelly', sound: 'lv316_2_duck' }, { who: 'coins6', clip: 'spat' }),
    7: hoard(7, taken('laundry_7'), { sound: 'lv316_2_bubbles' }),
    8: hoard(8, taken('shelter_8'), { sound: 'lv316_2_drop' }),
    9: hoard(9, taken('packet_9'), { who: 'rubble', clip: 'drop' }),
    10: hoard(10, { who: 'full', clip: 'fadeOut', sound: 'lv316_scatter' }, { who: 'lucky', clip: 'rises' }),
  };
  override asides: Answers = {
    basin: [
      [
        { who: 'drop', shown: true, to: { y: -30 }, seconds: 0.4, ease: 'quadIn', sound: 'lv316_2_drop' },
        { who: 'drop', shown: false, to: { y: 36 }, seconds: 0 },
      ],
    ],
    // Not full enough to be flushed.
    toilet: [{ who: 'toilet', clip: 'jelly', sound: 'lv316_2_drop' }],
    cat: [GRABS],
    // It looks like a coin.
    button: [GRABS],
    notice: [
      { who: 'notice', look: 'back', how: 'jelly', sound: 'lv316_paper' },
      { who: 'notice', look: 'front', how: 'jelly', sound: 'lv316_paper' },
    ],
  };

  /** A hammer opens a padlock, too, and neither of them takes that for a mistake. */
  override wrongTries: Answers = {
    cabinet: [
      [
        { who: 'male', mood: 'shocked', strikes: 'plead', meanwhile: true },
        { who: 'female', mood: 'laughing', meanwhile: true },
        () => this.find('cabinet').the(Cover).open(),
      ],
    ],
  };

  override async play() {
    this.standBefore('home', 'male', 'female');
    const counter = this.node.the(FloatCount);
    counter.init(1288);
    this.node.on('found', () => this.worry(counter.value), this);
    this.onStray('hammer', () => this.squeeze());
    // Whoever taps the hammer, as all else here, sees what is afraid of it, and then how it gets there.
    this.node.the(DragLesson).isAnswered = () => false;
    const calms = this.onTap('hammer', () => this.clip('notice', 'shake'));
    void this.dropped('hammer').then(() => {
      calms();
      return this.hammerHit();
    });
    await this.input.during(this.opening());
    await this.allFound();
    this.decide('won');
    await this.perform({ who: 'female', pose: 'cheer', mood: 'laughing', sound: 'lv316_cheer' });
    await this.settled();
    await this.poster('treat', { sound: 'lv316_cheer' });
    this.win();
  }

  /** A look around, from the far end to the bath. */
  private async opening(): Promise<void> {
    const picture = this.find('picture');
    picture.x = -720;
    await this.perform([
      { who: picture, to: { x: 0 }, seconds: 2.4, ease: 'sineInOut', meanwhile: true },
      { who: 'female', says: lines.start },
      { who: 'male', mood: 'smug', pose: 'stand', meanwhile: true },
      { who: 'findbar', from: { y: -200 }, seconds: 0.3, meanwhile: true },
      { who: 'count', clip: 'popIn' },
    ]);
  }
  private worry(sum: number): void {
    const [his, hers] = sum < 300 ? (['smug', 'puzzled'] as const) : sum < 900 ? (['scared', 'happy'] as const) : (['crying', 'laughing'] as const);
    this.find('male').the(Figure).mood = his;
    this.find('female').the(Figure).mood = hers;
  }

  /** He beats the last bit out of the tube. */
  private squeeze(): void {
    const next = [0, 1, 2].map((i) => this.find(`blob${i}`)).find(({ active }) => !active);
    if (next) void this.clip(next, 'popIn');
  }
  private async hammerHit(): Promise<void> {
    // The padlock may still wait for it.
    Object.assign(this.find('hammer').the(Draggable), { onto: [], glints: false });
    const strike: Reaction = [
      { who: 'hammer', shown: false },
      { who: 'male', mood: 'shocked', strikes: 'plead', meanwhile: true },
      { who: 'blow', clip: 'strike', meanwhile: true },
      { wait: 0.42 },
      { who: 'notice', to: { x: 884, y: 36, angle: -64 }, seconds: 0.3, ease: 'backOut', sound: 'lv316_stone_break', meanwhile: true },
      { who: 'brokenWall', clip: 'popIn' },
      { who: 'hammer', clip: 'popIn' },
    ];
    await this.input.during(this.perform(strike));
    // A hole in his wall is as bad as three hundred gone.
    this.worry(Math.max(300, this.node.the(FloatCount).value));
  }
}
register({ '316_2_LevelCtrl': LevelCtrl_316_2 });
