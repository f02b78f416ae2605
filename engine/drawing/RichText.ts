/*
 * Takes the colour tags out of a label's text and works out the colour of each letter. `letters`
 * and `colors` split the same text, so they stay in step.
 */
import { Label } from './Label';

const TAG = /<color=#([0-9a-f]{6})>|<\/color>/gi;

interface Run {
  readonly text: string;
  /** -1 is the node's own. */
  readonly color: number;
}

/** Parts between tags, which can lie in one another. */
const runs = (text: string): Run[] => {
  // The first entry is never popped, so a surplus closing tag changes no colour.
  const colors = [-1];
  const found: Run[] = [];
  let end = 0;
  // The null at the end stands for the end of the text, so what follows the last tag becomes a
  // part too.
  for (const tag of [...text.matchAll(TAG), null]) {
    const part = text.slice(end, tag?.index);
    if (part) found.push({ text: part, color: colors.at(-1) ?? -1 });
    if (!tag) break;
    end = tag.index + tag[0].length;
    if (tag[1]) colors.push(Number.parseInt(tag[1], 16));
    else if (colors.length > 1) colors.pop();
  }
  return found;
};

/** A label with coloured parts: `<color=#ff5040>豆豆</color>在家`. */
export class RichText extends Label {
  override get letters(): string {
    return runs(this.text)
      .map((run) => run.text)
      .join('');
  }
  override get colors(): readonly number[] {
    return runs(this.text).flatMap(({ text, color }) => [...text.replaceAll('\n', '')].map(() => (color < 0 ? this.node.color : color)));
  }
}
