import { Figure, Thing } from 'art/components';
import { isBeast } from 'art/components/beasts';
import { Place } from 'art/components/Place';
import { faceOf } from 'art/components/ui/faces';
import { Tick } from 'art/components/ui/marks';
import { Punchline } from 'art/components/ui/Punchline';
import { Spotlight } from 'art/components/ui/Spotlight';
import type { PoseName } from 'art/figure';
import { STAGE } from 'art/stage';
import { type Box, build, distance, joined, middle, type Node, type Point, playClip, tween } from 'engine';
import { GameGlobal } from 'services';
import { boxOf, Camera } from './Camera';

/** What the last picture shows. */
export interface Shot {
  /** How much of the screen's width it fills. Without a word, faces of others are in the picture too. */
  readonly fills?: number;
  /** So far above the middle of the screen, in units of the stage. */
  readonly up?: number;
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
const ARRIVES = 0.7;
/** Below the picture, and the mark small on its corner. */
const [WORDS, MARK] = [
  { x: 0, y: -512 },
  { x: 280, y: -404 },
];

const SMALL = 84;
/** How much larger the last picture is: enough to be close, and no more than that. */
const [CLOSE, CLOSEST] = [1.4, 2.4];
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

const zoomFor = ({ width, height }: Box, fills: number, high: number): number =>
  Math.max(1, Math.min((fills * STAGE.w) / width, (high * STAGE.h) / height, CLOSEST));

/** As many faces come into the picture as leave it a close one: without them nobody sees how funny it is. */
const withFaces = (level: Node, subject: Box, audience: readonly Figure[]): Box =>
  audience.reduce((box, one) => {
    const wider = joined(box, boxOf(level, faceOf(one)));
    return zoomFor(wider, 0.94, 0.7) >= CLOSE ? wider : box;
  }, subject);

/** The camera goes to these, light falls on them, and everybody else turns to them. Settles when the camera has arrived. */
export const turnTo = async (level: Node, subjects: readonly Node[], busy: readonly Node[], { fills, up = 10 }: Shot): Promise<void> => {
  const subject = subjects.map((one) => boxOf(level, one.worldBox())).reduce(joined);
  const at = middle(subject);
  const scene = subjects[0] ? sceneAround(level, subjects[0]) : level;
  const audience = audienceOf(scene, subjects, level.toWorld(at));
  turn(scene, audience, subjects, busy, level.toWorld(at));
  const r = Math.max(DARKEST, 0.8 * Math.max(subject.width, subject.height));
  const light = level.add(build(<Spotlight name="spotlight" {...at} r={r} opacity={0} />), level.at('closed').index);
  tween(light).delay(0.2).to(0.5, { opacity: 255 });
  const seen = fills || busy.includes(level) ? subject : withFaces(level, subject, audience);
  const zoom = Math.min(zoomFor(subject, fills ?? 0.8, 0.56), seen === subject ? CLOSEST : zoomFor(seen, 0.94, 0.7));
  await level.the(Camera).goTo({ at: middle(seen), zoom, to: { x: 0, y: up } }, ARRIVES);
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
