import { Figure } from 'art/components/Figure';
import type { Actor } from 'art/troupe';
import type { Markup } from 'engine';

/** Stands beside the hero, and tells what this is all about until he rolls. */
export const Nurse = ({ who }: { who: Actor }): Markup => <Figure name="teller" who={who} pose="point" x={-232} y={-372} scale={0.82} />;
