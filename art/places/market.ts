/** A night market: the sky is dark, and everything below it is warm. */
import { glow } from '../light';
import { mix, TONES } from '../palette';
import { STAGE } from '../stage';
import { box, chance, dot, line, oval, type Svg, times } from '../svg';
import { patch } from './air';
import { skyline } from './sky';

const { violet, ink, cream, orange, red, yellow, pink } = TONES;

/** It hangs from (x, y). */
const lantern = (x: number, y: number, r: number): Svg =>
  patch(x, y + r, r * 3.4, r * 3.4, orange.light, 0.55) +
  box(x - r * 0.45, y - 3, r * 0.9, 6, yellow.dark, 2) +
  oval(x, y + r, r * 1.15, r, red.base) +
  oval(x, y + r, r * 0.5, r, orange.base) +
  line(`M${x} ${y + 2 * r}v${r}`, yellow.base, 4);
/** Lanterns on a string from side to side. */
const string = (w: number, y: number, dip: number, n: number, r: number): Svg =>
  line(`M-20 ${y}Q${w / 2} ${y + 2 * dip} ${w + 20} ${y}`, ink.deep, 4) +
  times(n, (i) => {
    // `k` is the middle of the lantern's share of the width, and the term below follows the sag of
    // the string. With 9 lanterns and a dip of 30, the fifth has k = 0.5 and hangs the full 30
    // lower; the third, at about 0.28, hangs 24 lower.
    const k = (i + 0.5) / n;
    return lantern(w * k, y + 4 * dip * k * (1 - k), r);
  });

export const marketNight = (w: number, foot: number): Svg => {
  // The fixed seed keeps the stars the same on each call.
  const random = chance(11);
  // The sky reaches 4 units below `foot`, so no gap opens there. The skyline follows the stars and
  // hides those behind it, and the lanterns come last, in front of everything.
  return glow(
    box(0, STAGE.top, w, foot - STAGE.top + 4, mix(violet.deep, ink.deep, 0.5)) +
      patch(w / 2, foot, 520, 330, mix(pink.dark, orange.dark, 0.5), 0.85) +
      times(30, () => dot(random() * w, STAGE.top + random() * 400, 1.5 + random() * 2, cream.light, 'opacity=".7"')) +
      skyline(w, foot + 6, 210, 'night', mix(violet.deep, ink.base, 0.35), 4) +
      patch(w / 2, foot, 420, 120, orange.light, 0.7) +
      string(w, 60, 52, 6, 24) +
      string(w, 226, 30, 9, 13),
  );
};
