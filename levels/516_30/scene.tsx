/*
 * Builds the scene tree of the level: the controller, the offices, the entrance with the boss, the
 * cards and the endings. The `rooms` list feeds both the entrance and the cards, so plate, title
 * and picture stay the same in both places. Each picture shows the finished dress with numbers for
 * the order, which is what the steps in rooms.ts lead up to. Nodes carry the names by which cues
 * find them, and those that start inactive wait for a cue or clip to show them.
 */
import { Figure, Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { Cards, Entrance } from 'kits/dress/Entrance';
import { Guises } from 'kits/story/Guises';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv516_30_LevelCtrl as LevelCtrl } from './controller';
import { looks, Monkey, Thunder, Wealth } from './costumes';
import * as art from './drawings';
import { Offices } from './offices';
import { Endings, Nap } from './pictures';

/** In which order they are put on. */
const Numbers = ({ at }: { at: readonly (readonly [x: number, y: number])[] }): Markup =>
  at.map(([x, y], i) => <Sprite picture={art.numbers[i] ?? null} {...{ x, y }} scale={1.2} />);

/**
 * Keeps the order of the rooms in rooms.ts: thunder, wealth, peaches. The looks match what the
 * steps there put on, red for the second and king for the third. A card has as many numbers as
 * there are pieces to put on: three, four and five. On the last card the sign is a sprite of its
 * own, hence `holdsSign={false}`, or it would be there twice. Hoop and saddle each have a `never`
 * 26 units higher at the same x, for the two fatal pieces.
 */
const rooms = [
  {
    plate: '雷部',
    title: '雷神　工作中',
    picture: (
      <>
        <Figure who="boy" look={looks.boy} mood="laughing" move="drum" scale={1.1}>
          <Thunder shown />
        </Figure>
        <Numbers
          at={[
            [-118, 230],
            [54, 116],
            [-110, 50],
          ]}
        />
      </>
    ),
  },
  {
    plate: '财部',
    title: '财神　工作中',
    picture: (
      <>
        <Figure who="grandpa" look={looks.red} mood="laughing" pose="offer" scale={0.84}>
          <Wealth shown />
        </Figure>
        <Numbers
          at={[
            [-110, 330],
            [-50, 130],
            [-140, 70],
            [130, 130],
          ]}
        />
      </>
    ),
  },
  {
    plate: '桃园',
    title: '看桃的　工作中',
    picture: (
      <>
        <Sprite picture={art.cape} scale={0.95} />
        <Figure who="girl" look={looks.king} mood="smug" pose="ready">
          <Monkey shown holdsSign={false} />
        </Figure>
        <Sprite picture={art.sign} x={-132} y={48} scale={0.62} />
        <Numbers
          at={[
            [42, 165],
            [-70, 300],
            [96, 40],
            [-8, 42],
            [-132, 104],
          ]}
        />
        <Sprite picture={art.hoop} x={144} y={212} scale={0.6} />
        <Sprite picture={art.never} x={144} y={238} />
        <Sprite picture={art.saddle} x={156} y={320} scale={0.6} />
        <Sprite picture={art.never} x={156} y={346} />
      </>
    ),
  },
];

/**
 * The bill starts inactive, so the clip itself switches it on at 0, in the same moment as its
 * height is set to 0. It then grows to full height in 0.7 seconds, slowing towards the end, and
 * doesn't flash up whole first.
 */
const unrolls = clip({ active: { 0: true }, scaleY: { 0: 0, 0.7: [1, 'quadOut'] } });

/**
 * gy starts inactive because the third room brings it in with `begins`. The names gy, fine and
 * role1 are what cues look for, so they can't change here alone.
 */
export const scene = (
  <LevelRoot name="516_lv_30" panel="516_30">
    <LevelCtrl />
    <Offices />
    <Entrance x={-70} tone="mint" frame="yellow" rooms={rooms}>
      <Figure name="role1" who="boss" costume="emperor" x={-140} y={62} scale={1.04} shadow={false}>
        <Guises
          of={{
            knocks: { move: 'strike', mood: 'angry' },
            waits: { mood: 'bored', pose: 'crossed' },
            passes: { mood: 'smug' },
            rejects: { mood: 'furious', pose: 'point' },
            leaves: { facing: 'left', move: 'walk' },
          }}
        />
      </Figure>
      <Sprite picture={art.puff} x={-140} scale={1.06} />
      <Thing name="gy" of="dog" x={-84} y={4} scale={0.8} active={false} />
    </Entrance>
    <Thing name="fine" of="bill" look="endless" x={-90} y={-60} scale={2} active={false}>
      <ClipPlayer clips={{ unrolls }} />
    </Thing>
    <Cards rooms={rooms} />
    <Endings />
    <Nap />
  </LevelRoot>
);
