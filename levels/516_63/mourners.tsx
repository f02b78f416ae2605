import { Thing } from 'art/components';
import { ClipPlayer, clip, type Markup } from 'engine';
import type { Cue, Reaction } from 'kits/story/cues';

/** Rows from back to front: y, scale, and who stands where; the fridge needs room. */
const ROWS = [
  [104, 0.4, [-326, -272, -218, -164, 6, 60, 114, 168, 222, 276, 330]],
  [52, 0.52, [-334, -270, -206, 40, 106, 172, 238, 304]],
  [-16, 0.68, [-322, -240, 112, 206, 318]],
  [-104, 0.86, [-306, -222, 186]],
] as const;
const PLACES = ROWS.flatMap(([y, scale, all]) => all.map((x) => ({ x, y, scale })));

/** Leans away from the smell, one after the other. */
const topples = clip({ angle: { 0.25: [-20, 'quadOut'], 0.4: -15, 0.6: -20, 1.3: -18, 1.6: [0, 'backOut'] } }, { onTop: true });
const bows = clip({ scaleY: { 0.2: [0.8, 'quadOut'], 0.6: 0.8, 0.9: [1, 'backOut'] } }, { onTop: true });

export const Mourners = (): Markup =>
  PLACES.map((place, i) => (
    <Thing name={`mourner${i}`} of="penguin" {...place}>
      <ClipPlayer clips={{ topples, bows }} />
    </Thing>
  ));

/** All of them, from the left to the right. */
export const allMourn = (cue: Cue, apart = 0.03): Reaction =>
  PLACES.map(({ x }, i) => ({ x, who: `mourner${i}` }))
    .sort((a, b) => a.x - b.x)
    .flatMap(({ who }) => [{ ...cue, who, meanwhile: true }, { wait: apart }]);
