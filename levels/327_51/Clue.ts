/*
 * Turns a sentence into a paper strip with its names picked out in colour on black. The text is
 * first cut into runs, then all runs are measured, because the strip's width and the start of the
 * first word depend on their sum.
 */
import { print, TYPE } from 'art/components/ui/caption';
import { live } from 'art/components/ui/live';
import { ROLE, TONES } from 'art/palette';
import { box, line, path, type Svg } from 'art/svg';
import { textWidth } from 'engine';

const SIZE = TYPE.body;
const { sand, green } = TONES;

export interface Named {
  readonly name: string;
  readonly colour: string;
}
interface Run {
  readonly text: string;
  readonly colour: string | null;
}
/** The first occurrence of each name stands out. */
const runsOf = (text: string, names: readonly Named[]): Run[] => {
  // Sorted by position, since the loop below cuts the text from left to right. Each name must
  // occur in the text, and names must not overlap.
  const marks = names.map((one) => ({ ...one, at: text.indexOf(one.name) })).sort((a, b) => a.at - b.at);
  const found: Run[] = [];
  let end = 0;
  for (const { name, colour, at } of marks) {
    if (at > end) found.push({ text: text.slice(end, at), colour: null });
    found.push({ text: name, colour });
    end = at + name.length;
  }
  return [...found, { text: text.slice(end), colour: null }];
};
/**
 * A name gets 18 extra: 2 of gap and 7 of black on either side.
 */
const roomFor = ({ text, colour }: Run): number => textWidth(text, SIZE) + (colour ? 18 : 0);

/** A strip of brown paper with a sentence on it. Names look as they do below the lanterns. */
export const Clue = live({ text: '', names: [] as readonly Named[], isTicked: false }, ({ text, names, isTicked }): Svg => {
  const runs = runsOf(text, names);
  const width = runs.reduce((sum, run) => sum + roomFor(run), 0);
  // The words sit 10 right of the middle to leave room for the tick. At width 200 the strip
  // reaches from -130 to 130, the words from -90 to 110, and the tick from -124 to -93.
  const half = width / 2 + 30;
  let x = -width / 2 + 10;
  const words = runs.map((run) => {
    const room = roomFor(run);
    const middle = x + room / 2;
    x += room;
    return (
      (run.colour ? box(middle - room / 2 + 2, -20, room - 4, 40, ROLE.black, 8) : '') +
      print(middle, 0, run.text, { size: SIZE, fill: run.colour ?? ROLE.black })
    );
  });
  return (
    path(`M${-half} -20L${half} -23L${half - 5} 0L${half} 25L${-half} 23L${-half + 5} 3Z`, ROLE.shade, 'opacity=".35"') +
    path(`M${-half} -24L${half} -26L${half - 5} -3L${half} 21L${-half} 20L${-half + 5} 0Z`, sand.light) +
    words.join('') +
    (isTicked ? line(`M${-half + 6} -2l11 14l20 -32`, green.dark, 9) : '')
  );
});
