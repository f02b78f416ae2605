/*
 * Lays out the stage and gives each node the name by which the rest of the level finds it. The
 * controller looks up the guard, door, clock and props, and its queue sits in a node of its own
 * together with the ladies and its three marks. The names of the props are also the keys of
 * reactionsOf, so both change together. What starts inactive, such as the whiff, the stone or the
 * man, waits for a cue to show it.
 */
import { Figure, Prop, Thing } from 'art/components';
import { ClipPlayer, clip, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { Guard, Lady, NUMBERS } from './cast';
import { LevelCtrl_316_15 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Midnight } from './ending';
import { Queue } from './Queue';

/**
 * One setting for all ten props. What differs between them, where each may be dropped and who
 * refuses it, is set by the controller on each prop's own Draggable, and again whenever the guard
 * becomes busy or free.
 */
const drags = <Draggable hits="boxes" liftsEarly hitSound="lv316_successS" />;

/**
 * The order is that of depth: the guests come after the night and before the wall, so they are
 * seen only through its window. They stand 32 apart, from -312 for number 0 to -24 for number 9,
 * and odd ones 22 lower, so that the heads don't form one line. Each guest shares the number of a
 * lady, because the controller finds the guest by putting one word for the other in her name.
 */
export const scene = (
  <LevelRoot name="316_lv_15">
    <LevelCtrl />
    <Sprite picture={art.night} />
    {NUMBERS.map((i) => (
      <Lady name={`guest${i}`} no={i} x={-312 + i * 32} y={i % 2 ? 262 : 284} scale={0.44} active={false} />
    ))}
    <Sprite picture={art.wall} />
    <node name="door" x={196} y={190} width={190} height={346} />
    <Sprite name="clock" picture={art.clockFace} x={62} y={424} scale={0.7}>
      <Sprite picture={art.hourHand} angle={5} />
      <Sprite name="minute" picture={art.minuteHand} angle={60} />
    </Sprite>
    <Sprite picture={art.lawn} />
    <Sprite name="coach" picture={art.coach} x={-262} y={150} scale={0.6}>
      <Sprite name="eye" picture={art.eye} y={136} active={false} />
    </Sprite>
    <node name="queue">
      <Queue />
      <node name="start" x={42} y={6} />
      <node name="wait" x={114} y={75} />
      <node name="end" x={190} y={150} />
      {NUMBERS.map((i) => (
        <Lady no={i} scale={0.66}>
          {/* Where the guard's words hang, hers would be his. */}
          <BubbleAt place="hers" firm />
        </Lady>
      ))}
    </node>
    <Guard />
    <node name="words" x={270} y={-50} />
    <node name="hers" x={20} y={306} />
    <Sprite name="whiff" picture={art.whiff} x={40} y={80} active={false} />
    <Prop name="stone" of="rock" size={76} x={72} y={56} active={false} />
    <Sprite name="crowing" picture={art.crowing} x={40} y={400} active={false}>
      <ClipPlayer usual="tremble" auto />
    </Sprite>
    <Sprite name="snore" picture={art.snore} x={210} y={380} active={false} />
    <Figure
      name="man"
      who="grandpa"
      costume="sage"
      look={{ hat: 'halo' }}
      mood="angry"
      hold="magic-wand"
      x={-40}
      y={220}
      scale={0.7}
      shadow={false}
      active={false}
    >
      <BubbleAt place="beside" firm />
    </Figure>
    <node name="beside" x={-230} y={150} />
    <node name="props">
      <Thing name="card_1" of="guestCard" x={72} y={-196} scale={0.82}>
        {drags}
      </Thing>
      <Thing name="garlic_2" of="garlicBulb" x={222} y={-206} scale={1.05}>
        {drags}
      </Thing>
      <Thing name="helmet_3" of="riderHelmet" look="shut" x={-276} y={-528} scale={0.9}>
        {drags}
      </Thing>
      <Thing name="dino_4" of="dinoSuit" x={152} y={-418} scale={0.66}>
        {drags}
      </Thing>
      <Sprite name="poster_5" picture={art.portrait} x={294} y={-356} scale={0.92}>
        {drags}
      </Sprite>
      <Prop name="rock_6" of="rock" size={118} x={-108} y={-352} isCentred>
        {drags}
      </Prop>
      <Prop name="pistol_7" of="water-pistol" size={124} x={20} y={-350} isCentred>
        {drags}
      </Prop>
      <Sprite name="wig_8" picture={art.disguise} x={-18} y={-528}>
        {drags}
      </Sprite>
      <Thing name="phone_9" of="phone" look="ringing" x={-156} y={-592} scale={0.7}>
        {drags}
      </Thing>
      <Sprite name="milk_10" picture={art.warmMilk} x={128} y={-532}>
        {drags}
      </Sprite>
    </node>
    {/* In the sky: anywhere lower it would hide who is coming in, or what she says. */}
    <node name="tips" x={-62} y={510} scale={0.85} active={false}>
      <ClipPlayer clips={{ busy: clip({ active: { 0: true, 2: false }, opacity: { 0: 1, 1: 1, 2: 0 } }, { onTop: true }) }} />
      <Sprite picture={art.busy} />
    </node>
    <Midnight />
  </LevelRoot>
);
