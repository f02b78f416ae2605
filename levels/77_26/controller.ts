import type { MoodName } from 'art/figure';
import { game, register, type Touch } from 'engine';
import type { Finds } from 'kits/find/FindLevel';
import { LevelCtrl_PanoramaFind } from 'kits/find/PanoramaFind';
import type { Reaction } from 'kits/story/cues';
import { answers, signs } from './answers';
import { spoonful } from './goods';
import { GUESTS, hideout, UP } from './guests';
import { type Guest, lines } from './lines';

/** How each of them takes it, after the first fright. */
const AFTER: Readonly<Record<Guest, MoodName>> = {
  1: 'shy',
  2: 'angry',
  3: 'sad',
  4: 'smug',
  5: 'cheeky',
  6: 'weepy',
  7: 'happy',
  8: 'shy',
  9: 'crying',
  10: 'smug',
};
/** The more guests he has, the happier he is. */
const HOST: readonly MoodName[] = ['happy', 'happy', 'happy', 'laughing', 'happy', 'love', 'laughing', 'love', 'weepy', 'weepy'];
const CHILD: readonly MoodName[] = ['puzzled', 'shocked', 'bored', 'puzzled', 'sad', 'bored', 'shocked', 'scared', 'puzzled', 'shocked'];

/** Everybody has been invited, and everybody is at the market. */
export class LC_77_26 extends LevelCtrl_PanoramaFind {
  override finds: Finds = Object.fromEntries((Object.keys(GUESTS) as (keyof typeof GUESTS)[]).map((name) => this.caught(name)));
  override asides = answers;

  override async play() {
    this.standBefore('market', 'cook', 'girl', 'pan');
    void this.ringUp();
    void this.lightUp();
    void this.coolDown();
    // Once it has been answered nothing hums any more.
    this.beckon({ ...signs, click_btn1: [() => this.find('potatoes').active || this.perform(signs.click_btn1 ?? [])] }, 5);
    void this.say('cook', lines.call);
    await this.search();
    await this.perform([
      { who: 'cook', mood: 'love', says: lines.first },
      { who: 'cook', wears: { sewn: [spoonful] }, mood: 'stuffed', does: 'eat', sound: 'lv77_26_eat' },
      { who: 'cook', wears: { skin: 'zombie' }, mood: 'dizzy', sound: 'lv77_26_burp', wait: 0.9 },
      { who: 'girl', mood: 'shocked', meanwhile: true },
      { who: 'cook', to: { y: -1200 }, seconds: 0.4, ease: 'quadIn', sound: 'lv77_26_flee' },
    ]);
    await this.poster('end', { sound: 'lv77_26_giggle' });
    this.win();
  }

  /** Up comes the rest of somebody, with an empty bowl in his hand. */
  private caught(name: keyof typeof GUESTS): readonly [number, Reaction] {
    const no = Number(name.split('_')[1]) as Guest;
    const { up = UP, opens } = GUESTS[name] ?? {};
    const body = `${hideout(name)}/body`;
    const player = `${body}/player`;
    return [
      no,
      [
        { who: player, look: 'caught', meanwhile: true },
        ...(opens ? [{ who: opens, to: { scaleY: 0.3 }, meanwhile: true }] : []),
        { who: body, to: { y: up }, seconds: 0.35, ease: 'backOut', sound: 'lv77_26_up' },
        () => this.cheerUp(),
        { who: player, says: lines[no] },
        { who: player, mood: AFTER[no] },
      ],
    ];
  }
  private cheerUp() {
    const mood = this.num - 1;
    return this.perform([
      { who: 'cook', mood: HOST[mood] ?? 'happy', meanwhile: true },
      { who: 'girl', mood: CHILD[mood] ?? 'bored', meanwhile: true },
    ]);
  }
  /** Whoever pulls at it doesn't pull the whole market, until it is let go. */
  private hold(what: string): () => void {
    const node = this.find(what);
    const keep = (touch: Touch): void => touch.stop();
    node.on('touchMove', keep, this);
    return () => node.off('touchMove', keep, this);
  }

  /** Something rings among the potatoes. */
  private async ringUp() {
    await this.tapped('click_btn1');
    // Whoever taps twice at once still sees who is calling.
    // The basket hops with it, for whoever sees only its edge and not the telephone.
    const rings = this.perform([
      { who: 'click_btn1', clip: 'jelly', meanwhile: true },
      { who: 'dian', clip: 'popIn', sound: 'lv77_26_ring' },
      { wait: 0.5 },
    ]);
    await this.tapped('click_btn1');
    await rings;
    await this.perform([
      { who: 'potatoes', shown: true, meanwhile: true },
      { who: 'dian', look: 'answered', how: 'jelly' },
    ]);
  }
  /** By its cord, or by the lamp itself. */
  private async lightUp() {
    const letGo = this.hold('click_btn2');
    await this.tapped('click_btn2', 'deng');
    letGo();
    await this.perform([
      { who: 'deng', look: 'on', sound: 'lv77_26_switch', meanwhile: true },
      { who: 'shade', clip: 'fadeOut', meanwhile: true },
      { who: 'gloom', clip: 'fadeOut', meanwhile: true },
      { who: 'tofu', shown: true },
    ]);
  }
  /** Two strips, and a chest behind them. */
  private async coolDown() {
    const letGo = this.hold('click_btn3');
    for (const [strip, x] of [
      ['tiao1', -330],
      ['tiao2', 330],
    ] as const) {
      await this.tapped('click_btn3', 'coldRoom');
      void this.perform({ who: strip, to: { x, opacity: 0 }, seconds: 0.35, sound: 'lv77_26_strip' });
    }
    letGo();
    const shut = this.hold('click_btn4');
    await this.tapped('click_btn4', 'coldRoom');
    shut();
    // The second of two quick taps isn't for whoever lies in there.
    game.touches.ignoreImpatience();
    await this.perform([
      { who: 'shut', shown: false },
      { who: 'freezer', shown: true, meanwhile: true },
      { who: 'gui', clip: 'popIn', sound: 'lv77_26_ice' },
    ]);
  }
}
register({ LC_77_26 });
