import { game, type Node, register, Sprite, type Touch } from 'engine';
import { MEANT, SpotCom } from 'kits/find/entities';
import type { Finds } from 'kits/find/FindLevel';
import { LevelCtrl_PanoramaFind } from 'kits/find/PanoramaFind';
import type { Reaction } from 'kits/story/cues';
import { findNode } from 'kits/story/findNode';
import { isThing, seenAt } from 'kits/story/seenAt';
import { onTap } from 'kits/story/taps';
import { write } from 'kits/story/write';
import { AFTER, answers, BIDS } from './answers';
import { seal } from './ink';
import { lines, SEALS, TITLES } from './lines';

/** What looks as if it could leave a mark. */
const STAMPS = ['hammer', 'seller', 'signature'];

/** Canvas units: no tap slips so far. */
const PULL = 150;

/** An old picture is known by its red seals, and this one gets ten. */
export class LC_77_27 extends LevelCtrl_PanoramaFind {
  override findSound = 'lv77_27_stamp';
  override finds: Finds = Object.fromEntries(TITLES.map(([says], i) => [i + 1, [() => this.stamp(says, AFTER[i + 1])]]));
  override asides = answers;

  override async play() {
    this.node.on('found', this.letter, this);
    this.node.on('found', this.pointsOn, this);
    game.touches.everywhere.on('end', this.pointsOn, this);
    this.onTap('clickbtn', () => this.go(true));
    this.onTap('btn_close', () => this.go(false));
    // A seal that has been set looks like one that can be used again.
    for (const stamp of [...STAMPS.map((name) => this.find(name)), ...this.useful()]) {
      stamp.on('touchStart', this.takeStamp, this);
      stamp.on('touchCancel', this.putStamp, this);
    }
    this.beckon({ clickbtn: { who: 'clickbtn', clip: 'wobble' }, btn_close: { who: 'btn_close', clip: 'wobble' } }, 5);
    for (const view of ['1/picture', '2/picture']) this.isWet(this.find(view));
    this.goesOn('1/picture', 'clickbtn');
    this.goesOn('2/picture', 'btn_close');
    this.guide('cable_5/trace');
    void this.say('seller', lines.call);
    await this.search();
    await this.poster('end', { sound: 'lv77_27_bids' });
    this.win();
  }

  /** Each seal is angrier than the one before, in whatever order they are set. */
  private letter(no: number, fake: Node): void {
    fake.at('mark/seal').the(Sprite).picture = seal(SEALS[this.num - 1] ?? '', no);
  }
  /** The picture doesn't wait until the seller has had his say, but the end does until the last title has been read. */
  private stamp(says: string, after: Reaction = []): Promise<unknown> {
    void this.perform(BIDS[this.num] ?? []);
    return Promise.all([this.ShowTitleKuang(says), this.perform(after)]);
  }
  private takeStamp({ current, notes }: Touch): void {
    notes.stamps = current.get(SpotCom)?.isFind ?? true;
  }
  /** Whoever carries the hammer or a seal to a fake wants it stamped. */
  private putStamp(touch: Touch): void {
    if (!touch.notes.stamps || touch.state !== 'lifted' || !this.input.isOpen) return;
    for (const node of game.touches.under(touch.point)?.lineage ?? []) node.emit(MEANT, touch);
  }
  /** A new title begins its second anew. */
  ShowTitleKuang(text: string): Promise<void> {
    write(this.find('kuang/title'), text);
    return this.clip('kuang', 'shows');
  }
  /** A finger smears it wherever nobody and nothing answers. */
  private isWet(silk: Node): void {
    const smear = findNode(silk, 'smear');
    const smudge = ({ target, point, notes }: Touch): void => {
      if (target !== silk || notes.isAnswered || seenAt(silk, point, isThing)) return;
      smear.position = silk.toLocal(point);
      void this.clip(smear, 'dries');
    };
    onTap(silk, this, smudge, { sound: '' });
  }

  /** It can't be pulled along: whoever tries is shown the way to the rest. */
  private goesOn(view: string, door: string): void {
    onTap(
      this.find(view),
      this,
      ({ point, startPoint, target, notes }) => {
        const isPulled = Math.abs(point.x - startPoint.x) > PULL && !notes.stamps && !target.lineage.some((one) => one.get(SpotCom));
        if (isPulled) void this.clip(door, 'wobble');
      },
      { sound: '' },
    );
  }

  private go(isInside: boolean): void {
    // Behind the way out hangs a camera that nobody has seen yet.
    game.touches.ignoreDoubleTap();
    this.sound('lv77_27_door');
    this.find('2').active = isInside;
    // What nobody sees is no neighbour of what a finger just missed.
    this.find('1').active = !isInside;
    this.hideGuide();
    this.pointsOn();
  }
  /** Whoever has found all that one view has sees no more than a window there: a hand shows that it goes on behind it. */
  private pointsOn(): void {
    const [view, door] = this.find('2').active ? ['2', 'btn_close'] : ['1', 'clickbtn'];
    const rest = this.useful();
    if (rest.length && !rest.some(({ lineage }) => lineage.includes(this.find(view)))) this.guide(door, { after: 3 });
  }
}
register({ LC_77_27 });
