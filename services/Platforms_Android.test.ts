/*
 * Checks the bridge to the phone's host against a fake one that writes down what is asked of it.
 * Each test builds its own bridge around a host, or around none, and then looks at the written
 * calls and the rewards.
 */
import { problems } from 'engine';
import { run } from 'testing/small';
import { beforeEach, expect, test, vi } from 'vitest';
import { Platforms_Android } from './Platforms_Android';

let calls: string[] = [];
const host = {
  mode: 3,
  // Read anew at each onInit, so a test sets the mode before it builds its bridge.
  getGGType: () => host.mode,
  onShowVideoAD: () => calls.push('video'),
  onShowBannerAD: () => calls.push('banner'),
  overGame: () => calls.push('over'),
};

/** A bridge that has met this host, or none. */
const bridge = (found?: object): Platforms_Android => {
  const made = new Platforms_Android();
  // Must stand before onInit, which looks for the host only on its first run.
  vi.stubGlobal(made.classname, found);
  made.onInit();
  // onInit has already asked for a banner; the list starts empty so that a test sees just its own
  // calls.
  calls = [];
  return made;
};

beforeEach(() => {
  host.mode = 3;
});

test('without a host, or without advertisements, a video counts as watched at once', () => {
  const reward = vi.fn();
  bridge().showRewardedVideo(reward);
  host.mode = 0;
  bridge(host).showRewardedVideo(reward);
  expect(reward).toHaveBeenCalledTimes(2);
  expect(calls).toEqual([]);
});

test('the host is asked, and only the newest request is rewarded, once', () => {
  const made = bridge(host);
  const [first, second] = [vi.fn(), vi.fn()];
  made.showRewardedVideo(first);
  made.showRewardedVideo(second);
  expect(second).not.toHaveBeenCalled();
  made.onVideoComplete();
  // The first completion has cleared the callback, so this one finds nothing to reward.
  made.onVideoComplete();
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([0, 1]);
  expect(calls).toEqual(['video', 'video']);
});

test('the banner comes at once and again half a minute later', () => {
  bridge(host).onInit();
  expect(calls).toEqual(['banner']);
  // bridge() and the test have each called onInit, and each call planned a banner for second 30: 1
  // + 2 = 3.
  run(31);
  expect(calls).toEqual(['banner', 'banner', 'banner']);
});

test('a host that fails stops nothing', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const made = bridge({
    overGame: () => {
      throw new Error('gone');
    },
  });
  made.gameOver();
  made.engterGame();
  // This host has no engterGame, so that call adds no problem. Taking the entry out leaves the
  // shared list empty.
  expect(problems.splice(0)).toEqual(['host: overGame: gone']);
});
