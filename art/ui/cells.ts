/** Cells and boxes: levels, sign-in days, keys, treasure, answers, choices. (0, 0) is the centre. */

import { broken, textWidth } from 'engine/drawing/text';
import { mix, ROLE, TONES, type Tone } from '../palette';
import { prop } from '../props';
import { at, box, clip, dot, line, oval, path, type Svg, times } from '../svg';
import { slab } from './button';
import { print, TYPE } from './caption';
import { glyph, type IconName, icon } from './glyphs';
import { rays, star, tick } from './marks';

/**
 * The state picks the tone of the card and what lies over it: 'passed' adds three stars, 'locked'
 * a veil and a lock, 'new' a red sign at the upper right corner.
 */
export type LevelState = 'open' | 'passed' | 'locked' | 'new';

export interface LevelPlan {
  w?: number;
  h?: number;
  no: number;
  /**
   * Never larger than TYPE.body. (w - 50) / textWidth(title, 1) is the size at which the title
   * would fill w - 50, so a long one shrinks to 266 at the usual width.
   */
  title: string;
  /**
   * Stars show for 'passed' alone. With `stars` at 2 the first two are won and the third is empty;
   * more than 3 looks like 3.
   */
  state?: LevelState;
  stars?: number;
}

/** A card with a picture of the level; `picture` fills the frame from its upper left corner. */
export const levelCell = ({ w = 316, h = 400, no, title, state = 'open', stars = 0 }: LevelPlan, picture: Svg = ''): Svg => {
  const edge: Record<LevelState, Tone> = { open: 'violet', passed: 'green', locked: 'grey', new: 'yellow' };
  const c = TONES[edge[state]];
  // The frame of the picture, 12 in from the sides and the top: 292 by 304 at the usual size. That
  // leaves 84 below it for the title.
  const [iw, ih] = [w - 24, h - 96];
  const locked = state === 'locked';
  // The plate behind the number keeps its left edge at -34 and grows to the right, 40 wider than
  // the number at size 32. The number is printed at -34 plus half that width, so the boxes and the
  // print must change together.
  const label = String(no);
  // Later pieces cover earlier ones. The veil of a locked level is inside the clip and keeps to
  // the rounded frame; the lock, the number and the stars come after it and may cross the frame's
  // edge.
  return (
    box(-w / 2, -h / 2 + 16, w, h, ROLE.shade, 34, 'opacity=".25"') +
    box(-w / 2, -h / 2 + 9, w, h, c.dark, 34) +
    box(-w / 2, -h / 2, w, h, c.base, 34) +
    box(-w / 2 + 5, -h / 2 + 4, w - 10, h - 8, ROLE.paper, 30) +
    at(
      -iw / 2,
      -h / 2 + 12,
      clip(box(0, 0, iw, ih, '#fff', 24), box(0, 0, iw, ih, c.light) + picture + (locked ? box(0, 0, iw, ih, ROLE.inside, 0, 'opacity=".66"') : '')),
    ) +
    (locked ? at(0, -42, dot(0, 0, 52, TONES.violet.deep) + dot(0, -5, 52, TONES.violet.base) + at(0, -8, glyph('lock', 62))) : '') +
    print(0, h / 2 - 48, title, { size: Math.min(TYPE.body, (w - 50) / textWidth(title, 1)), fill: locked ? ROLE.soft : ROLE.ink }) +
    at(
      -w / 2 + 38,
      -h / 2 + 34,
      box(-34, -27, 32 + textWidth(label, 32) + 8, 60, c.dark, 22) +
        box(-34, -32, 32 + textWidth(label, 32) + 8, 60, c.base, 22) +
        print(-34 + (40 + textWidth(label, 32)) / 2, -3, label, { size: TYPE.body, fill: '#ffffff', rim: c.deep, rimWidth: 5 }),
    ) +
    (state === 'passed' ? times(3, (i) => at((i - 1) * 56, h / 2 - 118 - (i === 1 ? 8 : 0), star(54, i < stars))) : '') +
    (state === 'new'
      ? at(
          w / 2 - 24,
          -h / 2 + 26,
          at(0, 0, slab(92, 52, 'red') + print(0, 0, '新!', { size: 30, fill: '#ffffff', rim: TONES.red.deep, rimWidth: 5 }), 1, 10),
        )
      : '')
  );
};

export type DayState = 'taken' | 'today' | 'later';
export const signInCell = ({
  w = 126,
  h = 158,
  day,
  state,
  prize,
  amount,
}: {
  w?: number;
  h?: number;
  /**
   * Counted from 1: day 1 reads the first sign of the string. Past 7 there is no sign, and the
   * plain number stands in, so day 8 shows 8.
   */
  day: number;
  state: DayState;
  prize: IconName;
  amount: string;
}): Svg => {
  const c = TONES[state === 'today' ? 'yellow' : state === 'taken' ? 'green' : 'violet'];
  // Today's cell has its full base tone and rays behind the prize. A taken one is veiled in white
  // last, so that only the tick stays bright.
  const now = state === 'today';
  return (
    box(-w / 2, -h / 2 + 7, w, h, c.dark, 22) +
    box(-w / 2, -h / 2, w, h, now ? c.base : c.light, 22) +
    box(-w / 2 + 7, -h / 2 + 38, w - 14, h - 45, now ? TONES.cream.light : TONES.white.light, 17) +
    print(0, -h / 2 + 20, `第${'一二三四五六七'[day - 1] ?? day}天`, { size: TYPE.tiny, fill: now ? ROLE.ink : c.deep }) +
    (now ? at(0, 6, rays(Math.min(w, h) * 0.42, TONES.yellow.base)) : '') +
    at(0, 2, icon(prize, Math.min(w, h) * 0.5)) +
    print(0, h / 2 - 26, amount, { size: TYPE.small }) +
    (state === 'taken' ? box(-w / 2, -h / 2, w, h, '#ffffff', 22, 'opacity=".5"') + at(0, 4, tick(70)) : '')
  );
};

/** Three keys open the treasure. */
export const keyBox = (keys: number, of = 3): Svg => {
  // Each key takes 64, and 28 are left for the ends: three keys make 220, with centres at -64, 0
  // and 64. More keys than `of` just fill every place.
  const w = of * 64 + 28;
  return (
    box(-w / 2, -32, w, 74, ROLE.barEdge, 26) +
    box(-w / 2, -38, w, 74, ROLE.barField, 26) +
    times(of, (i) =>
      at(-w / 2 + 46 + i * 64, -1, dot(0, 0, 27, ROLE.barEdge) + (i < keys ? prop('key', 46) : `<g opacity=".22">${prop('key', 42)}</g>`)),
    )
  );
};

export const treasure = (open = false, size = 200): Svg => {
  const [wood, gold] = [TONES.coral, TONES.yellow];
  // Two bands, from -66 to -50 and from 50 to 66, mirror each other. Lid and base both call this
  // with their own heights, so the bands run on from one to the other.
  const bands = (y: number, h: number): Svg => [-66, 50].map((x) => box(x, y, 16, h, gold.base) + box(x, y, 6, h, gold.light)).join('');
  const base = box(-90, -14, 180, 94, wood.dark, 14) + box(-90, -14, 180, 78, wood.base, 10) + bands(-14, 94) + box(-94, -18, 188, 16, gold.dark, 6);
  const lock =
    box(-22, -30, 44, 52, gold.dark, 10) + box(-22, -34, 44, 50, gold.base, 10) + dot(0, -14, 8, wood.deep) + path('M-4 -12h8l3 18h-14Z', wood.deep);
  // Order makes the depth. In the open chest the base comes after the coins and hides their lower
  // parts, so they seem to lie inside; the closed one has its lock last, over lid and base.
  const art = open
    ? rays(150) +
      path('M-90 -40Q-96 -112 -60 -112H60Q96 -112 90 -40Z', wood.deep) +
      path('M-78 -40Q-82 -100 -52 -100H52Q82 -100 78 -40Z', TONES.red.deep) +
      bands(-110, 70) +
      oval(0, -20, 86, 34, gold.dark) +
      [
        [-56, -34],
        [-20, -48],
        [20, -44],
        [54, -32],
        [0, -26],
        [-38, -20],
        [38, -18],
      ]
        .map(([x = 0, y = 0], i) => at(x, y, prop(i === 2 ? 'gem-stone' : 'coin', 54), 1, i * 25))
        .join('') +
      base
    : path('M-90 -10V-30Q-90 -92 -40 -92H40Q90 -92 90 -30V-10Z', wood.base) +
      path('M-90 -10V-30Q-90 -92 -40 -92Q-64 -70 -64 -10Z', wood.light, 'opacity=".6"') +
      bands(-91, 82) +
      base +
      lock;
  // Everything above is drawn for a size of 200 and scaled here as a whole, shadow included.
  return at(0, 0, oval(0, 82, 104, 13, ROLE.shade, 'opacity=".22"') + art, size / 200);
};

/** Slots for an answer; an empty text is an empty slot. */
export const answerBar = (slots: readonly string[], size = 84): Svg => {
  const step = size + 14;
  // Four slots of 84 have a step of 98 and a bar of 410: 14 between slots and 16 at either end.
  // Without slots a bar of 18 remains.
  const w = slots.length * step + 18;
  return (
    box(-w / 2, -size / 2 - 12, w, size + 34, ROLE.barEdge, 28) +
    box(-w / 2, -size / 2 - 16, w, size + 32, ROLE.barField, 28) +
    slots
      .map((s, i) =>
        at(
          (i - (slots.length - 1) / 2) * step,
          0,
          s
            ? at(0, -4, slab(size, size - 6, 'yellow') + print(0, 0, s, { size: size * 0.54 }))
            : box(-size / 2, -size / 2, size, size, ROLE.barEdge, 20) + line(`M${-size * 0.2} ${size * 0.28}h${size * 0.4}`, ROLE.barLight, 6),
        ),
      )
      .join('')
  );
};

/**
 * 'right' and 'wrong' replace the given tone with green or red and the letter with a sign;
 * 'pressed' keeps both and only sinks.
 */
export type ChoiceState = 'usual' | 'pressed' | 'right' | 'wrong';
/** An answer in a dialogue; long texts break into lines. */
export const choice = (
  words: string,
  { w = 560, letter = 'A', state = 'usual', tone = 'blue' }: { w?: number; letter?: string; state?: ChoiceState; tone?: Tone } = {},
): Svg => {
  // The text is printed around x = 30, not 0, to clear the letter. At a width of 560 its lines
  // have 390, from -165 to 225, while the disc of the letter ends at -191.
  const lines = broken(words, TYPE.body, w - 170);
  // The height stays 96 until the lines need more than 56, then grows with them.
  const h = Math.max(96, lines.length * TYPE.body * 1.3 + 40);
  const c = TONES[state === 'right' ? 'green' : state === 'wrong' ? 'red' : tone];
  // The face and all that lies on it go down by 5 while the edge stays 8 below the usual place, so
  // 3 of the edge still show.
  const down = state === 'pressed' ? 5 : 0;
  return (
    box(-w / 2, -h / 2 + 14, w, h, ROLE.shade, 34, 'opacity=".2"') +
    box(-w / 2, -h / 2 + 8, w, h, c.dark, 34) +
    box(-w / 2, -h / 2 + down, w, h, c.base, 34) +
    box(-w / 2 + 6, -h / 2 + 6 + down, w - 12, h - 12, state === 'usual' || state === 'pressed' ? '#ffffff' : mix(c.light, '#ffffff', 0.35), 29) +
    at(
      -w / 2 + 56,
      down,
      dot(0, 0, 33, c.base) +
        (state === 'right'
          ? glyph('tick', 44)
          : state === 'wrong'
            ? glyph('close', 40)
            : print(0, 0, letter, { size: TYPE.heading, fill: '#ffffff', rim: c.deep, rimWidth: 6 })),
    ) +
    print(30, down, lines.join('\n'), { size: TYPE.body })
  );
};
