import { print, TYPE } from 'art/components/ui/caption';
import { live } from 'art/components/ui/live';
import { ROLE, TONES, type Tone } from 'art/palette';
import { box } from 'art/svg';

/** The number that counts, over the hero's head, and a small word on what it is to become. (0, 0) is the middle of its foot. */
export const CounterSign = live({ text: '', goal: '', tone: 'violet' as Tone, w: 226 }, ({ text, goal, tone, w }) => {
  const { base, dark, deep } = TONES[tone];
  const h = goal ? 84 : 62;
  return (
    box(-w / 2, -h + 6, w, h, deep, 24) +
    box(-w / 2, -h, w, h, base, 24) +
    (goal && box(-w / 2 + 6, -32, w - 12, 26, dark, 13)) +
    print(0, -h + 30, text, { size: 38, fill: '#ffffff', rim: deep, rimWidth: 7 }) +
    (goal && print(0, -19, goal, { size: TYPE.tiny, fill: ROLE.paper }))
  );
});
