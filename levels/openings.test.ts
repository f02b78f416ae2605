import { game } from 'engine';
import { FirstMove } from 'kits/story/FirstMove';
import { Guide } from 'kits/story/Guide';
import { inputOf } from 'kits/story/InputGate';
import { isInReach } from 'kits/story/taps';
import { Trace } from 'kits/words/Trace';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { levels } from './index';

/** Seconds from the curtain: whoever taps until then and gets no answer is lost. */
const SOON = 5;
/** What has to be watched first. */
const WATCHED: Readonly<Record<string, string>> = {
  '110_3': 'three grannies change places, and one has to follow them',
  '327_4': 'the song brings the first note',
};

/** Is there something to be done, or something that a finger can draw on? */
const canBePlayed = ({ root }: Level): boolean => {
  if (!inputOf(root).isOpen) return false;
  const isDrawnOn = root.all(Trace).some(({ node }) => isInReach(node));
  return isDrawnOn || !!root.get(FirstMove)?.things().length || !!root.get(Guide)?.hand.node.isActiveInTree;
};

test.each(Object.keys(levels.scenes).filter((id) => !WATCHED[id]))('%s can be played at once', async (id) => {
  const level = await openLevel(id);
  const curtain = game.time;
  // Its story begins with the first step; before that nothing is closed yet.
  do await level.step();
  while (!canBePlayed(level) && game.time - curtain < 20);
  expect(game.time - curtain).toBeLessThanOrEqual(SOON);
});
