/*
 * Lays out the first hour: dens, shivering cubs, the captain, the snowman with the note, and the
 * muffs, which stay hidden until help is chosen. A cub's key runs through the names fox-, den- and
 * muff-, and foxes.ts builds the same names to join them. A muff takes its own fox as target and
 * is refused by the other two.
 */
import { Nature, Prop, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';
import { Captain } from './people';

/**
 * A new key also needs its entry in PLACES and in the art tables. The settled cubs stand h, b, f
 * from left to right, but the dens run b, f, h, so h has to go from -58 to 232.
 */
export const CUBS = ['h', 'b', 'f'] as const;
/** Where they shiver, where they settle, where they live, and where their muffs hang. */
const PLACES = {
  h: { from: [-40, 30], settles: -58, den: 232, muff: -66 },
  b: { from: [120, 40], settles: 108, den: -232, muff: 118 },
  f: { from: [272, 30], settles: 274, den: 0, muff: -250 },
} as const;

/**
 * Red disappears when the right muffs arrive and shangko pops in. Blind is for a wrong pair, whose
 * picture it borrows.
 */
const Cub = ({ of }: { of: art.Cub }): Markup => {
  const [x, y] = PLACES[of].from;
  return (
    <Thing name={`fox-${of}`} of="fox" x={x} y={y} scale={0.95}>
      <Sprite name="red" picture={art.frozen} y={98} />
      <Sprite picture={art.scarves[of]} y={60} />
      <Sprite name="shangko" picture={art.muffs[of]} y={162} scale={0.84} active={false} />
      <Sprite name="blind" picture={art.muffs[of]} y={106} scale={0.9} active={false} />
    </Thing>
  );
};

/** A pink morning, and six red ears. */
export const Reserve = (): Markup => (
  <node name="bg1">
    <Nature land="snow" light="morning" bare />
    <Sprite picture={art.bank} y={190} />
    {CUBS.map((cub) => (
      <node name={`den-${cub}`} x={PLACES[cub].den} y={176}>
        <Sprite name="open" picture={art.dens[cub]} />
        <Sprite name="shut" picture={art.shut[cub]} active={false} />
        <Sprite name="paw" picture={art.paw} y={10} active={false} />
      </node>
    ))}
    <Sprite picture={art.print} x={-310} y={-370} scale={0.8} />
    <Captain x={-560} y={-340} mood="weepy" pose="plead">
      <BubbleAt place="bg1/words" />
    </Captain>
    <node name="words" x={-10} y={-20} />
    <Prop name="snowman" of="snowman" size={260} x={120} y={-250} />
    <Sprite name="xiao_guizezhi" picture={art.note} x={120} y={-100} scale={1.2} angle={-5} />
    <node name="foxes">
      {CUBS.map((cub) => (
        <Cub of={cub} />
      ))}
    </node>
    <node name="bengdai" active={false}>
      {CUBS.map((cub) => (
        <Sprite name={`muff-${cub}`} picture={art.muffs[cub]} x={PLACES[cub].muff} y={-470} scale={1.25}>
          <Draggable onto={[`bg1/foxes/fox-${cub}`]} refusedBy={CUBS.filter((other) => other !== cub).map((other) => `bg1/foxes/fox-${other}`)} />
        </Sprite>
      ))}
    </node>
  </node>
);
/**
 * Only x differs between cubs, so they end in a row.
 */
export const settles = (cub: art.Cub) => ({ x: PLACES[cub].settles, y: -350, scale: 1.3 });
