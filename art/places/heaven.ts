/** The Milky Way shortly before sunrise. */
import { glow } from '../light';
import { mix, TONES } from '../palette';
import { STAGE } from '../stage';
import { box, chance, dot, path, type Svg, times } from '../svg';
import { patch } from './air';

/**
 * Makes a glowing sky for a given width and horizon, and three ready pieces of dust, one for each
 * colour. In the sky, stars come after the coloured clouds and before the light at the horizon,
 * which therefore lies over them.
 */
const { violet, ink, blue, pink, sky, yellow, cream, orange } = TONES;

/** The night above the road, with a light at its end. */
export const milkyWay = (w: number, foot: number): Svg => {
  // Made anew on each call from the same number, so no sky depends on one drawn before it.
  const random = chance(7);
  return glow(
    box(0, STAGE.top, w, foot - STAGE.top + 4, mix(violet.deep, ink.deep, 0.25)) +
      patch(w * 0.2, 120, 330, 170, pink.dark, 0.55) +
      patch(w * 0.8, 20, 340, 210, blue.base, 0.5) +
      patch(w * 0.62, 250, 300, 120, violet.base, 0.7) +
      times(70, () =>
        dot(random() * w, STAGE.top + random() * (foot - STAGE.top), 1.4 + random() * 3, cream.light, `opacity="${0.4 + random() * 0.6}"`),
      ) +
      patch(w / 2, foot, 300, 150, orange.light, 0.9) +
      patch(w / 2, foot, 150, 90, yellow.light, 0.95),
  );
};

/**
 * All four curves bend in towards the centre, which leaves four thin points of length `r`.
 */
const spark = (x: number, y: number, r: number, fill: string): Svg =>
  path(`M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${y - r}Z`, fill);
/** Strewn over the road. */
export const starDust = [violet, pink, sky].map(({ light }, k) =>
  glow(times(9, (i) => spark(((i * 67 + k * 40) % 180) - 90, ((i * 41) % 90) - 45, 6 + ((i * 7) % 10), light))),
);
