/*
 * Stages what happens at the bridge. End is a tree of named nodes, and the reactions are lists of
 * cues that find their targets by name, so a node and the cues that address it must be renamed
 * together. Both endings begin with the same arrival and then part. A lost ending is put together
 * from two flags: being dressed chooses the mother over the ferry and adds the scene with the
 * rubber, while being light chooses what the guard says and leaves out the sinking scales.
 * Dressing is a reaction of its own, in which the side sets the colours and band 0 adds a move.
 */
import { Figure, Prop, Road, Thing } from 'art/components';
import { Worn } from 'art/components/Worn';
import { ClipPlayer, Label, Sprite } from 'engine';
import type { Side } from 'kits/runner/GatePlate';
import type { Reaction } from 'kits/story/cues';
import { KeptFree } from 'kits/story/Speech';
import { PanelBar } from 'panel/TimeHintPanel';
import { badge, bridge, ferry, limitOnPole, scales } from './drawings';
import { lines } from './lines';

/** Below the robe he wears what everybody wears in his class. */
export const dressed = (side: Side, band: number): Reaction => [
  { who: 'front', look: 'open', meanwhile: band < 5 },
  { who: 'boots', shown: false, meanwhile: true },
  {
    who: 'hero',
    wears: {
      outfit: 'tracksuit',
      hat: null,
      dyes: { second: side === 'left' ? 'blue' : 'red', legs: side === 'left' ? 'blue' : 'red' },
      sewn: [{ bone: 'chest', art: badge }],
    },
    pose: 'hips',
    mood: 'smug',
    clip: 'jelly',
    ...(band === 0 && { to: { y: 0, scale: 0.62 } }),
  },
];

/**
 * Shared by won and lost, which spread it into their own lists. The flight is hidden before the
 * place starts moving in from x 200, so nothing is still flying about when the weighing is
 * announced.
 */
const arrives: Reaction = [
  { who: 'flight', shown: false },
  { who: 'place', from: { x: 200 }, sound: 'lv316_step' },
  { who: 'dayong', says: lines.arrived },
];

/**
 * The guard steps down from y -250 to -452 while the place grows to 1.68 in 1.4 seconds, and the
 * pause of 0.6 lets that be seen before the girl speaks. Only after her line do mother and girl
 * move lower as well. In the last entry, as const keeps the pose and the mood as literals; a plain
 * map would widen them to string.
 */
export const won: Reaction = [
  ...arrives,
  { who: 'guard', clip: 'nod', mood: 'happy' },
  { who: 'barrier', look: 'up', sound: '300_ef_door_open_lock' },
  { who: 'guard', to: { x: -262, y: -452 }, seconds: 0.6, meanwhile: true },
  { who: 'place', to: { y: -250, scale: 1.68 }, seconds: 1.4, ease: 'sineInOut', sound: 'lv316_step' },
  { wait: 0.6 },
  { who: 'endXiaoman', pose: 'point', says: lines.feet },
  { who: 'flown', clip: 'fadeIn', meanwhile: true },
  { who: 'mother', to: { x: 280, y: -420 }, seconds: 0.6, meanwhile: true },
  { who: 'endXiaoman', to: { x: 196, y: -470 }, seconds: 0.6, meanwhile: true },
  ...['guard', 'mother', 'endXiaoman'].map((who) => ({ who, pose: 'crouch', mood: 'shocked', meanwhile: true }) as const),
];

/** She gives him back what he has lent her. */
const RUBBER: Reaction = [
  { who: 'endXiaoman', pose: 'wave', says: lines.classmate },
  { who: 'endXiaoman', pose: 'offer', meanwhile: true },
  { who: 'rubber', clip: 'popIn' },
  { who: 'rubber', clip: 'popOut', sound: '300_ef_release' },
  { who: 'returned', clip: 'popIn' },
];
/**
 * Scales and place both rest at -390 and go to -420, 30 lower. The two moves run together, so
 * target and duration must stay equal in both, or the chair would part from the platform. It is
 * played when isLight is false.
 */
const SINKS: Reaction = [
  { who: 'scales', to: { y: -420 }, seconds: 0.2, sound: '110_4_8', meanwhile: true },
  { who: 'place', to: { y: -420 }, seconds: 0.2 },
];

/** He is too heavy; or he is light enough, and no emperor. */
export const lost = (isDressed: boolean, isLight: boolean): Reaction => [
  { who: 'endTailor', shown: isDressed },
  // Nobody speaks to her, and behind her lies what the guard speaks of.
  { who: 'mother', shown: isDressed },
  { who: 'ferry', shown: !isDressed },
  ...arrives,
  ...['dayong', 'laoqian'].map((who) => ({ who, mood: 'sad', move: null, meanwhile: true }) as const),
  ...(isLight ? [] : SINKS),
  { who: 'guard', pose: 'wave', mood: 'angry', meanwhile: true },
  { who: 'stop', clip: 'popIn' },
  { who: 'guard', says: isLight ? lines.uniform : lines.tooMuch },
  ...(isDressed ? RUBBER : []),
  { who: 'hero', mood: 'sad', wait: 2 },
];

/**
 * The outer two hang 20 lower than the middle one, and -x / 3 turns them by 12 and -12 degrees,
 * which brings their strings together. Loads belong at negative y, below them.
 */
const Balloons = () => (
  <node>
    {[-36, 0, 36].map((x, i) => (
      <Prop of="balloon" size={96} isCentred x={x} y={i === 1 ? 84 : 64} angle={-x / 3} />
    ))}
  </node>
);
/** Around (0, 0), below three balloons. */
export const FlyingBath = () => (
  <node>
    <Balloons />
    <Thing of="bath" look="foam" shadow={false} y={-50} scale={0.5} />
  </node>
);
/**
 * Built like the bath, with the load under the same three balloons, and without a shadow because
 * it is in the air. The bear and the ball hang at either side of the horse.
 */
export const FlyingToys = () => (
  <node>
    <Balloons />
    <Thing of="rockingHorse" shadow={false} y={-56} scale={0.72} />
    <Prop of="teddy-bear" size={84} isCentred x={-74} y={-20} angle={12} />
    <Prop of="soccer-ball" size={60} isCentred x={76} y={-26} />
  </node>
);
/** What he could do without is on a trip of its own. */
const Flown = () => (
  <node name="flown" y={452} active={false}>
    <ClipPlayer usual="float" auto />
    <node x={-196}>
      <FlyingBath />
    </node>
    <Prop of="balloon" size={84} isCentred x={20} y={60} />
    <Prop of="teddy-bear" size={84} isCentred x={20} y={-18} />
  </node>
);

/** Where the avenue ends there is a river, a bridge, and a guard who knows no emperors. */
export const End = () => (
  <node name="end" active={false}>
    <Road side="country" light="evening" />
    <PanelBar />
    <Sprite picture={bridge} />
    <Sprite picture={limitOnPole} x={300} y={40} />
    <Sprite name="ferry" picture={ferry} x={272} y={-160} active={false}>
      <ClipPlayer usual="float" auto />
    </Sprite>
    <Thing name="barrier" of="checkpoint" x={-16} y={-236} scale={1.1} />
    <Sprite name="scales" picture={scales} y={-390} />
    <node name="place" y={-390} />
    <Figure name="guard" who="guard" x={-262} y={-250} scale={0.8}>
      <Prop name="stop" of="stop-sign" size={130} isCentred active={false} y={30}>
        <Worn on="thingR" />
        <KeptFree />
        <Label text="停" size={70} />
      </Prop>
    </Figure>
    <Figure name="mother" who="mother" x={282} y={-330} scale={0.8} />
    <Figure name="endXiaoman" who="girl" facing="left" x={230} y={-410} scale={0.8} />
    <Figure name="endTailor" who="charmer" active={false} pose="receive" facing="left" mood="smug" x={-268} y={-440} scale={0.8} />
    <Flown />
    <node name="poster" y={85} width={700} height={1050} />
    <Thing name="rubber" of="eraser" active={false} x={146} y={-342} scale={0.6} />
  </node>
);
