/*
 * Builds three closing scenes, nodes 0, 1 and supper, each inactive until something outside
 * switches it on. The first two share the night backdrop from Night and the cook, and differ in
 * what they pass in as children. Supper sets its own stage, with a looping patrol behind the
 * counter and an empty node, place, opposite the son.
 */
import { Figure, Prop, Road } from 'art/components';
import { Spotlight } from 'art/components/ui/Spotlight';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';

const Night = ({ name, children }: { name: string; children?: Markup }): Markup => (
  <node name={name} active={false}>
    <Road side="palace" light="night" />
    <Spotlight y={20} rx={330} ry={420} />
    <Sprite picture={art.stall} y={-180} />
    <Prop of="red-paper-lantern" size={110} x={-190} y={150} light="day" />
    {children}
    <PanelBar />
  </node>
);
/**
 * What is passed in becomes a child of the villain node, so it moves with the cook and is placed
 * relative to him.
 */
const Cook = ({ children }: { children?: Markup }): Markup => (
  <node name="villain" x={800} y={-400}>
    <Figure name="cook" who="boss" costume="cook" look={{ hold: { L: art.bowl } }} mood="smug" facing="left" scale={1.05} />
    {children}
  </node>
);

/** He has seen what glitters. */
export const Caught = () => (
  <Night name="0">
    <Cook />
    <node name="main" x={-800} y={-400} scale={1.15} />
    <node name="bearers" x={-800} y={-420}>
      {[-96, 0, 96].map((x) => (
        <Figure who="guard" look={art.GUARD} pose="cheer" mood="happy" x={x} scale={0.9} />
      ))}
    </node>
  </Night>
);

/**
 * The toque hangs on the cook but starts hidden, so it has to be switched on by name. No bearers
 * here, unlike Caught.
 */
export const Found = () => (
  <Night name="1">
    <Cook>
      <Sprite name="toque" picture={art.toque} y={430} active={false} />
    </Cook>
    <node name="main" x={-800} y={-400} scale={1.15} />
  </Night>
);

/** So many that they never end. */
const APART = 170;
/**
 * Shifts the patrol by exactly one gap, 170 in 0.6 seconds. The guard who began at 170 is then at
 * 0, where his neighbour began, and since all are alike the jump back does not show.
 */
const passes = clip({ x: { 0: 0, 0.6: -APART } }, { loops: true });
/** One bowl, two pairs of chopsticks, and all the guards on the wrong side of the counter. */
export const Supper = () => (
  <node name="supper" active={false}>
    <Road side="palace" light="night" />
    <node name="patrol" y={40}>
      <ClipPlayer clips={{ passes }} auto />
      {[-2, -1, 0, 1, 2, 3].map((x) => (
        <node x={x * APART}>
          <Figure who="guard" look={art.GUARD} move="run" facing="left" mood="angry" twin="guard" scale={0.8} />
          <Sprite picture={art.torch} x={-58} y={200} angle={14} />
        </node>
      ))}
    </node>
    <Sprite picture={art.counter} y={112} />
    <Spotlight y={-180} rx={420} ry={400} />
    <Prop of="red-paper-lantern" size={140} y={420} light="day" />
    <node name="place" x={-178} y={-392} scale={1.62} />
    <Figure
      name="son"
      who="boss"
      costume="emperor"
      pose="crossLegged"
      mood="love"
      hold={{ L: 'chopsticks' }}
      light="day"
      x={180}
      y={-392}
      scale={1.58}
    />
    <Sprite picture={art.noodles} y={-334} scale={1.16} />
    <PanelBar />
  </node>
);
