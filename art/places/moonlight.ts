/** What keeps open country deep at night: mist behind the trees, a moonlit clearing, fireflies, and a dark wood close by. */
import { glow, LIGHTS, type Light } from '../light';
import { mix, TONES } from '../palette';
import { chance, dot, line, oval, path, type Svg, times } from '../svg';
import { patch } from './air';
import type { Item } from './place';

export const moonlit = (light: Light): boolean => LIGHTS[light].body === 'moon' || LIGHTS[light].body === 'bigMoon';

export const moonlight = (w: number, light: Light, horizon: number): Svg => {
  const random = chance(w + 5);
  const [colour] = LIGHTS[light].beam;
  const mist = times(w / 180 + 1, (i) => oval(i * 190, horizon + 20 + (i % 3) * 34, 230, 20 + (i % 2) * 10, colour, 'opacity=".13"'));
  const fireflies = times(w / 40, () => {
    const [x, y] = [random() * w, horizon - 120 + random() * 420];
    return dot(x, y, 11, TONES.lime.light, 'opacity=".2"') + dot(x, y, 3.6, TONES.yellow.light);
  });
  return glow(mist + times(w / 900 + 0.6, (i) => patch(w < 900 ? w / 2 : 360 + i * 900, 1000, 440, 210, colour, 0.4)) + fireflies);
};

/** A far wood. At night it melts into the sky, the more the farther it is (`near` from 0 to 1). */
export const distant = (light: Light, near: number, art: (colour: (day: string) => string) => Svg): Svg => {
  const { sky } = LIGHTS[light];
  return moonlit(light) ? glow(art(() => mix(sky[2], sky[0], near))) : art((day) => day);
};

/** Trunks and leaves at both edges, so near that no light falls on them. */
export const nearWood = (w: number, light: Light): Item[] => {
  const dark = mix(LIGHTS[light].sky[0], TONES.ink.deep, 0.4);
  const side =
    path('M-60 -1400H30Q8 -1120 34 -960T20 -700Q4 -560 30 -420T26 -220Q36 -60 90 40V420H-60Z', dark) +
    line('M20 -720Q50 -800 120 -830M76 -808l8 -40M24 -640Q44 -684 78 -692', dark, 13) +
    times(6, (i) => dot(-10 + i * 36, -1000 - (i % 2) * 34 - i * 12, 62 - i * 5, dark)) +
    times(6, (i) => path(`M${i * 26 - 20} ${80 + i * 6}q${-14 + i * 5} -70 ${-4 + i * 8} ${-150 + i * 14}q18 60 36 ${160 - i * 12}Z`, dark)) +
    path('M-60 420V30Q60 10 130 60Q220 90 232 190Q290 260 280 420Z', dark);
  return [0, w].map((x) => ({ art: glow(side), x, y: 1130, flip: x > 0, name: 'nearWood' }));
};
