import { Figure } from 'art/components';
import { ClipPlayer, clip, holds, Label, middle, register } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { openScene } from 'testing';
import { expect, test, vi } from 'vitest';
import { CloseUp } from './CloseUp';
import { Cover } from './Cover';
import { SpotCom } from './entities';
import { FindSystems } from './FindSystems';
import { Panorama } from './Panorama';
import { LevelCtrl_PanoramaFind } from './PanoramaFind';

class Search extends LevelCtrl_PanoramaFind {
  override closeUps = { 2: 'card' };
  override async play() {
    await this.search();
    this.win();
  }
}
register({ Search });

const shines = clip({ active: { 0: true, 1: false } });
const spot = (name: string, x: number, active = true, y = 0) => (
  <node name={name} x={x} y={y} width={100} height={100} active={active}>
    <SpotCom />
    <node name="trace" active={false}>
      <ClipPlayer clips={{ shines }} />
    </node>
    <node name="mark" active={false} />
  </node>
);

test('each thing gives a sign of life until it is found, if need be close up, and then keeps its mark; hidden ones count too', async () => {
  const level = await openScene(
    <LevelRoot name="level">
      <Search />
      <FindSystems scene="zi" count="plan" />
      <Panorama name="zi" w={2160} isFree>
        {spot('crab_1', -200)}
        {spot('lamp_2', 0)}
        {spot('pot_3', 200, false)}
      </Panorama>
      <Label name="plan" text="" />
      <CloseUp name="card" />
    </LevelRoot>,
  );
  const seen = (what: string) => ['crab_1', 'lamp_2', 'pot_3'].map((name) => level.sees(`zi/picture/${name}/${what}`));
  await level.run({ seconds: 4.5 });
  expect(seen('trace')).toEqual([true, false, false]);
  await level.tap('zi/picture/crab_1');
  await level.run({ seconds: 4 });
  expect([seen('trace'), seen('mark')]).toEqual([
    [false, true, false],
    [true, false, false],
  ]);
  await level.tap('zi/picture/lamp_2');
  await level.run({ seconds: 1 });
  expect([level.sees('card'), seen('mark')[1]]).toEqual([true, false]);
  await level.tap('card/panel');
  await level.run({ seconds: 3 });
  expect([level.sees('card'), seen('mark')[1], level.result]).toEqual([false, true, null]);
  level.at('zi/picture/pot_3').active = true;
  await level.tap('zi/picture/pot_3');
  await level.until(() => level.result);
  expect(level.result).toBe('won');
});

test('a clue that lies beside its spot is as good as the spot', async () => {
  const level = await openScene(
    <LevelRoot name="level">
      <Search />
      <FindSystems scene="zi" count="plan" />
      <Panorama name="zi" w={2160} isFree>
        <node name="sleeper_1" width={100} height={100}>
          <SpotCom />
          <node name="trace" x={150} width={60} height={60} />
        </node>
      </Panorama>
      <Label name="plan" text="" />
      <CloseUp name="card" />
    </LevelRoot>,
  );
  await level.tap('zi/picture/sleeper_1/trace');
  await level.until(() => level.result, { within: 5 });
  expect(level.result).toBe('won');
});

test('whoever stands before the picture is tapped in front of what lies behind', async () => {
  const answered = vi.fn();
  class Busy extends Search {
    override asides = { stall: [[() => answered()]] };
  }
  register({ Busy });
  const level = await openScene(
    <LevelRoot name="level">
      <Busy />
      <FindSystems scene="zi" count="plan" />
      <Panorama name="zi" w={2160} isFree>
        {spot('crab_1', -200)}
        <node name="stall" x={0} width={300} height={100} />
      </Panorama>
      <Figure name="guide" who="girl" x={100} y={-100} scale={0.5} />
      <Label name="plan" text="" />
      <CloseUp name="card" />
    </LevelRoot>,
  );
  await level.tap(level.place('guide'));
  await level.run({ seconds: 1 });
  expect(answered).not.toHaveBeenCalled();
  await level.tap(level.at('zi/picture/stall').toWorld({ x: -100, y: 0 }));
  await level.run({ seconds: 1 });
  expect(answered).toHaveBeenCalledOnce();
});

test.each([
  ['is pulled along by somebody in it finds nothing where the finger lifts', { x: 300, y: -100 }, false],
  ['stays where it is lets him be led to what is below him', { x: 60, y: -300 }, true],
])('a wide picture that %s', async (_, at, isFound) => {
  const level = await openScene(
    <LevelRoot name="level">
      <Search />
      <FindSystems scene="zi" count="plan" />
      <Panorama name="zi" w={2160} isStiff>
        {spot('crab_1', at.x, true, at.y)}
        {spot('pot_2', 1200)}
        <Figure name="seller" who="boy" scale={0.5} />
      </Panorama>
      <Label name="plan" text="" />
    </LevelRoot>,
  );
  const from = middle(level.at('seller').worldBox());
  await level.drag(from, middle(level.at('zi/picture/crab_1').worldBox()));
  await level.run({ seconds: 2 });
  expect(level.sees('zi/picture/crab_1/mark')).toBe(isFound);
});

test('whoever has found all that is on the screen is shown that the picture goes on, and to which side', async () => {
  const level = await openScene(
    <LevelRoot name="level">
      <Search />
      <FindSystems scene="zi" count="plan" />
      <Panorama name="zi" w={2160}>
        {spot('crab_1', -200)}
        {spot('pot_3', 1200, false)}
      </Panorama>
      <Label name="plan" text="" />
      <CloseUp name="card" />
    </LevelRoot>,
  );
  const picture = level.at('zi/picture');
  await level.run({ seconds: 9 });
  expect(picture.x).toBe(0);
  await level.tap('zi/picture/crab_1');
  await level.until(() => picture.x < -60, { within: 9 });
  await level.until(() => picture.x === 0, { within: 1 });
});

test('while somebody speaks the picture can be pulled along, and a cover that is tapped opens afterwards; the last picture stays as it is', async () => {
  const level = await openScene(
    <LevelRoot name="level">
      <Search />
      <FindSystems scene="zi" count="plan" />
      <Panorama name="zi" w={2160} isStiff>
        {spot('crab_1', 0, false)}
        <node name="lid" width={100} height={100}>
          <Cover shows={['./../crab_1']} way="vanishes" />
        </node>
      </Panorama>
      <Label name="plan" text="" />
    </LevelRoot>,
  );
  const { input } = level.root.the(Search);
  const picture = level.at('zi/picture');
  const isPulled = async (): Promise<boolean> => {
    const { x } = picture;
    await level.swipe({ x: 900, y: 700 }, 'left', { distance: 150 });
    return picture.x < x;
  };
  const letGo = input.close();
  await level.run({ seconds: 0.2 });
  expect(await isPulled()).toBe(true);
  await level.tap(middle(level.at('zi/picture/lid').worldBox()));
  await level.run({ seconds: 1 });
  expect(level.sees('zi/picture/crab_1')).toBe(false);
  letGo();
  await level.run({ seconds: 1 });
  expect(level.sees('zi/picture/crab_1')).toBe(true);
  level.root.the(Search).decide('won');
  await level.run({ seconds: 0.2 });
  expect(await isPulled()).toBe(false);
});

test('the first hand points at a find where it is now, also for somebody who pulls the picture as it comes', async () => {
  const level = await openScene(
    <LevelRoot name="level">
      <Search />
      <FindSystems scene="zi" count="plan" />
      <Panorama name="zi" w={2160}>
        {spot('crab_1', 200)}
      </Panorama>
      <Label name="plan" text="" />
    </LevelRoot>,
  );
  const finger = await level.touch({ x: 540, y: 500 });
  await level.run({ seconds: 1 });
  for (let x = 520; x >= 240; x -= 20) await finger.moveTo({ x, y: 500 });
  await finger.lift();
  await level.run({ seconds: 1 });
  const hand = level.at('guidehand');
  expect([hand.isActiveInTree, holds(level.at('zi/picture/crab_1').worldBox(), hand.toWorld({ x: 0, y: 0 }))]).toEqual([true, true]);
});
