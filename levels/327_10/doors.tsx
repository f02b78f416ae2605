import { type Markup, Sprite } from 'engine';
import * as art from './drawings';

const [SMALLER, EYES, MIDDLE] = [0.94, 100, 160];
/** Where the door of a stage stands, from 0: each one is further down the house. */
export const placeOf = (stage: number) => {
  const scale = SMALLER ** stage;
  return { y: EYES + (MIDDLE - EYES) * scale, scale };
};
const HINGE = art.LEAF.w;

const Door = ({ stage, isOpen }: { stage: number; isOpen: boolean }): Markup => {
  const { y, scale } = placeOf(stage);
  return (
    <node name={`door${stage + 1}`} y={y} scale={scale}>
      <node name="left" x={-HINGE} y={-8} active={!isOpen}>
        <Sprite picture={art.leaves[stage] ?? null} />
      </node>
      <node name="right" x={HINGE} y={-8} active={!isOpen}>
        <Sprite picture={art.right[stage] ?? null} />
      </node>
      <Sprite picture={art.frames[stage] ?? null} />
      <node name="lock" y={92} scale={Math.min(1.3, 1 / scale)} active={!isOpen}>
        <Sprite picture={art.wishes[stage] ?? null} />
        {stage === 2 && !isOpen && <Sprite name="mouse" picture={art.mouse} />}
        {stage === 6 && !isOpen && <Sprite name="puzzleLockNode" picture={art.puzzleLock} />}
      </node>
    </node>
  );
};

/** The first one stands in front, and its frame stays when it is open. */
export const Doors = ({ isOpen = false }: { isOpen?: boolean }): Markup =>
  art.DOORS.map((_, i) => <Door stage={art.DOORS.length - 1 - i} isOpen={isOpen} />);
