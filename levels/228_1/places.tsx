/** The four pictures of the song, each with its gaps, and what it becomes when it is complete. */
import { Figure, Prop, Room, Street, Thing, Worn } from 'art/components';
import { type Markup, Mask, Shape, Sprite } from 'engine';
import { Outline } from 'kits/drag/hits';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';
import { PROPS, ROLES } from './pieces';
import { LINE_Y } from './songs';

/**
 * Both lists in one, so that a piece is found by its id alone. Ids must stay unique across ROLES
 * and PROPS, since find stops at the first match.
 */
const PIECES = [...ROLES, ...PROPS];
/** The gap of a piece. */
const Gap = ({ id }: { id: number }): Markup => {
  // An id in neither list gives undefined, and the && below then draws no gap instead of throwing.
  const piece = PIECES.find((one) => one.id === id);
  // The hole is made from the piece's own picture, at its x, y and scale, so it follows when
  // pieces.ts changes. Entry in scene.tsx builds the same name, such as place110, as drop target
  // and as the node to hide, and wrongTries has place413 as a key.
  return piece && <Sprite name={`place${id}`} picture={art.hole(piece.picture)} x={piece.x} y={piece.y} scale={piece.scale ?? 1} />;
};
/** What fills it. */
const Filled = ({ id }: { id: number }): Markup => {
  const piece = PIECES.find((one) => one.id === id);
  // It waits inactive on the very spot of its gap, under the name that Entry passes on as the node
  // to show. This suits the props, which appear as their own picture; the ROLES are written out in
  // their scenes, because reactions change their mood or look.
  return piece && <Sprite name={piece.shows} picture={piece.picture} x={piece.x} y={piece.y} scale={piece.scale ?? 1} active={false} />;
};
/**
 * Lends the written-out figures the place of their gap: spot(400) gives x -236, y -226 and scale
 * 0.8, ready to be spread. A prop written after the spread wins over it.
 */
const spot = (id: number): { x: number; y: number; scale: number } => {
  // The defaults serve an unknown id, through the empty object, as well as a piece without a
  // scale: spot(101) comes out with scale 1.
  const { x = 0, y = 0, scale = 1 } = PIECES.find((one) => one.id === id) ?? {};
  return { x, y, scale };
};

/**
 * Corners of a box 600 wide and 90 high round the middle of the song node, in order along its
 * edge.
 */
const ALL_WORDS = [
  { x: -300, y: -45 },
  { x: 300, y: -45 },
  { x: 300, y: 45 },
  { x: -300, y: 45 },
];
/** The line of a picture, for what it lacks: it comes and goes with its page. */
const Song = (): Markup => (
  <node name="song" y={LINE_Y}>
    <Outline corners={ALL_WORDS} />
  </node>
);

/** A finished picture, in a frame of its own. */
const Finished = ({ children }: { children?: Markup }): Markup => (
  <node name="comp" y={118} active={false}>
    <Shape width={712} height={700} radius={40} color={0xfffdf0} />
    <node width={684} height={672}>
      <Mask />
      <node y={-118}>{children}</node>
    </node>
  </node>
);

/**
 * The father is here twice: faints in reactions.ts hides the seated qiangge and shows
 * qiange_xiadao, turned by 180 degrees. The dog's scale of 1.5 stands after spot(101) and so
 * replaces its 1. The screen clips to 470 by 420, and the origin of ghostWoman, at y -350, lies
 * below its lower edge at -210. LevelCtrl gets three nodes of this scene by path, so they must
 * keep their names and parents.
 */
export const LivingRoom = (): Markup => (
  <node name="scene1" width={720} height={2400}>
    <Mask />
    <Room
      wall="stripes"
      tone="violet"
      floor="planks"
      light="evening"
      y={60}
      carpet="teal"
      window={{ x: -196, y: 250, view: 'city', curtain: 'coral' }}
    />
    <Figure name="qiange_xiadao" who="father" costume="pyjamas" mood="fainted" x={-116} y={146} angle={180} scale={0.8} shadow={false} active={false}>
      <BubbleAt place="../cry" firm />
    </Figure>
    {/* Above his feet: from behind the sofa his words would be the dog's. */}
    <node name="cry" x={-96} y={176} />
    <Thing name="sofa" of="sofa" x={-100} y={-176} w={420} tone="coral" />
    <Sprite name="cabinet" picture={art.cabinet} x={226} y={-60} />
    <Thing name="puzzledCat" of="cat" look="sits" x={96} y={-226} scale={0.9} />
    <Sprite name="tvGlow" picture={art.flicker} x={160} y={60} active={false} />
    <Gap id={110} />
    <Filled id={110} />
    <Gap id={100} />
    <Figure name="qiangge" who="father" costume="pyjamas" pose="sitRaise" mood="smug" {...spot(100)} shadow={false} active={false}>
      <Thing of="remote">
        <Worn on="thingR" />
      </Thing>
    </Figure>
    <Gap id={111} />
    <Filled id={111} />
    <Gap id={101} />
    <Thing name="dog" of="dog" look="sits" {...spot(101)} scale={1.5} active={false}>
      <Sprite picture={art.nightcap} y={96} scale={0.42} />
    </Thing>
    <node name="screen" x={40} y={240} width={470} height={420}>
      <Mask />
      <Figure name="ghostWoman" who="ghost" pose="haunt" mood="cheeky" x={204} y={-350} angle={24} scale={1.15} active={false} />
      <Sprite name="guishou_ani" picture={art.sleeve} x={240} y={-170} active={false} />
    </node>
    <Song />
    <Finished>
      <Room wall="stripes" tone="violet" floor="planks" light="evening" y={60} carpet="teal" />
      <Figure who="father" costume="pyjamas" mood="fainted" x={232} y={216} angle={180} shadow={false} />
      <Sprite picture={art.flicker} x={260} y={130} scale={1.4} />
      <Thing of="sofa" y={-186} w={640} tone="coral" />
      <Figure who="ghost" pose="sitHug" mood="scared" x={8} y={-120} scale={1.4} shadow={false} />
      <Sprite picture={art.popcorn} x={18} y={-66} />
      <Thing name="guest" of="dog" look="startled" x={-204} y={-110} scale={2}>
        <Sprite picture={art.nightcap} y={134} scale={0.4} />
      </Thing>
      <Sprite picture={art.horrorFilm} x={228} y={-104} scale={0.84} />
    </Finished>
  </node>
);

/**
 * The curlers are asked for again in look because the hole of piece 200 is cut from a figure that
 * wears them. The mute key is taken on gossip and megaphone too, so those names must match its
 * isFor.
 */
export const Balcony = (): Markup => (
  <node name="scene2" width={720} height={2400}>
    <Mask />
    <Sprite picture={art.opposite} />
    <Sprite picture={art.washing} y={380} />
    <Sprite name="balcony" picture={art.railing} y={-150} />
    <Gap id={200} />
    <Figure name="gossip" who="neighbour" costume="pyjamas" look={{ extras: ['curlers'] }} {...spot(200)} active={false} />
    <Gap id={210} />
    <Filled id={210} />
    <Gap id={211} />
    <Filled id={211} />
    <Song />
    <Finished>
      <Sprite picture={art.opposite} />
      <Sprite picture={art.railing} y={-120} />
      <Figure who="neighbour" costume="pyjamas" look={{ extras: ['curlers'] }} move="talk" mood="angry" x={-130} y={-320} scale={1.6} />
      <Sprite picture={art.keys.mute} x={-112} y={52} scale={0.9} />
      <Sprite picture={art.emptyBubble} x={90} y={350} scale={1.2} />
      <Sprite picture={art.emptyBubble} x={230} y={230} />
      <Prop of="rooster" size={230} x={230} y={-140} />
    </Finished>
  </node>
);

/**
 * The chicks in the finished picture vary by index: the first is the hatching one at y -196,
 * upright; the second sits at -170, turned by 8; the third is back at -196, turned by 16.
 */
export const Shop = (): Markup => (
  <node name="scene3" width={720} height={2400}>
    <Mask />
    <Street houses={['dumplings', 'flats']} light="morning" y={60} />
    <Sprite name="cart" picture={art.cart} x={170} y={-200} scale={1.2} />
    <Gap id={300} />
    <Figure name="seller" who="grandpa" {...spot(300)} active={false} />
    <Gap id={310} />
    <Filled id={310} />
    <Song />
    <Finished>
      <Street houses={['dumplings', 'flats']} light="morning" y={60} />
      <Sprite picture={art.train} x={-120} y={20} scale={1.2} />
      <Sprite picture={art.streaks} y={120} />
      {[-290, -190, -96].map((x, i) => (
        <Prop of={i ? 'front-facing-baby-chick' : 'hatching-chick'} size={96} x={x} y={-196 + (i % 2) * 26} angle={i * 8} />
      ))}
      <Figure who="grandpa" move="run" mood="shocked" x={40} y={-190} scale={1.5} />
      <Sprite name="leg1" picture={art.wheel} x={-20} y={-120} />
      <Sprite name="leg2" picture={art.wheel} x={110} y={-130} />
    </Finished>
  </node>
);

/**
 * The dark town lies straight after the lit one, so it covers that and leaves moon, bus and people
 * in view when tooEarly switches it on for a moment. Finished shifts its frame by 118 and its
 * content back by as much, which is why the moon can stand at 150, 262 in both pictures.
 */
export const Town = (): Markup => (
  <node name="scene4" width={720} height={2400}>
    <Mask />
    <Sprite name="town" picture={art.towns[0]} y={-150} />
    <Sprite name="dark" picture={art.towns[1]} y={-150} active={false} />
    <Sprite name="moon" picture={art.moon} x={150} y={262} />
    <Sprite name="sentryBox" picture={art.sentryBox} x={-236} y={-226} scale={1.2} />
    <Gap id={400} />
    <Figure name="watchman" who="guard" {...spot(400)} active={false} />
    <Gap id={410} />
    <Filled id={410} />
    <Sprite name="bus" picture={art.bus} x={150} y={-100} />
    <Gap id={412} />
    <Filled id={412} />
    <Gap id={411} />
    <Filled id={411} />
    <Gap id={413} />
    <Filled id={413} />
    <Song />
    <Finished>
      <Sprite picture={art.towns[1]} y={-150} />
      <Sprite picture={art.moon} x={150} y={262} />
      <Sprite picture={art.nightcap} x={150} y={332} />
      <Sprite picture={art.sentryBox} x={-236} y={-226} scale={1.2} />
      <Figure who="guard" mood="asleep" x={-236} y={-226} scale={0.8} />
      <Sprite picture={art.pillow} x={-160} y={0} />
      <Sprite picture={art.zzz} x={-130} y={130} />
      <Sprite picture={art.bus} x={150} y={-100} />
      <Sprite picture={art.quilt} x={150} y={-190} scale={1.15} />
      <Sprite picture={art.zzz} x={230} y={20} scale={0.8} />
      <Prop of="rooster" size={110} x={-46} y={254} />
    </Finished>
  </node>
);
