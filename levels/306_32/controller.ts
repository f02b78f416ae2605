/*
 * Plays the level as one chain of awaited steps: leaks to search, a cork to pull, then a carp to
 * tickle for each of three wishes, with a visitor to inspect before the last. The answer to the
 * first wish is the one that is kept, because it decides whether the final search takes place in
 * the estate or the meadow. The tables of finds, close-ups and remarks share one numbering, so a
 * number has to mean the same thing in each of them. Tickling goes through one skin node, switched
 * on for the belly and off again before the carp sits up.
 */
import { register } from 'engine';
import type { Finds } from 'kits/find/FindLevel';
import { SceneStory } from 'kits/find/SceneStory';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';

/**
 * Posing, speaking and hushing all use this one path, so a line started in one method can be cut
 * short in another.
 */
const CARP = 'tub/woodTub/bath/carp';
/** Grass is no water. */
const dives = (scene: string): Reaction => [
  { who: `${scene}/diver`, to: { angle: -130 }, sound: 'lv306_32_33' },
  { who: `${scene}/diver`, to: { angle: 0 } },
];
/** What grew in the lake, and what hangs out to dry, are nobody's but theirs. */
const theirs = (scene: string): Answers => ({
  [`${scene}/diver`]: [dives(scene)],
  [`${scene}/washing`]: [{ who: `${scene}/washing`, clip: 'wobble' }],
  [`${scene}/lily`]: [{ who: `${scene}/lily`, clip: 'wobble' }],
  [`${scene}/pad`]: [{ who: `${scene}/pad`, clip: 'wobble' }],
});
/** Somebody else sees that it has been found out. */
const noticed = (who: string, mood: NonNullable<Cue['mood']>, cue: Cue): Reaction => [{ who, mood, meanwhile: true }, cue];

/** What the king has left behind gives way, and whoever speaks of it looks as he speaks; by the number of the first. */
const left = (scene: string, first: number, third: string): Finds => ({
  [first]: noticed(`${scene}/wife`, 'cheeky', { who: `${scene}/crown_${first}/crowned`, clip: 'jelly' }),
  [first + 1]: noticed(`${scene}/guard`, 'bored', { who: `${scene}/secretary_${first + 1}/secretary`, clip: 'wobble' }),
  [first + 2]: noticed(`${scene}/${third === 'pillar' ? 'wife' : 'guard'}`, 'smug', { who: third, clip: 'jelly' }),
  [first + 3]: noticed(`${scene}/wife`, 'shocked', { who: `${scene}/guard`, mood: 'scared' }),
});

/** A lucky carp grants three wishes, each from somebody else's property. */
export class lv306_32_LevelCtrl extends SceneStory {
  override music = 'bg_kb';

  /**
   * Numbers 1 to 4 are the leaks and 5 to 8 the visitor; left('meadow', 9, 'table') adds 9 to 12
   * and left('estate', 13, 'pillar') adds 13 to 16. Overlapping ranges would let the later spread
   * overwrite the earlier one. With 'pillar' the wife looks smug, otherwise the guard, which
   * agrees with the speakers of remarks 15 and 11.
   */
  override finds: Finds = {
    1: { who: 'potato', clip: 'jelly' },
    2: { who: 'leaks/guard', mood: 'smug', clip: 'jump' },
    3: noticed('leaks/wife', 'happy', { who: 'teapot', clip: 'wobble' }),
    4: noticed('leaks/wife', 'shocked', { who: 'patch_4', clip: 'shake' }),
    5: noticed('stranger', 'shocked', { who: 'whisker', clip: 'greets', meanwhile: true }),
    6: noticed('stranger', 'puzzled', { who: 'upturned', clip: 'jelly' }),
    7: noticed('stranger', 'scared', { who: 'claw', clip: 'wobble' }),
    8: noticed('stranger', 'shy', { who: 'reflection', clip: 'jelly' }),
    ...left('meadow', 9, 'table'),
    ...left('estate', 13, 'pillar'),
  };
  /**
   * 12 and 16 can share a box because one run visits either the meadow or the estate, not both.
   */
  override closeUps = { 4: 'patchbox', 12: 'pricesbox', 16: 'pricesbox' };
  override remarks = {
    1: ['leaks/guard', lines.potato],
    2: ['leaks/guard', lines.toe],
    3: ['leaks/wife', lines.teapot],
    4: ['leaks/wife', lines.patch],
    5: ['wonders', lines.moustache],
    6: ['asked', lines.umbrella],
    7: ['asked', lines.briefcase],
    8: ['wonders', lines.mirrored],
    9: ['meadow/wife', lines.crown],
    10: ['meadow/guard', lines.secretary],
    11: ['meadow/guard', lines.coin],
    12: ['meadow/carp_12', lines.lake],
    13: ['estate/wife', lines.crown],
    14: ['estate/guard', lines.secretary],
    15: ['estate/wife', lines.pillar],
    16: ['estate/carp_16', lines.lake],
  } as const;
  /**
   * The outer list holds reactions and an inner list the cues of a single one: a tap on the pane
   * makes the heart pop in, stay a second and fade.
   */
  override asides: Answers = {
    'leaks/wife': [{ who: 'leaks/wife', strikes: 'tipHat', sound: 'lv306_32_30' }],
    'leaks/guard': [
      [
        { who: 'leaks/guard', strikes: 'salute', meanwhile: true },
        { who: 'potato', clip: 'jump' },
      ],
    ],
    pane: [
      [
        { who: 'heart', clip: 'popIn', wait: 1 },
        { who: 'heart', clip: 'fadeOut' },
      ],
    ],
    'tub/woodTub': [{ who: CARP, clip: 'shake', sound: 'lv306_32_30' }],
    shoe: [{ who: 'shoe', clip: 'jump' }],
    ...theirs('meadow'),
    ...theirs('estate'),
  };

  override async play() {
    // Registered once, since all three ticklings use the same skin.
    this.find('skin').on('slipped', () => this.notEnough(), this);
    void this.say('leaks/wife', lines.boat);
    // leave() has to run before pullCork, where a tap on the same cork pulls it instead of
    // pointing at a leak.
    const leave = this.onTap('cork', () => this.leaksFirst());
    await this.search('leaks');
    leave();
    await this.pullCork();
    const isHouse = await this.firstWish();
    await this.secondWish();
    await this.openDoor();
    // Has to name the same scene as the search after it, or the player would look for things in a
    // place not on show.
    await this.lastWish(isHouse ? 'estate' : 'meadow');
    await this.search(isHouse ? 'estate' : 'meadow', { decides: true });
    await this.poster('deal');
    this.win();
  }

  /** The sign means it, as long as there is another leak. */
  private async leaksFirst(): Promise<void> {
    await this.clip('cork', 'wobble');
    // With no active leak left, find gives undefined and the wobble is the whole answer.
    const leak = this.useful().find(({ isActiveInTree }) => isActiveInTree);
    if (leak) await this.clip(leak, 'jelly');
  }
  private async pullCork(): Promise<void> {
    void this.say('leaks/guard', lines.knocks);
    // The tap is asked for before the guide appears, so a quick one already counts.
    const pulled = this.tapped('cork');
    this.guide('cork');
    await pulled;
    await this.perform([
      { who: 'cork', to: { y: 1100, angle: 300 }, sound: 'lv306_32_29', meanwhile: true },
      { who: 'jet', clip: 'popIn', sound: 'lv306_32_30', meanwhile: true },
      { who: 'gift', clip: 'popIn' },
    ]);
    // Tapping the weeds opens them at once; a player who does nothing waits two seconds and is not
    // stuck.
    await Promise.race([this.tapped('weeds'), this.wait(2)]);
    await this.input.during(
      this.perform([
        { who: 'gift', look: 'carp', how: 'pop', sound: 'lv306_32_30' },
        { who: 'slip', clip: 'popIn', meanwhile: true },
        { wait: 1 },
        { who: 'leaks/gift', says: lines.ticklish },
        { who: 'leaks/guard', says: lines.permit },
      ]),
    );
  }

  /** Whoever has slipped off is shown again how it is done. */
  private notEnough(): void {
    // Not awaited, as tickling may go on meanwhile; tickled() hushes the carp if it is still
    // talking by then.
    void this.perform({ who: CARP, seems: 'waits', says: lines.more });
    this.guide('belly', { to: 'there' });
  }
  /** Settles when it has been tickled enough, and is out of breath: then it sits up, and has no belly. */
  private async tickled(): Promise<void> {
    const skin = this.find('skin');
    skin.active = true;
    this.guide('belly', { to: 'there' });
    // Turns the next 'tickled' event into a promise. Nothing is awaited between switching the skin
    // on and listening here.
    await new Promise<void>((resolve) => skin.onNext('tickled', () => resolve(), this));
    skin.active = false;
    void this.hush(CARP);
    await this.perform({ who: CARP, look: 'sits', how: 'jelly', wait: 0.6 });
  }

  private async firstWish(): Promise<boolean> {
    await this.goTo('tub', () => this.task('第一个愿望'));
    // Stays up while the player tickles, until the hush() that follows tickled().
    void this.say(null, '挠挠它的肚皮！', { stays: true });
    await this.tickled();
    void this.hush();
    // choose gives the index of the answer: 0 is the money, 1 the big house.
    const isHouse = (await this.choose('wishes', ['要钱', '要大房子'])) === 1;
    // Input stays closed through the trip outside, the call and the complaints, and is opened just
    // before returning.
    const open = this.input.close();
    await this.say(CARP, isHouse ? lines.house : lines.money);
    await this.goTo('outside', { who: 'wish', look: isHouse ? 'house' : 'money' });
    await this.wait(2.4);
    await this.goTo('call', { who: 'shell', clip: 'shake', sound: 'lv306_32_31' });
    await this.say('role', lines.rings);
    await this.say('shell', isHouse ? lines.bather : lines.pool);
    await this.complain();
    open();
    return isHouse;
  }
  /** Nine of them come to the windows. */
  private async complain(): Promise<void> {
    void this.perform([
      { who: 'role', mood: 'shocked', pose: 'plead', meanwhile: true },
      { who: 'listener', mood: 'scared', pose: 'hide', meanwhile: true },
      { who: 'beizi', to: { angle: 100, y: -180 }, sound: 'lv306_32_34' },
    ]);
    // The clips are not awaited, so the fish overlap, starting 0.1 seconds apart; nine of them
    // take 0.9 seconds, and the pause below makes it 2.3.
    for (const fish of this.find('ani').children) {
      void this.clip(fish, 'popIn');
      this.sound('lv306_32_33');
      await this.wait(0.1);
    }
    await this.wait(1.4);
  }

  private async secondWish(): Promise<void> {
    // The last tickling left the carp sitting, so it has to be laid on its back again before the
    // next one.
    await this.goTo('tub', [() => this.task('第二个愿望'), { who: CARP, look: 'lies' }, { who: 'hostess', mood: 'scared' }, () => this.lookIn()]);
    void this.say('hostess', lines.hurry);
    await this.tickled();
    // Index 1 asks for someone to plead. Either way the story goes on to the door; just the carp's
    // reply differs.
    const asked = await this.choose('wishes', ['别让人来', '请人说情']);
    await this.input.during(this.say(CARP, asked ? lines.largest : lines.nobody));
  }
  private lookIn(): void {
    // Nothing in this class switches them off again.
    for (const fish of this.find('onlookers').children) fish.active = true;
  }

  private async openDoor(): Promise<void> {
    const open = this.input.close();
    await this.goTo('door', [() => this.task('看看是谁'), { sound: 'lv306_32_32' }]);
    await this.say('asks', lines.whoKnocks);
    await this.perform({ who: 'scenes/door', to: { scale: 2, y: -200 }, seconds: 2 });
    await this.goTo('visitor', () => this.task('找找哪儿不对劲'));
    // Opened before the search, which needs taps.
    open();
    await this.search('visitor');
    await this.input.during(
      this.perform([
        { who: 'stranger', mood: 'furious', sound: 'lv306_32_35', meanwhile: true },
        { who: 'scenes/visitor', to: { scale: 1.9, y: -120 }, seconds: 2 },
        { sound: 'lv306_32_32' },
      ]),
    );
  }

  private async lastWish(home: string): Promise<void> {
    await this.goTo('tub', [
      () => this.task('第三个愿望'),
      { who: CARP, look: 'lies' },
      { who: 'hostess', mood: 'shocked' },
      { who: 'king', shown: true },
    ]);
    void this.say('king', lines.mine);
    await this.tickled();
    // A single choice, so its index is of no interest.
    await this.choose('last', ['全还给他']);
    await this.input.during(this.say(CARP, lines.back));
    this.sound('lv306_32_36');
    await this.goTo(home, () => this.task('找找龙王落下了什么'));
  }
}
register({ '306_32_levelCtrl': lv306_32_LevelCtrl });
