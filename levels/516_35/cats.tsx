/*
 * Builds the pupils at their desks and the loads that the mice carry away. Each cat holds two
 * ready pictures under `looks`, `rest` and `answers`, and the controller shows one of them at a
 * time by name. `CATS` and the desks share the cat's id as index, so their order has to stay the
 * same. The loads are numbered by the order of the ticks instead, whichever cat has answered.
 */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { held } from 'art/figure';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';

/**
 * What makes a cat of anybody. Each figure spreads it into a list of its own, so that one can add
 * a bell or a coin without changing the others.
 */
const CAT = ['catEars', 'whiskers', 'catTail'] as const;

/** How each of the six sits there, and how it answers. */
const CATS: readonly (readonly [rests: Markup, answers: Markup])[] = [
  [
    <Figure who="father" view="back" mood="angry" pose="sitHug" look={{ extras: [...CAT] }}>
      <Sprite picture={art.earsBehind}>
        <Worn on="face" />
      </Sprite>
    </Figure>,
    <Figure who="father" mood="smug" pose="salute" look={{ extras: [...CAT, 'catBell'] }} y={-30} />,
  ],
  [
    // To the left, where there is room for what he holds.
    <Figure who="charmer" mood="smug" pose="sitRaise" facing="left" look={{ extras: [...CAT], hold: { R: held('mirror', 110) } }} />,
    <Figure who="charmer" mood="winking" pose="sitCheer" facing="left" look={{ extras: [...CAT], hold: { R: held('rose', 110) } }} />,
  ],
  [
    <>
      <Figure who="boss" mood="asleep" pose="sit" look={{ extras: [...CAT, 'luckyCoin'] }} />
      <Thing of="ingot" look="heap" x={44} y={76} scale={0.62} />
    </>,
    <>
      <Figure who="boss" mood="happy" move="wave" pose="sitRaise" look={{ extras: [...CAT, 'luckyCoin'] }} />
      <Thing of="ingot" look="heap" x={44} y={76} scale={0.62} />
    </>,
  ],
  [
    <Figure who="granny" mood="bored" pose="sitHug" look={{ extras: [...CAT] }} y={-26} angle={-8} />,
    <>
      <Figure who="granny" mood="love" pose="sitCheer" look={{ extras: [...CAT] }} y={20} />
      <Sprite picture={art.tub} y={70} />
    </>,
  ],
  [
    <Figure who="heroine" mood="bored" pose="sitRaise" facing="left" look={{ extras: [...CAT] }} />,
    <Figure who="heroine" mood="happy" pose="sitCall" look={{ extras: [...CAT], hold: { R: art.receiver } }} />,
  ],
  [
    <Figure who="boy" mood="asleep" pose="sit" look={{ extras: [...CAT], sewn: [art.fishbone] }} y={14} />,
    <>
      <Sprite picture={art.tailUp} x={-6} y={230} scale={1.3} />
      <Thing of="crisps" look="open" y={84} scale={1.5} />
    </>,
  ],
];

/**
 * Apart from `id` and `answers`, whatever is given here goes straight to the cat's outer node, and
 * so would a new field.
 */
interface Plan {
  id: number;
  x: number;
  y: number;
  scale?: number;
  /** For good, in the last picture. */
  answers?: boolean;
}
export const Cat = ({ id, answers = false, ...place }: Plan): Markup => {
  // An id beyond the table gives neither picture, and the desk falls back to null, so nothing is
  // drawn but nothing throws.
  const [rest, answer] = CATS[id] ?? [];
  // Both pictures are built at once, and `answers` merely picks the one that is active first. The
  // desk stays outside `looks`: when a cat wobbles, or sinks by 50 and fades at a lost ending, its
  // desk stands still.
  return (
    <node name={answers ? '' : `${id}`} {...place}>
      <node name="looks" y={26} scale={0.8}>
        <node name="rest" active={!answers}>
          {rest}
        </node>
        <node name="answers" active={answers}>
          {answer}
        </node>
      </node>
      <Sprite picture={art.desks[id] ?? null} />
      <node name="rect" y={146} width={200} height={310} />
    </node>
  );
};

/** What the mice carry off, one load with each tick. */
const LOADS: readonly Markup[] = [
  <Prop of="cheese-wedge" size={96} />,
  <Sprite picture={art.sausages} y={26} scale={0.9} />,
  <Prop of="fish" size={104} />,
  <Prop of="meat-on-bone" size={110} />,
  <Thing of="grainSack" look="spilt" scale={0.8} />,
  <Thing of="deskLamp" look="on" scale={0.7} />,
];

/**
 * Two mice, 44 to either side, with the load 48 above them. The controller sends off number
 * `gamestep - 1`: the first tick moves load 0, the cheese, and the sixth load 5, the lamp.
 */
export const Load = ({ no, x = 0 }: { no: number; x?: number }): Markup => (
  <node name={`${no}`} x={x}>
    {[-44, 44].map((dx) => (
      <Thing of="mouse" look="runs" x={dx} scale={0.62} />
    ))}
    <node y={48}>{LOADS[no]}</node>
  </node>
);
