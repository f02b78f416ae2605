import { pressable } from 'art/components/ui/pressable';
import { ROLE, TONES } from 'art/palette';
import { box, dot } from 'art/svg';

const [W, H] = [150, 76];

/** A switch: to the right and green, it is on. */
export const Toggle = pressable({ on: true }, ({ on }) => {
  const { base, dark } = on ? TONES.green : TONES.grey;
  return [
    box(-W / 2, -H / 2 + 6, W, H, dark, H / 2) + box(-W / 2, -H / 2, W, H, base, H / 2),
    dot(on ? 36 : -36, 4, 31, ROLE.shade, 'opacity=".25"') + dot(on ? 36 : -36, 0, 31, '#ffffff'),
  ];
});
