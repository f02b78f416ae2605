/*
 * Builds a level where two figures swap sides to meet the right things. `Couple` feeds its steps
 * to the inherited run, waits until both boards are answered, and ends the level by whether a
 * mistake was made.
 */
import { Figure, Prop, Road } from 'art/components';
import { Draggable } from 'kits/drag/Draggable';
import { LevelRoot } from 'kits/story/LevelRoot';
import type { Step } from './offers';
import { Pair } from './Pair';
import { SignBoard, Sparks, SwipeArea } from './parts';
import { LevelCtrl_SwapPair } from './SwapPair';

/**
 * `side` is where the first item hangs and where `role1` must stand. The pair starts with `role1`
 * on the left, so each board needs a swap: right, then left.
 */
const steps: readonly Step[] = [
  {
    side: 'right',
    items: [
      { name: '皇冠', wears: { hat: 'crown' } },
      { name: '草帽', wears: { hat: 'straw' } },
    ],
  },
  {
    side: 'left',
    items: [
      { name: '狗牌', wears: { extras: ['boneTag'] } },
      { name: '铃铛', wears: { extras: ['catBell'] } },
    ],
  },
];

/** He wants to be a king and she a gardener. As long as somebody holds the hammer, no board moves. */
export class Couple extends LevelCtrl_SwapPair {
  override steps = steps;

  override async play() {
    this.waitsFor('hammer');
    await this.ready();
    await this.RunGame();
    // `forgives` stays null, so a single mistake loses, yet the second board is still played.
    if (this.isfail) this.lose();
    else this.win();
  }
}

export const scene = (
  <LevelRoot name="couple" panel="516_61">
    <Couple dropNode="dropNode" rolesNode="rolesNode" TouchNode="TouchNode" />
    <Road side="country" light="morning" speed={-1} />
    <SwipeArea hint="滑一下，换位置" />
    <SignBoard name="dropNode" y={-300} />
    <node name="rolesNode" y={-410}>
      <Pair />
      <node name="role1">
        <Sparks />
        <Figure name="role" who="boss" move="dash" scale={0.74} />
      </node>
      <node name="role2">
        <Sparks />
        <Figure name="role" who="heroine" move="dash" scale={0.74} />
      </node>
    </node>
    <Prop name="hammer" of="hammer" size={90} x={-310} y={-80}>
      <Draggable />
    </Prop>
  </LevelRoot>
);
