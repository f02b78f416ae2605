import { INK, TYPE } from 'art/components/ui/caption';
import { Drawn } from 'art/components/ui/Drawn';
import { type IconName, icon } from 'art/components/ui/glyphs';
import { Card } from 'art/components/ui/surfaces';
import { build, Component, game, Label, link, type Node, NodePool, textWidth, tween } from 'engine';
import { AudioManager } from 'services';

/** Units around the middle over which the icons of a reward scatter. */
const SPREAD = 60;
const WARM = 20;

const scatter = (spread: number): number => Math.trunc(game.random() * (2 * spread + 1) - spread);

const iconPool = (owner: Node, sign: IconName): NodePool => {
  const pool = owner.attach(NodePool, { make: () => build(<Drawn art={icon(sign, 64)} />) });
  const warm = Array.from({ length: WARM }, () => pool.take());
  for (const one of warm) pool.put(one);
  return pool;
};

/** Short notices that rise and fade, and rewards that fly to where the player keeps them. */
export class FloatManager extends Component {
  /** The one of the main scene. */
  static ins: FloatManager;

  targetNode_gold = link();
  targetNode_energy = link();
  targetNode_freehint = link();
  /** A popup's own bar, while there is one. */
  tempGoldNode: Node | null = null;
  private pools: Record<'gold' | 'energy' | 'freehint', NodePool> | null = null;

  override load(): void {
    FloatManager.ins = this;
  }
  override start(): void {
    const { node } = this;
    this.pools = { gold: iconPool(node, 'coin'), energy: iconPool(node, 'high-voltage'), freehint: iconPool(node, 'light-bulb') };
  }

  showFloatTips(text: string, y = 0): void {
    const tip = this.node.add(
      build(
        <node y={y} scale={0}>
          <Card w={textWidth(text, TYPE.body) + 90} h={84} />
          <Label text={text} size={TYPE.body} color={INK} />
        </node>,
      ),
    );
    tween(tip)
      .to(0.35, { scale: 1 }, 'backOut')
      .parallel(
        (t) => t.by(1, { y: 200 }),
        (t) => t.to(1, { opacity: 0 }, 'fade'),
      )
      .call(() => tip.destroy());
  }

  showFloatIcon_gold(count: number, spread = SPREAD): void {
    this.fly('gold', count, this.tempGoldNode ?? this.targetNode_gold, spread);
  }
  showFloatIcon_energy(count: number): void {
    this.fly('energy', count, this.targetNode_energy);
  }
  /** Without a word they fly to the bar of the main scene. */
  showFloatIcon_freehint(count: number, target = this.targetNode_freehint): void {
    this.fly('freehint', count, target);
  }

  /** One by one they scatter, wait for each other, and set off, the last one first. */
  private fly(kind: 'gold' | 'energy' | 'freehint', count: number, target: Node, spread = SPREAD): void {
    void AudioManager.playEffect1('tips');
    const pool = this.pools?.[kind];
    const to = target.placeIn(this.node);
    for (let i = 0; pool && i < count; i++) {
      // Notices stay readable above them.
      const one = this.node.add(pool.take(), 0);
      Object.assign(one, { x: 0, y: 0, opacity: 0, scale: 1 });
      tween(one)
        .delay(0.025 * i)
        .set({ opacity: 255 })
        .to(0.1, { x: scatter(spread), y: scatter(spread) })
        .delay(0.05 * (count - 1 - i) + 0.5)
        .to(0.5, { ...to, scale: 0.7 }, 'quadIn')
        .call(() => pool.put(one));
    }
  }
}
