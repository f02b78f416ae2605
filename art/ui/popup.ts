/** The panel of a popup, and small panels inside it. (0, 0) is the centre. */
import { ROLE, TONES, type Tone } from '../palette';
import { at, box, type Svg } from '../svg';
import { ribbon, roundButton } from './button';

export interface PopupPlan {
  w?: number;
  h?: number;
  title?: string;
  tone?: Tone;
  closable?: boolean;
}

export const popup = ({ w = 600, h = 700, title, tone = 'red', closable = true }: PopupPlan, inside: Svg = ''): Svg =>
  box(-w / 2, -h / 2 + 18, w, h, ROLE.shade, 52, 'opacity=".3"') +
  box(-w / 2, -h / 2 + 10, w, h, TONES.violet.deep, 50) +
  box(-w / 2, -h / 2, w, h, TONES.violet.base, 50) +
  box(-w / 2 + 8, -h / 2 + 6, w - 16, 40, TONES.violet.light, 30, 'opacity=".45"') +
  box(-w / 2 + 16, -h / 2 + 16, w - 32, h - 32, ROLE.paperEdge, 38) +
  box(-w / 2 + 16, -h / 2 + 16, w - 32, h - 40, ROLE.paper, 38) +
  inside +
  (title ? at(0, -h / 2 + 8, ribbon(title, tone, Math.min(w - 130, 460))) : '') +
  (closable ? at(w / 2 - 14, -h / 2 + 10, roundButton('close', 78, 'red')) : '');

/** A sunken field on a popup. */
export const well = (w: number, h: number): Svg =>
  box(-w / 2, -h / 2, w, h, ROLE.paperEdge, 26) + box(-w / 2, -h / 2 + 5, w, h - 5, TONES.white.light, 25);

/** Darkens the place behind a popup. */
export const veil = (w = 720, by = 0.7): Svg => box(0, -240, w, 1760, ROLE.black, 0, `opacity="${by}"`);
