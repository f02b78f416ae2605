/*
 * Builds the father as he lies asleep in pyjamas, with the things he can get already in place as
 * children of his figure. Most of these start inactive, so a reaction in gifts.ts has only to call
 * one up by its name, and it then moves and scales with him. The nest and its glint are there from
 * the start. Clothes such as the shirt are no children here; they come by a change of the figure's
 * look.
 */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { UIAni_Breathe } from 'behaviours/loops';
import { ClipPlayer, Sprite } from 'engine';
import { emptyCase, glint, greenSock, keys, nest, onHead, toTake } from './drawings';

/**
 * "rect" lies outside "up", so the sway does not move it, while breathing set on the outer node
 * takes in both.
 */
export const Father = () => (
  <node name="hero" y={-190}>
    <UIAni_Breathe scaleX={1.01} scaleY={1.02} />
    <node name="result">
      <node name="rect" y={135} width={150} height={374} />
    </node>
    <node name="up">
      <ClipPlayer usual="sway" auto />
      <node name="head" y={272} width={170} height={136} />
      <Figure name="father" who="father" look={{ hair: 'tousled', outfit: 'pyjamas', dyes: {} }} mood="asleep" scale={0.85}>
        <Sprite name="greenSock" picture={greenSock} active={false}>
          <Worn on="footR" />
        </Sprite>
        <Thing name="cup" of="thermosCup" look="open" y={-20} scale={0.7} active={false}>
          <Worn on="thingR" />
        </Thing>
        <Sprite name="earring" picture={keys} x={62} y={40} scale={0.6} active={false}>
          <Worn />
        </Sprite>
        <Sprite name="bag" picture={emptyCase} y={-4} scale={0.8} active={false}>
          <Worn on="thingL" />
        </Sprite>
        <Prop name="chick" of="front-facing-baby-chick" size={92} isCentred y={196} active={false}>
          <Worn />
        </Prop>
        <Sprite name="nest" picture={nest} y={120}>
          <Worn />
          <Sprite name="glint" picture={glint} x={20} y={20}>
            <ClipPlayer usual="flicker" auto />
          </Sprite>
        </Sprite>
        <Sprite name="glasses" picture={toTake.glasses} x={-70} y={200} active={false}>
          <Worn />
        </Sprite>
        <Thing name="lunchOnHead" of="lunchBox" look="full" tone="coral" y={146} scale={0.9} active={false}>
          <Worn />
        </Thing>
        <Sprite name="trousersOnHead" picture={onHead} y={96} active={false}>
          <Worn />
        </Sprite>
      </Figure>
    </node>
  </node>
);
