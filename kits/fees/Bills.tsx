import { colour } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import { Label, type Markup, type Picture, Sprite } from 'engine';
import { TokenStack } from 'kits/drag/TokenStack';
import { besideNearest } from './besideNearest';

interface Plan {
  /** In the order in which they have to be paid. */
  fees: readonly string[];
  /** What all of them are written on. */
  sheet: Picture;
  /** Where the words stand on it. */
  up?: number;
  /** Who takes notice of a bill and gives it back. */
  refusedBy?: readonly string[];
}

/** A pad of bills below the stage: the next one can be read, and one that nobody takes goes back without a word. */
export const Bills = ({ fees, sheet, up = 0, refusedBy = [] }: Plan): Markup => (
  <node name="bills" y={-562}>
    <TokenStack placesBreathe hits={besideNearest} misses="home" missSound="" refusedBy={refusedBy} />
    {[...fees].reverse().map((fee) => (
      <Sprite picture={sheet}>
        {/* It covers several places at once: its middle says which one pays. */}
        <node name="rect" width={50} height={40} />
        <Label text={fee} size={48} color={colour(TONES.red.dark)} y={up} />
      </Sprite>
    ))}
  </node>
);
