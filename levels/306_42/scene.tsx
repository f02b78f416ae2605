/*
 * Puts the level together, from back to front: the garden, what can be touched in it, the guests,
 * the basket, and last the ending, which covers everything once it is shown. The controller and
 * the asides find their nodes by the names given here and in the parts.
 */
import { ShowTapOnRect } from 'behaviours/ShowTapOnRect';
import { ClipPlayer, Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Basket } from './basket';
import { LevelCtrl_306_42 as LevelCtrl } from './controller';
import { Catcher } from './ending';
import { Guests } from './guests';
import * as art from './spring';

/**
 * `voice` and `groan` are empty nodes: they only mark where the bubbles in guests.tsx belong.
 */
export const scene = (
  <LevelRoot name="306_lv_42">
    <ShowTapOnRect />
    <LevelCtrl />
    <Sprite picture={art.garden} />
    {[-304, 304].map((x) => (
      <Sprite picture={art.lantern} x={x} y={376} scale={1.15}>
        <ClipPlayer usual="sway" auto />
      </Sprite>
    ))}
    <Sprite name="monkey" picture={art.monkey} x={-88} y={150} scale={0.8} />
    <Sprite name="hat" picture={art.hat} x={126} y={330} scale={1.1} />
    <Sprite name="duck" picture={art.duck} x={262} y={130} scale={1.1}>
      <ClipPlayer usual="float" auto />
    </Sprite>
    {/* Above his own head; anywhere else it would seem to be one of his neighbours who speaks. */}
    <node name="voice" x={84} y={146} />
    <node name="groan" x={-244} y={140} />
    <Guests />
    <Basket />
    <Catcher />
  </LevelRoot>
);
