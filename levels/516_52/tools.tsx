import { ClipPlayer, clip, Sprite } from 'engine';
import { arms } from './drawings';

const loops = { loops: true, onTop: true } as const;
const upAndDown = (by: number, seconds: number) => clip({ y: { [seconds / 2]: [by, 'sineInOut'], [seconds]: [0, 'sineInOut'] } }, loops);
const round = (by: number, seconds: number) =>
  clip(
    {
      x: { [seconds / 4]: by, [seconds / 2]: 0, [(3 * seconds) / 4]: -by, [seconds]: 0 },
      y: { [seconds / 4]: by, [seconds / 2]: 2 * by, [(3 * seconds) / 4]: by, [seconds]: 0 },
    },
    loops,
  );
const clips = {
  yumao1: round(15, 0.3),
  yumao2: upAndDown(46, 0.26),
  jimaodanzi1: upAndDown(30, 0.2),
  jimaodanzi2: round(22, 0.22),
  shuazi1: upAndDown(18, 0.18),
  shuazi2: upAndDown(30, 0.24),
};

interface Pose {
  readonly pos: readonly [x: number, y: number];
  /** -1 comes from the left. */
  readonly scale: 1 | -1;
  readonly sp_name: keyof typeof clips;
}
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
