/** How any four-legged animal sits, runs, sleeps and jumps up; what makes it a cat or a bear comes with its kind. */
import { mix, type Ramp, type Tone } from '../palette';
import { at, dot, flip, line, oval, path, type Svg, shadow } from '../svg';
import { alarm, cheeks, eyes, type Mood, snore } from './tale-faces';
import { round } from './tale-parts';

/**
 * The records MOOD and POSES are keyed by this type, so a new pose does not compile until both
 * have an entry for it.
 */
export type Pose = 'sits' | 'runs' | 'sleeps' | 'startled';
export interface Coat {
  readonly a: Ramp;
  readonly b: Ramp;
}
type Part = (coat: Coat, pose: Pose) => Svg;

/** What makes a kind; everything else is shared. */
export interface Kind {
  /**
   * Names of the ramps for a and b of the coat, in that order.
   */
  readonly tones: readonly [Tone, Tone];
  /** Half width and half height of the head. */
  readonly head: readonly [number, number];
  /** Drawn around the middle of the head, for its right side; the left one is the mirror. */
  readonly ear: Part;
  /** Over the head, under the eyes: muzzle, stripes, a patch. */
  readonly snout: (coat: Coat, mood: Mood) => Svg;
  /** From its root at (0, 0) to the left and up. */
  readonly tail: Part;
  /** Colour of feet. */
  readonly feet?: (coat: Coat) => string;
  /** Thickness of a leg. */
  readonly leg?: number;
  /**
   * Falls back to b.light. The sleeping pose never asks for it, since that body shows no belly.
   */
  readonly belly?: (coat: Coat) => string;
  /** Over the body: wool, stripes, a patch. */
  readonly fleece?: Part;
  /**
   * The poses and headOf take no notice of this; whoever places the finished animal has to apply
   * it.
   */
  readonly size?: number;
}

/**
 * Ears, tail and fleece are chosen by pose, but the face only knows moods, and this is where one
 * becomes the other.
 */
const MOOD: Record<Pose, Mood> = { sits: 'calm', runs: 'glad', sleeps: 'asleep', startled: 'startled' };

/**
 * Takes the size first and returns a function of the fill, which is the form round is given for
 * bodies too. The widest place lies a little below the middle, at 0.16 of the half height.
 */
const skull =
  ([w, h]: readonly [number, number]) =>
  (fill: string): Svg =>
    path(
      `M0 ${-h}C${w * 0.7} ${-h} ${w} ${-h * 0.45} ${w} ${h * 0.16}C${w} ${h * 0.78} ${w * 0.6} ${h} 0 ${h}C${-w * 0.6} ${h} ${-w} ${h * 0.78} ${-w} ${h * 0.16}C${-w} ${-h * 0.45} ${-w * 0.7} ${-h} 0 ${-h}Z`,
      fill,
    );

/** Around its middle. */
export const headOf = (kind: Kind, coat: Coat, pose: Pose): Svg => {
  const [w, h] = kind.head;
  const ear = kind.ear(coat, pose);
  const mood = MOOD[pose];
  // The skull has to cover the roots of the ears, and the eyes have to lie on any patch or wool
  // the snout brings. Eyes and cheeks are placed by the size of the head: a half width of 45 puts
  // the eyes 20.7 from the middle.
  return ear + flip(ear) + round(skull(kind.head), coat.a) + kind.snout(coat, mood) + eyes(mood, w * 0.46, -h * 0.04, 8) + cheeks(w * 0.7, h * 0.42);
};

/**
 * The place of the foot is passed separately and not read from the path, so whoever moves the end
 * of a leg must move its foot as well. The foot grows with the leg: a width of 16 gives an oval of
 * about 10.6 by 6.7.
 */
const limb = (d: string, w: number, colour: string, foot: string, [x, y]: readonly [number, number]): Svg =>
  line(d, colour, w) + oval(x + 2, y - w * 0.3, w * 0.66, w * 0.42, foot);

export const POSES: Record<Pose, (kind: Kind, coat: Coat) => Svg> = {
  sits: (kind, coat) => {
    const { a, b } = coat;
    const foot = kind.feet?.(coat) ?? a.light;
    const leg = kind.leg ?? 16;
    // The tail goes behind the body, and the front legs come after the fleece so that wool cannot
    // hide them. The two legs are mixed to different depths, which keeps them apart although they
    // stand close together.
    return (
      shadow(104) +
      at(-30, -14, kind.tail(coat, 'sits')) +
      round((c) => path('M-40 -4C-54 -34 -34 -84 0 -84C34 -84 54 -34 40 -4Q0 4 -40 -4Z', c), a) +
      oval(0, -40, 19, 28, kind.belly?.(coat) ?? b.light) +
      (kind.fleece?.(coat, 'sits') ?? '') +
      [-1, 1]
        .map(
          (s) =>
            oval(s * 31, -7, 17, 9, foot) +
            line(`M${s * 11} -38V-9`, s < 0 ? mix(a.base, a.dark, 0.16) : mix(a.base, a.dark, 0.6), leg) +
            oval(s * 11, -7, leg * 0.66, 8, foot),
        )
        .join('') +
      at(0, -98, headOf(kind, coat, 'sits'))
    );
  },
  runs: (kind, coat) => {
    const { a, b } = coat;
    const foot = kind.feet?.(coat) ?? a.light;
    const leg = kind.leg ?? 16;
    // The far legs come before the body and are dark down to the feet; the near ones come after
    // the fleece in the base tone with the real foot colour. That order alone tells the two sides
    // apart.
    return (
      shadow(140, 2) +
      at(
        -12,
        0,
        at(-56, -58, kind.tail(coat, 'runs')) +
          limb('M24 -40Q46 -34 58 -22', leg, a.dark, a.dark, [62, -16]) +
          limb('M-36 -40Q-46 -22 -66 -20', leg, a.dark, a.dark, [-72, -14]) +
          round((c) => path('M-62 -52C-62 -78 -30 -74 0 -76C34 -78 50 -66 48 -46C46 -28 16 -30 -12 -28C-44 -24 -62 -30 -62 -52Z', c), a) +
          path('M40 -38Q10 -26 -30 -27Q-4 -40 40 -38Z', kind.belly?.(coat) ?? b.light) +
          (kind.fleece?.(coat, 'runs') ?? '') +
          limb('M28 -42Q34 -22 48 -12', leg, a.base, foot, [50, -5]) +
          limb('M-40 -44Q-34 -22 -50 -12', leg, a.base, foot, [-52, -5]) +
          at(46, -82, headOf(kind, coat, 'runs'), 1, 6),
        0.9,
      )
    );
  },
  sleeps: (kind, coat) => {
    const { a } = coat;
    const foot = kind.feet?.(coat) ?? a.light;
    // Here the tail is painted after body and head, so a long one lies in front of the sleeper. A
    // kind without fleece gets a single line for its haunch instead. An empty string from fleece
    // would count as an answer and drop that line.
    return (
      shadow(150) +
      round((c) => path('M-70 -4C-86 -44 -40 -72 2 -70C52 -68 78 -36 70 -4Q0 6 -70 -4Z', c), a) +
      (kind.fleece?.(coat, 'sleeps') ?? line('M-26 -14Q-22 -44 -54 -44', a.dark, 4)) +
      oval(50, -7, 15, 8, foot) +
      at(26, -36, headOf(kind, coat, 'sleeps'), 1, 5) +
      at(-60, -10, kind.tail(coat, 'sleeps')) +
      snore(64, -98)
    );
  },
  startled: (kind, coat) => {
    const { a, b } = coat;
    const foot = kind.feet?.(coat) ?? a.light;
    const leg = kind.leg ?? 16;
    // The shadow stays on the ground while the figure is lifted by 14 and shrunk to 0.86, so the
    // soles end about 7 above the floor. The alarm sits in the group of the head and moves with
    // it.
    return (
      shadow(70) +
      at(
        0,
        -14,
        at(-24, -30, kind.tail(coat, 'startled')) +
          [-1, 1].map((s) => line(`M${s * 20} -20L${s * 32} -2`, a.dark, leg) + oval(s * 34, 0, leg * 0.66, 8, foot)).join('') +
          round((c) => path('M-32 -14C-44 -40 -30 -80 0 -80C30 -80 44 -40 32 -14Q0 0 -32 -14Z', c), a) +
          oval(0, -38, 17, 24, kind.belly?.(coat) ?? b.light) +
          (kind.fleece?.(coat, 'startled') ?? '') +
          [-1, 1].map((s) => line(`M${s * 26} -54L${s * 52} -62`, s < 0 ? a.base : a.dark, leg) + dot(s * 54, -63, leg * 0.6, foot)).join('') +
          at(0, -98, headOf(kind, coat, 'startled') + alarm(0)),
        0.86,
      )
    );
  },
};
