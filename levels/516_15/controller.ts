/*
 * Puts the ten problems one after another and leaves at the first wrong reply. Each problem
 * dresses the wolf, lets him speak, waits for a button and plays both reactions; its boolean tells
 * play whether to count on or to go to the losing scene. Both endings wake the hidden end node,
 * show one of its two children, and only then report lose or win.
 */
import { Figure } from 'art/components/Figure';
import { link, type Node, type Point } from 'engine';
import { isInside } from 'kits/drag/hits';
import type { Reaction } from 'kits/story/cues';
import { showOnly } from 'kits/story/looks';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { Endtextdata, manproblemlist, NODS, type Problem } from './lines';

/** Whoever opens the door means well. */
const trust: Reaction = [
  { who: 'girl', mood: 'happy', meanwhile: true },
  { who: 'man', mood: 'love' },
];

/** She means to let him in, and hums. */
const unbolts: Reaction = [
  { who: 'girl', strikes: 'offer', meanwhile: true },
  { who: 'door', clip: 'shake', sound: 'lv516_15_bolts' },
];

/** What he is really after. */
const smells = (who: string): Reaction => [
  { who, clip: 'jelly', meanwhile: true },
  { who: 'man', mood: 'love' },
];

/** The wolf tries ten names at the door, and one wrong reply lets him in. */
export class lv516_15_levelCtrl extends StoryLevel {
  /** The reply buttons. */
  answernode = link();
  /** The losing scene and the winning one. */
  end = link();
  /**
   * Right replies so far, and so the index of the problem being asked, 0 to 9.
   */
  plan = 0;
  override asides: Answers = {
    girl: [{ who: 'girl', strikes: 'hush' }],
    man: [
      { who: 'man', strikes: 'wave' },
      { who: 'man', mood: 'shy', strikes: 'hide' },
    ],
    dog: [{ who: 'dog', seems: 'sits', clip: 'wobble', sound: 'lv516_15_dog', wait: 0.5 }],
    pot: [smells('pot')],
    dinner: [smells('dinner')],
    hats: [
      [
        { who: 'hats', clip: 'jelly', sound: 'lv306_curtain', meanwhile: true },
        { who: 'man', mood: 'shy', strikes: 'hush' },
      ],
    ],
    door: [
      [
        { who: 'door', clip: 'shake', sound: 'lv516_15_bolts', meanwhile: true },
        { who: 'girl', mood: 'shocked' },
      ],
    ],
  };
  override timeUp: Reaction = [
    { who: 'man', mood: 'laughing', clip: 'jump', meanwhile: true },
    { who: 'door', clip: 'shake', sound: 'lv516_15_bolts', meanwhile: true },
    { who: 'girl', mood: 'scared', strikes: 'hide' },
  ];

  /** What is carried up to the door is said through it. */
  override given(answer: Node, to: Point): Node | null {
    // A drop outside the door is left to StoryLevel, so an answer pulled about among the others is
    // not given by this rule.
    return isInside(this.find('door'), to) ? answer : super.given(answer, to);
  }

  override async play() {
    for (const problem of manproblemlist) {
      const isRight = await this.ShowProblem(problem);
      // The return skips the count and all later problems; one wrong reply is enough.
      if (!isRight) return this.SmallFail();
      this.plan += 1;
    }
    return this.GameSuccess();
  }

  /** Tells whether the door stays shut. */
  private async ShowProblem({ asks, wears, replies, answer, snub }: Problem): Promise<boolean> {
    void this.perform({ who: 'man', wears, mood: 'smug', clip: 'jelly', sound: 'lv306_curtain' });
    await this.say('man', asks, { stays: true });
    if (this.plan === 0) this.guide('answernode/0/edge');
    const chosen = await this.choose(
      this.answernode,
      replies.map(({ button }) => button),
    );
    // The outcome is settled before the girl speaks. A wrong button settles it at once, a right
    // one only when plan is 9, at the tenth problem; after the first nine nothing is decided yet.
    if (chosen !== answer || this.plan === manproblemlist.length - 1) this.decide(chosen === answer ? 'won' : 'lost');
    void this.perform(chosen === answer ? snub : trust);
    const replied = this.say('girl', replies[chosen]);
    // In the problem list two replies of the first two problems have their speaker set to
    // undefined: nodding and humming. The cough keeps one, father, and so passes by this branch.
    if (!replies[chosen]?.by) {
      // She does it, and says nothing.
      this.find('girl').the(Figure).talk(0);
      void this.perform(replies[chosen]?.text === NODS ? { who: 'girl', clip: 'nod' } : unbolts);
    }
    // The gesture above was started without waiting, so it runs beside the bubble, and the next
    // problem waits for the bubble only.
    await replied;
    await this.wait(0.5);
    return chosen === answer;
  }

  private async SmallFail() {
    await this.perform([
      { who: 'girl', mood: 'shocked', meanwhile: true },
      { who: 'man', mood: 'laughing', says: Endtextdata.fail },
    ]);
    // The wolf who pops in below stands inside this node, so it must be active before his clip.
    this.end.active = true;
    showOnly(this.end, 'lost');
    await this.perform({ who: 'wolf', clip: 'popIn', sound: '300_ef_eatL' });
    await this.wait(1);
    this.lose();
  }

  private async GameSuccess() {
    await this.blackout();
    this.end.active = true;
    showOnly(this.end, 'won');
    this.sound('lv516_15_door');
    await this.wait(1);
    await this.say('guard', Endtextdata.success, { channel: 'effect' });
    // The landing with the guard goes, and the flat behind it, inactive until now, fades in.
    await this.perform([
      { who: 'dooreff', shown: false },
      { who: 'role1', shown: false },
      { who: 'role2', clip: 'fadeIn', sound: 'lv306_findSpot' },
    ]);
    await this.finale({ on: 'poster', fills: 1, cast: 'all', lasts: 2 });
    this.win();
  }
}
