/*
 * Lays out the level as one tree of nodes, in which later ones lie in front: the stage and the
 * dusk over it, the ropes with the slots, her figure, the floor that takes touches, the first row
 * and the endings, which start hidden. Other code reaches nodes by name or path, as Steered does
 * with `role/body` and the steps with `hero/hen`, so renaming or moving one breaks that. The clips
 * for the wet paint and the somersault play on nodes inside her figure.
 */
import { Figure, Prop, Room, Thing, Worn } from 'art/components';
import { TYPE } from 'art/components/ui/caption';
import { ClipPlayer, clip, Label, Sprite } from 'engine';
import { Steered } from 'kits/runner/Steered';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Board } from 'kits/swap/Board';
import { Slots, Sparks } from 'kits/swap/parts';
import { lv652_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Endings, FirstRow } from './ending';
import { Reach } from './Reach';
import { Seekers } from './Seekers';

/**
 * Puts the line where the painted wall meets the floor at this height. Hall in ending.tsx uses the
 * same -130; if they differ, the stage jumps when an ending appears.
 */
const FLOOR = -130;
/** It comes off again by itself. */
const painted = clip({ active: { 0: true, 2.6: false }, opacity: { 0: 1, 2.1: 1, 2.6: 0 } }, { onTop: true });
/** Half of her height. */
const WAIST = 150;
/**
 * Thirteen moments from 0.3 to 1.02, the same span in which the clip turns her by -360, each 30
 * degrees further. She turns about her feet, so x and y move these to keep her waist in the
 * middle. Halfway, at 0.66, x is 0 and y is 150 * 2 + 90 = 390: she is upside down with her waist
 * at 240.
 */
const TURNS = Array.from({ length: 13 }, (_, i) => ({ at: 0.3 + i * 0.06, turn: (i / 12) * 2 * Math.PI }));
/** Head over heels, round her waist and well above the floor. */
const somersault = clip(
  {
    angle: { 0.3: 0, 1.02: -360, 1.03: 0 },
    x: { 0: 0, ...Object.fromEntries(TURNS.map(({ at, turn }) => [at, -WAIST * Math.sin(turn)])) },
    y: { 0: 0, ...Object.fromEntries(TURNS.map(({ at, turn }) => [at, WAIST * (1 - Math.cos(turn)) + 90 * Math.sin(turn / 2)])) },
  },
  { onTop: true },
);

/**
 * The neighbour, the hook and the sign come after the dusk, so it doesn't darken them. What the
 * choices bring starts inactive, except for `heiyanquan`, which she has from the beginning until
 * the pillow hides it.
 */
export const scene = (
  <LevelRoot name="lv652" panel="652">
    <LevelCtrl dropNode="dropNode" role="role" TouchNode="floor" end="end" />
    <Room wall="plain" floor="planks" light="day" carpet={null} />
    <Sprite picture={art.stage} y={FLOOR} />
    <Sprite name="dusk" picture={art.night} opacity={150} />
    <Figure name="neighbour" who="neighbour" mood="smug" x={-190} y={346} scale={0.55} />
    <Sprite picture={art.gallery} y={452} />
    <Sprite name="hook" picture={art.hook} y={66}>
      <node name="eye" y={-40} />
    </Sprite>
    <Sprite name="sign" picture={art.sign} y={206} active={false}>
      <ClipPlayer usual="pulse" auto />
    </Sprite>
    {[-165, 165].map((x, i) => (
      <Sprite name={`spot${i}`} picture={art.spot} x={x} y={-430}>
        {/* Where hers is when she stands there, hair and all. */}
        <node name="waist" y={172} />
      </Sprite>
    ))}
    <node name="dropNode" y={-100}>
      <Board seconds={4.6} size={1} from={126} />
      <Sprite picture={art.ropes} y={236} />
      <Slots apart={165} y={190} />
    </node>
    <Seekers />
    <Sprite name="clueNode" picture={art.clapper} y={388}>
      <Label name="lbl" text="帮我当上主角！" size={TYPE.title} y={-4} fit="shrink" width={520} height={84} />
    </Sprite>
    <Sprite name="sock" picture={art.sock} y={-424} active={false} />
    <node name="role" y={-436} width={160} height={300} anchorY={0}>
      <Steered body="role/body" pad="floor" reach={265} />
      <node name="body">
        <Sprite name="wings" picture={art.wings} y={196} scale={0.8} active={false} />
        <Thing name="pillow" of="pillow" x={0} y={96} scale={1.24} active={false} />
        <Sparks />
        <Figure name="hero" who="heroine" costume="pyjamas" look={{ hair: 'spiky', shoes: 'bare' }} mood="sleepy" scale={0.88}>
          <ClipPlayer clips={{ somersault }} />
          <Sprite name="heiyanquan" picture={art.bags} y={62}>
            <Worn on="face" />
          </Sprite>
          <Sprite name="stripe" picture={art.stripe} active={false}>
            <ClipPlayer clips={{ popIn: painted }} />
            <Worn on="face" />
          </Sprite>
          <Thing name="hen" of="hen" look="sits" y={96} scale={0.8} active={false}>
            <Worn on="fringe" />
          </Thing>
        </Figure>
        <Prop name="panda" of="panda" size={110} x={92} active={false} />
      </node>
    </node>
    <node name="floor" y={-450} width={720} height={860}>
      <Reach />
    </node>
    <FirstRow />
    <node name="end" active={false}>
      <Endings />
    </node>
  </LevelRoot>
);
