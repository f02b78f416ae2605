import type { MoodName } from 'art/figure';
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
}

/** Figures talk to each other, again and again. */
export class Chat extends Component {
  lines: readonly Line[] = [];
  bubble = link(SpeechBubble);

  override async start(): Promise<void> {
    for (;;) for (const line of this.lines) await this.say(line);
  }

  private async say({ by, as, text, mood }: Line): Promise<void> {
    const { bubble } = this;
    const who = this.node.at(by).the(Figure);
    if (mood) who.mood = mood;
    const seconds = text.length * 0.2;
    who.talk(seconds);
    bubble.speaker = as;
    bubble.node.position = bubble.node.parent?.toLocal(who.node.toWorld(who.placeOf('over'))) ?? bubble.node.position;
    bubble.say(text);
    await this.wait(seconds + 0.4);
    await bubble.leave();
    await this.wait(0.5);
  }
}
