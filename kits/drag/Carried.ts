import { likeness } from 'art/components/likeness';
import { type Box, type Clip, ClipPlayer, Field, game, middle, type Node, onTopOf, type Point, stopTweens, type Tween, tween } from 'engine';

/** The layer for what hangs on a finger: that of the level, above all its things. */
export const layerFor = (node: Node): Node | null => node.lineage.map((above) => above.child('draglayer')).find((layer) => layer) ?? node.parent;

/** Where a thing stands and how large it is, without what a breath or a hop adds for a moment. */
const standingOf = (node: Node): Standing => {
  const own = (key: keyof Standing): number => new Field(node, key).own;
  return { x: own('x'), y: own('y'), scaleX: own('scaleX'), scaleY: own('scaleY') };
};
interface Standing {
  readonly x: number;
  readonly y: number;
  readonly scaleX: number;
  readonly scaleY: number;
}

export interface Grip {
  readonly isCopied: boolean;
  readonly shownAs: Node | null;
  readonly isCentred: boolean;
  readonly above: number;
  readonly grows: number;
}

/** A thing on a finger. What moves is the thing itself or its copy. */
export class Carried {
  /** What the thing covered when it was taken. */
  readonly from: Box;
  private readonly moving: Node;
  private home: Standing;
  private readonly angle: number;
  /** The thing can't be seen while its copy moves on top of everything. It may be taken while it still fades in. */
  private readonly veil: ReturnType<typeof onTopOf>;
  private readonly grip: Point;

  constructor(
    readonly thing: Node,
    finger: Point,
    { isCopied, shownAs, isCentred, above, grows }: Grip,
  ) {
    this.from = thing.worldBox();
    this.moving = isCopied ? likeness(thing, layerFor(thing) ?? thing, shownAs) : thing;
    this.veil = onTopOf(thing, 'opacity');
    const { x, y } = this.moving;
    this.home = standingOf(this.moving);
    const { scaleX, scaleY } = this.home;
    this.angle = new Field(this.moving, 'angle').own;
    const at = this.local(finger);
    this.grip = { x: isCentred ? 0 : x - at.x, y: (isCentred ? 0 : y - at.y) + above };
    if (!isCopied) thing.zIndex += 1000;
    this.tween().to(0.1, { scaleX: scaleX * grows, scaleY: scaleY * grows });
  }

  /** What a target has to do with. */
  get node(): Node {
    return this.moving;
  }
  follow(finger: Point): void {
    this.hide();
    const at = this.local(finger);
    this.moving.position = { x: at.x + this.grip.x, y: at.y + this.grip.y };
  }

  /** It goes home to this place, not to where it was taken. */
  belongsAt(place: Node): void {
    this.home = standingOf(place);
  }
  async flyHome(): Promise<void> {
    await this.tween().to(0.2, this.home, 'quadOut').done;
  }
  /** Shakes its head, and flies home meanwhile. */
  async wobble(angles: readonly number[], seconds: readonly number[]): Promise<void> {
    const half = seconds.reduce((sum, one) => sum + one, 0) / 2;
    this.tween().delay(half).to(half, this.home, 'quadInOut');
    const shake = this.tween();
    angles.forEach((turn, i) => void shake.to(seconds[i] ?? 0.1, { angle: this.angle + turn }));
    await shake.done;
  }

  async play(clip: Clip): Promise<void> {
    stopTweens(this.moving, 'carried');
    await (this.moving.get(ClipPlayer) ?? this.moving.attach(ClipPlayer)).play(clip);
  }

  /** The thing stands where it was. */
  putBack(): void {
    this.end();
    if (this.isCopy) this.moving.destroy();
    else {
      for (const [key, value] of Object.entries({ ...this.home, angle: this.angle })) new Field(this.moving, key).own = value;
    }
  }
  /** The thing stands where it was dropped. */
  layDown(): void {
    const { thing, moving } = this;
    const place = thing.parent?.toLocal(moving.toWorld()) ?? thing.position;
    this.putBack();
    thing.position = place;
  }
  /** The same, but whole on the screen: at its edge, or in a corner below a button, nobody could take it again. */
  layAside(): void {
    this.layDown();
    const { thing } = this;
    const { x, y, width, height } = thing.worldBox();
    const at = thing.toWorld();
    const inside = (from: number, long: number, end: number): number => Math.max(0, Math.min(from, end - long)) - from;
    const place = { x: at.x + inside(x, width, game.screen.width), y: at.y + inside(y, height, game.screen.height) };
    thing.position = thing.parent?.toLocal(place) ?? place;
  }
  /** The thing has gone; a copy shrinks into the target. */
  vanishIn(target: Node): void {
    const { thing, moving } = this;
    this.end();
    thing.active = false;
    if (!this.isCopy) return;
    this.tween()
      .to(0.15, { ...this.local(middle(target.worldBox())), scale: 0, opacity: 0 }, 'quadIn')
      .call(() => moving.destroy());
  }

  /** Also when it has gone on fading in. */
  private hide(): void {
    if (this.isCopy) this.veil((own) => -own);
  }
  private get isCopy(): boolean {
    return this.moving !== this.thing;
  }
  private end(): void {
    stopTweens(this.moving, 'carried');
    if (this.isCopy) this.veil(() => 0);
    else this.thing.zIndex -= 1000;
  }
  private tween(): Tween<Node> {
    return tween(this.moving).tag('carried');
  }
  private local(world: Point): Point {
    return this.moving.parent?.toLocal(world) ?? world;
  }
}
