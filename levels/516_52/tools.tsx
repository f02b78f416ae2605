/*
 * Moves the arms that tickle: loops for each tool, the places where it works, and the nodes that
 * hold the pictures. A pose names its loop by key, and the player in each arm has all the loops.
 */
import { ClipPlayer, clip, Sprite } from 'engine';
import { arms } from './drawings';

const loops = { loops: true, onTop: true } as const;
/** `to` is where it tickles, from the place of the arm: towards him and up. */
const upAndDown = (by: number, seconds: number, [x, y] = [0, 0]) =>
  clip({ x: { 0: -x, [seconds]: -x }, y: { 0: y, [seconds / 2]: [y + by, 'sineInOut'], [seconds]: [y, 'sineInOut'] } }, loops);
/**
 * Starts at the bottom of a circle of radius `by` and ends there, so the loop has no jump.
 * round(15, 0.3, [60, -70]) circles around (-60, -55).
 */
const round = (by: number, seconds: number, [x, y] = [0, 0]) =>
  clip(
    {
      x: { 0: -x, [seconds / 4]: by - x, [seconds / 2]: -x, [(3 * seconds) / 4]: -by - x, [seconds]: -x },
      y: { 0: y, [seconds / 4]: y + by, [seconds / 2]: y + 2 * by, [(3 * seconds) / 4]: y + by, [seconds]: y },
    },
    loops,
  );
/**
 * 1 is for the high place, 2 for the low one; poses builds these keys.
 */
const clips = {
  yumao1: round(15, 0.3, [60, -70]),
  yumao2: upAndDown(46, 0.26, [30, 0]),
  jimaodanzi1: upAndDown(30, 0.2, [50, -50]),
  jimaodanzi2: round(22, 0.22),
  shuazi1: upAndDown(18, 0.18, [44, -104]),
  shuazi2: upAndDown(30, 0.24),
};

interface Pose {
  /**
   * x already has its sign for the side.
   */
  readonly pos: readonly [x: number, y: number];
  /** -1 comes from the left. */
  readonly scale: 1 | -1;
  readonly sp_name: keyof typeof clips;
}
/**
 * Gives low left, low right, high left, high right. [160, -120] becomes -160 with scale -1, then
 * 160 with 1. The cast keeps the compiler from checking the name, so clips must have both numbers
 * for each tool.
 */
const poses = (low: Pose['pos'], high: Pose['pos'], tool: 'yumao' | 'jimaodanzi' | 'shuazi'): readonly Pose[] =>
  [low, high].flatMap(([x, y], i) =>
    ([-1, 1] as const).map((scale) => ({ pos: [x * scale, y] as const, scale, sp_name: `${tool}${i ? 1 : 2}` as keyof typeof clips })),
  );
/** Where each of them tickles, in turn. */
export const toolanimdata = [
  poses([160, -120], [160, 30], 'yumao'),
  poses([215, -150], [171.636, 50], 'jimaodanzi'),
  poses([50, -300], [135, 80], 'shuazi'),
] as const;

export const Arms = () =>
  arms.map((picture, i) => (
    <node name={`tool${i}`} active={false}>
      <Sprite name="arm" picture={picture}>
        <ClipPlayer clips={clips} />
      </Sprite>
    </node>
  ));
