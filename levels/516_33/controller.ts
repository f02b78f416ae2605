import type { Node } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { HITS, type Hit, isInside } from 'kits/drag/hits';
import type { Reaction } from 'kits/story/cues';
import { isOfUse } from 'kits/story/signs';
import { LevelCtrl_Lineup } from 'kits/suspects/Lineup';
import { LADIES, runlist } from './clues';
import { leveltextdata as lines } from './lines';
import { asides, opens, refusals } from './reactions';

/** How he takes it that there are fewer of her. */
const MOODS = ['happy', 'smug', 'puzzled', 'scared', 'shocked', 'scared', 'weepy', 'crying'] as const;

/** Whatever else is left, she stays to the end. */
const REAL = 'lady14';
const WAND = '8';

/** A magician wanted to keep one mouth shut, and now there are eighteen. */
export class lv516_33_LevelCtrl extends LevelCtrl_Lineup {
  override wrongTries = refusals;
  override asides = asides;
  override runlist = runlist;
  /** Copies that have found a seat. */
  private seated = 0;

  override play() {
    void this.say('role', lines.opening);
    this.search();
    this.guide('0', { to: this.Actors, thenPanel: false });
    void this.dropped('9', 'floor').then(() => this.input.during(this.perform(opens)));
    // Whoever brings it to somebody or something before the ladies has not waved it at them.
    const before = ['role', 'girl', '7', 'stool', 'hole', 'bonfire'].map((name) => this.find(name));
    const enchants: Hit = (wand, _, finger) => this.present.some((one) => HITS.on(wand, one, finger)) && !before.some((one) => isInside(one, finger));
    const hits: Hit = (wand, place, finger) => HITS.on(wand, place, finger) && (place !== this.Actors || enchants(wand, place, finger));
    // In the end it is the last thing left, and nothing may ask for it then.
    void this.dropped(WAND, this.Actors, { hits, glints: false }).then(() => this.again());
    // The ladies have no use for these two; their own places show themselves.
    for (const [thing, place] of Object.entries({ 3: 'bonfire', 9: 'floor' })) this.onMiss(thing, (on) => on === this.Actors && this.refuse(place));
    // Whoever stands in front hides the slippers of those behind. Her own hop, as long as nobody has looked into them.
    for (const lady of LADIES) this.onTap(`${lady}/body`, () => this.tapsLady(lady));
    this.beckon({
      floor: { who: 'floor', clip: 'shake', sound: 'lv306_12_16' },
      [`${REAL}/shoe`]: { who: `${REAL}/shoe`, clip: 'jump' },
      7: { who: '7', clip: 'jump' },
    });
  }

  private tapsLady(lady: string): void {
    void this.clip(`${lady}/looks`, 'jelly');
    if (isOfUse(this.node, this.find(`${lady}/shoe`))) void this.clip(`${lady}/shoe`, 'jump');
  }

  /** Nobody has thought of where they go. */
  protected override leaves(who: Node): Reaction {
    const way = who.x > 0 ? 1 : -1;
    const fan = `fan${this.seated++}`;
    return [
      { who, clip: 'jump', sound: 'lv516_33_steps', meanwhile: true },
      { who, to: { x: who.x + way * 350 }, seconds: 0.5 },
      { who, to: { x: who.x + way * 400, opacity: 0 }, seconds: 0.5 },
      { who, shown: false },
      { who: fan, clip: 'popIn' },
    ];
  }
  protected override changes(step: number): Reaction {
    return [{ who: 'role', mood: MOODS[step - 1] ?? 'crying' }, () => this.pointsOut()];
  }
  /** With only the wand left to be carried, nobody sees that a hat and slippers can be touched, and one more spell loses. */
  private pointsOut(): void {
    const isLeft = this.node.all(Draggable).some(({ isRunning, node }) => isRunning && node.name !== WAND);
    const spot = ['7', `${REAL}/shoe`].find((name) => this.useful().includes(this.find(name)));
    if (spot && !isLeft) this.guide(spot, { after: 4 });
  }

  protected override async ending() {
    await this.perform([
      { who: 'girl', pose: 'cheer', mood: 'laughing', says: lines.found },
      { who: 'role', mood: 'shocked', pose: 'shrug', meanwhile: true },
    ]);
    await this.blackout();
    await this.perform([
      { who: 'known', shown: true, sound: 'lv516_33_gasp' },
      { who: 'unmasked', says: lines.known },
      { who: 'moving', shown: true, from: { x: -160, y: -60 }, seconds: 0.7, sound: 'lv516_33_dove' },
    ]);
    await this.finale({ on: 'poster', cast: 'all' });
  }

  /** It has not helped the first time either. */
  private async again() {
    this.decide('lost');
    await this.perform([
      { who: 'role', mood: 'smug', says: lines.again },
      { who: 'role', does: 'wave', sound: 'lv516_33_magic', wait: 0.6 },
      { who: 'end', shown: true },
      { wait: 1.6 },
      { who: 'sp_anim', clip: 'sinks' },
    ]);
    this.lose();
  }
}
