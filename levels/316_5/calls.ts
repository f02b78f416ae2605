/** The screen of her phone. */
import { picture as soft } from 'art';
import type { MoodName } from 'art/figure';
import { type Ramp, TONES } from 'art/palette';
import { face } from 'art/people';
import { picture } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, cut, dot, line, type Svg } from 'art/svg';
import { lettering, write } from 'art/text';
import type { Actor } from 'art/troupe';
import { knit } from './wool';

const { white, ink, grey, red, green, cream, orange, blue, violet, yellow } = TONES;

/**
 * The darker disc has the same size and lies 5 lower, so just its lower rim shows. Handle and both
 * ends are shrunk together to 0.86.
 */
const receiver: Svg =
  dot(0, 5, 46, green.dark) +
  dot(0, 0, 46, green.base) +
  at(0, 0, line('M-18 -16Q-22 16 18 18', white.light, 13) + box(-26, -26, 18, 18, white.light, 6) + box(10, 8, 18, 18, white.light, 6), 0.86);
/**
 * Drawn around its own middle: the case reaches from -292 to 292 across, the screen from -262 to
 * 262. The cards and the wool are measured by these edges, so they have to change along with them.
 */
export const handset = picture(
  box(-292, -442, 584, 890, ink.deep, 74) +
    box(-292, -450, 584, 884, ink.base, 74) +
    box(-262, -410, 524, 804, cream.light, 50) +
    box(-70, -430, 140, 12, ink.deep, 6),
);
/** A head in a round frame; a bun looks out of it. */
const head = (who: Actor, mood: MoodName, d: number): Svg =>
  dot(0, 5, d / 2, yellow.dark) +
  dot(0, 0, d / 2, yellow.light) +
  at(0, d * 0.08, cut('M-80 -150H80V0Q80 62 0 62Q-80 62 -80 0Z', face(who, mood, 100)), d / 118);
/**
 * The card ends at 244 on either side, short of the wool, whose inner edge is at 256. The words
 * are set around 30, between the frame of the head, which ends at -92 (-160 + 68), and the
 * receiver, which begins at 144 (190 - 46).
 */
const contact = (who: Actor, name: string, what: string, c: Ramp): Svg =>
  box(-244, -84, 488, 172, c.dark, 34) +
  box(-244, -90, 488, 170, c.light, 34) +
  at(-160, 0, head(who, 'happy', 136)) +
  write(30, -26, name, { size: 56, fill: ink.deep }) +
  write(30, 34, what, { size: 32, fill: ink.base }) +
  at(190, -4, receiver);
export const boss = picture(contact('boss', lettering('钱总'), lettering('加班找我'), blue));
export const guard = picture(contact('guard', lettering('老李'), lettering('物业保安'), orange));
export const granny = picture(contact('granny', lettering('奶奶'), lettering('正在织'), violet));
/** No button below them: a call can't be taken back. */
const called = (name: string): Svg => write(0, 276, name, { size: 76, fill: ink.deep });
/** Who answers, and what each of them has in hand. */
export const callers = [
  soft(head('boss', 'smug', 330) + at(130, 110, prop('watch', 150)) + called(lettering('钱总'))),
  soft(head('guard', 'love', 330) + at(130, 110, prop('flashlight', 150)) + called(lettering('老李'))),
  soft(
    head('granny', 'happy', 330) + at(120, 120, line('M-80 -70L54 54M80 -70L-54 54', grey.dark, 12) + prop('yarn', 140)) + called(lettering('奶奶')),
  ),
] as const;
/** It climbs up both sides as the seconds go by. */
const EDGE = 'M-300 0V-860H-256V0ZM256 0V-860H300V0Z';
/**
 * The path stands on 0 and rises to -860, so stretching its height from 0 lets it grow upwards
 * from its foot.
 */
export const wool = soft(knit(EDGE, red, cream, 26));
