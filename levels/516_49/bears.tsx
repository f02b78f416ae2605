/*
 * Builds one bear in bed with everything it may ever hold up, wear or dream of already hanging on
 * it. The names of the sprites are those in the `shows` lists of `guises`, so a guise picks from
 * them by name and a renamed sprite is lost to it. Both bears get the same set, which lets either
 * take any look. What sits on `face` or `handR` is bound there by `Worn`.
 */
import { Figure, Thing, Worn } from 'art/components';
import type { Actor } from 'art/troupe';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { Guises } from 'kits/story/Guises';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';
import { guises } from './guises';

/**
 * Grows for 1.4 seconds and shrinks for 1.2. It ends at the 0.25 it began with, so the loop has no
 * jump.
 */
const snores = clip({ scale: { 0: 0.25, 1.4: [1, 'sineInOut'], 2.6: [0.25, 'sineInOut'] } }, { loops: true });
/**
 * Full after 0.05 seconds, gone by 0.5, then dark until 1.4: the pause keeps the flashes apart.
 */
const flashes = clip({ opacity: { 0: 0, 0.05: 255, 0.5: [0, 'quadIn'], 1.4: 0 } }, { loops: true });

/** In bed, up to the chest. */
export const Bear = ({ name, who, x, y }: { name: string; who: Actor; x: number; y: number }): Markup => (
  <Figure name={name} who={who} look={art.FUR} mood="asleep" pose="stand" shadow={false} listens={false} x={x} y={y} scale={1.25}>
    <Guises of={guises} />
    {/* Aside, words would hang above the other one. */}
    <BubbleAt place="./words" />
    <node name="words" y={385} />
    {/* Ears, cheek and the paw under it count, too. */}
    <node name="rect" width={204} height={326} x={26} y={212} />
    <Sprite name="bubble" picture={art.bubble} x={20} y={26}>
      <Worn on="face" />
      <ClipPlayer clips={{ snores }} auto />
    </Sprite>
    <Thing name="soup" of="bowl" look="soup" y={-50} scale={0.9}>
      <Worn on="face" />
    </Thing>
    <Sprite name="flash" picture={art.flash} x={-50} y={90}>
      <Worn on="face" />
      <ClipPlayer clips={{ flashes }} auto />
    </Sprite>
    <Sprite name="feast" picture={art.feast} x={-80} y={140}>
      <Worn on="face" />
      <ClipPlayer usual="float" auto />
    </Sprite>
    {/* On a hand, above the pillow, where nobody can miss it. */}
    <Sprite name="paw" picture={art.paw} x={0} y={-50} scale={1.1}>
      <Worn on="handR" />
    </Sprite>
    <Sprite name="hood" picture={art.hood} y={46}>
      <Worn on="face" />
    </Sprite>
    <Sprite name="shining" picture={art.shining} y={46}>
      <Worn on="face" />
      <ClipPlayer usual="pulse" auto />
    </Sprite>
  </Figure>
);
