import { Prop, Thing } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { StandsOut } from 'kits/drag/StandsOut';
import * as art from './drawings';
import { bad } from './reactions';

/** In the order of their numbers. */
const THINGS: readonly Markup[] = [
  <Sprite picture={art.shortStraw} />,
  <Sprite picture={art.mask} scale={0.62} />,
  <Sprite picture={art.comb} scale={0.84} />,
  <Prop of="lotus" size={82} isCentred />,
  <Prop of="umbrella" size={84} isCentred />,
  <Sprite picture={art.fishFood} scale={0.88} />,
  <Prop of="abacus" size={78} isCentred />,
  <Prop of="magnifying-glass-tilted-left" size={78} isCentred />,
  <Prop of="ring-buoy" size={86} isCentred />,
  <Thing of="cola" look="shaken" y={-42} scale={0.74} />,
];
/** Where each lies: what floats and what fizzes is among all the others. */
const PLACES = [0, 6, 2, 8, 4, 5, 1, 7, 3, 9] as const;
/** He sits in the very beard that wants a comb and a flower. */
const DUCK = 'people/afloat/duck';
/** A straw belongs in a tea, a lotus on a pond; fish are fed wherever they swim, money is looked at and counted where it lies, and a magnifier is held over what is small. */
const ALSO: Readonly<Record<number, readonly string[]>> = {
  0: ['bed_people/tea'],
  1: ['heap'],
  2: [DUCK],
  3: ['pool', DUCK],
  5: ['pool'],
  6: ['heap'],
  7: ['map/print', 'heap'],
};
const spot = (place: number) => ({ x: -278 + (place % 5) * 139, y: -282 - Math.floor(place / 5) * 106 });

export const Stall = (): Markup => (
  <>
    <Sprite picture={art.stall} y={-339} />
    <node name="icon">
      {THINGS.map((thing, i) => (
        <node name={`${i}`} width={124} height={96} {...spot(PLACES[i] ?? i)}>
          {thing}
          {/* What gives him away doesn't ask to be taken. */}
          <Draggable
            onto={bad[i] ? ['him'] : ['rect', ...(ALSO[i] ?? [])]}
            refusedBy={[DUCK, 'bed_people', 'sign', 'pool', ...(bad[i] ? ['rect'] : [])]}
            hits="finger"
            misses="home"
            glints={!bad[i]}
          />
          {i === 9 && <ClipPlayer usual="tremble" auto />}
        </node>
      ))}
    </node>
    {/* What it warns of can be read, whatever lies there. */}
    <Sprite picture={art.floats} x={spot(3).x + 30} y={spot(3).y - 34} angle={-8} />
    <Thing name="click_men" of="shutter" look="down" x={spot(7).x} y={spot(7).y - 3} scaleX={0.54} scaleY={0.36}>
      <StandsOut />
    </Thing>
  </>
);
