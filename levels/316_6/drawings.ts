import { picture } from 'art';
import { type Held, held } from 'art/figure';
import { type Ramp, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, line, path, type Svg, shadow } from 'art/svg';
import { steam } from 'art/things/home-parts';

const { white, lime, green, yellow, grey, ink, red, coral, sky } = TONES;

/** A cabbage that has paid for its seat. */
const cabbage = (scarf: Ramp): Svg =>
  shadow(60) +
  path('M-27 -50Q-40 -80 -22 -92Q-12 -104 0 -98Q14 -106 24 -92Q40 -80 27 -50Z', green.base) +
  path('M-14 -56Q-24 -84 -8 -94Q4 -90 2 -54ZM8 -54Q8 -86 20 -88Q32 -74 20 -52Z', lime.base) +
  path('M-27 -56Q-34 0 0 0Q34 0 27 -56Q14 -72 0 -60Q-14 -72 -27 -56Z', lime.light) +
  path('M-27 -56Q-34 0 0 0Q-16 -20 -10 -60Q-20 -66 -27 -56Z', white.light) +
  line('M4 -6Q12 -30 8 -54M18 -12Q24 -30 20 -50', lime.base, 4) +
  path('M-31 -48Q0 -30 31 -48V-36Q0 -18 -31 -36Z', scarf.base) +
  path('M12 -32l16 -4 8 28 -15 4Z', scarf.dark) +
  line('M15 -12l18 -5', white.light, 4) +
  at(-12, -16, box(-12, -8, 24, 16, yellow.base, 3) + line('M-6 -2h12M-6 3h7', yellow.deep, 2.5), 1, -8);
export const cabbages = [red, sky, TONES.violet].map((scarf) => picture(cabbage(scarf)));

/** Dinner is served on the briefcase. */
export const stove = picture(
  shadow(190) +
    box(-88, -58, 176, 58, TONES.walnut.dark, 12) +
    box(-88, -58, 176, 50, TONES.walnut.base, 12) +
    box(-14, -64, 28, 12, TONES.walnut.deep, 4) +
    box(-60, -44, 18, 14, yellow.base, 4) +
    box(42, -44, 18, 14, yellow.base, 4) +
    box(-46, -74, 92, 14, grey.deep, 5) +
    path('M-24 -74l8 -14 8 10 8 -14 8 14 8 -10 8 14Z', sky.dark),
);
export const vapour = picture(steam(0, 0, 1.4));
/** Dumplings, after eight stops. */
export const aroma = picture(steam(0, 0, 1.6, yellow.dark, 4));

/** What is left of them at both corners of his mouth: it gleams, and runs down. */
export const oil = picture(
  path('M-9 -4Q-21 -8 -24 1Q-24 11 -14 9Q-9 5 -9 -4Z', yellow.base) +
    path('M9 -4Q21 -9 24 2Q26 17 20 22Q13 20 14 10Q8 5 9 -4Z', yellow.base) +
    line('M-19 2Q-18 -1 -15 -2M15 -2Q19 -1 19 4', white.light, 3) +
    dot(19.5, 15, 2, white.light),
);

/** Along her cheek, and gripped below: a cabbage sits before her elbow. */
export const receiver: Held = { ...held('telephone-receiver'), size: 88, turn: -128, grip: [8, 14] };

/** The whole carriage is in on it: the receiver hides her mouth. */
export const shout = picture(
  path('M82 50L34 32L14 46L0 31L-26 44L-30 24L-60 24L-44 4L-62 -16L-36 -20L-32 -42L-8 -30L10 -46L24 -28L52 -34L46 -10L62 4L44 16Z', coral.base) +
    path('M58 35L30 21L12 33L0 20L-20 31L-23 14L-44 14L-32 3L-45 -10L-27 -12L-24 -28L-6 -19L9 -32L20 -18L40 -22L35 -6L47 3L32 10Z', white.light) +
    line('M-22 -6q6 -8 11 0t11 0t11 0t11 0M-16 9q6 -7 11 0t11 0t11 0', ink.dark, 5),
);

/** What a bare foot says. */
export const smell = picture(steam(0, 0, 1.2, lime.dark) + dot(-24, -40, 9, lime.base, 'opacity=".5"') + dot(20, -56, 12, lime.base, 'opacity=".4"'));

export const rail = picture(box(-70, -6, 140, 11, grey.base, 5));
/** One can put one's feet through them. */
export const straps = picture([-17, 17].map((x) => box(x - 5, 2, 10, 44, grey.dark, 3) + line(`M${x} 46l-20 34h40Z`, yellow.base, 8)).join(''));

/** The tunnel has a lamp now and then. */
export const tunnelLamp = picture(
  box(-60, -9, 120, 18, yellow.light, 9, 'opacity=".2"') + box(-30, -7, 60, 14, yellow.base, 7) + box(-22, -4, 40, 6, white.light, 3),
);
export const gloom = picture(box(-148, -98, 296, 196, ink.dark, 24));

/** Nobody sees him behind his newspaper, and it is pegged too. */
export const peggedPaper = picture(at(0, -46, prop('newspaper', 100)) + [-26, 26].map((x) => box(x - 5, -98, 10, 24, TONES.wood.dark, 3)).join(''));

const strapIcon = box(-4, -28, 8, 26, grey.base, 3) + line('M0 -4l-17 28h34Z', yellow.base, 8);
export const icons = { strap: picture(strapIcon), cabbage: picture(at(0, 27, cabbage(red), 0.56)) };
