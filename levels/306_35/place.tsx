/** A pier in the fog, and what lies behind it. */
import { Thing } from 'art/components';
import { ROLE, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { box, dot, line, oval, path, times } from 'art/svg';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import * as art from './turtle';

const { mint, pink, white, wood, walnut, yellow, teal, sky, blue } = TONES;

/**
 * The stops are spread evenly from top to bottom: three colours land at 0, 0.5 and 1. It needs at
 * least two, since a single one would divide 0 by 0. The name becomes the id that `url(#name)`
 * refers to.
 */
const gradient = (name: string, ...stops: readonly string[]): string =>
  `<linearGradient id="${name}" x2="0" y2="1">${stops.map((c, i) => `<stop offset="${i / (stops.length - 1)}" stop-color="${c}"/>`).join('')}</linearGradient>`;
/**
 * `s` stretches the ovals and the step between them, but not the place: at 1.1 the first measures
 * 143 by 28.6 and the second sits 66 to the right and 19.8 higher.
 */
const puff = (x: number, y: number, s: number): string =>
  oval(x, y, 130 * s, 26 * s, white.light, 'opacity=".5"') + oval(x + 60 * s, y - 18 * s, 76 * s, 26 * s, white.light, 'opacity=".5"');

/** The horizon is at 0. */
const air = (name: string, ...stops: readonly string[]) =>
  flat(
    gradient(name, ...stops) +
      box(-380, -900, 760, 902, `url(#${name})`) +
      dot(210, -330, 66, yellow.light, 'opacity=".8"') +
      puff(-250, -420, 1.1) +
      puff(200, -250, 1.2) +
      puff(-180, -110, 1.4) +
      box(-380, 0, 760, 700, teal.base) +
      times(7, (i) => line(`M${-330 + i * 97} ${24 + (i % 3) * 30}h${50 + (i % 2) * 30}`, sky.light, 7, 'opacity=".6"')),
  );
/**
 * Drawn once on loading. The keys are also the values that `at` accepts in Pier.
 */
const skies = { fog: air('fog', mint.base, mint.light, pink.light), three: air('three', sky.base, sky.light, yellow.light) };

/**
 * Planks are 70 high and come every 78, so 8 of the dark ground shows between them as a gap. Grain
 * and joints look scattered but are the same each time: the remainder puts the grain at -280, -69,
 * 142, then back at -207. The beam comes last, to cover the upper edge at 0.
 */
const boards = flat(
  box(-380, 0, 760, 700, walnut.dark) +
    times(9, (i) => box(-380, i * 78 + 4, 760, 70, i % 2 ? wood.base : wood.light, 6)) +
    times(
      9,
      (i) =>
        line(`M${((i * 211) % 560) - 280} ${i * 78 + 30}h90`, wood.dark, 5, 'opacity=".5"') +
        box(((i * 173) % 600) - 300, i * 78 + 4, 5, 70, wood.dark),
    ) +
    box(-380, -14, 760, 24, wood.dark, 8),
);
/**
 * The shafts of light lean to the left and widen from 110 at the top to 200 at the bottom. The
 * bubbles are scattered by remainders, with sizes 6, 10, 14 and 18 in turn.
 */
const depth = flat(
  gradient('deep', sky.dark, teal.base, teal.deep, blue.deep) +
    box(-380, -900, 760, 1800, 'url(#deep)') +
    [-250, -60, 140].map((x) => path(`M${x} -900H${x + 110}L${x - 60} 600H${x - 260}Z`, white.light, 'opacity=".12"')).join('') +
    path('M-380 560Q-200 500 0 560T380 540V900H-380Z', ROLE.shade, 'opacity=".35"') +
    times(16, (i) => dot(((i * 197) % 700) - 350, ((i * 311) % 1300) - 600, 6 + (i % 4) * 4, sky.light, 'opacity=".5"')),
);

/**
 * `edge` counts upwards: the scenes with a find bar pass -130, which lifts the boards by 40 over
 * the usual -170.
 */
interface Plan {
  at?: keyof typeof skies;
  /** Where the boards begin. */
  edge?: number;
  children?: Markup;
}
/** What stands between the tags lies in the sea. */
export const Pier = ({ at = 'fog', edge = -170, children }: Plan): Markup => [
  <Sprite picture={skies[at]} y={110} />,
  children,
  <Sprite picture={boards} y={edge} />,
];
/**
 * It needs no offset, since the picture runs from -900 to 900 around its own origin.
 */
export const Depth = (): Markup => <Sprite picture={depth} />;

/**
 * The default name is part of the paths in finds.ts, such as `stall/island/body/head/asleep`.
 */
interface Land {
  name?: string;
  x?: number;
  y?: number;
  /**
   * Below 0.8 it also swaps the water for `ripples`, which reach down 200 and not 700.
   */
  scale?: number;
  /**
   * The face shown at first. The others are mounted beside it but inactive, under the names that
   * cues use in `seems`.
   */
  face?: keyof typeof art.heads;
  /** How high the water stands on its face; without it the whole head is seen. */
  water?: number;
  /** On its back. */
  children?: Markup;
}
/** It sleeps till three. */
export const Island = ({ name = 'island', x = 0, y = 100, scale = 1, face = 'asleep', water, children }: Land): Markup => (
  <node name={name} x={x} y={y} scale={scale}>
    <node name="body">
      <ClipPlayer usual="float" auto />
      <Thing of="palmTree" x={-210} y={150} scale={0.8} />
      <Thing of="palmTree" x={216} y={140} scale={0.9} />
      <Sprite name="shell" picture={art.shell} />
      {children}
      <node name="head" y={-60}>
        {Object.entries(art.heads).map(([look, picture]) => (
          <Sprite name={look} picture={picture} active={look === face} />
        ))}
      </node>
    </node>
    {water !== undefined && <Sprite name="surf" picture={scale < 0.8 ? art.ripples : art.surf} y={water} />}
  </node>
);
