import { link } from 'engine';
import { LevelCtrl_PropReaction } from 'kits/drag/PropReaction';
import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';
import { composed, uses } from './uses';

const PATCHES = 6;
/** Her temper, patch by patch. */
const MOODS = ['angry', 'bored', 'puzzled', 'smug', 'cheeky', 'happy'] as const;

/** It is ticklish, wherever it is touched. */
const tickled: Reaction = [
  { who: 'leg', clip: 'kicks', meanwhile: true },
  { who: 'duck', clip: 'falls', sound: 'lv516_42_duck' },
];
/** With the sky tight, no more of him is to be seen. */
const onlyToe: Reaction = [{ who: 'toe', clip: 'jelly' }];
/** A fire could be lit anywhere on the mountain, but for the rain. */
const tooWet: Reaction = [{ who: 'granny', mood: 'puzzled', strikes: 'shrug', says: lines.wet }];
/** When it's dry, she wants to do it herself. */
const wantsFire: Reaction = [{ who: 'granny', mood: 'happy', strikes: 'receive', clip: 'jump' }];
const refusals = {
  foot: [tickled],
  wall_node: [tickled],
  sheep: [[{ who: 'sheep', clip: 'shake' }]],
  floor: [{ who: 'floor', clip: 'wobble', sound: 'lv516_42_knock' }],
  granny: [{ who: 'granny', mood: 'bored', strikes: 'crossed' }],
} satisfies Answers;

/** What gives away a patch, with which tool, and that patch. */
const WORKED_ON = [
  ['sheep', 'scissors', 'hair'],
  ['floor', 'hammer', 'gold'],
] as const;

/** Everybody knows who mended the sky. Nobody has asked who lives above it. */
export class lv516_42_LevelCtrl extends LevelCtrl_PropReaction {
  /** All patches, and then the match. */
  override goal = PATCHES + 1;
  override uses = uses;
  override rest = composed('angry');
  override drags = { hits: 'boxes' } as const;
  override refusing = ['foot', 'wall_node', 'sheep', 'floor', 'granny'];
  override wrongTries: Answers = { match: [tooWet], ...refusals };
  end = link();
  /** From then on there is no water to be had. */
  private dries = (): void => {};

  override async play() {
    const used = this.usedUp();
    await this.input.during(this.say('granny', lines.leaks));
    this.guide('lid', { to: 'wall_node' });
    // Who is upstairs would love to come down.
    this.find('ladder').on('lifted', () => void this.clip('leg', 'reaches'), this);
    this.dries = this.onTap('water', () => this.fillKettle());
    for (const place of ['wall_node', 'leg']) this.onTap(place, () => this.tickle());
    // She bangs with it against the floor of whoever lives there.
    this.onTap('broom', () => Promise.all([this.clip('granny', 'jump'), this.tickle()]));
    this.onStray('match', () => this.reply(this.gamestep < PATCHES ? tooWet : wantsFire));
    this.onTap('match', () => this.light());
    for (const [place, ...next] of WORKED_ON) this.onTap(place, () => this.showNext(place, next));
    await used;
    if (this.isfail) await this.drown();
    else await this.haveSupper();
  }

  /** With each patch there is less rain and more sun, and the foot goes up a little. */
  protected override counted(count: number): Reaction {
    const mood = MOODS[count - 1];
    if (!mood) return [];
    this.rest = composed(mood);
    // Nobody complains of the rain any more, and only a toe looks out. Wherever the fire is to be lit, she wants to do it.
    if (count === PATCHES) {
      this.wrongTries = { ...refusals, wall_node: [onlyToe], match: [wantsFire] };
      this.dries();
    }
    return [
      { who: 'granny', mood, meanwhile: true },
      { who: `stream${count}`, clip: 'fadeOut', meanwhile: true },
      { who: 'drySky', to: { opacity: (255 * count) / PATCHES }, meanwhile: true },
      { who: 'leg', to: { y: 190 + count * 46 }, meanwhile: true },
      ...(count === PATCHES
        ? [
            { who: 'rain', shown: false },
            { who: 'foot', shown: false },
            { who: 'toe', clip: 'popIn' },
          ]
        : []),
    ];
  }

  /** Whoever only taps the match wants a fire, too, and sees who makes it. */
  private light(): Promise<void> {
    if (this.gamestep < PATCHES) return this.reply(tooWet);
    this.guide('match', { to: 'granny' });
    return this.reply(wantsFire);
  }
  private tickle(): Promise<void> {
    return this.perform(this.gamestep < PATCHES ? tickled : onlyToe);
  }
  private showNext(place: 'sheep' | 'floor', next: readonly string[]): void {
    void this.reply(refusals[place][0] ?? []);
    const unused = next.find((one) => !this.used.has(one));
    if (unused) void this.clip(unused, 'jump');
  }
  /** Nothing is wasted in this house. */
  private async fillKettle() {
    const fills: Reaction = [
      { who: 'granny', mood: 'cheeky', pose: 'receive', hold: { R: 'teapot' }, sound: 'lv516_42_flood', wait: 1.2 },
      { who: 'granny', hold: {} },
    ];
    await this.act(this.perform(fills));
  }
  private async haveSupper() {
    await this.poster('bonfire', { sound: 'lv516_42_fire' });
    this.win();
  }
  private async drown() {
    this.find('fleece').active = this.find('coat').active;
    this.end.active = true;
    await this.say('rower', lines.ladder);
    await this.clip('end/0', 'passes');
    this.lose();
  }
}
