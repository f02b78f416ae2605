/** All that scenes and levels can name. */
import './props';

import { type Look, MOODS, MOVES, type Move, OUTFITS, POSES } from 'art/figure';
import { BEARDS, EXTRAS } from 'art/figure/extras';
import { GEAR } from 'art/figure/gear';
import { HAIR_STYLES } from 'art/figure/hair';
import { HATS } from 'art/figure/hats';
import { SHOES } from 'art/figure/limbs';
import { BACKS } from 'art/icons/backs';
import { LIGHTS } from 'art/light';
import { CLOTH, TONES } from 'art/palette';
import type { PieceDef, Stand } from 'art/piece';
import { FLOOR_ART } from 'art/places/floors';
import { HOUSES } from 'art/places/house-plans';
import { LANDS } from 'art/places/lands';
import { SIDES } from 'art/places/roadsides';
import { WALL_ART } from 'art/places/walls';
import { TABLES } from 'art/things';
import { TROUPE } from 'art/troupe';
import type { Timeline } from 'engine/clips/clip';
import { USUAL_CLIPS } from 'engine/clips/usual';
import type { Sound, Sounds } from 'sound';
import { effects } from 'sound/effect/effect';
import { sharedSounds } from 'sound/shared';
import { tunes } from 'sound/tune/tune';
import { speakers } from 'sound/voice/speakers';
import { propNames } from './props';

/** Names of one kind, each with what one must know to use it. */
export interface Kind {
  /** In the plural. */
  readonly kind: string;
  /** How it is written. */
  readonly use: string;
  /**
   * The key is the name as it is written in a scene or level, the value what is said of it, or an
   * empty text if there is nothing to say. The search looks through both, so a word put into a
   * description also makes its name findable.
   */
  readonly names: Readonly<Record<string, string>>;
}

/**
 * Tells where the origin of a thing lies. The type asks for a text for each Stand, so a new one
 * does not compile until it is described here. These words can be searched too: "hangs" finds the
 * things whose stand is ceiling.
 */
const ORIGINS: Readonly<Record<Stand, string>> = {
  floor: 'stands',
  door: 'stands in a wall',
  wall: 'centred',
  ceiling: 'hangs',
  flat: 'lies flat, centred',
};

/**
 * A thing of 120 by 80 that hangs and has two looks reads: 120×80, hangs, its tones joined by
 * "and", then both looks. The search relies on this text to find a thing by its tone or look.
 */
const aboutThing = ({ w, h, stand, tones, looks }: PieceDef): string => {
  // Looks are told only where there is a choice. A sole look stays out of the text, so its name
  // finds nothing, yet sightsOf still makes a picture of it.
  const names = Object.keys(looks);
  return `${w}×${h}, ${ORIGINS[stand]}, ${tones.join(' and ')}${names.length > 1 ? `, looks: ${names.join(' ')}` : ''}`;
};
/**
 * A period of 0.8 with a speed gives "0.8 s, walks"; a speed of zero, or none, leaves out the
 * walking.
 */
const aboutMove = ({ period, speed }: Move): string => `${period} s${speed ? ', walks' : ''}`;
/**
 * A clip that loops has no end worth telling, so its seconds are not shown.
 */
const aboutClip = ({ loops, seconds }: Timeline): string => (loops ? 'goes on and on' : `${seconds} s`);
/**
 * Joins the bare values in the order in which the sound's fields were written; the names of the
 * fields are not shown.
 */
const aboutSound = (sound: Sound): string => Object.values(sound).join(' × ');

/** Tells about each entry of a table. */
const told = <T>(table: Readonly<Record<string, T>>, about: (one: T) => string = () => ''): Record<string, string> =>
  Object.fromEntries(Object.entries(table).map(([name, one]) => [name, about(one)]));

/**
 * All tables in one, for the catalogue and for sightsOf, which looks up looks by name alone. If
 * two tables share a name, the later one wins and the earlier thing cannot be found.
 */
const things: Readonly<Record<string, PieceDef>> = Object.assign({}, ...Object.values(TABLES));
const shared: Sounds = sharedSounds;

/**
 * The order here is the order in which results are printed. A kind must be in lower case, as
 * search() lowers the words but not the kinds. If its use starts with an angle bracket, sightsOf
 * makes pictures of it, and SHOWN in found.scene.tsx needs an entry under the same kind. A plural
 * in s lets the singular find the whole kind: "hat" brings all hats.
 */
export const catalogue: readonly Kind[] = [
  { kind: 'things', use: '<Thing of="NAME" look="LOOK" />', names: told(things, aboutThing) },
  { kind: 'props', use: '<Prop of="NAME" size={80} />, on its foot, or isCentred', names: Object.fromEntries(propNames.map((name) => [name, ''])) },
  { kind: 'actors', use: '<Figure who="NAME" />', names: told(TROUPE, ({ age, outfit }: Look) => `${age}, in ${outfit}`) },
  { kind: 'moods', use: '<Figure mood="NAME" />', names: told(MOODS) },
  { kind: 'poses', use: '<Figure pose="NAME" />', names: told(POSES) },
  { kind: 'moves', use: '<Figure move="NAME" />', names: told(MOVES, aboutMove) },
  { kind: 'outfits', use: '<Figure costume="NAME" />', names: told(OUTFITS) },
  { kind: 'hats', use: "<Figure look={{ hat: 'NAME' }} />", names: told(HATS) },
  { kind: 'hair', use: "<Figure look={{ hair: 'NAME' }} />", names: told(HAIR_STYLES) },
  { kind: 'beards', use: "<Figure look={{ beard: 'NAME' }} />", names: told(BEARDS) },
  { kind: 'extras', use: "<Figure look={{ extras: ['NAME'] }} />", names: told(EXTRAS) },
  { kind: 'gear', use: "<Figure look={{ extras: ['NAME'] }} />", names: told(GEAR) },
  { kind: 'shoes', use: "<Figure look={{ shoes: 'NAME' }} />", names: told(SHOES) },
  { kind: 'clips', use: "{ who: 'dog', clip: 'NAME' }", names: told(USUAL_CLIPS, aboutClip) },
  { kind: 'sounds', use: "{ sound: 'NAME' }, in every level", names: told(shared, aboutSound) },
  { kind: 'effects', use: "{ effect: 'NAME' } in sounds.ts", names: told(effects) },
  { kind: 'tunes', use: "{ tune: 'NAME' } in sounds.ts", names: told(tunes) },
  { kind: 'voices', use: "{ by: 'NAME', text: '…' } in lines.ts", names: told(speakers) },
  { kind: 'walls', use: '<Room wall="NAME" />', names: told(WALL_ART) },
  { kind: 'floors', use: '<Room floor="NAME" />', names: told(FLOOR_ART) },
  { kind: 'lands', use: '<Nature land="NAME" />', names: told(LANDS) },
  { kind: 'roadsides', use: '<Road side="NAME" />', names: told(SIDES) },
  { kind: 'houses', use: "<Street houses={['NAME']} />", names: told(HOUSES) },
  { kind: 'lights', use: '<Room light="NAME" />, and every other place', names: told(LIGHTS) },
  { kind: 'tones', use: '<Thing tone="NAME" />', names: told(TONES) },
  { kind: 'cloths', use: "<Figure look={{ dyes: { main: 'NAME' } }} />", names: told(CLOTH) },
  { kind: 'grounds', use: "{ back: 'NAME' } in icon.ts", names: told(BACKS) },
];

/** A picture of a name: things have one for each look. */
export interface Sight {
  /**
   * The kind as the catalogue spells it; found.scene.tsx picks the way to draw by it.
   */
  readonly kind: string;
  readonly name: string;
  /**
   * Set for things only: one with three looks gives three sights that share a name.
   */
  readonly look?: string;
}
/** As many as one can tell apart at once. */
export const SHEET = 42;

/** Only what is written as markup can be seen. */
export const sightsOf = (found: readonly Kind[]): readonly Sight[] =>
  found
    .filter(({ use }) => use.startsWith('<'))
    .flatMap(({ kind, names }) =>
      Object.keys(names).flatMap((name): Sight[] =>
        kind === 'things' ? Object.keys(things[name]?.looks ?? {}).map((look) => ({ kind, name, look })) : [{ kind, name }],
      ),
    );
