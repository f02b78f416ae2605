/** Ten who were told not to run away. */
import { Figure, Thing, Worn } from 'art/components';
import type { Look } from 'art/figure';
import type { Actor } from 'art/troupe';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { SpotCom } from 'kits/find/entities';
import * as art from './drawings';
import { lines, type Who } from './lines';

/** Where one walks on the wall: it climbs, in bends. */
export const walk = (x: number): number => Math.round(-14 + x * 0.035 + 36 * Math.sin(x / 290));
const waves = clip({ angle: { 0.2: 14, 0.5: -14, 0.8: 10, 1: 0 } }, { onTop: true });

interface Member extends Partial<Pick<Figure, 'mood' | 'pose' | 'hold' | 'costume' | 'facing'>> {
  who: Actor;
  at: readonly [x: number, y: number];
  size?: number;
  look?: Partial<Look>;
  /** A cap that nobody wears: how far from the chin, and its turn. */
  cap?: readonly [x: number, y: number, angle: number];
  /** Where the flag stands. */
  flag?: readonly [x: number, y: number];
  /** It flies to the left: the first screen ends here. */
  isLeft?: boolean;
  before?: Markup;
}
/** The one clue to each of them: it moves now and then. */
const Cap = ({ children, ...place }: { x: number; y: number; angle?: number; scale?: number; children?: Markup }) => (
  <Sprite name="trace" picture={art.cap} {...place}>
    {children}
    <ClipPlayer clips={{ waves }} />
  </Sprite>
);
/** Where a finger meets what is in somebody's hand, or stands beside him. */
const Held = ({ w = 140, h = 96, ...place }: { x: number; y: number; w?: number; h?: number }) => (
  <node name="rect" {...place} width={w} height={h} />
);
/** Of somebody who lies: it sticks out at the end. */
const Hair = () => <node name="rect" x={-258} y={108} width={100} height={130} />;
const Servants = () => art.servants.map((one, i) => <Sprite picture={one} x={i ? 124 : -124} y={20} scaleX={i ? -0.6 : 0.6} scaleY={0.6} />);
const yellow = { hat: 'cap', dyes: { trim: 'yellow' } } as const;

export const TOUR: Readonly<Record<`${string}_${Who}`, Member>> = {
  sleeper_1: { who: 'father', at: [1080, walk(1080) + 128], pose: 'lie', mood: 'asleep', cap: [0, 56, 8], flag: [-96, 170], before: <Hair /> },
  picnic_2: {
    who: 'mother',
    at: [610, -330],
    pose: 'sitFloor',
    mood: 'happy',
    hold: 'hot-beverage',
    // All of it fits on the last screen.
    flag: [-56, 150],
    // Her cloth, with all that is on it.
    before: [<Cap x={112} y={64} />, <Held x={34} y={2} w={390} h={110} />],
  },
  potato_3: {
    who: 'granny',
    at: [1870, walk(1850) + 176],
    size: 0.62,
    mood: 'happy',
    look: { hold: { R: art.glove } },
    before: [<Sprite picture={art.embers} x={-96} y={6} />, <Held x={99} y={116} />, <Held x={-96} y={50} w={120} h={110} />],
  },
  queue_4: { who: 'grandpa', at: [420, -426], mood: 'smug', look: { hold: { R: art.coins } }, isLeft: true, before: <Held x={74} y={150} /> },
  ear_5: { who: 'neighbour', at: [740, walk(760) + 160], size: 0.62, pose: 'gossip', mood: 'cheeky', look: yellow, flag: [76, 60] },
  office_6: {
    who: 'boss',
    at: [1310, walk(1310) + 150],
    size: 0.62,
    mood: 'angry',
    pose: 'point',
    isLeft: true,
    before: [
      <Thing of="laptop" look="work" x={-40} y={92} scale={0.7} />,
      <Cap x={-40} y={188} scale={0.8} />,
      // The smallest cap of all, and beside it a finger would meet the crowd.
      <Held x={-44} y={165} w={170} h={200} />,
    ],
  },
  emperor_7: { who: 'charmer', costume: 'emperor', at: [1560, -426], mood: 'smug', pose: 'proud', cap: [0, 92, 0], before: <Servants /> },
  ticket_8: { who: 'guard', at: [1262, -330], mood: 'angry', pose: 'offer', look: { hold: { L: art.ticket } }, cap: [0, 142, 0], isLeft: true },
  typo_9: {
    who: 'teacher',
    at: [1000, -426],
    mood: 'angry',
    hold: 'pencil',
    cap: [54, 70, -60],
    isLeft: true,
    before: <Held x={128} y={212} w={90} h={70} />,
  },
  snack_10: { who: 'boy', at: [1964, -412], mood: 'love', look: { hold: { R: art.plate } }, before: <Held x={104} y={112} /> },
};

export const Tour = (): Markup =>
  Object.entries(TOUR).map(
    ([
      name,
      {
        at: [x, y],
        size = 0.76,
        cap,
        flag = [0, 150],
        isLeft,
        before,
        ...cast
      },
    ]) => (
      <Figure name={name} {...cast} x={x} y={y} scale={size} shadow={y < -200}>
        <SpotCom />
        {cap && (
          <Cap x={cap[0]} y={cap[1]} angle={cap[2]}>
            <Worn on="face" />
          </Cap>
        )}
        {before}
        <Sprite
          name="mark"
          picture={art.flag(lines[Number(name.split('_')[1]) as Who].text, isLeft)}
          x={flag[0]}
          y={flag[1]}
          scale={0.76 / size}
          active={false}
        >
          {cast.pose !== 'lie' && <Worn on="face" />}
        </Sprite>
      </Figure>
    ),
  );
