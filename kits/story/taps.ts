import { Pressable } from 'art/components/ui/pressable';
import { isTouched } from 'behaviours/isTouched';
import { Button, type Component, Drawing, game, middle, type Node, type Point, type Touch, watchPalm } from 'engine';
import { areaOf } from 'kits/drag/hits';
import { feelNearby } from 'kits/drag/nearby';
import { hears, rimsOf, spend } from 'kits/drag/StandsOut';
import { AudioManager } from 'services';
import { Held } from './Held';
import { inputOf } from './InputGate';

type Tapped = (touch: Touch) => unknown;

/** Groups that are felt on what is drawn in them. */
const drawn = new WeakMap<Node, readonly Node[]>();
const canBeMet = (node: Node): boolean => (node.takesTouches && node.width > 0 && node.height > 0) || node.children.some(canBeMet);
/** Where a finger meets it: a group without a size is touched where drops on it count, or on all that is drawn there. */
export const feltOn = (node: Node): readonly Node[] => {
  if (node.width && node.height) return [node];
  const area = areaOf(node);
  if (area !== node || (canBeMet(node) && !drawn.has(node))) return [area];
  const parts = drawn.get(node) ?? node.all(Drawing).map((one) => one.node);
  drawn.set(node, parts);
  return parts;
};

/** It drags, steers, pulls, or goes on for as long as it stays. */
const doesMore = ({ target }: Touch): boolean => target.lineage.some((one) => one.events.has('touchMove') || one.get(Held) !== null);

/** A tap that began while input was closed is none; one that began in time counts, wherever the finger is lifted, unless it has carried something. */
const hearTouches = (node: Node, owner: Component, tapped: Tapped, sound: string): (() => void) => {
  let finger: Touch | null = null;
  let endsWatch = (): void => {};
  const start = (touch: Touch): void => {
    if (!inputOf(node).isOpen) return;
    endsWatch();
    finger = touch;
    endsWatch = watchPalm(owner, touch, forget, () => !doesMore(touch));
    if (sound) void AudioManager.playEffect(sound);
  };
  const forget = (): void => {
    endsWatch();
    finger = null;
  };
  const end = (touch: Touch): unknown => {
    const isTap = touch === finger && touch.state === 'lifted' && !touch.notes.isDrag;
    forget();
    return isTap && inputOf(node).isOpen && tapped(touch);
  };
  node.on('touchStart', start, owner);
  node.on('touchEnd', end, owner);
  node.on('touchCancel', end, owner);
  for (const rim of rimsOf(node)) rim.enabled = true;
  // All around hear of it.
  const pass = (): void => {};
  const parts = feltOn(node).filter((part) => part !== node);
  for (const part of parts) part.on('touchStart', pass, owner);
  const feelLess = feltOn(node).map(feelNearby);
  return () => {
    for (const stop of feelLess) stop();
    node.off('touchStart', start, owner);
    node.off('touchEnd', end, owner);
    node.off('touchCancel', end, owner);
    for (const part of parts) part.off('touchStart', pass, owner);
    // Whatever stands out for a tap does so as long as somebody waits for that.
    if (!hears(node)) spend(node);
  };
};

/** A button has its own sound and its own idea of a tap. */
const hearButton = (node: Node, owner: Component, tapped: Tapped): (() => void) => {
  const hear = (touch: Touch): unknown => inputOf(node).isOpen && tapped(touch);
  node.on('tap', hear, owner);
  const feelLess = feelNearby(node);
  return () => {
    feelLess();
    node.off('tap', hear, owner);
  };
};
/** What is drawn as a button only becomes one when it is first shown. */
export const isButton = (node: Node): boolean => node.get(Button) !== null || node.get(Pressable) !== null;

/** Calls at every tap on a node, as long as the level takes input; what comes back stops it. The sound comes with the touch, '' is none. */
export const onTap = (node: Node, owner: Component, tapped: Tapped, { sound = AudioManager.audioName.BUTTON as string } = {}): (() => void) =>
  isButton(node) ? hearButton(node, owner, tapped) : hearTouches(node, owner, tapped, sound);

/** Calls at the second of two taps that begin a moment after each other; the next pair begins anew. */
export const onDoubleTap = (
  node: Node,
  owner: Component,
  tapped: Tapped,
  { seconds = 0.3, ...how }: { seconds?: number; sound?: string } = {},
): (() => void) => {
  let [first, began] = [Number.NEGATIVE_INFINITY, 0];
  const begin = (): void => {
    began = game.time;
  };
  const tap = (touch: Touch): unknown => {
    const isSecond = began - first <= seconds;
    first = isSecond ? Number.NEGATIVE_INFINITY : began;
    return isSecond && tapped(touch);
  };
  node.on('touchStart', begin, owner);
  const stop = onTap(node, owner, tap, how);
  return () => {
    stop();
    node.off('touchStart', begin, owner);
  };
};

/** What does a finger touch there: the level itself, its panel, or something that lies over both? */
export const partTouched = (level: Node, point: Point): 'level' | 'panel' | 'other' => {
  const panel = level.child('timehintsystem');
  if (panel && game.touches.under(point)?.lineage.includes(panel)) return 'panel';
  return isTouched(level, point) ? 'level' : 'other';
};

const isOnScreen = ({ x, y }: Point): boolean => x >= 0 && x <= game.screen.width && y >= 0 && y <= game.screen.height;

/** Would a finger there touch it now? */
export const isInReachAt = (node: Node, at: Point): boolean =>
  node.isActiveInTree && inputOf(node).isOpen && isOnScreen(at) && !!game.touches.under(at)?.lineage.includes(node);
/** Would a finger on its middle touch it now? */
export const isInReach = (node: Node): boolean => isInReachAt(node, middle(node.worldBox()));
