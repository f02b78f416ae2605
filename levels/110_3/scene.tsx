/*
 * Lays out the level as one tree of named nodes. The controller is handed some of them as paths
 * such as "ui_node/btn", so whoever renames or moves a node has to change its path as well. The
 * figures and the areas for tapping them are both made from PLACES and therefore stay in line.
 * Both endings, those areas, the book and the real granny are in the tree from the start, but
 * inactive. Bubbles take their place from small named nodes, which can be moved without touching
 * the speaker.
 */
import { Figure, Room, Thing } from 'art/components';
import { INK } from 'art/components/ui/caption';
import { CountdownPill } from 'art/components/ui/pills';
import { Common_angleForever, Common_scaleForever } from 'behaviours/loops';
import { Align, Label, Sprite } from 'engine';
import { Choices } from 'kits/choice/Choices';
import { LevelClock } from 'kits/clock/LevelClock';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { LevelCtrl_110_3 as LevelCtrl } from './controller';
import { book, bun, feet, fifty, lowerCloth, table, upperCloth } from './drawings';
import { Fail, Success } from './ending';
import { CULPRIT, GRANDPA } from './figures';
import { PLACES } from './turns';

/**
 * Several numbers hang together; y goes up for nodes, but down inside pictures. The upper cloth,
 * at 140, ends at 140 - 202 = -62, and the pole of the lower one, at -140, begins at -140 + 82 =
 * -58: closed, they overlap by 4. The areas in "places", 196 wide around -205, -5 and 200, leave
 * gaps of 4 and 9; wider than 200, the left two would overlap. The area of the table has its
 * origin 40 above its lower edge and so reaches from -645 to -303, just above the bun.
 */
export const scene = (
  <LevelRoot name="110_3" panel="own">
    <LevelCtrl
      people_node="ui_node/people"
      rightnode="ui_node/rightnode"
      leftnode="ui_node/leftnode"
      btn_node="ui_node/btn"
      btn_click_node="ui_node/btn_click"
      title_node="title"
      time_node="time"
      music="110_3_bgm"
    />
    <Room wall="wallpaper" tone="pink" floor="planks" light="evening" y={20}>
      <Thing of="joySign" x={-296} y={424} scale={0.5} />
      <Thing of="joySign" x={296} y={404} scale={0.5} />
      <Thing of="partyBalloon" x={0} y={330}>
        <Common_angleForever time={1} startangle={-7} endangle={7} />
        <Sprite picture={fifty} y={44} />
      </Thing>
    </Room>
    <Success />
    <node name="ui_node">
      <node name="people" y={170}>
        {PLACES.map((x, i) => (
          <Figure name={`${i}`} who="granny" x={x} y={-350} scale={1.32}>
            {/* Above her own bun: beside it is another one's. */}
            <BubbleAt place="./over" firm />
            <node name="over" y={390} />
          </Figure>
        ))}
      </node>
      {/* Whoever means one of them taps her, as far as she can be seen. */}
      <node name="places" active={false}>
        {PLACES.map((x) => (
          <node x={x} y={70} width={196} height={520} />
        ))}
      </node>
      <Sprite name="leftnode" picture={lowerCloth} x={-900} y={-140}>
        <node name="lowerFolds" y={10} width={880} height={128} active={false} />
      </Sprite>
      <Sprite name="rightnode" picture={upperCloth} x={900} y={140}>
        <Thing of="joySign" x={-28} y={-20} scale={1.3} />
        <node name="mouth" x={-28} y={40} />
        <node name="upperFolds" y={6} width={880} height={416} active={false} />
      </Sprite>
      <Choices name="btn" y={-240} wide={610} />
      <Figure name="nv" who={GRANDPA} mood="shy" x={-230} y={-590} scale={0.82} watches="ui_node/btn_click">
        {/* Between him and the table, below the answers, which may come while he speaks. */}
        <BubbleAt place="ui_node/words" firm />
      </Figure>
      <node name="words" x={-36} y={-650} />
      {/* So low that nobody who taps the bun behind the cake hits an answer above it. The slippers below the cloth are hers, too. */}
      <node name="btn_click" x={190} y={-605} width={240} height={342} anchorY={40 / 342}>
        <node name="peep" active={false}>
          <Common_scaleForever scaleBig={1.05} time={0.3} />
          <Sprite picture={bun} x={2} y={141} />
          <Sprite picture={feet} y={-15} scale={1.3} />
        </node>
        <Sprite picture={table} />
        <Thing name="cake" of="tierCake" y={110} scale={0.68} />
      </node>
    </node>
    <Figure name="real" who={CULPRIT} mood="stuffed" x={30} y={-590} scale={0.82} active={false} />
    <node name="title" y={125} active={false}>
      <Sprite picture={book} />
      <Label name="lable" text="" size={54} leading={1.4} color={INK} />
    </node>
    <CountdownPill name="time" x={240}>
      <Align top={101} />
      <LevelClock totalTime={180} format="时间 : $1s" loses={false} />
    </CountdownPill>
    <Fail />
  </LevelRoot>
);
