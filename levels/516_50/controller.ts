import type { Cue, Reaction } from 'kits/story/cues';
import { LevelCtrl_Interrogation, type Side } from 'kits/suspects/Interrogation';
import { lines } from './lines';
import { failed, OPENING, refusals, won } from './reactions';
import { roledata } from './trials';

const NAMES = ['left', 'right'] as const;
/** Where she can be searched. */
const tassels = (who: string): Reaction => ['sleeve', 'hem'].map((spot) => ({ who: `${who}/tassels/${spot}`, clip: 'jump', meanwhile: true }));
/** How the guide takes it, each time in another way. */
const PLEASED = ['laughing', 'smug', 'shocked', 'cheeky'] as const;

/** Eight princesses come to a new old town, and one of them is a thousand years old. */
export class lv516_50_LevelCtrl extends LevelCtrl_Interrogation {
  override wrongTries = refusals;
  override asides = { jug: refusals.jug };
  roledata = roledata;

  override async startAnim() {
    void this.perform(OPENING);
    this.guide('cooler', { to: 'airconditioner' });
    this.needs('airconditioner', 'cooler');
    // All else is tried on the princesses, so this is, too.
    this.onMiss('cooler', () => this.guide('cooler', { to: 'airconditioner', after: 0.8 }));
    for (const [i, name] of NAMES.entries()) {
      this.find(name).on('poked', () => this.reply(tassels(name)), this);
      // Whoever wants to know shows where she can be searched.
      this.onTap(`doubt${i}`, () => this.reply([{ who: `doubt${i}`, clip: 'jelly', meanwhile: true }, ...tassels(name)]));
    }
    this.onTap('lion', () => this.clip('dearer', 'popIn'));
    this.beckon({
      'left/tassels/sleeve': NAMES.map((name): Cue => ({ who: `${name}/tassels/sleeve`, clip: 'jelly', meanwhile: true })),
      'left/tassels/hem': NAMES.map((name): Cue => ({ who: `${name}/tassels/hem`, clip: 'jelly', meanwhile: true })),
    });
  }

  override accused(side: Side, isRight: boolean): Reaction {
    const who = NAMES[side];
    const other = NAMES[side ? 0 : 1];
    const teacher: Cue = {
      who: 'teacher',
      mood: isRight ? (PLEASED[this.plan % PLEASED.length] ?? 'happy') : 'shocked',
      clip: 'jump',
      meanwhile: true,
    };
    const goesOn: Cue = { who: 'teacher', mood: 'happy' };
    const cold: Cue = { who: 'airconditioner', look: 'off', meanwhile: true };
    if (!isRight)
      return [
        cold,
        teacher,
        { who: other, mood: 'laughing', meanwhile: true },
        { who, look: 'wronged', clip: 'shake', says: lines.wronged },
        goesOn,
        // She goes home, as she says, and two others come.
        { who: other, clip: 'fadeOut', meanwhile: true },
        { who, clip: 'fadeOut' },
      ];
    return [
      cold,
      teacher,
      { who: other, mood: 'shocked', meanwhile: true },
      { who, look: side ? 'caughtRight' : 'caught', clip: 'jelly', sound: 'lv516_50_snap', says: lines.caught },
      goesOn,
    ];
  }

  override async ending(isWon: boolean) {
    await this.blackout();
    await this.perform(isWon ? won : failed);
    if (isWon) await this.finale({ on: 'poster', cast: 'all' });
  }
}
