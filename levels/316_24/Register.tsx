/** Eight names, six of them in pieces. */
import { INK } from 'art/components/ui/caption';
import { Component, distance, Label, type Markup, register, Sprite, type Touch } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import * as art from './drawings';
import { NAMES } from './lines';

/** Canvas units from one moment to the next, or in all: a careful finger pulls, too. */
const [QUICK, FAR] = [5, 50];

/** Canvas units: whose finger trembles so far still taps. */
const TREMBLES = 40;

/** Hears a finger that pulls something over its node: "slipped" comes once, and "stuck" with each finger that pulls the other way. */
export class Slips extends Component {
  /** Only to the left or to the right; 0 is either way, and null no way at all. */
  way: -1 | 0 | 1 | null = 0;
  private stuck: Touch | null = null;
  private isLoose = false;

  override enable(): void {
    this.node.on('touchMove', this.pull, this);
  }
  private readonly pull = (touch: Touch): void => {
    const { delta, point, startPoint, notes } = touch;
    const pulled = point.x - startPoint.x;
    // What goes no way at all isn't called either by whoever drags it to another line.
    const far = this.way === null ? distance(point, startPoint) : Math.abs(pulled);
    const isDrag = far > TREMBLES;
    // It may be loose long before the finger has done: whoever pulls doesn't call as well.
    if (isDrag) notes.isDrag = true;
    if (this.isLoose || (Math.abs(delta.x) <= QUICK && far <= FAR)) return;
    const pulls = Math.sign(Math.abs(delta.x) > QUICK ? delta.x : pulled);
    if (this.way === null || (this.way && pulls !== this.way)) {
      if (isDrag && this.stuck !== touch) this.node.emit('stuck');
      if (isDrag) this.stuck = touch;
      return;
    }
    this.isLoose = true;
    this.node.emit('slipped');
  };
}
register({ '316_24_Slips': Slips });

const SIZE = 68;
interface Piece {
  readonly text: string;
  readonly x: number;
  /** Half a character is narrow. */
  readonly wide?: number;
}
const Part = ({ text, x, wide = 1 }: Piece): Markup => <Label text={text} size={SIZE} color={INK} x={x} scaleX={wide} />;

/** What stands there before it is mended, and which way that can be pulled. */
const PIECES: readonly { readonly way?: -1 | 0 | 1; readonly parts: readonly Piece[] }[] = [
  { parts: [{ text: '花牛', x: -34 }] },
  {
    way: -1,
    parts: [
      { text: '胡', x: -68 },
      { text: '木', x: -14, wide: 0.62 },
      { text: '叔', x: 72, wide: 0.84 },
    ],
  },
  {
    way: 1,
    parts: [
      { text: '田', x: -68 },
      { text: '虫', x: -4, wide: 0.7 },
      { text: '累', x: 76, wide: 0.84 },
    ],
  },
  {
    way: 0,
    parts: [
      { text: '年', x: -68 },
      { text: '米', x: -8, wide: 0.7 },
      { text: '羔', x: 70, wide: 0.84 },
    ],
  },
  {
    way: -1,
    parts: [
      { text: '石', x: -68 },
      { text: '木', x: -14, wide: 0.62 },
      { text: '留', x: 84, wide: 0.84 },
    ],
  },
  { parts: [{ text: '于干', x: -34 }] },
];

/** Number from 0: it reads wrongly and is right. Whoever tries to mend it must not have called it. */
export const DINNER = 6;
/** A finger on the edge of the fish above it means the fish. */
const BELOW_FISH = { height: 72, anchorY: 43 / 72 };

export const Names = (): Markup => (
  <node name="names">
    {NAMES.map((name, i) => {
      const pieces = PIECES[i];
      return (
        <node name={`name${i + 1}`} x={i < 4 ? -174 : 174} y={-122 - (i % 4) * 92} width={320} height={86} {...(i === DINNER && BELOW_FISH)}>
          {pieces && (
            <node name="wrong">
              {pieces.parts.map((part) => (
                <Part {...part} />
              ))}
              {pieces.way !== undefined && <Sprite name="arrow" picture={art.arrows[pieces.way + 1] ?? null} x={30} />}
              {i === 0 && (
                <Sprite name="stateNode_11" picture={art.missing} y={-36}>
                  {/* Anywhere on its line, and below it down to the middle of the next name. */}
                  <node name="rect" y={14} width={320} height={120} />
                </Sprite>
              )}
              {i === 5 && (
                <Sprite name="stateNode_61" picture={art.driedFish} y={-32}>
                  <node name="rect" x={-30} y={20} width={230} height={96} />
                  <Draggable isSecret liftSound="" onto={['stateNode_62']} hits={() => true} />
                </Sprite>
              )}
            </node>
          )}
          <node name="right" active={!pieces}>
            <Part text={name} x={-34} />
          </node>
          {pieces?.way !== undefined && <Slips way={pieces.way} />}
          {(i === 0 || i === DINNER) && <Slips way={null} />}
          <Sprite name="tick" picture={art.tick} x={106} active={false} />
        </node>
      );
    })}
  </node>
);
