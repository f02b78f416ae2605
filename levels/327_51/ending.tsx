import { Figure, Nature } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import * as art from './drawings';
import { Lantern } from './Lantern';
import { TREES } from './trees';

const CLAN = TREES[2]?.people ?? [];
/** Where they hang now, by their number: x, y, size. The uncle is the greatest of them. */
const PLACES = [
  [-86, 508, 1.44],
  [-258, 492, 1.44],
  [0, 286, 2],
  [86, 508, 1.44],
  [258, 492, 1.44],
  [-226, 306, 1.5],
  [226, 306, 1.5],
] as const;
/** The strings of those who hang lower pass behind the others. */
const FROM_BEHIND = PLACES.map((place, id) => [...place, id] as const).sort(([, a], [, b]) => a - b);

/** Each in its own time, and all from the eaves. */
const swings = (id: number) => {
  const [half, far] = [1.1 + (id % 3) * 0.2, id % 2 ? 2.2 : -2.2];
  return clip(
    { angle: { [half / 2]: [far, 'sineOut'], [half * 1.5]: [-far, 'sineInOut'], [half * 2]: [0, 'sineIn'] } },
    { onTop: true, loops: true },
  );
};

/** Who is an uncle has to pay. */
export const Payday = (): Markup => (
  <node name="end" active={false}>
    <Nature land="snow" light="night" />
    <Sprite picture={art.house} y={-20} />
    <Sprite picture={art.dusk} opacity={70} />
    {PLACES.map(([x, y]) => (
      <Sprite picture={art.shine} x={x} y={y} scale={1.3} />
    ))}
    {FROM_BEHIND.map(([x, y, scale, id]) => {
      const one = CLAN[id];
      return (
        one && (
          <node x={x} y={y + 300}>
            <ClipPlayer clips={{ swings: swings(id) }} auto />
            <Sprite picture={art.string(0, 420, 0, 0)} y={200} />
            <Lantern shell="red" who={one.who} nameStr={one.name} mood="laughing" colour="#ffe27a" y={-300} scale={scale} />
          </node>
        )
      );
    })}
    <Sprite picture={art.eaves} y={628} />
    <Figure who="boss" mood="love" pose="propose" hold={{ both: 'red-envelope' }} x={-240} y={-384} scale={1.1} />
    <Figure who="charmer" mood="love" pose="propose" hold={{ both: 'red-envelope' }} facing="left" x={252} y={-384} scale={1.1} />
    <Figure who="boy" mood="weepy" pose="shrug" look={{ sewn: art.pockets }} x={-8} y={-414} scale={1.46} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
