/*
 * Lays out the shore as one tree of nodes, from the painting at the back to the ending on top.
 * Names tie it to the play: LevelCtrl is given the names of the groups it works with, and the ways
 * look up the sign, its two sides and the mushroom by name. What belongs to a crossing, the rides
 * and the mushroom, starts inactive, as do the seats and the ending.
 */
import { Figure, Prop, Thing, Within } from 'art/components';
import { Sprite } from 'engine';
import { Outline } from 'kits/drag/hits';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv511_2_levelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Shore } from './ending';
import { HATS, Sage, Seats } from './sages';
import { Things } from './things';
import { FAR } from './ways';

/** From the last to the first, who stands in front of the others. */
const ROW = [302, 244, 186, 128, 70, -92, -150, 0];

/**
 * The front place, sage1 at (0, 200), is what the ways count on: OVER ends (-100, -320) from
 * there, which gives EndPos, (-100, -120). ROW runs backwards, so i = 7 is sage1 with HATS[0],
 * drawn last. A ride has the same number as its thing in Items. rides/0 has y 230 because the body
 * is lifted by HIGH, also 230, onto the foot rests. rides/2 waits at (12, 12), and the leap onto
 * it ends at (12, 52): the seat is 50 above the middle of the fish, times its scale of 0.8.
 */
export const scene = (
  <LevelRoot name="511_lv_2" shelf={false}>
    <LevelCtrl Peoples="Peoples" Items="Items" Node1="Node1" Node2="Node2" rides="rides" reed="Items/4" music="lv511_2_sea" />
    <Sprite picture={art.painting} />
    <Sprite picture={art.seal} x={308} y={306} />
    <Sprite name="rock" picture={art.rock} x={204} y={-6} />
    <node name="river" y={30} width={720} height={170} />
    <node name="water" x={110} y={30} width={500} height={170} />
    {/* Up to the tips of their hats, and down to the water before the feet of the next one. */}
    <node name="group" x={60} y={290}>
      <Outline
        corners={[
          { x: -270, y: -110 },
          { x: -200, y: -165 },
          { x: 140, y: -165 },
          { x: 200, y: -110 },
          { x: 300, y: -110 },
          { x: 300, y: 195 },
          { x: -270, y: 195 },
        ]}
      />
    </node>
    <node name="Peoples">
      {ROW.map((x, i) => (
        <node name={`sage${8 - i}`} x={x} y={i === 7 ? 200 : 226} scale={FAR}>
          <Sage name="body" hat={HATS[7 - i] ?? null} mood={i === 7 ? 'smug' : 'calm'} />
        </node>
      ))}
    </node>
    <Sprite picture={art.pole} x={-344} y={54} />
    <node name="sign" x={-264} y={340}>
      <Sprite name="price" picture={art.price} />
      <Sprite name="free" picture={art.free} active={false} />
      <node name="rect" y={-64} width={152} height={130} />
    </node>
    <Thing name="ferry" of="rowboat" x={-262} y={-34} scale={0.9}>
      <Within>
        <Figure name="granny" who="granny" mood="bored" hold={{ R: 'sunflower' }} y={10} scale={0.72} />
      </Within>
    </Thing>
    <Thing name="mushroom" of="toadstool" x={200} y={20} scale={0.72} active={false} />
    <node name="rides">
      <Sprite name="0" picture={art.longStilts} y={230} active={false} />
      <Thing name="1" of="partyBalloon" look="bunch" x={30} y={330} scale={1.7} active={false} />
      <Sprite name="2" picture={art.fish} x={12} y={12} scale={0.8} active={false} />
      <Thing name="3" of="toadstool" look="small" x={0} y={310} scale={0.3} active={false} />
      <node name="4" x={30} y={90} active={false}>
        <Thing name="water" of="waterline" scale={0.8}>
          <Within name="in" />
        </Thing>
        <Thing of="reeds" look="one" x={44} y={2} scale={0.9} />
      </node>
      <Sprite name="5" picture={art.friedWings} y={240} active={false} />
      <node name="6" active={false}>
        <Prop of="cloud" size={300} y={-110} />
        <Thing of="cola" look="spraying" x={0} y={120} angle={180} scale={1.7} />
      </node>
      <Thing name="7" of="rocketPack" look="firing" y={150} scale={1.5} active={false} />
    </node>
    <node name="Node1" />
    <node name="Node2" />
    <Things />
    <Seats first={0} x={-316} y={-650} />
    <Seats first={4} x={-266} y={-806} />
    <Shore />
  </LevelRoot>
);
