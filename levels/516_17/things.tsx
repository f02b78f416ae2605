import { Figure, Skeleton, Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, Mask, type NodeFields, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';
import { people } from './people';
import { lv516_17_role as Role } from './role';
import { Snack } from './Snack';

/** An adult is some 260 high. */
const SIZE = 0.68;
/** Here the walls meet the floor. */
const WALL = 62;
/** The middle of the carpet. */
export const CENTRE = -205;

interface Somebody extends NodeFields {
  /** From 0. */
  id: number;
  /** Whoever hides has to be found first. */
  hides?: boolean;
  children?: Markup;
}
/** Waits for a loudspeaker, which takes them away from here. */
const Somebody = ({ id, hides = false, children, ...place }: Somebody): Markup => {
  const person = people[id];
  return (
    <node name={`${id + 1}`} zIndex={-(place.y ?? 0)} {...place}>
      <LevelTargetItem isbreathe interactable={!hides} />
      {person && <Figure name="waits" who={person.who} {...person.waits} scale={SIZE} />}
      {children}
    </node>
  );
};

/** They want neither a hammer nor a remote. */
const PEOPLE = [1, 2, 3, 4, 5, 6, 7].map((name) => `floor/${name}`);

/** Whoever dances past a chair would hide who sits in it, and so the chairs are drawn before the whole circle. */
const SEATED = 368;
/** A loudspeaker on the arm of the chair is for whoever sits in it. */
const Seat = () => <node name="rect" y={112} width={184} height={256} />;

/** All around the carpet, which is free. Who is nearer gets a loudspeaker first. */
export const Waiting = (): Markup => [
  <Somebody id={3} x={112} y={-436}>
    <node name="rect" x={-60} y={62} width={210} height={100} />
  </Somebody>,
  <Sprite name="plate" picture={art.biscuits[0] ?? null} x={-30} y={-446} scale={1.25} zIndex={460}>
    <Snack eater="floor/stand3" />
    {['bite', 'bite2'].map((name) => (
      <Sprite name={name} picture={art.biscuit} active={false} />
    ))}
  </Sprite>,
  <Somebody id={5} x={282} y={-430}>
    <Sprite picture={art.newspaper} y={106} scale={1.45} />
  </Somebody>,
  <Somebody id={2} x={-268} y={-420}>
    <node name="rect" y={66} width={180} height={220} />
  </Somebody>,
  <Thing name="desk" of="schoolDesk" x={-264} y={-452} scale={0.9} zIndex={452}>
    <Sprite picture={art.homework} y={112} />
  </Thing>,
  <Somebody id={1} x={-96} y={-372} />,
  <Thing name="greenChair" of="armchair" tone="green" x={-272} y={-204} scale={0.86} zIndex={SEATED} />,
  <Somebody id={0} x={-272} y={-190} zIndex={SEATED + 1}>
    <Seat />
  </Somebody>,
  <Thing name="pinkChair" of="armchair" tone="pink" x={272} y={-174} scale={0.86} zIndex={SEATED} />,
  <Somebody id={6} x={272} y={-160} zIndex={SEATED + 1}>
    <Seat />
  </Somebody>,
];

/** 阿强 does not hide: he gets ready. */
export const Cupboard = (): Markup => [
  <Sprite picture={art.cupboard} x={-262} y={WALL} scale={1.4} zIndex={-WALL - 4} />,
  <Somebody id={7} hides x={-266} y={WALL + 2} scale={0.84}>
    <node name="rect" x={4} y={172} width={190} height={352} />
  </Somebody>,
  <Thing name="door" of="door" tone="coral" w={146} h={288} x={-262} y={WALL} zIndex={-WALL - 1}>
    <Sprite picture={art.gapLight} scale={1.4} />
    <Sprite name="shoes" picture={art.shoeTips} y={-2} scale={1.4} />
  </Thing>,
];

const SCREEN = { width: 202, height: 117 };
/** What is drawn for a screen 148 wide. */
const ON_SCREEN = 1.365;
/** 咪咪 sleeps where it is warm; in there 王姐 reads the news. */
export const Television = (): Markup => [
  <node name="television" x={-12} y={WALL} width={250} height={218} anchorY={0} zIndex={-WALL - 4}>
    <Thing of="tv" scale={0.9} />
    <Sprite picture={art.newsdesk} y={150} scale={ON_SCREEN} />
    <Sprite picture={art.tea} x={46} y={134} scale={ON_SCREEN} />
  </node>,
  <Somebody id={4} x={-12} y={WALL + 208} zIndex={-WALL - 2}>
    <Thing of="cat" look="sleeps" scale={0.85} />
    <Sprite name="paw" picture={art.paw} x={54} y={14} angle={180} scale={1.35} active={false} />
    <node name="rect" y={50} width={130} height={84} />
  </Somebody>,
  <node name="9" x={-12} y={WALL + 150} zIndex={-WALL - 3}>
    <LevelTargetItem interactable={false} />
    <Sprite picture={art.dark} scale={ON_SCREEN} />
    <node name="news" active={false} {...SCREEN}>
      <Mask />
      <Sprite picture={art.newsdesk} scale={ON_SCREEN} />
      <Figure name="waits" who="neighbour" {...people[8]?.waits} y={-112} scale={0.42} />
      <Sprite picture={art.desk} scale={ON_SCREEN} />
    </node>
    {/* Down to the foot of the cabinet: that is where one puts a loudspeaker. */}
    <node name="rect" y={-42} width={260} height={226} />
  </node>,
];

/** 老李 has been bricked in by himself. */
export const Walled = (): Markup => [
  <Sprite picture={art.niche} x={256} y={WALL} scale={1.36} zIndex={-WALL - 4} />,
  <Somebody id={9} hides x={256} y={WALL + 4}>
    <node name="rect" y={148} width={200} height={308} />
  </Somebody>,
  <node name="wall" x={256} y={WALL} width={194} height={304} anchorY={0} zIndex={-WALL - 1}>
    <Sprite name="plaster" picture={art.freshPlaster} scale={1.36} />
    <Sprite name="crumbs" picture={art.crumbs} y={120} scale={1.4} active={false} />
  </node>,
  <Sprite name="hammer" picture={art.hammer} x={138} y={WALL - 14} angle={-8} scale={1.2} zIndex={-WALL + 14}>
    <Draggable onto={['floor/wall']} refusedBy={[...PEOPLE, 'floor/door']} hits="on" grows={1.2} />
  </Sprite>,
];

export const Remote = (): Markup => (
  <Thing name="control" of="remote" look="television" x={252} y={-112} angle={-72} scale={0.8} zIndex={SEATED + 2}>
    <Draggable onto={['floor/television']} refusedBy={PEOPLE} hits="on" grows={1.2} />
  </Thing>
);

const thump = clip(
  { scaleY: { 0.08: [1.05, 'quadOut'], 0.2: [1, 'quadIn'], 0.4613: 1 }, scaleX: { 0.08: [0.98, 'quadOut'], 0.2: [1, 'quadIn'] } },
  { onTop: true, loops: true },
);
/** Every loudspeaker ends here, in the middle of the carpet. */
export const Tower = (): Markup => (
  <node name="tower" y={CENTRE - 8} zIndex={8 - CENTRE}>
    <ClipPlayer clips={{ thump }} auto />
    {[5, 3, 2].flatMap((many, row) =>
      Array.from({ length: many }, (_, i) => (
        <Sprite picture={art.loudspeaker} x={(i - (many - 1) / 2) * 58} y={42 + row * 81} scale={0.72} active={false} />
      )),
    )}
  </node>
);

const mao = clip(
  { y: { 0.12: [16, 'quadOut'], 0.23: [0, 'quadIn'] }, angle: { 0.23: [9, 'sineInOut'], 0.69: [-9, 'sineInOut'], 0.92: 0 } },
  { onTop: true, loops: true },
);
/** Everybody's place on the carpet. */
export const Roles = (): Markup => [
  <node name="circle" y={CENTRE} scaleY={0.62}>
    {people.map((_, id) => (
      <node name={`role${id}`}>
        <Role id={id} radian={0.6 * id} stand={`floor/stand${id}`} />
      </node>
    ))}
  </node>,
  ...people.map((person, id) => (
    <node name={`stand${id}`}>
      {person ? (
        <Figure name="dancer" who={person.who} {...person.dances} scale={SIZE} active={false}>
          <Skeleton animations={{ [person.dance[0]]: { move: person.dance[1] } }} />
          <BubbleAt place={`floor/stand${id}/words`} firm />
        </Figure>
      ) : (
        <Thing name="dancer" of="cat" look="startled" scale={1.15} active={false}>
          <ClipPlayer clips={{ mao }} />
          <BubbleAt place={`floor/stand${id}/words`} firm />
        </Thing>
      )}
      <node name="words" y={person && !['girl', 'boy'].includes(`${person.who}`) ? 268 : 205} />
    </node>
  )),
];
