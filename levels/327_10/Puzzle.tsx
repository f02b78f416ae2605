import { GuideHand } from 'art/components/ui/GuideHand';
import { Popup } from 'art/components/ui/Popup';
import { Veil } from 'art/components/ui/Veil';
import { Button, ClipPlayer, Component, distance, type Markup, type Node, playClip, register, Sprite, type Touch, tween } from 'engine';
import * as art from './drawings';

const SOLVED = 'puzzle_solve';
const SIZE = 200;
/** A finger that goes back less than this only trembles. */
const TURN = 40;

/**
 * Two by two cells with three tiles. All tiles lie on the middle of the board, and the corner that lies there, a tile's anchor, tells its cell:
 * (1, 0) is the upper left one. A tile is named after the anchor that it has at home.
 */
export class Puzzle extends Component {
  static readonly EventType = { PUZZLE_SOLVE: SOLVED } as const;

  override load(): void {
    // Whoever taps the gap is shown what can go there, and the tray stays open.
    this.node.at('panel/tray').on('touchEnd', () => this.beckon(), this);
    for (const tile of this.tiles) {
      tile.on('touchMove', (touch) => this.push(tile, touch), this);
      tile.on('touchEnd', (touch) => this.tap(tile, touch), this);
    }
  }
  private get tiles(): readonly Node[] {
    return this.node.at('panel/tileds').children;
  }

  /** Each movement of a finger is one try. A tile that still slides is in no cell, and takes none. */
  private push(tile: Node, touch: Touch): void {
    const { delta } = touch;
    const { anchorX: x, anchorY: y } = tile;
    const pushed = this.pushed.get(touch);
    if (pushed) pushed.back = Math.max(0, pushed.back - delta.x * pushed.x - delta.y * pushed.y);
    if (this.ways.has(tile) || tile.x || tile.y || !(delta.x || delta.y)) return;
    const isAcross = Math.abs(delta.x) > Math.abs(delta.y);
    const to = isAcross ? { anchorX: x - Math.sign(delta.x), anchorY: y } : { anchorX: x, anchorY: y - Math.sign(delta.y) };
    const isFree = [to.anchorX, to.anchorY].every((at) => at === 0 || at === 1) && !this.tiles.some((one) => this.goesTo(one, to));
    if (isFree) {
      if (pushed && pushed.back < TURN) return;
      this.pushed.set(touch, { x: x - to.anchorX, y: y - to.anchorY, back: 0 });
      void this.slide(tile, to);
    } else tween(tile).to(0.1, delta, 'bounceInOut').to(0.1, { x: 0, y: 0 }, 'backIn');
  }
  /** Tapped, a tile goes where there is room for it. */
  private tap(tile: Node, touch: Touch): void {
    if (distance(touch.startPoint, touch.point) > TURN || this.pushed.has(touch) || this.ways.has(tile)) return;
    const to = this.roomFor(tile);
    if (to) void this.slide(tile, to);
    else void playClip(tile, 'shake');
  }
  private beckon(): void {
    for (const tile of this.tiles) if (!this.ways.has(tile) && this.roomFor(tile)) void playClip(tile, 'beat');
  }
  private roomFor({ anchorX, anchorY }: Node): { anchorX: number; anchorY: number } | undefined {
    return [
      { anchorX: 1 - anchorX, anchorY },
      { anchorX, anchorY: 1 - anchorY },
    ].find((cell) => !this.tiles.some((one) => this.goesTo(one, cell)));
  }
  /** Where each finger has slid a tile, and how far it has come back since. */
  private readonly pushed = new WeakMap<Touch, { x: number; y: number; back: number }>();
  private readonly ways = new Map<Node, { anchorX: number; anchorY: number }>();
  private goesTo(tile: Node, { anchorX, anchorY }: { anchorX: number; anchorY: number }): boolean {
    const place = this.ways.get(tile) ?? tile;
    return place.anchorX === anchorX && place.anchorY === anchorY;
  }
  private async slide(tile: Node, to: { anchorX: number; anchorY: number }): Promise<void> {
    this.node.at('panel/guide').active = false;
    this.ways.set(tile, to);
    await tween(tile).to(0.2, to).done;
    Object.assign(tile, to);
    this.ways.delete(tile);
    if (this.tiles.some((one) => one.name !== `${one.anchorX}_${one.anchorY}`)) return;
    for (const one of this.tiles) for (const type of ['touchMove', 'touchEnd'] as const) one.off(type, undefined, this);
    // The eye that always winks.
    this.node.at('panel/wink').active = true;
    this.node.emit(SOLVED);
  }
}
register({ '327_10_Puzzle': Puzzle });

/** Her eye winks just where the gap is. */
const START = { '0_0': [1, 0], '0_1': [0, 0], '1_1': [0, 1] } as const;

export const PuzzleBox = (): Markup => (
  <node name="puzzleNode" active={false} width={720} height={2400}>
    <Puzzle />
    <Popup panel="./panel" veil="./veil" closeButton="./block" />
    <Veil name="veil" />
    <node name="block" width={720} height={2400}>
      <Button press="stays" />
    </node>
    <node name="panel" y={60}>
      <Sprite name="tray" picture={art.tray} />
      <node name="tileds">
        {(['0_0', '0_1', '1_1'] as const).map((home) => (
          <Sprite name={home} picture={art.tiles[home]} keepsSize width={SIZE} height={SIZE} anchorX={START[home][0]} anchorY={START[home][1]} />
        ))}
      </node>
      <Sprite name="wink" picture={art.tiles['1_0']} keepsSize width={SIZE} height={SIZE} anchorX={1} anchorY={0} active={false}>
        <ClipPlayer usual="fadeIn" auto />
      </Sprite>
      <node name="from" x={100} y={-100} />
      <node name="to" x={-100} y={-100} />
      <GuideHand name="guide" from="../from" to="../to" />
    </node>
  </node>
);
