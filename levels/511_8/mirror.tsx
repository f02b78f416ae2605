/*
 * Builds the big mirror as a popup that starts inactive. Its panel holds the whole glass, the
 * cracked glass with two gaps, and on top the note and its tape. Below them wait two shards, each
 * to be dragged onto the gap of its own number. Popup and drags find their nodes by path, so a
 * renamed node needs its strings changed too.
 */
import { Figure } from 'art/components';
import { Popup } from 'art/components/ui/Popup';
import { Veil } from 'art/components/ui/Veil';
import { clip, type Markup, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import * as art from './hall';

/** Like an egg in a pan. */
const slides = clip({ y: { 0.9: [-150, 'sineIn'] } }, { onTop: true });

/**
 * Hole and piece lie in the same spot. The piece is the very picture of the shard, so turning it
 * on makes the gap look filled.
 */
const Gap = ({ no, x, y }: { no: number; x: number; y: number }): Markup => (
  <node name={`gap${no}`} x={x} y={y} width={150} height={170}>
    <Sprite name="hole" picture={art.gaps[no]} />
    <Sprite name="piece" picture={art.shards[no]} active={false} />
  </node>
);
/**
 * Gaps count from 0 and shard names from 1: no 0 is debris1 and belongs to gap0. The other gap is
 * 1 - no, which works for two pieces and no more.
 */
const Shard = ({ no, x }: { no: number; x: number }): Markup => (
  <Sprite name={`debris${no + 1}`} picture={art.shards[no]} x={x} y={-440} active={false}>
    <Draggable onto={[`../splintejglass/debris/gap${no}`]} refusedBy={[`../splintejglass/debris/gap${1 - no}`]} hits="boxes" fails={slides} />
  </Sprite>
);

/** The mirror fills the screen, and somebody in it is not ready. */
export const MirrorBox = (): Markup => (
  <node name="popup" active={false} width={720} height={2400}>
    <Popup panel="./panel" veil="./veil" />
    <Veil name="veil" />
    <node name="panel" y={70}>
      <node name="glass" width={480} height={660}>
        <Sprite picture={art.mirror} />
        <Figure
          name="ghostfemale"
          who="heroine"
          look={{ extras: ['curlers'], sewn: [art.lipstick] }}
          mood="winking"
          pose="hush"
          y={-270}
          scale={1.2}
          active={false}
          shadow={false}
        />
      </node>
      <node name="splintejglass" active={false}>
        <Sprite picture={art.cracked} />
        <node name="debris">
          <Gap no={0} x={-80} y={110} />
          <Gap no={1} x={90} y={-90} />
        </node>
      </node>
      <node name="charm" y={20} width={380} height={270} angle={-6}>
        <Sprite picture={art.note} scale={2} />
      </node>
      <Sprite name="charm1" picture={art.tape} y={150} angle={-4} scale={1.6} />
      <Shard no={0} x={-140} />
      <Shard no={1} x={124} />
    </node>
  </node>
);
