import { game, link, type Node, type Point, register } from 'engine';
import { isInside } from 'kits/drag/hits';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { isDecided } from 'services';
import { lines } from './lines';
import { bought, opens, refusals } from './reactions';

/** 老钱 has saved all his life, and sends it to a boy who never bought anything. */
export class lv327_62_LevelCtrl extends StoryLevel {
  override wrongTries: Answers = {
    ...refusals,
    // All of it is for him, but it has to be spent.
    boy: refusals.boy.map((cue) => [() => void this.nextWish(), cue]),
  };
  /** Eight notes. */
  target = link();
  startScene = link();
  end = link();

  override async play() {
    const open = this.input.close();
    await this.say('saver', lines.saved);
    void this.clip(this.startScene, 'fadeOut');
    this.onDrop(this.target, (place) => this.save(place));
    for (const place of ['accounts', 'safe']) this.guard(place);
    await this.perform(opens);
    open();
    this.showPrices();
    this.guide('note0', { to: 'boots' });
    await this.allFilled('wishes');
    this.decide('won');
    await this.settled();
    await this.blackout();
    await this.perform(bought);
    await this.finale({ on: 'poster', cast: 'all', says: ['spender', lines.won] });
    this.win();
  }

  /** Whoever leads him to a wish, or pulls it to him, sees what is missing: one of the notes. */
  private showPrices(): void {
    const boy = this.find('boy');
    let start: Point | null = null;
    const show = (end: Point): void => {
      const from = start;
      start = null;
      if (!from || isDecided(this.node) || isInside(boy, from) === isInside(boy, end)) return;
      const at = isInside(boy, from) ? end : from;
      const wish = this.find('wishes')
        .all(LevelTargetItem)
        .find(({ node, interactable }) => interactable && isInside(node, at));
      const note = this.target.children.find(({ active }) => active);
      if (wish && note) this.guide(note, { to: wish.node, thenPanel: false });
    };
    const begin = (at: Point): void => {
      start = at;
    };
    game.touches.everywhere.on('start', begin, this);
    game.touches.everywhere.on('end', show, this);
  }
  /** Something that he hasn't got yet stirs. */
  private async nextWish(): Promise<void> {
    const next = this.find('wishes')
      .all(LevelTargetItem)
      .find(({ interactable }) => interactable);
    if (next) await this.clip(next.node, 'jelly');
  }
  /** Whoever taps there is not offered a note to put in. */
  private guard(place: string): void {
    this.onTap(place, () =>
      this.reply([
        { who: place, clip: 'shake', meanwhile: true },
        { who: 'boy', feels: 'smug' },
      ]),
    );
  }
  /** What grown-ups call sensible. */
  private async save(place: Node): Promise<void> {
    if (!place.lineage.includes(this.find('thrift'))) return;
    this.stir('wrong', place);
    this.decide('lost');
    await this.settled();
    await this.blackout();
    this.end.active = true;
    await this.say('miser', lines.lost);
    this.lose();
  }
}
register({ lv327_62_LevelCtrl });
