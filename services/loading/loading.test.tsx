/*
 * Starts level loads through `PrefabManager` and checks what reaches the player: the level or a
 * failure, the tips and the cover. `open` begins a load and writes its outcome into `story`, `run`
 * lets time pass, and `move`, `finish` and `breakOff` steer the load from outside. A loader sets
 * these three when it is called, so the tests let time run after `open` before they use them.
 */
import { game, Label, type Markup, problems, Sprite } from 'engine';
import { isBuilt, type LoadLevel, levelEntry, registerLevels } from 'services/catalogue/levels';
import { GameGlobal } from 'services/GameGlobal';
import { run as pass, settled, show } from 'testing/small';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { NOT_YET, PrefabManager } from './PrefabManager';
import { WaitingLayer } from './WaitingLayer';

const scene = <node name="a level" />;
const run = async (seconds: number): Promise<void> => {
  await settled();
  pass(seconds);
  await settled();
};

/** A load that the test moves and ends by hand. */
let move: (done: number, total: number) => void;
let finish: () => void;
let breakOff: () => void;
/**
 * Each call replaces `move`, `finish` and `breakOff`, so they belong to the load that began last.
 */
const byHand = (): LoadLevel => (progress) =>
  new Promise((resolve, reject) => {
    move = progress;
    finish = () => resolve({ scene, sounds: { hello: {} } });
    breakOff = () => reject(new Error('offline'));
  });

let story: string[];
const open = (id = 'a'): void => {
  const entry = levelEntry(id);
  GameGlobal.currLevelData = entry;
  // Compared by identity: the callback has to get the very scene that the loader resolved with.
  const loaded = (got: Markup): void => void story.push(got === scene ? 'loaded' : 'something else');
  void PrefabManager.getLevelPrefab(entry, loaded, () => story.push('failed'));
};
const tips = (): string[] => game.root.at('Canvas').children.flatMap((node) => (node.name === 'TextTips' ? node.the(Label).text : []));
const isCovered = (): boolean => game.root.at('Canvas/WaitingUI').active;

beforeEach(() => {
  story = [];
  registerLevels({ titles: {}, scenes: { a: byHand(), b: byHand() } });
  show(
    <node name="Canvas">
      <node name="WaitingUI" active={false}>
        <WaitingLayer fillSprite="WaitingUI/bar" lbl_tips="WaitingUI/text" />
        <Sprite name="bar" kind="filled" />
        <Label name="text" />
      </node>
    </node>,
  );
});

describe('a level', () => {
  test('that loads quickly comes without a cover, with its sounds, and the next time at once', async () => {
    open();
    await run(0.1);
    finish();
    await run(1);
    expect([story, game.audio.has('hello')]).toEqual([['loaded'], true]);
    open();
    // Even a level that is there already comes after the call has returned, so nothing is added
    // yet.
    expect(story).toHaveLength(1);
    await run(1);
    expect([story, isCovered()]).toEqual([['loaded', 'loaded'], false]);
  });

  test('may take its time as long as it moves', async () => {
    open();
    // 20 seconds in all, but no pause is longer than 4: the wait is counted from the last
    // progress, not from the start.
    for (let i = 1; i <= 5; i++) {
      await run(4);
      move(i, 5);
    }
    expect([story, tips(), isCovered()]).toEqual([[], [], true]);
    finish();
    await run(1);
    expect([story, isCovered()]).toEqual([['loaded'], false]);
  });

  test('that stops is given up, is dropped when it comes too late, and is there for the next try', async () => {
    open();
    await run(5.1);
    expect([story, tips()]).toEqual([['failed'], ['加载超时']]);
    await run(1);
    expect(isCovered()).toBe(false);
    finish();
    await run(1);
    expect(story).toEqual(['failed']);
    // No second `finish` follows, so the level can come from the late load alone, which was kept.
    open();
    await run(1);
    expect(story).toEqual(['failed', 'loaded']);
  });

  test('that moves again after it was given up still comes', async () => {
    open();
    await run(6);
    // Progress after the failure brings the first request back: its own callback still gets the
    // level, which a bare late `finish` does not bring about.
    move(1, 2);
    finish();
    await run(1);
    expect(story).toEqual(['failed', 'loaded']);
  });

  test('that can not be had is told of, and can be tried again', async () => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    open();
    await run(0);
    breakOff();
    await run(0.1);
    expect([story, tips()]).toEqual([['failed'], ['加载失败，请重试']]);
    open();
    // The loader has to be called anew here, because resolving the promise that was rejected would
    // do nothing.
    await run(0);
    finish();
    await run(0.1);
    expect([story, problems.splice(0)]).toEqual([['failed', 'loaded'], ['loading: 加载 a Bundle 失败: offline']]);
  });

  test('that comes after another one has a cover and a bar of its own', async () => {
    const bar = game.root.at('Canvas/WaitingUI/bar').the(Sprite);
    open('a');
    await run(1);
    move(5, 5);
    await run(1);
    finish();
    await run(0.1);
    open('b');
    await run(2);
    // `close` sets the share back to 0 and `open` empties the bar; if the share of 1 remained, the
    // bar would climb at once.
    expect([isCovered(), bar.fillRange]).toEqual([true, 0]);
  });

  test('that comes too late leaves the cover to the one that is awaited', async () => {
    open('a');
    await run(6);
    // Taken before `b` opens, since the loader of `b` puts its own function into `finish`.
    const arrive = finish;
    open('b');
    await run(1);
    arrive();
    await run(1);
    expect([story, isCovered()]).toEqual([['failed'], true]);
  });

  test('that is only announced says so', async () => {
    expect([isBuilt('a'), isBuilt('544_1')]).toEqual([true, false]);
    open('544_1');
    await run(1);
    expect([story, tips(), isCovered()]).toEqual([['failed'], [NOT_YET], false]);
  });
});
