/*
 * Builds the two closing screens, one for success and one for failure. Both are laid out in full
 * but start inactive, and the reactions first show the outer node and then move what is inside it.
 * They find the figures by name, so a name changed here must be changed there as well. Each screen
 * begins with a full backdrop of its own, and the scene puts both last, so they cover the level.
 */
import { Figure, Thing, Worn } from 'art/components';
import { colour } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import { ClipPlayer, type Markup, Shape, Sprite } from 'engine';
import * as art from './drawings';

/**
 * Where the posers stand, 140 apart. The index also picks their lights: number 2 gets blue on the
 * left foot and lime on the right, number 1 gets pink and lime.
 */
const POSERS = [-280, -140, 0, 140, 280];

/** What the treasure is for is known to one alone. */
export const Toast = (): Markup => (
  <node name="won" active={false}>
    <Shape width={720} height={1900} color={colour(TONES.sky.base)} />
    <Sprite picture={art.wall} y={20} />
    {POSERS.map((x, i) => (
      <node x={x} y={346}>
        <Sprite picture={i % 2 ? art.beamsLeft : art.beamsRight} x={-22} y={10} scale={0.9}>
          <ClipPlayer usual="flicker" auto />
        </Sprite>
        <Sprite picture={i % 3 ? art.beamsThird : art.beamsLeft} x={24} y={10} scale={0.9}>
          <ClipPlayer usual="flicker" auto />
        </Sprite>
        <Sprite picture={art.poser} />
      </node>
    ))}
    <Sprite picture={art.ground} y={-120} />
    <Figure name="drinker" who="boss" look={{ hat: 'official' }} mood="happy" pose="tipHat" x={-130} y={-470} scale={1.8}>
      <Sprite picture={art.jug} x={90} y={-38} angle={14} scaleX={-0.86} scaleY={0.86}>
        <Worn on="face" />
        <Sprite name="suds" picture={art.suds} active={false} />
      </Sprite>
    </Figure>
    <Figure name="daughter" who="heroine" costume="palace" look={{ hair: 'palace' }} mood="shocked" pose="cheer" x={222} y={-460} scale={0.96} />
    <Sprite name="portrait" picture={art.portrait} x={222} y={160} scale={1.04} active={false} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);

/** Eight teas, and somebody has the ninth. */
export const Bill = (): Markup => (
  <node name="lost" active={false}>
    <Shape width={720} height={1900} color={colour(TONES.sky.base)} />
    <Sprite picture={art.wall} y={20} />
    <Sprite picture={art.ground} y={-120} />
    <Figure who="heroine" costume="palace" look={{ hair: 'palace', hold: { R: art.cup } }} mood="winking" pose="wave" x={170} y={-330} scale={1.2} />
    <Figure name="payer" who="boss" look={{ hat: 'official' }} mood="shocked" pose="carry" x={-130} y={-380} scale={1.4}>
      <Thing of="bill" look="endless" x={20} y={-96} scale={1.3}>
        <Worn on="chest" />
      </Thing>
      <Sprite picture={art.eightTeas} x={20} y={-60} scale={0.8}>
        <Worn on="chest" />
      </Sprite>
    </Figure>
  </node>
);
