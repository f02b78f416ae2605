import { Figure } from 'art/components/Figure';
import type { Reveal } from 'art/components/reveal';
import { TROUPE } from 'art/troupe';
import { type EasingName, game, type Node, type Numbers, type Point, playClip, tween } from 'engine';
import { AudioManager } from 'services';
import { enterFrom } from './enterFrom';
import type { Line } from './lines';
import { changeLook, lendLook } from './looks';

type OfFigure = Partial<Pick<Figure, 'mood' | 'pose' | 'move' | 'hold' | 'costume' | 'facing' | 'speed'>>;

/** What somebody or something does at one moment of a reaction. All of it begins together; the next cue comes when it is done. */
export interface Cue extends OfFigure {
  /** Path or name of the node; without it the cue is a sound, a pause or a narrator's line. */
  readonly who?: string | Node;
  readonly says?: Line | string | undefined;
  readonly sound?: string;
  readonly wait?: number;
  /** Is it to be seen? */
  readonly shown?: boolean;
  /** A clip of its own, or one that every node knows: "popIn", "fadeOut", "shake". */
  readonly clip?: string;
  /** Another look, and how it comes. */
  readonly look?: string | number | null;
  readonly how?: Reveal;
  /** Goes there in `seconds`, which are 0.5 without a word: `to: { x: 100, angle: 20 }`. */
  readonly to?: Numbers<Node>;
  readonly seconds?: number;
  readonly ease?: EasingName;
  /** Fades in and comes from so far away: `from: { x: -400 }`. */
  readonly from?: Partial<Point>;
  /** What a figure puts on or takes off: `wears: { hat: 'cap' }`. The rest stays. */
  readonly wears?: Figure['look'];
  /** Extras that come on top of all that a figure wears already. */
  readonly adds?: Figure['look']['extras'];
  /** A figure does it once, and then goes on as before. */
  readonly does?: NonNullable<Figure['move']>;
  /** A figure takes this pose for a second, and then goes on as before. */
  readonly strikes?: Figure['pose'];
  /** It looks like this only as long as the rest of the cue takes, or for a second, and then as before; what looks otherwise for good by then stays so. */
  readonly seems?: string | number | null;
  /** A figure feels so just as long. */
  readonly feels?: Figure['mood'];
  /** A figure walks to this x, or goes there with the `move` of the cue. */
  readonly walks?: number;
  /** The next cue doesn't wait for this one. */
  readonly meanwhile?: boolean;
}
/** A reaction as data: cues in turn, and functions for what no cue can say. */
export type Reaction = readonly (Cue | (() => unknown))[];

/** Who plays cues: the level. */
export interface Stage {
  find(who: string | Node): Node;
  say(who: Node | null, line: Line | string | undefined): Promise<unknown>;
  wait(seconds: number): Promise<void>;
}

const OF_FIGURE = ['costume', 'hold', 'mood', 'facing', 'speed', 'pose', 'move'] as const;

const extrasOf = ({ look, who }: Figure): NonNullable<Cue['adds']> => {
  const { extras = [] }: Figure['look'] = typeof who === 'string' ? TROUPE[who] : who;
  return look.extras ?? extras;
};
const dress = (figure: Figure, cue: Cue): void => {
  // Empty hands are empty, whatever has filled them; `wears` may fill them anew.
  if (cue.hold === null && figure.look.hold) figure.look = { ...figure.look, hold: {} };
  if (cue.wears) figure.look = { ...figure.look, ...cue.wears };
  if (cue.adds) figure.look = { ...figure.look, extras: [...extrasOf(figure), ...cue.adds] };
  if (cue.mood === figure.mood) figure.keepMood();
  for (const key of OF_FIGURE) if (cue[key] !== undefined) Object.assign(figure, { [key]: cue[key] });
};

const act = (node: Node, cue: Cue): (Promise<unknown> | undefined)[] => {
  const { shown, clip, look, how, to, from, seconds = 0.5, ease, does, strikes, walks } = cue;
  const figure = node.get(Figure);
  if (shown !== undefined) node.active = shown;
  if (figure) dress(figure, cue);
  // Whoever stands like that already would do nothing that can be seen.
  const moves = clip ?? (strikes && figure?.pose === strikes ? 'jelly' : undefined);
  return [
    moves === undefined ? undefined : playClip(node, moves),
    look === undefined ? undefined : changeLook(node, look, how),
    from && enterFrom(node, from, seconds),
    to && tween(node).to(seconds, to, ease).done,
    does && figure?.play(does, { once: true }),
    strikes && figure?.strike(strikes),
    walks === undefined ? undefined : figure?.walkTo(walks, cue.move ?? undefined),
  ];
};

/** So long lasts what is only for a moment, if the cue is over in the blink of an eye. */
const [MOMENT, BLINK] = [1, 0.1];

/** What is only for a moment: how it comes, and how it ends. */
const lend = (node: Node, { seems, feels, how }: Cue): { comes?: Promise<void>; end: () => void } | null => {
  if (seems === undefined && !feels) return null;
  const look = seems === undefined ? null : lendLook(node, seems, how);
  const calm = feels && node.get(Figure)?.feel(feels);
  const end = (): void => {
    look?.end();
    if (calm) calm();
  };
  return { ...(look && { comes: look.comes }), end };
};

/** Plays one cue, and settles when all of it is done. */
export const play = async (stage: Stage, cue: Cue): Promise<void> => {
  const node = cue.who === undefined ? null : stage.find(cue.who);
  if (cue.sound) void AudioManager.playEffect(cue.sound);
  const since = game.time;
  const acts = node ? act(node, cue) : [];
  const moment = node && lend(node, cue);
  await Promise.all([
    ...acts,
    moment?.comes,
    'says' in cue ? stage.say(node, cue.says) : undefined,
    cue.wait === undefined ? undefined : stage.wait(cue.wait),
  ]);
  if (!moment) return;
  if (game.time - since < BLINK) await stage.wait(MOMENT);
  moment.end();
};
