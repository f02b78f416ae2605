/*
 * Plays level 316_24 with simulated fingers and checks what is seen, what is said and how it ends.
 * Each test opens its own level, and most let 3.5 seconds pass first, so that the opening is over
 * and a call counts. Names are numbered from 1 here and from 0 in the controller, so name7 is its
 * DINNER and name8 its DOOR.
 */
import { Figure } from 'art/components';
import { Draggable } from 'kits/drag/Draggable';
import { Guide } from 'kits/story/Guide';
import { LevelCtrl_CommonResult, ListenerManager, ListenerType } from 'services';
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

/**
 * Works only for a name that is already mended, or right from the start: otherwise the tick never
 * comes and the wait runs out.
 */
const call = async (level: Level, no: number): Promise<void> => {
  await level.tap(`name${no}`);
  await level.until(() => level.sees(`name${no}/tick`), { within: 20 });
  // The pen goes home before it can be sent anywhere else.
  await level.until(() => level.at('hand').x === level.at('penRest').x || level.result);
};

test.each<Pace>(['quick', 'slow'])('a %s player mends the register and calls all eight', async (player) => {
  const level = await openLevel('316_24', { player });
  await level.run({ seconds: 3.5 });
  await level.drag('stateNode_12', 'stateNode_11');
  await call(level, 1);
  // The ways match PIECES in the register: name2 and name5 slip to the left, name3 to the right,
  // and name4 either way.
  for (const [no, way] of [
    [2, 'left'],
    [3, 'right'],
    [4, 'right'],
    [5, 'left'],
  ] as const) {
    // 150 is beyond both TREMBLES (40) and FAR (50), so the part comes loose even under a slow
    // finger.
    await level.swipe(`name${no}`, way, { distance: 150 });
    await call(level, no);
  }
  await level.drag('stateNode_62', 'stateNode_61');
  // name8 shuts the door and has to come before name7, which loses the level while the door is
  // open.
  for (const no of [6, 8, 7]) await call(level, no);
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

test('the answer can be read for a video', async () => {
  const level = await openLevel('316_24');
  let answer = '';
  // The listener must be there before the tap that triggers it. The first argument is the 0 that
  // showAnswer passes along.
  ListenerManager.getInstance().register(ListenerType.OPENTITLELAYER, level.root.the(LevelCtrl_CommonResult), (_: number, text: string) => {
    answer = text;
  });
  await level.tap('answerBtn');
  expect(answer).toContain('点花生');
});

test('whoever is called to lunch too early takes all others along', async () => {
  const level = await openLevel('316_24');
  // Still during the opening: select only has the door pointed out, and no call begins.
  await level.tap('name7');
  await level.run({ seconds: 3.5 });
  // Not while she still says what it is about.
  expect(level.result).toBe(null);
  await level.tap('name7');
  await level.until(() => level.result, { within: 15 });
  expect(level.result).toBe('lost');
});

test('whoever tries to mend the name that is right has not called it', async () => {
  const level = await openLevel('316_24');
  await level.run({ seconds: 3.5 });
  // name7 goes no way at all, so its Slips reports "stuck", and holdsOut points at the door
  // instead of calling.
  await level.swipe('name7', 'left', { distance: 150 });
  // The brush takes another path, through sendPen, which also ends in holdsOut for this name.
  await level.drag('penRest', 'name7');
  await level.run({ seconds: 10 });
  expect(level.result).toBe(null);
});

test('a name that is mended while it is called in vain is called again, without a tap', async () => {
  const level = await openLevel('316_24');
  await level.run({ seconds: 3.5 });
  // The wrong way for name3: it shakes and stays in pieces, so the tap that follows calls it in
  // vain.
  await level.swipe('name3', 'left', { distance: 150 });
  await level.tap('name3');
  await level.until(() => level.texts.includes('田虫累？虫子也喊累？'));
  expect(level.sees('name3/wrong')).toBe(true);
  // This comes while the teacher still speaks. The loop in call finds the name mended after fail
  // and goes on to the answer.
  await level.swipe('name3', 'right', { distance: 150 });
  await level.until('name3/tick', { within: 15 });
});

test('after the first call in vain a hand shows how that name is mended, and then it is called again', async () => {
  const level = await openLevel('316_24');
  await level.run({ seconds: 3.5 });
  await level.tap('name3');
  await level.until('tip1');
  await level.until(() => level.root.the(Guide).hand.isRunning);
  // Slow on purpose: even if no single move is longer than QUICK, 120 in all is beyond FAR. The
  // vain call is over by now, so it is mend that calls the name again.
  await level.swipe('name3', 'right', { distance: 120, seconds: 2 });
  await level.until('name3/tick', { within: 15 });
});

test('whoever has mended one name and calls another one twice in vain is shown how that one is mended', async () => {
  const level = await openLevel('316_24');
  await level.run({ seconds: 3.5 });
  await level.drag('stateNode_12', 'stateNode_11');
  // Mending name1 has set hasHelped, so the first vain call of name2 only enters it in misread,
  // and the second one brings the tip.
  for (const isShown of [false, true]) {
    await level.tap('name2');
    // Long enough for the vain call to end, as a second tap on the current name is ignored until
    // then.
    await level.run({ seconds: 6 });
    expect(level.sees('tip1')).toBe(isShown);
  }
  expect(level.root.the(Guide).hand.isRunning).toBe(true);
});

test('a finger that trembles still calls, and whoever takes the fish away has mended its name', async () => {
  const level = await openLevel('316_24');
  await level.run({ seconds: 3.5 });
  const finger = await level.touch('name3');
  // 14 is below TREMBLES, so this remains a tap. It goes left, against the way of name3, and so
  // can't loosen it either.
  await finger.moveTo({ x: finger.point.x - 14, y: finger.point.y }, { seconds: 0.03 });
  await finger.lift();
  await level.until(() => level.texts.includes('田虫累？虫子也喊累？'));
  // The fish counts as dropped wherever it is let go, here on the teacher.
  await level.drag(level.place('stateNode_61'), 'teacher');
  await level.until('name6/right');
  // The cat sleeps on.
  expect(level.at('stateNode_62').get(Draggable)).toBeFalsy();
});

test('the chopstick takes the fish off its name, and is there for the missing stroke afterwards', async () => {
  const level = await openLevel('316_24');
  await level.run({ seconds: 3.5 });
  // For the chopstick this is a miss, but pickFish stops that and mends name6 instead.
  await level.drag('stateNode_12', level.place('stateNode_61'));
  await level.until('name6/right', { within: 3 });
  await level.drag('stateNode_12', 'stateNode_11');
  await level.until('name1/right', { within: 3 });
});

test('whoever takes the brush to a name calls it', async () => {
  const level = await openLevel('316_24');
  await level.run({ seconds: 3.5 });
  await level.tap('penRest');
  // The tap ends on no name, so sendPen only wobbles the hand and hints at the next name.
  expect(level.texts).not.toContain('田虫累？虫子也喊累？');
  await level.drag('penRest', 'name3');
  await level.until(() => level.texts.includes('田虫累？虫子也喊累？'));
});

test('the missing stroke can be written, with the brush or a finger', async () => {
  const level = await openLevel('316_24');
  await level.run({ seconds: 3.5 });
  // name1 has no part that slips: its "stuck" means that a finger writes the stroke, which mends
  // the name without calling it.
  await level.swipe('name1', 'right', { distance: 100 });
  await level.until('name1/right');
  expect(level.texts).not.toContain('花牛？谁把牛牵来了？');
  const another = await openLevel('316_24');
  await another.run({ seconds: 3.5 });
  // The brush does both, mending first and then calling, hence the tick.
  await another.drag('penRest', 'name1');
  await another.until('name1/tick', { within: 15 });
});

test('whoever drags the dangerous name below the next one has not called it', async () => {
  const level = await openLevel('316_24');
  await level.run({ seconds: 3.5 });
  // The lines are 92 apart and the drag is vertical. It counts as a drag because a name with no
  // way measures the whole distance, not just the sideways part.
  await level.drag('name7', 'name8');
  await level.run({ seconds: 3 });
  expect(level.texts).not.toContain('吃饭啦！冲啊！');
  expect(level.at('hand').position).toEqual(level.at('penRest').position);
});

test('whoever taps right below the fish has not called the dangerous name', async () => {
  const level = await openLevel('316_24');
  await level.run({ seconds: 3.5 });
  const { x, y } = level.at('stateNode_61').toWorld();
  // Unless the register is scaled, the fish is at -214 - 32 = -246 and the tap at -276, while
  // name7 reaches up only to -306 + 29 = -277.
  await level.tap({ x, y: y - 30 });
  await level.until(() => level.texts.includes('于王？鱼也有大王了？'), { within: 3 });
});

test('whoever pulls the glasses down on her nose has found them for her', async () => {
  const level = await openLevel('316_24');
  await level.run({ seconds: 3.5 });
  const finger = await level.touch('glasses');
  await finger.moveTo({ x: finger.point.x, y: finger.point.y - 50 });
  await finger.lift();
  await level.run({ seconds: 2 });
  expect(level.sees('glasses')).toBe(false);
  expect(level.at('teacher').the(Figure).look.extras).toContain('square');
});

test('the clock is 120 seconds', async () => {
  const level = await openLevel('316_24');
  // The 15 seconds beyond the clock leave time for the pupils to run out and fade.
  await level.until(() => level.result, { within: 135 });
  expect([level.result, level.sees('ren_6')]).toEqual(['lost', false]);
});

test('names that are tapped while the last one still answers are called in turn, the dangerous one only after the door', async () => {
  const level = await openLevel('316_24', { player: 'quick' });
  await level.run({ seconds: 3.5 });
  await level.drag('stateNode_12', 'stateNode_11');
  await level.swipe('name3', 'right', { distance: 150 });
  // name7 is turned away, as the door is neither called nor queued, while name3 waits its turn
  // behind name1.
  for (const no of [1, 7, 3]) await level.tap(level.place(`name${no}`));
  for (const no of [1, 3]) await level.until(() => level.sees(`name${no}/tick`), { within: 20 });
  await level.run({ seconds: 6 });
  expect([level.result, level.sees('name7/tick')]).toEqual([null, false]);
  await level.swipe('name2', 'left', { distance: 150 });
  // Now name8 is queued before name7, so name7 may queue too. The second tap on name8 adds
  // nothing.
  for (const no of [2, 8, 7, 8]) await level.tap(level.place(`name${no}`));
  await level.until(() => level.sees('name7/tick'), { within: 30 });
});
