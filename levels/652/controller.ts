import { Figure } from 'art/components';
import { build, distance, link, type Touch } from 'engine';
import { Steered } from 'kits/runner/Steered';
import type { Reaction } from 'kits/story/cues';
import { showOnly } from 'kits/story/looks';
import { write } from 'kits/story/write';
import { BoardRunner } from 'kits/swap/BoardRunner';
import type { Offer, Side, Step } from 'kits/swap/offers';
import { TREE, wear } from './drawings';
import { LEAD, Missed } from './ending';
import { clues, lines } from './lines';
import { Reach } from './Reach';
import { steps } from './steps';

/** So far from the middle she stands below something. */
const ASIDE = 80;
/** Who moves less than this has only tapped. */
const TAP = 60;
const LAST = steps.length - 1;
/** Wherever she has run before the last but one, she has her costume on by then. */
const costumed: Reaction = [
  { who: 'hero', wears: wear.fairy, clip: 'jelly', meanwhile: true },
  { who: 'wings', clip: 'popIn' },
];

/** She has an eye on the hook all evening, and it knows. */
const notYet: Reaction = [
  { who: 'hero', strikes: 'cheer', meanwhile: true },
  { who: 'hook', to: { y: 126 }, seconds: 0.25, ease: 'quadOut' },
  { who: 'hook', to: { y: 66 }, seconds: 0.6, ease: 'sineInOut' },
];

/** Whoever only taps her sees where she could go. */
const whereTo: Reaction = [
  { who: 'hero', clip: 'jelly', meanwhile: true },
  { who: 'spot0', clip: 'beat', meanwhile: true },
  { who: 'spot1', clip: 'beat' },
];
const upThere: Reaction = [
  { who: 'hero', strikes: 'cheer', meanwhile: true },
  { who: 'sign', clip: 'jelly' },
];

/** A leading lady below a tree. */
const noTree: Reaction = [
  { who: 'sign', clip: 'jelly', meanwhile: true },
  { who: 'hero', feels: 'sad', clip: 'shake', wait: 1.2 },
];

/** An hour before the curtain rises she decides to play the lead. She is pulled below what she is to get. */
export class lv652_LevelCtrl extends BoardRunner {
  override steps = steps;
  override right = '652_5';
  override wrong = '652_err';
  role = link(Steered);
  end = link();
  /** Where the finger has her. */
  private x = 0;
  /** The finger has pulled her as high as the hook, and may stay there. */
  private isAtHook = false;
  /** The finger has pulled her up, though not so high, and rests there as it did below all the other things. */
  private isPulledUp = false;
  /** Where the finger still holds her when the next question comes: that was meant for the last one. */
  private stays: Side | null = null;
  private hasJumped = false;
  /** The question at which she was last flicked up. */
  private flickedAt = -1;
  private isTree = false;
  /** What she goes on stage without. */
  private readonly missed: Offer[] = [];
  /** Between two trees there is a third way, and it hangs above her. */
  private jump: (() => void) | null = null;

  override async play() {
    const { node } = this.role;
    await this.input.during(this.say('hero', lines.lead));
    for (const event of ['taken', 'steered']) node.on(event, () => Object.assign(this, { x: node.x }), this);
    node.on('steered', this.reachUp, this);
    node.on('released', this.letGo, this);
    this.find('floor').on('risen', this.stretch, this);
    for (const [i, item] of ['item1', 'item2'].entries()) {
      const icon = `dropNode/${item}/icon`;
      this.onTap(icon, () => this.want(`spot${i}`));
      // A finger that stays there sees it, too.
      this.find(icon).on('touchStart', () => this.want(`spot${i}`), this);
    }
    for (const up of ['sign', 'hook']) this.onTap(up, (touch) => (this.jump ? this.bringDown(touch) : this.stretch()));
    this.showWay('spot1');
    await this.RunGame();
    await this.gameEnd();
  }
  /** She won't be a tree, whoever wants it. */
  private want(spot: string) {
    if (this.gamestep < LAST) this.showWay(spot);
    else void this.perform({ who: 'hero', clip: 'shake' });
  }
  /** Whoever taps what they want, or pulls at it, is shown how she gets there, and that she has to be held there. */
  private showWay(spot: string) {
    this.guide('hero', { to: `${spot}/waist`, holds: 2.4, thenPanel: false });
  }
  /** A finger that holds her still is not idle: the panel's own never comes. */
  protected override closegudie() {
    this.hideGuide();
  }
  /** Nobody swipes here. */
  protected override swiped() {}

  private get figure(): Figure {
    return this.find('role/body/hero').the(Figure);
  }
  private get side(): Side | null {
    return Math.abs(this.x) < ASIDE ? null : this.x < 0 ? 'left' : 'right';
  }
  /** All evening the finger had to stay down: whoever holds her up there needn't let go either. */
  private reachUp({ startPoint, point }: Touch) {
    if (this.side !== this.stays) this.stays = null;
    this.isPulledUp = !this.side && point.y - startPoint.y >= this.find('floor').the(Reach).least;
    this.isAtHook = !this.side && point.y > this.find('hook').worldBox().y;
    if (this.isAtHook) this.jump?.();
  }
  /** Up is right in the end: whoever stops halfway sees where it leads. */
  private stretch() {
    if (!this.hasJumped) void this.perform(this.jump ? upThere : notYet);
  }
  /** Whoever pulls the hook down to her means the same; who only taps it sees her way up. */
  private bringDown({ point }: Touch) {
    if (this.figure.node.holds(point)) this.jump?.();
    else this.guide('hero', { to: 'hook/eye', thenPanel: false });
  }
  /** She slides back so quickly that a sock stays behind; as long as the things still come, a hand shows that it has to hold her. */
  private letGo({ startPoint, point }: Touch) {
    const { x, stays } = this;
    Object.assign(this, { x: 0, isAtHook: false, isPulledUp: false, stays: null });
    if (this.jump && this.find('floor').the(Reach).hasRisen) this.jump();
    else if (Math.abs(x) > ASIDE) {
      this.find('sock').x = x;
      void this.perform([
        { who: 'sock', clip: 'popIn' },
        { who: 'sock', clip: 'fadeOut' },
      ]);
      if (!this.useful().length) return;
      if (stays && this.gamestep < LAST) void this.perform(whereTo);
      else this.want(x < 0 ? 'spot0' : 'spot1');
    } else if (distance(startPoint, point) >= TAP) {
      if (point.y > startPoint.y) this.flickedAt = this.gamestep;
    } else if (this.useful().length) void this.perform(this.jump ? upThere : whereTo);
  }

  /** First the question, then two answers on ropes. */
  protected override async approach(step: Step) {
    this.stays = this.side;
    const clue = clues[this.gamestep] ?? '';
    write(this.find('clueNode/lbl'), clue);
    this.prepare(this.figure, ...step.items.map(({ wears }) => wears));
    await this.clip('clueNode', 'beat');
    await this.wait(0.2 * clue.length - 0.6);
    if (this.gamestep < LAST) await super.approach(step);
    else await this.lastCall(step);
  }
  private async lastCall(step: Step) {
    void this.perform([
      { who: 'sign', clip: 'popIn' },
      { who: 'hook', clip: 'sway' },
    ]);
    const jumped = new Promise<void>((resolve) => {
      this.jump = resolve;
    });
    // Whoever knows the answer needn't wait for the trees.
    if (this.isAtHook || this.flickedAt === LAST) this.jump?.();
    void this.balks();
    await Promise.race([super.approach(step), jumped.then(() => this.holdsOn())]);
    if (this.isPulledUp && !this.hasJumped) await this.holdsOn();
    this.jump = null;
  }
  /** Whoever holds her below a tree sees that she wants something else. */
  private async balks() {
    while (this.jump && !this.hasJumped) await (this.side ? this.perform(noTree) : this.wait(0.2));
  }
  private async holdsOn() {
    this.hasJumped = true;
    this.decide(this.isfail ? 'lost' : 'won');
    this.role.enabled = false;
    void this.dropNode.leave();
    Object.assign(this.figure, { pose: 'hang', hold: null });
    // Up there no tree worries her any more.
    this.figure.feel('happy');
    await this.perform([
      // The hook hangs in the middle, wherever she was pulled.
      { who: 'role', to: { x: 0 }, seconds: 0.1, meanwhile: true },
      { who: 'body', to: { x: 0, y: 78 }, ease: 'quadOut' },
      // The wire gives, and holds her.
      { who: 'hook', to: { y: 6 }, ease: 'backOut', meanwhile: true },
      { who: 'body', to: { y: 18 }, ease: 'backOut' },
    ]);
  }

  protected override isRight({ side }: Step): boolean {
    return this.gamestep < LAST ? this.side === side : this.hasJumped;
  }
  protected override async roleStep({ side, items: [right, wrong] }: Step, isRight: boolean) {
    // Whoever lets go while it is handed over has made the choice.
    const { figure, side: stands } = this;
    if (!this.hasJumped) this.seek();
    if (!isRight) this.missed.push(this.gamestep < LAST ? right : LEAD);
    if (this.gamestep === LAST) {
      this.isTree = !isRight && !!stands;
      return;
    }
    if (stands) {
      await this.dropNode.give(stands);
      this.take(figure, stands === side ? right : wrong, { isRight, mood: isRight ? 'happy' : 'puzzled' });
    } else this.startle(figure);
    await this.wait(0.5);
    if (this.gamestep === 5) await this.perform(costumed);
  }
  /** What has nobody below it looks for her, and goes up again. */
  private seek() {
    for (const side of ['left', 'right'] as const) {
      if (side === this.side) continue;
      const seeker = this.find(`seekers/${side}`);
      const thing = seeker.at('thing');
      thing.destroyChildren();
      for (const part of [...this.dropNode.item(side).at('icon').children]) thing.add(part);
      void this.clip(seeker, 'seeks');
    }
    if (!this.side) void this.clip('where', 'heard');
  }
  /** One more in the first row, and it gets warmer. */
  protected override changes(isRight: boolean): Reaction {
    const head = `guest${this.gamestep}`;
    return [
      { who: 'dusk', to: { opacity: 150 * (1 - (this.gamestep + 1) / steps.length) }, meanwhile: true },
      { who: head, clip: 'popIn' },
      ...(isRight ? [] : [{ who: head, clip: 'shake' }]),
      // In her tracksuit she can do what she wants it for.
      ...(isRight && this.gamestep === 1 ? [{ who: 'hero', clip: 'somersault' }] : []),
    ];
  }

  private async gameEnd() {
    await this.blackout();
    this.end.active = true;
    const ending = this.isTree ? 'gameFail2Node' : this.isfail ? 'gameFail1Node' : 'gameSuccessNode';
    showOnly(this.end, ending);
    const copy = this.createrole(this.figure, ending === 'gameSuccessNode' ? 'flight/girl' : `${ending}/girl`);
    if (ending === 'gameSuccessNode') {
      Object.assign(copy, { pose: 'block', mood: 'laughing', shadow: false });
      await this.perform([
        { who: 'flight', clip: 'lap', sound: '652_applause', meanwhile: true },
        { who: copy.node, says: lines.high },
      ]);
      this.win();
      return;
    }
    if (ending === 'gameFail2Node') Object.assign(copy, { look: { ...copy.look, ...TREE }, pose: 'block', hold: null, mood: 'puzzled' });
    else {
      Object.assign(copy, { pose: 'stand', mood: 'shocked' });
      this.find('missed').add(build(Missed({ offers: this.missed })));
    }
    await this.say(copy, ending === 'gameFail2Node' ? lines.tree : lines.curtain);
    this.lose();
  }
}
