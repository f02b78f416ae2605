/*
 * Lays out the two closing scenes, one for the sneeze and one for the peaceful end. Both are built
 * in advance inside a hidden node; the level turns that on and shows only the scene whose name
 * equals its kind of ending, so the names boom and calm must match there. Within a scene, later
 * nodes cover earlier ones, which is why the sky comes first and the builder last. The node poster
 * draws nothing itself and only gives the finale its frame.
 */
import { picture } from 'art';
import { Figure } from 'art/components';
import { TONES } from 'art/palette';
import { at, box, type Svg, shadow } from 'art/svg';
import { write } from 'art/text';
import { ClipPlayer, type Markup, Shape, Sprite } from 'engine';
import { itemData } from './buildings';
import { fatFish, fluff, fur, globesp, stripes } from './cat';
import { House } from './Planet';
import { stars } from './ui';

const { red, cream, wood } = TONES;
/**
 * The stick stands on (0, 0). The cream panel reaches from 283 to 153 above it, so a single line
 * of text is centred at -218.
 */
const board = (more: Svg): Svg =>
  shadow(60) +
  box(-7, -150, 14, 150, wood.dark, 5) +
  box(-118, -290, 236, 156, red.dark, 18) +
  box(-118, -295, 236, 154, red.base, 18) +
  box(-106, -283, 212, 130, cream.light, 11) +
  more;
const worthless = picture(
  board(write(0, -254, '猫景房', { size: 42, fill: red.dark }) + at(0, -190, write(0, 0, '0元', { size: 76, fill: red.base }))),
);
const noMore = picture(board(write(0, -218, '不盖了', { size: 62, fill: red.dark })));

/** Where something still flies, and which way up. */
const DEBRIS = [
  [2, -262, 330, 152],
  [8, 176, 520, -128],
  [5, -286, 90, 48],
  [3, 280, 140, 196],
  [1, -150, 500, -24],
  [7, 40, 560, 158],
  [4, -306, 500, -30],
] as const;
/** Where fish are whole, beside him, his board and the last words. */
const DREAM = [
  [-256, 372, 24],
  [-30, 500, -8],
  [262, 480, -26],
  [-262, -384, 140],
  [262, -384, -140],
] as const;
const Sky = (): Markup => (
  <>
    <Shape width={728} height={1800} color={0xc4effa} />
    <Sprite picture={stars} />
  </>
);

/** Nobody lives on her any more, or all of them sleep. */
export const After = (): Markup => (
  <node name="end" active={false}>
    <node name="scenes">
      <node name="boom">
        <Sky />
        {DEBRIS.map(([k, x, y, angle]) => (
          <node x={x} y={y} angle={angle} scale={1.45}>
            <ClipPlayer usual="float" auto />
            {itemData[k] && <House {...itemData[k]} />}
          </node>
        ))}
        <node y={-130} scale={1.2}>
          <Sprite picture={fluff} />
          <Sprite picture={stripes} />
          <Sprite picture={globesp[7] ?? null} />
        </node>
        <Sprite picture={worthless} x={120} y={86} />
        <Figure name="ruined" who="boss" look={{ hat: 'helmet' }} mood="crying" pose="sitFloor" x={-60} y={96} scale={0.9} light="day" />
      </node>
      <node name="calm">
        <Sky />
        {DREAM.map(([x, y, angle]) => (
          <Sprite picture={fatFish} x={x} y={y} angle={angle} scale={1.1} />
        ))}
        <node y={-96} scale={1.12}>
          {Array.from({ length: 13 }, (_, i) => {
            const turn = (i - 6) * 23;
            // Here y points up and angles run against the clock, hence the minus. A turn of 46
            // gives about (-143, 138), and the same angle on the node keeps the house upright on
            // her. The fur is drawn later and hides its foot.
            const [x, y] = [-199 * Math.sin((turn * Math.PI) / 180), 199 * Math.cos((turn * Math.PI) / 180)];
            // Only the first three buildings are used, over and over. Turns of -23, 0 and 23 stay
            // empty, which keeps the top free for the builder and his board.
            const building = itemData[i % 3];
            return (
              building && (
                <node x={x} y={y} angle={turn}>
                  {Math.abs(turn) > 30 && <House {...building} />}
                </node>
              )
            );
          })}
          <Sprite picture={fur} />
          <Sprite picture={stripes} />
          <Sprite picture={globesp[0] ?? null} />
        </node>
        <Sprite picture={noMore} x={130} y={104} />
        <Figure name="idler" who="boss" look={{ hat: 'helmet' }} mood="asleep" pose="sitFloor" x={-54} y={112} scale={0.94} light="day" />
      </node>
    </node>
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
