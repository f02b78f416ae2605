/*
 * Leads the player from the door through two searches to a choice between answers, and plays the
 * ending that belongs to it. The order is in play(), where each awaited step opens the next; talk
 * that needn't hold the player up is started with void. What a found clue or a tapped thing sets
 * off stands in the tables finds, remarks and asides, keyed by clue number or by node path, so
 * they must agree with the names in the scenes.
 */
import { type Node, type Point, register } from 'engine';
import { isInside } from 'kits/drag/hits';
import type { Finds } from 'kits/find/FindLevel';
import { SceneStory } from 'kits/find/SceneStory';
import type { Cue, Reaction } from 'kits/story/cues';
import { SOFTLY } from 'kits/story/Speech';
import type { Answers } from 'kits/story/StoryLevel';
import { sweep } from 'kits/story/sweep';
import { isInReach } from 'kits/story/taps';
import type { plight } from './drawings';
import { lines, prologue } from './lines';

const GIRL = 'bedroom/girl';
const MONSTER = 'below/monster_7';
/**
 * A look is a key of plight, and the face node holds one sprite for each key, so a misspelt look
 * fails to compile.
 */
const looks = (look: keyof typeof plight): Cue => ({ who: `${MONSTER}/face`, look, meanwhile: true });

/** Whoever wants to help is shown what can. */
const help: Reaction = [
  { who: 'selecting/sign', clip: 'shake', sound: 'lv316_7_sob' },
  { who: 'selecting/phone', clip: 'jump', sound: 'lv316_7_buzz' },
];

/** For three days she hasn't been afraid of what is under her bed. Somebody else cries at night. */
export class LevelCtrl_316_7 extends SceneStory {
  override manner = SOFTLY;
  /**
   * The keys are the numbers at the end of the clue nodes' names: 1 belongs to poster_1, 10 to
   * lamp_10. Clue 5 starts its sobs without returning their promise, so they can outlast the cues
   * before them.
   */
  override finds: Finds = {
    // One of its corners comes off.
    1: { who: 'notice', to: { x: -6, y: -12, angle: -9 }, ease: 'backOut' },
    2: { who: GIRL, mood: 'laughing' },
    3: { who: GIRL, mood: 'shy' },
    4: { who: GIRL, mood: 'scared' },
    5: [
      { who: 'tissues', clip: 'wobble', sound: 'lv316_7_sob', meanwhile: true },
      { who: GIRL, mood: 'angry', meanwhile: true },
      // As long as she speaks of it.
      () =>
        void this.perform([
          { who: 'sobs', clip: 'popIn', wait: 2.8 },
          { who: 'sobs', shown: false },
        ]),
    ],
    6: [looks('cross'), { who: 'table', clip: 'wobble' }],
    7: [looks('wailing'), { who: `${MONSTER}/braids`, clip: 'jelly' }],
    8: [looks('sad'), { who: 'exam', clip: 'shake' }],
    9: [looks('scared'), { who: 'queue', clip: 'jump' }],
    10: [looks('wailing'), { who: 'lamp', clip: 'wobble' }],
  };
  override remarks = {
    1: [GIRL, lines.item_1],
    2: [GIRL, lines.item_2],
    3: [GIRL, lines.item_3],
    4: [GIRL, lines.item_4],
    5: [GIRL, lines.item_5],
    6: [MONSTER, lines.item_6],
    7: [MONSTER, lines.item_7],
    8: [MONSTER, lines.item_8],
    9: [MONSTER, lines.item_9],
    10: [MONSTER, lines.item_10],
  } as const;
  /**
   * Dust is spread in from an index: 0, 1 and 2 give below/dust0 to below/dust2, the names that
   * the scene makes from its list of three points.
   */
  override asides: Answers = {
    [GIRL]: [{ who: GIRL, mood: 'laughing', strikes: 'hide' }],
    'bedroom/teddy': [{ who: 'bedroom/teddy', clip: 'shake' }],
    wardrobe: [{ who: 'wardrobe', clip: 'shake', sound: 'lv316_scatter' }],
    ...Object.fromEntries([0, 1, 2].map((i) => [`below/dust${i}`, [{ who: `below/dust${i}`, clip: 'jump' }]])),
    'below/lights': [{ who: 'below/lights', clip: 'shake' }],
    // Whoever goes on asking him is shown what else he suffers from.
    [MONSTER]: [[{ who: MONSTER, clip: 'jump', sound: 'lv316_7_sob' }, () => this.complains()]],
    // Under the bed is nobody, she says.
    'bedroom/bed': [
      [
        { who: GIRL, mood: 'scared', meanwhile: true },
        { who: 'sobs', clip: 'popIn', sound: 'lv316_7_sob', wait: 1 },
        { who: 'sobs', shown: false },
      ],
    ],
    'selecting/sign': [help],
    'selecting/bed': [help],
    'selecting/angel': [help],
  };

  override async play() {
    // Isn't awaited, so the door can be tapped while the prologue is still being told.
    void this.talk(prologue.map((line) => [null, line] as const));
    this.guide('leaf');
    await this.tapped('leaf');
    this.sound('lv316_door_open_lock');
    await this.goTo('bedroom', () => this.task('找出她房里五处怪事'));
    // Their greeting runs beside the search, and clues can be found before it ends.
    void this.enter();
    await this.search('bedroom');
    await this.input.during(this.lookDown());
    await this.search('below');
    await this.goTo('selecting', () => this.task('信谁？手机在响'));
    await this.selects();
  }
  private async enter(): Promise<void> {
    const heard = await this.talk([
      [GIRL, lines.start_1],
      ['bedroom/dad', lines.start_2],
    ]);
    // Points to the poster only if the talk was heard out and none of the bedroom's five clues has
    // been found; whoever has begun to search gets no pointer.
    if (heard === 'heard' && ![1, 2, 3, 4, 5].some((id) => this.hasFound(id))) this.guide('poster_1');
  }
  private async lookDown(): Promise<void> {
    // Switching the sobs off after each turn lets them pop in three times, and leaves none behind
    // when the scene changes.
    for (let i = 0; i < 3; i++) {
      await this.perform({ who: 'sobs', clip: 'popIn', sound: 'lv316_7_sob', wait: 0.4 });
      this.find('sobs').active = false;
    }
    await this.goTo('below', () => this.task('问问床底下的那位'));
  }

  private complains(): unknown {
    // Takes the first useful clue within reach and shakes it. With none left, next is undefined
    // and nothing moves.
    const next = this.useful().find(isInReach);
    return next && this.clip(next, 'shake');
  }

  /** Both answers believe her. The telephone knows a third one. */
  private async selects(): Promise<void> {
    this.sound('lv316_7_buzz');
    // Waits for the phone beside the choice, not before it: the two buttons on show can be taken
    // without touching the phone at all.
    void this.tapped('selecting/phone').then(() => this.offers());
    // Counted from 0, the call is the middle one of the three answers, so 1 wins and 0 or 2 loses.
    const isCalled = (await this.choose('answers')) === 1;
    this.decide(isCalled ? 'won' : 'lost');
    await (isCalled ? this.calls() : this.believes());
  }
  private async offers(): Promise<void> {
    // The order matters: the popup is studied, then the button appears, and only then does the
    // phone stand for it. The tap that brought up the popup can't count as the call.
    await this.study('popup');
    await this.clip('btn_center', 'popIn');
    // Now that he knows whom to call, the telephone itself does it, too.
    this.onTap('selecting/phone', () => this.countsAsTap('btn_center'));
  }
  /** A call can also be carried to the telephone. */
  override given(answer: Node, to: Point): Node | null {
    // Only the call button, let go inside the phone, is taken here. Other answers and other places
    // go on to the base class.
    const isCall = answer.name === 'btn_center' && isInside(this.find('selecting/phone'), to);
    return isCall ? answer : super.given(answer, to);
  }
  private async calls(): Promise<void> {
    await this.poster('succ', [
      { who: 'mama', clip: 'jelly', sound: 'lv316_successS' },
      { who: 'succ/dad', says: lines.end },
    ]);
    // Comes after the awaited poster, so the father's last line has its turn before the level
    // closes.
    this.win();
  }
  private async believes(): Promise<void> {
    this.sound('lv316_horror');
    await sweep(this.find('scenes'), this.find('fail'));
    // Leaves the next guest in view for a while before the loss is reported.
    await this.wait(2.4);
    this.lose();
  }
}
register({ '316_7_LevelCtrl': LevelCtrl_316_7 });
