import { Figure } from 'art/components';
import { game, link, type Node, type Point, register, type Touch } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import type { Reaction } from 'kits/story/cues';
import { showOnly } from 'kits/story/looks';
import { StoryLevel } from 'kits/story/StoryLevel';
import { isDecided } from 'services';
import { BOAST, CAUGHT, DENIAL, FIRST, HIDE, leveltextdata, NO_PROOF, speakers } from './lines';
import { crumbFound, fooled, inspected, itemEvents, nerves, openings, punished, refusals } from './reactions';

const GOAL = 10;
/** The secret in the letter box. */
const REPORT = 9;

/** 豆豆's parents have hidden all that he may not have, and a magnifier finds it again before he is let in. */
export class lv516_51_LevelCtrl extends StoryLevel {
  /** A magnifier on what is still shut opens it, as a tap does; only the next one finds what is in there. */
  override wrongTries = { ...refusals, window: this.opens('window'), 8: this.opens('window'), 9: this.opens('9'), 10: this.opens('10') };
  /** Each find is one more secret that is out. */
  override isSad = true;
  /** The magnifiers. */
  target = link();
  opendoorBtn = link();
  /** A school report from long ago. */
  paper = link();
  plan = 0;

  override async play() {
    for (const [what, cue] of Object.entries(openings)) void this.tapped(what).then(() => this.uncover(what, cue));
    for (const secret of ['1', '2', '3', '4', '5', '6', '7']) this.asksForLens(secret, secret);
    this.onDrop(this.target, (marker) => this.onItemEvent(marker));
    this.onStray(this.target, () => this.perform(crumbFound));
    this.onTap(this.paper, () => this.clip(this.paper, 'popOut'));
    game.touches.everywhere.on('start', this.leaveReading, this);
    this.sound('lv516_51_knock');
    // Nobody can let him in, and lose, before both have spoken or something is found.
    const hidden = this.talk([
      ['mother', leveltextdata[HIDE]],
      ['father', leveltextdata[BOAST]],
    ]);
    void hidden.then(() => this.clip(this.opendoorBtn, 'popIn'));
    // The button brought to the door is a tap on the door.
    this.opendoorBtn.on('touchCancel', ({ state, point }: Touch) => state === 'lifted' && this.countsAsTapAt(point), this);
    this.guide(this.target, { to: '4' });
    await this.lettingIn();
    await this.gameover();
  }
  /** The button always opens. The door itself does so when there is nothing left to find; before that the magnifiers hop. */
  private async lettingIn(): Promise<void> {
    const pressed = await this.tapped(this.opendoorBtn, 'door', 'knocks');
    if (pressed === this.opendoorBtn || this.plan >= GOAL) return;
    void this.clip(this.target, 'jump');
    await this.lettingIn();
  }
  /** Whoever taps a secret sees the magnifiers hop; one that is out gives a little. */
  private asksForLens(where: string, secret: string): void {
    const item = this.find(secret).the(LevelTargetItem);
    this.onTap(where, () => this.clip(item.interactable ? this.target : where, item.interactable ? 'jump' : 'beat'));
  }

  private opens(what: string): readonly Reaction[] {
    return [[() => void this.countsAsTap(what)]];
  }
  private async uncover(what: string, cue: (typeof openings)[keyof typeof openings]): Promise<void> {
    const secret = what === 'window' ? '8' : what;
    this.find(secret).the(LevelTargetItem).interactable = true;
    this.asksForLens(what, secret);
    if (what === '9') this.pointPanelAt(this.target);
    await this.perform(cue);
  }
  /** The report hides half of the room: whoever touches anything beside it has read it. */
  private leaveReading(point: Point): void {
    if (this.paper.active && !game.touches.under(point)?.lineage.includes(this.paper)) void this.clip(this.paper, 'popOut');
  }
  private async onItemEvent(marker: Node): Promise<void> {
    const { id } = marker.the(LevelTargetItem);
    this.plan += 1;
    if (this.plan === GOAL) this.pointPanelAt(this.opendoorBtn);
    this.worry();
    // What was said before would lie on the report.
    if (id === REPORT) void this.hush();
    await this.perform(itemEvents[id] ?? []);
    // Whoever has opened the door meanwhile hears no more excuses.
    if (!isDecided(this.node)) await this.say(speakers[id] ?? null, leveltextdata[FIRST + id]);
    this.worry();
  }

  /** 大勇 is the more nervous the more is out, whatever he has just been accused of; 美玲 keeps up appearances. */
  private worry(): void {
    if (isDecided(this.node)) return;
    this.find('father').the(Figure).mood = nerves[this.plan] ?? 'crying';
    this.find('mother').the(Figure).mood = 'shy';
  }

  /** Whoever opens too early has nothing to show: it is all covered up again. */
  private async gameover(): Promise<void> {
    this.decide(this.plan >= GOAL ? 'won' : 'lost');
    void this.hush();
    this.opendoorBtn.active = false;
    this.paper.active = false;
    if (this.plan >= GOAL) {
      await this.perform(inspected);
      await this.say('child', leveltextdata[CAUGHT]);
      await this.blackout();
      await this.perform(punished);
      await this.finale({ on: 'poster', cast: 'all' });
      return this.win();
    }
    for (const { node } of this.node.all(LevelTargetItem)) showOnly(node, 0);
    await this.perform(fooled);
    await this.say('father', leveltextdata[DENIAL]);
    await this.say('child', leveltextdata[NO_PROOF]);
    this.lose();
  }
}
register({ lv516_51_LevelCtrl });
