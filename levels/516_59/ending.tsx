/*
 * Holds the two end pictures, of which the controller shows one: "0" when she has won and "1" when
 * she has failed. It then puts a copy of the guest into the roleNode of that picture and plays the
 * last scene on nodes that it finds by path, such as 0/mc/star or 1/queue. The names in here are
 * therefore part of the script, and whatever starts inactive waits for its cue.
 */
import { Figure, Road } from 'art/components';
import { extra } from 'art/crowd';
import { held } from 'art/figure';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';
import { Behind, Glitter } from './glitter';

/**
 * These are x, y and scale. The inner two stand 40 higher and are smaller, so they look further up
 * the road.
 */
const PLACES = [
  [-290, 0, 0.6],
  [-196, 40, 0.52],
  [196, 40, 0.52],
  [290, 0, 0.6],
] as const;
/**
 * The numbers for extra are 22, 27, 32 and 37. The queue uses the same formula with 1 and 2, so
 * its two people are the second and third guest of the party.
 */
const Guest = ({ i }: { i: number }): Markup => {
  // Party maps over PLACES itself, so the fallback is not reached from there; it satisfies the
  // type of an indexed read.
  const [x, y, scale] = PLACES[i] ?? [0, 0, 1];
  // Counting starts at 1 here, because the controller hands out the shades to guest1 up to guest4.
  return <Figure name={`guest${i + 1}`} who={extra(i * 5 + 22)} mood="shocked" {...{ x, y, scale }} light="evening" />;
};

/** All that she has left at home comes to the party after all. */
export const Party = () => (
  <node name="0">
    <Road side="wedding" light="night" />
    <Sprite name="disco" picture={art.disco} mixes="light" y={60} active={false}>
      <ClipPlayer usual="turn" auto />
    </Sprite>
    {PLACES.map((_, i) => (
      <Guest i={i} />
    ))}
    <Sprite name="light" picture={art.beam} x={-190} y={-425} />
    <node name="mc" x={20} y={-250} scale={1.4} active={false}>
      <Behind shown />
      <Figure
        name="star"
        who="charmer"
        look={{ dyes: { main: 'gold', legs: 'pink' }, hold: { R: held('microphone', 108) } }}
        pose="cheer"
        mood="laughing"
        light="day"
        shadow={false}
      >
        <Glitter shown />
      </Figure>
    </node>
    <Sprite picture={art.power} x={276} y={-420} />
    <Figure name="bride" who="heroine" costume="wedding" mood="happy" x={-190} y={-425} scale={0.86} light="day" />
    <node name="roleNode" x={126} y={-430} scale={0.8} />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);

/** The brightest one must be the bride. */
export const Queue = () => (
  <node name="1">
    <Road side="wedding" light="night" />
    <Figure name="bride" who="heroine" costume="wedding" mood="sad" pose="wave" x={-20} y={60} scale={0.4} light="evening" />
    {[2, 1].map((i) => (
      <Figure who={extra(i * 5 + 22)} mood="love" hold="red-envelope" x={-330 + i * 20} y={-300 + i * 110} scale={0.9 - i * 0.14} facing="right" />
    ))}
    <Sprite picture={art.beam} x={130} y={-400} scaleX={1.2} />
    <node name="roleNode" x={130} y={-400} scale={1.15} />
    <Figure name="queue" who="grandpa" look={{ hold: { R: held('red-envelope', 84) } }} mood="love" pose="offer" x={-170} y={-410} facing="right" />
    <PanelBar />
  </node>
);
