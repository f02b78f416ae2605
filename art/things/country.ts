/** What people built in the open. */
import { glow, LIGHTS } from '../light';
import { type Ramp, ROLE, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, dot, line, oval, path, type Svg, shadow, times } from '../svg';
import { bark } from './shared';

/**
 * Draws buildings and outdoor objects as SVG text, with y = 0 at the ground and x = 0 in the
 * middle. COUNTRY lists them with their size, tones and looks, where a look is a function that
 * adds up shapes from back to front. The fence and the bridge work their shapes out from w; the
 * other drawings use fixed coordinates, so a new w or h in the table does not change their paths.
 */
const house = ({ a, b, light }: Brush): Svg => {
  const pane = (x: number): Svg => {
    // The glass alone changes with the light and goes through glow when the lamps are on. The
    // white surround and bars are added outside it.
    const art = box(x, -106, 46, 50, LIGHTS[light].lamps ? TONES.yellow.light : TONES.sky.light, 4);
    return (
      box(x - 6, -112, 58, 62, '#ffffff', 6) +
      (LIGHTS[light].lamps ? glow(art) : art) +
      box(x + 20, -106, 6, 50, '#ffffff') +
      box(x, -84, 46, 6, '#ffffff')
    );
  };
  // The chimney comes before the roof, which hides its foot: it starts at -250 and the roof at
  // -238, so 12 units stand out.
  return (
    shadow(290) +
    box(-120, -150, 240, 148, a.base) +
    box(60, -150, 60, 148, a.dark, 0, 'opacity=".4"') +
    box(52, -250, 34, 70, b.deep, 4) +
    path('M-150 -140L-90 -238H90L150 -140Z', b.base) +
    path('M-150 -140L-90 -238h34L-90 -140Z', b.light) +
    box(-150, -146, 300, 14, b.dark, 6) +
    pane(-100) +
    box(-24, -104, 56, 102, bark.base, 6) +
    dot(20, -52, 5, TONES.yellow.base) +
    pane(56)
  );
};

/**
 * Both barn looks share this body. The shadow and the doorway are left to the caller, which must
 * add the doorway afterwards because the front is solid.
 */
function barnBody(a: Ramp, b: Ramp): Svg {
  return (
    path('M-140 0V-170L-104 -256L0 -310L104 -256L140 -170V0Z', a.base) +
    times(8, (i) => box(-124 + i * 34, -200, 4, 198, a.dark, 0, 'opacity=".5"')) +
    line('M-158 -160L-114 -262L0 -322L114 -262L158 -160', b.light, 16) +
    box(-32, -232, 64, 56, TONES.walnut.deep, 6) +
    line('M-32 -232h64v56h-64Z', b.light, 8)
  );
}

export const COUNTRY = {
  fence: piece({
    w: 240,
    h: 90,
    stand: 'floor',
    tones: ['white', 'wood'],
    looks: {
      whole: ({ a, w }) => {
        // The pickets share out the width, so they fit at both ends. For w 240, 240 / 34 rounds to
        // 7 and one is about 34.3. The first picket is centred at about -102.9, and the 12 taken
        // off below is half its width.
        const n = Math.round(w / 34);
        const one = w / n;
        return (
          shadow(w) +
          box(-w / 2, -66, w, 12, a.dark) +
          box(-w / 2, -32, w, 12, a.dark) +
          times(n, (i) => path(`M${-w / 2 + (i + 0.5) * one - 12} 0v-76l12 -14 12 14v76Z`, a.light))
        );
      },
      // Here the step is a fixed 34 from the left end. Picket 3 is left out and picket 4 lies near
      // the ground, turned by 14, while each rail covers just part of the width.
      broken: ({ a, w }) =>
        shadow(w) +
        box(-w / 2, -66, w * 0.36, 12, a.dark) +
        box(w * 0.2, -32, w * 0.3, 12, a.dark) +
        times(w / 34, (i) =>
          i === 3
            ? ''
            : i === 4
              ? at(-w / 2 + 150, -10, path('M0 0h-76l-14 12 14 12h76Z', a.light), 1, -14)
              : path(`M${-w / 2 + 4 + i * 34} 0v-76l12 -14 12 14v76Z`, a.light),
        ),
    },
  }),
  barn: piece({
    w: 330,
    h: 330,
    stand: 'floor',
    tones: ['red', 'white'],
    looks: {
      closed: ({ a, b }) =>
        shadow(350) +
        barnBody(a, b) +
        box(-62, -132, 124, 130, a.dark) +
        line('M-60 -130L60 -4M60 -130L-60 -4M-60 -130H60V-4H-60ZM0 -130V-4', b.light, 8),
      open: ({ a, b }) =>
        shadow(350) +
        barnBody(a, b) +
        box(-62, -132, 124, 130, TONES.walnut.deep) +
        path('M-50 -2q10 -44 44 -34 34 -30 56 34Z', TONES.yellow.dark) +
        path('M-62 -132l-52 14V6l52 -8ZM62 -132l52 14V6l-52 -8Z', a.light) +
        line('M-110 -110L-66 -14M110 -110L66 -14', b.light, 7),
    },
  }),
  haystack: piece({
    w: 170,
    h: 130,
    stand: 'floor',
    tones: ['yellow', 'sand'],
    looks: {
      plain: ({ a, b }) =>
        shadow(180) +
        path('M-84 0Q-80 -120 0 -130Q80 -120 84 0Z', b.base) +
        path('M-84 0Q-80 -120 0 -130Q-40 -90 -40 0Z', b.light) +
        line('M-50 -40l20 -14M10 -90l22 10M30 -34l26 -8M-14 -60l10 -20M-60 -14l22 -6M0 -20l20 -8', a.dark, 5),
    },
  }),
  cottage: piece({ w: 300, h: 250, stand: 'floor', tones: ['cream', 'red'], looks: { plain: house } }),
  tent: piece({
    w: 240,
    h: 170,
    stand: 'floor',
    tones: ['orange', 'yellow'],
    looks: {
      // The flap shares the left edge of the dark opening, from 0, -120 to -36, 0, so the two must
      // move together.
      open: ({ a, b }) =>
        shadow(250) +
        path('M0 -170L120 0H-120Z', a.base) +
        path('M0 -170L120 0H60Z', a.dark) +
        path('M0 -120L36 0H-36Z', ROLE.inside) +
        path('M0 -120L-36 0h-26Z', b.base),
      closed: ({ a }) => shadow(250) + path('M0 -170L120 0H-120Z', a.base) + path('M0 -170L120 0H60Z', a.dark) + line('M0 -120V-4', a.deep, 5),
    },
  }),
  boat: piece({
    w: 260,
    h: 80,
    stand: 'floor',
    tones: ['wood', 'red'],
    looks: {
      whole: ({ a, b }) =>
        path('M-130 -62H130q-14 62 -70 62H-60q-56 0 -70 -62Z', a.base) +
        path('M-126 -44H126l-6 14H-120Z', b.base) +
        box(-136, -70, 272, 14, a.light, 7) +
        oval(0, 2, 150, 7, '#ffffff', 'opacity=".5"'),
      // The hull repeats the numbers of the whole boat. It is turned by 7 together with the hole
      // and the water, so these stay in place on it.
      leaking: ({ a, b }) =>
        at(
          0,
          0,
          path('M-130 -62H130q-14 62 -70 62H-60q-56 0 -70 -62Z', a.base) +
            path('M-126 -44H126l-6 14H-120Z', b.base) +
            box(-136, -70, 272, 14, a.light, 7) +
            path('M20 -30l14 -12 18 4 6 14 -16 10 -18 -4Z', ROLE.black) +
            line('M36 -14q4 20 -6 30', TONES.sky.base, 8),
          1,
          7,
        ),
    },
  }),
  bridge: piece({
    w: 420,
    h: 110,
    stand: 'floor',
    tones: ['wood', 'walnut'],
    looks: {
      whole: ({ a, b, w }) =>
        times(2, (i) => box(i ? w / 2 - 60 : -w / 2 + 40, -30, 20, 60, b.dark)) +
        path(`M${-w / 2} -14Q0 -64 ${w / 2} -14v24Q0 -38 ${-w / 2} 10Z`, a.dark) +
        path(`M${-w / 2} -34Q0 -84 ${w / 2} -34v22Q0 -62 ${-w / 2} -12Z`, a.light) +
        times(9, (i) => {
          // Nine posts run from 20 inside one end to 20 inside the other. At w 420 they go from
          // -190 to 190 in steps of 47.5.
          const x = -w / 2 + 20 + (i * (w - 40)) / 8;
          // The square of x / w bends the row of posts to follow the handrail. The middle post
          // starts at -108, and the end ones at about -69, since (190 / 420) squared times 190 is
          // about 39. Both lie close to the rail line drawn over them.
          return box(x - 5, -96 + (x / w) ** 2 * 190 - 12, 10, 62, b.base, 4);
        }) +
        line(`M${-w / 2 + 12} -62Q0 -156 ${w / 2 - 12} -62`, b.base, 11),
      broken: ({ a, b, w }) =>
        times(2, (i) => box(i ? w / 2 - 60 : -w / 2 + 40, -30, 20, 60, b.dark)) +
        path(`M${-w / 2} -34L-60 -56l14 14 -18 4 10 12L${-w / 2} -10ZM${w / 2} -34L70 -54l-12 12 16 6 -14 12L${w / 2} -10Z`, a.light) +
        at(0, 10, box(-40, -8, 70, 14, a.base, 4), 1, 24),
    },
  }),
  well: piece({
    w: 170,
    h: 250,
    stand: 'floor',
    tones: ['grey', 'coral'],
    looks: {
      // Rope and bucket come before the rim, which covers the bottom of the bucket so that it
      // seems to hang in the well. The wall's top edge curves down to -58 in the middle, just
      // below the rim's lowest point at -60, and so leaves the rim in view.
      plain: ({ a, b }) =>
        shadow(180) +
        box(-64, -200, 12, 140, bark.base) +
        box(52, -200, 12, 140, bark.base) +
        path('M-100 -180L0 -250L100 -180Z', b.base) +
        path('M-100 -180L0 -250L-40 -180Z', b.light) +
        line('M0 -180v60', TONES.sand.dark, 5) +
        path('M-20 -122h40l-6 34h-28Z', bark.light) +
        oval(0, -78, 78, 18, a.light) +
        oval(0, -76, 60, 12, ROLE.black) +
        path('M-78 -76q0 18 78 18t78 -18V-10q0 16 -78 16t-78 -16Z', a.base) +
        times(3, (i) => box(-60 + i * 44, -44 + (i % 2) * 18, 30, 15, a.light, 6)),
    },
  }),
  signpost: piece({
    w: 150,
    h: 200,
    stand: 'floor',
    tones: ['wood', 'walnut'],
    looks: {
      right: ({ a, b }) =>
        shadow(60) +
        box(-8, -190, 16, 190, b.base, 5) +
        path('M-60 -180H50l30 26 -30 26H-60Z', a.light) +
        line('M-40 -154h70M14 -168l18 14 -18 14', b.base, 6),
      // The mirror image of right, written out by hand with the signs of x turned round. A change
      // to one sign has to be repeated in the other.
      left: ({ a, b }) =>
        shadow(60) +
        box(-8, -190, 16, 190, b.base, 5) +
        path('M60 -180H-50l-30 26 30 26H60Z', a.light) +
        line('M40 -154h-70M-14 -168l-18 14 18 14', b.base, 6),
    },
  }),
} as const;
