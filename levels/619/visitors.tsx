import { Figure, Prop, Thing, Worn } from 'art/components';
import { FindRing } from 'art/components/ui/FindRing';
import type { PropName } from 'art/props';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import * as art from './drawings';

const FUR = { skin: 'ghost', outfit: 'romper', dyes: { main: 'white', second: 'ink', trim: 'ink', legs: 'ink', shoes: 'ink' } } as const;

/** The only real one, back from the seaside. */
export const PANDA = {
  skin: 'ghost',
  outfit: 'dress',
  shoes: 'boot',
  dyes: { shoes: 'ink' },
  sewn: [art.HOOD_REAL, art.TAN, art.FUR, ...art.PAWS],
} as const;

/** Who they are, and what they have brought along. */
export const PANDAS = [
  <Figure
    name="who"
    who="charmer"
    look={{ ...FUR, extras: [], sewn: [art.PATCHES, art.HOOD_SLIPPED, art.ZIP, art.WATCH], hold: { R: art.coffee } }}
    mood="happy"
    pose="sitRaise"
  />,
  <Figure
    name="who"
    who="neighbour"
    look={{ ...FUR, lids: 'purple', extras: [], sewn: [art.SHADOW, art.HOOD_CURLS, art.WOOL] }}
    mood="smug"
    pose="casual"
  >
    <Sprite name="shades" picture={art.glasses} y={52} scale={0.8}>
      <Worn on="face" />
    </Sprite>
  </Figure>,
  <Figure name="who" who="heroine" look={PANDA} mood="sleepy" pose="casual">
    <Sprite picture={art.coconut} x={6} y={-14} scale={0.64}>
      <Worn on="handR" />
    </Sprite>
  </Figure>,
] as const satisfies readonly Markup[];

type Circle = readonly [x: number, y: number, dx?: number, dy?: number];
type Area = readonly [x: number, y: number, w: number, h: number];
/** By group: where the circles are from the visitor's middle, how far the ring follows the face that he makes then, how wide, what flies to the bar, and what else is seen of it: a dress is more than its collar. */
type Spot = readonly [circles: readonly Circle[], w: number, icon: Markup, rest?: readonly Area[]];
const icon = (of: PropName): Markup => <Prop of={of} size={62} isCentred />;
export const SPOTS: readonly (readonly Spot[])[] = [
  [
    [
      [
        [-22, 84, -30, -34],
        [52, 74, -22, -20],
      ],
      96,
      icon('eyes'),
      // His fringe isn't a panda's, either.
      [
        [-10, 50, 150, 110],
        [6, 126, 186, 56],
      ],
    ],
    // The hand points at its upper half: beside the lower one is his watch.
    [
      [[0, -110]],
      104,
      icon('zipper-mouth-face'),
      [
        [0, -84, 60, 72],
        [0, -154, 60, 68],
      ],
    ],
    [[[142, 40, -24, 36]], 128, <Sprite picture={art.coffeeIcon} />],
    [[[-50, -168]], 92, icon('watch')],
    // One ear is missing where the other one sits.
    [
      [[-114, -14, -12, -32]],
      108,
      icon('ear'),
      [
        [65, 198, 210, 92],
        [-126, -56, 108, 90],
      ],
    ],
  ],
  [
    [[[-110, 146, 20, -12]], 112, <Sprite picture={art.curl} />, [[-20, 106, 220, 110]]],
    [[[158, -170]], 124, icon('yarn')],
    [
      [
        [-42, 72, 4, -16],
        [16, 76, 4, -20],
      ],
      74,
      icon('lipstick'),
      [[-22, 66, 130, 84]],
    ],
    [[[-128, -206]], 116, icon('leafy-green'), [[-128, -196, 100, 190]]],
    [[[-226, -222]], 116, icon('loudspeaker'), [[-226, -212, 104, 156]]],
  ],
  [
    [
      [
        [-6, 102],
        [58, 94],
      ],
      84,
      icon('sleeping-face'),
    ],
    // Her hair isn't white, either.
    [
      [[-56, -32]],
      86,
      icon('beach-with-umbrella'),
      [
        [200, 98, 62, 104],
        [35, 175, 186, 42],
      ],
    ],
    [[[94, -136]], 124, icon('coconut'), [[112, -60, 50, 70]]],
    [
      [[18, -14]],
      78,
      icon('dress'),
      [
        [22, -50, 100, 130],
        [2, -145, 156, 110],
      ],
    ],
    [[[-168, -202]], 136, icon('luggage'), [[-168, -218, 204, 104]]],
  ],
];

const shows = clip({ active: { 0: true, 1: false } });
/** Whoever finds nothing more sees it now and then. */
const Trace = ({ w, ...at }: { w: number; x?: number; y?: number }): Markup => (
  <FindRing name="trace" tone="violet" w={w} h={w * 0.92} {...at} active={false}>
    <ClipPlayer clips={{ shows }} />
  </FindRing>
);

/** The real one is tall: she stands lower, so that her ears can be seen. */
const LOWER = -40;

export const Visitor = ({ no }: { no: number }): Markup => (
  <node name={`${no}`} x={-720} y={no === 2 ? LOWER : 0} active={false}>
    {no === 1 && <Thing of="speakerBox" look="booming" x={-226} y={-290} scale={0.9} />}
    {no === 2 && (
      <>
        <Sprite picture={art.provisions} x={-172} y={-236} scale={0.8} />
        <Thing of="suitcase" look="bursting" x={-168} y={-250} scale={0.86} />
      </>
    )}
    <node y={-296} scale={1.36}>
      {PANDAS[no]}
    </node>
    {no === 1 && <Sprite picture={art.onions} x={-128} y={-250} />}
    {SPOTS[no]?.map(([, , , rest = []], k) =>
      rest.map(([x, y, width, height], i) => <node name={`spot_${k + 1}_rest${i}`} {...{ x, y, width, height }} />),
    )}
    {SPOTS[no]?.map(([circles, w], k) =>
      circles.map(([x, y, dx = 0, dy = 0], i) => (
        <node name={`spot_${k + 1}${i ? '_b' : ''}`} x={x} y={y} width={w} height={w}>
          <FindRing name="ring" x={dx} y={dy} w={w} h={w * 0.92} active={false} />
          <Trace x={dx} y={dy} w={w} />
        </node>
      )),
    )}
    {no === 1 && (
      <node name="mojing" x={-14} y={66} width={210} height={96}>
        <Trace w={200} />
      </node>
    )}
  </node>
);
