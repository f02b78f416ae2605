import { Figure } from 'art/components';
import { clone, link, type Node } from 'engine';
import { type Answers, StoryLevel, type Who } from 'kits/story/StoryLevel';
import { BALLOONS, COMB, DRYER, disguised, HANGER, isHidden, KETCHUP, PILLOW, RAINCOAT, SHIRT, SPARE } from './disguise';
import { CLOGGED, HOME, KEY, leveldialogData, MIRROR, SHINES, START, WELCOME, WISHES } from './lines';

/** Where he stands when he has landed. */
const FLOOR = -196;
/** A few things have a line of their own. */
const SAYS: Readonly<Record<number, number>> = { [BALLOONS]: 3, [HANGER]: 5, [KETCHUP]: 7, [COMB]: 9 };
/** How he looks at each wish: before the third his face is too fresh. */
const FEELS = ['puzzled', 'bored', 'happy', 'cheeky', 'scared'] as const;
const DRAGGED = { hits: 'boxes', grows: 1, wobbleSeconds: [0.1, 0.1, 0.1], hitSound: 'lv616_right', missSound: 'lv616_err' } as const;

/** By night he saves the city. Before his own door he has to become the man again who comes home from the office. */
export class lv616_levelCtrl extends StoryLevel {
  override wrongTries: Answers = { door: [180, 0].map((angle) => ({ who: 'fu', to: { angle } })) };
  override asides: Answers = {
    hetong: [{ who: 'hetong', clip: 'shake' }],
    photo: [{ who: 'photo', clip: 'jelly' }],
    trunk: [{ who: 'trunk', clip: 'jelly' }],
    door: [{ who: 'fu', clip: 'shake' }],
  };
  override timeUp = [{ who: 'hetong/hero', mood: 'scared' as const, pose: 'hide' as const }];
  chooseItem = link();
  /** His own door. */
  men = link();
  /** What he was given, by number. */
  private readonly chosen: number[] = [];
  /** Seconds that his last line took: what says nothing takes as long. */
  private keeptime = 0;
  /** Settles when the pot has been lifted. */
  private taken: Promise<void> | null = null;

  override async play(): Promise<void> {
    // She must not hear him, as long as he looks like that.
    const fears = this.onTap(this.men, () => this.reply({ who: 'hetong/hero', feels: 'scared', wait: 0.8 }));
    // What is dragged while he still speaks goes there as soon as he has finished.
    const mirrored = this.dropped('jingzi', 'hetong', { ...DRAGGED, refusedBy: [this.men] });
    await this.showDialog(START);
    this.guide('jingzi', { to: 'hetong' });
    // The key shows below the pot, and his mask invites a pull, but first he has to look at himself.
    const early = ['huapeng', 'hetong', 'trunk'].map((at) => this.onTap(at, () => this.reply({ who: 'jingzi', clip: 'jump' })));
    await mirrored;
    for (const stop of early) stop();
    await this.perform([
      () => this.stir('right', 'mirrored'),
      // It stands beside him while he speaks of whom he sees in it.
      { who: 'mirrored', clip: 'popIn', meanwhile: true },
      { who: 'hetong/hero', mood: 'shocked', clip: 'jump' },
    ]);
    await this.showDialog(MIRROR);
    void this.perform({ who: 'mirrored', clip: 'popOut' });
    for (const [k, wish] of WISHES.entries()) await this.stepChange(k, wish);
    fears();
    void this.perform({ who: 'hetong/hero', mood: 'smug' });
    // Whoever hears of the pot may lift it at once, and take the key.
    const said = this.say('hetong/hero', leveldialogData[KEY]);
    await this.lifted();
    this.needs(this.men, 'yaoshi');
    // Whoever gives it to him, or drops it before the door, means the door, too.
    await Promise.race([this.dropped('yaoshi', [this.men, 'hetong', 'doormat'], DRAGGED), this.tapped('yaoshi').then(() => this.unlock())]);
    await said;
    const late = this.wait(5);
    const isSafe = isHidden(new Set(this.chosen));
    this.decide(isSafe ? 'won' : 'lost');
    await this.open();
    await (isSafe ? this.comesHome() : this.isCaught(late));
  }

  private async showDialog(line: number, who: Who = 'hetong/hero'): Promise<void> {
    this.keeptime = 0.2 * (leveldialogData[line]?.text.length ?? 0);
    await this.input.during(this.say(who, leveldialogData[line]));
  }

  /** One wish, three things; all that he takes is seen on him. */
  private async stepChange(k: number, wish: number): Promise<void> {
    void this.perform({ who: 'hetong/hero', mood: FEELS[k] ?? 'happy' });
    await this.showDialog(wish);
    const set = this.chooseItem.at(`set${k + 1}`);
    set.active = true;
    // Whoever reaches for the key sees what he still needs.
    const early = this.onTap('huapeng', () => this.reply({ who: this.chooseItem, clip: 'jump' }));
    // Whoever pulls at him, or at his mask, hears again what is still wrong.
    const again = this.onTap('hetong', () =>
      this.reply([
        { who: this.chooseItem, clip: 'jump', meanwhile: true },
        { who: 'hetong/hero', says: leveldialogData[wish] },
      ]),
    );
    const chosen = this.tapped(...set.children);
    void chosen.then(() => {
      early();
      again();
      this.hush();
    });
    // A quick thumb chooses while they are still coming.
    const [item] = await Promise.all([chosen, this.perform({ who: this.chooseItem, to: { y: -275 }, ease: 'backOut' })]);
    await this.input.during(this.give(item, Number(item.name)));
    // Whoever knows where the key is need not wait to be told.
    if (k === WISHES.length - 1) this.taken = this.takenAway('huapeng', 'trunk');
    const line = this.answer(Number(item.name));
    if (line !== null) await this.showDialog(line);
    else if (Number(item.name) !== SPARE) await Promise.race([this.wait(this.keeptime), this.taken].filter(Boolean));
  }
  private answer(id: number): number | null {
    const lands = !this.chosen.includes(BALLOONS);
    if (id === RAINCOAT || id === SHIRT) return lands && !isHidden(new Set(this.chosen)) ? SHINES : null;
    return SAYS[id] ?? null;
  }
  private async give(item: Node, id: number): Promise<void> {
    const flying = this.find('showtarget').add(clone(item));
    flying.position = item.placeIn(this.node);
    this.chooseItem.y = -800;
    for (const set of this.chooseItem.children) if (set.name.startsWith('set')) set.active = false;
    const { x, y } = this.find('hetong');
    const isForHead = id >= DRYER && id <= PILLOW;
    await this.perform([
      { who: flying, to: { x, y: y + (isForHead ? 300 : 170) } },
      { who: flying, to: { angle: isForHead ? 40 : 0, opacity: 0 }, seconds: 0.2 },
    ]);
    flying.destroy();
    this.chosen.push(id);
    await this.disguise();
  }
  private async disguise(): Promise<void> {
    const { parts, up, ...acting } = disguised(this.chosen);
    const hero = this.find('hetong/hero');
    Object.assign(hero.the(Figure), acting);
    for (const part of [...hero.children, this.find('hetong/mop')]) if (part.name && !part.isMade) part.active = parts.includes(part.name);
    this.stir('right', hero);
    await this.perform([
      { who: 'smoke', clip: 'puffs', sound: 'lv616_right', meanwhile: true },
      { who: 'hetong', to: { y: FLOOR + up }, ease: 'backOut', clip: 'jelly' },
    ]);
  }

  /** Wherever the pot is put down, it has let go of the key. */
  private async lifted(): Promise<void> {
    this.guide('huapeng', { to: 'trunk' });
    const locked = this.onTap(this.men, () => this.reply({ who: 'huapeng', clip: 'jump' }));
    await this.taken;
    locked();
    this.hideGuide();
    await this.input.during(this.perform({ who: 'huapeng', to: { y: -376, opacity: 0 } }));
    this.find('huapeng').active = false;
  }

  /** All that he was given came by a tap, and so does the key. */
  private unlock(): Promise<void> {
    return this.input.during(
      this.perform([
        { who: 'yaoshi', to: { x: 298, y: 66 }, seconds: 0.4, sound: 'lv616_right' },
        { who: 'yaoshi', shown: false },
      ]),
    );
  }
  private async open(): Promise<void> {
    await this.perform([{ sound: 'lv616_16' }, { who: 'fu', clip: 'fadeOut', meanwhile: true }, { who: this.men, look: 'open' }]);
  }
  private async comesHome(): Promise<void> {
    for (const who of ['women', 'women/secret']) this.find(who).active = true;
    await this.showDialog(WELCOME, 'women/wife');
    await this.poster('end');
    this.tellPanel('UPDATEHINT');
    this.win();
  }
  private async isCaught(end: Promise<void>): Promise<void> {
    await this.showDialog(HOME);
    await this.showDialog(CLOGGED, this.men);
    void this.perform([
      { who: 'women/wife/ladle', shown: false },
      { who: 'women/wife/plunger', shown: true },
      { who: 'women', clip: 'fadeIn' },
      { who: 'hetong/hero', mood: 'weepy', pose: 'salute', move: null },
    ]);
    await end;
    await this.blackout();
    this.find('lost').active = true;
    // In whatever colour and hair he came.
    this.find('plumber').the(Figure).look = { ...this.find('hetong/hero').the(Figure).look, hold: {} };
    await this.wait(2.4);
    this.tellPanel('UPDATEHINT');
    this.lose();
  }
}
