import { type HeldName, held, type Look, type OutfitName, type Puppet, puppet, type Side, type View } from 'art/figure';
import { type Actor, inCostume, TROUPE } from 'art/troupe';

/** What is in the hands: a single thing in the right hand of the picture, or one for each; `both` is carried before the chest. */
export type Hands = HeldName | Partial<Record<Side | 'both', HeldName>> | null;

interface Casting {
  readonly who: Actor | Look;
  readonly costume: OutfitName | null;
  readonly look: Partial<Look>;
  readonly hold: Hands;
}

export const inHands = (hold: Hands): Partial<Record<Side | 'both', HeldName>> => (typeof hold === 'string' ? { R: hold } : (hold ?? {}));

const clothed = ({ who, costume, look }: Casting): Look => {
  if (typeof who !== 'string') return { ...who, ...(costume && { outfit: costume }), ...look };
  return costume ? inCostume(who, costume, look) : { ...TROUPE[who], ...look };
};

export const dressed = (casting: Casting): Look => {
  const look = clothed(casting);
  const hands = Object.entries(inHands(casting.hold)).map(([hand, name]) => [hand, held(name)]);
  return hands.length ? { ...look, hold: { ...look.hold, ...Object.fromEntries(hands) } } : look;
};

const known = new Map<string, Puppet>();

/** Making a puppet takes a thousand times longer than moving it, and many change their clothes back and forth. */
export const puppetOf = (look: Look, view: View): Puppet => {
  const key = JSON.stringify([look, view]);
  const made = known.get(key) ?? puppet(look, view);
  known.set(key, made);
  return made;
};
