/*
 * Lays out the last scene, where a song and a gift have to match, and the jukebox popup in which
 * the song is chosen. Stage starts inactive, with curtain and shadow in front of the mermaid. Her
 * bouquet, shoes and speaker are already on her but inactive; Task_2_327_36 shows the one that
 * fits the outcome. It finds them by path, such as stage/female/shoes, so the names have to stay
 * the same in both places.
 */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { RoundButton } from 'art/components/ui/RoundButton';
import { ClipPlayer, Label, type Markup, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { StandsOut } from 'kits/drag/StandsOut';
import { LeavesBox } from 'kits/rules/Leaves';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';
import { Crates, onCrate, Seal } from './parts';
import { MERMAID } from './seals';
import { Task_2_327_36 } from './tasks';

/**
 * Both gifts have this one target. Whether she takes one depends on the song: the task lets the
 * flower through only while page 4 is chosen, and the box only while page 3 is.
 */
const OFFER = ['stage/female'];

/** Who wants to go home has to make her happy first. */
export const Stage = (): Markup => (
  <node name="stage" active={false}>
    <Task_2_327_36 />
    <Sprite picture={art.stage} y={-40} />
    <PanelBar />
    <Thing name="jukebox" of="jukebox" look="playing" x={-226} y={-190} scale={1.1} light="day">
      <StandsOut />
    </Thing>
    <Sprite picture={art.shell} x={90} y={-250} scale={1.3} />
    <Figure name="female" who="granny" look={MERMAID} mood="bored" pose="hips" x={90} y={-230} scale={1.3} light="day">
      <node name="rect" y={150} width={260} height={330} />
      <Thing name="handbag" of="seal" look="sleeps" scale={0.7} y={-40}>
        <Worn on="thingR" />
      </Thing>
      <Prop name="bouquet" of="bouquet" size={130} isCentred x={-30} y={50} light="day" active={false}>
        <Worn on="thingL" />
      </Prop>
      <Thing name="shoes" of="leatherShoes" look="polished" tone="violet" x={-54} y={-14} active={false}>
        <Worn on="thingL" />
      </Thing>
      <Thing name="speaker" of="speakerBox" look="booming" x={30} y={-30} scale={0.6} active={false}>
        <Worn on="thingR" />
      </Thing>
    </Figure>
    <Seal name="seal" who="father" mood="asleep" x={60} y={-330} scale={0.8} active={false} />
    <Crates places={[1, 3]} />
    <Prop name="flower" of="bouquet" size={110} {...onCrate(1)} light="day">
      <Draggable onto={OFFER} />
    </Prop>
    <Thing name="box" of="speakerBox" scale={0.68} {...onCrate(3)} light="day">
      <Draggable onto={OFFER} />
    </Thing>
    <node name="curtain">
      <Sprite name="0" picture={art.leftCurtain} y={-230} />
      <Sprite name="1" picture={art.rightCurtain} y={-230} />
    </node>
    <Sprite name="shadow" picture={art.monster} x={0} y={60}>
      <ClipPlayer usual="breathe" auto />
    </Sprite>
    <Sprite name="open" picture={art.button} x={292} y={200}>
      <Sprite name="red" picture={art.redKnob} />
      <StandsOut />
    </Sprite>
    <Sprite name="rule" picture={art.note} x={-246} y={300}>
      <StandsOut />
    </Sprite>
  </node>
);

/**
 * The order is a rule, since the task knows songs by page number, counted from 1: silence, party,
 * dance, wedding. The third row is page 3, so it plays 327_36_song_2 and goes with the box; the
 * second row is page 2, and choosing it loses. Whoever moves a row has to move the constants in
 * the tasks and the songs in the sounds with it. Without as const the picture and the two texts of
 * a row would blur into one type, and the pages below could not take them apart.
 */
const SONGS = [
  [art.silent, '当前无播放音乐', ''],
  [art.wakes, '当前播放', '《打碟到天亮》'],
  [art.dances, '当前播放', '《广场第一排》'],
  [art.marries, '当前播放', '《花轿进行曲》'],
] as const;

/** Each card shows what its song brings. */
export const Jukebox = (): Markup => (
  <LeavesBox
    name="juke_pop"
    isOpen
    arrows={{ x: 250, y: -330 }}
    at={{ x: 0, y: 40 }}
    back={<Thing of="jukebox" look="playing" y={-470} scale={3.6} light="day" />}
    close={<RoundButton name="close" icon="close" tone="red" x={262} y={400} d={92} />}
    pages={SONGS.map(([picture, state, song]) => [
      <Sprite {...{ picture }} />,
      <Label text={state} size={34} y={-226} color={0xffffff} outline={0x4b3b6b} outlineWidth={5} />,
      <Label text={song} size={50} y={-286} color={0xffffff} outline={0x4b3b6b} outlineWidth={6} />,
    ])}
  >
    {/* Without the notes that fly about it. */}
    <node name="rect" y={-110} width={660} height={900} />
  </LeavesBox>
);
