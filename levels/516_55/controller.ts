import { clone, link } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { showOnly } from 'kits/story/looks';
import { LevelCtrl_SwipeChoice } from 'kits/swap/SwipeChoice';
import { lines } from './lines';
import { steps } from './steps';

const HERO = 'role/chair/seat/hero';
const COLLEAGUES = ['jiang', 'anna', 'ben', 'cora'] as const;
/** How they stand: from yawning to a salute. */
const MANNERS = [
  { mood: 'sleepy', pose: 'slouch' },
  { mood: 'bored', pose: 'limp' },
  { mood: 'puzzled', pose: 'stand' },
  { mood: 'calm', pose: 'prim' },
  { mood: 'happy', pose: 'proud' },
  { mood: 'shocked', pose: 'salute' },
  { mood: 'happy', pose: 'salute' },
] as const satisfies Reaction;

/** Who doesn't choose stands in the way. */
const RUN_OVER: Reaction = [
  { who: 'role/chair', clip: 'flattened', sound: 'lv516_55_squeak', meanwhile: true },
  { who: HERO, feels: 'dizzy', meanwhile: true },
  { who: 'tracks', shown: true, wait: 2.4 },
  { who: 'tracks', shown: false },
];

/** A boss listens to nobody but a boss, and so she becomes one on her way to him. */
export class lv516_55_LevelCtrl extends LevelCtrl_SwipeChoice {
  override steps = steps;
  override turns = {
    left: [{ who: 'role/chair', clip: 'left' }],
    right: [{ who: 'role/chair', clip: 'right' }],
    bump: [
      { who: 'role/chair', clip: 'bumps', meanwhile: true },
      { who: 'portrait', to: { angle: 24 }, seconds: 0.3, ease: 'backOut' as const },
      { who: 'portrait', to: { angle: 13 }, seconds: 0.4, ease: 'backOut' as const },
    ],
  };
  end = link();

  override async play() {
    await this.input.during(this.say('startScene/tired', lines.today));
    void this.clip('startScene', 'fadeOut');
    void this.say('elder', lines.rule);
    void this.ready();
    await this.RunGame();
    await this.blackout();
    await this.gameEnd();
  }

  /** With each right thing they stand a little straighter. A wrong one makes the chair squeak, and everybody yawns, she too. */
  protected override changes(isRight: boolean): Reaction {
    const respect = isRight ? Math.max(0, this.gamestep + 1 - 2 * this.errcount) : 0;
    if (this.role.lane === 'middle') return [...COLLEAGUES.map((who) => ({ who, ...MANNERS[0] })), ...RUN_OVER];
    return [
      // Before the last door they know what is due to her.
      ...(respect === this.steps.length - 1
        ? [
            { who: 'honour', shown: true, meanwhile: true },
            { who: 'honour', to: { scaleY: 1 }, seconds: 0.8, meanwhile: true },
          ]
        : []),
      ...COLLEAGUES.map((who) => ({ who, ...MANNERS[respect] })),
      ...(isRight
        ? []
        : [
            { who: 'role/chair', clip: 'spins', sound: 'lv516_55_squeak', meanwhile: true },
            { who: HERO, mood: 'sad' as const, wait: 2 },
            { who: HERO, mood: 'sleepy' as const },
          ]),
    ];
  }

  /** The last door that was chosen is the one with the cup. */
  private get isPantry(): boolean {
    return this.role.lane === 'left';
  }
  private async gameEnd() {
    this.end.active = true;
    showOnly(this.end, this.isfail ? '1' : '0');
    const scene = this.isfail ? '1' : '0';
    const chair = this.find(`${scene}/role`).add(clone(this.find('role/chair')));
    const hero = chair.at('seat/hero');
    // The tracks of the last board would hide her face for good.
    chair.at('seat/tracks').active = false;
    // The whole room has them.
    if (!this.isfail) chair.at('seat/rays').active = false;
    if (this.isPantry) for (const place of ['1/behind', '1/role/files']) showOnly(this.find(place), 'pantry');
    await this.perform([
      { who: hero, mood: this.isfail ? 'sad' : 'smug' },
      { who: `${scene}/role`, to: { x: -150 }, sound: 'lv306_1_3' },
      { who: `${scene}/role2`, to: { x: 190 } },
    ]);
    await (this.isfail ? this.buried() : this.respected());
  }
  private async buried() {
    await this.perform([
      { who: '1/role2/boss', mood: 'laughing', pose: 'offer' },
      { who: '1/role/files', clip: 'drop', sound: 'lv516_55_squeak' },
      { who: '1/role2/boss', says: lines.more },
    ]);
    this.lose();
  }
  private async respected() {
    await this.perform([
      { who: '0/role2/boss', mood: 'shocked', wait: 0.6 },
      { who: '0/role2/boss', mood: 'happy', says: lines.me },
      { who: '0/role2/boss', pose: 'bowTo' },
      { who: '0/role2/tie', clip: 'popIn', sound: 'lv306_1_3' },
      { who: '0/role2/request', clip: 'popIn', meanwhile: true },
      { who: '0/queue', to: { x: 0 }, seconds: 0.5, sound: 'lv316_step' },
    ]);
    await this.finale({ on: '0/poster', cast: 'all' });
    this.win();
  }
}
