import { Prop } from 'art/components';
import { type Markup, type Node, Sprite } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { ANIMALS, type Animal, ROLES } from './roles';

/** Where an animal can hide, in the order of their roles, and what takes it there: x, y, width, height around it. x 720 is the middle compartment. */
export const PLACES = {
  berth: [484, 284, [0, -4, 216, 170]],
  seat: [728, 24, [0, -44, 200, 210]],
  coat: [862, 120, [-6, -6, 150, 200]],
  bunk: [478, 58, [6, 18, 216, 200]],
  blind: [722, 250, [0, 0, 208, 198]],
  case: [-240, 36, [0, -6, 200, 150]],
  niche: [-92, 0, [2, 5, 152, 210]],
  cupboard: [1400, 26, [0, 19, 176, 334]],
  lamp: [112, 250, [0, 40, 150, 220]],
} as const;
export type Place = keyof typeof PLACES;
/** The number of its role. */
export const roleIn = (place: Place): number => Object.keys(PLACES).indexOf(place);

/** All heads are at the same height, so that every hat fits. */
const CROWN = 66;
/** An octopus has its eyes so low that a collar or a newspaper would hide them. */
const sizeOf = (who: Animal): number => (who === 'octopus' ? 0.68 : 1);
const seatOf = (who: Animal) => ({ x: -ANIMALS[who][0] * sizeOf(who), y: CROWN - ANIMALS[who][1] * sizeOf(who), scale: sizeOf(who) });

interface Plan {
  role: number;
  who?: Animal;
  name?: string;
  x?: number;
  y?: number;
  scale?: number;
  active?: boolean;
}
/** An animal that is none. */
export const Guest = ({ role, who = 'penguin', ...node }: Plan): Markup => (
  <node {...node}>
    <Sprite name="back" picture={ROLES[role]?.back ?? null} />
    <Prop name="who" of={who} size={128} isCentred {...seatOf(who)} />
    <Sprite name="front" picture={ROLES[role]?.front ?? null} />
    <Sprite name="hat" picture={ROLES[role]?.hat ?? null} y={CROWN + 3} scale={0.86} />
  </node>
);
/** From now on this guest is another animal, in that role. */
export const recast = (guest: Node, role: number, who: Animal): void => {
  for (const part of ['back', 'front', 'hat'] as const) guest.at(part).the(Sprite).picture = ROLES[role]?.[part] ?? null;
  Object.assign(guest.at('who'), seatOf(who)).the(Prop).of = who;
};
export const Places = (): Markup => (
  <node name="rect">
    {Object.entries(PLACES).map(([name, [x, y, [dx, dy, width, height]]], role) => (
      <node name={name} x={x} y={y}>
        <node name="rect" x={dx} y={dy} width={width} height={height} />
        <LevelTargetItem interactable={name === 'coat'} />
        <Guest name="guest" role={role} scale={0.84} active={false} />
      </node>
    ))}
  </node>
);
