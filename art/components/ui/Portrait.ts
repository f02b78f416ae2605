import type { Look, MoodName } from 'art/figure';
import type { Tone } from 'art/palette';
import { face } from 'art/people';
import type { Actor } from 'art/troupe';
import { portrait } from 'art/ui/portrait';
import { live } from './live';

interface Plan {
  who: Actor | Look;
  mood: MoodName;
  title: string;
  tone: Tone;
  /** Diameter. */
  d: number;
}

/** A face in a round frame: suspects, partners, speakers. */
export const Portrait = live<Plan>({ who: 'girl', mood: 'calm', title: '', tone: 'yellow', d: 104 }, ({ who, mood, title, tone, d }) =>
  portrait(face(who, mood, d * 0.8), title, { d, tone }),
);
