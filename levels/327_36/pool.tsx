/*
 * Lays out the feeding scene and the large clock that opens over it. Task_327_36 finds its nodes
 * by path, such as pool/seal_1 or pool/lid, so a name changed here has to change there too. Two
 * things start hidden: seal_3 has no opacity until it has been scanned, and the shrimp is inactive
 * until its lid is tapped. Where food may land is set here; whether that wins or loses is decided
 * in the task's serve.
 */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { Veil } from 'art/components/ui/Veil';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { StandsOut } from 'kits/drag/StandsOut';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';
import { Crates, onCrate, Seal } from './parts';
import { MERMAID } from './seals';
import { Task_327_36 } from './tasks';

/**
 * Fish and carrot may both be dropped on either of these, so a wrong choice is possible: the fish
 * on seal_2 lands, and serve then ends the game. Only the shrimp adds seal_3 to them.
 */
const FEEDS = ['pool/seal_1', 'pool/seal_2'];

/**
 * Both faces are always there, and just one is active. The task switches them by the names late
 * and midnight, in the scene and in the popup alike, so the two clocks agree.
 */
const Clock = (): Markup => [<Sprite name="late" picture={art.late} />, <Sprite name="midnight" picture={art.midnight} active={false} />];

/** Three bowls, and two to eat from them. */
export const Pool = (): Markup => (
  <node name="pool">
    <Task_327_36 />
    <Sprite picture={art.tank} y={180} />
    <Figure name="female" who="granny" look={MERMAID} mood="angry" pose="hips" hold={{ R: 'spoon' }} x={10} y={96} scale={1.12} light="day">
      <ClipPlayer usual="float" auto />
    </Figure>
    <Sprite picture={art.pool} y={-90} />
    <PanelBar />
    <Seal name="seal_1" who="neighbour" mood="bored" hold={{ R: 'fork-and-knife' }} x={-206} y={-216} scale={0.92} reach={70}>
      <Sprite picture={art.bib} y={46} scale={0.9}>
        <Worn on="chest" />
      </Sprite>
    </Seal>
    <Seal name="seal_2" who="teacher" mood="bored" x={216} y={-216} scale={0.92}>
      <Thing of="earBand" look="rabbit" y={62}>
        <Worn on="fringe" />
      </Thing>
    </Seal>
    <Figure
      name="seal_3"
      who="ghost"
      look={{ extras: ['whiskers', 'dogNose'] }}
      mood="shy"
      x={6}
      y={-206}
      scale={0.84}
      opacity={0}
      listens={false}
      light="day"
    >
      {/* Down to the foot of the bowl. */}
      <node name="rect" y={107} width={180} height={336} />
    </Figure>
    {/* The first two lie further in than their eaters, where the keeper's head hides neither. */}
    {[-104, 30, 216].map((x) => (
      <Sprite picture={art.bowl} {...{ x }} y={-252} />
    ))}
    <Prop name="spoon" of="spoon" size={92} isCentred x={40} y={-180} light="day">
      <ClipPlayer usual="float" auto />
    </Prop>
    <node name="time" x={-276} y={236} width={150} height={150}>
      <StandsOut />
      <Clock />
    </node>
    <Sprite name="rule" picture={art.note} x={272} y={346}>
      <StandsOut />
    </Sprite>
    <Crates places={[0, 1, 2, 3]} />
    <Prop name="fish" of="fish" size={104} isCentred {...onCrate(0)} y={-376}>
      <Draggable onto={FEEDS} refusedBy={['pool/seal_3']} />
    </Prop>
    <Prop name="carrot" of="carrot" size={104} isCentred {...onCrate(1)} y={-370}>
      <Draggable onto={FEEDS} refusedBy={['pool/seal_3']} />
    </Prop>
    <Thing name="scan" of="handScanner" look="off" scale={0.62} {...onCrate(2)} y={-362}>
      <Draggable refusedBy={['pool/seal_3']} />
    </Thing>
    <Sprite name="basin" picture={art.basin} x={260} y={-406} />
    <Prop name="shrimp" of="shrimp" size={104} isCentred x={260} y={-416} active={false}>
      <Draggable onto={['pool/seal_3', ...FEEDS]} />
    </Prop>
    <Sprite name="lid" picture={art.lid} x={260} y={-410}>
      <StandsOut />
      <ClipPlayer usual="sway" auto />
    </Sprite>
  </node>
);

/**
 * Inactive until pool/time is tapped. The task then waits five seconds or for a touch on this
 * node, shows midnight, and hides it again about a second later. The outer node is large so that a
 * touch nearly anywhere counts; the scale of 4.4 is on the inner one, which leaves the veil as it
 * is.
 */
export const ClockPopup = (): Markup => (
  <node name="time_pop" width={720} height={2400} active={false}>
    <Veil />
    <node name="clock" scale={4.4} y={60}>
      <Clock />
    </node>
  </node>
);
