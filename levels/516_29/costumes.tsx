/*
 * Supplies what the four characters wear, as sprites pinned to parts of the body, and the looks
 * that change the figures themselves. The components put clothes into the tree before they are
 * needed, mostly inactive, so dressing somebody means switching on a name. With shown they appear
 * dressed from the start.
 */
import { Thing, Worn } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import * as art from './drawings';

/**
 * Completes the names of the limbs: foreL and armL, then foreR and armR.
 */
const SIDES = ['L', 'R'] as const;

/** A jumper, and a face to blush with. */
export const Ghostly = ({ shown = false }): Markup => (
  <>
    <node name="jumper" active={shown}>
      <Sprite picture={art.jumper.body}>
        <Worn on="chest" />
      </Sprite>
      {SIDES.map((side) => (
        <>
          <Sprite picture={art.jumper.fore}>
            <Worn on={`fore${side}`} />
          </Sprite>
          <Sprite picture={art.jumper.upper}>
            <Worn on={`arm${side}`} />
          </Sprite>
        </>
      ))}
    </node>
    <Sprite name="mask" picture={art.cardboard} active={shown}>
      <Worn on="face" />
    </Sprite>
    <Sprite name="blush" picture={art.blush} active={shown}>
      <Worn on="face" />
    </Sprite>
    <Sprite name="wig" picture={art.wig} active={shown}>
      <Worn on="face" />
    </Sprite>
  </>
);
/**
 * The green face runs against the rest: it is active while tie and bowler are not. The creases
 * stay off in both cases and have to be switched on by name.
 */
export const Clerk = ({ shown = false }): Markup => (
  <>
    <Sprite name="creases" picture={art.creases} active={false}>
      <Worn on="chest" />
    </Sprite>
    <Sprite name="tie" picture={art.tie} active={shown}>
      <Worn on="chest" />
    </Sprite>
    <Sprite name="liusuanlian" picture={art.green3} active={!shown}>
      <Worn on="face" />
    </Sprite>
    <Sprite name="bowler" picture={art.bowler} active={shown}>
      <Worn on="face" />
    </Sprite>
  </>
);
/**
 * The rings are there from the start and the gloss is not, so he takes no shown.
 */
export const Tired = (): Markup => (
  <>
    <Sprite name="face" picture={art.rings}>
      <Worn on="face" />
    </Sprite>
    <Sprite name="gloss" picture={art.gloss} active={false}>
      <Worn on="face" />
      <ClipPlayer usual="flicker" auto />
    </Sprite>
  </>
);
/** In his suit, and already on the phone. */
export const Pig = (): Markup => (
  <>
    <Thing of="pig" look="sits" scale={2.1} light="day" />
    <Sprite picture={art.tie} x={0} y={92} scale={1.15} />
    <Sprite picture={art.phone} x={112} y={236} scale={1.5} angle={-16} />
  </>
);

/**
 * The looks are partial and can follow one another. clerk is exactly washed and shirt together, so
 * a change to either belongs in clerk too. glossy names no outfit.
 */
export const looks = {
  washed: { skin: 'moon', extras: [] },
  shirt: { outfit: 'shirt', dyes: { main: 'white', legs: 'slate' } },
  clerk: { skin: 'moon', extras: [], outfit: 'shirt', dyes: { main: 'white', legs: 'slate' } },
  tired: { outfit: 'hoodie', dyes: { main: 'grey', legs: 'slate' }, shoes: 'slipper', skin: 'moon', beard: 'stubble', hair: 'tousled' },
  glossy: { skin: 'pale', beard: 'moustache', hair: 'quiff' },
  /** Nobody else has such hair. */
  inspector: { outfit: 'guard', hat: null },
} as const;
