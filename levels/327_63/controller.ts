import { clip, type Node } from 'engine';
import { LevelCtrl_IdiomMatch } from 'kits/idioms/LevelCtrl_IdiomMatch';
import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { suitcase } from './drawings';
import { lines } from './lines';

/** No, not here: it opens an umbrella and sails back down. */
const sails = clip(
  {
    angle: { 0.08: 12, 0.2: -12, 0.3: 0 },
    './umbrella': { active: { 0.2: true }, scale: { 0.2: 0.2, 0.34: [1, 'backOut'] } },
    y: { 0.26: 0, 0.6: [-240, 'quadIn'] },
    scale: { 0.26: 1, 0.6: 0.35 },
  },
  { onTop: true },
);

/** Whichever door it is, and whoever wants to get in. */
const triesKeys: Reaction = [{ who: 'muddle', clip: 'nod', sound: 'lv327_63_blind', says: lines.key }];

/** Nine sayings have run away from home, and got fifty metres far. */
export class LevelCtrl_327_63 extends LevelCtrl_IdiomMatch {
  override readonly failAnim = sails;
  override readonly remains = suitcase;
  override wrongTries: Answers = {
    muddle: [triesKeys],
    lodge: [{ who: 'porter', mood: 'puzzled', strikes: 'shrug', says: lines.list }],
  };

  protected override begins() {
    this.onTap('muddle', () => this.perform(triesKeys));
    this.onTap('lodge', () => this.perform({ who: 'porter', strikes: 'point' }));
    return this.say('porter', lines.late);
  }
  /** Where a light goes on, he tries his keys next. */
  protected override comesHome(item: Node) {
    const muddle = this.find('muddle');
    muddle.scaleX = Math.abs(muddle.scaleX) * (item.x < muddle.x ? 1 : -1);
    return this.perform([
      { who: item.at('shine'), clip: 'popIn', sound: 'lv327_63_light', meanwhile: true },
      { who: 'porter', mood: this.triggerCount < 5 ? 'puzzled' : 'happy', meanwhile: true },
      { who: 'muddle', to: { x: item.x }, seconds: 0.9 },
    ]);
  }
  protected override saysNo(item: Node, isTaken: boolean): Reaction {
    const answer = item.at(isTaken ? 'sprite/points' : 'blind/eyes');
    return [
      { who: answer, clip: 'popIn', sound: 'lv327_63_blind', wait: 0.8 },
      { who: answer, clip: 'popOut' },
    ];
  }

  protected override async ends() {
    await this.poster('end', { sound: 'lv327_63_power' });
  }
}
