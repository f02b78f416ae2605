/*
 * Sets up the classroom, with the teacher, ten numbered desks in three rows and the evening scene
 * that stays hidden until the end. Each `Desk` brings its own seat and the parent who starts
 * there, while `SeatSwap` stands once beside them for all. The controller and the reactions reach
 * nodes by name, such as `desks/4`, `guide` or `petals`, so these names have to stay as they are.
 */
import { Figure, Room, Thing } from 'art/components';
import { Particles, Sprite } from 'engine';
import { SeatSwap } from 'kits/drag/Seats';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_630_13 as LevelCtrl } from './controller';
import { Desk } from './desks';
import * as art from './drawings';
import { PickedUp } from './ending';

/** From the back to the front: how large, how wide each place is, and which desk stands at which x. */
const ROWS = [
  {
    y: 96,
    scale: 0.82,
    width: 209,
    desks: [
      [1, -232],
      [8, -61],
      [2, 110],
    ],
  },
  {
    y: -219,
    scale: 0.82,
    width: 200,
    desks: [
      [3, -236],
      [4, -73],
      [9, 90],
      [7, 251],
    ],
  },
  {
    y: -556,
    scale: 0.9,
    width: 211,
    desks: [
      [6, -226],
      [5, -36],
      [10, 154],
    ],
  },
] as const;
/**
 * Shared by shells and petals, which differ only in their picture; `as const` keeps the ranges as
 * pairs.
 */
const flying = { amount: 24, life: [0.7, 1.3], speed: [120, 320], angle: 90, spread: 70, pull: -700, size: [12, 18], spin: [-300, 300] } as const;

/**
 * Each row hands its y, scale and width to its desks, so desk 9 gets x 90, y -219, scale 0.82 and
 * width 200. The shells and the petals do not follow the rows: they are placed by hand 174 above
 * desks 9 and 8, and have to be moved along with them.
 */
export const scene = (
  <LevelRoot name="630_lv_13" panel="630_13" shelf={false}>
    <LevelCtrl />
    <SeatSwap />
    <Room name="room" wall="plain" tone="sky" floor="planks" light="evening" y={240} carpet={null} />
    <Thing of="blackboard" look="blank" x={-92} y={384} w={430} h={206} />
    <Sprite picture={art.board} x={-92} y={374} />
    {/* Only the tallest phones see so high. */}
    <Thing of="clock" x={-80} y={690} scale={0.9} />
    <Thing of="tube" x={-220} y={810} />
    <Thing of="tube" x={180} y={810} />
    <Figure name="teacher" who="teacher" mood="angry" pose="point" facing="left" x={290} y={130} scale={0.88} />
    <node name="desks">{ROWS.map(({ desks, ...row }) => desks.map(([no, x]) => <Desk no={no} x={x} {...row} />))}</node>
    <node name="shells" x={86} y={-45} active={false}>
      <Particles of={{ ...flying, picture: art.shells }} />
    </node>
    <node name="petals" x={-61} y={270} active={false}>
      <Particles of={{ ...flying, picture: art.petal }} />
    </node>
    <Sprite name="guide" picture={art.hint} x={-80} y={-592} />
    <PickedUp />
  </LevelRoot>
);
