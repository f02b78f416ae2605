import type { Cue, Reaction } from 'kits/story/cues';
import { BubbleAt } from 'kits/story/Speech';
import { LevelCtrl_Interrogation, type Side, type Trial } from 'kits/suspects/Interrogation';
import { leveltextdata as lines } from './lines';
import { both, elsewhere, lost, refusals, won } from './reactions';
import { roledata } from './trials';

const NAMES = ['left', 'right'] as const;
/** What they do to be looked at there. */
const SIGNS = { cap: { strikes: 'tipHat' }, trousers: { strikes: 'showLeg' }, elbow: { strikes: 'fidget', clip: 'wobble' } } as const;
const SPOTS = ['cap', 'trousers', 'elbow'] as const;
/** How 小满 takes it when a fox is found; then she wonders again. */
const GLAD = ['laughing', 'smug', 'shocked', 'cheeky'] as const;

/** Two fathers came back with the firewood, and one of them is a fox. */
export class lv516_48_LevelCtrl extends LevelCtrl_Interrogation {
  override manner = { pace: 0.25 };
  override wrongTries = refusals;
  override asides = { log: refusals.log, fire: refusals.fire, girl: refusals.girl, ...elsewhere };
  roledata = roledata;

  override async startAnim() {
    await this.perform([
      { who: 'role2', to: { x: 0 }, seconds: 0.5, ease: 'backOut', sound: 'lv316_step' },
      { who: 'mother', says: lines.opening },
      { who: 'role2', clip: 'fadeOut', meanwhile: true },
      { who: 'arrivals', clip: 'fadeOut', meanwhile: true },
    ]);
    this.guide('torch', { to: this.right, thenPanel: false });
    for (const name of NAMES) {
      // A tap on one of his spots has an answer of its own.
      this.onTap(name, ({ target }) => target === this.find(name) && this.answer(name));
    }
    this.beckon({
      'left/cap': both(SIGNS.cap),
      'left/trousers': both(SIGNS.trousers),
      'left/elbow': both(SIGNS.elbow),
    });
  }
  /** They are hungry as long as there is something to eat; then they tell what can still be looked at. */
  private answer(name: string): unknown {
    const spot = SPOTS.find((one) => this.useful().includes(this.find(`left/${one}`)));
    if (!spot || this.find('drumstick').active) return this.perform(both({ strikes: 'rubBelly' }));
    // The hidden hand is behind all of him.
    if (spot === 'elbow') return this.countsAsTap(this.find(`${name}/elbow`));
    return this.perform(both(SIGNS[spot]));
  }

  /** The fox gives himself away in a puff of smoke. */
  override accused(side: Side, isRight: boolean, { shows }: Trial): Reaction {
    const who = NAMES[side];
    // Like all that has been tried the phone goes: nobody rings twice.
    if (shows === 'ringing') void this.clip('stool', 'fadeOut');
    const girl: Cue = { who: 'girl', mood: isRight ? (GLAD[this.plan % GLAD.length] ?? 'happy') : 'crying', clip: 'jump', meanwhile: true };
    const wonders: Cue = { who: 'girl', mood: 'puzzled' };
    if (!isRight) return [girl, { who, look: 'wronged', says: side ? lines.wrongedRight : lines.wrongedLeft }, wonders];
    const puff: Cue = { who: 'smog', clip: 'puffs', sound: 'lv516_48_smoke', meanwhile: true };
    return [
      { who: 'smog', to: { x: this.find(who).x }, seconds: 0 },
      puff,
      girl,
      { wait: 0.3 },
      { who, look: 'caught', says: side ? lines.caughtRight : lines.caughtLeft },
      wonders,
    ];
  }

  override async ending(isWon: boolean) {
    // After a wrong last verdict both still stand there.
    await Promise.all(this.rolearr.map((who) => who.active && this.clip(who, 'fadeOut')));
    // Among tails, tub and girl her words would be anybody's.
    if (isWon) this.find('mother').attach(BubbleAt, { place: this.find('hers'), firm: true });
    await this.perform(isWon ? won : lost);
  }
}
