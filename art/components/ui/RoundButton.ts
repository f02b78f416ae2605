import { at, box } from 'art/svg';
import { type ButtonTone, edge, face } from './buttons';
import { type IconName, icon } from './glyphs';
import { pressable } from './pressable';

interface Plan {
  icon: IconName;
  tone: ButtonTone;
  /** Diameter. */
  d: number;
}

/** A thumb needs as much, however small the button looks. */
const THUMB = 80;

/** A round button with one sign: close, pause, back. */
export const RoundButton = pressable<Plan>({ icon: 'close', tone: 'violet', d: 76 }, ({ icon: sign, tone, d, disabled }) => {
  const shown = disabled ? 'grey' : tone;
  const reach = d < THUMB ? box(-THUMB / 2, -THUMB / 2, THUMB, THUMB, '#ffffff', 0, 'opacity="0"') : '';
  return [reach + edge(d, d, shown, d / 2), face(d, d, shown, d / 2) + at(0, 0, icon(sign, d * 0.62))];
});
