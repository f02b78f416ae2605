import { register } from 'engine';
import { RuleLevel } from 'kits/rules/RuleLevel';
import type { Reaction } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';
import { SOFTLY } from 'kits/story/Speech';
import type { Answers } from 'kits/story/StoryLevel';
import { answer } from './entry';
import { Task_327_36 } from './tasks';

/** A night shift in an aquarium: whoever breaks a rule stays, in a seal's suit. */
export class LevelCtrl_327_36 extends RuleLevel {
  override music = '327_36_bgm';
  override manner = SOFTLY;
  /** What has to be done before she takes anything. */
  private readonly before: Reaction = ['stage/open', 'jukebox'].map((who) => ({ who, clip: 'jelly', meanwhile: true }));
  override wrongTries: Answers = {
    // Nobody to be seen there yet: what comes first hops.
    shrimp: [[() => this.showNext(), { who: 'pool/spoon', clip: 'shake', sound: '327_36_scan' }]],
    // The same when it is scanned too early.
    scan: [[() => this.showNext(), { who: 'pool/spoon', clip: 'shake', meanwhile: true }, { who: 'me', mood: 'puzzled', strikes: 'shrug' }]],
    seal_3: [
      [
        { who: 'pool/spoon', clip: 'shake', meanwhile: true },
        { who: 'pool/female', mood: 'furious', strikes: 'crossed' },
      ],
    ],
    // Only a note pays for parking.
    seal_event: [
      [
        { who: 'seal_event/sign', clip: 'jelly', meanwhile: true },
        { who: 'bay/money', clip: 'jump', meanwhile: true },
        { who: 'me', mood: 'puzzled', strikes: 'shrug' },
      ],
    ],
    flower: [[...this.before, { who: 'stage/female', mood: 'weepy', strikes: 'hush', sound: '327_36_sneeze' }]],
    box: [[...this.before, { who: 'stage/female', mood: 'puzzled', strikes: 'think' }]],
  };

  override asides: Answers = {
    // Whoever holds it is hungry, too.
    'pool/spoon': [
      [
        () => this.showNext(),
        { who: 'pool/spoon', clip: 'shake', sound: '327_36_scan', meanwhile: true },
        { who: 'me', mood: 'puzzled', strikes: 'shrug' },
      ],
    ],
  };
  override timeUp: Reaction = [
    { who: 'me', mood: 'crying', pose: 'plead', meanwhile: true },
    ...['pool/female', 'stage/female'].map((who) => ({ who, mood: 'furious' as const, strikes: 'point' as const, meanwhile: true })),
  ];

  override async play() {
    this.tellPanel('ADDHINTLIST', answer.split(/\n(?=【)/));
    const tasks = this.node.all(Task_327_36);
    for (const [i, task] of tasks.entries()) {
      if (i) await this.blackout();
      for (const one of tasks) one.node.active = one === task;
      await task.doTask(this);
      this.tellPanel('UPDATEHINT');
    }
    this.win();
  }

  /** Of what can be done now, the first that is still left. */
  private showNext(): void {
    const steps = [
      ['pool/time/late'],
      ['pool/fish', 'pool/carrot'],
      ['pool/scan'],
      ['pool/basin', 'pool/lid', 'pool/shrimp'],
      ['bay/money'],
      ['bay/guitar', 'bay/coin'],
    ];
    const next = steps.map((step) => step.map((who) => this.find(who)).filter(({ isActiveInTree }) => isActiveInTree)).find(({ length }) => length);
    for (const thing of next ?? []) void this.clip(thing, 'jump');
  }

  /** Somebody in charge says why, and the night gets longer. What waits for this waits for good. */
  async onFail(line: Line, from = 'female'): Promise<never> {
    this.decide('lost');
    this.stir('wrong', from);
    await this.perform([
      { who: 'me', mood: 'shocked', does: 'jump', meanwhile: true },
      { who: from, shown: true, mood: 'furious', clip: 'jelly' },
      { who: from, says: line },
    ]);
    await this.perform([
      { who: 'fail', shown: true, sound: '300_ef_jumpScare' },
      { who: 'fail/stamp', clip: 'drop', sound: '327_36_stamp' },
      { wait: 1.2 },
    ]);
    this.lose();
    return new Promise(() => {});
  }
}
register({ LevelCtrl_327_36 });
