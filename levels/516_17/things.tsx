import { Figure, Skeleton, Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, Mask, type NodeFields, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import * as art from './drawings';
import { people } from './people';
import { lv516_17_role as Role } from './role';

/** An adult is some 180 high. */
const SIZE = 0.47;

interface Somebody extends NodeFields {
  /** From 0. */
  id: number;
  /** Whoever hides has to be found first. */
  hides?: boolean;
  size?: number;
  children?: Markup;
}
/** Waits for a loudspeaker, which takes them away from here. */
const Somebody = ({ id, hides = false, size = SIZE, children, ...place }: Somebody): Markup => {
  const person = people[id];
  return (
    <node name={`${id + 1}`} zIndex={-(place.y ?? 0)} {...place}>
      <LevelTargetItem isbreathe interactable={!hides} />
      {person && <Figure name="waits" who={person.who} {...person.waits} scale={size} />}
      {children}
      <node name="rect" y={person ? 84 : 20} width={50} height={person ? 90 : 30} />
    </node>
  );
};

/** They want neither a hammer nor a remote. */
const PEOPLE = [1, 2, 3, 4, 5, 6, 7].map((name) => `floor/${name}`);

/** All along the walls, so that the carpet is free. */
export const Waiting = (): Markup => [
  <Thing of="armchair" tone="green" x={-294} y={26} scale={0.66} zIndex={-40} />,
  <Somebody id={0} x={-294} y={36} />,
  <Thing of="sofa" tone="pink" x={290} y={-20} w={210} scale={0.66} zIndex={10} />,
  <Somebody id={6} x={290} y={-10} zIndex={12} />,
  <Somebody id={1} x={-116} y={-440} />,
  <Somebody id={2} x={-272} y={-418} />,
  <Thing of="schoolDesk" x={-268} y={-450} scale={0.66} zIndex={450} />,
  <Somebody id={3} x={70} y={-446} />,
  <Sprite picture={art.biscuits} x={-34} y={-450} zIndex={460} />,
  <Somebody id={5} x={280} y={-440}>
    <Sprite picture={art.newspaper} y={72} />
  </Somebody>,
];

/** 阿强 does not hide: he gets ready. */
export const Cupboard = (): Markup => [
  <Sprite picture={art.cupboard} x={-262} y={202} zIndex={-206} />,
  <Somebody id={7} hides x={-266} y={204} />,
  <Thing name="door" of="door" tone="coral" w={104} h={206} x={-262} y={202} zIndex={-203}>
    <Sprite picture={art.gapLight} />
    <Sprite name="shoes" picture={art.shoeTips} y={-2} />
  </Thing>,
];

const SCREEN = { width: 148, height: 86 };
/** 咪咪 sleeps where it is warm; in there 王姐 reads the news. */
export const Television = (): Markup => [
  <node name="television" x={-12} y={200} width={170} height={180} anchorY={0} zIndex={-206}>
    <Thing of="tv" scale={0.66} />
    <Sprite picture={art.newsdesk} y={110} />
    <Sprite picture={art.tea} x={34} y={106} />
  </node>,
  <node name="9" x={-12} y={310} zIndex={-205}>
    <LevelTargetItem interactable={false} />
    <Sprite picture={art.dark} />
    <node name="news" active={false} {...SCREEN}>
      <Mask />
      <Sprite picture={art.newsdesk} />
      <Figure name="waits" who="neighbour" {...people[8]?.waits} y={-88} scale={0.33} />
      <Sprite picture={art.desk} />
    </node>
    <node name="rect" width={90} height={50} />
  </node>,
  <Somebody id={4} x={-12} y={352} zIndex={-204}>
    <Thing of="cat" look="sleeps" scale={0.62} />
    <Sprite name="paw" picture={art.paw} x={40} y={10} angle={180} active={false} />
  </Somebody>,
];

/** 老李 has been bricked in by himself. */
export const Walled = (): Markup => [
  <Sprite picture={art.niche} x={248} y={202} scale={0.95} zIndex={-206} />,
  <Somebody id={9} hides x={248} y={206} />,
  <node name="wall" x={248} y={202} width={120} height={190} anchorY={0} zIndex={-203}>
    <Sprite name="plaster" picture={art.freshPlaster} scale={0.95} />
    <Sprite name="crumbs" picture={art.crumbs} y={120} active={false} />
  </node>,
  <Sprite name="hammer" picture={art.hammer} x={146} y={188} angle={-8} zIndex={-188}>
    <Draggable onto={['floor/wall']} refusedBy={PEOPLE} hits="middle" grows={1.3} />
  </Sprite>,
];

export const Remote = (): Markup => (
  <Thing name="control" of="remote" look="television" x={222} y={44} scale={0.74} zIndex={14}>
    <Draggable onto={['floor/television']} refusedBy={PEOPLE} hits="middle" grows={1.3} />
  </Thing>
);

const mao = clip(
  { y: { 0.12: [16, 'quadOut'], 0.23: [0, 'quadIn'] }, angle: { 0.23: [9, 'sineInOut'], 0.69: [-9, 'sineInOut'], 0.92: 0 } },
  { onTop: true, loops: true },
);
/** Everybody's place on the carpet. */
export const Roles = (): Markup =>
  people.map((person, id) => (
    <node name={`role${id}`}>
      <Role id={id} radian={0.6 * id} circleCenter={{ x: 0, y: -55 }} />
      {person ? (
        <Figure name="dancer" who={person.who} {...person.dances} scale={SIZE} active={false}>
          <Skeleton animations={{ [person.dance[0]]: { move: person.dance[1] } }} />
        </Figure>
      ) : (
        <Thing name="dancer" of="cat" look="startled" scale={0.85} active={false}>
          <ClipPlayer clips={{ mao }} />
        </Thing>
      )}
    </node>
  ));
