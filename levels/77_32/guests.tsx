/** Everybody at the table, from left to right. Who was asked wears a silk flower. */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { extra } from 'art/crowd';
import { type Look, neckHeight, puppet } from 'art/figure';
import { type Actor, inCostume, TROUPE } from 'art/troupe';
import { ClipPlayer, clip, type Markup, type Picture, Sprite } from 'engine';
import { SpotCom } from 'kits/find/entities';
import * as art from './drawings';

/**
 * Sixteen seats of 135 make 2160, the width of the panorama in scene.tsx. Seat n has its middle at
 * (n + 0.5) * 135, so seat 0 is at 67.5 and seat 15 at 2092.5.
 */
const GAP = 135;
const SIZE = 0.84;
/** Where all collars are: so their flowers hang side by side, whoever wears them. */
const LINE = 44;
/** The cloth hides them. */
const FEET = -104;

/**
 * Ends at angle 0 and scale 1, so nothing stays crooked. Silk flowers and false ones on a chest
 * both carry it, so having it tells nobody apart.
 */
const twitches = clip({ angle: { 0.2: 16, 0.4: -16, 0.6: 16, 0.8: 0 }, scale: { 0.3: 1.25, 0.8: 1 } }, { onTop: true });
type Cast = Partial<Pick<Figure, 'mood' | 'pose' | 'move' | 'hold'>>;
/**
 * `who` is an actor's name or a complete look. Seats count from 0 at the left and must differ, or
 * two guests stand in one spot; 2 and 4 belong to the goose and the dog, who are not in the lists.
 */
interface Guest extends Cast {
  who: Actor | Look;
  seat: number;
}
/**
 * Names are looked up in the troupe first, so that both kinds of `who` can be measured in the same
 * way.
 */
const bodyOf = ({ who }: Guest) => puppet(typeof who === 'string' ? TROUPE[who] : who).body;
/**
 * Moves the feet down until the collar is at LINE. A neck height of 160 comes to 168 on screen, so
 * the feet go to 44 - 168 = -124. For one of 120 the sum would be -82, so FEET wins with -104: the
 * collar then hangs lower, but no feet rise above the cloth.
 */
const placeOf = (guest: Guest) => ({ x: (guest.seat + 0.5) * GAP, y: Math.min(FEET, LINE - neckHeight(bodyOf(guest)) * 1.25 * SIZE), scale: SIZE });
/** So far above the belt. */
const chestOf = (guest: Guest): number => bodyOf(guest).torso * 1.25 - 44;
interface Pinned {
  name: string;
  picture: Picture;
  x?: number;
  y?: number;
  active?: boolean;
}
/**
 * The defaults are for a flower in its usual place and visible from the start; a `last` is passed
 * in as inactive, to be popped in later.
 */
const OnChest = ({ name, picture, x = 14, y = 0, active = true }: Pinned) => (
  <Sprite name={name} picture={picture} x={x} y={y} active={active}>
    <Worn on="chest" />
    <ClipPlayer clips={{ twitches }} />
  </Sprite>
);

/** Has pinned on something red, and eats quickly. `last` is what becomes of it. */
const SPONGERS: Readonly<Record<string, Guest & { flower: Picture; last?: Omit<Pinned, 'name'> }>> = {
  crab_1: { who: 'neighbour', seat: 9, mood: 'cheeky', pose: 'hips', flower: art.crab },
  melon_2: { who: 'boy', seat: 6, mood: 'happy', flower: art.melon, last: { picture: art.rind } },
  lamp_3: { who: 'guard', seat: 11, mood: 'smug', flower: art.lamp },
  star_4: { who: 'boss', seat: 3, mood: 'smug', flower: art.sale, last: { picture: art.sold } },
  tomato_5: { who: 'charmer', seat: 13, mood: 'winking', flower: art.tomato },
  ink_6: { who: 'teacher', seat: 0, mood: 'smug', flower: art.drawn, last: { picture: art.grade, y: -52 } },
  toadstool_7: { who: 'zombie', seat: 15, mood: 'happy', flower: art.toadstool, last: { picture: art.toadstool, x: -40 } },
};
/**
 * Guests who were asked. The keys become the names of the nodes, and those that also stand in the
 * controller's `asides` answer a tap; mother and father have no entry there.
 */
const GUESTS: Readonly<Record<string, Guest>> = {
  uncle: { seat: 1, who: extra(12, { sex: 'm', age: 'old', hair: 'crew' }), mood: 'asleep', pose: 'bow' },
  mother: { seat: 5, who: 'mother', mood: 'happy' },
  grandpa: { seat: 7, who: inCostume('grandpa', 'groom'), hold: 'notebook', mood: 'puzzled' },
  granny: { seat: 8, who: inCostume('granny', 'wedding'), mood: 'love' },
  father: { seat: 10, who: 'father', mood: 'laughing' },
  aunt: { seat: 12, who: extra(23, { sex: 'f', age: 'adult', hair: 'lowBun' }), mood: 'smug' },
  greedy: { seat: 14, who: extra(31, { sex: 'm', age: 'adult' }), mood: 'shy' },
};

export const Table = (): Markup => [
  Object.entries(GUESTS).map(([name, guest]) => {
    // The seat is taken out because the figure gets a position instead, through placeOf. Only
    // greedy wears two more flowers, more0 and more1, the names by which the controller pops them
    // out and in.
    const { seat, ...cast } = guest;
    return (
      <Figure name={name} {...cast} {...placeOf(guest)} shadow={false}>
        <OnChest name="flower" picture={art.rosette} />
        {name === 'greedy' && [-40, -14].map((x, i) => <OnChest name={`more${i}`} picture={art.rosette} x={x} y={chestOf(guest) - 14 - i * 30} />)}
      </Figure>
    );
  }),
  <Prop name="goose" of="goose" size={190} x={2.5 * GAP} y={-90}>
    <Sprite picture={art.rosette} x={8} y={84} scale={0.9} />
  </Prop>,
  Object.entries(SPONGERS).map(([name, guest]) => {
    // `y` is set after `last` is spread, so a y in `last` counts from the chest: the grade with
    // -52 hangs 52 below it, and a missing y counts as 0. An x in `last` replaces the usual 14.
    const { seat, flower, last, ...cast } = guest;
    return (
      <Figure name={name} {...cast} {...placeOf(guest)} shadow={false}>
        <SpotCom />
        <OnChest name="trace" picture={flower} y={chestOf(guest)} />
        {last && <OnChest name="last" active={false} {...last} y={chestOf(guest) + (last.y ?? 0)} />}
        <Sprite name="mark" picture={art.sponger} y={112} scale={0.9} active={false}>
          <Worn on="face" />
        </Sprite>
      </Figure>
    );
  }),
  <Thing name="yoyo_8" of="dog" look="sits" x={4.5 * GAP} y={-84} scale={1.25}>
    <SpotCom />
    <Sprite name="trace" picture={art.yoyo} x={0} y={38}>
      <ClipPlayer clips={{ twitches }} />
    </Sprite>
    <Sprite name="mark" picture={art.sponger} y={134} scale={0.66} active={false} />
  </Thing>,
];
