import { Figure } from 'art/components';
import { faceOf } from 'art/components/ui/faces';
import { type Node, register, tween } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { HITS, type Hit } from 'kits/drag/hits';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { SOFTLY } from 'kits/story/Speech';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { lines } from './lines';
import { joy, passedOver, payments } from './payments';

const [TRUST, ALL] = [2, 12];
/** One business: a second shell for the one is for the other. */
const BUSINESS = ['mouse', 'mouse_hole'];
const BOUGHT = ['mouse_hole', 'coffin', 'table', 'bonfire', 'draw', 'window', 'door'];
/** Smaller still than the mouse, but none of them has asked for anything. */
const SMALLER = ['crab', 'frog', 'bat'];
/** How dark it is before anything is paid. */
export const DIM = 90;

/** Two shells for a whole winter. Who lends them to the smallest one gets ten back. */
export class lv327_19_LevelCtrl extends StoryLevel {
  override music = '327_19_bgm';
  override manner = SOFTLY;
  override wrongTries: Answers = {
    // Has been paid.
    ...Object.fromEntries(BOUGHT.map((what) => [what, [{ who: `${what}/look`, clip: 'shake' }]])),
    mouse: [{ who: 'mouse', clip: 'shake', sound: '327_19_00' }],
    // Not they: the one with the board.
    ...Object.fromEntries(
      SMALLER.map((who) => [
        who,
        [
          [
            { who, clip: 'shake' },
            { who: 'mouse', clip: 'jump', sound: '327_19_00' },
          ],
        ],
      ]),
    ),
    oldman: [
      { who: 'oldman', mood: 'stuffed', strikes: 'think' },
      { who: 'oldman', mood: 'puzzled', strikes: 'shrug' },
    ],
  };
  override asides: Answers = {
    'mouse/body': [{ who: 'mouse', clip: 'jump', sound: '327_19_00' }],
    'mouse/board': [{ who: 'mouse', clip: 'jump', sound: '327_19_00' }],
    oldman: [{ who: 'oldman', mood: 'puzzled', strikes: 'think' }],
    role_oldwomen: [{ who: 'role_oldwomen', mood: 'cheeky', clip: 'nod' }],
    crab: [{ who: 'crab', clip: 'jump' }],
  };
  /** Whom the shells went to. */
  private readonly paid: string[] = [];

  override play() {
    void this.say('oldman', lines.opening).then(() => this.sound('327_19_00'));
    for (const money of ['money_1', 'money_2']) this.onDrop(money, (target) => void this.pay(target));
    this.onStray('money_1', () => this.perform({ who: 'crab', clip: 'jump' }));
    this.onStray('money_2', () => this.perform({ who: 'crab', clip: 'jump' }));
    this.find('money_1').on('lifted', () => this.glow(130), this);
    this.find('money_1').on('released', () => this.glow(0), this);
    this.spareTheSmaller();
    this.guide('money_1/0', { to: 'mouse/hollow' });
    // Whoever only taps one sees that it wants to be carried.
    for (const shell of this.find('money_1').children) this.onTap(shell, () => !this.paid.length && this.guide(shell, { to: 'mouse/hollow' }));
    for (const shell of this.find('money_2').children) this.onTap(shell, () => this.paid.length === TRUST && this.guide(shell, { to: 'table' }));
    const hops = (who: string) => [() => this.paid.includes(who) || this.perform({ who, clip: 'jump' })];
    this.beckon({ mouse: hops('mouse'), mouse_hole: hops('mouse_hole') });
  }

  /** Whoever takes one of them for the smallest gets his shell back: it is not for the trunk or the wall behind. */
  private spareTheSmaller(): void {
    const smaller = SMALLER.map((one) => this.find(one));
    const hits: Hit = (shell, place, finger) => {
      const met = smaller.find((one) => one.isActiveInTree && HITS.on(shell, one, finger));
      return met ? met === place : HITS.anchor(shell, place);
    };
    for (const { node } of this.find('money_1').all(Draggable)) node.the(Draggable).hits = hits;
  }
  /** What would take a shell too; as long as there are only two, it shows while one is carried about. */
  private glow(opacity: number): void {
    for (const { node } of this.node.all(LevelTargetItem)) if (!node.name.startsWith('mouse')) node.at('hollow').opacity = opacity;
  }
  private get isTrusted(): boolean {
    return BUSINESS.every((one) => this.paid.includes(one));
  }
  /** Who gets a shell that lies there. */
  private paidAt({ name }: Node): string {
    const isAgain = BUSINESS.includes(name) && this.paid.includes(name);
    return (isAgain && BUSINESS.find((one) => !this.paid.includes(one))) || name;
  }
  private async pay(place: Node): Promise<void> {
    const name = this.paidAt(place);
    const times = this.paid.filter((one) => one === name).length;
    const payment = payments[name]?.[times];
    const count = this.paid.push(name);
    const { isTrusted } = this;
    const isBank = this.paid.filter((one) => one.startsWith('mouse')).length > 1;
    if (!payment) return;
    if (isTrusted) for (const one of BUSINESS) this.find(one).the(LevelTargetItem).interactable = false;
    if (count === ALL || (count === TRUST && !isTrusted)) this.decide(count === ALL ? 'won' : 'lost');
    const open = count === TRUST ? this.input.close() : null;
    if (times + 1 === payments[name]?.length) this.find(`${name}/hollow`).active = false;
    const isPassedOver = !isTrusted && !BUSINESS.includes(name);
    if (isPassedOver || (count === TRUST && !isTrusted)) this.stir('sad', name);
    if (isPassedOver && count < TRUST) void this.perform(passedOver);
    if (isTrusted && payment.isJoy) void this.perform(joy);
    tween(this.find('dim')).to(0.6, { opacity: DIM * (1 - count / ALL) });
    await this.perform(payment.does);
    if (name.startsWith('mouse')) await this.say('mouse', isBank ? lines.bank : lines.generous);
    else if (isTrusted && payment.says) await this.say(...payment.says);
    if (count === TRUST) await (isTrusted ? this.fetch() : this.freeze());
    if (count === ALL) await this.celebrate();
    else open?.();
  }

  /** The mouse goes to its bank, and comes back with more than it can carry. */
  private async fetch() {
    const [mouse, hole, more] = ['mouse', 'mouse_hole', 'money_2'].map((one) => this.find(one)) as [Node, Node, Node];
    const { x, y, scale } = mouse;
    const place = this.find('money_1').position;
    await this.perform([
      { who: mouse, to: { x: hole.x, y: hole.y, scale: 0.4 }, seconds: 0.4 },
      { who: mouse, to: { opacity: 0 }, seconds: 0.1 },
      { who: 'oldman', mood: 'scared', wait: 0.5 },
    ]);
    mouse.opacity = 255;
    Object.assign(more, { active: true, x: hole.x, y: hole.y, scale: 0 });
    await this.perform([
      { who: mouse, to: { x, y, scale }, meanwhile: true },
      { who: 'oldman', mood: 'love', does: 'jump', meanwhile: true },
      { who: more, to: { ...place, scale: 1 }, sound: 'lv316_money' },
    ]);
    this.glow(255);
  }
  /** Nobody brings anything back. */
  private async freeze() {
    await this.perform([
      { who: 'mouse', clip: 'fadeOut', meanwhile: true },
      { who: 'role_oldwomen', mood: 'weepy', meanwhile: true },
      { who: 'oldman', mood: 'crying', says: lines.spent },
      () => this.stare(),
      { who: 'cold', shown: true, sound: '327_19_wind', wait: 1.4 },
    ]);
    this.lose();
  }
  /** In the dark only their eyes are left, wherever their faces are by now. */
  private stare(): void {
    for (const [eyes, who] of [
      ['his', 'oldman'],
      ['hers', 'role_oldwomen'],
    ] as const) {
      const { x, y, width, height } = faceOf(this.find(who).the(Figure));
      this.find(`cold/${eyes}`).position = this.find('cold').toLocal({ x: x + width / 2, y: y + height / 2 });
    }
  }
  private async celebrate() {
    await this.poster('end');
    this.win();
  }
}
register({ lv327_19_LevelCtrl });
