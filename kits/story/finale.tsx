import { Figure, Thing } from 'art/components';
import { Place } from 'art/components/Place';
import { Punchline } from 'art/components/ui/Punchline';
import { Spotlight } from 'art/components/ui/Spotlight';
import type { PoseName } from 'art/figure';
import { find } from 'art/registry';
import { STAGE } from 'art/stage';
import { build, distance, joined, middle, type Node, type Point, playClip, tween } from 'engine';
import { boxIn, Camera } from './Camera';

/** What the last picture shows. */
export interface Shot {
  /** How much of the screen's width it fills. */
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
/** Below the picture; the mark is stamped on the corner. */
const [WORDS, MARK] = [
  { x: 0, y: -512 },
  { x: 268, y: -430 },
];

const take = (figure: Figure, [mood, stands, sits]: Taking, isRight: boolean): void => {
  figure.mood = mood;
  if (figure.pose.startsWith('sit')) figure.pose = sits;
  else if (figure.pose === 'stand' && !figure.move && !figure.hold) Object.assign(figure, { facing: isRight ? 'left' : 'right' }, stands);
};

/** What stands in the same place as a node, or else the whole level. */
const sceneAround = (level: Node, { lineage }: Node): Node =>
  lineage.slice(1, lineage.indexOf(level)).find((node) => node.all(Place).length > 0) ?? level;

const isBeast = ({ of, look }: Thing): boolean => 'startled' in find('things', of).looks && look !== 'sleeps';

/** All others look there and take it, the nearest first. Those who are busy go on. */
const turn = (level: Node, subjects: readonly Node[], busy: readonly Node[], at: Point): void => {
  const scene = subjects[0] ? sceneAround(level, subjects[0]) : level;
  const isFree = ({ node }: Figure | Thing): boolean => node.isActiveInTree && ![...subjects, ...busy].some((one) => node.lineage.includes(one));
  const away = ({ node }: Figure): number => distance(node.toWorld(), at);
  const people = scene.all(Figure).filter((one) => isFree(one) && !AWAY.has(one.mood));
  people.sort((a, b) => away(a) - away(b));
  for (const [i, one] of people.entries()) {
    one.watches = subjects[0] ?? null;
    const taking = TAKINGS[i % TAKINGS.length] as Taking;
    tween(one.node)
      .delay(FIRST + i * NEXT)
      .call(() => take(one, taking, one.node.toWorld().x > at.x));
  }
  for (const [i, { node }] of scene
    .all(Thing)
    .filter((one) => isFree(one) && isBeast(one))
    .entries())
    tween(node)
      .delay(FIRST + i * NEXT)
      .call(() => void playClip(node, 'jump'));
};

/** The camera goes to these, light falls on them, and everybody else turns to them. Settles when the camera has arrived. */
export const turnTo = async (level: Node, subjects: readonly Node[], busy: readonly Node[], { fills = 0.8, up = 10 }: Shot): Promise<void> => {
  const box = subjects.map((one) => boxIn(level, one)).reduce(joined);
  const at = middle(box);
  turn(level, subjects, busy, level.toWorld(at));
  const light = level.add(
    build(<Spotlight name="spotlight" {...at} r={0.8 * Math.max(box.width, box.height)} opacity={0} />),
    level.at('closed').index,
  );
  tween(light).delay(0.2).to(0.5, { opacity: 255 });
  const zoom = Math.max(1, Math.min((fills * STAGE.w) / box.width, (0.56 * STAGE.h) / box.height, 2.4));
  await level.the(Camera).goTo({ at, zoom, to: { x: 0, y: up } }, ARRIVES);
};

/** The last words below the picture, and a place for the mark where it hides nothing. */
export const subtitle = (level: Node, text: string): void => {
  const words = level.at('ui/punchline');
  words.the(Punchline).text = text;
  words.position = WORDS;
  level.at('ui/dd').position = MARK;
  if (text) void playClip(words, 'popIn');
};
