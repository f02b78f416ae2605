/** Eight ways across the water, none of them paid for. Each thing comes with a ride, which is not to be seen before. */
import { type Node, type Point, tween } from 'engine';
import type { Reaction } from 'kits/story/cues';

export const EndPos = { x: -100, y: -120 };
/** Whoever comes nearer gets larger. */
export const FAR = 0.58;
export const NEAR = 0.86;
/** How high one stands on stilts. */
const HIGH = 230;

/** `who` is moved, `body` acts. */
type Way = (who: Node, body: Node, ride: Node) => Reaction;

const lands = { ...EndPos, scale: NEAR };

/** In one curve: two points that pull at it, and its end, all seen from where it began. */
const flies =
  (who: Node, pulls: readonly [Point, Point, Point], seconds: number, scale = NEAR): (() => Promise<void>) =>
  () => {
    const { x, y, scaleX } = who;
    const [a, b, end] = pulls;
    const on = (k: number, axis: 'x' | 'y'): number => 3 * (1 - k) ** 2 * k * a[axis] + 3 * (1 - k) * k ** 2 * b[axis] + k ** 3 * end[axis];
    return tween(who).run(seconds, (k) => Object.assign(who, { x: x + on(k, 'x'), y: y + on(k, 'y'), scale: scaleX + (scale - scaleX) * k })).done;
  };
const to = (x: number, y: number): Point => ({ x, y });
/** From shore to shore, high over the boat. */
const OVER = [to(0, 200), to(-50, 100), to(-100, -320)] as const;

/** The ride goes along, behind his back. */
const takes =
  (who: Node, ride: Node): (() => void) =>
  () => {
    who.add(ride);
    ride.zIndex = -1;
  };
/** A gust of wind: there is something on the back of the sign. */
export const turns = (isBack: boolean): Reaction => [
  { who: 'sign', to: { scaleX: 0 }, seconds: 0.15, sound: 'lv511_2_wind' },
  { who: 'free', shown: isBack },
  { who: 'price', shown: !isBack },
  { who: 'sign', to: { scaleX: 1 }, seconds: 0.15 },
];
const gust: Reaction = [...turns(true), { wait: 0.5 }, ...turns(false)];
/** At the same time as what follows. */
const meanwhile = (reaction: Reaction, play: (reaction: Reaction) => Promise<void>) => (): void => void play(reaction);

/** What the ferrywoman makes of each way, and what those think who still wait. */
export const stares = ['puzzled', 'shocked', 'furious', 'dizzy', 'smug', 'laughing', 'angry', 'scared'] as const;
export const envies = ['laughing', 'shocked', 'love', 'puzzled', 'happy'] as const;

export const waysFor = (play: (reaction: Reaction) => Promise<void>): readonly Way[] => [
  // three metres of leg
  (who, body, ride) => [
    takes(who, ride),
    { who: body, mood: 'smug', pose: 'proud', wait: 0.5 },
    { who: ride, clip: 'fadeIn', meanwhile: true },
    { who: body, to: { y: HIGH }, seconds: 0.5, ease: 'backOut' },
    { who: body, move: 'tiptoe', meanwhile: true },
    { who, to: lands, seconds: 2 },
    { who: ride, clip: 'fadeOut', meanwhile: true },
    { who: body, to: { y: 0 }, seconds: 0.3, ease: 'quadIn' },
  ],
  // by air, lying down
  (who, body, ride) => [
    takes(who, ride),
    { who: ride, clip: 'fadeIn' },
    meanwhile(gust, play),
    { who: body, pose: 'lounge', mood: 'smug', meanwhile: true },
    { who, to: { y: 250 }, seconds: 0.5 },
    { who, to: { x: -100, y: -70, scale: NEAR }, seconds: 2, ease: 'sineInOut' },
    { who, to: EndPos, seconds: 0.5 },
    { who: ride, clip: 'fadeOut', meanwhile: true },
  ],
  // on a fish, with dignity
  (who, body, ride) => [
    { who: ride, clip: 'popIn', sound: 'lv511_2_splash', meanwhile: true },
    { who: body, mood: 'happy', wait: 1 },
    flies(who, [to(0, 0), to(-28, 180), to(12, -148)], 0.5, 0.7),
    { who: body, pose: 'crossLegged', mood: 'smug', meanwhile: true },
    { who: ride, to: { x: -20, y: -40 }, seconds: 1.6, ease: 'sineInOut', meanwhile: true },
    { who, to: { x: -20, y: 0 }, seconds: 1.6, ease: 'sineInOut' },
    { wait: 0.3 },
    { who: body, pose: 'jump', meanwhile: true },
    flies(who, [to(0, 75), to(-61, 60), to(-80, -120)], 0.5),
    { who: ride, clip: 'fadeOut', sound: 'lv511_2_splash', meanwhile: true },
  ],
  // one bounce
  (who, body, ride) => [
    { who: body, strikes: 'wave', meanwhile: true },
    { who: ride, shown: true, wait: 0.2 },
    flies(ride, [to(-60, -20), to(-50, 146), to(200, -290)], 0.5, 0.4),
    { who: ride, shown: false },
    { who: 'mushroom', clip: 'popIn', sound: 'lv511_2_splash' },
    { who: body, mood: 'happy', wait: 0.6 },
    { who: body, pose: 'jump', meanwhile: true },
    flies(who, [to(30, 160), to(170, 140), to(200, -84)], 0.6, 0.68),
    { who: 'mushroom', look: 'squashed', how: 'jelly', sound: 'lv511_2_9', meanwhile: true },
    { wait: 0.2 },
    { who: 'mushroom', look: 'tall', how: 'jelly', meanwhile: true },
    flies(who, [to(-60, 420), to(-260, 300), to(-300, -236)], 0.9),
  ],
  // nobody is to be seen, only a reed and a hat
  (who, body, ride) => {
    const layer = who.parent;
    return [
      { who: body, mood: 'stuffed', wait: 0.8 },
      { who, to: { y: 250, opacity: 0 }, seconds: 0.2, sound: 'lv511_2_splash' },
      () => {
        ride.at('water/in').add(who);
        Object.assign(who, { x: 0, y: -236, scale: 0.94, opacity: 255 });
      },
      { who: ride, clip: 'popIn', sound: 'lv511_2_dive' },
      { who: ride, to: { x: -75, y: -50 }, seconds: 3, ease: 'sineInOut' },
      { who: ride, clip: 'fadeOut', sound: 'lv511_2_splash' },
      () => {
        layer?.add(who);
        Object.assign(who, { x: -75, y: -50, scale: NEAR, opacity: 0 });
      },
      { who, to: { ...EndPos, opacity: 255 }, seconds: 0.3 },
    ];
  },
  // the bucket was full, and so is he
  (who, body, ride) => [
    takes(who, ride),
    { who: ride, clip: 'fadeIn', sound: 'lv511_2_flap' },
    () => {
      const up = ride.scaleY;
      tween(ride).forever((steps) => steps.to(0.11, { scaleY: -up / 2 }, 'sineInOut').to(0.11, { scaleY: up }, 'sineInOut'));
    },
    { who: body, pose: 'fall', mood: 'laughing', wait: 0.4 },
    flies(who, OVER, 1.5),
    { who: ride, clip: 'fadeOut', meanwhile: true },
  ],
  // well shaken
  (who, body, ride) => [
    takes(who, ride),
    { who: ride, clip: 'popIn', sound: 'lv511_2_11' },
    { who: body, pose: 'fall', mood: 'shocked', meanwhile: true },
    flies(who, OVER, 1),
    { who: ride, clip: 'fadeOut', meanwhile: true },
  ],
  // sooner than his beard
  (who, body, ride) => [
    takes(who, ride),
    { who: ride, clip: 'popIn' },
    { who: body, pose: 'fall', mood: 'scared', wait: 0.4 },
    meanwhile(gust, play),
    { who, to: { y: 900 }, seconds: 0.5, ease: 'quadIn', sound: 'lv511_2_10' },
    () => void Object.assign(who, { x: EndPos.x, scale: NEAR }),
    { who: body, wears: { beard: 'stubble' }, mood: 'dizzy', meanwhile: true },
    { who, to: EndPos, seconds: 0.35, ease: 'quadIn' },
    { who: ride, clip: 'fadeOut', meanwhile: true },
    meanwhile([{ wait: 2 }, { who: body, wears: { beard: 'sage' }, clip: 'jelly', sound: 'lv511_2_11' }], play),
  ],
];
