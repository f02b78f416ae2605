/*
 * Turns a pitch curve and a word of mouth shapes into a layer that `mix` can play. The poses are
 * set once, when the layer is built; `make` later has `utter` voice them at the given rate and
 * lays the swell and decay over the result.
 */
import { type Layer, type Shape, shaped } from '../core/blocks';
import { along, type Curve } from '../core/signal';
import { type Mouth, mouths } from '../voice/syllables';
import { type Pose, type Throat, utter } from '../voice/throat';

/** A cry of a toon or an animal. `mouth` is a word of vowels from `syllables.ts`, through which the mouth glides. */
export function cry(options: Shape & { pitch: Curve; mouth: string; air?: number } & Partial<Throat>): Layer {
  const { at = 0, seconds, pitch, mouth, air = 0, small = 1.2, airy = 0.15, rough = 0, soft = 4500, vibrato = [5, 0.1] } = options;
  const path = [...mouth].map((letter): Mouth => mouths[letter as keyof typeof mouths]);
  const count = 24;
  const poses = Array.from({ length: count + 1 }, (_, i): Pose => {
    const x = i / count;
    // A word of one letter goes in as a plain number, because `along` needs two points to glide
    // between.
    const part = (index: 0 | 1 | 2): number => along(path.length > 1 ? path.map((one) => one[index]) : path[0]![index], x);
    return {
      time: x * seconds,
      pitch: along(pitch, x),
      f1: part(0),
      f2: part(1),
      f3: part(2),
      cords: 1,
      breath: air,
      hiss: 0,
      hissAt: 4000,
    };
  });
  return {
    at,
    // The caller's options come last, so their attack and decay win over these.
    make: (rate, random) => shaped({ attack: 0.02, decay: 1, ...options }, utter(poses, { small, airy, rough, soft, vibrato }, rate, random), rate),
  };
}
