/** The body that all buttons share: a face on a thick edge. (0, 0) is the centre. */
import { ROLE, TONES, type Tone } from 'art/palette';
import { box, type Svg } from 'art/svg';

export type ButtonTone = Extract<Tone, 'yellow' | 'green' | 'violet' | 'blue' | 'red' | 'grey'>;

const roundness = (h: number): number => Math.min(h * 0.36, 34);
/** How far the edge shows below the face. */
const depth = (h: number): number => Math.min(9, h * 0.12);

/** It is felt as far up as the face reaches, which lies on a node of its own. */
export const edge = (w: number, h: number, tone: Tone, round = roundness(h)): Svg =>
  box(-w / 2, -h / 2, w, h, '#ffffff', 0, 'opacity="0"') +
  box(-w / 2, -h / 2 + depth(h) * 1.5, w, h, ROLE.shade, round, 'opacity=".22"') +
  box(-w / 2, -h / 2 + depth(h), w, h, TONES[tone].dark, round);

export const face = (w: number, h: number, tone: Tone, round = roundness(h)): Svg =>
  box(-w / 2, -h / 2, w, h, TONES[tone].base, round) +
  box(-w / 2 + 7, -h / 2 + 6, w - 14, h * 0.4, TONES[tone].light, Math.min(round - 6, h * 0.2), 'opacity=".5"');
