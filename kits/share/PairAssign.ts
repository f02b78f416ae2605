import { Figure } from 'art/components';
import { game, holds, link, middle, type Node } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Longs, type Taking } from 'kits/drag/Longs';
import type { Reaction } from 'kits/story/cues';
import { StoryLevel, type Who } from 'kits/story/StoryLevel';

/** Something that is handed out. */
export interface Gift {
  /** Whose it is: 1 stands on the left, 2 on the right. */
  readonly for: 1 | 2;
  /** What follows when its owner gets it. */
  readonly does: Reaction;
  /** The other one takes it too, with this, and the run is lost. Without it the other one refuses. */
  readonly tempts?: Reaction;
  /** Let go there, it is its owner's too: a moon in the sky. */
  readonly at?: Who;
}

/** Things come out one by one, and the player shares them out between two people. Whoever takes a thing first has it. */
export abstract class LevelCtrl_PairAssign extends StoryLevel {
  role1Node = link();
  role2Node = link();
  /** All that comes out, in this order; its children are called as the gifts are. */
  items = link();
  /** What somebody makes of a thing that is his own, and of all others, while it is dragged. */
  protected readonly wants: Taking = { mood: 'love', pose: 'offer' };
  protected readonly bores: Taking = { mood: 'bored', isAway: true };
  /** Who else takes notice of what is let go there, and says no. */
  protected readonly refusing: readonly Who[] = [];
  protected abstract readonly gifts: Readonly<Record<string, Gift>>;
  /** The thing that came last. */
  gamestep = -1;
  /** So many have been taken. */
  plan = 0;
  /** Somebody has what belongs to the other one. */
  isgamefaill = false;
  /** Out, and still to be had. */
  private waiting: Node[] = [];
  private isBusy = false;

  override load(): void {
    super.load();
    for (const [i, { node }] of this.figures.entries()) {
      const own = Object.entries(this.gifts).filter(([, gift]) => gift.for === i + 1);
      node.attach(Longs, { takes: { ...Object.fromEntries(own.map(([name]) => [name, this.wants])), any: this.bores } });
    }
  }
  private get roles(): readonly [Node, Node] {
    return [this.role1Node, this.role2Node];
  }
  private get figures(): readonly Figure[] {
    return this.roles.flatMap((role) => role.all(Figure).slice(0, 1));
  }

  /** The next thing comes out, and can be dragged as soon as it is there, also by a finger that came too early. Tells which it is, or null after the last one. */
  protected async additem(clip = 'popIn'): Promise<Node | null> {
    const item = this.items.children[this.gamestep + 1];
    if (!item) return null;
    this.gamestep += 1;
    let isOut = false;
    const { at, tempts } = this.gifts[item.name] ?? {};
    const place = at === undefined ? [] : [this.find(at)];
    const isFor = (who: Node): boolean => who === this.ownerOf(item) || place.includes(who);
    const takes = (who: Node, _: Node, carried: Node): boolean => isFor(who) || (!!tempts && this.isOn(carried, who));
    // Nobody loses by pulling somebody about.
    const comes = (who: Node): boolean => !tempts || isFor(who);
    // More may come out while somebody has his say, but nobody takes it until that is over.
    const picks = (): Node | null => (isOut && !this.isBusy ? item : null);
    const refusedBy = this.refusing.map((who) => this.find(who));
    const drag = item.attach(Draggable, { onto: [...this.roles, ...place], accepts: takes, comes, picks, refusedBy });
    await this.clip(item, clip);
    isOut = true;
    drag.liftsEarly = true;
    this.waiting.push(item);
    this.watch();
    return item;
  }
  /** Lost is only who gives it to the wrong one, not who lets it go beside them. */
  private isOn(thing: Node, who: Node): boolean {
    const figure = this.figures[this.roles.indexOf(who)];
    return !!figure && holds(figure.node.worldBox(), middle(thing.worldBox()));
  }
  private ownerOf(item: Node): Node | undefined {
    return this.roles[(this.gifts[item.name]?.for ?? 1) - 1];
  }
  /** Nobody can take the eyes off the newest thing that is his own. */
  private watch(): void {
    for (const [i, figure] of this.figures.entries()) figure.watches = this.waiting.findLast((item) => this.ownerOf(item) === this.roles[i]) ?? null;
  }

  /** Each comes when the one before has been taken; a hand shows whose the first is. Settles after the last. */
  protected async oneByOne(): Promise<void> {
    let item = await this.additem();
    if (item) this.guide(item, { to: this.ownerOf(item) ?? this.role1Node });
    while (item) {
      await this.taken();
      item = await this.additem();
    }
  }

  /** Settles when somebody has taken one more thing and has had his say. */
  protected taken(): Promise<void> {
    return new Promise((resolve) => this.items.onNext('shared', () => resolve(), this));
  }
  /** Settles when all are shared out. */
  protected async allTaken(): Promise<void> {
    while (this.plan < this.items.children.length) await this.taken();
  }
  override start(): void {
    this.onDrop(this.items, (who, item) => this.give(item, who));
    // Beside both of them.
    this.onStray(this.items, (item) => this.refuse(item));
    super.start();
  }
  private async give(item: Node, who: Node): Promise<void> {
    this.isBusy = true;
    // What hangs on another finger has to wait as well.
    game.touches.breakOffIn(this.items);
    // It may still be seen on its way somewhere else.
    item.the(Draggable).enabled = false;
    const gift = this.gifts[item.name];
    const isRight = who === this.ownerOf(item) || !this.roles.includes(who);
    this.waiting = this.waiting.filter((one) => one !== item);
    this.watch();
    if (!isRight) {
      this.isgamefaill = true;
      this.stir('wrong', who);
    }
    if (this.plan === this.items.children.length - 1) this.decide(this.isgamefaill ? 'lost' : 'won');
    await this.perform((isRight ? gift?.does : gift?.tempts) ?? []);
    this.plan += 1;
    this.isBusy = false;
    this.items.emit('shared');
  }
}
