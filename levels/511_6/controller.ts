import type { Node, Point } from 'engine';
import { isInside } from 'kits/drag/hits';
import { feelOn } from 'kits/drag/nearby';
import { showOnly } from 'kits/story/looks';
import { StoryLevel } from 'kits/story/StoryLevel';
import { write } from 'kits/story/write';
import { AudioManager } from 'services';
import { BAD, cardlabelData, GOOD, levelData, outcomeOf, staging, TERRIBLE } from './cards';
import type { Face } from './cat';
import { labelData, storylabelDate as lines, queue, selectdata } from './lines';

/** What she thinks of a card, before anybody has decided. */
const LOOKS = { [BAD]: 'displeased', [GOOD]: 'pleased', [TERRIBLE]: 'furious' } as const;
const CARDS = ['cards/0', 'cards/1', 'cards/2'] as const;

/** A cat looks for a servant. Her face tells more than three books. */
export class lv511_6_levelCtrl extends StoryLevel {
  /** The turn: food, place, outfit, show. */
  gamestep = 0;
  selectindex = 0;
  Failcount = 0;
  private mien: Face = 'neutral';

  override async play() {
    this.onTap('people', () => this.glance());
    // She has had a dish when the next cards lie there.
    this.onTap('table', () => Promise.all([this.clip('foods', 'jump'), this.glance()]));
    // Her tail reaches far beyond the chair.
    feelOn(this.find('people'), [this.find('people/hand')]);
    this.onTap('queue', () =>
      this.perform([
        { who: 'charmer', strikes: 'point', meanwhile: true },
        { who: 'queue/dog', clip: 'jump', says: queue.meow },
      ]),
    );
    this.onGiven('selectbtn', (button) => this.countsAsTap(button));
    for (const card of CARDS) this.onTap(card, ({ point }) => this.offer(card, point));
    // They have lain there to be seen; first comes a question, at once for whoever reaches for a card.
    let [isReached, early]: [boolean, readonly (() => void)[]] = [false, []];
    const reached = new Promise<void>((reach) => {
      early = CARDS.map((card) =>
        this.onTap(card, () => {
          isReached = true;
          reach();
        }),
      );
    });
    await Promise.race([reached, this.say('people', lines.next)]);
    if (!isReached) await Promise.race([reached, this.say('father', lines.books)]);
    for (const stop of early) stop();
    void this.say('people', lines.hungry, { stays: true });
    await this.perform({ who: 'cards', clip: 'popOut' });
    // The second of two quick taps answers nothing.
    await this.wait(0.3);
    await this.hungrybtn(await this.choose('btns', ['不饿', '饿']));
    while (this.gamestep < levelData.length) if (!(await this.updatetask())) return this.fails();
    await this.hires();
  }
  /** She isn't one of the usual figures, but she hears answers, too. */
  override given(answer: Node, to: Point): Node | null {
    return isInside(this.find('people'), to) ? answer : super.given(answer, to);
  }
  /** The card that she already smiles at is hers when it is brought to her. Any other one takes the button. */
  private offer(path: (typeof CARDS)[number], to: Point): void {
    const card = this.find(path);
    const isLit = this.find('selectbtn').active && card.at('glow').active;
    if (isLit && this.mien === 'pleased' && !card.holds(to) && isInside(this.find('people'), to)) this.countsAsTap('selectbtn');
  }
  /** At the cards, and at whoever has to choose. */
  private async glance(): Promise<void> {
    this.show('down');
    await this.wait(0.6);
    this.show(this.mien);
  }
  private peopleFace(face: Face): void {
    this.mien = face;
    this.show(face);
  }
  private show(face: Face): void {
    showOnly(this.find('face'), face);
    this.find('sq').active = face === 'furious';
  }

  /** Neither answer is the right one. */
  private async hungrybtn(k: number): Promise<void> {
    if (k) return void (await this.say('father', lines.yes));
    await this.say('father', lines.no);
    this.peopleFace('furious');
    await this.say('people', lines.me);
  }

  /** Tells whether he is still in the running. */
  private async updatetask(): Promise<boolean> {
    const turn = this.gamestep;
    this.peopleFace('neutral');
    void this.say('people', labelData[turn]);
    await this.perform({ who: 'cards', clip: 'popIn' });
    if (!turn) this.guide(CARDS[1]);
    const card = await this.pick();
    const outcome = outcomeOf(turn, card);
    if (outcome === BAD) this.Failcount += 1;
    const isIn = outcome !== TERRIBLE && this.Failcount < 2;
    if (!isIn || turn === levelData.length - 1) this.decide(isIn ? 'won' : 'lost');
    await this.input.during(this.reveal(turn, card));
    this.gamestep += 1;
    return isIn;
  }
  /** Cards may be tried as often as one likes; only the button decides. */
  private async pick(): Promise<number> {
    while (true) {
      const { name } = await this.tapped(...CARDS, 'selectbtn');
      if (name === 'selectbtn') break;
      const isAgain = this.find('selectbtn').active && this.selectindex === Number(name);
      this.selectindex = Number(name);
      this.updateCard(this.selectindex);
      this.peopleFace(LOOKS[outcomeOf(this.gamestep, this.selectindex)]);
      this.find('selectbtn').active = true;
      if (isAgain) void this.clip('selectbtn', 'jump');
      if (!this.gamestep && this.selectindex === 1) this.guide('selectbtn');
    }
    this.hideGuide();
    this.find('selectbtn').active = false;
    this.updateCard(null);
    return this.selectindex;
  }
  private updateCard(k: number | null): void {
    for (const [i, path] of CARDS.entries()) {
      const card = this.find(path);
      card.scale = i === k ? 1.1 : 1;
      card.at('glow').active = i === k;
    }
  }

  private async reveal(turn: number, k: number): Promise<void> {
    const card = this.find(CARDS[k] ?? CARDS[0]);
    write(card.at('front/lbl'), cardlabelData[turn]?.[k] ?? '');
    await this.perform([
      { who: card, to: { scaleX: 0 }, seconds: 0.25 },
      { who: card.at('back'), shown: false },
      { who: card.at('front'), shown: true },
      { who: card, to: { scaleX: 1 }, seconds: 0.25, wait: 1.2 },
    ]);
    await this.perform({ who: 'cards', clip: 'popOut' });
    card.at('back').active = true;
    card.at('front').active = false;
    const outcome = outcomeOf(turn, k);
    this.peopleFace(LOOKS[outcome]);
    if (outcome === TERRIBLE) this.sound('lv511_6_hiss');
    this.stir(outcome === GOOD ? 'right' : 'wrong', 'people');
    await this.perform(staging[turn]?.[k] ?? []);
    await this.say('people', selectdata[turn]?.[k]);
    // A tutu may have felled her.
    await this.perform({ who: 'people', to: { angle: 0, x: -96, y: -196 }, seconds: 0.2 });
  }

  private async fails(): Promise<void> {
    this.peopleFace('furious');
    await this.perform([
      { who: 'anger', clip: 'popIn', meanwhile: true },
      { who: 'fire', clip: 'popIn', sound: 'lv511_10_fire' },
      { who: 'queue/dog', shown: false },
      { who: 'next', shown: true, from: { x: 300 }, meanwhile: true },
      { who: 'people', says: lines.out },
    ]);
    this.lose();
  }

  /** The file is gone, and where it lay there is something white and soft. */
  private async hires(): Promise<void> {
    AudioManager.stopMusic();
    await this.blackout();
    for (const gone of ['table', 'by', 'arms']) this.find(gone).active = false;
    showOnly(this.find('scenes'), '0');
    this.peopleFace('pleased');
    await this.perform([
      { who: 'manhand', shown: true, from: { x: 300 }, seconds: 0.8 },
      { who: 'stroking', clip: 'strokes', meanwhile: true },
      { who: 'father', mood: 'love', meanwhile: true },
    ]);
    const words = this.say('father', lines.belly);
    // Shut while he still speaks: his last word is about that.
    await this.perform([
      { wait: 1.1 },
      { who: 'father', mood: 'shocked', meanwhile: true },
      { who: 'trap', clip: 'popIn', sound: 'lv511_6_cat' },
      { who: 'plaster', shown: true },
    ]);
    await words;
    await this.finale({ on: 'poster', cast: 'all' });
    this.win();
  }
}
