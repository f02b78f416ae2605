import { passing } from 'art/components/ui/inTheWay';
import { Component, type Node, onTopOf, register, stopTweens, tween } from 'engine';
import { write } from 'kits/story/write';

/** A vehicle stands, and the land flies by. All that moves below this node takes its speed from here. */
export class Ride extends Component {
  /** Of the road, in units a second. */
  speed = 0;

  /** It gets there in a moment, and so does all that shows it. */
  async reach(speed: number, seconds = 0.8): Promise<void> {
    stopTweens(this);
    await tween<Ride>(this).to(seconds, { speed }, 'quadOut').done;
  }

  /** What is thrown off: it turns over and over on its way, and is upright when it lands. */
  async fling(node: Node, { to, turns, seconds }: { to: { x: number; y: number }; turns: number; seconds: number }): Promise<void> {
    node.toFront();
    // What flies covers nothing that a finger could want.
    node.clips = () => false;
    passing.add(node);
    // The wind takes it away faster and faster, so one sees at first what it is.
    tween(node).to(seconds, to, 'quadIn');
    await tween(node)
      .to(Math.max(seconds, 1), { angle: 360 * turns })
      .set({ angle: 0 }).done;
    passing.delete(node);
  }
}

/** Moves as fast as the ride above it says. */
abstract class Moving extends Component {
  private ride: Ride | null = null;

  override load(): void {
    this.ride = this.node.lineage.map((one) => one.get(Ride)).find((one) => one) ?? null;
  }
  protected get speed(): number {
    return this.ride?.speed ?? 0;
  }
}

/** A strip of land, or a lamp beside the road: it goes by to the left, and comes again. */
export class GoesBy extends Moving {
  /** After so many units: the length after which a strip looks the same. */
  again = 720;
  /** Less than 1 is far away. */
  share = 1;
  /** How much of its way it has behind it at first. */
  gone = 0;
  private home = 0;

  override load(): void {
    super.load();
    this.home = this.node.x;
    this.place();
    passing.add(this.node);
  }
  override update(seconds: number): void {
    this.gone += this.speed * this.share * seconds;
    if (this.gone >= this.again) this.node.emit('again');
    this.gone %= this.again;
    this.place();
  }
  private place(): void {
    this.node.x = this.home - this.gone;
  }
}

/** A wheel on the road. */
export class Rolls extends Moving {
  radius = 46;
  /** The share by which it spins too slowly. */
  slip = 0;

  override update(seconds: number): void {
    this.node.angle = (this.node.angle - ((((this.speed * (1 - this.slip)) / this.radius) * 180) / Math.PI) * seconds) % 360;
  }
}

/** Is to be seen at these speeds only: streaks of wind, and all that would flicker when it goes by too fast. */
export class AtSpeed extends Moving {
  from = 0;
  to = Number.POSITIVE_INFINITY;

  override load(): void {
    super.load();
    this.update();
  }
  override update(): void {
    const { speed, from, to } = this;
    const seen = Math.min(from ? speed / from - 1 : 1, 1 - speed / to, 0.2) * 5;
    this.node.opacity = 255 * Math.max(0, Math.min(1, seen));
  }
}

/** Cloth, hair or a tassel: it hangs at rest, and the faster it goes the further it flies out behind. */
export class Flutters extends Moving {
  /** Degrees at full speed. */
  by = -80;
  full = 6000;
  /** Of the flutter, at full speed. */
  reach = 9;
  private turn: ReturnType<typeof onTopOf> | null = null;
  private gone = 0;

  override load(): void {
    super.load();
    this.turn = onTopOf(this.node, 'angle');
  }
  override update(seconds: number): void {
    const wind = Math.min(1, Math.log1p(this.speed / 200) / Math.log1p(this.full / 200));
    this.gone += seconds * (3 + 27 * wind);
    this.turn?.(() => wind * (this.by + this.reach * Math.sin(this.gone)));
  }
}

/** Writes on its node how fast it goes. */
export class Speedo extends Moving {
  text = '时速 $1 公里';
  /** Units a second for each of them. */
  per = 25;

  override start(): void {
    this.every(this.read, 0.1);
    this.read();
  }
  private readonly read = (): void => write(this.node, this.text.replace('$1', `${Math.round(this.speed / this.per)}`));
}
register({ Ride, GoesBy, Rolls, AtSpeed, Flutters, Speedo });
