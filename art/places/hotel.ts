/** The corridor of an old hotel where it haunts: the road is its red carpet, and at its end there is a little stage. */
import { glow } from '../light';
import { mix, TONES } from '../palette';
import { at, box, oval, pair, path, type Svg, times } from '../svg';
import { corridor } from './hallway';

/**
 * Supplies colours and an end piece to the `corridor` shared with the hallway, plus a motif for
 * the carpet. `hotel` is therefore a function that still waits for a `point`, while the stage is
 * one fixed string, drawn on loading.
 */
const { violet, pink, walnut, red, yellow, cream, ink, wood } = TONES;

/**
 * Five strips from 66 to 194, inside the curtain, which spans 60 to 200 at the top.
 */
const folds = times(5, (i) => path(`M${66 + i * 28} -560h16v540h-16Z`, i % 2 ? red.deep : red.light, 'opacity=".4"'));
/**
 * Its foot is at (0, 0), which `corridor` sets on the far floor line. Order matters: the curtains
 * cover the lit back, and the front board hides their hems.
 */
const stage =
  box(-230, -620, 460, 620, wood.dark, 14) +
  glow(box(-200, -590, 400, 590, mix(violet.deep, ink.deep, 0.4)) + path('M-50 -590H50L130 -30H-130Z', yellow.light, 'opacity=".55"')) +
  oval(0, -34, 130, 24, cream.light) +
  pair(path('M200 -590H60Q90 -330 130 -300Q110 -150 128 -20H200Z', red.base) + folds) +
  path('M-214 -600H214V-520Q180 -480 140 -520Q105 -480 70 -520Q35 -480 0 -520Q-35 -480 -70 -520Q-105 -480 -140 -520Q-180 -480 -214 -520Z', red.dark) +
  box(-230, -30, 460, 34, wood.base, 6);

export const hotel = corridor(
  {
    upper: [mix(pink.deep, violet.dark, 0.6), mix(pink.dark, violet.dark, 0.62)],
    far: [mix(pink.deep, violet.deep, 0.6), walnut.deep],
    lower: walnut.dark,
    rail: walnut.base,
    ceiling: mix(violet.deep, ink.deep, 0.4),
  },
  stage,
);

/** Woven into the carpet. */
export const bats: Svg = at(
  0,
  -20,
  path(
    'M0 -40Q14 -66 34 -60Q60 -92 96 -84Q82 -62 88 -44Q64 -52 52 -34Q30 -38 0 -12Q-30 -38 -52 -34Q-64 -52 -88 -44Q-82 -62 -96 -84Q-60 -92 -34 -60Q-14 -66 0 -40Z',
    mix(red.dark, red.deep, 0.5),
  ),
  0.6,
);
