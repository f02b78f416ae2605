import { build, ClipPlayer, Component, distance, link, type Markup, type Node, Particles, type Point, Sprite, tween } from 'engine';
import type { Hit } from 'kits/drag/hits';
import { type Building, dust, petal, rotor, sails } from './buildings';
import { RADIUS } from './cat';

const SMOKE = { amount: 1.6, streams: true, life: [1.2, 2], speed: [16, 34], angle: 90, spread: 16, size: [9, 15], grows: 2.4 } as const;
const PETALS = {
  amount: 14,
  life: [0.4, 0.8],
  speed: [90, 260],
  angle: 90,
  spread: 80,
  pull: -300,
  size: [9, 16],
  spin: [-300, 300],
  picture: petal,
} as const;
const DUST = { amount: 12, life: [0.5, 0.9], speed: [40, 130], angle: 90, spread: 88, size: [14, 26], grows: 1.8, picture: dust } as const;

/** As it stands in her fur, or hangs on a finger. */
export const House = ({ name, art, smoke }: Building): Markup => (
  <Sprite name={name} picture={art}>
    {name === 'fengche' && (
      <Sprite picture={sails} y={62}>
        <ClipPlayer usual="turn" auto />
      </Sprite>
    )}
    {name === 'zhishengji' && (
      <>
        <ClipPlayer usual="float" auto />
        <Sprite picture={rotor} x={-4} y={84}>
          <ClipPlayer usual="pulse" auto />
        </Sprite>
      </>
    )}
    {smoke && <Particles name="smoke" of={SMOKE} x={smoke.x} y={smoke.y} color={smoke.tone} active={false} />}
  </Sprite>
);

/** How far a place notices the finger, and how much it grows. */
const [NEAR, GROWS] = [110, 0.4];
/** From the middle to where the places begin, and as far out as she takes what is let go above bare fur. */
const [FOOT, TOP] = [RADIUS - 8, RADIUS + 97];

/** Turns with all that stands on it; her dream goes the other way. */
export class Planet extends Component {
  turning = link();
  stripes = link();
  cloudlayer = link();
  rects = link();
  /** Degrees a second. */
  speed = 5;
  isrotate = true;
  private finger: Point | null = null;

  override update(seconds: number): void {
    if (this.isrotate) {
      for (const node of [this.turning, this.stripes]) node.angle += this.speed * seconds;
      this.cloudlayer.angle -= this.speed * seconds;
    }
    const at = this.finger && this.node.toLocal(this.finger);
    for (const slot of this.rects.children) {
      const near = at ? Math.max(0, 1 - distance(slot.placeIn(this.node), at) / NEAR) : 0;
      slot.scale += (1 + GROWS * near - slot.scale) * 0.3;
    }
  }

  /** Grass rises below a finger with a building on it. What stands there already may be taller than she reaches. */
  readonly takes: Hit = (_, __, finger) => {
    this.finger = finger;
    return this.height(finger) <= TOP || this.rects.children.some((slot) => slot.child(0)?.holds(finger));
  };
  private height(finger: Point): number {
    return distance(this.node.toLocal(finger), { x: 0, y: 0 });
  }
  /** The place that was dropped on, or -1 if it was only somewhere on her. */
  land(): number {
    const { finger } = this;
    this.finger = null;
    return finger ? this.slotAt(finger) : -1;
  }
  rest(): void {
    this.finger = null;
  }
  /** What still grows where nothing has been built. */
  get free(): Node[] {
    return this.rects.children.flatMap((slot) => slot.child('plant') ?? []);
  }
  /** The place of what has been built there, if anything. */
  builtAt(point: Point): Node | null {
    return this.rects.children.find((slot) => !slot.child('plant') && slot.child(0)?.holds(point)) ?? null;
  }
  /** Further out the places fan out, and what is let go between two of them is for the nearer one. */
  private slotAt(finger: Point): number {
    if (this.height(finger) < FOOT) return -1;
    const at = this.node.toLocal(finger);
    const ways = this.rects.children.map((slot) => distance(slot.placeIn(this.node), at));
    return ways.indexOf(Math.min(...ways));
  }

  /** It takes the place of the flowers, or of what was built there before. */
  async raise(slot: Node, building: Building): Promise<void> {
    const isWild = !!slot.child('plant');
    slot.destroyChildren();
    const house = slot.add(build(<House {...building} />));
    house.scale = 0;
    if (isWild) this.burst(slot, <Particles of={PETALS} />);
    await tween(house).to(0.5, { scale: 1 }, 'backOut').done;
    this.burst(house, <Particles of={DUST} />);
    const smoke = house.child('smoke');
    if (smoke) smoke.active = true;
  }
  private burst(on: Node, particles: Markup): void {
    const node = on.add(build(<node>{particles}</node>));
    tween(node)
      .delay(1)
      .call(() => node.destroy());
  }
}
