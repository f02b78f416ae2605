import { Figure, Prop, Thing, Worn } from 'art/components';
import { type Markup, type Point, Sprite } from 'engine';
import { Outline } from 'kits/drag/hits';
import { Seat } from 'kits/drag/Seats';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';
import { PARENTS, type Parent } from './parents';

/** Who belongs to desks 1 to 10, and what waits there. */
const DESKS: readonly (readonly [fits: Parent['key'], thing: Markup])[] = [
  ['jingxiaqu', <Sprite picture={art.pane} />],
  ['toumingqu', <Thing of="boxCostume" look="walking" scale={0.6} />],
  ['bisuqu', <Thing of="coins" look="stacks" scale={0.74} />],
  ['xiuxiqu', <Thing of="quilt" look="folded" scale={0.6} />],
  ['xuesuqu', <Thing of="speakerBox" look="still" scale={0.6} />],
  ['koushuiqu', <Thing of="steamer" look="buns" scale={0.58} />],
  [
    'meicunzai',
    <Thing of="computer" look="error" scale={0.44}>
      <Sprite picture={art.web} x={-84} y={150} scale={2} />
    </Thing>,
  ],
  ['fengjingqu', <Thing of="vase" look="flowers" scale={0.64} />],
  ['jaioliuqu', <Prop of="telephone" size={80} />],
  ['xuebaqu', <Thing of="bookStack" scale={0.95} />],
];

/** Who sits there with his bag over his head is not there at all. */
const HIDES: Parent['key'] = 'toumingqu';

const Guest = ({ parent, isSeated = false }: { parent: Parent; isSeated?: boolean }): Markup => (
  <Figure
    name={isSeated ? '' : parent.key}
    who={parent.who}
    look={{ hold: isSeated && parent.key === HIDES ? {} : { R: parent.has } }}
    mood={isSeated ? parent.glad : parent.mood}
    pose="sitRaise"
    facing="left"
    shadow={false}
    scale={0.8}
  >
    {/* Among so many faces words hang over the one that speaks. */}
    <BubbleAt place="./over" />
    <node name="over" y={340} />
    {parent.key === HIDES && (
      <Thing name={isSeated ? '' : 'bag'} of="paperBag" y={20} scale={1.5} active={isSeated}>
        <Worn />
      </Thing>
    )}
    {!isSeated && (
      <node name="held" y={20} width={100} height={120}>
        <Worn on="thingR" />
      </node>
    )}
    {/* His desk, and what waits on it: pulled to somebody else, both change seats as well. */}
    {!isSeated && <node name="lap" x={33} y={86} width={231} height={237} />}
  </Figure>
);

/** Up to the desks behind: whoever is let go right over somebody's hair is meant to sit there. */
const cornersOf = (width: number): readonly Point[] => [
  { x: -width / 2, y: -161 },
  { x: width / 2, y: -161 },
  { x: width / 2, y: 224 },
  { x: -width / 2, y: 224 },
];

interface Plan {
  /** 1 to 10. */
  no: number;
  x: number;
  y: number;
  scale: number;
  /** Its share of the row: there are no gaps between the desks. */
  width?: number;
  /** The right one sits here already. */
  isSolved?: boolean;
}
export const Desk = ({ no, width = 0, isSolved = false, ...place }: Plan): Markup => {
  const [fits, thing] = DESKS[no - 1] ?? ['xiuxiqu'];
  const parent = isSolved ? PARENTS.find(({ key }) => key === fits) : PARENTS[no - 1];
  const { plain = null, complete = null } = art.desks[no - 1] ?? {};
  return (
    <node name={isSolved ? '' : `${no}`} {...place}>
      {!isSolved && <Seat fits={fits} holds="./position" />}
      <node name="position" x={-14} y={26}>
        {parent && <Guest parent={parent} isSeated={isSolved} />}
      </node>
      <node name="table">
        <Sprite name="plain" picture={plain} active={!isSolved} />
        <Sprite name="complete" picture={complete} active={isSolved} />
      </node>
      <node name="thing" x={42} y={92}>
        {thing}
      </node>
      <node name="rect" x={-8} y={152} width={width} height={322}>
        <Outline corners={cornersOf(width)} />
      </node>
    </node>
  );
};
