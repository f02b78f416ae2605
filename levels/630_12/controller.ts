import { Figure } from 'art/components';
import type { Look } from 'art/figure';
import { type Node, register, tween } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { TokenStack } from 'kits/drag/TokenStack';
import type { Cue } from 'kits/story/cues';
import { BubbleAt } from 'kits/story/Speech';
import { StoryLevel } from 'kits/story/StoryLevel';
import { treats } from './drawings';
import { lines } from './lines';
import { dozes, flees, hints, LIES, late, nightfall, refusals, SITS, shot, shut, tidy, untidy } from './reactions';

/** What heats the room, besides the heater. */
const HOT: ReadonlySet<string> = new Set(['bed', 'vat', 'dog', 'sun', 'candle']);
const ALL = 6;
/** What asks for ice from the start. Two of it she would like to have, but not so hot. */
const ICED = ['bed', 'vat', 'dog', 'hen', 'candle', 'melon', 'cup'];
/** How she is, by the heat that is left. */
const STATES = ['cool', 'wakes', 'wakes', 'sits', 'sits', 'melts', 'melts'];

/** In the cool of the night she enjoys each thing in another way. */
const DELIGHTS: readonly Cue[] = [
  { mood: 'laughing', pose: 'sitCheer' },
  { mood: 'love', pose: 'sitHug' },
  { mood: 'smug', pose: 'sit' },
  { mood: 'happy', pose: 'sitRaise' },
  { mood: 'winking', pose: 'sitCall' },
];

/** Ten suns do overtime. 嫦娥 sends them home and cools the room, before Heaven's inspector comes. */
export class LevelCtrl_630_12 extends StoryLevel {
  override wrongTries = refusals;
  override asides = hints;
  override timeUp = late;
  private heatLevel = ALL;
  private delights = 0;
  private inHands: Look['hold'] = {};
  private isNight = false;
  private isHeated = true;
  /** Nine suns are on their way home. */
  private shooting = Promise.resolve();
  /** The guest is on his way out. */
  private fleeing: Promise<void> | null = null;
  private isTissuesGone = false;

  override async play() {
    this.onDrop('ice', ({ name }) => this.cool(name));
    this.onDrop('trash', () => this.throwOut());
    // Let go in the middle of the room, both show where they would do some good.
    this.onStray('trash', (slip) => this.refuse(slip));
    this.onStray('cockroach', () => this.perform(refusals.outside?.[0] ?? []));
    const stop = this.onTap('heater', () => {
      stop();
      this.turnOff();
    });
    // Whoever brings it ice means the same, and keeps the ice.
    this.onMiss('ice', (at) => {
      if (at?.name !== 'heater' || !this.isHeated) return;
      stop();
      this.turnOff();
    });
    // When no sun is left to blame, what is still hot shows itself.
    this.onMiss('ice', (at) => {
      if (at?.name !== 'woman' || !this.isNight) return;
      for (const hot of ICED) if (this.find(hot).the(LevelTargetItem).interactable) void this.clip(hot, 'jump');
    });
    void this.dropped('bow').then(() => {
      // Ice may follow while the arrows still fly.
      this.find('sun').the(LevelTargetItem).interactable = true;
      this.shooting = this.perform(shot);
    });
    void this.dropped('cockroach').then(() => {
      this.fleeing = this.perform(flees);
    });
    const stopKnocking = this.onTap('door', () => void this.perform(shut(this.undone(), this.isTidy)));
    const fed = Promise.all([this.feed('slices', 'melon'), this.feed('drink', 'cup')]);
    for (const hot of ICED) this.needs(hot, 'ice', { who: hot, clip: 'shake' });
    this.guide('bow', { to: 'sun' });
    void this.say('woman', lines.opening);

    await Promise.all([this.find('ice').the(TokenStack).allSpent(), fed]);
    await this.clip('button', 'popIn');
    stopKnocking();
    await this.lettingIn();
    await this.openDoor();
  }

  private get isTidy(): boolean {
    return this.fleeing !== null && this.isTissuesGone;
  }
  /** Ice first, then what it has made fit to eat and drink, and at last what has to go. */
  private undone(): Node[] {
    const treats = ['slices', 'drink'].map((treat) => this.find(treat));
    const mess = [...this.find('trash').children, this.find('cockroach')];
    const left = [this.find('ice').children, treats, mess].map((things) => things.filter(({ isActiveInTree }) => isActiveInTree));
    return left.find(({ length }) => length) ?? [];
  }
  /** The button always opens. The door itself does so when all is tidy: who taps it before, or shows the guest out, sees what is left. */
  private async lettingIn() {
    const pressed = await this.tapped('button', 'door');
    if (pressed.name === 'button' || this.isTidy) return;
    void this.perform(shut(this.undone()));
    await this.lettingIn();
  }
  /** What has been cooled can be handed to her. */
  private async feed(treat: string, line: 'melon' | 'cup') {
    // The others would like some, too. On her bench it is hers.
    await this.dropped(treat, ['woman', 'bench'], { refusedBy: [this.find('guest'), this.find('dog')] });
    this.sound('lv630_12_gulp');
    // Half fainted as she may be.
    if (this.heatLevel) this.find('woman').the(Figure).notice('love');
    this.delight();
    void this.taste(line);
  }
  /** For that she sits up, even in the greatest heat. */
  private async taste(treat: 'melon' | 'cup') {
    const isDown = () => STATES[this.heatLevel] === 'melts';
    this.inHands = { ...this.inHands, ...treats[treat] };
    if (isDown()) void this.perform({ who: 'woman', look: 'sits', ...SITS });
    await this.perform({ who: 'woman', wears: { hold: this.inHands }, says: lines[treat] });
    if (isDown()) void this.perform({ who: 'woman', look: 'melts', ...LIES });
  }
  private turnOff(): void {
    this.isHeated = false;
    this.chill();
    void this.perform([
      { who: 'heater', look: 'off', how: 'fade', sound: 'lv306_16_2', meanwhile: true },
      { who: 'woman', says: lines.heater },
    ]);
  }
  private cool(name: string): void {
    this.isNight ||= name === 'sun';
    if (HOT.has(name)) this.chill();
    else this.delight();
    if (name === 'sun') void this.shooting.then(() => this.perform(nightfall));
  }
  private chill(): void {
    this.heatLevel -= 1;
    if (!this.heatLevel) this.timeUp = dozes;
    tween(this.find('mercury')).to(0.6, { scaleY: Math.max(0.04, this.heatLevel / ALL) }, 'quadOut');
    const state = STATES[this.heatLevel] ?? null;
    void this.perform({ who: 'woman', look: state, ...(state !== 'melts' && SITS) });
    // Once she sits up, the dark window has room for her words: beside her they would hang over the guest's head.
    const woman = this.find('woman');
    if (this.isNight && state !== 'melts' && !woman.get(BubbleAt)) woman.attach(BubbleAt, { place: this.find('sky/words'), firm: true });
  }
  private delight(): void {
    if (!this.heatLevel) void this.perform({ who: 'woman', clip: 'jelly', ...DELIGHTS[this.delights++ % DELIGHTS.length] });
  }
  /** His notes sail out as paper planes. */
  private async throwOut() {
    void this.perform({ who: 'plane', clip: 'sails' });
    this.delight();
    if (this.find('trash').children.some(({ active }: Node) => active)) return;
    this.isTissuesGone = true;
    await this.say('woman', lines.notes);
  }

  private async openDoor() {
    const { isTidy } = this;
    this.decide(isTidy ? 'won' : 'lost');
    this.find('button').active = false;
    if (!isTidy) {
      const guests = this.fleeing ? [] : [this.find('guest')];
      await this.perform(untidy([...this.find('trash').children.filter(({ active }) => active), ...guests]));
      return this.lose();
    }
    await this.fleeing;
    await this.perform(tidy);
    await this.poster('end');
    this.win();
  }
}
register({ LevelCtrl_630_12 });
