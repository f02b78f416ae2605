import { ClipPlayer, Component, clip, Sprite } from 'engine';
import { laughs } from './drawings';

const rises = clip(
  {
    active: { 0: true, 0.75: false },
    y: { 0.75: [190, 'quadOut'] },
    scale: { 0: 0.5, 0.14: [1.1, 'backOut'], 0.75: 0.9 },
    opacity: { 0.5: 1, 0.75: 0 },
  },
  { onTop: true },
);
const COUNT = 10;

/** Each tickle gets a sound out of him, and one sees it fly. */
export class Laughs extends Component {
  private turn = 0;

  /** From 0, a mere huff, to 1. */
  out(strength: number): void {
    const i = this.turn++;
    const node = this.node.children[i % COUNT];
    if (!node) return;
    const louder = Math.floor(strength * laughs.length + (i % 2));
    node.the(Sprite).picture = laughs[Math.min(laughs.length - 1, louder)] ?? null;
    // They go to all sides, never twice in a row to the same.
    Object.assign(node, { x: ((i * 157) % 320) - 160, y: (i * 71) % 60, angle: ((i * 47) % 50) - 25 });
    void node.the(ClipPlayer).play('rises');
  }
}

export const Sounds = () => (
  <node name="laughs" y={80}>
    <Laughs />
    {Array.from({ length: COUNT }, () => (
      <Sprite picture={laughs[0] ?? null} active={false}>
        <ClipPlayer clips={{ rises }} />
      </Sprite>
    ))}
  </node>
);
