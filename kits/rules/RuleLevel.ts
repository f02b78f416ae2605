import { StoryLevel, type Who } from 'kits/story/StoryLevel';
import { RuleBook } from './RuleBook';

/** A level with a `RuleSheet`, whose pages are found as notes. */
export abstract class RuleLevel extends StoryLevel {
  override load(): void {
    super.load();
    // The last picture has the screen to itself.
    this.node.on('finale', () => this.find('rules').the(RuleBook).put(), this);
  }
  /** Waits until a note is taken down and read. */
  async readNote(note: Who, page: number): Promise<void> {
    this.guide(note);
    await this.tapped(note);
    this.find(note).active = false;
    void this.hush();
    await this.find('rules').the(RuleBook).read(page);
  }
}
