/** Monsters for children: round, soft and easily frightened themselves. The first four share the looks calm, roars, sleeps and startled. */
import { TONES } from '../palette';
import { type Brush, type Draw, piece } from '../piece';
import { at, box, clip, dot, line, oval, path, type Svg, shadow, times } from '../svg';
import { alarm, cheeks, eyes, type Mood, snore } from './tale-faces';
import { both, round } from './tale-parts';

/**
 * Draws seven storybook creatures as strings of SVG. Each drawing function takes a brush with two
 * colour ramps and a mood, a gap or a grip, and joins its shapes with plus signs; what is joined
 * later covers what came before, so the order of the terms is the depth of the picture. Feet or
 * edge sit at y = 0 and negative y goes up. The mood drawings choose paths and offsets by mood,
 * then hand the same mood on to the shared eyes and mouth. The table at the end binds each drawing
 * to its size, tones and named looks.
 */
const { red, ink, cream, yellow } = TONES;

/** A big mouth with teeth; closed, it is a wavy line with two tips of teeth. */
const maw = (mood: Mood, w: number): Svg =>
  mood === 'cross'
    ? path(`M${-w} 0Q0 ${-w * 0.3} ${w} 0Q${w * 0.9} ${w * 0.95} 0 ${w * 0.95}T${-w} 0Z`, '#7a1c48') +
      path(`M${-w * 0.5} ${w * 0.72}Q0 ${w * 0.3} ${w * 0.5} ${w * 0.72}Q0 ${w * 1.1} ${-w * 0.5} ${w * 0.72}Z`, red.light) +
      both(
        0,
        path(
          `M${-w * 0.86} ${-w * 0.05}l${w * 0.12} ${w * 0.34}l${w * 0.16} ${-w * 0.38}ZM${-w * 0.36} ${-w * 0.13}l${w * 0.1} ${w * 0.24}l${w * 0.14} ${-w * 0.26}Z`,
          '#ffffff',
        ),
      )
    : mood === 'startled'
      ? oval(0, w * 0.3, w * 0.3, w * 0.36, '#7a1c48')
      : line(`M${-w * 0.7} 0Q0 ${w * 0.5} ${w * 0.7} 0`, ink.deep, 4.4) +
        both(0, path(`M${-w * 0.52} ${w * 0.1}l${w * 0.1} ${w * 0.3}l${w * 0.14} ${-w * 0.22}Z`, '#ffffff'));

/**
 * The keys become the type Look, and satisfies checks that each value is a real mood without
 * widening the keys to string. A key added here stops looks from compiling until it returns a
 * drawing for it.
 */
const MOODS = { calm: 'calm', roars: 'cross', sleeps: 'asleep', startled: 'startled' } as const satisfies Record<string, Mood>;

type Look = keyof typeof MOODS;

/**
 * Turns one drawing that knows moods into a table of looks. Nothing is drawn here: each entry
 * waits for its brush and only fixes the mood, so roars later calls draw with 'cross'. Glad has no
 * entry, which is why the drawings below may leave it blank.
 */
const looks = (draw: (q: Brush, mood: Mood) => Svg): Record<Look, Draw> => ({
  calm: (q) => draw(q, 'calm'),
  roars: (q) => draw(q, 'cross'),
  sleeps: (q) => draw(q, 'asleep'),
  startled: (q) => draw(q, 'startled'),
});

/** Points of fur around an ellipse. */
const furry = (rx: number, ry: number, n: number, deep: number) => {
  // Point number i of n around the ellipse, clockwise from the top, with k stretching both radii.
  // For n = 16, i = 4 is a quarter turn and lands on the right side at (rx * k, 0). Fractions of i
  // are allowed and give points between two tufts.
  const p = (i: number, k: number): string => `${Math.sin((i / n) * 2 * Math.PI) * rx * k} ${-Math.cos((i / n) * 2 * Math.PI) * ry * k}`;
  // Each tuft is two curves, from a valley at 1 - deep out to a tip at 1 + deep and back to the
  // next valley. With rx 58 and deep 0.07 the valleys lie about 54 and the tips about 62 from the
  // middle. The tip sits at 0.62 of the step, not at half, so the fur leans one way. Only the
  // first tuft has the M; the last one ends where it began.
  const d = Array.from(
    { length: n },
    (_, i) => `${i ? 'Q' : `M${p(0, 1 - deep)}Q`}${p(i + 0.2, 1)} ${p(i + 0.62, 1 + deep)}Q${p(i + 0.74, 1 - deep * 0.4)} ${p(i + 1, 1 - deep)}`,
  ).join('');
  // Gives back a function of the fill because round calls its shape twice, once dark and once
  // light. The outline is worked out once and both layers share it.
  return (fill: string): Svg => path(`${d}Z`, fill);
};

const fluff = ({ a, b }: Brush, mood: Mood): Svg => {
  // The height of the jump, and also the sign that there is one: -16 counts as true and picks the
  // small shadow, 0 picks the wide one. The shadow stays outside the lifted group, so it remains
  // on the ground.
  const up = mood === 'startled' ? -16 : 0;
  // Asleep, the body is both lower and less tall, so that it sags without leaving the floor: awake
  // its ellipse ends at -62 + 56 = -6, asleep at -50 + 48 = -2.
  const flat = mood === 'asleep';
  return (
    shadow(up ? 70 : 110) +
    at(
      0,
      up,
      both(24, oval(0, -7, 17, 9, b.dark)) +
        at(
          0,
          flat ? -50 : -62,
          (mood === 'startled'
            ? both(58, at(0, -10, line('M12 10L-10 -12', a.dark, 15)))
            : mood === 'cross'
              ? both(58, line('M10 4L-14 -22', a.dark, 15) + dot(-15, -23, 9, a.dark))
              : '') +
            both(
              26,
              path('M-12 -40Q-22 -66 -8 -74Q0 -58 12 -46Z', cream.base) +
                path('M-13 -54q8 2 15 -3M-10 -47q8 2 17 -2', 'none', `stroke="${cream.deep}" stroke-width="3"`),
            ) +
            round(furry(58, flat ? 48 : 56, 16, 0.07), a) +
            eyes(mood, 19, -10, 10) +
            cheeks(34, 8, 8) +
            at(0, 14, maw(mood, 22)),
        ) +
        (mood === 'startled' ? at(0, -62, alarm(0, 84)) : '') +
        (flat ? snore(52, -104) : ''),
    )
  );
};

/** One eye, no bones. */
const slime = ({ a, b }: Brush, mood: Mood): Svg => {
  // One outline per mood, all resting near y = -4: the sleeper spreads to 144 wide and 50 high,
  // the startled one shoots up to 122. Glad is blank only because the lookup needs a key for every
  // mood, and looks never asks for it.
  const body = {
    calm: 'M-56 -4C-62 -52 -34 -92 0 -92C34 -92 62 -52 56 -4Q0 6 -56 -4Z',
    glad: '',
    cross: 'M-60 -4C-56 -46 -50 -96 -30 -104Q-16 -92 0 -104Q16 -92 30 -104C50 -96 56 -46 60 -4Q0 6 -60 -4Z',
    asleep: 'M-72 -3C-72 -30 -40 -50 0 -50C40 -50 72 -30 72 -3Q0 6 -72 -3Z',
    startled: 'M-36 -4C-40 -52 -34 -122 0 -122C34 -122 40 -52 36 -4Q0 6 -36 -4Z',
  }[mood];
  // Height of the eye, from which the rest of the face hangs: the shine is 18 above it and the
  // mouth 27 below, so calm has them at -72 and -27. A changed outline needs a new number here.
  // The alarm marks repeat the startled -82 by hand and must move with it.
  const y = { calm: -54, glad: 0, cross: -64, asleep: -28, startled: -82 }[mood];
  return (
    shadow(mood === 'startled' ? 80 : 130) +
    round((c) => path(body, c), a) +
    oval(-24, y - 18, 9, 5, a.light) +
    dot(-36, y + 26, 5, a.light) +
    dot(34, y + 32, 7, a.dark) +
    (mood === 'asleep'
      ? line(`M-14 ${y}q14 12 28 0`, ink.deep, 5) + snore(50, -66)
      : dot(0, y, 19, '#ffffff') +
        dot(0, y, mood === 'startled' ? 7 : 11, b.dark) +
        dot(0, y, mood === 'startled' ? 4 : 6, ink.deep) +
        dot(-4, y - 4, 3.4, '#ffffff') +
        (mood === 'cross' ? line(`M-21 ${y - 19}L0 ${y - 10}L21 ${y - 19}`, a.deep, 9) : '')) +
    (mood === 'asleep' ? '' : at(0, y + 27, maw(mood, 17))) +
    (mood === 'startled' ? dot(-50, -18, 6, a.base) + dot(52, -30, 8, a.base) + at(0, -82, alarm(0, 54)) : '')
  );
};

/** The one that is too big for its door. */
const grumbler = ({ a, b }: Brush, mood: Mood): Svg => {
  // The left arm only; both(0, ...) mirrors it about the middle, as the path already carries its
  // own distance from the body. Each path has to end where the paw of the same mood is placed.
  const arm = {
    calm: 'M-66 -112Q-104 -84 -94 -36',
    glad: '',
    cross: 'M-66 -122Q-112 -134 -110 -190',
    asleep: 'M-62 -96Q-84 -60 -60 -36',
    startled: 'M-62 -120Q-90 -140 -58 -172',
  }[mood];
  // Centre of the left paw, within a few units of the end of the arm: for cross the arm stops at
  // (-110, -190) and the paw sits at (-110, -194). The cast is needed because a plain array
  // literal is typed as a list of any length, not as a pair.
  const [hx, hy] = { calm: [-94, -34], glad: [0, 0], cross: [-110, -194], asleep: [-56, -34], startled: [-54, -176] }[mood] as [number, number];
  // The toes follow the hand. Above -100 it counts as raised and they point up, so for cross they
  // lie at -209; a hanging calm hand at -34 has them at -19.
  const paw = dot(hx, hy, 19, a.dark) + times(3, (i) => dot(hx - 11 + i * 11, hy + (hy < -100 ? -15 : 15), 5, cream.light));
  // Arms come before the body and paws after the face. That way the arms grow out from behind,
  // while the sleeper's paws at x = 56 can rest on the belly instead of vanishing under it.
  return (
    shadow(190) +
    both(36, oval(0, -12, 31, 15, a.dark) + times(3, (i) => dot(-18 + i * 14, -6, 6, cream.light))) +
    both(0, line(arm, a.dark, 34)) +
    both(
      40,
      path('M-18 -196Q-52 -206 -48 -244Q-24 -240 10 -212Z', cream.base) + path('M-48 -244Q-24 -240 -12 -228L-40 -218Q-49 -230 -48 -244Z', cream.dark),
    ) +
    round((c) => path('M-86 -16C-100 -96 -74 -216 0 -216C74 -216 100 -96 86 -16Q0 6 -86 -16Z', c), a, 0.96, -4, -5) +
    path('M-48 -16C-58 -60 -36 -96 -2 -96C32 -96 50 -60 42 -16Q0 -6 -48 -16Z', b.light) +
    line('M-26 -38Q-2 -30 22 -38M-26 -58Q-2 -50 22 -58', b.dark, 4, 'opacity=".6"') +
    [
      [-62, -130, 8],
      [-52, -150, 5],
      [64, -118, 9],
      [56, -140, 6],
    ]
      .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, a.dark))
      .join('') +
    eyes(mood, 28, -164, 12) +
    cheeks(50, -142, 10) +
    at(0, -132, maw(mood, 34)) +
    both(0, paw) +
    (mood === 'asleep' ? snore(84, -206) : '') +
    (mood === 'startled' ? at(0, -140, alarm(0, 116)) : '')
  );
};

/** The beast of old New Year stories: loud, greedy, afraid of red paper and bangs. */
const nian = ({ a, b }: Brush, mood: Mood): Svg => {
  // Lowers the head and the top of the back together: asleep, the back peaks at -64 instead of -86
  // and the head is centred on -62 instead of -84. Paws and tail keep their places.
  const low = mood === 'asleep' ? 22 : 0;
  const curls = times(11, (i) => {
    // Spreads eleven curls from -2.2 to 2.2 radians, with curl 5 at the very top. That is about
    // 126 degrees to each side, which leaves the chin free.
    const t = ((i - 5) / 5) * 2.2;
    // The last curl lands near (53, 35), beside the jaw. Even curls are dark, so both ends of the
    // mane match. The face is painted later and hides their inner halves.
    return dot(Math.sin(t) * 66, -Math.cos(t) * 60, 20, i % 2 ? b.base : b.dark);
  });
  // The eyes are built here, not taken from the shared ones. The pupil is moved 3 towards the
  // middle, and mirroring makes both look inwards; startled pupils are small and centred. Asleep,
  // a lid of the same size covers the white ball.
  return (
    shadow(150) +
    at(48, -24, path('M0 0Q44 -8 46 -44Q66 -62 56 -84Q40 -78 38 -62Q22 -72 18 -58Q30 -44 22 -30Q10 -20 0 -18Z', b.base)) +
    path(`M-46 -8C-60 -40 -40 ${-86 + low} 4 ${-86 + low}C48 ${-86 + low} 66 -40 52 -8Q0 4 -46 -8Z`, a.dark) +
    [-34, 2, 38].map((x) => oval(x, -9, 19, 11, a.base) + line(`M${x - 5} -10v6M${x + 5} -10v6`, a.deep, 3)).join('') +
    at(
      -4,
      -84 + low,
      curls +
        path('M-9 -44Q-8 -74 4 -84Q14 -70 11 -44Z', yellow.base) +
        path('M2 -46Q8 -64 4 -84Q14 -70 11 -44Z', yellow.dark) +
        round((c) => path('M-56 -4C-56 -40 -30 -52 0 -52C30 -52 56 -40 56 -4C56 34 32 44 0 44C-32 44 -56 34 -56 -4Z', c), a) +
        both(24, dot(0, -12, 17, '#ffffff') + path('M-20 -24Q-4 -38 16 -28L14 -20Q-2 -26 -18 -16Z', b.base)) +
        (mood === 'asleep'
          ? both(24, dot(0, -12, 17, a.dark) + line('M-11 -10q11 9 22 0', ink.deep, 5))
          : both(
              24,
              dot(mood === 'startled' ? 0 : 3, -11, mood === 'startled' ? 5 : 10, ink.deep) +
                (mood === 'startled' ? '' : dot(0, -15, 3.4, '#ffffff')),
            )) +
        oval(0, 6, 15, 10, yellow.base) +
        oval(-5, 8, 3, 3, yellow.deep) +
        oval(5, 8, 3, 3, yellow.deep) +
        at(0, 21, maw(mood, 26)) +
        cheeks(42, 12, 8),
    ) +
    (mood === 'asleep' ? snore(70, -134) : '') +
    (mood === 'startled' ? at(-4, -84, alarm(0, 92)) : '')
  );
};

/**
 * Front of the chest; y is its upper edge and h its height, so -58 and 56 end it at -2, just above
 * the floor. The light stripe is on the outer side of each band because the right one is mirrored.
 */
const plank = ({ a, b }: Brush, y: number, h: number): Svg =>
  box(-62, y, 124, h, a.base, 8) + box(-62, y, 124, 9, a.light, 5) + both(44, box(-8, y, 16, h, b.dark) + box(-8, y, 6, h, b.base));

/** A chest that bites. Closed, it is just a chest. */
const snapBox = (q: Brush, gap: number): Svg => {
  const { a, b } = q;
  // Drawn with its lower rim around y = 0, so placing it at -58 - gap is all it takes to lift it:
  // -58 closed, -82 peeping, -112 open.
  const lid =
    path('M-66 0V-14Q-66 -46 -34 -46H34Q66 -46 66 -14V0Z', a.dark) +
    path('M-62 -2V-14Q-62 -42 -34 -42H32Q58 -42 60 -14V-2Z', a.base) +
    both(44, path('M-8 0V-44Q2 -46 8 -46V0Z', b.dark)) +
    box(-66, -8, 132, 9, b.base, 3);
  // A triangle 18 wide around x with its root on y = 0, pointing up from the chest or down from
  // the lid.
  const tooth = (x: number, up: boolean): Svg => path(up ? `M${x - 9} 0l9 -17 9 17Z` : `M${x - 9} 0l9 17 9 -17Z`, '#ffffff');
  // A gap of 0 leaves out everything inside, and 30 divides peeping from wide open. The dark
  // inside reaches 4 past the rim of the lid, as with -86 against -82, so no background shows
  // between. Open, the lower teeth leave out the middle, the lid gains teeth and a tilt, and the
  // lock plate goes.
  return (
    shadow(140) +
    (gap
      ? path(`M-58 -56L-60 ${-62 - gap}H60L58 -56Z`, '#4a1438') +
        (gap > 30
          ? both(24, dot(0, -66 - gap * 0.62, 12, yellow.light) + dot(2, -65 - gap * 0.62, 5, ink.deep))
          : both(24, oval(0, -72, 10, 7, yellow.light) + dot(1, -72, 3.6, ink.deep)))
      : '') +
    (gap > 30
      ? path('M-22 -64Q-6 -78 12 -70Q40 -58 34 -26Q30 -8 14 -12Q4 -18 8 -34Q4 -52 -22 -50Z', red.light) + line('M4 -60Q24 -48 20 -22', red.dark, 4)
      : '') +
    plank(q, -58, 56) +
    (gap ? at(0, -56, times(gap > 30 ? 2 : 5, (i) => tooth(gap > 30 ? -48 + i * 20 : -44 + i * 22, true)) + (gap > 30 ? tooth(50, true) : '')) : '') +
    at(0, -58 - gap, lid + (gap > 30 ? times(5, (i) => tooth(-44 + i * 22, false)) : ''), 1, gap > 30 ? -5 : 0) +
    (gap > 30 ? '' : box(-14, -66, 28, 30, b.base, 6) + dot(0, -54, 5, ink.deep) + box(-2.4, -54, 4.8, 12, ink.deep, 2))
  );
};

/** Looks over an edge: a bed, a well, a window sill. Its foot line is that edge. */
const lurker = ({ a, b }: Brush, mood: Mood): Svg => {
  // Asleep means no head at all, which leaves just the claws on the edge.
  const head =
    mood === 'asleep'
      ? ''
      : path('M-60 0C-62 -50 -40 -88 0 -88C40 -88 62 -50 60 0Z', a.deep) + path('M-16 -82q4 -22 16 -26q0 12 8 18q8 -8 14 -6q-4 10 0 18Z', a.deep);
  // Three fingers from y = -12 to 13, so they reach over the edge at 0.
  const claw = both(
    66,
    times(3, (i) => box(-15 + i * 12, -12, 11, 25, a.dark, 5.5) + dot(-9.5 + i * 12, 8, 3.4, b.light)),
  );
  const glow = (x: number): Svg =>
    oval(x, -46, 15, mood === 'startled' ? 18 : 13, b.base) + oval(x, -46, mood === 'startled' ? 4 : 6, mood === 'startled' ? 5 : 10, ink.deep);
  // The clip ends at y = 0 and holds head and eyes above the edge. The claws are added outside it,
  // or their lower halves would be cut off.
  return (
    clip(
      box(-110, -140, 220, 140, '#fff'),
      head +
        (mood === 'asleep'
          ? ''
          : glow(-23) + glow(23) + (mood === 'cross' ? path('M-42 -66L-4 -50V-60L-36 -74ZM42 -66L4 -50V-60L36 -74Z', a.deep) : '')),
    ) + claw
  );
};

/** Reaches in from the edge of the picture; its wrist is at (0, 0). */
const spookHand = ({ a }: Brush, grip: number): Svg =>
  path('M-30 6Q-24 -34 -34 -62Q0 -84 36 -62Q24 -34 30 6L18 0 8 10 -4 0 -16 10Z', a.dark) +
  path('M-27 2Q-21 -34 -31 -62Q0 -80 30 -62Q18 -34 23 2L16 -4 8 6 -4 -4 -16 6Z', a.base) +
  (grip
    ? line('M28 -50Q52 -56 44 -78', a.dark, 18) +
      [22, 0, -22]
        .map((x) => box(x - 12, -98, 24, 50, a.dark, 12) + box(x - 12, -98, 21, 46, a.base, 11) + line(`M${x - 5} -88h8`, a.light, 4))
        .join('')
    : [-1, 0, 1].map((i) => line(`M${i * 20} -66L${i * 34} ${-118 + Math.abs(i) * 10}`, a.base, 18)).join('') + line('M30 -50L64 -74', a.dark, 17)) +
  (grip ? '' : oval(-2, -58, 25, 15, a.base));

/**
 * The first four pass through looks and so answer to the same names. The others list their own,
 * since a gap, a grip or a hidden head does not fit those four.
 */
export const MONSTERS = {
  fluff: piece({ w: 150, h: 140, stand: 'floor', tones: ['violet', 'pink'], looks: looks(fluff) }),
  slime: piece({ w: 150, h: 130, stand: 'floor', tones: ['pink', 'violet'], looks: looks(slime) }),
  grumbler: piece({ w: 240, h: 250, stand: 'floor', tones: ['coral', 'cream'], looks: looks(grumbler) }),
  nian: piece({ w: 200, h: 180, stand: 'floor', tones: ['red', 'orange'], looks: looks(nian) }),
  snapBox: piece({
    w: 140,
    h: 110,
    stand: 'floor',
    tones: ['wood', 'yellow'],
    looks: { closed: (q) => snapBox(q, 0), peeps: (q) => snapBox(q, 24), open: (q) => snapBox(q, 54) },
  }),
  lurker: piece({
    w: 180,
    h: 110,
    stand: 'floor',
    tones: ['ink', 'yellow'],
    looks: {
      peeps: (q) => lurker(q, 'calm'),
      glares: (q) => lurker(q, 'cross'),
      startled: (q) => lurker(q, 'startled'),
      // Borrows 'asleep' because that is the mood for which lurker leaves out head and eyes.
      claws: (q) => lurker(q, 'asleep'),
    },
  }),
  spookHand: piece({
    w: 130,
    h: 130,
    stand: 'floor',
    tones: ['mint', 'white'],
    looks: { open: (q) => spookHand(q, 0), grabs: (q) => spookHand(q, 1) },
  }),
} as const;
