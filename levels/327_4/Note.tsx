import { type Markup, Sprite } from 'engine';
import { wares } from './drawings';
import { Trigger } from './Generate';

/** One thing that goes along the counter. */
export const Note = ({ timing, type }: { timing: string; type: number }): Markup => (
  <Sprite picture={wares[type] ?? null}>
    <Trigger timing={timing} keyType={type} />
  </Sprite>
);
