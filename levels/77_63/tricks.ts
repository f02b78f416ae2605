/*
 * Tells how each thing gets whoever is first past the guard. The controller picks a trick by the
 * number of the dropped prop, calls it with the first place, its person and a lookup by node name,
 * and performs the list that comes back. Such a list mixes cues with callbacks, and small helpers
 * supply the parts that recur. Every trick sends the place to INSIDE, after which the controller
 * destroys it. The guard is the same node each time, so a trick has to leave him ready for the
 * next one.
 */
import { Figure } from 'art/components';
import { clip, type Node, type Point, playClip } from 'engine';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';
import { flyingUmbrella, selfie } from './drawings';
import { bouncer, guests, toldBy } from './lines';
import { seniors } from './seniors';

/** The gate, and where one is out of sight. */
const GATE = { x: -210, y: 160 } as const;
/**
 * From GATE this is 30 to the left and 40 up, and it fades them on the way.
 */
const INSIDE = { x: -240, y: 200, opacity: 0 } as const;
/**
 * The guard has to be back here after a trick that moves him, as the next one starts from where he
 * stands.
 */
const POST = { x: -105, y: 130 } as const;
/**
 * It is 65 to the right of POST, away from the gate at x = -210.
 */
const ASIDE = { x: -40, y: 150 } as const;
const GUARD = 'people';

/** Whoever is first: the place in the queue, and the person. */
export interface First {
  /**
   * It carries the person and whatever they have taken, so moving or fading it does so for all of
   * them. Its name is the person's index in seniors.
   */
  readonly place: Node;
  /**
   * This is a child of place: it is posed and dressed here, and moving it shifts the person within
   * the place, as the speaker trick does.
   */
  readonly who: Node;
}
/**
 * The list is built when the prop has been dropped. What needs the state at a later step has to be
 * a callback, not a plain cue.
 */
type Trick = (first: First, thing: (name: string) => Node) => Reaction;

/**
 * The line runs alongside, and the wait holds up the next step. The seconds are given by hand and
 * do not follow the clip's length, so a longer line needs a larger number.
 */
const says = (who: string | Node, line: Line, seconds: number): Reaction => [{ who, says: line, meanwhile: true }, { wait: seconds }];
/**
 * The place's name leads to the voice: '3' gives seniors[3], whose sex chooses between granny and
 * grandpa. A name that finds nobody falls back to 'f'.
 */
const tells = ({ place, who }: First, line: Line, seconds: number): Reaction =>
  says(who, toldBy(seniors[Number(place.name)]?.sex ?? 'f', line), seconds);
/**
 * With a target this makes two steps, the cue and then the move, so that he already walks or runs
 * when he sets off. Without one it is the cue alone, and the seconds go unused.
 */
const guard = (cue: Cue, to?: Partial<Point>, seconds = 0.5): Reaction => [{ who: GUARD, ...cue }, ...(to ? [{ who: GUARD, to, seconds }] : [])];
/**
 * True takes him out of the way and false brings him back to POST. The two belong together:
 * without the second call he would still stand aside when the next trick begins.
 */
const steps = (aside: boolean): Reaction => [
  ...guard({ move: 'walk', facing: aside ? 'right' : 'left' }, aside ? ASIDE : POST),
  ...guard({ pose: 'crossed', mood: aside ? 'happy' : 'calm' }),
];
/** Out of the queue, so that one sees what is going on. */
const stepsOut = (place: Node): Cue => ({ who: place, to: { x: place.x - 90, y: place.y + 40 }, seconds: 0.3, meanwhile: true });
const slips = (place: Node): Cue => ({ who: place, to: INSIDE });
/**
 * The figure makes the steps while the place covers the ground, hence two nodes. They slip away
 * last, so that they are seen as far as the gate.
 */
const walksIn = ({ place, who }: First): Reaction => [{ who, move: 'walk', facing: 'left' }, { who: place, to: GATE, seconds: 2 }, slips(place)];
/** Past him, while he stands aside. */
const isLetIn = (first: First): Reaction => [...steps(true), ...walksIn(first), ...steps(false)];

/** On them from now on, and away with them. */
const takes =
  ({ place }: First, thing: Node, index?: number) =>
  (): void => {
    // This happens when the callback's turn comes, not while the list is built. From here on the
    // thing goes wherever the place goes.
    thing.moveTo(place, index);
    // Its old position was relative to another parent, so it is put at the place's own origin,
    // where the person stands.
    Object.assign(thing, { x: 0, y: 0, scale: 1, active: true });
  };
/** There is only one cap; below it is what was worn before. */
const givesBack =
  ({ who }: First) =>
  (): void => {
    // Emptying the look drops what the cues had put on, the borrowed cap included. The dumpling
    // trick does this before the guard gets his own cap back, so that it is never on two heads.
    who.the(Figure).look = {};
  };
/**
 * x runs evenly to its target, while y rises to over at half time and then falls to to.y, which
 * makes an arc. The skateboard, with 420 and 1.5 seconds, is highest at 0.75 and lands at (-205,
 * 155). over is a height in the parent's coordinates, not a distance above the start. The start is
 * read when the callback runs, so earlier steps count.
 */
const flies = (node: Node, over: number, to: Point, seconds: number) => (): Promise<void> =>
  playClip(node, clip({ x: { 0: node.x, [seconds]: to.x }, y: { 0: node.y, [seconds * 0.5]: [over, 'quadOut'], [seconds]: [to.y, 'quadIn'] } }));

/** In the order of the things on the pavement. */
export const tricks: readonly Trick[] = [
  (first, thing) => [
    takes(first, thing('1_Ani')),
    { who: first.who, pose: 'hang', mood: 'happy' },
    ...tells(first, guests.balloons, 2),
    { who: first.place, to: { y: 300 }, seconds: 1, sound: 'lv77_63_up' },
    ...guard({ mood: 'puzzled', pose: 'think' }),
    { who: first.place, to: { x: GATE.x }, seconds: 2 },
    { who: first.place, to: GATE },
    { who: thing('1_Ani'), shown: false },
    slips(first.place),
    ...guard({ mood: 'calm', pose: 'crossed' }),
  ],
  (first, thing) => [
    takes(first, thing('2_Ani')),
    stepsOut(first.place),
    { who: first.who, pose: 'sitHug', mood: 'crying', adds: ['dummy'] },
    ...tells(first, guests.pram, 3),
    ...guard({ mood: 'love' }),
    ...says(GUARD, bouncer.pram, 2),
    ...steps(true),
    { who: first.place, to: GATE, seconds: 2 },
    slips(first.place),
    ...steps(false),
  ],
  (first) => [
    stepsOut(first.place),
    { who: first.who, pose: 'propose', mood: 'love', hold: { R: 'bouquet' }, facing: 'left' },
    ...guard({ mood: 'shy', pose: 'fidget' }),
    ...tells(first, guests.bouquet, 3),
    ...says(GUARD, bouncer.bouquet, 3),
    ...isLetIn(first),
  ],
  (first, thing) => [
    takes(first, thing('4_Ani')),
    { who: first.who, pose: 'cheer', mood: 'shocked', sound: 'lv77_63_up' },
    ...guard({ mood: 'shocked' }),
    flies(first.place, 420, { x: -205, y: 155 }, 1.5),
    ...tells(first, guests.skateboard, 2),
    slips(first.place),
    ...guard({ mood: 'calm' }),
  ],
  (first, thing) => [
    takes(first, thing('5_Ani')),
    // Nothing on the pavement hides the shoes there.
    { who: first.place, to: { x: 30, y: 0 }, seconds: 0.3, meanwhile: true },
    { who: first.who, move: 'tiptoe', mood: 'cheeky', facing: 'left', to: { opacity: 150 }, seconds: 0.1 },
    ...tells(first, guests.fog, 2.5),
    ...guard({ mood: 'puzzled', pose: 'point', facing: 'right', hold: { R: 'flashlight' } }),
    ...says(GUARD, bouncer.fog, 2),
    { who: first.place, to: GATE, seconds: 2 },
    slips(first.place),
    ...guard({ mood: 'calm', pose: 'crossed', hold: {} }),
  ],
  (first, thing) => [
    { who: first.who, pose: 'point', mood: 'smug', hold: { R: 'fishing-pole' }, facing: 'left', wait: 0.4 },
    { who: thing('6_Ani_fish'), shown: true, sound: 'lv77_63_up' },
    flies(thing('6_Ani_fish'), 280, { x: -322, y: 60 }, 1),
    { who: thing('cat'), shown: true, look: 'runs', to: { x: -190, y: 70 }, seconds: 1, sound: 'lv77_63_cat' },
    ...guard({ mood: 'angry', pose: 'point', facing: 'left' }),
    // It is told to stop, and does, as long as he speaks.
    { who: thing('cat'), look: 'startled' },
    ...says(GUARD, bouncer.rod, 2.1),
    { who: thing('cat'), look: 'runs' },
    { who: thing('cat'), to: { x: -460 }, seconds: 0.7, meanwhile: true },
    { who: thing('6_Ani_fish'), to: { x: -460 }, seconds: 0.4, meanwhile: true },
    ...guard({ move: 'run', facing: 'left' }, { x: -460, y: 0 }, 1.4),
    { who: thing('cat'), shown: false },
    { who: thing('6_Ani_fish'), shown: false },
    ...walksIn(first),
    ...guard({ move: 'walk', facing: 'right' }, POST, 1.6),
    ...guard({ mood: 'puzzled', pose: 'crossed' }),
  ],
  (first) => [
    { who: first.who, pose: 'hang', mood: 'laughing', wears: { hold: { R: flyingUmbrella } }, sound: 'lv77_63_up' },
    ...guard({ mood: 'shocked', pose: 'tipHat' }),
    flies(first.place, 400, { x: -200, y: 135 }, 2),
    ...tells(first, guests.umbrella, 3.5),
    slips(first.place),
    ...guard({ mood: 'calm', pose: 'crossed' }),
  ],
  (first, thing) => [
    { who: first.place, to: { x: 30, y: 60 } },
    // In their fists one hardly sees any.
    { who: thing('8_Ani'), clip: 'popIn', meanwhile: true },
    { who: first.who, pose: 'crouch', mood: 'laughing', hold: { R: 'dumpling' }, wears: { hat: 'police', hatDye: 'sky' }, sound: 'lv77_63_eat' },
    ...guard({ pose: 'crouch', mood: 'love', hold: { R: 'dumpling' }, wears: { hat: null } }),
    ...tells(first, guests.dumplings, 4),
    ...says(GUARD, bouncer.dumplings, 4),
    { who: thing('8_Ani'), shown: false },
    givesBack(first),
    { who: first.who, hold: {}, mood: 'happy' },
    ...guard({ hold: {}, wears: { hat: 'police' } }),
    ...isLetIn(first),
  ],
  (first, thing) => [
    takes(first, thing('9_Ani')),
    { who: first.who, shown: false },
    { who: first.place, to: { x: 20, y: 0 }, seconds: 1 },
    ...guard({ mood: 'puzzled', pose: 'think' }),
    { wait: 0.7 },
    ...guard({ mood: 'calm', pose: 'crossed', facing: 'right' }),
    { who: first.place, to: GATE, seconds: 1.6 },
    // She looks over it: one sees what she speaks of.
    { who: first.who, shown: true, mood: 'smug', pose: 'stand' },
    { who: first.who, to: { y: 185 }, seconds: 0.2, ease: 'backOut' },
    ...tells(first, guests.speaker, 3),
    slips(first.place),
  ],
  (first) => [
    { who: first.place, to: { x: -10, y: 100 } },
    { who: first.who, pose: 'cheer', mood: 'winking', wears: { hold: { L: selfie } } },
    ...guard({ mood: 'shy', pose: 'hips' }),
    ...tells(first, guests.phone, 4.5),
    ...guard({ mood: 'love' }),
    ...says(GUARD, bouncer.phone, 3),
    ...isLetIn(first),
  ],
];
