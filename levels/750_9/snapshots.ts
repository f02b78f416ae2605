/** The finished photos, small enough for a washing line. */
import { pictureNamed } from 'art';
import { TONES } from 'art/palette';
import { person } from 'art/people';
import { at, box, clip, type Svg } from 'art/svg';
import { rounded } from 'art/volume';
import { blinking, dressedFor } from './family';

const { sky, orange, red, violet, ink, white } = TONES;
const [W, H] = [220, 200];
/**
 * Painted in this order, so the children come in front. The keys must be those of FAMILY, or the
 * mood falls back to asleep.
 */
const PLACES = { father: [-50, 0], granny: [52, 8], role: [0, -4], girl: [-84, 34], boy: [84, 34] } as const;

const draw = (photo: number, back: string): Svg => {
  const moods = Object.fromEntries(blinking(photo));
  const people = Object.entries(PLACES).map(([who, [x, y]]) => {
    const look = dressedFor(photo, who === 'role' ? 'mother' : (who as 'father'));
    // The father's feet land at y 188, but the inner box ends at 10 + 160 = 170, so the clip cuts
    // him off above them.
    return at(x, y + 188, person(look, { mood: moods[who] ?? 'asleep', grounded: false }), 0.42);
  });
  const inside = box(-W / 2 + 10, 10, W - 20, H - 40, back, 3);
  return box(-W / 2, 0, W, H, white.light, 6) + inside + clip(inside, people.join(''));
};
/**
 * Six backgrounds for photos 0 to 5; i also picks the clothes and moods.
 */
export const snapshots = [sky.base, sky.light, orange.light, red.base, violet.dark, ink.base].map((back, i) =>
  pictureNamed(`lv750_9 snapshot ${i}`, () => rounded(draw(i, back)), { x: -W / 2 - 1, y: -1, w: W + 2, h: H + 2 }),
);
