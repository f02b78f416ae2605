/** The page on which pictures are taken: it opens what is asked for, and plays it in game time. */
import type { Tone } from 'art/palette';
import { game, type Point } from 'engine';
import { FONT } from 'engine/font';
import { openScreen } from 'engine/render';
import { ListenerManager } from 'services';
import { drive } from 'testing/drive';
import type { Direction, Finger, Player, Target } from 'testing/Player';
import { open } from '../../develop';
import { type Film, film } from './film';
import { Sheet } from './Sheet';

const stage = document.getElementById('stage') as HTMLElement;
const screen = await openScreen(stage);
const canvas = stage.querySelector('canvas') as HTMLCanvasElement;

/**
 * "120,300" becomes a point; "button", or a lone number, stays text and is passed on as a name.
 */
const place = (text = ''): Target => {
  const [x, y] = text.split(',').map(Number);
  return Number.isFinite(x) && Number.isFinite(y) ? ({ x, y } as Point) : text;
};

/** Pictures taken so far, as text. */
const shots: string[] = [];
const sheet = new Sheet();
/** Touches since the last picture: the next one shows what they did. */
const done: string[] = [];
/**
 * The default title is worked out at each call, before the list is emptied: two taps give "tap a ·
 * tap b". A film passes its own titles.
 */
const shoot = async (title = done.join(' · ')): Promise<void> => {
  await screen.shoot();
  shots.push(textOf(canvas));
  sheet.add(canvas, title);
  done.length = 0;
};
/**
 * Drops everything up to the comma of the data URL, so only the base64 text is left.
 */
const textOf = (picture: HTMLCanvasElement): string => picture.toDataURL().replace(/^.*,/, '');

/** Stays on the glass between "press" and "lift". */
let finger: Finger | null = null;

const STEPS: Readonly<Record<string, (player: Player, ...words: string[]) => Promise<void>>> = {
  // Wrapped so that the player, which every step gets first, is not taken for a title.
  shot: () => shoot(),
  /** It is drawn when all pictures are there. */
  sheet: async () => {},
  wait: (player, seconds) => player.run({ seconds: Number(seconds) }),
  until: (player, node = '') => player.until(node),
  tap: (player, where) => player.tap(place(where)),
  hold: (player, where, seconds = '1') => player.hold(place(where), { seconds: Number(seconds) }),
  drag: (player, from, to) => player.drag(place(from), place(to)),
  swipe: (player, from, direction) => player.swipe(place(from), direction as Direction),
  tell: async (_, event = '', ...words) => ListenerManager.getInstance().trigger(event, ...words),
  // The finger outlives this step, so that later "move" and "lift" steps can use it; before any
  // press those two do nothing.
  press: async (player, where) => {
    finger = await player.touch(place(where));
  },
  move: async (_, where) => finger?.moveTo(place(where)),
  lift: async () => finger?.lift(),
  drive: (player, catches = '', gates = 'red', seconds = '10', every = 'never') => {
    const end = game.time + Number(seconds);
    // "never" becomes NaN, and no time is >= NaN, so no pictures are taken on the way. With "2"
    // there is one about every two seconds of game time.
    let next = game.time + Number(every);
    const until = async (): Promise<boolean> => {
      if (game.time >= next) {
        await shoot();
        next += Number(every);
      }
      return game.time >= end;
    };
    return drive(player, { catches: catches.split(','), gates: gates as Tone, until });
  },
};

const act = async (player: Player, step: string): Promise<void> => {
  // "drag 100,200 300,200" gives the verb "drag" and two places. Words are split at single spaces,
  // so a name with a space in it can't be passed whole.
  const [verb = '', ...words] = step.split(' ');
  const run = STEPS[verb];
  if (!run) throw new Error(`"${verb}" is none of ${Object.keys(STEPS).join(', ')}`);
  // Noted before it runs, so that a step that fails is also in the title of its picture.
  if (!['shot', 'sheet', 'wait', 'until'].includes(verb)) done.push(step);
  try {
    await run(player, ...words);
  } catch (error) {
    // Shows the state in which the step failed, before the error goes on with the step's name in
    // front.
    await shoot();
    throw new Error(`${step}: ${(error as Error).message}`);
  }
};

const play = async (name: string, steps: readonly string[], order?: Film): Promise<void> => {
  // A canvas doesn't wait for a web font, so it is loaded before anything is drawn.
  await document.fonts.load(`32px ${FONT}`);
  // With a film the steps are not played.
  if (order) return film(name, order, shoot);
  const player = await open(name);
  for (const step of steps) await act(player, step);
};

/** Takes the pictures that are asked for, and says why if it does not get to the end. */
export const look = async (name: string, steps: readonly string[], order?: Film): Promise<{ shots: string[]; failure?: string }> => {
  // An error becomes a message here, so the pictures taken before it are still handed back.
  const failure = await play(name, steps, order).then(
    () => undefined,
    (error: Error) => error.message,
  );
  // The sheet goes first, ahead of the single pictures, and only if at least one was taken.
  if (shots.length && (order || steps.includes('sheet'))) shots.unshift(textOf(sheet.drawn()));
  return { shots, ...(failure !== undefined && { failure }) };
};
