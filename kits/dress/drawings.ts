/** A door with a pane to look through, around the middle of its threshold. */

import { picture } from 'art';
import type { Light } from 'art/light';
import { mix, ROLE, TONES, type Tone } from 'art/palette';
import { box, dot, line, oval, path, type Svg, shadow } from 'art/svg';
import type { Picture } from 'engine';

/**
 * Measured from the middle of the threshold with y growing downwards: the door spans -118 to 118
 * across, and its top is at -470.
 */
export const [WIDE, HIGH] = [236, 470];
/** The pane, from the threshold up. */
export const PANE = { x: -88, y: -436, w: 176, h: 196 } as const;

const { yellow, white, grey, walnut } = TONES;

/**
 * Gives path data and not a drawing, so that two outlines can share one path and the inner one is
 * cut out. It starts from the upper left corner; r may be at most half the shorter side, or the
 * straight edges run backwards.
 */
const hole = (x: number, y: number, w: number, h: number, r: number): string =>
  `M${x + r} ${y}H${x + w - r}Q${x + w} ${y} ${x + w} ${y + r}V${y + h - r}Q${x + w} ${y + h} ${x + w - r} ${y + h}H${x + r}Q${x} ${y + h} ${x} ${y + h - r}V${y + r}Q${x} ${y} ${x + r} ${y}Z`;

/** The dark of the next room. */
export const beyond = (light: Light): Picture =>
  picture(
    box(-WIDE / 2, -HIGH, WIDE, HIGH, ROLE.inside) +
      oval(0, -HIGH * 0.62, WIDE * 0.42, HIGH * 0.3, TONES.ink.light, 'opacity=".45"') +
      path(`M${-WIDE / 2} 0L-70 -52H70L${WIDE / 2} 0Z`, TONES.ink.base),
    { light },
  );
/**
 * The strips go from the widest to the narrowest, so each leaves a rim of the one before: 4 units
 * of deep, 8 of dark, then 14 of base. The doorway itself stays unpainted.
 */
export const frame = (tone: Tone, light: Light): Picture => {
  const c = TONES[tone];
  const [x, h] = [WIDE / 2, HIGH];
  const jamb = (out: number, fill: string): Svg => path(`M${-x - out} 0V${-h - out}H${x + out}V0H${x}V${-h}H${-x}V0Z`, fill);
  return picture(
    shadow(WIDE + 90, 4) +
      jamb(26, c.deep) +
      jamb(22, c.dark) +
      jamb(14, c.base) +
      line(`M${-x - 17} -4V${-h - 17}H${x + 10}`, c.light, 5, 'opacity=".7"'),
    { light },
  );
};
/** From its hinges at the left. */
export const leaf = (tone: Tone, light: Light): Picture => {
  const c = TONES[tone];
  const { x, y, w, h } = PANE;
  // Joined to the board and to both rims: under the evenodd rule, what lies within two outlines
  // stays empty, so the pane can be seen through.
  const pane = hole(x, y, w, h, 16);
  const board = hole(-WIDE / 2, -HIGH, WIDE, HIGH, 4);
  return picture(
    path(`${board}${pane}`, c.base, 'fill-rule="evenodd"') +
      path(`${hole(x - 12, y - 12, w + 24, h + 24, 24)}${pane}`, c.dark, 'fill-rule="evenodd"') +
      path(`${hole(x - 6, y - 6, w + 12, h + 12, 20)}${pane}`, yellow.dark, 'fill-rule="evenodd"') +
      line(`M${x + 22} ${y + 92}L${x + 84} ${y + 20}M${x + 28} ${y + 128}L${x + 70} ${y + 78}`, white.light, 9, 'opacity=".5"') +
      box(-WIDE / 2 + 18, -214, WIDE - 36, 190, c.dark, 12) +
      box(-WIDE / 2 + 23, -207, WIDE - 46, 180, mix(c.base, c.light, 0.25), 9) +
      box(-WIDE / 2, -14, WIDE, 14, yellow.dark) +
      box(WIDE / 2 - 30, -246, 18, 66, yellow.dark, 9) +
      dot(WIDE / 2 - 21, -214, 15, yellow.base) +
      dot(WIDE / 2 - 25, -219, 5, yellow.light),
    { light },
  );
};
/**
 * The darker box ends at 33 and the lighter at 27, which leaves a lower edge of 6. The walnut
 * field is centred 5 above the origin.
 */
export const plate = picture(
  box(-104, -33, 208, 66, yellow.dark, 15) + box(-104, -37, 208, 64, yellow.base, 15) + box(-95, -28, 190, 46, walnut.deep, 9),
);
/** A photograph on a nail. */
export const note = picture(
  box(-62, -4, 124, 158, ROLE.shade, 8, 'opacity=".25"') +
    box(-64, -10, 128, 158, white.light, 8) +
    box(-54, 0, 108, 116, grey.light, 4) +
    dot(0, -8, 9, TONES.red.base),
);
/**
 * The sky ends at 220 and the white at 350, so a strip of 130 stays free below it.
 */
export const card = picture(
  box(-270, -330, 540, 700, ROLE.shade, 26, 'opacity=".3"') +
    box(-270, -350, 540, 700, white.light, 26) +
    box(-240, -320, 480, 540, TONES.sky.light, 14) +
    path('M-240 150Q0 110 240 150V206Q240 220 226 220H-226Q-240 220 -240 206Z', TONES.sky.base),
);
