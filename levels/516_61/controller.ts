import { Figure } from 'art/components';
import { ClipPlayer, clone, link, type Node, stopTweens } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { InputGate } from 'kits/story/InputGate';
import { showOnly } from 'kits/story/looks';
import type { Step } from 'kits/swap/offers';
import { LevelCtrl_SwapPair } from 'kits/swap/SwapPair';
import { lines } from './lines';
import { steps } from './steps';

/** Eaten, played, stamped, written and left behind: it is gone after 3 seconds. */
const PASSING: ReadonlySet<string> = new Set([
  'role1/food',
  'role1/game',
  'role1/ball',
  'role1/ted',
  'role1/vehicle',
  'role2/food',
  'role2/game',
  'role2/ted',
]);

/** An emperor and a boy are late, and take the same short cut through time. */
export class lv516_61_LevelCtrl extends LevelCtrl_SwapPair {
  override steps = steps;
  override first = 8;
  override right = 'lv306_16_2';
  override wrong = 'lv_106_err';
  override mistake: Reaction = [() => this.complain()];
  end = link();

  override async play() {
    // As they came: nothing leaves the tunnel.
    const copies = ['role1', 'role2'].map((who) => clone(this.find(`rolesNode/${who}`)));
    void this.ready();
    void this.talk([
      ['role1/role', lines.late],
      ['role2/role', lines.too],
    ]);
    await this.RunGame();
    await this.wait(2);
    await this.blackout();
    await this.gameEnd(copies);
  }

  /** A somersault past each other. */
  protected override swapped(): void {
    for (const who of ['role1/role', 'role2/role']) void this.clip(who, 'somersault');
  }
  /** Somebody else is late as well. */
  protected override changes(): Reaction {
    return [{ who: `late${this.gamestep % 4}`, clip: 'passes', meanwhile: true }];
  }
  /** Nobody gets anything that belongs to another time. */
  protected override async roleStep(step: Step, isRight: boolean): Promise<void> {
    if (!isRight) {
      this.keepBoard();
      await this.perform([...this.puzzled('role1'), ...this.puzzled('role2')]);
      return;
    }
    const [his, boys] = step.items;
    const brought = [`role1/${his.brings}`, `role2/${boys.brings}`].filter((what) => PASSING.has(what));
    this.once(() => void this.perform(brought.map((who) => ({ who, clip: 'fadeOut', meanwhile: true }))), 3);
    await super.roleStep(step, isRight);
  }
  private puzzled(who: string): Reaction {
    return [
      { who: `${who}/role`, mood: 'puzzled', meanwhile: true },
      { who: `${who}/led`, clip: 'whirls', meanwhile: true },
    ];
  }
  /** What they complain about can still be seen. */
  private keepBoard(): void {
    const { node } = this.dropNode;
    stopTweens(node);
    node.opacity = 255;
  }
  private async complain() {
    const [his, boys] = [['role1/role', lines.bites] as const, ['role2/role', lines.old] as const];
    const { cover } = this.node.the(InputGate);
    cover?.on('touchStart', this.shrugOff, this);
    // What hangs before them does so, and is so, and everybody can see it.
    const { side } = this.rolesNode;
    const [bites, aged] = [this.find('bites'), this.find('aged')];
    bites.x = this.dropNode.item(side).x;
    aged.x = -bites.x;
    for (const who of [bites, aged]) void this.perform({ who, shown: true, clip: 'popIn' });
    await this.talk(side === 'left' ? [his, boys] : [boys, his]);
    bites.active = aged.active = false;
    cover?.off('touchStart', this.shrugOff, this);
    // In a hurry again: what comes next is no riddle yet.
    await this.perform(['role1/role', 'role2/role'].map((who) => ({ who, mood: 'scared' as const, meanwhile: true })));
    await this.dropNode.leave();
  }

  /** The board still hangs there, but it is too late to change places for it. */
  private shrugOff(): void {
    for (const figure of this.rolesNode.figures) void this.clip(figure, 'shake');
  }

  private async gameEnd(copies: readonly Node[]) {
    const scene = this.isfail ? '1' : '0';
    this.end.active = true;
    showOnly(this.end, scene);
    for (const copy of copies) {
      // Only in the tunnel do they fly.
      copy.the(ClipPlayer).auto = false;
      copy.at('role').the(Figure).shadow = true;
      this.find(`${scene}/${copy.name}pos`).add(copy);
      Object.assign(copy, { x: 0, y: 0 });
      copy.at('name').active = false;
    }
    const [his, boys] = [`${scene}/role1pos/role1/role`, `${scene}/role2pos/role2/role`];
    if (this.isfail) {
      await this.perform([
        { who: his, move: null, pose: 'sentry', mood: 'smug' },
        { who: boys, move: null, pose: 'sentry', mood: 'scared' },
      ]);
      await this.talk([
        [his, lines.who],
        [boys, lines.she],
      ]);
      this.lose();
      return;
    }
    await this.perform([
      { who: boys, move: null, pose: 'stand', mood: 'happy', meanwhile: true },
      { who: his, move: null, pose: 'block', mood: 'shocked', says: lines.much },
      { who: `${scene}/role2pos/role2/ted`, shown: true, to: { scale: 1.1, y: 66 }, ease: 'backOut', meanwhile: true },
      { who: boys, mood: 'laughing', says: lines.little },
      // Two thin books: he has never seen anything so beautiful.
      () => Object.assign(this.find(his).the(Figure), { gaze: [1, -0.6] }),
    ]);
    await this.finale({ on: '0/poster', cast: 'all' });
    this.win();
  }
}
