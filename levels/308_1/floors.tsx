/** Nine departments at midnight. All are built alike; in the middle stands what they sell. */
import { Prop, Room, Thing } from 'art/components';
import type { Tone } from 'art/palette';
import { ShowTapOnRect } from 'behaviours/ShowTapOnRect';
import { type Markup, Sprite } from 'engine';
import { StandsOut } from 'kits/drag/StandsOut';
import { Curious } from 'kits/find/Curious';
import { Asleep } from './Asleep';
import * as goods from './goods';
import * as hall from './hall';

/**
 * The two places for things differ in their path as well: goods end up under floor_N/room,
 * children directly under floor_N. Moving a thing from one to the other breaks whatever finds it
 * by path.
 */
interface Plan {
  /**
   * Becomes the name floor_N, which the controller builds from the keys of EXITS. Only 10 starts
   * visible and has the broken panel.
   */
  no: number;
  sells: string;
  tone: Tone;
  wall?: 'stripes' | 'plain' | 'tiles' | 'panels';
  /** What stands in the dark. */
  goods: Markup;
  /** What is seen even there. */
  children?: Markup;
}

/**
 * Both looks share one name and one place, but not one parent: it is floor_10/panel on the tenth
 * floor and room/panel on the others. The controller counts on that when it wires the taps and
 * when the toolbox is dropped.
 */
const Panel = ({ look = 'working' }: { look?: 'working' | 'broken' }) => (
  <Thing name="panel" of="liftPanel" look={look} x={150} y={84} scale={0.78} />
);

/**
 * The shade lies over the room and under all that follows it, so the boards, the neon sign and the
 * children stay bright, and so does the panel to be repaired. It must stay a direct child of the
 * floor: once the lamp burns, the controller looks just there for the name "shade" and switches it
 * from dark to lamplit.
 */
const Storey = ({ no, sells, tone, wall = 'stripes', goods: sold, children }: Plan): Markup => (
  <node name={`floor_${no}`} active={no === 10} width={720} height={1760}>
    <ShowTapOnRect />
    <Curious />
    <Room name="room" wall={wall} tone={tone} floor="tiles" light="evening" y={90} carpet={null}>
      <Thing name="lift" of="lift" y={-50} scale={0.92} />
      <Sprite name="up" picture={hall.up} x={-228} y={-50} />
      <Sprite name="down" picture={hall.down} x={268} y={-50} />
      {no < 10 && <Panel />}
      {sold}
    </Room>
    <node name="shade">
      <Sprite name="dark" picture={hall.dark} />
      <Sprite name="lamplit" picture={hall.lamplit} active={false} />
    </node>
    {no === 10 && <Panel look="broken" />}
    <Sprite name="upBoard" picture={hall.upBoard} x={-244} y={330} />
    <Sprite name="downBoard" picture={hall.downBoard} x={244} y={330} />
    <Sprite name="neon" picture={hall.neon(`${no}`, sells, tone)} y={426} scale={0.8} />
    {children}
  </node>
);

/**
 * The bed belongs to the room, while the poem and the sign lie above the shade. The sign goes as
 * soon as the lit lamp is in the bag, because the girl's own sign appears there.
 */
const Beds = () => (
  <Storey
    no={10}
    sells="床品"
    tone="blue"
    goods={
      <Thing name="bed" of="bed" look="messy" x={128} y={-290} scale={1.1}>
        <Asleep name="sleeper" />
      </Thing>
    }
  >
    <Sprite name="rule" picture={goods.rule} x={264} y={-14} scale={0.72} />
    {/* At her feet, should she lie down again. */}
    <Sprite name="poem" picture={goods.poem} x={152} y={-144} scale={0.9}>
      <StandsOut />
    </Sprite>
  </Storey>
);
/**
 * The outer node takes the tap for candle and lighter together, so the candle can still be touched
 * when the flint is gone. With a height of 140 and an anchor of 1 / 7, it reaches from 20 below
 * its origin to 120 above.
 */
const Parties = () => (
  <Storey no={9} sells="派对" tone="pink" goods={<Thing name="cake" of="tierCake" x={80} y={-310} scale={1.9} />}>
    <Thing name="balloon" of="partyBalloon" x={268} y={-250} scale={0.9} />
    <node name="lighter" x={20} y={-400} width={130} height={140} anchorY={1 / 7}>
      <Thing name="candle" of="candle" look="out" x={-34} scale={0.53} />
      <Thing name="flint" of="lighter" look="out" x={34} scale={1.1}>
        <StandsOut />
      </Thing>
    </node>
  </Storey>
);
/**
 * The lamp's table is in the dark, but the lamp itself isn't. Its tag is a child of it, so both
 * vanish together when the lamp is packed.
 */
const Lamps = () => (
  <Storey
    no={8}
    sells="灯具"
    tone="yellow"
    goods={[
      <Sprite name="pendants" picture={goods.lamps} y={578} />,
      <Thing name="floorLamp" of="floorLamp" look="off" x={-20} y={-210} tone="teal" />,
      <Thing name="floorLamp2" of="floorLamp" look="off" x={240} y={-210} tone="red" />,
      <Thing of="deskLamp" look="off" x={270} y={-320} tone="blue" scale={1.2} />,
      <Thing of="coffeeTable" x={110} y={-330} scale={1} />,
    ]}
  >
    <Sprite name="lamp" picture={goods.lampOut} x={110} y={-240} scale={1.25}>
      <StandsOut />
      <Sprite name="tag" picture={goods.lampTag} y={-10} scale={0.8} />
    </Sprite>
  </Storey>
);
/**
 * The handbag comes after the diary and a little lower, so it covers the diary's lower part and
 * the rest looks out at the top.
 */
const Fashion = () => (
  <Storey
    no={7}
    sells="时装"
    tone="violet"
    goods={[
      <Thing name="dummy" of="mannequin" look="suit" x={10} y={-250} scale={1.35} />,
      <Thing of="mannequin" look="dress" tone="red" x={250} y={-240} scale={1.35} />,
      <Thing of="mannequin" look="bare" x={134} y={-320} scale={1.5} />,
    ]}
  >
    <Thing name="diary" of="diary" look="shut" x={140} y={-250} scale={0.95}>
      <StandsOut />
    </Thing>
    <Prop name="bag" of="handbag" size={150} x={140} y={-330} />
  </Storey>
);
/**
 * Without children, all its wares lie under the shade. The altar comes first, as the god, the wok
 * and the steamer are set upon it.
 */
const Kitchens = () => (
  <Storey
    no={6}
    sells="厨具"
    tone="orange"
    goods={[
      <Thing name="altar" of="altar" x={110} y={-320} scale={1.5} />,
      <Sprite name="god" picture={goods.god} x={76} y={-130} />,
      <Thing of="wok" look="frying" x={10} y={-120} scale={0.8} />,
      <Thing of="steamer" look="buns" x={216} y={-116} scale={0.9} />,
    ]}
  />
);
/**
 * The sitters are drawn before the board, which hides their laps, and the free chair stands in
 * front of all. Those at the sides are chosen so that they lean inwards.
 */
const Games = () => (
  <Storey
    no={5}
    sells="棋牌"
    tone="green"
    goods={[
      <Sprite name="sitter" picture={goods.sitters[1] ?? null} x={100} y={-170} />,
      <Sprite name="sitter2" picture={goods.sitters[2] ?? null} x={-50} y={-230} />,
      <Sprite name="sitter3" picture={goods.sitters[0] ?? null} x={256} y={-230} />,
      <Sprite name="board" picture={goods.board} x={104} y={-250} scale={0.86} />,
      <Sprite name="chair" picture={goods.freeChair} x={80} y={-420} scale={0.9} />,
    ]}
  />
);
/**
 * The half list is inside the open look, so it can't be seen or tapped while the chest is shut.
 * Both looks have their origin at the bottom, so the chest doesn't jump when it opens; the open
 * one is wider because of its door.
 */
const Shoes = () => (
  <Storey no={4} sells="鞋包" tone="coral" goods={<Sprite name="shoes" picture={goods.shoes} x={30} y={-230} scale={0.86} />}>
    <node name="chest" x={210} y={-330} width={180} height={180} anchorY={0}>
      <Sprite name="shut" picture={goods.chestShut} />
      <node name="open" active={false} width={230} height={180} anchorY={0}>
        <Sprite picture={goods.chestOpen} />
        <Sprite name="half" picture={goods.half} x={10} y={112} scale={0.9}>
          <StandsOut />
        </Sprite>
      </node>
    </node>
  </Storey>
);
/**
 * The other half lies beside the book node, not in it: the book can change to its shut look after
 * the paper has been taken, without touching the paper.
 */
const Books = () => (
  <Storey
    no={3}
    sells="图书"
    tone="teal"
    goods={[<Thing name="shelf" of="bookshelf" x={250} y={-160} scale={0.9} />, <Thing of="coffeeTable" x={100} y={-360} scale={1.4} />]}
  >
    <node name="book" x={100} y={-236} width={340} height={190} anchorY={0}>
      <Sprite name="open" picture={goods.bookOpen} />
      <Sprite name="shut" picture={goods.bookShut} active={false} />
    </node>
    <Sprite name="otherHalf" picture={goods.otherHalf} x={104} y={-84}>
      <StandsOut />
    </Sprite>
  </Storey>
);
/**
 * The toolbox stands in front of the counter and above the shade. Both stairs lead from here to
 * the tenth floor, where it is needed.
 */
const Food = () => (
  <Storey
    no={2}
    sells="美食"
    tone="red"
    goods={[
      <Thing name="counter" of="counter" look="glass" x={120} y={-290} scale={1.05} />,
      <Thing name="bowl" of="bowl" look="noodles" x={130} y={-106} scale={1.3} />,
    ]}
  >
    <Thing name="toolbox" of="toolCase" x={70} y={-410} scale={1.05}>
      <StandsOut />
    </Thing>
  </Storey>
);

/**
 * Each floor must be a direct child: the controller shows one of them by name and goes through all
 * of them to light their shades. Their order doesn't matter, as one is seen at a time.
 */
export const Floors = () => (
  <node name="floors">
    <Beds />
    <Parties />
    <Lamps />
    <Fashion />
    <Kitchens />
    <Games />
    <Shoes />
    <Books />
    <Food />
  </node>
);
