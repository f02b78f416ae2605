/*
 * Builds the gallery page on which each speaker says the same three lines. The page's sounds hold
 * a clip for each pair of speaker and line, and a tap works out the clip's name again from that
 * pair. Actors appear as figures, the others as props.
 */
import { Figure, Prop } from 'art/components';
import { namesOf, nextOf, type Page } from 'art/components/gallery/exhibits';
import type { PropName } from 'art/props';
import { type Actor, NAMES, TROUPE } from 'art/troupe';
import { game, type Markup, type Node } from 'engine';
import { type Sounds, type SpeakerName, voices } from 'sound';
import { speakers } from 'sound/voice/speakers';
import { hear } from './heard';

const LINES = ['你怎么又把钥匙弄丢了？', '快跑！老师来了！', '哈哈哈，我早就知道。'];

/** Those who are no actors. */
const FACES: Readonly<Record<Exclude<SpeakerName, Actor>, PropName>> = {
  cat: 'cat',
  dog: 'dog',
  pig: 'pig',
  narrator: 'studio-microphone',
  man: 'man',
  woman: 'woman',
  baby: 'baby-bottle',
  emperor: 'crown',
  monster: 'ogre',
  robot: 'robot',
  chicken: 'chicken',
  bird: 'bird',
  parrot: 'parrot',
};

/**
 * Narrows the type too: a name that fails here is a key of FACES, which leaves the actors out.
 */
const isActor = (name: SpeakerName): name is Actor => name in TROUPE;
const show = (by: SpeakerName): Markup => (isActor(by) ? <Figure who={by} /> : <Prop of={FACES[by]} size={110} isCentred />);

const names = namesOf(speakers);
/**
 * Counts from 1: the cat's second line is "voice cat 2".
 */
const clipOf = (by: SpeakerName, line: string): string => `voice ${by} ${LINES.indexOf(line) + 1}`;

/** Each tap says the next line. */
const speak = (by: SpeakerName) => {
  // Kept apart for each speaker, because exhibits calls speak once for each name.
  let line = '';
  return (node: Node): string => {
    line = nextOf(LINES, line);
    const clip = clipOf(by, line);
    hear(clip, node);
    // A prop has no Figure and only sounds; a clip of unknown length counts as 0 seconds.
    node.get(Figure)?.talk(game.audio.seconds(clip) ?? 0);
    return `${by}: ${line}`;
  };
};

export const page: Page = {
  title: '配音',
  columns: 5,
  rows: 6,
  sounds: Object.assign(
    {},
    ...names.map((by) =>
      voices(
        `voice ${by} `,
        LINES.map((text) => ({ by, text })),
      ),
    ),
  ) satisfies Sounds,
  exhibits: () => names.map((by) => ({ name: isActor(by) ? `${by} ${NAMES[by]}` : by, show: () => show(by), tap: speak(by) })),
};
