/** Inside the lift, and what it shows when it opens. */
import { picture } from 'art';
import { colour } from 'art/components/ui/caption';
import { glow } from 'art/light';
import { ROLE, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { type PropName, prop } from 'art/props';
import { at, box, dot, line, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';
import { ORDER } from './building';

const { white, grey, ink, yellow, red, cream, violet, lime, green, orange, sky, sand, pink } = TONES;
lettering('0123456789');

/** The doorway, on the stage. */
export const DOORWAY = { x: -72, y: 96, w: 536, h: 636 } as const;
/**
 * The drawing negates Y because SVG counts y downwards. So the hole in `wall` runs from -340 to
 * 196 across and from -414 to 222 down.
 */
const { x: X, y: Y, w: W, h: H } = DOORWAY;

/** The wall around the doorway, which hides the doors when they are open. */
export const wall = picture(
  path(`M-400 -900H400V900H-400ZM${X - W / 2} ${-Y - H / 2}V${-Y + H / 2}H${X + W / 2}V${-Y - H / 2}Z`, violet.deep, 'fill-rule="evenodd"') +
    box(X + W / 2 + 18, -900, 400, 1800, ink.base, 0, 'opacity=".6"') +
    box(-400, -Y + H / 2, 800, 900, ink.base, 0, 'opacity=".6"') +
    line(`M${X - W / 2} ${-Y + H / 2}V${-Y - H / 2}H${X + W / 2}V${-Y + H / 2}`, grey.base, 14) +
    box(X - W / 2 - 7, -Y + H / 2 - 6, W + 14, 16, grey.dark, 6),
);
/** It has hung there for a while. */
const notice = at(
  0,
  -60,
  box(-96, -110, 192, 226, cream.deep, 6) +
    box(-96, -114, 192, 224, cream.light, 6) +
    box(-30, -128, 60, 26, yellow.light, 4) +
    write(0, -62, '电梯', { size: 52, fill: ink.dark }) +
    write(0, 4, '明天就修', { size: 44, fill: red.base }) +
    write(0, 66, '1988年', { size: 38, fill: ink.base }),
  1,
  -4,
);
/**
 * One door leaf, half as wide as the doorway and drawn around its own middle, from -134 to 134.
 * `side` puts the dark 10-wide strip on the edge where the leaves meet: 1 gives 124 to 134, -1
 * gives -134 to -124.
 */
const leaf = (side: 1 | -1): Svg =>
  box(-W / 4, -H / 2, W / 2, H, grey.dark) +
  box(-W / 4 + 6, -H / 2, W / 2 - 12, H, grey.base) +
  path(`M${-W / 4 + 30} ${-H / 2}h50L${-W / 4 + 20} ${H / 2}h-14V${-H / 2}Z`, grey.light, 'opacity=".5"') +
  box((side * W) / 4 - (side > 0 ? 10 : 0), -H / 2, 10, H, grey.deep);
/**
 * The notice is part of this leaf's picture, so it slides away with the door.
 */
export const leftLeaf = picture(leaf(1) + notice);
export const rightLeaf = picture(leaf(-1));
export const GLOWS = colour(yellow.light);
export const screen = flat(box(-92, -36, 184, 72, ink.deep, 16) + box(-86, -30, 172, 60, ROLE.black, 12));
/**
 * It is drawn pointing down. Whoever shows it for a ride upwards has to flip it, as `display` does
 * with `scaleY`.
 */
export const arrow = flat(path('M-20 -14H20L0 18Z', lime.light));

/** What each floor stands for, on buttons and on the list. */
const SIGNS: Readonly<Record<number, PropName>> = {
  1: 'door',
  2: 'steaming-bowl',
  3: 'green-book',
  4: 'running-shoe',
  5: 'mahjong-red-dragon',
  6: 'cooking',
  7: 'dress',
  8: 'light-bulb',
  9: 'birthday-cake',
  10: 'bed',
};
/**
 * A number without an entry in `SIGNS` falls back to the door instead of failing.
 */
const sign = (no: number, size: number): Svg => prop(SIGNS[no] ?? 'door', size);
/**
 * Rim and face are the only things that differ between a plain and a lit key, so the two pictures
 * cover each other exactly. Two digits are written smaller, 46 instead of 56, to leave room for
 * the sign beside them.
 */
const key = (no: number, rim: string, face: string): Svg =>
  box(-50, -48, 100, 102, ink.deep, 26) +
  box(-50, -52, 100, 98, rim, 26) +
  box(-43, -45, 86, 84, face, 20) +
  write(-15, -8, `${no}`, { size: no > 9 ? 46 : 56, fill: ink.deep }) +
  at(24, 18, sign(no, 38));
/**
 * Index 0 holds floor 1, so the key of floor n is at n - 1. The same goes for `litKeys`.
 */
export const keys = Array.from({ length: 10 }, (_, i) => flat(key(i + 1, grey.base, white.base)));
export const litKeys = Array.from({ length: 10 }, (_, i) => flat(key(i + 1, orange.base, yellow.light)));

/** Her list as it hangs in the lift. */
export const list = picture(
  box(-70, -228, 140, 456, cream.dark, 8) +
    box(-70, -232, 140, 454, white.light, 8) +
    dot(0, -226, 12, red.base) +
    ORDER.map((no, i) => write(-32, -180 + i * 60, `${no}`, { size: no > 9 ? 48 : 56, fill: ink.dark }) + at(34, -180 + i * 60, sign(no, 56))).join(
      '',
    ),
);
export const tick = flat(line('M-22 2L-6 18L24 -18', green.dark, 16) + line('M-22 2L-6 18L24 -18', green.base, 9));

// what can be read

const sheet = (h: number, title: string, face: string): Svg =>
  box(-290, -h / 2 + 10, 580, h, ink.deep, 26, 'opacity=".4"') +
  box(-290, -h / 2, 580, h, face, 26) +
  write(0, -h / 2 + 74, title, { size: 54, fill: red.base }) +
  line(`M-220 ${-h / 2 + 122}H220`, cream.deep, 5);
/**
 * Four rows, 92 apart, run from -94 to 182 on a sheet that ends at 280. A fifth would sit at 274,
 * across the lower edge.
 */
const poemLines = ['床前没有光，', '楼梯爱说谎。', '灯亮看仔细，', '有人莫乱闯。'];
/**
 * `diary` picks out the row at index 4 in red, so that index has to move along if a row is put in
 * before the last one.
 */
const diaryLines = ['一月：三缺一。', '二月：三缺一。', '三月：来了个人，', '说只打一圈。', '六月：他还没走。'];
/**
 * Row i belongs to stop i of `ORDER`, which gives the floor number in front of it. Both have to
 * keep the same order and length: with a shorter `ORDER` the sheet would read "undefined".
 */
const errands = ['给豆豆买鞋', '吃碗面', '买锅', '再来一碗', '躺一分钟', '谁叫都别坐下', '回家做饭'];
// Each character on the sheets and the two tube signs occurs here, punctuation included; the
// digits are in the call further up. New wording there needs its new characters added here.
lettering(
  '三缺一满座买床送诗牌友日记今天要办的床前没有光，楼梯爱说谎。灯亮看仔细，有人莫乱闯。一月：三缺一。二来了个人，说只打圈。六他还走给豆豆买鞋吃碗面买锅再来一碗躺一分钟谁叫都别坐下回家做饭',
);
export const poetry = flat(
  sheet(560, '买床送诗', pink.light) + poemLines.map((text, i) => write(0, -94 + i * 92, text, { size: 62, fill: ink.dark })).join(''),
);
export const diary = flat(
  sheet(640, '牌友日记', cream.light) +
    diaryLines.map((text, i) => write(-220, -130 + i * 92, text, { size: 54, fill: i === 4 ? red.base : ink.dark, align: 'start' })).join(''),
);
export const answer = flat(
  sheet(800, '今天要办的', white.light) +
    errands
      .map((text, i) => {
        // Seven rows from -214 to 302 stay within the sheet's lower edge at 400.
        const y = -214 + i * 86;
        return (
          write(-196, y, `${ORDER[i]}`, { size: 66, fill: red.base }) +
          write(-128, y + 6, '楼', { size: 34, fill: ink.base }) +
          write(-84, y, text, { size: 46, fill: ink.dark, align: 'start' })
        );
      })
      .join(''),
);

// behind the doors

/** A department as the lift shows it: wall and floor. */
export const lookOut = (tone: keyof typeof TONES) => {
  // Wall, stripes and floor fill the doorway's full size around the middle, so nothing shows
  // through at its edges. The last of the five stripes ends at 266, just short of the edge at 268,
  // and the thin light bar covers the seam between wall and floor.
  const c = TONES[tone];
  return picture(
    box(-W / 2, -H / 2, W, H, c.dark) +
      times(5, (i) => box(-W / 2 + i * 120, -H / 2, 54, H, c.base, 0, 'opacity=".28"')) +
      box(-W / 2, 130, W, H / 2 - 130, c.deep) +
      box(-W / 2, 126, W, 12, c.light, 0, 'opacity=".5"'),
  );
};
/** Morning, and a glass door. */
export const lobby = picture(
  glow(
    box(-W / 2, -H / 2, W, H, sky.light) +
      dot(-150, -210, 60, yellow.light) +
      dot(-150, -210, 96, yellow.light, 'opacity=".4"') +
      path(`M${-W / 2} 60Q-100 20 60 56T${W / 2} 40V${H / 2}H${-W / 2}Z`, sand.light),
  ),
);
/**
 * Its lower edge is at y 0 and it grows upwards, so panes of different heights stand on the same
 * ground. The frame is one outline drawn twice, dark at 16 and lighter at 8 on top, which leaves a
 * dark border.
 */
const pane = (w: number, h: number): Svg =>
  box(-w / 2, -h, w, h, sky.light, 0, 'opacity=".2"') +
  path(`M${-w / 2 + 24} ${-h}h60L${-w / 2 + 20} ${-h * 0.4}v${-h * 0.3}Z`, white.light, 'opacity=".4"') +
  line(`M${-w / 2} ${-h}H${w / 2}V0H${-w / 2}Z`, yellow.dark, 16) +
  line(`M${-w / 2} ${-h}H${w / 2}V0H${-w / 2}Z`, yellow.base, 8);
/**
 * The panes end at -4 and 4. Their 16-wide frames reach 8 beyond that on either side, so they
 * overlap in the middle and leave no gap between the doors.
 */
export const glassDoor = picture(
  at(-128, 0, pane(248, 560)) + at(128, 0, pane(248, 560)) + box(-22, -300, 10, 90, yellow.dark, 5) + box(12, -300, 10, 90, yellow.dark, 5),
);
export const tallPane = picture(pane(232, 800));

// the fourth chair

const tube = (words: string, colour: string, rim: string): Svg => write(0, 0, words, { size: 104, fill: colour, rim, rimWidth: 16 });
export const three = flat(
  box(-196, -72, 392, 144, ink.deep, 28) +
    line('M-170 -72H170Q196 -72 196 -46V46Q196 72 170 72H-170Q-196 72 -196 46V-46Q-196 -72 -170 -72', red.base, 8) +
    tube('三缺一', white.light, red.base),
);
/**
 * Built like `three`, but 40 narrower for two characters instead of three, and green instead of
 * red.
 */
export const full = flat(
  box(-176, -76, 352, 152, ink.deep, 28) +
    line('M-150 -76H150Q176 -76 176 -50V50Q176 76 150 76H-150Q-176 76 -176 50V-50Q-176 -76 -150 -76', green.base, 8) +
    tube('满座', white.light, green.base),
);

// the ground floor, from outside

export const morning = picture(
  glow(
    box(-400, -900, 800, 1800, sky.light) +
      dot(0, -420, 300, yellow.light, 'opacity=".5"') +
      path('M-400 60Q-200 0 0 40T400 20V900H-400Z', sand.light) +
      box(-400, 260, 800, 700, cream.base),
  ),
);
/** The lift stands open, and is about to shut. */
export const shaft = picture(
  box(-158, -780, 316, 790, ink.deep, 12) +
    box(-150, -772, 300, 776, grey.dark, 8) +
    box(-128, -640, 256, 640, orange.light) +
    box(-128, -640, 256, 40, yellow.light) +
    box(-128, -60, 256, 60, sand.dark) +
    box(-108, -756, 216, 96, ROLE.black, 16) +
    glow(path('M-66 -736L-36 -700H-54V-676H-78V-700H-96Z', lime.light) + write(34, -706, '10', { size: 84, fill: yellow.light })),
);
/**
 * `x` is the left edge of the leaf, not its middle.
 */
const half = (x: number): Svg =>
  box(x, -640, 62, 640, grey.dark) + box(x + 4, -640, 54, 640, grey.base) + box(x + 14, -640, 14, 640, grey.light, 0, 'opacity=".6"');
/**
 * The leaves cover -128 to -66 and 66 to 128, so 132 of the 256-wide opening in `shaft` stays
 * free. The posts at -158 and 128 repeat the frame of `shaft` and are drawn last, over the leaves.
 * The left one shifts its grey strip by 8 to keep the dark edge on the outside.
 */
export const closing = picture(
  half(-128) + half(66) + [-158, 128].map((x) => box(x, -640, 30, 640, ink.deep) + box(x + (x < 0 ? 8 : 0), -640, 22, 640, grey.dark)).join(''),
);
