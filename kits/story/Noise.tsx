import { colour } from 'art/components/ui/caption';
import { TONES, type Tone } from 'art/palette';
import { ClipPlayer, clip, Label, type Markup } from 'engine';

/** It swells, shakes and is gone. */
const heard = clip(
  {
    active: { 0: true, 1.4: false },
    scale: { 0: 0.3, 0.18: [1.15, 'quadOut'], 0.3: 1, 1.4: 1 },
    angle: { 0.1: -7, 0.3: 7, 0.5: -5, 0.7: 5, 1: 0 },
    y: { 0.2: 0, 1.4: [34, 'quadOut'] },
    opacity: { 0: 1, 1.1: 1, 1.4: 0 },
  },
  { onTop: true },
);

/** What is heard, in letters as in a comic; nobody's words are cut short by it: `{ who: 'sneeze', clip: 'heard' }`. It goes by itself. */
export const Noise = ({ tone = 'yellow', ...label }: { name: string; text: string; tone?: Tone; size?: number; x?: number; y?: number }): Markup => (
  <Label size={52} color={colour(TONES[tone].light)} outline={colour(TONES.ink.deep)} outlineWidth={10} active={false} {...label}>
    <ClipPlayer clips={{ heard }} />
  </Label>
);
