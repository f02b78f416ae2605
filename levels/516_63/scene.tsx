/*
 * Sets up everything the level shows and names the nodes that the controller's cues move, show or
 * hide. Siblings are painted in order, so the list runs from the ice at the back to the cabin,
 * which covers the funeral until an outfit is chosen, and to the endings on top of all. What comes
 * later in the story starts inactive or, like the messenger, off to the side. Renaming a node here
 * breaks the cue that looks for it.
 */
import { Clothes, Figure, Nature, Prop, Room, Thing, Within, Worn } from 'art/components';
import { Veil } from 'art/components/ui/Veil';
import { ClipPlayer, clip, Particles, Sprite } from 'engine';
import { StandsOut } from 'kits/drag/StandsOut';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv516_63_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Adrift, Tenants } from './ending';
import { Mourners } from './mourners';
import { BLACK_AND_WHITE } from './uses';

/**
 * Her tears are the same ice cubes that fill the tray, only smaller: 16 to 28 instead of 40.
 * Declared as const so that the pairs keep their fixed length.
 */
const frozen = {
  amount: 9,
  streams: true,
  life: [0.7, 1],
  speed: [60, 190],
  angle: 90,
  spread: 70,
  area: [70, 6],
  pull: -900,
  size: [16, 28],
  spin: [-200, 200],
  picture: art.cube,
} as const;
/**
 * Lifts the jar by 50 from where it stands while it fades, then switches it off after half a
 * second, so that it can't be tapped again.
 */
const rises = clip({ y: { 0.5: 50 }, opacity: { 0.5: 0 }, active: { 0.5: false } }, { onTop: true });
/**
 * Switches the cloud on at the start and off at 2.4, which is why it waits inactive in the scene.
 * Counted from its place at -260 it travels from -320 to 300, right across the mourners, growing
 * as it goes and fading over the last 0.6.
 */
const drifts = clip(
  { active: { 0: true, 2.4: false }, x: { 0: -60, 2.4: 560 }, scale: { 0: 0.4, 0.6: 1, 2.4: 1.3 }, opacity: { 0: 0, 0.3: 1, 1.8: 1, 2.4: 0 } },
  { onTop: true },
);
/**
 * Turns the bolt upside down and back within 0.4 seconds. First and last values are equal, so the
 * loop has no jump.
 */
const flickers = clip({ scaleY: { 0: -1, 0.2: 1, 0.4: -1 }, angle: { 0: 15, 0.2: 0, 0.4: 15 } }, { loops: true, onTop: true });
/**
 * Shakes for a quarter of a second and then lies still: the last key at 1.6 changes nothing but
 * makes the pause before the next ring.
 */
const buzzes = clip({ angle: { 0: 0, 0.05: 7, 0.1: -7, 0.15: 7, 0.2: -7, 0.25: 0, 1.6: 0 } }, { loops: true, onTop: true });

/**
 * The names 0 and 1 are the answer: the controller waits for a tap on either and takes 1, the
 * seaside outfit, as the wrong one. Swapping the clothes without the names would turn the level
 * round.
 */
const Outfits = () => (
  <node name="BtnNode">
    <Sprite picture={art.rail} y={-90} />
    <node name="0" x={-222} y={-250} width={190} height={340}>
      <Clothes of={BLACK_AND_WHITE} size={250}>
        <StandsOut />
      </Clothes>
    </node>
    <node name="1" x={222} y={-250} width={190} height={340}>
      <Clothes of={{ outfit: 'seaside' }} size={250}>
        <StandsOut />
      </Clothes>
    </node>
  </node>
);

/**
 * Several places here follow from the order or from other numbers. The lolly comes before the
 * spade, so the snow lies over it. The messenger comes after the chief, waits at -800, slides to 0
 * and leaves for 800. The cubes take the tray's own measure, 60 apart and scaled by 0.9: the first
 * lies at -210 * 0.9 = -189, the eighth at 189, and they are named from cube1 because the
 * controller counts tears from one. The fridge's three looks are sprites under one node, with
 * rests the one that starts visible.
 */
export const scene = (
  <LevelRoot name="516_lv_63" panel="516_63" shelf={false}>
    <LevelCtrl music="lv516_63_bgm" end="end" />
    <Nature name="ice" land="polar" light="day" bare>
      <Mourners />
    </Nature>
    <node name="lightning" active={false}>
      {[-150, 170].map((x) => (
        <Sprite picture={art.aurora} x={x} y={330}>
          <ClipPlayer clips={{ flickers }} auto />
        </Sprite>
      ))}
    </node>
    <Sprite name="badsmell" picture={art.stink} x={-260} y={150} active={false}>
      <ClipPlayer clips={{ drifts }} />
    </Sprite>
    <Sprite picture={art.bier} x={-84} y={-104} />
    <node name="boby" x={-84} y={-80} angle={4} scale={0.86}>
      <Sprite name="rests" picture={art.fridge.rests} />
      <Sprite name="drinks" picture={art.fridge.drinks} active={false} />
      <Sprite name="open" picture={art.fridge.open} active={false} />
    </node>
    <Figure
      name="father"
      who="father"
      costume="suit"
      look={{ dyes: { main: 'ink', legs: 'ink', trim: 'ink' } }}
      mood="sad"
      x={284}
      y={-190}
      scale={0.72}
    />
    <Figure name="wang" who="neighbour" look={BLACK_AND_WHITE} mood="sad" x={116} y={-330} scale={1.02}>
      <node name="tears" active={false} y={40}>
        <Worn on="face" />
        <Particles of={frozen} />
      </node>
      <Thing name="squeaker" of="rubberChicken" look="squeaking" x={-96} y={120} scale={0.8} active={false} />
    </Figure>
    <Thing name="chief" of="penguin" x={-52} y={-336} scale={1.14} />
    <Sprite picture={art.tray} y={440} scale={0.9} />
    {Array.from({ length: 8 }, (_, i) => (
      <Sprite name={`cube${i + 1}`} picture={art.cube} x={(i * 60 - 210) * 0.9} y={440} active={false} />
    ))}
    <Sprite name="lolly" picture={art.lolly} x={274} y={-290} />
    <node name="spade" x={276} y={-280} width={170} height={170}>
      <node name="bag" y={-64}>
        <Thing of="spade" x={-26} y={4} scale={0.86} angle={-14}>
          <StandsOut />
        </Thing>
        <Sprite picture={art.heap} />
      </node>
    </node>
    <Thing name="jar" of="clayJar" x={-258} y={-378} scale={0.9}>
      <ClipPlayer clips={{ rises }} />
      <StandsOut />
      <Sprite picture={art.smelly} y={36} />
    </Thing>
    <Sprite name="note" picture={art.note} x={-122} y={0} scale={0.8} />
    <Sprite name="leaflet" picture={art.leaflet} x={-296} y={-176} scale={0.8} />
    <Thing name="hole" of="iceHole" x={-196} y={-576} scale={1.3}>
      <Within>
        <Thing name="seal" of="seal" y={-64} scale={0.8} />
      </Within>
    </Thing>
    <Sprite picture={art.sledge} y={-470} />
    <Prop name="onion" of="onion" size={84} x={-284} y={-490} />
    <Sprite name="dumplings" picture={art.dumplings} x={-180} y={-446} scale={0.84} />
    <Sprite name="photo" picture={art.photo} x={-76} y={-436} scale={0.88} />
    <Sprite name="spoon" picture={art.spoon} x={28} y={-444} scale={0.8} />
    <Thing name="phone" of="phone" look="ringing" x={130} y={-494} scale={0.54}>
      <ClipPlayer clips={{ buzzes }} auto />
      <StandsOut />
    </Thing>
    <Thing name="chicken" of="rubberChicken" look="squeaking" x={236} y={-494} scale={0.56} />
    <node name="recordNode" x={-800} y={-300}>
      <Thing of="penguin" look="runs" scale={1.5} />
      <Prop name="radio" of="radio" size={140} x={-10} y={80}>
        <node name="mouth" y={76} />
        <Sprite picture={art.strawberry} x={-34} y={34} />
      </Prop>
    </node>
    <node name="popup" active={false} width={720} height={1900}>
      <Veil />
      <Sprite name="message" picture={art.message} y={40}>
        <ClipPlayer usual="popIn" auto />
      </Sprite>
    </node>
    <node name="startScene">
      <Room wall="panels" floor="planks" light="day" />
      <Sprite picture={art.porthole} x={-236} y={70} scale={0.9} />
      <Sprite picture={art.porthole} x={236} y={70} scale={0.9} />
      <Sprite name="gudiehint1" picture={art.invitation} y={330} />
      <Outfits />
      <Figure name="guest" who="neighbour" mood="puzzled" pose="think" y={-410} scale={1.06} />
    </node>
    <node name="end" active={false}>
      <Tenants />
      <Adrift />
    </node>
  </LevelRoot>
);
