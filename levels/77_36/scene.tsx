/*
 * Puts the level together: a panorama three screens wide, and in front of it the bar of finds, the
 * counter and the hidden ending. Inside the gate node the order of the children is the order of
 * drawing, so each layer covers those before it. The controller reaches the nodes by their names,
 * such as knob, closed_bags, hideNode and hideNode2, and these have to agree with its cues.
 */
import { Figure, Prop, Thing } from 'art/components';
import { CounterPill } from 'art/components/ui/pills';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { FindBar } from 'kits/find/FindBar';
import { FindSystems, IN_PLACE } from 'kits/find/FindSystems';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LC_77_36 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Empty } from './ending';
import { BELT, BeltFilm, bagsAt, Plush, Queue, QueueFilm, Umbrellas } from './queue';

/**
 * The street runs from 0 to 2160, which takes three bays; one more on each side fills the view
 * beyond its ends.
 */
const BAYS = [-1, 0, 1, 2, 3].map((i) => i * art.BAY);
/**
 * 22 to the left for 120 down is nearly the slant of the drawn drops, 8 to 44.
 */
const falls = clip({ y: { 0.5: -120 }, x: { 0.5: -22 } }, { onTop: true, loops: true });
/**
 * Played on a node at 1080, where the machine stands, so the strip grows from there to both sides.
 * The inner node goes back by 1080, and its children keep the places of the gate: a bag at 270 is
 * still at 270.
 */
const unrolls = clip({ scaleX: { 0: 0.02, 0.4: 1 } });

/** It comes out of the machine to both sides. */
const Film = ({ name, of, children }: { name: string; of: typeof art.film; children: Markup }) => (
  <node name={name} x={1080} active={false}>
    <ClipPlayer clips={{ unrolls }} auto />
    <node name="strip" x={-1080}>
      {BAYS.map((x) => (
        <Sprite picture={of} x={x} />
      ))}
      {children}
    </node>
  </node>
);

/**
 * The queue is under its film and vanishes behind it, while the girl with the dog comes later and
 * stays visible. The closed bags lie under hideNode, which covers them as it unrolls; guard and
 * machine are in front of both strips. The titles and pictures of the bar follow the numbers of
 * the finds, from 1, the goose, to 8, the grill.
 */
export const scene = (
  <LevelRoot name="77_lv_36">
    <LevelCtrl music="lv77_36_gate" />
    <FindSystems scene="zi" count="plan" {...IN_PLACE} />
    <Panorama name="zi" w={2160} starts={720} isFree>
      <node name="gate" x={-360}>
        {BAYS.map((x) => (
          <Sprite picture={art.school} x={x} />
        ))}
        <Queue />
        <node name="rain">
          <ClipPlayer clips={{ falls }} auto />
          {BAYS.map((x) => (
            <Sprite picture={art.rain} x={x} />
          ))}
        </node>
        <Film name="hideNode2" of={art.film}>
          <QueueFilm />
        </Film>
        <Sprite name="rules" picture={art.rules} x={976} y={334} />
        <Plush />
        {BAYS.map((x) => (
          <Sprite picture={art.belt} x={x} />
        ))}
        <node name="closed_bags">
          {bagsAt.map(([x, tone]) => (
            <Thing of="schoolbag" tone={tone} x={x} y={BELT} scale={1.4} />
          ))}
        </node>
        <Film name="hideNode" of={art.beltFilm}>
          <BeltFilm />
        </Film>
        <Figure name="guard" who="guard" mood="smug" pose="hips" x={1080} y={-60} scale={0.82} />
        <node name="button" x={1080} y={BELT} width={290} height={230} anchorY={0}>
          <Sprite picture={art.machine} />
          <node name="knob" y={108}>
            <Sprite name="up" picture={art.button} />
            <Sprite name="down" picture={art.pressed} active={false} />
          </node>
        </node>
        <Umbrellas />
        <Sprite name="puddle" picture={art.puddle} x={1130} y={-420} />
      </node>
    </Panorama>
    <FindBar name="answer" titles={['鹅头雨伞', '毛绒书包', '代写爸爸', '课间火锅', '随身网吧', '现下早饭', '放学开唱', '流动烤肠']}>
      <Sprite picture={art.neck} x={-8} y={-25} scale={0.36} />
      <Prop of="dog-face" size={52} isCentred />
      <Prop of="pencil" size={52} isCentred />
      <Prop of="pot-of-food" size={52} isCentred />
      <Prop of="desktop-computer" size={52} isCentred />
      <Prop of="egg" size={52} isCentred />
      <Prop of="microphone" size={52} isCentred />
      <Prop of="hot-dog" size={52} isCentred />
    </FindBar>
    <CounterPill name="plan" icon="backpack" text="0/8" x={-262} y={446} />
    <Empty />
  </LevelRoot>
);
