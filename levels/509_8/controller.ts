import { Figure } from 'art/components';
import { held } from 'art/figure';
import type { Node } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { feelOn } from 'kits/drag/nearby';
import { TokenStack } from 'kits/drag/TokenStack';
import type { Cue, Reaction } from 'kits/story/cues';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { changes, type Thing, type Time } from './changes';
import { future, past, special } from './lines';
import { dropsRope, refusals, rings, shop, signs } from './reactions';

const TIMES: readonly Time[] = ['past', 'future'];
const WORDS = { past, future };

/** 小满 wants to play, but there is always something to do. Two kinds of sweets help: those who work too much were children once. */
export class lv509_8_LevelCtrl extends StoryLevel {
  /** A sweet for what is still shut in knocks there, as a tap does. */
  override wrongTries: Answers = { ...refusals, chairs: [[() => void this.countsAsTap('shutter')]] };
  override asides = { phone: [rings] };
  override timeUp: Reaction = [{ sound: 'lv509_8_bell' }, () => this.act('girl', { mood: 'crying' })];
  private hearts = 2;

  override async play() {
    for (const time of TIMES) this.onDrop(`jars/${time}`, ({ name }) => this.change(name as Thing, time));
    // The one that she holds out is one of these.
    feelOn(this.find('jars/futureGlass'), [this.find('offered')]);
    void this.openShed();
    void this.callMother();
    // Nobody else is wanted there: it rings on.
    this.onStray('phone', () => this.perform(rings));
    this.beckon(signs, 6);
    this.guide('jars/past', { to: 'mother' });
    await this.input.during(this.say(this.face('girl'), special.wish));
    await this.allFilled();
    this.decide('won');
    await this.silence();
    await this.poster('end', { sound: 'lv509_8_giggle' });
    this.win();
  }

  private async change(thing: Thing, time: Time): Promise<void> {
    const { wants, how, sound, moods } = changes[thing];
    const isRight = wants === time;
    const open = isRight ? null : this.input.close();
    void this.perform({ who: thing, look: time, how, sound });
    void this.act('girl', { mood: moods[isRight ? 0 : 1] });
    // Nobody makes fun of it while she cries.
    if (!isRight) this.stir(moods[1] === 'crying' ? 'sad' : 'wrong', thing);
    await this.say(this.face('girl'), WORDS[time][thing]);
    if (!isRight) await this.loseHeart(time);
    open?.();
  }
  /** The jars have to match what is left: one sweet changes places. */
  private async loseHeart(time: Time): Promise<void> {
    await this.say('granny', special.swap);
    for (const one of TIMES) one === time ? this.jar(one).gain() : this.jar(one).lose();
    this.hearts -= 1;
    const heart = this.find(`heart${this.hearts}`);
    await this.clip(heart, 'wobble');
    heart.at('fill').active = false;
    if (this.hearts) return;
    this.decide('lost');
    await this.perform(shop);
    this.lose();
  }

  private async openShed(): Promise<void> {
    // A leg of them looks out now and then.
    await this.tapped('shutter', 'chairs');
    await this.perform({ who: 'shutter', to: { y: -168, opacity: 0 }, sound: 'lv509_8_shutter' });
    this.find('shutter').active = false;
    // Nobody knocks in there any more.
    this.wrongTries = { ...refusals, chairs: [] };
    this.find('chairs').the(LevelTargetItem).interactable = true;
  }
  /** Only who has left the office for good can hear it ring and stay. */
  private async callMother(): Promise<void> {
    const isRetired = (): boolean => this.find('mother/future').active;
    // What is let go on the grass beside her, or on the goose, is not for her.
    await this.dropped('phone', 'ear', { hits: 'middle', glints: false, comes: false, accepts: () => !isRetired(), misses: 'home', missSound: '' });
    this.decide('lost');
    this.stir('sad', 'mother');
    void this.act('girl', { mood: 'crying' });
    void this.act('father', { mood: 'sad' });
    void this.act('mother', { wears: { outfit: 'coat', hold: { R: held('telephone-receiver') } }, mood: 'scared', pose: 'gossip' });
    void this.perform(dropsRope);
    await this.say(this.face('mother'), special.office);
    await this.act('mother', { walks: 700, move: 'run' });
    this.lose();
  }

  private jar(time: Time): TokenStack {
    return this.find(`jars/${time}`).the(TokenStack);
  }
  private act(name: 'girl' | 'mother' | 'father', cue: Cue): Promise<void> {
    return this.perform({ who: this.face(name), ...cue });
  }
  /** Whoever it is at that age. */
  private face(name: 'girl' | 'mother' | 'father'): Node {
    const all = this.find(name).all(Figure);
    return (all.find(({ node }) => node.isActiveInTree) ?? this.find(name).the(Figure)).node;
  }
}
