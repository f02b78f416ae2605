import { register } from 'engine';
import type { Finds } from 'kits/find/FindLevel';
import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { TaskLevel } from 'kits/tasks/TaskLevel';
import { hugged } from './drawings';
import { finds } from './finds';
import { refusals } from './lines';

/** Who comes where the shadows are, in the order of their numbers. */
const CAST = ['father1', 'mother1', 'baby1', 'mother2', 'boy2', 'father3', 'mother3'];

/** Both parents want to be loved more, and have prepared it for six years. */
export class LevelCtrl_77_62 extends TaskLevel {
  override words = {
    only: '哇！',
    answers: ['爸爸', '妈妈'],
    later: ['他一哭，谁也没赢。爸妈说，下次再问。', '六年以后'],
    won: '爸妈想了一夜，从此再也没问过。',
    lost: ['妈妈说没关系，今晚起就让爸爸做饭。', '爸爸说没事，抱着狗哭了一夜。'],
  } as const;
  override hit = '77_62_15';
  override closeUps = { 3: 'label', 4: 'recorder', 5: 'plan', 6: 'sums', 11: 'coupon' };
  override finds: Finds = finds;
  /** Each shadow knows who it is. */
  override wrongTries: Answers = Object.fromEntries(
    refusals.map((says, i) => [
      `renying_${i + 1}`,
      [
        [
          { who: `renying_${i + 1}`, clip: 'shake', meanwhile: true },
          { who: CAST[i] ?? '', says },
        ],
      ],
    ]),
  );
  /** Whoever means one of the two faces on the card sees which button says so. */
  override asides: Answers = {
    fatherHalf: [[() => this.perform(this.hurts('btn1', 'mother3'))]],
    motherHalf: [[() => this.perform(this.find('btn2').active ? this.hurts('btn2', 'father3') : this.hurts('btn1', 'mother3'))]],
  };
  override asked = ['father1', 'mother1', 'baby1', 'father3', 'face3'];
  override claimed: Reaction = [
    { who: 'baby1', mood: 'crying', move: 'cry', sound: '77_62_cry', meanwhile: true },
    { who: 'father1', mood: 'shocked', meanwhile: true },
    { who: 'mother1', mood: 'crying', wait: 1.4 },
  ];
  override tooSoon: Reaction = [
    { who: 'phone', clip: 'tremble', sound: '77_62_buzz', meanwhile: true },
    { who: 'boy3', mood: 'cheeky', strikes: 'sitRaise' },
  ];
  override wrongEnds: readonly [Reaction, Reaction] = [
    [
      { who: 'mother3', mood: 'smug', pose: 'crossed', meanwhile: true },
      { who: 'boy3', mood: 'shocked', meanwhile: true },
      { who: 'father3', mood: 'scared', pose: 'fidget', wears: { hat: 'toque' }, meanwhile: true },
      { who: 'wok', clip: 'popIn', sound: '77_62_burn', wait: 1.6 },
    ],
    [
      { who: 'mother3', mood: 'puzzled', pose: 'shrug', meanwhile: true },
      { who: 'boy3', mood: 'shy', meanwhile: true },
      { who: 'father3', mood: 'crying', pose: 'kneel', wears: { hold: { both: hugged } }, sound: '77_62_sob', wait: 1.6 },
    ],
  ];

  override play() {
    this.beckon({ btn1: this.hurts('btn1', 'mother3'), btn2: this.hurts('btn2', 'father3') }, 2.2);
    this.onMiss('hammer', () => this.perform({ who: 'ducks_12', clip: 'jump', sound: '77_62_duck' }));
    // Beside the bottle's neck one sees the ladle, and means it.
    this.find('bottle_3').clips = ({ x, y }) => x > -32 || y < 64;
    return super.play();
  }
  /** Whoever thinks of one answer sees whom it would make cry. */
  private hurts(answer: string, who: string): Reaction {
    const sobs: Reaction = [
      { who, mood: 'crying', wait: 1.2 },
      { who, mood: 'happy' },
    ];
    return [{ who: answer, clip: 'beat', meanwhile: true }, () => this.find(who).isActiveInTree && this.perform(sobs)];
  }
}
register({ Level_77_62: LevelCtrl_77_62 });
