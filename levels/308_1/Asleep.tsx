import { Figure } from 'art/components';
import type { Markup } from 'engine';

/** She lies in the show bed again, if the story wants it. */
export const Asleep = ({ name }: { name: string }): Markup => (
  <Figure
    {...{ name }}
    who="mother"
    pose="sleep"
    mood="asleep"
    look={{ extras: ['quilt'] }}
    x={10}
    y={40}
    scale={0.72}
    shadow={false}
    active={false}
  />
);
