/** Granny's washing line, and what each of its pieces has become. */
import { Figure } from 'art/components';
import { Label, type Markup, type Picture, Sprite } from 'engine';
import { IconScaleCom } from 'kits/find/entities';
import * as art from './drawings';

/**
 * What one spot shows. The second scale is the one at which the line draws the piece, so
 * IconScaleCom gets that same number as its lastSize.
 */
interface Piece {
  title: string;
  picture: Picture;
  /** On the roofs, and on the line. */
  sizes: readonly [there: number, here: number];
}
/** By the numbers of their spots. */
export const WASHING = {
  1: { title: '独舞演员', picture: art.johns, sizes: [1.15, 0.25] },
  2: { title: '梦中情人', picture: art.sheet, sizes: [1.1, 0.31] },
  3: { title: '英雄披风', picture: art.cape, sizes: [1, 0.34] },
  4: { title: '空中交警', picture: art.gloves, sizes: [1, 0.5] },
  5: { title: '王姐窗帘', picture: art.pillowcase, sizes: [0.9, 0.48] },
  6: { title: '强哥头巾', picture: art.towel, sizes: [0.8, 0.46] },
  7: { title: '鸽子公寓', picture: art.hat, sizes: [1, 0.38] },
  8: { title: '烟囱塞子', picture: art.sock, sizes: [1.1, 0.46] },
} as const satisfies Readonly<Record<number, Piece>>;
const GAP = 128;
/**
 * Four pieces go on each cord. The sixth has i = 5, so it takes column 1 of the second cord and
 * hangs at x = -142, y = -550. A ninth would find no cord, and 0 would stand in for it.
 */
const ROWS = [-440, -540];

/**
 * Names count from icon_1 by position. Whole-number keys come out of an object in rising order, so
 * a name matches its spot only as long as WASHING runs from 1 without a gap.
 */
export const Line = (): Markup => (
  <node name="answer">
    <Sprite picture={art.pole} x={-346} y={-424} />
    <Sprite picture={art.pole} x={190} y={-384} />
    {ROWS.map((y) => (
      <Sprite picture={art.cord} y={y} />
    ))}
    {Object.values(WASHING).map(({ title, picture, sizes: [there, here] }, i) => (
      <node name={`icon_${i + 1}`} x={-270 + (i % 4) * GAP} y={(ROWS[Math.floor(i / 4)] ?? 0) - 10}>
        <IconScaleCom icon="./icon" title="./title" scaleSize={there} lastSize={here} />
        <Sprite name="icon" picture={picture} y={-20} scale={here} />
        <Sprite picture={art.peg} />
        <Label name="title" text={title} size={23} y={-62} />
      </node>
    ))}
    <Figure name="granny" who="granny" pose="hang" mood="puzzled" x={330} y={-400} angle={70} scale={0.4} shadow={false} />
  </node>
);
