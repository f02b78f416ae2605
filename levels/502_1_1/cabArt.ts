/** A lift at midnight, seen from inside and from outside. */
import { colour } from 'art/components/ui/caption';
import { ROLE, TONES, type Tone } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { box, dot, line, path, type Svg, times } from 'art/svg';

const { walnut, yellow, ink, grey, white, blue, cream, red, violet, sky } = TONES;

/** The doorway as one sees it from inside, on the stage. */
export const DOORWAY = { x: 70, y: -25, w: 540, h: 750 } as const;
const { x: X, y: Y, w: W, h: H } = DOORWAY;
/**
 * The doorway's edges in drawing coordinates, where y grows downwards, while on the stage it grows
 * upwards; hence the minus before Y. With the numbers above, LEFT is -200, RIGHT 340, TOP -350 and
 * FOOT 400.
 */
const [LEFT, RIGHT, TOP, FOOT] = [X - W / 2, X + W / 2, -Y - H / 2, -Y + H / 2];

/**
 * Defines a gradient from top to bottom and paints nothing itself: a shape has to ask for it with
 * url(#name), under the same name.
 */
const shine = (name: string, c: string, from: number, to: number): string =>
  `<linearGradient id="${name}" x2="0" y2="1"><stop stop-color="${c}" stop-opacity="${from}"/><stop offset="1" stop-color="${c}" stop-opacity="${to}"/></linearGradient>`;

/** Wood, brass, and a doorway in it, behind which the doors go. */
export const cab = flat(
  path(`M-400 -900H400V900H-400ZM${LEFT} ${TOP}V${FOOT}H${RIGHT}V${TOP}Z`, walnut.base, 'fill-rule="evenodd"') +
    box(-400, FOOT, 800, 600, walnut.deep) +
    times(5, (i) => line(`M${-400 + i * 200} ${FOOT + 500}L${-200 + i * 100} ${FOOT}`, walnut.dark, 8)) +
    line(`M${LEFT - 60} -900V${FOOT}M${RIGHT + 34} -900V${FOOT}`, walnut.dark, 8) +
    line(`M-400 110H${LEFT - 24}`, yellow.dark, 20) +
    line(`M-400 106H${LEFT - 24}`, yellow.base, 10) +
    line(`M${LEFT - 12} ${FOOT}V${TOP - 12}H${RIGHT + 12}V${FOOT}`, yellow.dark, 26) +
    line(`M${LEFT - 12} ${FOOT}V${TOP - 12}H${RIGHT + 12}V${FOOT}`, yellow.base, 14) +
    box(LEFT - 22, FOOT - 6, W + 44, 20, grey.dark, 4) +
    box(-400, -900, 800, 380, ROLE.shade, 0, 'opacity=".25"'),
);
/**
 * Drawn round its own middle. The dark strip, 9 wide, belongs on the edge where the leaves meet:
 * on the right of the left leaf, on the left of the right one.
 */
const leaf = (w: number, h: number, isLeft: boolean): Svg =>
  box(-w / 2, -h / 2, w, h, grey.dark) +
  box(-w / 2 + 6, -h / 2, w - 12, h, grey.base) +
  path(`M${-w / 2 + 40} ${-h / 2}h70L${-w / 2 + 60} ${h / 2}h-50Z`, white.light, 'opacity=".3"') +
  box(isLeft ? w / 2 - 9 : -w / 2, -h / 2, 9, h, ink.deep);
/**
 * Each is half the doorway, 270 wide. Cab sets their middles at X - W / 4 and X + W / 4, which is
 * -65 and 205, so that they touch at 70, the middle of the doorway.
 */
export const leaves = [flat(leaf(W / 2, H, true)), flat(leaf(W / 2, H, false))] as const;

/** Light comes first, and then whoever stands in it. */
export const veil = flat(
  `<radialGradient id="veil"><stop offset=".2" stop-color="${white.light}"/><stop offset="1" stop-color="${yellow.light}"/></radialGradient>` +
    box(-W / 2, -H / 2, W, H, 'url(#veil)'),
);
/**
 * Its origin is the middle of its upper edge, so it can lie on the sill and be widened from there
 * by scaleX. It is 540 wide at the top and spreads over 240 downwards, by 150 on the left and 90
 * on the right.
 */
export const beam = flat(shine('beam', yellow.light, 0.75, 0) + path(`M${-W / 2} 0H${W / 2}L${W / 2 + 90} 240H${-W / 2 - 150}Z`, 'url(#beam)'));

/** What one sees of a floor; its lamp can't make up its mind. */
const corridor = (wall: Tone, rug: Tone): ReturnType<typeof flat> => {
  // The arguments are names of tones, not colours, because the wall's name also goes into the id
  // of the lamp's gradient. Two floors with the same wall would share that id.
  const [w, r] = [TONES[wall], TONES[rug]];
  return flat(
    box(-W / 2, -H / 2, W, H, w.deep) +
      times(7, (i) => box(-W / 2 + i * 84, -H / 2, 42, H - 190, w.dark, 0, 'opacity=".6"')) +
      box(-W / 2, 120, W, 22, ink.deep) +
      box(-W / 2, H / 2 - 196, W, 200, r.deep) +
      path(`M${-W / 2 + 60} ${H / 2 - 196}H${W / 2 - 60}L${W / 2} ${H / 2 - 60}V${H / 2}H${-W / 2}V${H / 2 - 60}Z`, r.dark) +
      `<radialGradient id="lamp-${wall}"><stop stop-color="${yellow.light}" stop-opacity=".65"/><stop offset="1" stop-color="${yellow.light}" stop-opacity="0"/></radialGradient>` +
      dot(20, -60, 330, `url(#lamp-${wall})`),
  );
};
/**
 * The keys are what Cab accepts as its view, so a floor added here can be used there at once, and
 * one renamed here must be renamed there. All three fill the doorway exactly.
 */
export const floors = { ghost: corridor('blue', 'teal'), gossip: corridor('teal', 'red'), bride: corridor('violet', 'violet') } as const;

/**
 * As large as the num node in Cab, 220 by 76, where the floor's label is laid over it.
 */
export const display = flat(box(-110, -38, 220, 76, yellow.dark, 18) + box(-104, -34, 208, 66, ROLE.black, 14));
export const GLOWS = colour(red.light);

// from outside

const HALL = { w: 460, h: 700 } as const;
/**
 * The white opening is 460 wide, as the two leaves are together, and its middle is at x -30, not
 * 0. Whatever places the leaves or the cabin in it has to be moved by as much.
 */
export const hall = flat(
  shine('night', blue.deep, 1, 1) +
    box(-400, -900, 800, 1800, blue.deep) +
    times(6, (i) => box(-380 + i * 140, -900, 70, 1240, ink.dark, 0, 'opacity=".5"')) +
    box(-400, 330, 800, 18, ink.deep) +
    box(-400, 348, 800, 600, ink.dark) +
    path('M-230 348H170L300 900H-400Z', blue.dark, 'opacity=".6"') +
    box(-290, -396, 520, 746, yellow.dark, 10) +
    box(-278, -384, 496, 734, yellow.base, 8) +
    box(-260, -366, 460, 716, white.light),
);
/**
 * The same leaf as inside, at 230 by 700 each.
 */
export const hallLeaves = [flat(leaf(HALL.w / 2, HALL.h, true)), flat(leaf(HALL.w / 2, HALL.h, false))] as const;
/** Covers the doors when they go aside. */
export const hallWalls = flat(
  box(-640, -900, 350, 1248, blue.deep) + box(230, -900, 360, 1248, blue.deep) + line('M-284 348V-390M224 348V-390', yellow.dark, 12),
);
/**
 * Points down as drawn, since y grows downwards here.
 */
const arrow = (c: string): Svg => path('M-30 -26H30L0 30Z', c);
/**
 * Two buttons on one plate. The upper one turns the arrow over with a negative scale, so it points
 * up, and it stays grey; the three colours go to the lower one alone.
 */
const button = (rim: string, face: string, sign: string): Svg =>
  box(-72, -150, 144, 300, ink.deep, 26) +
  box(-66, -144, 132, 284, grey.base, 22) +
  dot(0, -68, 46, grey.dark) +
  `<g transform="translate(0 -70) scale(.8 -.8)">${arrow(grey.light)}</g>` +
  dot(0, 58, 62, rim) +
  dot(0, 55, 54, face) +
  `<g transform="translate(0 58) scale(1.15)">${arrow(sign)}</g>`;
export const call = flat(button(yellow.dark, cream.light, red.base));
/**
 * Same measures as the one above, so the two can change places without a jump. The halo comes last
 * and lies over the button.
 */
export const called = flat(button(red.base, yellow.base, white.light) + dot(0, 56, 90, yellow.light, 'opacity=".3"'));

/** Inside it, a mirror. */
export const inside = flat(
  box(-HALL.w / 2, -HALL.h / 2, HALL.w, HALL.h + 20, walnut.light) +
    box(-HALL.w / 2, HALL.h / 2 - 60, HALL.w, 80, walnut.dark) +
    box(-196, -310, 392, 590, yellow.base, 16) +
    box(-184, -298, 368, 566, sky.light, 8) +
    path('M-120 -298H-40L-150 268H-184V0Z', white.light, 'opacity=".5"'),
);

/** The roof at midnight. */
const windows = (x: number, w: number, h: number): Svg =>
  box(x, 60 - h, w, h, ink.dark) +
  times(Math.floor(h / 46), (i) =>
    times(Math.floor(w / 34), (k) => ((i * 7 + k * 5 + Math.round(x)) % 3 ? box(x + 10 + k * 34, 74 - h + i * 46, 16, 22, yellow.base, 2) : '')),
  );
/**
 * The remainders scatter the stars without chance, so the sky is the same each time: star 1 lands
 * at -173, -749 with radius 4. The rows are x, width and height of a house. Houses end at y 60 and
 * the ledge begins at 36; it is painted after them and hides their feet.
 */
export const roof = flat(
  `<linearGradient id="roof" x2="0" y2="1"><stop stop-color="${blue.deep}"/><stop offset="1" stop-color="${violet.dark}"/></linearGradient>` +
    box(-380, -900, 760, 1000, 'url(#roof)') +
    times(34, (i) => dot(((i * 197) % 740) - 370, -880 + ((i * 131) % 720), 3 + (i % 3), yellow.light)) +
    [
      [-380, 120, 260],
      [-240, 90, 170],
      [-130, 130, 300],
      [30, 100, 190],
      [150, 120, 330],
      [290, 110, 220],
    ]
      .map(([x = 0, w = 0, h = 0]) => windows(x, w, h))
      .join('') +
    box(-380, 50, 760, 900, grey.deep) +
    box(-380, 36, 760, 30, grey.dark) +
    times(5, (i) => line(`M-380 ${150 + i * 130}H380`, ink.base, 5, 'opacity=".4"')),
);
/**
 * The same roof cut to the size of the doorway, so that it fits behind the doors as the floors do.
 * Its stars end above the ledge, which begins at y 175.
 */
export const roofView = flat(
  `<linearGradient id="above" x2="0" y2="1"><stop stop-color="${blue.deep}"/><stop offset="1" stop-color="${violet.base}"/></linearGradient>` +
    box(-W / 2, -H / 2, W, H, 'url(#above)') +
    times(22, (i) => dot(((i * 197) % 520) - 260, -360 + ((i * 131) % 420), 3 + (i % 3), yellow.light)) +
    box(-W / 2, H / 2 - 190, W, 190, grey.deep) +
    box(-W / 2, H / 2 - 200, W, 20, grey.dark),
);
