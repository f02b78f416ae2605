/*
 * Holds what happens in the level as data for TaskLevel: what is said at each find, which finds
 * open a close-up, and how the wrong answers end. Fifteen finds are spread over three scenes, five
 * to each, and the digit at the end of a figure's name tells its scene. Besides this data the
 * class adds one behaviour, a hint for the hammer, and registers itself when the module is loaded.
 */
import { register } from 'engine';
import type { Finds } from 'kits/find/FindLevel';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { TaskLevel } from 'kits/tasks/TaskLevel';
import { lines } from './lines';

/**
 * Finds count from 1 and lines from 0, so find 1 speaks lines[0]. The cues go before the speech,
 * which therefore meets faces that have already changed.
 */
const told = (no: number, who: string, ...cues: Reaction): Reaction => [...cues, { who, says: lines[no - 1] }];

/** One of them has let go of the bill, and all who live on it come down. */
const lands: Cue = { who: 'hen_15', to: { y: -270 }, seconds: 0.6, ease: 'bounceOut', sound: 'lv316_12_17', meanwhile: true };

/** Two gentlemen leap at the bill, and neither has ever paid one. */
export class LevelCtrl_316_12 extends TaskLevel {
  /**
   * The two answers, the two lost texts and the two wrongEnds share one order: first 钱总 and then
   * 老钱. Swapping one list alone would show the wrong ending.
   */
  override words = {
    only: '我来！',
    answers: ['钱总付', '老钱付'],
    later: ['两个人都抢着买单，抢到饭店关了门。', '三年以后'],
    won: '三年前就付了，你们谁也没问我。',
    lost: ['钱总说他去趟厕所，跑鞋声越来越远。', '爷爷蹲下系鞋带，系到天亮了。'],
  } as const;
  /**
   * The two men in the first and the third scene; those of the second are left out.
   */
  override asked = ['boss1', 'grandpa1', 'boss3', 'grandpa3'];
  /**
   * The keys are the numbers of the finds, as in purse_3, and the values are the names in
   * closeups.tsx. A find without an entry has no close-up here.
   */
  override closeUps = { 3: 'purse', 4: 'battery', 5: 'plan', 6: 'letter', 10: 'nextdoor', 11: 'savings' };
  /**
   * Each key has to equal the first argument of told, since that argument picks the line. With 8:
   * told(7, ...) the bed would get the curtain's words.
   */
  override finds: Finds = {
    1: told(1, 'girl1', { who: 'grandpa1', mood: 'shy', meanwhile: true }, { who: 'laces_1', clip: 'jelly', meanwhile: true }),
    2: told(2, 'girl1', { who: 'boss1', mood: 'scared', meanwhile: true }, { who: 'runners_2', clip: 'jump', meanwhile: true }),
    3: told(3, 'girl1', { who: 'girl1', mood: 'cheeky', meanwhile: true }),
    4: told(4, 'grandpa1', { who: 'grandpa1', mood: 'smug', meanwhile: true }, { who: 'boss1', mood: 'shy', meanwhile: true }),
    5: told(5, 'boss1', { who: 'boss1', mood: 'shocked', meanwhile: true }, { who: 'grandpa1', mood: 'scared', meanwhile: true }),
    6: told(6, 'girl2', { who: 'girl2', mood: 'laughing', meanwhile: true }),
    7: told(7, 'girl2', { who: 'curtain_7', clip: 'shake', meanwhile: true }, { who: 'girl2', mood: 'puzzled', meanwhile: true }),
    8: told(8, 'grandpa2', { who: 'bed', clip: 'wobble', meanwhile: true }, { who: 'grandpa2', mood: 'smug', meanwhile: true }),
    9: told(9, 'grandpa2', { who: 'watch_9', clip: 'wobble', meanwhile: true }, { who: 'grandpa2', mood: 'laughing', meanwhile: true }),
    10: told(10, 'girl2', { who: 'girl2', mood: 'shocked', meanwhile: true }),
    11: told(11, 'boss3', { who: 'boss3', mood: 'shocked', meanwhile: true }),
    12: told(12, 'girl3', { who: 'girl3', mood: 'cheeky', meanwhile: true }),
    13: told(13, 'grandpa3', { who: 'plates_13', clip: 'jelly', meanwhile: true }, { who: 'grandpa3', mood: 'shy', meanwhile: true }),
    14: told(14, 'boss3', { who: 'flash', shown: false }, { who: 'boss3', mood: 'smug', meanwhile: true }),
    15: told(
      15,
      'boss3',
      { who: 'hen', seems: 'startled', how: 'jelly', sound: 'lv316_12_17', wait: 1.5, meanwhile: true },
      { who: 'boss3', mood: 'angry', meanwhile: true },
    ),
  };
  /**
   * Both men point at once, and the girl's shock holds for a second before anything follows.
   */
  override claimed: Reaction = [
    { who: 'boss1', mood: 'angry', strikes: 'point', meanwhile: true },
    { who: 'grandpa1', mood: 'angry', facing: 'left', strikes: 'point', sound: 'lv316_slap', meanwhile: true },
    { who: 'girl1', mood: 'shocked', wait: 1 },
  ];
  /** It is hers: whoever has guessed that only she can pay is shown where. */
  override asides: Answers = {
    girl3: [
      [
        { who: 'girl3', mood: 'cheeky', facing: 'left', strikes: 'point', meanwhile: true },
        { who: 'phone', clip: 'jelly', sound: 'lv316_12_16' },
      ],
    ],
  };
  /**
   * She waves to the same sound that the phone makes in asides, which hints at where to go.
   */
  override tooSoon: Reaction = [{ who: 'girl3', mood: 'love', strikes: 'wave', sound: 'lv316_12_16' }];
  /**
   * In the first ending the runner leaves to the left and the grandfather is left with the bill;
   * in the second the grandfather kneels over his laces and the boss is left with it. Both let the
   * hen and the bill come down by the same cue.
   */
  override wrongEnds: readonly [Reaction, Reaction] = [
    [
      { who: 'girl3', mood: 'bored', meanwhile: true },
      { who: 'grandpa3', mood: 'shocked', pose: 'offer' },
      lands,
      { who: 'renying_6', to: { x: -700 }, seconds: 1.2, sound: 'lv316_step' },
    ],
    [
      { who: 'girl3', mood: 'bored', meanwhile: true },
      { who: 'boss3', mood: 'shocked', pose: 'offer' },
      lands,
      { who: 'tied', clip: 'popIn', meanwhile: true },
      { who: 'grandpa3', pose: 'kneel', mood: 'shy', wait: 1.2 },
    ],
  ];

  override play() {
    // It knows whom the hammer was meant for.
    this.onMiss('hammer', () => this.perform({ who: 'hammerTarget', clip: 'wobble', sound: 'lv501_fang' }));
    // The hammer's handler is set before the base class starts to play, so that no early miss is
    // lost. The result is passed on because the caller may wait for it.
    return super.play();
  }
}
// The class is looked up by this string and not by its own name, so renaming the class alone
// changes nothing for the scene.
register({ '316_12_LevelCtrl': LevelCtrl_316_12 });
