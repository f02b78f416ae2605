/*
 * Plays the level as a player would, by drags and taps on nodes found by name, and checks what can
 * be seen, read or told from a face. The way through is the same in most tests: the cock, then the
 * socks and the trotter, then the button, then the three things in the bedroom. The controller
 * goes on when its reactions are over, so the tests wait for a condition before they take the next
 * step. Node names come from the flat and the bedroom, and a name changed there has to be changed
 * here.
 */
import { Figure } from 'art/components';
import { ListenerManager, ListenerType } from 'services';
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';
import { LevelCtrl_316_8 } from './controller';
import { hints, lines } from './lines';

test.each<Pace>(['slow', 'quick'])('a %s player lures three colleagues out, and shuts out three more', async (player) => {
  const level = await openLevel('316_8', { player });
  await level.drag('item_1', 'rusher');
  await level.drag('wazi_1', 'item_3');
  await level.until('button', { within: 20 });
  expect([level.sees('rusher'), level.sees('gossip'), level.sees('polite')]).toEqual([false, false, false]);
  await level.tap('button');
  await level.until('pea_seed', { within: 10 });
  // The sign is refused at sangshi_5 and can be dragged again, which the last drag relies on.
  await level.drag('tiepi_1', 'sangshi_5');
  expect(level.sees('patch')).toBe(false);
  // Board, seed and sign are waited for side by side in the controller, so this order, unlike that
  // of its hints, has to win as well.
  await level.drag('wood', 'window');
  await level.drag('pea_seed', 'tudui');
  await level.drag('tiepi_1', 'tiepi_2');
  await level.until(() => level.result, { within: 40 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

test('whoever is fed stays, as often as it is tried; in socks the trotter is nobody’s supper', async () => {
  const level = await openLevel('316_8');
  // The cock is accepted by any of the three, and the charm can be dropped only after that.
  await level.drag('item_1', 'gossip');
  await level.drag('item_2', 'polite');
  // The charm goes to polite, yet charm_2 hangs on gossip: seeing it come and go shows that the
  // reaction has run.
  await level.until(() => level.sees('charm_2'));
  await level.until(() => !level.sees('charm_2'));
  // The trotter comes back after each drop, and only a drop on girl_1 would count as bait, so
  // feeding can be repeated without end.
  for (const who of ['polite', 'gossip']) await level.drag('item_3', who);
  expect([level.sees('item_3'), level.sees('gossip'), level.sees('button')]).toEqual([true, true, false]);
  // Either sock picks up the whole pair, so wazi_2 does here what wazi_1 does elsewhere.
  await level.drag('wazi_2', 'item_3');
  await level.until('button', { within: 20 });
  expect(level.sees('item_3')).toBe(false);
});

test.each(['door', 'girl_1'])('once the flat is empty, a tap on %s sends her to bed as the button does', async (what) => {
  const level = await openLevel('316_8');
  await level.drag('item_1', 'rusher');
  // Supper by the door lures nobody out, but it is noticed.
  await level.drag('item_3', 'door');
  await level.until(() => level.texts.includes(lines.supper.text));
  await level.drag('wazi_1', 'item_3');
  await level.until('button', { within: 20 });
  // The controller waits for the first tap on button, door or girl_1, and the three lead on alike.
  await level.tap(what);
  await level.until('pea_seed', { within: 10 });
});

test('the hint button tells of the place in which she is', async () => {
  const level = await openLevel('316_8');
  const told: string[] = [];
  // The controller triggers this with 0 and the text; the listener drops the number and keeps the
  // text.
  ListenerManager.getInstance().register(ListenerType.OPENTITLELAYER, level.root.the(LevelCtrl_316_8), (_: number, text: string) => told.push(text));
  await level.tap('hint');
  await level.drag('item_1', 'rusher');
  // Her feet are as good a place to put the socks on it.
  await level.drag('item_3', 'girl_1');
  await level.until('button', { within: 20 });
  await level.tap('button');
  await level.until('pea_seed');
  await level.run({ seconds: 4 });
  await level.tap('hint');
  // One tap in each place, and the text is taken by place minus one: equality also proves that
  // there are just two hints, in this order.
  expect(told).toEqual(hints);
});

test('nobody from the office laughs at the cock, or at the boss’s foot', async () => {
  const level = await openLevel('316_8');
  const office = ['polite', 'gossip'].map((who) => level.at(who).the(Figure));
  for (const [thing, to] of [
    ['item_1', 'rusher'],
    ['wazi_1', 'item_3'],
  ] as const) {
    await level.drag(thing, to);
    // Ten looks, a tenth of a second apart, cover the first second after the drop; one look at the
    // end would miss a face that passes.
    for (let i = 0; i < 10; i++) {
      await level.run({ seconds: 0.1 });
      for (const { face } of office) expect(['happy', 'laughing', 'love']).not.toContain(face);
    }
  }
});

test('the hand doesn’t lie on what somebody says about the charm, and comes again', async () => {
  const level = await openLevel('316_8');
  await level.drag('item_1', 'rusher');
  await level.until(() => level.texts.includes(lines.crow.text));
  await level.until(() => !level.texts.includes(lines.crow.text));
  // It would come just now.
  await level.run({ seconds: 4.6 });
  // In the flat the hand is due after five seconds of idleness. This drop cancels it, and the five
  // seconds start anew once the reaction is over, hence the longer wait below.
  await level.drag('item_2', 'polite');
  await level.until(() => level.texts.includes(lines.charm.text));
  expect(level.sees('guidehand')).toBe(false);
  await level.until(() => level.sees('guidehand'), { within: 12 });
});

/** The flat is empty, and she has gone to bed. */
const inBed = async (): Promise<Level> => {
  // The shortest way through the flat, without the charm or a wrong supper.
  const level = await openLevel('316_8');
  await level.drag('item_1', 'rusher');
  await level.drag('wazi_1', 'item_3');
  await level.until('button', { within: 20 });
  await level.tap('button');
  await level.until('pea_seed', { within: 10 });
  return level;
};

test('she doesn’t laugh when what would let her sleep slides off', async () => {
  const level = await inBed();
  const faces = new Set<string>();
  // The hole and sangshi_5 refuse the board; girl_2 is neither its target nor among those who
  // refuse it.
  for (const place of ['tiepi_2', 'sangshi_5', 'girl_2']) {
    await level.drag('wood', place);
    for (let i = 0; i < 10; i++) {
      await level.run({ seconds: 0.1 });
      faces.add(level.at('girl_2').the(Figure).face);
    }
  }
  expect([...faces]).not.toContain('laughing');
});

test('who is still in the bedroom isn’t glad when the others are shut out', async () => {
  const level = await inBed();
  for (const [thing, to, left] of [
    ['tiepi_1', 'tiepi_2', 'sangshi_6'],
    ['wood', 'window', 'sangshi_5'],
  ] as const) {
    await level.drag(thing, to);
    // A new set for each drop, because another colleague is watched each time.
    const faces = new Set<string>();
    for (let i = 0; i < 8; i++) {
      await level.run({ seconds: 0.1 });
      faces.add(level.at(left).the(Figure).face);
    }
    // The face happy is not in this list, since sangshi_5 starts out in that mood.
    for (const merry of ['laughing', 'love']) expect([...faces]).not.toContain(merry);
  }
});
