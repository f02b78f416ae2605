import { game } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { StoryLevel, type Who } from 'kits/story/StoryLevel';
import { RuleBook } from './RuleBook';

/** A level with a `RuleSheet`, whose pages are found as notes. */
export abstract class RuleLevel extends StoryLevel {
  override load(): void {
    super.load();
    // The last picture has the screen to itself.
    this.node.on('finale', () => this.find('rules').the(RuleBook).put(), this);
  }
  /** Waits until a note is taken down and read. Before that nothing can be dragged: nobody breaks a rule that he doesn't know. Whoever tries something else is shown the note. */
  async readNote(note: Who, page: number): Promise<void> {
    const things = this.node.all(Draggable).filter(({ enabled }) => enabled);
    for (const one of things) one.enabled = false;
    const show = (): void => this.guide(note);
    show();
    // A drag that nothing follows ends far from the note.
    game.touches.everywhere.on('end', show, this);
    await this.insist(note);
    game.touches.everywhere.off('end', show, this);
    this.hideGuide();
    this.find(note).active = false;
    void this.hush();
    await this.find('rules').the(RuleBook).read(page);
    for (const one of things) one.enabled = true;
  }
}
