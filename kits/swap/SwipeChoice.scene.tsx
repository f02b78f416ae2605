import { Figure, Road } from 'art/components';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LaneHero } from './LaneHero';
import type { Step } from './offers';
import { SignBoard, Sparks, SwipeArea } from './parts';
import { LevelCtrl_SwipeChoice } from './SwipeChoice';

const steps: readonly Step[] = [
  {
    side: 'right',
    items: [
      { name: '婚纱', wears: { outfit: 'wedding', hat: 'veil' } },
      { name: '睡衣', wears: { outfit: 'pyjamas', shoes: 'slipper' } },
    ],
  },
  {
    side: 'left',
    items: [
      { name: '鲜花', wears: { hold: { R: 'bouquet' } } },
      { name: '锤子', wears: { hold: { R: 'hammer' } } },
    ],
  },
];

/** Somebody is late for her own wedding. */
export class Bride extends LevelCtrl_SwipeChoice {
  override steps = steps;

  override async play() {
    void this.ready();
    await this.RunGame();
    if (this.isfail) this.lose();
    else this.win();
  }
}

export const scene = (
  <LevelRoot name="bride" panel="516_55">
    <Bride dropNode="dropNode" role="role" TouchNode="TouchNode" />
    <Road side="city" light="morning" speed={-1} />
    <SwipeArea hint="左右滑，选一边" />
    <SignBoard name="dropNode" y={-300} seconds={3} size={0.6} />
    <node name="role" y={-410}>
      <LaneHero />
      <Sparks />
      <Figure name="hero" who="heroine" move="dash" scale={0.78} />
    </node>
  </LevelRoot>
);
