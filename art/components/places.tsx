/** Places as markup: what stands in them stands between their tags. All coordinates are those of the level. */

import { picture } from 'art';
import * as kit from 'art/places';
import type { CorridorPlan, SideDoor as Plan } from 'art/places/corridor';
import type { NaturePlan } from 'art/places/nature';
import type { DoorPlan, RoomPlan, WindowPlan } from 'art/places/room';
import type { StreetPlan } from 'art/places/street';
import { type Markup, type Picture, parted, Sprite } from 'engine';
import { inDrawing, onStage } from './Place';
import { SideDoor } from './SideDoor';
import { onRoad } from './spots';
import { type Around, itemMarkup, staged } from './staged';
import { OnTrack, Track } from './Track';

const list = <T,>(one: T | readonly T[] | undefined): readonly T[] => (one === undefined ? [] : Array.isArray(one) ? one : [one as T]);
const inWall = <T extends { x: number; y?: number }>({ x, y, ...words }: T): T =>
  ({ ...words, ...(y === undefined ? { x: inDrawing({ x, y: 0 }).x } : inDrawing({ x, y })) }) as T;

export const Room = ({ children, ...fields }: Omit<RoomPlan, 'furniture'> & Around): Markup => {
  const [node, { window, door, ...plan }] = parted(fields);
  return staged(node, children, (furniture) =>
    kit.room({ ...plan, raised: node.y ?? 0, window: list<WindowPlan>(window).map(inWall), door: list<DoorPlan>(door).map(inWall), furniture }),
  );
};

/** A street; each house has its door, named such as "bakery door". */
export const Street = ({ children, ...fields }: Omit<StreetPlan, 'things'> & Around): Markup => {
  const [node, plan] = parted(fields);
  return staged(node, children, (things) => kit.street({ ...plan, things }));
};

/** Open country, with trees and houses of its own. */
export const Nature = ({ children, ...fields }: Omit<NaturePlan, 'things'> & Around): Markup => {
  const [node, plan] = parted(fields);
  return staged(node, children, (things) => kit.nature({ ...plan, things }));
};

type Doors = { readonly doors?: readonly (Plan & { name?: string })[] };

/** A corridor that runs away from the viewer; its doors are `SideDoor`s, named "door", "door2" and so on unless they say otherwise. */
export const Corridor = ({ children, ...fields }: Omit<CorridorPlan, 'things' | 'doors'> & Doors & Around): Markup => {
  const [node, { doors = [], ...plan }] = parted(fields);
  const sides = doors.map((door, i) => {
    const { x, y } = kit.sideDoor(door, 'day');
    return <SideDoor name={door.name ?? `door${i ? i + 1 : ''}`} {...onStage({ x, y })} plan={door} look={door.look ?? 'closed'} />;
  });
  return staged(node, children, (things) => kit.corridor({ ...plan, things }), sides);
};

/** A road that runs away from the viewer. With `speed` it goes by below the runners, and its `Track` knows how far they have come. */
export const Road = ({ children, ...fields }: Omit<kit.RoadPlan, 'things' | 'bare'> & { speed?: number } & Around): Markup => {
  const [node, plan] = parted(fields);
  const beside = kit.verge(plan.side).map(({ item, lane, far }) => {
    const { scale, ...spot } = onRoad(lane, far);
    const size = scale * (item.scale ?? 1);
    const place = { ...spot, scaleX: size, scaleY: size, children: <OnTrack lane={lane} far={far} again /> };
    return 'art' in item ? <Sprite {...place} picture={picture(item.art, { light: plan.light })} /> : itemMarkup(item, place, place.children);
  });
  const track = <Track {...plan} ground="./ground" />;
  return staged(node, [track, beside, children], (things) => kit.road({ ...plan, bare: true, things }), [
    <node name="ground" {...onStage({ x: 0, y: 0 })} />,
    <Motifs {...plan} />,
    <Litter {...plan} />,
  ]);
};

type Ground = Pick<kit.RoadPlan, 'side' | 'light'>;

/** Lies flat on the road, and comes again and again. */
const Flat = ({ picture, lane = 0, far }: { picture: Picture; lane?: number; far: number }): Markup => {
  const { scale, ...spot } = onRoad(lane, far);
  return (
    <Sprite picture={picture} {...spot} scaleX={scale} scaleY={scale * scale}>
      <OnTrack lane={lane} far={far} again isFlat />
    </Sprite>
  );
};

/** They lie on the ground, at equal distances. */
const Motifs = ({ side, light }: Ground): Markup => {
  const picture = kit.motif(side, light);
  const [near, far, count] = [0.5, kit.depthOf(side), 9];
  return (
    picture && (
      <node name="motifs">
        {Array.from({ length: count }, (_, i) => (
          <Flat picture={picture} far={near + ((i + 0.5) * (far - near)) / count} />
        ))}
      </node>
    )
  );
};

/** So far from one to the next. */
const APART = 0.8;
const LITTERED = [-0.9, 0.6, -0.25, 1, 0.1, -0.7, 0.85] as const;
const Litter = ({ side, light }: Ground): Markup => {
  const pictures = kit.litter(side, light);
  return pictures.length ? (
    <node name="litter">
      {Array.from({ length: Math.floor((kit.depthOf(side) - 0.5) / APART) }, (_, i) => (
        <Flat picture={pictures[i % pictures.length] as Picture} lane={LITTERED[i % LITTERED.length] ?? 0} far={0.6 + i * APART} />
      ))}
    </node>
  ) : null;
};
