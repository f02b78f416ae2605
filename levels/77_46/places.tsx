import { Prop } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { ANIMALS, type Animal, ROLES } from './roles';

/** Where an animal can hide, in the order of their roles; x 720 is the middle compartment. */
export const PLACES = {
  berth: [484, 284],
  seat: [728, 24],
  coat: [862, 120],
  bunk: [478, 58],
  blind: [722, 250],
  case: [-240, 36],
  niche: [-92, 0],
  cupboard: [1400, 26],
  lamp: [112, 250],
} as const;
export type Place = keyof typeof PLACES;

/** All heads are at the same height, so that every hat fits. */
const CROWN = 66;
export const seatOf = (who: Animal) => ({ x: -ANIMALS[who][0], y: CROWN - ANIMALS[who][1] });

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
    <Sprite picture={ROLES[role]?.back ?? null} />
    <Prop name="who" of={who} size={128} isCentred {...seatOf(who)} />
    <Sprite picture={ROLES[role]?.front ?? null} />
    <Sprite picture={ROLES[role]?.hat ?? null} y={CROWN + 3} scale={0.86} />
  </node>
);
export const Places = (): Markup => (
  <node name="rect">
    {Object.entries(PLACES).map(([name, [x, y]], role) => (
      <node name={name} x={x} y={y} width={150} height={160}>
        <LevelTargetItem interactable={name === 'coat'} />
        <Guest name="guest" role={role} scale={0.84} active={false} />
      </node>
    ))}
  </node>
);
