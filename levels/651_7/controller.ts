import { Figure } from 'art/components';
import { type Node, register, tween } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { showOnly } from 'kits/story/looks';
import { StoryLevel } from 'kits/story/StoryLevel';
import { ASKS, BOASTS, leveltextdata, WON } from './lines';
import { BUG, CHAMPION, REACTIONS, refusals } from './reactions';

const GOOD = 7;
const STICKY: ReadonlySet<number> = new Set([4, 7]);
/** How far each good breath blows him, and where he unpacks when hers is gone. */
const [STEP, HOME] = [24, -80];

/** Two people blow at a cockroach, and whoever gets him has a lodger. */
export class lv651_7_LevelCtrl extends StoryLevel {
  override music = 'lv651_7_bgm';
  override wrongTries = refusals;
  /** Good things used so far. */
  gamestep = 0;
  /** She blows, and takes nothing meanwhile. */
  isProgress = false;

  override async play() {
    this.onDrop(this.node, (_, thing) => this.blow(Number(thing.name)));
    this.onStray(this.node, (thing) => {
      void this.clip(`bulb${this.gamestep}`, 'wobble');
      // She has a hand free for it, but asks for nothing that sticks.
      if (!this.isProgress && !STICKY.has(Number(thing.name))) void this.perform({ who: 'granny', strikes: 'offer' });
    });
    this.guide('items/0', { to: 'granny' });
    await this.perform([
      { who: 'granny', from: { x: -320 }, meanwhile: true },
      { who: 'charmer', from: { x: 320 } },
      { who: 'airtube', shown: true, from: {} },
    ]);
    if (!this.isProgress) await this.say('granny', leveltextdata[ASKS]);
    if (this.isProgress) return;
    void this.clip('flying', 'popIn');
    await this.say('charmer', leveltextdata[BOASTS]);
    await this.clip('flying', 'popOut');
  }

  private async blow(id: number): Promise<void> {
    const isSticky = STICKY.has(id);
    if (isSticky || this.gamestep === GOOD - 1) this.decide(!isSticky ? 'won' : 'lost');
    this.setBusy(true);
    void this.hush();
    // He has no eye for how well she does it.
    this.find('charmer').the(Figure).mood = this.gamestep ? 'stuffed' : 'smug';
    await this.perform(REACTIONS[id]?.(id, () => (isSticky ? this.runBack() : this.run(id))) ?? []);
    if (isSticky) return this.lose();
    if (this.gamestep === GOOD) return this.end();
    this.setBusy(false);
  }
  /** While she blows, what is brought to her goes home without a word, and comes when she is done. */
  private setBusy(isBusy: boolean): void {
    this.isProgress = isBusy;
    for (const gift of this.node.all(Draggable)) gift.picks = isBusy ? () => null : null;
  }

  private async run(id: number): Promise<void> {
    this.gamestep += 1;
    const { look = 'runs', angle = 0 } = BUG[id] ?? {};
    showOnly(this.find('comfort'), String(id));
    const bug = this.find('bug');
    void this.perform([
      { who: 'cockroach', look, meanwhile: true },
      { who: 'charmer', mood: CHAMPION[this.gamestep] ?? 'scared', meanwhile: true },
      { who: `bulb${this.gamestep - 1}/on`, clip: 'popIn', meanwhile: true },
    ]);
    await this.move(bug, bug.x + STEP, angle);
    await this.wait(0.4);
    bug.angle = 0;
  }
  private async runBack(): Promise<void> {
    const bug = this.find('bug');
    bug.scaleX = -1;
    void this.perform({ who: 'cockroach', look: 'runs' });
    await this.move(bug, HOME);
  }
  private async move(bug: Node, x: number, angle = 0): Promise<void> {
    this.sound('lv651_7_run');
    await tween(bug).to(0.5, { x, angle }).done;
    this.sound('lv651_7_run');
  }

  private async end(): Promise<void> {
    await this.perform([
      // A lollipop beside her head would push her last words over to his.
      { who: 'hooks', clip: 'fadeOut', meanwhile: true },
      { who: 'airtube', clip: 'fadeOut' },
      { who: 'lodger', clip: 'popIn', meanwhile: true },
      { who: 'charmer', mood: 'puzzled', clip: 'jelly', sound: 'lv651_7_door' },
      { who: 'granny', says: leveltextdata[WON] },
    ]);
    await this.poster('landlord', { sound: 'lv651_7_door' });
    this.win();
  }
}
register({ lv651_7_LevelCtrl });
