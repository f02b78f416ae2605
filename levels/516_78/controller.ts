import { Track } from 'art/components';
import type { PoseName } from 'art/figure';
import { link, type Node } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { DragLesson } from 'kits/story/DragLesson';
import { showOnly } from 'kits/story/looks';
import type { Answers } from 'kits/story/StoryLevel';
import { LevelCtrl_SwapPair } from 'kits/swap/SwapPair';
import { lines } from './lines';
import { steps } from './steps';

/** Where the soap floats in the bathroom, and for how many seconds more somebody may think of it there. */
const [ON_THE_SHELF, THINKS] = [{ x: 290, y: 150 }, 2] as const;

/** Two muddy children run from their bath and become a dog and a cat on the way. */
export class lv516_78_LevelCtrl extends LevelCtrl_SwapPair {
  override steps = steps;
  override right = 'lv516_78_3';
  override wrong = 'lv516_78_4';
  /** He would like to have it, and just that must not be. */
  override wrongTries: Answers = {
    boss: [
      [
        { who: 'door/boss', mood: 'love', strikes: 'receive', meanwhile: true },
        { who: 'role2/role', mood: 'shocked', strikes: 'block' },
      ],
    ],
  };
  /** It wants to be brought: both hold up their hands for it. */
  override asides: Answers = {
    Specialitem: [
      [
        { who: 'Specialitem', clip: 'jelly', meanwhile: true },
        { who: 'role1/role', strikes: 'cheer', meanwhile: true },
        { who: 'role2/role', strikes: 'cheer' },
      ],
    ],
  };
  /** Before the tub, and at supper. */
  end = link();
  /** Somebody has the soap. */
  isSpecial = false;

  override async play() {
    this.waitsFor('Specialitem');
    // Hands held up for it don't say how it gets there.
    this.node.the(DragLesson).isAnswered = () => false;
    void this.dropped('Specialitem').then((taker) => this.SpecialEvent(taker));
    void this.explain();
    // Whoever gives them the soap first still has to be told how to run.
    await this.ready({ until: 'told' });
    this.closegudie();
    this.runAway();
    await this.RunGame();
    // Dog and cat have only just joined them.
    await this.wait(1.2);
    await this.blackout();
    await this.gameEnd();
  }

  /** Until he has looked, soap still saves them. */
  protected override get outcome() {
    return this.isSpecial && !this.isfail ? super.outcome : null;
  }

  /** Whoever only sees to the soap still has to learn how they change places. */
  protected override showSwipe(): void {
    super.showSwipe('told');
  }
  protected override swapped(): void {
    super.swapped();
    this.hideGuide();
  }

  /** Why they run is said even if somebody thinks of the soap first. */
  private async explain() {
    await this.say('door/boss', lines.bath);
    await this.silence();
    await this.say('role2/role', lines.run);
  }
  private runAway(): void {
    // Whoever sets off at once still sees who has called them.
    void this.silence().then(() => this.clip('door/boss', 'fadeOut'));
    this.find('map').the(Track).speed = -1;
    for (const figure of this.rolesNode.figures) figure.move = 'dash';
  }
  private SpecialEvent(taker: Node) {
    this.isSpecial = true;
    if (this.gamestep === steps.length && !this.isfail) this.decide('won');
    this.sound('lv516_78_pop');
    // In the bathroom they have put down their signs.
    const sign = taker.parent?.child('name');
    void this.clip(sign?.at('soap') ?? '0/soap', 'popIn');
    void this.say(sign ? 'role2/role' : 'role2pos/role', lines.soap);
  }

  private async gameEnd() {
    // Nobody runs any more: whoever is pulled to the soap now has it.
    this.TouchNode.active = false;
    this.end.active = true;
    showOnly(this.end, '0');
    this.bring('stand', '0/role1pos', '0/role2pos');
    Object.assign(this.find('Specialitem'), ON_THE_SHELF);
    // On the floor it is just as good.
    void this.dropped('Specialitem', ['role1pos/role', 'role2pos/role', 'end/0']);
    // And whoever bursts the bubble has it fall there.
    void this.tapped('Specialitem').then((soap) => {
      void this.clip(soap, 'popOut');
      this.SpecialEvent(this.end);
    });
    await this.say('role1pos/role', lines.dog);
    await this.say('0/boss/father', lines.needed);
    await this.lastChance();
    if (this.isfail || !this.isSpecial) await this.washed();
    else await this.spared();
  }
  /** He has just asked for soap, and it still floats there. */
  private async lastChance() {
    const soap = this.find('Specialitem').the(Draggable);
    if (!this.isSpecial) await this.wait(THINKS);
    while (soap.isLifted) await this.wait(0.1);
    await this.silence();
    this.decide(!this.isfail && this.isSpecial ? 'won' : 'lost');
    if (!this.isSpecial) void this.clip('Specialitem', 'popOut');
  }
  /** Both come as the boards have dressed them. */
  private bring(pose: PoseName, ...places: readonly string[]) {
    for (const [i, figure] of this.rolesNode.figures.entries())
      Object.assign(this.createrole(figure, `end/${places[i]}`), { pose, mood: pose === 'kneel' ? 'puzzled' : 'cheeky' });
  }

  private async washed() {
    await this.perform(['role1pos/role', 'role2pos/role'].map((who) => ({ who, mood: 'shocked' })));
    // Whoever has brought the soap wouldn't know why it doesn't save them.
    if (this.isfail) await this.say('0/boss/father', lines.mixed);
    await this.intoTub('role2pos');
    await this.intoTub('role1pos');
    await this.perform([
      { who: 'ding2', to: { x: 0, y: 222, angle: 0 }, seconds: 0.2, sound: 'lv516_78_scrub' },
      { who: 'tub', clip: 'shake' },
      { wait: 0.3 },
      { who: 'ding2', to: { x: -700, y: 900, angle: 200 }, seconds: 0.4, sound: 'lv516_78_pop', meanwhile: true },
      { who: 'ball1', clip: 'out', meanwhile: true },
      { wait: 0.2 },
      { who: 'ball2', clip: 'out' },
      { who: '0/boss/father', mood: 'puzzled', says: lines.fluffy },
    ]);
    this.lose();
  }
  /** The lid goes up, the brush asks for the next one, and in goes the child. */
  private async intoTub(who: string) {
    await this.perform([
      { who, to: { x: 0 } },
      { who: 'ding2', to: { x: -216, y: 250, angle: -64 }, seconds: 0.2, sound: '110_4_8' },
      { who: '0/boss', clip: 'sweep' },
      { who: `${who}/role`, mood: 'scared', pose: 'jump' },
      { who, to: { y: 40 }, seconds: 0.3, ease: 'quadOut' },
    ]);
    this.find(who).zIndex = 3;
    await this.perform([
      { who, to: { y: -280, scale: 0.45 }, seconds: 0.25, ease: 'quadIn' },
      { who, shown: false, sound: '300_ef_waterfade' },
    ]);
  }
  /** He comes to look for soap, and finds some. */
  private async spared() {
    await this.perform([
      // Round the tub, not through it.
      { who: '0/boss', to: { x: 236 }, seconds: 0.35 },
      () => Object.assign(this.find('0/boss'), { zIndex: 5 }),
      { who: '0/boss', to: { y: -236 }, seconds: 0.25 },
      { who: 'role1pos', to: { x: -196 }, meanwhile: true },
      { who: 'role2pos', to: { x: 20 } },
      // Whoever brought it only here sees it lie there already.
      ...(this.find('0/soap').active ? [] : [{ who: '0/soap', clip: 'popIn', sound: '110_4_8' }]),
      { wait: 0.3 },
      { who: '0/soap', to: { x: 236, y: -236, angle: -360 }, seconds: 0.6, ease: 'quadInOut' },
      { who: '0/boss/father', mood: 'shocked', pose: 'fall' },
      // Under his slipper it goes behind the children, as he does.
      () => Object.assign(this.find('0/soap'), { zIndex: 6 }),
      { who: '0/soap', to: { x: -600, y: -250 }, seconds: 1.3, ease: 'quadIn', meanwhile: true },
      { who: '0/boss', to: { x: -600, y: -250, angle: 14 }, seconds: 1.3, ease: 'quadIn', sound: 'lv516_78_slip' },
    ]);
    await this.blackout();
    showOnly(this.end, '1');
    this.bring('kneel', '1/role1', '1/role2');
    await this.say('1/mother', lines.fed);
    this.win();
  }
}
