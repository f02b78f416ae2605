/*
 * Lays out the stage: the girl's flat on the left, the dark landing with the wolf on the right,
 * the door between them and the answers underneath. The controller reaches things by their node
 * names, so the names here have to agree with its reactions, its asides and its guide. Answers and
 * endings start inactive and are brought in during play.
 */
import { Figure, Prop, Room, Thing } from 'art/components';
import { Choice } from 'art/components/ui/Choice';
import { ClipPlayer, Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { lv516_15_levelCtrl as LevelCtrl } from './controller';
import { door, gloom, tail, threshold } from './drawings';
import { Lost, Won } from './ending';
import { WOLF } from './wolf';

/**
 * The choices are named 0, 1 and 2 from top to bottom, the same numbers that each problem gives as
 * its answer, so moving one means moving its name. The door's foot lies at 210 - 340 = -130 and
 * the top answer at -215, which keeps the answers clear of the door when they are dragged
 * sideways. Each BubbleAt names the node that marks its place, hers or his.
 */
export const scene = (
  <LevelRoot name="516_lv_15" panel="516_15" shelf={false}>
    <LevelCtrl answernode="answernode" end="end" music="lv516_kb" />
    <Room
      name="flat"
      y={210}
      wall={[
        { is: 'stripes', w: 360 },
        { is: 'bricks', tone: 'violet' },
      ]}
      floor="planks"
      carpet={null}
      light="evening"
    >
      <Thing of="wallShelf" look="bare" x={-200} y={208} w={250} />
      <Thing of="photo" look="family" x={-270} y={188} scale={0.75} />
      <Thing of="photo" look="couple" x={-182} y={188} scale={0.6} />
      <Thing of="bulb" x={76} y={196} />
      <Thing of="chest" x={-280} y={-190} />
      <Thing name="pot" of="steamer" look="dumplings" x={-280} y={-10}>
        <ClipPlayer usual="pulse" auto />
      </Thing>
      <Sprite picture={gloom} />
      <Sprite picture={threshold} y={-340} />
      <Sprite name="door" picture={door} y={-340} />
    </Room>
    <Thing name="dog" of="dog" look="sleeps" x={-280} y={-165} scale={0.9} />
    <Thing of="stool" x={-135} y={-140} />
    <Thing of="doormat" tone="teal" x={190} y={-250} scale={1.15} />
    <Thing of="slippers" tone="pink" x={-170} y={-262} />
    <Thing of="table" w={220} x={-226} y={-830} scale={1.4}>
      <Thing name="dinner" of="steamer" look="dumplings" x={-8} y={150} scale={0.9} />
    </Thing>
    <Figure name="girl" who="girl" x={-135} y={-50} watches="man">
      <BubbleAt place="hers" />
    </Figure>
    <node name="hers" x={-240} y={272} />
    <Sprite picture={tail} x={190} y={-20}>
      <ClipPlayer usual="sway" auto />
    </Sprite>
    <Figure name="man" who="charmer" look={WOLF} mood="smug" facing="left" x={170} y={-140} watches="girl">
      <BubbleAt place="his" firm />
    </Figure>
    <node name="his" x={36} y={345} />
    <Thing name="hats" of="suitcase" look="empty" x={300} y={-165}>
      <Prop of="top-hat" size={56} x={-30} y={58} angle={14} />
      <Prop of="womans-hat" size={56} x={24} y={56} angle={-10} />
    </Thing>
    <node name="answernode" active={false}>
      <Choice name="0" w={650} y={-215}>
        <node name="edge" x={230} y={-10} />
      </Choice>
      <Choice name="1" letter="B" tone="yellow" w={650} y={-317} />
      <Choice name="2" letter="C" tone="green" w={650} y={-419} />
    </node>
    <node name="end" active={false}>
      <Lost />
      <Won />
    </node>
  </LevelRoot>
);
