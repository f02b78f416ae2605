import { Prop, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { Target } from 'kits/drag/Target';
import * as art from './drawings';
import * as overheard from './overheard';

/** Of the wall, as far as one sees it: a leaf on who listens there is for them. */
const FREE = [
  { x: -306, y: 0 },
  { x: 154, y: 0 },
  { x: 154, y: -340 },
  { x: -306, y: -340 },
];

/** What stands behind the two. */
export const Back = (): Markup => [
  <Target
    name="wall_1"
    x={-36}
    y={330}
    reaches={FREE}
    how="fill"
    does={overheard.wall}
    before={<Sprite picture={art.sheet} />}
    after={<Sprite picture={art.palace} />}
  />,
  <Sprite picture={art.poles} y={330} />,
  <Sprite picture={art.pegs} x={-36} y={330} />,
  <Target name="floor_7" y={-40} how="fill" does={overheard.floor} before={<Sprite picture={art.news} />} after={<Sprite picture={art.marble} />} />,
  <Target
    name="door_2"
    x={-222}
    y={-50}
    does={overheard.door}
    before={[<Prop of="umbrella-on-ground" size={190} x={-38} />, <Sprite picture={art.doorSign} x={-26} y={34} />]}
    after={[<Thing of="archway" scale={0.58} />, <Sprite picture={art.doorBell} x={70} y={60} scale={0.8} />]}
  />,
  <Target
    name="cabinet_3"
    x={40}
    y={-50}
    does={overheard.cabinet}
    before={[<Thing of="carton" scale={1.35} />, <Sprite picture={art.crayonDoor} y={10} scale={1.1} />]}
    after={[<Thing of="wardrobe" look="open" scale={0.64} />, <Sprite picture={art.fragile} x={-44} y={44} angle={-8} scale={0.8} />]}
  />,
];

/** What stands before them. */
export const Front = (): Markup => [
  <Target name="table_5" x={50} y={-256} does={overheard.table} before={<Sprite picture={art.tub} />} after={<Sprite picture={art.feast} />} />,
  <Target
    name="dishes_6"
    x={50}
    y={-156}
    does={overheard.dishes}
    before={<Sprite picture={art.pies} />}
    after={[-84, 0, 84].map((x, i) => (
      <node x={x}>
        <Thing of="cloche" look={i === 1 ? 'open' : 'closed'} scale={0.5} />
        {i === 1 && <Sprite picture={art.worm} y={16} />}
      </node>
    ))}
  />,
  <Target
    name="cat_4"
    x={-226}
    y={-410}
    does={overheard.cat}
    before={[<Sprite picture={art.slipperBack} />, <Thing name="cat" of="cat" x={-50} y={14} scale={0.84} />, <Sprite picture={art.slipper} />]}
    after={[
      <Thing of="throne" scale={0.8} />,
      <Thing name="queen" of="cat" look="sleeps" y={98} scale={0.9} />,
      <Prop of="crown" size={62} x={30} y={158} angle={8} />,
      <Sprite picture={art.heel} />,
    ]}
  />,
  <Target
    name="coins_8"
    x={150}
    y={-404}
    does={overheard.coins}
    before={<Sprite picture={art.caps} scale={1.15} />}
    after={[<Thing of="coins" look="heap" scale={1.8} />, <Sprite picture={art.cap} x={-14} y={50} />]}
  />,
];
