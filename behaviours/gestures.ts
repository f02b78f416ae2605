/** Hidden gestures: they show what the screen does not show otherwise. */
import { Align, game, Node, Particles, register, type Spray } from 'engine';
import { Gesture } from './Gesture';

/** Seconds within which all four corners must be tapped, and for which the secret is shown. */
const MOMENT = 2;

/** Covers the screen. Taps on its first four children, in any order, show the fifth one for a moment. */
export class ToolUtils extends Gesture {
  readonly clickList = [false, false, false, false];

  override preload(): void {
    this.node.attach(Align, { left: 0, right: 0, top: 0, bottom: 0 });
  }
  override load(): void {
    for (const i of this.clickList.keys()) {
      const corner = this.node.at(i);
      this.overhear(corner, (_, to) => corner.holds(to) && this.BtnOnClick(i));
    }
  }

  BtnOnClick(corner: number): void {
    this.clickList[corner] = true;
    game.later(() => {
      this.clickList[corner] = false;
    }, MOMENT);
    if (this.clickList.includes(false)) return;
    const secret = this.node.at(4);
    secret.active = true;
    game.later(() => {
      secret.active = false;
    }, MOMENT);
  }
}

const SWIPES = 5;
/** Seconds after which counting begins anew. */
const PATIENCE = 3;
/** Canvas units. */
const LENGTH = 20;
const EFFECT_SECONDS = 10;

/** Five swipes in one direction within a few seconds show an effect, once. */
abstract class Swipes extends Gesture {
  countnum = 0;
  /** 1 is up, -1 down. */
  protected abstract readonly way: 1 | -1;
  protected abstract show(): void;

  override start(): void {
    this.every(this.forget, PATIENCE);
    this.overhear(this.node, (from, to) => (to.y - from.y) * this.way >= LENGTH && this.count());
  }
  protected readonly forget = (): void => {
    this.countnum = 0;
  };
  private count(): void {
    this.countnum += 1;
    if (this.countnum < SWIPES) return;
    this.ignore();
    this.show();
  }

  protected play(of: Spray | null): Node {
    const effect = new Node('eff');
    effect.isMade = true;
    effect.attach(Particles, { of });
    this.node.parent?.add(effect);
    game.later(() => effect.destroy(), EFFECT_SECONDS);
    return effect;
  }
}

/** Five swipes down. */
export class Node_effects extends Swipes {
  btn_reset: Spray | null = null;
  Node_eff: Node | null = null;
  protected readonly way = -1;

  override enable(): void {
    this.forget();
  }
  protected override show(): void {
    this.test();
  }
  test(): void {
    if (!this.Node_eff?.isAlive) this.Node_eff = this.play(this.btn_reset);
  }
}

/** Five swipes up. */
export class UI_anim extends Swipes {
  animNode: Spray | null = null;
  protected readonly way = 1;

  protected override show(): void {
    this.playUianim();
  }
  playUianim(): void {
    this.play(this.animNode);
  }
}

register({ ToolUtils, Node_effects, UI_anim });
