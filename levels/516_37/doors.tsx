/*
 * Builds the stack of ten doors. Each is a node of 300 by 460 that takes its name from DOORS and
 * its inside from CONTENTS at the same index, so the two lists must keep the same order. The nodes
 * are reversed because later ones are drawn on top, which puts the first door in front. Only two
 * start active, and the controller shows the next but one as each goes: when door 0 opens, door 2
 * appears behind door 1. Inactive parts wait for the reactions.
 */
import { Prop, Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, type Picture, Sprite } from 'engine';
import * as art from './drawings';
import { DOORS } from './tools';

/**
 * Bursts from 0.2 to slightly over full size in 0.25 seconds, then settles straight. Nothing in
 * the clip hides it again, so it stays until its door goes.
 */
const swells = clip({ active: { 0: true }, scale: { 0: 0.2, 0.25: [1.05, 'backOut'], 0.9: 1 }, angle: { 0: -12, 0.25: 4, 0.9: 0 } });
/**
 * Shakes by 7 to each side until 0.4 and stands still until 0.9; only then does it fold to a
 * sliver. The scaleX key at 0.9 holds the full width until that moment. The door is left narrow,
 * and the controller makes it inactive afterwards.
 */
const wavers = clip({ x: { 0: 0, 0.08: 7, 0.16: -7, 0.24: 7, 0.32: -7, 0.4: 0, 0.9: 0 }, scaleX: { 0.9: 1, 1.3: [0.08, 'quadIn'] } });

/** What scissors cut and soap carries off. */
const Soft = ({ whole, left, right }: { whole: Picture; left: Picture; right: Picture }): Markup => (
  <>
    <Sprite name="whole" picture={whole} />
    <node name="cut" active={false}>
      <Sprite name="left" picture={left} />
      <Sprite name="right" picture={right} />
    </node>
    <Sprite name="cuteff" picture={art.slash} kind="filled" fillFrom="bottom" active={false} />
    <Sprite name="hubble" picture={art.soap} active={false} />
  </>
);

/** Each tells what it fears. */
const CONTENTS: readonly Markup[] = [
  <>
    <Thing of="palaceDoor" y={-230} />
    <Sprite name="lock" picture={art.lock} y={-6} />
    <Prop name="turning" of="old-key" size={120} isCentred x={40} y={-60} active={false} />
  </>,
  <>
    <Sprite picture={art.mirror} />
    <Sprite name="cracked" picture={art.cracked} active={false} />
    <Prop name="striking" of="hammer" size={170} isCentred x={110} y={150} angle={-45} active={false} />
  </>,
  <>
    <Sprite picture={art.meadow} />
    {[-68, 66].map((x, i) => (
      <Sprite name={`guard${i}`} picture={art.inflated} x={x} y={-222} scale={0.9}>
        <ClipPlayer usual="sway" auto />
      </Sprite>
    ))}
    <Thing name="sucking" of="vacuum" look="running" x={-20} y={-220} scale={0.9} active={false} />
  </>,
  <Soft whole={art.silk} left={art.silkLeft} right={art.silkRight} />,
  <>
    <Sprite name="mask" picture={art.canvas} />
    <Sprite name="eff" picture={art.sparks} y={220} active={false} />
  </>,
  <>
    <Sprite name="ice" picture={art.ice} />
    <Sprite name="swan" picture={art.swan} />
    <Thing name="flame" of="lighter" look="lit" x={30} y={-228} scale={1.1} active={false} />
  </>,
  <>
    <Sprite picture={art.meadow} />
    <Thing name="barrier" of="ticketGate" y={-226} scale={1.24} />
    <Sprite name="reader" picture={art.reader} y={80}>
      <ClipPlayer usual="pulse" auto />
    </Sprite>
  </>,
  <>
    <Sprite picture={art.meadow} />
    <Soft whole={art.tape} left={art.tapeLeft} right={art.tapeRight} />
  </>,
  <>
    <ClipPlayer clips={{ wavers }} />
    <Sprite picture={art.automatic} />
    <Sprite name="doorrect" picture={art.kicks} y={-110} />
  </>,
  <>
    <Thing of="ironDoor" y={-230} w={300} h={460} />
    <Sprite picture={art.warning} y={130} />
    <Sprite name="blast" picture={art.blast} active={false}>
      <ClipPlayer clips={{ swells }} />
    </Sprite>
  </>,
];

/** One behind the other: the first is in front. */
export const Doors = (): Markup => (
  <node name="doors" x={20} y={60}>
    {DOORS.map((name, i) => (
      <node name={name} width={300} height={460} active={i < 2}>
        {CONTENTS[i]}
      </node>
    )).reverse()}
  </node>
);
