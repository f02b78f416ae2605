/*
 * Runs the level as flows side by side. `play` registers the listeners, starts `robe` and
 * `wakeGuard` without awaiting them, and itself waits until every place is filled. Those two open
 * up the light and the guard when their conditions are met, so `play` can't finish before they
 * have done so. Each ingot dropped also starts a `count`, which feeds the overlay from `LiveUi`.
 */
import { Skeleton } from 'art/components/Skeleton';
import { type Node, Particles, type Touch } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { AudioManager } from 'services';
import { comments } from './audience';
import { lv509_11_directui } from './LiveUi';
import { lines } from './lines';
import { dance, dressed, drums, nods, opened, paws, refusals, snores } from './reactions';

/** So many come for each ingot. */
const FANS = 888;
/** Seconds until they do, where there is something to see first. */
const LATER: Readonly<Record<string, number>> = { light: 2, guard: 7 };
/** So many seconds they are pleased. */
const LIKES = 2.5;
/** From the last of them to the end. */
const ENDS = 3;

/** Nobody has come to the earth god's temple for five hundred years, so he goes live. */
export class lv509_11_LevelCtrl extends StoryLevel {
  override wrongTries: Answers = refusals;
  override asides: Answers = { opened: [drums], lionHead: [nods] };

  override async play() {
    const counts: Promise<void>[] = [];
    this.onDrop('ingots', (place) => void counts.push(this.count(place)));
    void this.robe();
    void this.wakeGuard();
    this.beckon({ cupboard: { who: 'cupboard', clip: 'shake', sound: 'lv509_11_drum' }, lionHead: { who: 'lionHead', clip: 'jelly' } }, 6);
    this.guide('ingots', { to: 'god' });
    void this.say('god', lines.opening);
    await this.allFilled();
    this.decide('won');
    // Fans for the last ingots may still be on their way, up to seven seconds for the guard.
    // Without this wait the final number would miss them.
    await Promise.all(counts);
    // The counter runs for two of the three seconds, which leaves one to read it.
    this.live.catchUp(ENDS - 1);
    await this.wait(ENDS);
    await this.poster('end', { sound: 'lv509_11_gong' });
    this.win();
  }

  private async count({ name }: Node): Promise<void> {
    await this.wait(LATER[name] ?? 0);
    this.live.UpDataFans(FANS);
    // The two seconds' delay also keeps the order: `robe` sets its comments half a second after
    // the god is paid, so they can't replace these.
    if (name === 'light') this.live.tbarr = comments.devoted;
    void this.please();
  }
  private async please(): Promise<void> {
    const likes = this.find('likes').the(Particles);
    likes.restart();
    await this.wait(LIKES);
    likes.stop();
  }
  /** No halo over a vest. */
  private async robe(): Promise<void> {
    await this.allFilled('god');
    this.find('light').the(LevelTargetItem).interactable = true;
    await this.wait(0.5);
    this.live.tbarr = comments.curious;
  }
  private async wakeGuard(): Promise<void> {
    // `wakes` takes the listener off again; until the lion's head is on, a tap only makes him
    // snore.
    const wakes = this.onTap('guard', () => this.reply(snores));
    await this.allFilled('cupboard');
    this.hearPulls();
    await this.tapped('cupboard');
    await this.perform(opened);
    this.onMiss('lionHead', () => this.reply(nods));
    await this.dropped('lionHead');
    wakes();
    const guard = this.find('guard');
    await this.perform(dressed);
    // The spread comes first so that the empty `guard` replaces the one in `refusals`.
    this.wrongTries = { ...refusals, guard: [], inside: [paws] };
    guard.the(Skeleton).setAnimation(0, 'dj', true);
    const purse = guard.the(LevelTargetItem);
    purse.interactable = true;
    // Once he has his ingot, `takes` is 0 and a stray one gets no answer here.
    this.onStray('ingots', () => purse.takes > 0 && this.reply(paws));
    await this.allFilled('guard');
    this.wrongTries = { ...refusals, guard: [], inside: [drums] };
    void AudioManager.playMusic('lv509_bgm_kms');
    await this.perform(dance);
    guard.the(Skeleton).setAnimation(0, 'dz', true);
  }
  /** Whoever pulls at the doors opens them as well, unless that moves the picture. */
  private hearPulls(): void {
    const picture = this.find('picture');
    let [finger, from]: [Touch | null, number] = [null, 0];
    this.find('cupboard').on('touchStart', (touch: Touch) => ([finger, from] = [touch, picture.x]), this);
    // Listens on the whole view because the finger may have left the cupboard by the time it
    // lifts. It must be the same touch, with the picture where it was, or a swipe would open the
    // doors.
    this.find('view').on('touchEnd', (touch: Touch) => touch === finger && picture.x === from && this.countsAsTap('cupboard'), this);
  }

  private get live(): lv509_11_directui {
    return this.find('directui').the(lv509_11_directui);
  }
}
