/** Where the bus to the city stops. */

import { picture } from 'art';
import { Figure, Prop, Thing } from 'art/components';
import { TONES } from 'art/palette';
import { at, box, line, path, type Svg, shadow } from 'art/svg';
import { write } from 'art/text';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { FACES } from './faces';
import { CatBlockConfig } from './pieces';

const { wood, walnut, red, cream, grey } = TONES;

/**
 * Kept as bare Svg beside the finished picture, so it can also be drawn into a larger one. The
 * foot of the post is at y 0 and all else stands above it, at negative y.
 */
export const fare: Svg =
  shadow(90) +
  box(-9, -330, 18, 330, grey.dark, 7) +
  box(-9, -330, 9, 330, grey.light, 6) +
  box(-104, -470, 208, 158, red.dark, 20) +
  box(-104, -474, 208, 154, red.base, 20) +
  box(-92, -462, 184, 130, cream.light, 12) +
  write(0, -430, '进城', { size: 52, fill: red.dark }) +
  write(0, -372, '二十元', { size: 54, fill: red.base });
export const sign = picture(fare);

/** It has never carried so much. */
const plank = 'M-226 -22Q0 34 226 -22L222 6Q0 66 -222 6Z';
/**
 * The legs come first, so the plank hides their tops. Its light copy is flattened to 0.86 and
 * raised by 4: in the middle the lower edge moves from 36 to about 27, and the dark one shows
 * below as thickness.
 */
const table = picture(
  shadow(440, 150) +
    at(-160, 8, path('M-14 0H14L-6 146H-28Z', walnut.dark)) +
    at(160, 8, path('M-14 0H14L28 146H6Z', walnut.dark)) +
    path(plank, wood.deep) +
    at(0, -4, path(plank, wood.light), [1, 0.86]) +
    line('M-150 10Q-60 30 0 32', wood.dark, 4),
);

/** By case and number; where it lies on the heap, and how it takes it. */
const HEAP = [
  [0, 0, 0, 116, 0.84, 0, 'folded', 'cross'],
  [1, 2, -60, 312, 0.6, -5, 'flat', 'glad'],
  [1, 7, 74, 298, 0.62, 4, 'flat', 'startled'],
  [0, 2, -96, 470, 0.56, 7, 'flat', 'startled'],
  [1, 8, 62, 420, 0.56, -3, 'flat', 'calm'],
  [0, 1, -22, 486, 0.5, -10, 'flat', 'cross'],
  [1, 9, 66, 512, 0.6, 5, 'flat', 'glad'],
] as const;
/**
 * Later rows of HEAP are drawn over earlier ones, so the order there decides what covers what.
 */
const Heap = (): Markup => (
  <node name="heap" x={62} y={-312}>
    <Sprite picture={table} y={10} />
    {HEAP.map(([board, id, x, y, scale, angle, look, mood]) => {
      // Both numbers are positions in CatBlockConfig, so reordering the pieces changes the heap:
      // [1, 7] is the steamer because it is the eighth entry of the second case.
      const piece = CatBlockConfig[board]?.[id];
      // A piece that has no folded form, such as the thermos, would lie flat even if its row said
      // 'folded'.
      const form = piece?.[look] ?? piece?.flat;
      // Faces are children of the piece and share its scale and angle: on the tea eggs 0.8 becomes
      // 0.8 * 0.6 = 0.48.
      return (
        form && (
          <Sprite picture={form.art} x={x} y={y} scale={scale} angle={angle}>
            <ClipPlayer usual="breathe" auto />
            {form.faces.map(([x, y, scale]) => (
              <Sprite picture={FACES[mood]} x={x} y={y} scale={scale} />
            ))}
          </Sprite>
        )
      );
    })}
  </node>
);

/**
 * The name has to stay the one that the scene gives its controller. The stool follows the miser in
 * order to be drawn over him.
 */
export const Departure = (): Markup => (
  <node name="startScene">
    <Sprite picture={sign} x={-262} y={-90} scale={0.86} />
    <Figure name="miser" who="grandpa" pose="sit" mood="sad" hold="purse" x={-136} y={-120} scale={0.72} />
    <Thing of="stool" x={-136} y={-136} scale={0.8} />
    <Heap />
    <Figure name="role2" who="granny" mood="happy" pose="offer" facing="left" x={270} y={-400} scale={1.1} />
    <Prop of="luggage" size={120} x={-146} y={-446} />
    <Figure name="role1" who="heroine" mood="shocked" pose="plead" x={-240} y={-420} scale={1.05} />
  </node>
);
