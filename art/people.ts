/** People as a single drawing: who, in which pose and mood, with what in their hands. For portraits, crowds and backgrounds. */
import {
  bearingOf,
  borne,
  draw,
  type HeldName,
  held,
  holding,
  idle,
  type Look,
  MOVES,
  type MoodName,
  type MoveName,
  neckHeight,
  type Pose,
  type PoseName,
  puppet,
  type Side,
  sideways,
  striding,
  type View,
} from './figure';
import { at, type Svg, shadow } from './svg';
import { type Actor, TROUPE } from './troupe';

export interface Acting {
  pose?: PoseName;
  /** A moment of a move, instead of a pose. */
  move?: readonly [MoveName, seconds: number];
  mood?: MoodName;
  hold?: Partial<Record<Side | 'both', HeldName>>;
  view?: View;
  /** Floor shadows are left out where somebody sits or flies. */
  grounded?: boolean;
}

/** An adult is some 390 high on the stage. */
export const SIZE = 1.25;

const poseOf = ({ pose = 'stand', move, mood = 'calm', view }: Acting, look: Look): Pose => {
  const own = borne(move ? striding(MOVES[move[0]].at(move[1]), look) : idle(look, pose, mood), bearingOf(mood));
  return holding(view === 'side' ? sideways(own) : own, look);
};

/** Somebody with the feet at (0, 0). */
export const person = (who: Actor | Look, acting: Acting = {}): Svg => {
  const { mood = 'calm', hold = {}, view = 'front', grounded = true } = acting;
  const own: Look = typeof who === 'string' ? TROUPE[who] : who;
  const hands = Object.fromEntries(Object.entries(hold).map(([hand, name]) => [hand, held(name)]));
  const look = { ...own, hold: { ...own.hold, ...hands } };
  const figure = draw(puppet(look, view), poseOf(acting, look), { mood });
  return at(0, 0, (grounded ? shadow(96, 0, 18) : '') + figure, SIZE);
};

/** A head alone, its middle at (0, 0) and about `size` high. */
export const face = (who: Actor | Look, mood: MoodName = 'calm', size = 100): Svg => {
  const puppeted = puppet(typeof who === 'string' ? TROUPE[who] : who);
  return at(0, (size / 125) * (neckHeight(puppeted.body) + 50), draw(puppeted, {}, { mood }), size / 125);
};
