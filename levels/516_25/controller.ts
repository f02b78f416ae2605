import type { Node } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { HITS, type Hit } from 'kits/drag/hits';
import type { Reaction } from 'kits/story/cues';
import { LevelCtrl_Lineup } from 'kits/suspects/Lineup';
import { DECOY, runlist } from './clues';
import { leveltextdata } from './lines';
import { refusals } from './reactions';

/** How 老钱 takes each clue. */
const MOODS = ['smug', 'puzzled', 'happy', 'shocked', 'cheeky', 'angry', 'smug'] as const;
/** Where the real one stands. */
const CULPRIT = 11;

/** Eleven scarecrows, and there are twelve of them. */
export class lv516_25_LevelCtrl extends LevelCtrl_Lineup {
  override wrongTries = refusals;
  override runlist = runlist;
  override asides = { board: refusals.board };

  override play() {
    void this.say('role', leveltextdata.theft);
    this.search();
    this.guide('2', { to: this.Actors, thenPanel: false });
    // With only taps left to do it would be the last thing that asks for a hand. And it burns nobody before its flame is at their feet, nor where nobody stands any more.
    const burns: Hit = (match, all) => HITS.middle(match, all) && this.present.some((one) => HITS.boxes(match, one));
    void this.dropped(DECOY, this.Actors, { hits: burns, glints: false }).then(() => this.burn());
    for (const [i, who] of this.Actors.children.entries())
      this.onTap(who, () => {
        this.showHow();
        return this.perform(i === CULPRIT ? [{ who: 'peeping', clip: 'blinks' }] : [{ who, clip: 'jelly' }]);
      });
    for (const { drops } of this.runlist) if (drops !== undefined) this.onTap(drops, () => this.showHow(drops));
    this.onTap(DECOY, () => this.showHow());
    // He would gladly use it himself, but his hands are full.
    for (const { drops } of this.runlist) if (drops !== undefined) this.onMiss(drops, (on) => on === this.find('role') && this.showHow(drops));
    this.beckon({ 6: { who: '6', clip: 'beat' } });
  }

  /** Whoever only points at somebody, or at a thing, sees what to do with it, or with the next one. */
  private showHow(thing = this.runlist.find(({ drops }) => drops !== undefined && !this.find(drops).the(Draggable).landedOn)?.drops): void {
    if (thing === undefined) this.guide('6', { thenPanel: false });
    else this.guide(thing, { to: this.Actors, thenPanel: false });
  }

  /** Home to bed, on one leg. */
  protected override leaves(who: Node): Reaction {
    const way = who.x > 0 ? 1 : -1;
    return [
      { who, look: 'off', sound: 'lv516_25_hop' },
      { who, clip: 'hops', meanwhile: true },
      { who, to: { x: who.x + way * 350 }, seconds: 0.8 },
      { who, to: { x: who.x + way * 400, opacity: 0 }, seconds: 0.3 },
      { who, shown: false },
    ];
  }
  /** The sun comes up meanwhile. */
  protected override changes(step: number): Reaction {
    const seen = step / runlist.length;
    return [
      { who: 'mist', to: { opacity: 190 * (1 - seen) }, seconds: 1, meanwhile: true },
      { who: 'dawn', to: { opacity: 255 * seen }, seconds: 1, meanwhile: true },
      { who: 'role', mood: MOODS[step - 1] ?? 'smug' },
    ];
  }

  protected override async ending() {
    const who = this.Actors.at(CULPRIT);
    await this.perform([
      { who, clip: 'tremble', meanwhile: true },
      { who: 'role', pose: 'point', mood: 'smug', wait: 0.8 },
    ]);
    await this.blackout();
    await this.perform([
      { who: 'field2', shown: true, sound: 'lv516_25_crows' },
      { who: 'disguise', to: { y: 442, angle: 12 }, seconds: 0.5, ease: 'backOut' },
      { who: 'counter', says: leveltextdata.success },
    ]);
    await this.finale({ on: 'poster', cast: 'all' });
  }

  /** Among people of straw. */
  private async burn() {
    this.decide('lost');
    await this.perform([
      { who: 'end', clip: 'popIn', sound: 'lv516_25_fire' },
      { who: 'faraway', says: leveltextdata.straw },
    ]);
    this.lose();
  }
}
