import { Figure, Prop } from 'art/components';
import { LevelRoot } from 'kits/story/LevelRoot';
import { type ItemType, LevelCtrl_CounterRunner } from './CounterRunner';
import type { Offers } from './GatePlate';
import { Falling, RunnerRoad } from './RunnerRoad';

/** Carrots are good, chips are not. */
export class Slimmer extends LevelCtrl_CounterRunner {
  override weightcount = 200;
  override wants = 'less' as const;
  override lvdata = [120, 160];
  override bands = [0, 2, 3.5].map((build) => ({ becomes: [{ who: 'hero', wears: { build }, clip: 'jelly' }] }));
  override itemdata: readonly ItemType[] = [
    { prename: 'carrot', calc: '-', num: 10 },
    { prename: 'chips', calc: '+', num: 10 },
  ];
  override gameitemlist = [
    [3, 2],
    [3, 2],
  ];
  override levelplatedata: readonly Offers[] = [
    { left: { calc: '-', num: 50 }, right: { calc: '+', num: 50, tone: 'red' } },
    { left: { calc: 'x', num: 2, tone: 'red' }, right: { calc: '÷', num: 2 } },
  ];

  override async play() {
    void this.ready();
    await this.RunGame();
    if (this.weightcount <= 100) this.win();
    else this.lose();
  }
  protected override counted(value: number) {
    return { text: `${value}斤` };
  }
}

export const scene = (
  <LevelRoot name="runner" panel="651_8">
    <Slimmer />
    <RunnerRoad
      side="country"
      hint="按住他，左右拖"
      goal="到100"
      hero={<Figure name="hero" who="father" look={{ build: 3.5 }} view="back" move="run" scale={0.7} />}
      falling={[
        <Falling name="carrot" tone="lime">
          <Prop of="carrot" isCentred />
        </Falling>,
        <Falling name="chips" tone="red">
          <Prop of="french-fries" isCentred />
        </Falling>,
      ]}
    />
  </LevelRoot>
);
