import { picture } from 'art';
import { TONES } from 'art/palette';
import { at, box, dot, line, type Svg } from 'art/svg';
import { type Markup, type NodeFields, type Point, Sprite } from 'engine';
import { StandsOut } from 'kits/drag/StandsOut';
import { Glass } from './Glass';
import { Lens } from './Lens';

const { yellow, walnut, white } = TONES;
/** Degrees by which a handle leans. */
const LEAN = 18;
/** From the middle of the lens to that of its handle. */
export const handleOf = (width: number, lean = LEAN): Point => {
  const [turn, reach] = [(lean * Math.PI) / 180, width / 2 + 58];
  return { x: Math.round(Math.sin(turn) * reach), y: -Math.round(Math.cos(turn) * reach) };
};

const drawing = (w: number, lean: number, sign: Svg): Svg =>
  at(
    0,
    0,
    box(-13, w / 2 - 2, 26, 26, yellow.dark, 6) + box(-17, w / 2 + 16, 34, 82, walnut.base, 16) + box(-9, w / 2 + 24, 8, 62, walnut.light, 4),
    1,
    -lean,
  ) +
  dot(0, 0, w / 2 + 3, 'none', `stroke="${yellow.dark}" stroke-width="15"`) +
  dot(0, 0, w / 2 + 1, 'none', `stroke="${yellow.base}" stroke-width="9"`) +
  line(`M${-w * 0.36} ${-w * 0.1}A${w * 0.38} ${w * 0.38} 0 0 1 ${-w * 0.12} ${-w * 0.35}`, white.light, 8, 'opacity=".7"') +
  sign;

interface Plan extends NodeFields, Partial<Pick<Lens, 'keeps'> & Pick<Glass, 'stops'>> {
  /** The path of the layer that is seen in it. */
  shows: string;
  /** A small drawing on its rim that says what it shows. */
  sign?: Svg;
  /** Degrees by which its handle leans: with an upright one, the lens is right above the finger, and gets as near to either edge. */
  lean?: number;
  children?: Markup;
}

/** A magnifying glass in which a layer of the scene is seen; a finger takes it by its handle. */
export const Magnifier = ({ shows, keeps = 0, stops = false, sign = '', width = 170, lean = LEAN, children, ...node }: Plan): Markup => {
  const handle = handleOf(width, lean);
  return (
    <node {...node} width={width} height={width}>
      <Lens shows={shows} keeps={keeps} isHeld />
      <Glass offset={{ x: -handle.x, y: -handle.y }} stops={stops} />
      <Sprite picture={picture(drawing(width, lean, sign))}>
        <StandsOut />
      </Sprite>
      {/* A thumb beside it or at its very end means it, too. What is seen in the lens stays free. */}
      <node name="handle" {...handle} angle={lean} width={88} height={124} anchorY={0.6} />
      {children}
    </node>
  );
};
