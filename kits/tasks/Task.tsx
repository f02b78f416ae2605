import { Figure } from 'art/components';
import { BottomBar } from 'art/components/ui/BottomBar';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { Portrait } from 'art/components/ui/Portrait';
import { TONES } from 'art/palette';
import { picture } from 'art/pictures';
import { dot, path, STAR } from 'art/svg';
import { ClipPlayer, clip, type Markup, type NodeFields, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Target } from 'kits/drag/Target';
import { FindBar } from 'kits/find/FindBar';
import { Panorama } from 'kits/find/Panorama';
import { BubbleAt } from 'kits/story/Speech';
import { Floor } from 'panel/Floor';
import { silhouette } from './silhouette';

/** The edge of the stage, and how high the portraits stand. */
const [FOOT, HIGH] = [-632, 138];

type Actor = Partial<Pick<Figure, 'who' | 'costume' | 'look' | 'hold' | 'mood' | 'pose' | 'facing'>>;
interface Shadowed extends Actor {
  x: number;
  y: number;
  scale?: number;
  /** Its number among all shadows of the level. */
  no: number;
  /** Who comes. */
  name: string;
  /** A node where the words hang, if beside the face they would hide a clue. */
  speaksAt?: string;
  /** They hang right there, whatever is behind: nearby they would be somebody else's. */
  firm?: boolean;
  /** Comes along: clues on a body. */
  children?: Markup;
}

/** Somebody who is only a shadow until his portrait is dropped there. */
export const Shadow = ({ no, name, x, y, scale = 1, speaksAt, firm, children, ...actor }: Shadowed): Markup => (
  <Target
    name={`renying_${no}`}
    {...{ x, y, scale }}
    before={
      <Sprite picture={silhouette(actor)}>
        <ClipPlayer usual="breathe" auto />
      </Sprite>
    }
    after={[
      <Figure name={name} {...actor}>
        {speaksAt !== undefined && <BubbleAt place={speaksAt} firm={firm} />}
      </Figure>,
      children,
    ]}
  />
);

interface Cast extends Pick<Actor, 'who' | 'mood' | 'look'> {
  /** That of the shadow. */
  no: number;
}
const APART = 150;
/** In each scene. */
const CLUES = 5;

interface Plan {
  /** 0 to 2; the story begins with 0. Each has five clues, "…_1" to "…_5" and so on. */
  no: number;
  /** Those whose portraits lie in the bar at first; all shadows but their own say no. */
  cast: readonly Cast[];
  /** Of the pictures that fill the bar then. */
  titles: readonly string[];
  icons: Markup;
  children?: Markup;
}

/** A scene with two tasks: portraits go to their shadows, and then its clues are found. */
export const Task = ({ no: task, cast, titles, icons, children }: Plan): Markup => {
  const name = `task${task}`;
  const shadow = (no: number): string => `${name}/${name}view/picture/renying_${no}`;
  return (
    <node name={name} active={task === 0}>
      <Panorama name={`${name}view`}>{children}</Panorama>
      <node name="bottom">
        <node name="roleIcons">
          <Floor top={FOOT + HIGH} />
          <BottomBar y={FOOT + HIGH} />
          {cast.map(({ no, who = 'girl', mood = 'happy' }, i) => (
            <Portrait
              name={`touxiang_${100 + no}`}
              {...{ who, mood }}
              d={112}
              fills={0.6}
              x={(i - (cast.length - 1) / 2) * APART}
              y={FOOT + HIGH / 2 - 4}
            >
              <Draggable onto={[shadow(no)]} refusedBy={cast.flatMap((other) => (other.no === no ? [] : shadow(other.no)))} />
            </Portrait>
          ))}
        </node>
        <FindBar name="spotIcons" active={false} inRow={CLUES} first={1 + task * CLUES} titles={titles}>
          {icons}
        </FindBar>
      </node>
    </node>
  );
};

/** What is asked at the end of the first scene and of the last one; the answers stand at `answersAt`. */
export const Question = ({ y, answersAt, children }: { y: number; answersAt: number; children: Markup }): Markup => (
  <node name="question" y={y} active={false}>
    <node name="paper">{children}</node>
    <CaptionButton name="btn1" w={200} h={84} y={answersAt} />
    <CaptionButton name="btn2" w={200} h={84} y={answersAt} />
  </node>
);

type Around = NodeFields & { children?: Markup };

const swings = clip({ angle: { 0: -12, 1: [12, 'quadInOut'], 2: [-12, 'quadInOut'] } }, { loops: true });
/** Hangs from its own place. */
export const Pendulum = ({ children, ...node }: Around): Markup => (
  <node {...node}>
    <ClipPlayer clips={{ swings }} auto />
    {children}
  </node>
);

const { yellow, white } = TONES;
const burst = picture(path(STAR, yellow.light, 'transform="scale(3)"') + dot(0, 0, 22, white.light));
const blinks = clip({ active: { 0: true }, opacity: { 0: 0, 0.06: 255, 0.12: 0, 0.18: 255, 0.25: 0, 1.75: 0 } }, { loops: true });
/** Of a camera; it begins when all are there. */
export const Flash = (node: NodeFields): Markup => (
  <Sprite {...node} picture={burst} active={false}>
    <ClipPlayer clips={{ blinks }} />
  </Sprite>
);

const halo = picture(dot(0, 0, 110, yellow.base, 'opacity=".35"') + dot(0, 0, 84, yellow.light, 'opacity=".6"'));
const glows = clip({ active: { 0: true }, opacity: { 0: 0, 0.5: [255, 'quadOut'], 0.8: 0, 1.8: 0 } }, { loops: true });
/** Behind the phone that wants to be answered. */
export const Glow = (node: NodeFields): Markup => (
  <Sprite {...node} picture={halo} active={false}>
    <ClipPlayer clips={{ glows }} />
  </Sprite>
);
