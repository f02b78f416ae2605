/** The open sky of an hour, and the lands that lie at its edge. */

import { glow, LIGHTS, type Light } from '../light';
import { TONES } from '../palette';
import { STAGE } from '../stage';
import { at, box, chance, dot, path, type Svg, times } from '../svg';

const CLOUD = 'M-86 26q-34 0 -34 -26 0 -24 30 -26 4 -40 44 -40 26 0 38 20 10 -8 24 -8 28 0 32 28 32 0 32 26 0 26 -34 26Z';

const body = (light: Light, x: number, y: number): Svg => {
  const kind = LIGHTS[light].body;
  // Halos and craters are shares of `r`, so a big moon of 120 gets halos of 240 and 174 and a
  // first crater of 24. Whatever is not a moon gets 66.
  const r = kind === 'bigMoon' ? 120 : kind === 'moon' ? 62 : 66;
  const moon = kind === 'moon' || kind === 'bigMoon';
  const face = moon ? TONES.cream.light : kind === 'lowSun' ? TONES.yellow.light : TONES.yellow.base;
  const craters = moon
    ? dot(x - r * 0.34, y - r * 0.2, r * 0.2, TONES.cream.dark) +
      dot(x + r * 0.28, y + r * 0.3, r * 0.26, TONES.cream.dark) +
      dot(x + r * 0.32, y - r * 0.42, r * 0.12, TONES.cream.dark)
    : '';
  return dot(x, y, r * 2, '#ffffff', 'opacity=".09"') + dot(x, y, r * 1.45, '#ffffff', 'opacity=".14"') + dot(x, y, r, face) + craters;
};

/** Sky down to `horizon`, with sun or moon, clouds and stars. The one soft gradient in a place. */
export const sky = (w: number, light: Light, horizon: number, sunX = w * 0.76): Svg => {
  const {
    sky: [high, mid, low],
    cloud,
    body: kind,
  } = LIGHTS[light];
  const dark = kind === 'moon' || kind === 'bigMoon';
  // The seed is the width plus the length of the light's name, 723 for 'day' at 720, so the same
  // call draws the same sky. Stars take their numbers before the clouds do: a change to the stars
  // also moves the clouds of a dark sky.
  const random = chance(w + light.length);
  // A low sun keeps 150 above the horizon; the others hang at a fixed height, wherever the horizon
  // is.
  const sunY = kind === 'lowSun' ? horizon - 150 : kind === 'bigMoon' ? 360 : 300;
  const stars = dark
    ? times(w / 26, () => {
        const s = 1 + random() * 2.4;
        return dot(random() * w, STAGE.top + random() * (horizon - STAGE.top) * 0.86, s, TONES.cream.light, `opacity="${0.4 + random() * 0.6}"`);
      })
    : '';
  const clouds = times(w / 250 + 1, (i) => {
    const x = 70 + i * 270 + random() * 120;
    const y = 190 + random() * 210;
    // a cloud may brush the sun, not hide it
    const under = Math.abs(x - sunX) < 170 && Math.abs(y - sunY) < 130;
    // A cloud that comes too near is moved to 118 below the middle of the sun, so to 418 for a sun
    // at 300, and keeps its `x`.
    return at(x, under ? sunY + 118 : y, path(CLOUD, cloud, `opacity="${dark ? 0.55 : 0.92}"`), 0.55 + random() * 0.6);
  });
  // The gradient depends on the light and the horizon alone, so skies that share this id have
  // equal gradients, and different ones don't take each other's colours.
  const id = `sky-${light}-${horizon}`;
  const air = `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="0" y1="60" x2="0" y2="${horizon}"><stop stop-color="${high}"/><stop offset=".5" stop-color="${mid}"/><stop offset="1" stop-color="${low}"/></linearGradient>`;
  // The box goes on 60 below the horizon in the lowest colour, so that land drawn over it leaves
  // no gap.
  return glow(air + box(0, STAGE.top, w, horizon - STAGE.top + 60, `url(#${id})`) + stars + body(light, sunX, sunY) + clouds);
};

/** A rolling skyline: hills, dunes, woods. `h` is the height of a swell, `wide` its length. */
export const hills = (w: number, y: number, h: number, wide: number, fill: string, seed = 1): Svg => {
  const random = chance(seed * 97 + w);
  let d = `M-40 ${STAGE.bottom}V${y}`;
  // Each swell starts and ends at `y`, and its curve reaches three quarters of `tall`: with `h`
  // 100 the crests lie 45 to 105 above `y`. `wide` must be above 0, since `x` moves on only by
  // `long`.
  for (let x = -40; x < w + wide; ) {
    const long = wide * (0.7 + random() * 0.6);
    const tall = h * (0.6 + random() * 0.8);
    d += `C${x + long * 0.3} ${y - tall} ${x + long * 0.7} ${y - tall} ${x + long} ${y}`;
    x += long;
  }
  return path(`${d}V${STAGE.bottom}Z`, fill);
};

/** Peaks with a light and a dark side, and snow on top. */
export const peaks = (w: number, y: number, h: number, wide: number, face: string, shade: string, snow: string, seed = 1): Svg => {
  const random = chance(seed * 31 + w);
  let art = '';
  for (let x = -wide * 0.4; x < w; x += wide * (0.55 + random() * 0.35)) {
    const tall = h * (0.6 + random() * 0.5);
    const half = wide * (0.42 + random() * 0.16);
    const [cx, top] = [x + half, y - tall];
    const cap = 0.26;
    // A point on the left (-1) or right (1) slope, `t` of the way down. It keeps the outer corners
    // of the snow on the edge of the rock: with `half` 50, the cap ends 13 from the middle.
    const px = (side: number, t: number): number => cx + side * half * t;
    art +=
      path(`M${cx} ${top}L${cx + half} ${y + 4}H${cx - half}Z`, face) +
      path(
        `M${cx} ${top}L${cx + half} ${y + 4}H${cx + half * 0.1}L${cx - half * 0.08} ${y - tall * 0.44}L${cx + half * 0.1} ${y - tall * 0.62}Z`,
        shade,
      ) +
      path(
        `M${cx} ${top}L${px(1, cap)} ${top + tall * cap}l${-half * 0.1} ${-tall * 0.02}L${px(1, 0.08)} ${top + tall * cap * 1.25}L${px(-1, 0.04)} ${top + tall * cap * 0.84}L${px(-1, 0.14)} ${top + tall * cap * 1.2}L${px(-1, cap)} ${top + tall * cap}Z`,
        snow,
      );
  }
  return art;
};

/** A far wood: a row of round heads. */
export const woods = (w: number, y: number, r: number, fill: string, seed = 1): Svg => {
  const random = chance(seed * 13 + w);
  // This band, from 0.3 `r` above `y` to 0.7 `r` below it, closes the gaps between the round
  // heads.
  let art = box(0, y - r * 0.3, w, r, fill);
  for (let x = -r; x < w + r; x += r * (0.8 + random() * 0.5)) art += dot(x, y - r * 0.4 - random() * r * 0.5, r * (0.7 + random() * 0.5), fill);
  return art;
};

/** A far town, with lit windows when lamps are on. */
export const skyline = (w: number, y: number, h: number, light: Light, fill: string, seed = 1): Svg => {
  const random = chance(seed * 41 + w);
  const on = LIGHTS[light].lamps;
  let art = '';
  for (let x = -20; x < w; ) {
    const wide = 60 + random() * 70;
    const tall = h * (0.4 + random() * 0.6);
    const top = y - tall;
    art += box(x, top, wide - 6, tall + 4, fill, 5) + (random() < 0.35 ? box(x + wide * 0.4, top - 30, 7, 34, fill) : '');
    // `times` rounds down, which keeps the panes inside the wall: a house 200 tall and 100 wide
    // gets 4 rows of 3.
    art += times(tall / 34 - 1, (j) =>
      times(wide / 24 - 1, (i) => {
        const pane = box(x + 12 + i * 22, top + 14 + j * 32, 11, 16, on ? TONES.yellow.light : '#ffffff', 2, on ? 'opacity=".8"' : 'opacity=".3"');
        // Chance is asked once for each pane, with lamps on or off, so day and night show the same
        // windows.
        return random() < 0.55 ? (on ? glow(pane) : pane) : '';
      }),
    );
    x += wide;
  }
  return art;
};
