/*
 * Puts the whole level together: the storm behind, the boat, the house with its ten places, the
 * rocks and the pile of homework. Pages are dragged from `target` onto the places, while boat and
 * dog are named as refusing them. Door and quilt come after `Accidents`, so that they cover places
 * 2 and 1. What belongs to the end starts inactive.
 */
import { Figure, Thing } from 'art/components';
import { ClipPlayer, clip, Sprite } from 'engine';
import { TokenStack } from 'kits/drag/TokenStack';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv613_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { BroughtBack } from './ending';
import { Accidents } from './floors';

/**
 * Shown at second 0 and switched off again at 1.2, so the sign needs no other step to hide it.
 */
const urges = clip({ active: { 0: true, 1.2: false } });
/**
 * Ten indices, one page for each place. Page 0 lies at x -90, turned by 18; page 9 at x 90, turned
 * by -18.
 */
const PILE = Array.from({ length: 10 }, (_, i) => i);

export const scene = (
  <LevelRoot name="lv_613" panel="613" shelf={false}>
    <LevelCtrl target="target" music="lv613_bgm" />
    <Sprite picture={art.storm} />
    {/* Below the horizon: above it she would row through the air. */}
    <node name="boat" x={-320} y={-206} scale={0.5}>
      <ClipPlayer usual="sway" auto />
      <Figure name="rower" who="teacher" mood="angry" pose="sitRaise" hold="pencil" heeds={false} shadow={false} y={34} scale={0.7} />
      <Thing of="rowboat" look="rowing" />
    </node>
    <node name="house">
      <Sprite picture={art.tower} />
      <Accidents />
      <Sprite name="door" picture={art.cover} x={-96} y={252} scale={0.96}>
        <Sprite name="hurry" picture={art.hurry} y={108} active={false}>
          <ClipPlayer clips={{ urges }} />
        </Sprite>
      </Sprite>
      <Sprite name="quilt" picture={art.quilt} x={100} y={-226} />
    </node>
    <Sprite name="rocks" picture={art.rocks} />
    <node name="target">
      <TokenStack spends="top" hits="on" isNearest refusedBy={['boat', 'dog']} wobbleSeconds={[0.1, 0.1, 0.1]} missSound="" hitSound="button" />
      {PILE.map((i) => (
        <Sprite name={`page${i}`} picture={art.homework} x={-90 + i * 20} y={-440 + (i % 2) * 8} angle={(i - 4.5) * -4} />
      ))}
    </node>
    <Thing name="dog" of="dog" look="sleeps" x={-260} y={-470} scale={1.1} />
    <Sprite name="task" picture={art.task} x={-40} y={-556} active={false} />
    <Figure name="ashore" who="teacher" mood="smug" pose="offer" hold="pencil" facing="left" x={232} y={-470} scale={0.9} active={false} />
    <BroughtBack />
  </LevelRoot>
);
