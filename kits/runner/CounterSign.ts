import { print, TYPE } from 'art/components/ui/caption';
import { live } from 'art/components/ui/live';
import { ROLE, TONES, type Tone } from 'art/palette';
import { box } from 'art/svg';

/** The number that counts, over the hero's head, and a small word on what it is to become. (0, 0) is the middle of its foot. */
export const CounterSign = live({ text: '', goal: '', tone: 'violet' as Tone, w: 184 }, ({ text, goal, tone, w }) => {
  const { base, dark, deep } = TONES[tone];
  const h = goal ? 76 : 54;
  return (
    box(-w / 2, -h + 6, w, h, deep, 24) +
    box(-w / 2, -h, w, h, base, 24) +
    (goal && box(-w / 2 + 6, -30, w - 12, 25, dark, 12)) +
    print(0, -h + 26, text, { size: 33, fill: '#ffffff', rim: deep, rimWidth: 7 }) +
    (goal && print(0, -18, goal, { size: TYPE.tiny, fill: ROLE.paper }))
  );
});
