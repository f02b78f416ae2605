import type { MoodName } from 'art/figure';
import type { BoneName } from 'art/figure/types';
import { Component, link } from 'engine';
import { Figure } from '../Figure';
import { SpeechBubble } from '../ui/SpeechBubble';

interface Line {
  /** Path of the figure from this node. */
  readonly by: string;
  /** The name on the bubble. */
  readonly as: string;
  readonly text: string;
  readonly mood?: MoodName;
  /** What others think of it. */
  readonly moods?: Readonly<Record<string, MoodName>>;
}

/** Figures talk to each other, again and again. */
export class Chat extends Component {
  lines: readonly Line[] = [];
  bubble = link(SpeechBubble);
  /** Where the bubble hangs. */
  from: BoneName = 'over';

  override async start(): Promise<void> {
    for (;;) for (const line of this.lines) await this.say(line);
  }

  private async say({ by, as, text, mood, moods }: Line): Promise<void> {
    const { bubble } = this;
    const who = this.node.at(by).the(Figure);
    for (const [name, felt] of Object.entries({ ...(mood && { [by]: mood }), ...moods })) this.node.at(name).the(Figure).mood = felt;
    const seconds = text.length * 0.2;
    who.talk(seconds);
    bubble.speaker = as;
    bubble.node.position = bubble.node.parent?.toLocal(who.node.toWorld(who.placeOf(this.from))) ?? bubble.node.position;
    bubble.say(text);
    await this.wait(seconds + 0.4);
    await bubble.leave();
    await this.wait(0.5);
  }
}
