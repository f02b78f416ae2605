/*
 * Builds the whole node tree of the level: the passing land, the bike with all that hangs on it,
 * the bar, the counter and the ending, which stays hidden until the end. The controller reaches
 * the nodes by name, so a name can't be changed here alone. The number at the end of a name is the
 * id of its find, and finds, FASTER and the order in the FindBar follow the same numbers. The
 * controller passes each new speed to Ride, and the scenery, flames and counter are built from the
 * parts that belong to it.
 */
import { Nature, Thing, Worn } from 'art/components';
import { CounterPill } from 'art/components/ui/pills';
import { ClipPlayer, clip, Label, type Markup, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { SpotCom } from 'kits/find/entities';
import { FindBar } from 'kits/find/FindBar';
import { FindSystems } from 'kits/find/FindSystems';
import { ANI } from 'kits/find/Icon2Scale';
import { Load } from 'kits/ride/Load';
import { AtSpeed, Flutters, GoesBy, Ride, Speedo } from 'kits/ride/Ride';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { Bike } from './bike';
import { LevelCtrl_316_16 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Arrival } from './ending';
import { Van } from './van';

/** What a finger carries away is found there. */
const Spot = (place: { name: string; x?: number; y?: number }) => (
  <node {...place} width={1} height={1} active={false}>
    <SpotCom />
  </node>
);

/**
 * All ten finds bring the speed to 200 * 93.4, about 18,700. Without the ring, the staff, the fish
 * or the chest it is at most half of that, below 11000, so the wheels burn only when these four
 * are gone.
 */
const Fire = ({ x }: { x: number }) => (
  <Sprite picture={art.fire} x={x} scale={0.8}>
    <AtSpeed from={11000} />
    <ClipPlayer clips={{ flares }} auto />
  </Sprite>
);
/**
 * Both feathers share this name on purpose: giveRing picks the rider's direct children by it and
 * passes them to feelOn for the ring.
 */
const Feather = ({ x }: { x: number }) => (
  <Sprite name="feather" picture={art.feather} x={x} y={98}>
    <Worn on="fringe" />
    {/* No lower: the master's face is behind them. */}
    <Flutters by={52} />
  </Sprite>
);

/**
 * The shaking is over after 0.26 seconds; the last key only holds still until 1.6, as a pause
 * before the next round. It isn't on auto: free() starts it.
 */
const trembles = clip({ angle: { 0.05: 8, 0.1: -8, 0.15: 6, 0.2: -6, 0.26: 0, 1.6: 0 } }, { onTop: true, loops: true });
/**
 * One stroke for each beat, so it doesn't loop. It ends after 0.12 seconds, and beats are never
 * closer than 0.17, so a stroke is over before the next one.
 */
const knocks = clip({ angle: { 0.05: [-34, 'quadOut'], 0.12: [0, 'quadIn'] } }, { onTop: true });
/**
 * A full turn, so the loop closes without a jump.
 */
const spins = clip({ angle: { 0.3: -360 } }, { onTop: true, loops: true });
/**
 * The flame is longest about when it is lowest, and both scales end where they began, so no jump
 * shows.
 */
const flares = clip({ scaleX: { 0: 0.6, 0.08: 0.9, 0.16: 0.6 }, scaleY: { 0: 0.9, 0.1: 0.6, 0.16: 0.9 } }, { loops: true });
const flickers = clip({ scale: { 0: 0.7, 0.07: 1.15, 0.14: 0.7 }, angle: { 0: 0, 0.14: 14 } }, { onTop: true, loops: true });

/**
 * What comes later lies on top: the large hat over the beanie. If the beanie goes first, bring()
 * lets the hat drop from y 158 to 108. The node brow has no picture, and only shows where the ring
 * is to be carried; band is the ring on the master's head, hidden until giveRing pops it in.
 */
const Hats = (): Markup => [
  <BubbleAt place="shade" firm />,
  <Load name="beanie_3" y={118} w={140} h={70} below={122}>
    <Worn on="fringe" />
    <Sprite picture={art.beanie} />
  </Load>,
  // Where the ring belongs: his hats still fly when he himself is bare, and he would be as wide as their way.
  <node name="brow" y={80} width={110} height={60}>
    <Worn on="fringe" />
  </node>,
  <Sprite name="band" picture={art.ring} y={80} active={false}>
    <Worn on="fringe" />
  </Sprite>,
  // On the left its brim tapers off: felt farther out, it would go when somebody grabs the staff by its golden head.
  <Load name="hat_4" y={158} w={248} h={107} below={29} anchorX={0.435}>
    <Worn on="fringe" />
    <node name="brim" y={8} width={150} height={24} />
    <Thing name="crow" of="crow" y={60} scale={0.8} active={false} />
    <Thing of="bambooHat" scale={1.5} />
  </Load>,
];
/**
 * It stands at the same y as its sharp picture and comes later in Land, and so covers it. The 3000
 * is also STORM in the controller, so the wind starts to howl when the land blurs: keep the two
 * equal.
 */
const Blur = ({ of, y }: { of: keyof typeof art.blurs; y: number }) => (
  <Sprite picture={art.blurs[of]} y={y}>
    <GoesBy again={300} share={0.15} />
    <AtSpeed from={3000} />
  </Sprite>
);
/**
 * From back to front: the farther a layer is, the smaller its share of the speed, 0.04 for the
 * peaks and 0.4 for the cliff, which makes the land look deep. The van drives between these two,
 * on the far lane.
 */
const Land = (): Markup => [
  <Nature name="land" land="mountain" light="morning" bare />,
  <Sprite picture={art.peaks} y={230}>
    <GoesBy again={art.TILE} share={0.04} />
  </Sprite>,
  <Van />,
  <Sprite picture={art.cliff} y={90}>
    <GoesBy again={art.TILE} share={0.4} />
  </Sprite>,
  <Sprite picture={art.road} y={-240}>
    <GoesBy again={art.TILE} />
  </Sprite>,
  <Blur of="cliff" y={90} />,
  <Blur of="road" y={-240} />,
  <Sprite name="wind" picture={art.streaks}>
    <GoesBy again={720} share={0.6} />
    <AtSpeed from={1200} />
  </Sprite>,
];

/**
 * The speed of 200 has to match bikeSpeed in the controller, which multiplies its own number. The
 * paths in onto spell out the node names from view down, so moving or renaming one of them breaks
 * the dragging. Ring and chest start as secret until free() releases them, and each Spot is
 * inactive until carriedAway() counts it. The bike leans by 3 until find 7 sets it straight, and
 * the shade starts at 345, the height for the parasol in ABOVE.
 */
export const scene = (
  <LevelRoot name="316_lv_16">
    <Ride speed={200} />
    <LevelCtrl />
    <FindSystems aniType={ANI.straight} />
    <Land />
    <node name="view" x={64} y={-330} scale={1.14}>
      <Bike
        angle={3}
        behind={[
          <Load name="robes_1" x={-276} y={100} w={230} h={165}>
            <Sprite picture={art.robes} y={150} />
          </Load>,
          // As slim as it is drawn: the robes are seen on both sides of it.
          <node name="staff" x={-304} y={290} width={38} height={420}>
            <node name="weight" y={5} width={116} height={42} />
            <Draggable onto={['view/bike/rider']} hits="boxes" after="lies" />
            <Sprite picture={art.staff} />
          </node>,
        ]}
        master={<Hats />}
        rider={[
          <Feather x={-4} />,
          <Feather x={14} />,
          <Sprite name="pin" picture={art.pin} x={-24} y={70} active={false}>
            <Worn on="fringe" />
          </Sprite>,
          <Sprite picture={art.scarf} x={-20} y={-6}>
            <Worn on="fringe" />
            <Flutters />
          </Sprite>,
          <node name="ring" y={80} width={110} height={60}>
            <Worn on="fringe" />
            <Draggable onto={['view/bike/master']} hits="boxes" isSecret />
            <ClipPlayer clips={{ trembles }} />
            <Sprite picture={art.ring} />
          </node>,
        ]}
      >
        <Load name="parasol_2" x={-128} y={470} w={300} h={120}>
          <Sprite name="open" picture={art.parasol.open} y={-60} scale={0.88} />
          <Sprite name="folded" picture={art.parasol.shut} y={-60} active={false} />
        </Load>
        <node name="chest" x={-146} y={152} width={150} height={100} anchorY={0} scale={0.95}>
          <Draggable onto={['view/bike/chest']} after="lies" isSecret />
          <ClipPlayer clips={{ trembles }} />
          <Sprite picture={art.chest} />
          <Sprite name="sleeve" picture={art.sleeve} y={58} />
        </node>
        <Load name="fish_8" x={-138} y={84} w={120} h={56}>
          <Sprite picture={art.fish} scale={0.8} />
        </Load>
        <Sprite name="tail" picture={art.tail} x={-58} y={128}>
          <ClipPlayer clips={{ knocks }} />
        </Sprite>
        <Fire x={-90} />
        <Fire x={130} />
        <Sprite name="whirl" picture={art.whirl} x={-8} y={104} active={false}>
          <ClipPlayer clips={{ spins }} auto />
        </Sprite>
        {/* Where the feathers sway, faster than a finger comes. Until he is bare, his hats are there. */}
        <node name="plume" x={-26} y={368} width={120} height={160} active={false} />
        <Spot name="ring_5" x={-140} y={330} />
        <Spot name="staff_7" x={-30} y={250} />
        <Spot name="chest_10" />
        <Load name="brake_9" x={-196} y={20} w={130} h={90}>
          <Sprite name="sparks" picture={art.sparks} x={60} y={46}>
            <ClipPlayer clips={{ flickers }} auto />
          </Sprite>
          <Sprite picture={art.brake} y={46} />
        </Load>
        <Sprite name="bars" picture={art.bars} x={-130} y={-34} scale={1.3} active={false} />
        <Load name="horse_6" x={190} y={120} w={150} h={130}>
          <Thing of="rockingHorse" scale={1} />
          <Sprite picture={art.badge} y={40} />
        </Load>
      </Bike>
    </node>
    <node name="shade" x={-120} y={345} />
    <node name="milestone" x={420} y={-424} width={100} height={130} anchorY={0}>
      <GoesBy again={2600} />
      <AtSpeed to={2600} />
      <Sprite picture={art.milestone} />
      <Label name="word" text="108000里" size={26} color={0x4a3560} y={54} />
    </node>
    <FindBar inRow={5} titles={['袈裟', '阳伞', '小帽', '斗笠', '金箍', '木马', '金箍棒', '木鱼', '刹车', '空箱子']}>
      <Sprite picture={art.icons.robe} />
      <Sprite picture={art.parasol.open} scale={0.17} y={-17} />
      <Sprite picture={art.beanie} scale={0.33} y={7} />
      <Thing of="bambooHat" scale={0.34} y={-12} />
      <Sprite picture={art.ring} scale={0.56} y={-4} />
      <Thing of="rockingHorse" scale={0.42} y={-27} />
      <Sprite picture={art.icons.staff} />
      <Sprite picture={art.fish} scale={0.52} y={-15} />
      <Sprite picture={art.brake} scale={0.42} x={3} />
      <Sprite picture={art.chest} scale={0.38} y={-19} />
    </FindBar>
    <CounterPill name="count" icon="stopwatch" text="时速 8 公里" x={-190} y={-426}>
      <Speedo />
    </CounterPill>
    <Arrival />
  </LevelRoot>
);
