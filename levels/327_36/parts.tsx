import { Figure } from 'art/components';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';
import { SEAL } from './seals';

interface Plan extends Partial<Pick<Figure, 'who' | 'mood' | 'pose' | 'move' | 'hold'>> {
  name: string;
  x: number;
  y: number;
  scale?: number;
  active?: boolean;
  /** How much further to the right its bowl lies. */
  reach?: number;
  children?: Markup;
}
/** A colleague; what is dropped has to meet head, body, or what is below them: a bowl, a rock. Arms and fins don't count. */
export const Seal = ({ children, reach = 0, ...figure }: Plan): Markup => (
  <Figure look={SEAL} light="day" {...figure}>
    <node name="rect" x={reach / 2} y={187} width={210 + reach} height={476} />
    {children}
  </Figure>
);

const crateX = (place: number): number => -130 + place * 130;
/** What can be given away lies on crates, in one row. */
export const Crates = ({ places }: { places: readonly number[] }): Markup =>
  places.map((place) => <Sprite picture={art.crate} x={crateX(place)} y={-462} />);
export const onCrate = (place: number) => ({ x: crateX(place), y: -408 });
