import type { Figure } from 'art/components';
import type { Reaction } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';
import type { Face } from './cat';
import { lines } from './lines';

/** One visitor, from the first knock to the last word. */
export interface Visit {
  /** The scene with what is seen of her through the peephole, and the scene if one opens. */
  readonly scene: string;
  /** On the curtain before it. */
  readonly when: readonly string[];
  /** On the eye in the peephole. */
  readonly eye: string | null;
  readonly knocks: Line;
  /** What he hopes for by then. */
  readonly mood: Figure['mood'];
  readonly asks?: Line;
  readonly greets: Line;
  /** What gives her away, by its number, and the face that goes with her excuse. */
  readonly slips: Readonly<Record<number, readonly [what: string, face: Face]>>;
  readonly refused: Line;
  /** Her last word. */
  readonly leaves: Reaction;
  /** What he learns when he lets her in. */
  readonly licked: Line;
}

export const visitorIn = (scene: string): string => `${scene}/round/sight/visitor`;
export const faceIn = (scene: string): string => `${visitorIn(scene)}/head/face`;

export const VISITS: readonly Visit[] = [
  {
    scene: 'female',
    when: ['第二天'],
    eye: 'lashes',
    knocks: lines.again,
    mood: 'love',
    asks: lines.who,
    greets: lines.courier,
    slips: { 1: ['ear', 'caught'], 2: ['lash', 'aside'], 3: ['prints', 'nervous'], 4: ['ketchup', 'hates'], 5: ['strap', 'aside'] },
    refused: lines.out,
    leaves: [
      { who: faceIn('female'), look: 'weeps', how: 'jelly', meanwhile: true },
      { who: visitorIn('female'), says: lines.cold },
    ],
    licked: lines.takeaway,
  },
  {
    scene: 'male',
    when: [],
    eye: 'brow',
    knocks: lines.third,
    mood: 'angry',
    greets: lines.plumber,
    slips: { 6: ['wrench', 'aside'], 7: ['badge', 'sweet'], 8: ['glove', 'nervous'], 9: ['wool', 'caught'] },
    refused: lines.allOut,
    leaves: [
      { who: faceIn('male'), look: 'hates', how: 'jelly', meanwhile: true },
      { who: 'male/round/sight/visitor/head/beard', look: 'bristles', how: 'jelly', meanwhile: true },
      { who: visitorIn('male'), says: lines.drip },
    ],
    licked: lines.leak,
  },
  {
    scene: 'old',
    when: [],
    eye: 'goggles',
    knocks: lines.tired,
    mood: 'bored',
    asks: lines.taller,
    greets: lines.granny,
    slips: { 10: ['ears', 'weeps'], 11: ['teeth', 'hates'], 12: ['rod', 'caught'], 13: ['napkin', 'greedy'] },
    refused: lines.allOut,
    leaves: [],
    licked: lines.washed,
  },
];
