/** Four of them stand in every photo, in what all five wear there. */
import type { Look, MoodName, OutfitName } from 'art/figure';
import { type Actor, inCostume, TROUPE } from 'art/troupe';

interface Dress {
  costume: OutfitName;
  look?: Partial<Look>;
}

/** By the number of the photo. */
export const DRESSES: readonly Dress[] = [
  { costume: 'seaside', look: { extras: ['swimRing'] } },
  { costume: 'coat' },
  { costume: 'farmer' },
  { costume: 'official' },
  { costume: 'hero', look: { extras: ['mask'] } },
  { costume: 'ghost', look: { hair: 'hood', hairColour: '#ffffff' } },
  { costume: 'pyjamas' },
];

/** Whoever wears glasses keeps them on. */
export const lookIn = (photo: number, who: Actor): Partial<Look> => {
  const { look = {} } = DRESSES[photo] ?? {};
  const { extras: own = [] }: Look = TROUPE[who];
  return { ...look, extras: [...own, ...(look.extras ?? [])] };
};
export const costumeIn = (photo: number): OutfitName => DRESSES[photo]?.costume ?? 'pyjamas';
export const dressedFor = (photo: number, who: Actor): Look => inCostume(who, costumeIn(photo), lookIn(photo, who));

export const FAMILY = ['father', 'role', 'granny', 'girl', 'boy'] as const;
/** Whatever the photo, nobody has an eye open. */
const SHUT = ['asleep', 'laughing', 'cheeky', 'laughing', 'asleep'] as const;
export const blinking = (photo: number): readonly (readonly [who: (typeof FAMILY)[number], mood: MoodName])[] =>
  FAMILY.map((who, i) => [who, SHUT[(i + photo * 2) % SHUT.length] ?? 'asleep']);
