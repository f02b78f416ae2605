/** Three halls, and in each of them one exhibit is away. */
import { Figure, Prop, Room, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { StandsOut } from 'kits/drag/StandsOut';
import { Stand } from 'kits/dress/Stand';
import { Dinosaur, Helmet, Mummy, pyjamas, warrior } from './costumes';
import * as art from './drawings';

/**
 * The plinth picture is listed before the children, so whoever is passed in is drawn over it.
 * `top` goes straight to Stand, 200 if nothing is given; the third hall asks for 280.
 */
const Plinth = ({ top = 200, children }: { top?: number; children: Markup }): Markup => (
  <Stand foot={-322} top={top} base={75}>
    <Sprite picture={art.plinth} y={-70} />
    {children}
  </Stand>
);
/** Visitors stay on this side. */
const Rope = (): Markup => <Thing of="ropePosts" x={-130} y={-700} scale={1.9} w={300} />;

/**
 * The names here are the keys of the first chamber in rooms.ts, so a name has to change in both
 * places. The order of the nodes does the hiding: cj1 comes before the palm hua, and wb2 stands
 * between the cupboard and its glass guizimen, so each lies covered until a tap fades out what is
 * in front. Moving either one further down would show it from the start.
 */
const Egypt = (): Markup => (
  <Room name="hall1" wall="plain" tone="sand" floor="stone" floorTone="sand" light="night">
    <Prop name="cj2" of="roll-of-paper" size={120} x={-84} y={-466} />
    <Prop name="cj1" of="roll-of-paper" size={108} x={-226} y={-428} />
    <Thing name="hua" of="palm" x={-276} y={-456} scale={0.86}>
      <StandsOut />
    </Thing>
    <Sprite picture={art.painted} y={330} x={150} scale={0.62} />
    <Sprite name="guizi" picture={art.showcase} x={262} y={268}>
      <StandsOut />
    </Sprite>
    {/* As a part of the room it would stand behind the eyes on the wall. */}
    <node name="wb2" width={84} height={84} anchorY={0} x={262} y={298}>
      <Prop of="roll-of-paper" size={84} />
    </node>
    <Sprite name="guizimen" picture={art.glass} x={262} y={268} />
    <Plinth>
      <Figure name="role" who="girl" look={pyjamas.girl} mood="happy" scale={1.6}>
        <Mummy />
      </Figure>
    </Plinth>
    <Sprite name="hongtang" picture={art.towel} x={-44} y={-330} />
    <Rope />
    <Sprite picture={art.closed} x={-130} y={-566} scale={0.62} />
  </Room>
);

/**
 * The warrior's look is spread first, so the topknot replaces its hair and the rest stays what the
 * father is to wear.
 */
const Clay = ({ x, y, scale, mood }: { x: number; y: number; scale: number; mood: 'bored' | 'asleep' | 'smug' | 'calm' }): Markup => (
  <Figure name="clay" who="father" look={{ ...warrior, hair: 'topknot' }} pose="sentry" listens={false} {...{ x, y, scale, mood }} />
);
/**
 * The father starts in pyjamas with his Helmet not yet shown; the pot zy and the mud shuibei turn
 * him into one of the row behind him. Four of the clay men stand 96 apart, at x 16, 112, 208 and
 * 304, and the fifth is larger and lower, as if nearer.
 */
const Warriors = (): Markup => (
  <Room name="hall2" wall="bricks" tone="sand" floor="stone" floorTone="walnut" light="night">
    <Clay x={16} y={-128} scale={0.72} mood="calm" />
    <Clay x={112} y={-128} scale={0.72} mood="asleep" />
    <Clay x={208} y={-128} scale={0.72} mood="bored" />
    <Clay x={304} y={-128} scale={0.72} mood="smug" />
    <Clay x={318} y={-250} scale={0.94} mood="bored" />
    <Plinth>
      <Figure name="role" who="father" look={pyjamas.father} mood="sleepy" scale={1.16}>
        <Helmet />
      </Figure>
    </Plinth>
    <Sprite name="zy" picture={art.flowerpot} x={-232} y={-452} />
    <Sprite name="shuibei" picture={art.mud} x={-64} y={-452} />
    <Rope />
  </Room>
);

/**
 * Hole, teeth and tile share x -66 and are listed from the bottom up, so the tile diban, 180 wide,
 * covers the teeth juanzhi, 150 wide, until it is tapped away. The tuft starts inactive and falls
 * with the cue of the scissors.
 */
const Bones = (): Markup => (
  <Room name="hall3" wall="plain" tone="green" floor="stone" floorTone="green" light="night">
    <Sprite picture={art.skeleton} x={110} y={110} scale={0.8} />
    <Sprite picture={art.fern} x={320} y={-150} />
    <Sprite picture={art.fern} x={20} y={-140} scale={0.8} />
    <Sprite name="tuft" picture={art.tuft} x={306} y={-400} active={false} />
    <Plinth top={280}>
      <Figure name="role" who="grandpa" look={pyjamas.grandpa} mood="scared" scale={1.16}>
        <Dinosaur />
      </Figure>
    </Plinth>
    <Thing name="hushifu2" of="dinoSuit" scale={0.84} x={-250} y={-466} light="day" />
    <Prop name="jiandao" of="scissors" size={110} x={-40} y={-318} light="day" />
    <Sprite picture={art.hole} x={-66} y={-424} />
    {/* Nodes of their own, or the hole would hide them. */}
    <node name="juanzhi" width={150} height={120} anchorY={0.17} x={-66} y={-452}>
      <Thing of="windUpTeeth" scale={0.9} light="day" />
    </node>
    <node name="diban" width={180} height={110} x={-66} y={-420}>
      <Thing of="floorTile" look="loose" scale={1.1}>
        <StandsOut />
      </Thing>
    </node>
    <Rope />
  </Room>
);

/**
 * Keep the halls in the same order as the chambers in rooms.ts and the plates in scene.tsx.
 */
export const Halls = (): Markup => (
  <node name="scenes">
    <Egypt />
    <Warriors />
    <Bones />
  </node>
);
