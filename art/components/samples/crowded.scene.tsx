/*
 * Fills one wide room from five lists, with every place worked out from the index. Furniture runs
 * from -260 to 1540 in steps of 200, wall things from -60 to 1540 in steps of 400. Neither gets a
 * `y`.
 */
import { Figure } from '../Figure';
import { Prop } from '../Prop';
import { Room } from '../places';
import { Thing } from '../Thing';

const WHO = ['granny', 'boy', 'mother', 'boss', 'heroine', 'guard', 'neighbour', 'grandpa'] as const;
/**
 * Read by the index of `WHO`, so both lists need the same length. The first four stand in a row at
 * -300, the others in front of them at -420.
 */
const ACTS = ['talk', 'wave', 'laugh', 'groove', 'talk', 'plaza', 'disco', 'cry'] as const;
const FURNITURE = ['sofa', 'tv', 'fridge', 'wardrobe', 'table', 'bookshelf', 'palm', 'chest', 'lectern', 'bed'] as const;
const ON_WALL = ['clock', 'picture', 'mirror', 'sconce', 'wallShelf'] as const;
/**
 * Laid out twice: `(i * 157) % 2000` scatters the copies, so the cookies land at -300 and 1270.
 */
const SMALL = ['cookie', 'teddy-bear', 'soccer-ball', 'alarm-clock', 'hammer', 'books', 'banana', 'guitar', 'umbrella', 'basket'] as const;

/** As much as a level ever shows: eight people, forty things and three screens of room. It shows whether the game keeps its pace. */
export const scene = (
  <node name="crowded">
    <Room name="room" wall="wallpaper" floor="planks" w={2160} window={[{ x: -190, curtain: 'coral' }, { x: 900 }]} door={{ x: 520 }}>
      {FURNITURE.map((of, i) => (
        <Thing of={of} x={i * 200 - 260} />
      ))}
      {ON_WALL.map((of, i) => (
        <Thing of={of} x={i * 400 - 60} />
      ))}
      {[...SMALL, ...SMALL].map((of, i) => (
        <Prop of={of} x={((i * 157) % 2000) - 300} y={-400 - (i % 3) * 30} />
      ))}
      {WHO.map((who, i) => (
        <Figure who={who} move={ACTS[i]} x={(i % 4) * 190 - 285} y={i < 4 ? -300 : -420} scale={0.8} />
      ))}
    </Room>
  </node>
);
