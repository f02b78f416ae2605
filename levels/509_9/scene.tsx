/*
 * Assembles the level as one tree: the controller, the courtyard with its targets, the neighbour,
 * the stack of notes and the inactive ending. The notes find their places by name, with a slash
 * for a nested one, as in well/basin. Whoever renames a node in the things has to change these
 * lists as well.
 */
import { Figure, Nature } from 'art/components';
import { Sprite } from 'engine';
import { TokenStack } from 'kits/drag/TokenStack';
import { LevelRoot } from 'kits/story/LevelRoot';
import { PanelBar } from 'panel/TimeHintPanel';
import { LevelCtrl_509_9 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Visit } from './ending';
import { Basin, Cart, Cat, Door, Hat, Parcel, Path, Pothole, Rubbish, Sign, Walker, Wall } from './things';

/**
 * Ten notes for the ten places in onto. They fan out around 4.5: note0 lies at x -40.5, y 0,
 * turned by 18, and note9 at x 40.5, y 18, turned by -18.
 */
export const scene = (
  <LevelRoot name="509_lv_9">
    <LevelCtrl music="lv509_9_home" />
    <Nature land="park" light="day" y={200} bare />
    <Sprite picture={art.courtyard} />
    <PanelBar shelf />
    <Wall />
    <Door />
    <Path />
    <Sprite picture={art.gateway} />
    <Sprite name="soldOut" picture={art.soldOut} x={102} y={208} active={false} />
    <Sign />
    <Cat />
    <Cart />
    <Pothole />
    <Walker />
    <Basin />
    <Rubbish />
    <Parcel />
    <Hat />
    <Figure name="neighbour" who="neighbour" look={{ extras: ['earrings'] }} mood="scared" x={-276} y={-452} scale={0.74} />
    <node name="notes" y={-566}>
      <TokenStack
        placesBreathe
        isNearest
        forgivesTaps={false}
        onto={['path', 'sign', 'cart', 'wall', 'pothole', 'parcel', 'rubbish', 'well/basin', 'cat', 'door']}
        refusedBy={['walker/guard', 'well/father', 'neighbour', 'girl']}
      />
      {Array.from({ length: 10 }, (_, i) => (
        <Sprite name={`note${i}`} picture={art.note} x={(i - 4.5) * 9} y={i * 2} angle={(4.5 - i) * 4}>
          <node name="rect" width={50} height={40} />
        </Sprite>
      ))}
    </node>
    <Visit />
  </LevelRoot>
);
