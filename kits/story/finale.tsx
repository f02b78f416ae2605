import { Figure, Thing } from 'art/components';
import { isBeast } from 'art/components/beasts';
import { Place } from 'art/components/Place';
import { headOf } from 'art/components/ui/faces';
import { Tick } from 'art/components/ui/marks';
import { Punchline } from 'art/components/ui/Punchline';
import { Spotlight } from 'art/components/ui/Spotlight';
import type { PoseName } from 'art/figure';
import { type Box, build, distance, game, joined, middle, type Node, overlap, type Point, playClip, tween } from 'engine';
import { GameGlobal } from 'services';
import { boxOf, Camera, type View } from './Camera';
import { framed, stepFor } from './framing';

/** What the last picture shows. */
export interface Shot {
  /** How much of the screen's width it fills. Without a word, faces of others are in the picture too. */
  readonly fills?: number;
  /** So far above the middle of the screen, in units of the stage. */
  readonly up?: number;
  /** A scene of its own, which hides all else; without a word, it is the place around the subject. */
  readonly within?: Node;
  /** They needn't be in it. */
  readonly without?: readonly Node[];
}

type Way = Partial<Pick<Figure, 'move' | 'pose'>>;
type Taking = readonly [mood: Figure['mood'], stands: Way, sits: PoseName];

/** How people take it, each in another way. Whoever sits keeps the seat. */
const TAKINGS: readonly Taking[] = [
  ['laughing', { move: 'laugh' }, 'sitCheer'],
  ['shocked', { pose: 'plead' }, 'sitGasp'],
  ['happy', { pose: 'cheer' }, 'sitRaise'],
  ['puzzled', { pose: 'shrug' }, 'sit'],
  ['love', { pose: 'hips' }, 'sitHug'],
];
/** Whoever sleeps sleeps on. */
const AWAY: ReadonlySet<Figure['mood']> = new Set<Figure['mood']>(['asleep', 'fainted']);
/** Seconds until the first one gets it, and from one to the next. */
const [FIRST, NEXT] = [0.3, 0.12];
const [ARRIVES, SETTLES] = [0.7, 0.3];
/** Below the picture, and the mark small on its corner. */
const [WORDS, MARK] = [
  { x: 0, y: -512 },
  { x: 280, y: -404 },
];

const SMALL = 84;
/** The light is never smaller. */
const DARKEST = 240;

const take = (figure: Figure, [mood, stands, sits]: Taking, isRight: boolean): void => {
  figure.mood = mood;
  if (figure.pose.startsWith('sit')) figure.pose = sits;
  else if (figure.pose === 'stand' && !figure.move && !figure.hold) Object.assign(figure, { facing: isRight ? 'left' : 'right' }, stands);
};

/** What stands in the same place as a node, or else the whole level. */
const sceneAround = (level: Node, { lineage }: Node): Node =>
  lineage.slice(1, lineage.indexOf(level)).find((node) => node.all(Place).length > 0) ?? level;

/** All who are awake and see it, the nearest first. */
const audienceOf = (scene: Node, subjects: readonly Node[], at: Point): Figure[] => {
  const away = ({ node }: Figure): number => distance(node.toWorld(), at);
  const isThere = ({ node, mood }: Figure): boolean => node.isActiveInTree && !AWAY.has(mood) && !subjects.some((one) => node.lineage.includes(one));
  return scene
    .all(Figure)
    .filter(isThere)
    .sort((a, b) => away(a) - away(b));
};

/** Everybody looks there and takes it, and the animals jump. Those who are busy go on. */
const turn = (scene: Node, audience: readonly Figure[], subjects: readonly Node[], busy: readonly Node[], at: Point): void => {
  const isFree = ({ node }: Figure | Thing): boolean => node.isActiveInTree && ![...subjects, ...busy].some((one) => node.lineage.includes(one));
  const soon = (node: Node, i: number, run: () => unknown): void =>
    void tween(node)
      .delay(FIRST + i * NEXT)
      .call(() => void run());
  for (const [i, one] of audience.filter(isFree).entries()) {
    one.watches = subjects[0] ?? null;
    soon(one.node, i, () => take(one, TAKINGS[i % TAKINGS.length] as Taking, one.node.toWorld().x > at.x));
  }
  const beasts = scene.all(Thing).filter((one) => isFree(one) && isBeast(one) && one.look !== 'sleeps');
  for (const [i, { node }] of beasts.entries()) soon(node, i, () => playClip(node, 'jump'));
};

const headFor = (node: Node): Box => {
  const figure = node.get(Figure);
  return figure ? headOf(figure) : node.worldBox();
};

/** With the hair and hats of all who are in it. */
const wholeOf = (node: Node): Box =>
  node
    .all(Figure)
    .flatMap((one) => (one.node.isActiveInTree ? headOf(one) : []))
    .reduce(joined, node.worldBox());

/** Nobody is cut by the edge of the picture: who would be takes a step. */
const clearEdges = (level: Node, others: readonly Node[], view: Required<View>, seconds: number): void => {
  const unit = Math.abs(level.worldMatrix().a);
  for (const node of others) {
    const step = stepFor(boxOf(level, headFor(node)), boxOf(level, wholeOf(node)), view);
    const { a } = node.parent?.worldMatrix() ?? { a: unit };
    if (step && a) void tween(node).by(seconds, { x: (step * unit) / a }, 'cubicInOut');
  }
};

/** Can at least this share of a head be seen? */
const isSeen = (node: Node, share: number): boolean => {
  const head = headFor(node);
  return node.isActiveInTree && overlap(head, { x: 0, y: 0, ...game.screen }) > share * head.width * head.height;
};

const lightUp = (level: Node, about: Box): void => {
  const [rx = 0, ry = 0] = [about.width, about.height].map((size) => Math.max(DARKEST, 0.9 * size));
  const light = level.add(build(<Spotlight name="spotlight" {...middle(about)} rx={rx} ry={ry} opacity={0} />), level.at('closed').index);
  tween(light).delay(0.2).to(0.5, { opacity: 255 });
};
/** People and animals there, but for these and whoever is on them. */
const othersIn = (scene: Node, but: readonly Node[]): Node[] =>
  [...scene.all(Figure), ...scene.all(Thing).filter(isBeast)].flatMap(({ node }) =>
    node.isActiveInTree && !but.some((one) => node.lineage.includes(one)) ? node : [],
  );

/** The camera goes to these, light falls on them, and everybody else turns to them. Settles when the camera has arrived; "lost" then rises with whoever is not in the picture any more. */
export const turnTo = async (level: Node, subjects: readonly Node[], busy: readonly Node[], shot: Shot): Promise<void> => {
  const local = (node: Node): Box => boxOf(level, wholeOf(node));
  const about = subjects.map(local).reduce(joined);
  const at = middle(about);
  const scene = shot.within ?? (subjects[0] ? sceneAround(level, subjects[0]) : level);
  const audience = audienceOf(scene, subjects, level.toWorld(at));
  turn(scene, audience, subjects, busy, level.toWorld(at));
  lightUp(level, about);
  const named = busy.filter((node) => node !== level && node.isActiveInTree);
  const others = othersIn(scene, [...subjects, ...named]);
  const cast = [...others, ...named, ...subjects].filter((node) => isSeen(node, 0.1));
  const camera = level.the(Camera);
  const view = framed({ about, named: named.map(local), others: others.map((node) => boxOf(level, headFor(node))) }, shot, (one) =>
    camera.within(one),
  );
  clearEdges(level, others, view, ARRIVES);
  await camera.goTo(view, ARRIVES);
  // Some have bent forward or thrown their heads back by now.
  clearEdges(level, others, view, SETTLES);
  const lost = cast.filter((node) => !shot.without?.includes(node) && !isSeen(node, 0.5));
  if (lost.length) level.bubble('lost', lost);
};

/** Seconds to read a line: so many for a letter, and a moment to take it in. */
const [LETTER, MOMENT] = [0.2, 1];

/** The result line below the picture, once, and a place for the mark where it hides nothing. Tells how many seconds it takes to read. */
export const subtitle = (level: Node): number => {
  const [words, mark] = [level.child('ui/punchline'), level.child('ui/dd')];
  const text = GameGlobal.currLevelData?.result ?? '';
  if (!words || !mark || words.active) return 0;
  words.the(Punchline).text = text;
  words.position = WORDS;
  mark.position = MARK;
  mark.the(Tick).size = SMALL;
  if (!text) return 0;
  void playClip(words, 'popIn');
  return LETTER * text.length + MOMENT;
};
