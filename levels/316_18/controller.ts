import { middle, register } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import type { Reaction } from 'kits/story/cues';
import { SOFTLY } from 'kits/story/Speech';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { lines } from './lines';

/** A tenth of the summer comes with each clock. */
const TENTH = 25.5;

const peeks: Reaction = [
  { who: 'dog', shown: true, from: { y: -70 }, seconds: 0.3, sound: 'lv316_18_dog' },
  { wait: 0.9 },
  { who: 'dog', shown: false },
];
/** Time doesn't fly in the air: a flake stops, looks round, and falls on. */
const wonders: Reaction = [
  { who: 'lostFlake', shown: true, to: { y: -176 }, seconds: 0.5, ease: 'quadOut' },
  { who: 'lostFlake', clip: 'wobble', wait: 0.6 },
  { who: 'lostFlake', to: { y: -760 }, seconds: 0.7, ease: 'quadIn' },
  { who: 'lostFlake', shown: false, to: { y: 560 }, seconds: 0 },
];
/** One quilt slips, and he pulls up two. */
const wrapsUp: Reaction = [
  { who: 'grandpa', mood: 'shocked', meanwhile: true },
  { who: 'quilts', to: { y: -26 }, seconds: 0.25, sound: 'lv316_scatter' },
  { who: 'grandpa', mood: 'angry', meanwhile: true },
  { who: 'quilts', to: { y: 34 }, seconds: 0.2, ease: 'backOut', wait: 0.8 },
  { who: 'quilts', to: { y: 0 }, seconds: 0.3 },
];
/** Below all his quilts he is dressed for summer. */
const thaws: Reaction = [
  {
    who: 'grandpa',
    costume: 'sport',
    wears: { hat: null, shoes: 'bare', dyes: { main: 'white', legs: 'blue' } },
    hold: { R: 'folding-hand-fan' },
    meanwhile: true,
  },
  { who: 'hood', to: { opacity: 0 }, seconds: 3, meanwhile: true },
  { who: 'quilts', to: { opacity: 0 }, seconds: 3 },
];
/** What is summer already rings back. */
const rings: Reaction = [
  { who: 'cicada', clip: 'popIn', sound: 'lv316_18_cicada' },
  { who: 'cicada', clip: 'shake' },
  { who: 'cicada', shown: false },
];

/** 老钱 saves the heating: clocks turn his yard from winter to summer, until he sees what the summer costs. */
export class LevelCtrl_316_18 extends StoryLevel {
  override manner = SOFTLY;
  override wrongTries: Answers = {
    oldMan: [wrapsUp],
    wall: [peeks],
    any: [rings],
  };

  override async play() {
    const meadow = this.find('meadow');
    this.onDrop('clocks', () => {
      meadow.opacity += TENTH;
    });
    this.onStray('clocks', () => this.perform(wonders));
    // Whoever hasn't found a place for it sees where it is still cold.
    this.onMiss('clocks', (there) => {
      // The cicada sits on what is summer already.
      if (there) Object.assign(this.find('cicada'), this.node.toLocal(middle(there.worldBox())));
      for (const place of this.node.all(LevelTargetItem)) if (place.interactable) void this.clip(place.node.at('before'), 'shake');
    });
    // Whoever looks for what is left sees it stir.
    this.beckon(Object.fromEntries(this.node.all(LevelTargetItem).map(({ node }) => [node.name, { who: `${node.name}/before`, clip: 'jelly' }])));
    this.guide('clocks', { to: 'snowman' });
    await this.allFilled();
    this.decide('won');
    await this.perform([
      { who: 'snowfall', clip: 'fadeOut', meanwhile: true },
      ...thaws,
      { who: 'cooler', clip: 'popIn', meanwhile: true },
      { who: 'grandpa', mood: 'shocked', says: lines.end },
    ]);
    await this.poster('end', { sound: 'lv316_18_winds' });
    this.win();
  }
}
register({ '316_18_LevelCtrl': LevelCtrl_316_18 });
