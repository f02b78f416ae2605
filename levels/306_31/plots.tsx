/** Allotments, 1440 wide: first what 哼哼 has left of one, then the neighbours'. */
import { Figure, Nature, Prop, Thing } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { Outline } from 'kits/drag/hits';
import * as art from './garden';
import * as pig from './pig';

/** What is held above his head is meant for it, too: a garden grows upwards, and is watered from there. So is what is put down at his feet. */
const AROUND_HIM = [
  { x: -235, y: -66 },
  { x: 228, y: -66 },
  { x: 228, y: 440 },
  { x: -235, y: 440 },
];

/**
 * Scene coordinates run upwards while the drawings run downwards: the hill's top at -292 is 292
 * here, and the flower at 286 is stuck in just below it. Cues swap the children of state by name,
 * with the bare pig showing at first. The flower is kept outside state because it is planted at
 * form 3 and has to outlast the change to 4 and 5. In form 4 the bumps come before the patted pig,
 * so his hair covers their lower edge; red lies over wound and uncovers it on fading.
 */
const Role = (): Markup => (
  <node name="role" x={-40} y={-160} width={390} height={300} anchorY={0}>
    <Outline corners={AROUND_HIM} />
    {/* Beside what grows on top of him, and far from the gardener: from there his words would seem to be the bird's. */}
    <node name="mouth" x={-104} y={250} />
    <node name="state">
      <ClipPlayer usual="breathe" auto />
      <node name="pig">
        <Sprite name="close" picture={pig.pig.close} />
        <Sprite name="open" picture={pig.pig.open} active={false} />
        <Sprite name="fear" picture={pig.pig.fear} active={false} />
        <Sprite name="gulp" picture={pig.pig.gulp} active={false} />
        <Sprite name="bliss" picture={pig.pig.bliss} active={false} />
      </node>
      <Sprite name="1" picture={pig.soil} active={false} />
      <Sprite name="2" picture={pig.wild} active={false} />
      <Sprite name="3" picture={pig.parted} active={false} />
      <node name="4" active={false}>
        <Sprite name="wound" picture={pig.wound} />
        <Sprite name="red" picture={pig.glowing} />
        <Sprite name="normal" picture={pig.nest} active={false} />
        <Sprite picture={pig.patted} />
      </node>
      <node name="5" active={false}>
        <Sprite picture={pig.nest} />
        <Sprite picture={pig.blooming} />
      </node>
    </node>
    <Sprite name="drool" picture={art.drool} y={50} active={false} />
    <Sprite name="flower" picture={pig.peony} x={-20} y={286} scale={1.1} active={false} />
  </node>
);

/**
 * Later children lie over earlier ones, so the dust, the stench, the tools and the rain come after
 * the pig and pass in front of him. They start hidden, and the cues in uses.ts show and move them
 * by name: the spade called hits waits at y 370 and comes down to 195. The stalks carry no names,
 * as nothing addresses them; every second one stands 36 lower, at -96 instead of -60.
 */
export const OwnPlot = (): Markup => (
  <node name="plot">
    <Sprite picture={art.plot} x={0} y={-150} />
    {[-318, -262, 196, 250, 312].map((x, i) => (
      <Sprite picture={art.stalk} x={x} y={-60 - (i % 2) * 36} scale={0.9} />
    ))}
    <Figure name="grandpa" who="grandpa" costume="farmer" mood="shocked" pose="tipHat" x={258} y={-150} scale={0.98} />
    <Role />
    <Sprite name="dust" picture={art.dust} x={-40} y={-40} active={false} />
    <Sprite name="fart" picture={art.stench} x={-40} y={-20} scale={1.6} active={false} />
    <Thing name="combs" of="farmTool" look="rake" x={-190} y={190} angle={-130} scale={0.86} active={false} />
    <Thing name="hits" of="spade" x={45} y={370} angle={-120} scale={1.06} active={false} />
    <Sprite name="pours" picture={art.can} x={-250} y={230} angle={-20} active={false} />
    <Sprite name="rain" picture={art.rain} x={-40} y={150} active={false} />
  </node>
);

/**
 * Shifted by 720, half the panorama's width, so the positions inside are counted from the middle
 * of this plot. The names are also the keys under which uses.ts keeps the answers, and must change
 * together with them. The bare bed has a size of its own because its two signs take turns:
 * tomorrow shows first, later waits hidden.
 */
export const Neighbours = (): Markup => (
  <node name="neighbours" x={720}>
    <Sprite name="hedge" picture={art.hedge} x={-190} y={-40} scale={1.2} />
    <Sprite name="coinBed" picture={art.coinBed} x={170} y={-70} scale={1.1} />
    <node name="bareBed" x={130} y={-300} width={280} height={130}>
      <Sprite picture={art.bareBed} />
      <Sprite name="tomorrow" picture={art.tomorrow} />
      <Sprite name="later" picture={art.later} active={false} />
    </node>
    <Thing name="scarecrow" of="scarecrow" x={-200} y={-380} scale={1} />
    <Prop name="frog" of="frog" size={100} x={-20} y={-470} />
  </node>
);

/** Nearest the viewer, each as large as a hand. */
export const Tools = (): Markup => (
  <>
    <node name="top_items">
      <Sprite name="soil" picture={art.soilSack} x={-282} y={-390} scale={0.96} />
      <Thing name="rake" of="farmTool" look="rake" x={-174} y={-400} scale={0.86} />
      <Thing name="shovel" of="spade" x={-84} y={-396} scale={1.06} />
      <Sprite name="peony" picture={pig.peony} x={10} y={-386} scale={1.08} />
      <Sprite name="can" picture={art.can} x={130} y={-392} />
    </node>
    <node name="bottom_items">
      <Sprite name="forbids" picture={art.forbids} x={-16} y={-556} />
      <Thing name="trough" of="trough" look="full" x={-224} y={-590} scale={1.2}>
        <Sprite name="zhushi" picture={art.steam} y={92} scale={0.8}>
          <ClipPlayer usual="float" auto />
        </Sprite>
      </Thing>
      <Thing name="meal" of="trough" look="empty" x={-40} y={-246} scale={1.3} active={false} />
      <node name="skunk" x={128} y={-570} width={190} height={110} anchorY={0}>
        <Sprite name="asleep" picture={art.asleep} />
        <Sprite name="awake" picture={art.awake} active={false} />
      </node>
    </node>
  </>
);

/**
 * Slightly wider than the panorama's 1440, so that the greenery does not end before the edge does.
 */
export const Green = (): Markup => <Nature land="park" light="morning" w={1450} bare y={40} />;
