import { link } from 'engine';
import { LevelCtrl_PropReaction, type Use } from 'kits/drag/PropReaction';
import type { Reaction } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';
import { showOnly } from 'kits/story/looks';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';
import { allMourn } from './mourners';
import { composed, uses, weeps } from './uses';

const FLOWERS = { costume: 'seaside', wears: { outfit: 'seaside', extras: ['swimRing'], dyes: {} } } as const;
/** Where the head penguin lets somebody pass. */
const ASIDE = -180;

/** What the guests, and the deceased, do at a tap or with what isn't theirs. */
const stirs = {
  /** It might hatch. */
  chief: [{ who: 'chief', clip: 'jelly' }],
  hole: (['claps', 'startled'] as const).map((look) => [
    { who: 'seal', look, clip: 'jelly', wait: 1 },
    { who: 'seal', look: 'sits' },
  ]),
  boby: [{ who: 'boby', clip: 'shake', sound: 'lv306_doorCloseLock' }],
} satisfies Answers;

/** A fridge is buried at the South Pole. The chief mourner has been eating from it for twenty years. */
export class lv516_63_LevelCtrl extends LevelCtrl_PropReaction {
  override goal = 8;
  /** Who laughs here is thrown out. */
  override isSad = true;
  override uses: Readonly<Record<string, Use>> = {
    ...uses,
    jar: {
      does: [
        { who: 'wang', mood: 'shocked', pose: 'plead', meanwhile: true },
        { who: 'father', mood: 'dizzy', meanwhile: true },
        { who: 'jar', clip: 'rises', sound: 'lv516_63_smell' },
        { who: 'badsmell', clip: 'drifts', meanwhile: true },
        { who: 'chief', look: 'startled', meanwhile: true },
        ...allMourn({ clip: 'topples' }),
        { who: 'chief', look: 'sits', meanwhile: true },
        ...weeps(lines.jar, { pose: 'block' }, { mood: 'shocked', pose: 'hide' }),
      ],
    },
    /** The message stays until it has been tapped away, and nobody has read it while it still comes. */
    phone: { is: 'helps', does: [() => this.input.during(this.showMessage())] },
    popup: {
      after: 'phone',
      does: [
        { who: 'popup', shown: false },
        { who: 'dialogs', shown: true },
        ...weeps(lines.phone, { mood: 'shocked', pose: 'plead' }, { mood: 'smug', pose: 'stand' }),
      ],
    },
  };
  override rest = composed;
  /** The invitation is there to be read, not to be taken. */
  override asides: Answers = { gudiehint1: [{ who: 'gudiehint1', clip: 'jelly' }] };
  override refusing = ['father', 'chief', 'boby', 'hole'];
  override wrongTries = {
    father: [{ who: 'father', mood: 'puzzled', strikes: 'think' } as const],
    ...stirs,
  };
  end = link();

  override async play() {
    await this.chooseOutfit();
    if (this.isfail) return this.gameEnd(lines.flowers);
    // Not before: from the cabin nobody reaches them.
    for (const [who, [answer]] of Object.entries<Answers[string]>(stirs)) this.onTap(who, () => this.reply(answer ?? []));
    // Else what makes her laugh would be all that is left to be seen.
    this.beckon({ spade: { who: 'bag', clip: 'shake' } });
    void this.lookanim();
    await this.usedUp();
    if (this.isfail) return this.gameEnd(lines.out);
    await this.moveIn();
    this.win();
  }

  private async chooseOutfit() {
    void this.say('guest', lines.which, { stays: true });
    const { name } = await this.tapped('BtnNode/0', 'BtnNode/1');
    const open = this.input.close();
    this.isfail = name === '1';
    const costume = this.isfail ? 'seaside' : 'groom';
    await this.hush();
    await this.perform([
      { who: 'BtnNode', shown: false },
      {
        who: 'guest',
        costume,
        wears: this.isfail ? { extras: ['swimRing'] } : { dyes: { shoes: 'orange' } },
        mood: 'smug',
        pose: 'hips',
        clip: 'jelly',
      },
      ...(this.isfail
        ? [{ who: 'wang', ...FLOWERS, mood: 'happy' } as const, { who: 'outcast', ...FLOWERS }]
        : [{ who: 'guest', says: lines.dressed }]),
    ]);
    await this.blackout();
    this.find('startScene').active = false;
    open();
  }
  /** The last will comes sliding by. Whoever has begun meanwhile hears no boasting. */
  private async lookanim(): Promise<void> {
    const { x } = this.find('chief');
    const will: Reaction = [
      { who: 'wang', mood: 'shocked', meanwhile: true },
      ...allMourn({ clip: 'bows' }, 0.01),
      { who: 'lightning', shown: true, sound: '300_ef_lightning' },
      // Behind the messenger he would be a body with a radio for a head.
      { who: 'chief', to: { x: ASIDE }, seconds: 0.3, meanwhile: true },
      { who: 'recordNode', to: { x: 0 }, sound: 'lv516_63_slide' },
      () => this.readWill(),
      { who: 'recordNode', to: { x: 800 }, sound: 'lv516_63_slide', meanwhile: true },
      { who: 'chief', to: { x }, seconds: 0.3, meanwhile: true },
      { who: 'lightning', shown: false },
    ];
    await this.perform(will);
    if (this.used.size) return;
    // Not before: the hand would lie on the will.
    this.guide('onion', { to: 'wang' });
    await this.perform([
      { who: 'chief', look: 'weeps' },
      { who: 'wang', mood: 'smug', pose: 'hips', says: lines.eight },
      { who: 'chief', look: 'sits' },
    ]);
    if (!this.used.size) await this.perform({ who: 'wang', mood: 'sad', pose: 'stand' });
  }
  /** The messenger lies before her: as soon as she has something to cry about he makes room, and he interrupts nobody. */
  private async readWill(): Promise<void> {
    let isRead = false;
    if (this.used.size) return;
    void this.say('radio', lines.will).then(() => {
      isRead = true;
    });
    while (!isRead && !this.used.size) await this.wait(0.1);
  }
  /** Whatever is said meanwhile, it isn't the phone that says it. */
  private showMessage(): Promise<void> {
    return this.perform([
      { who: 'dialogs', shown: false },
      { who: 'phone', shown: false, sound: 'lv516_63_buzz' },
      { who: 'popup', shown: true, wait: 0.5 },
    ]);
  }
  protected override use(name: string): Promise<void> {
    // It may have come while the first thing was on its way.
    this.hideGuide();
    return super.use(name);
  }
  /** One more tear for the tray. */
  protected override counted(count: number): Reaction {
    const who = `cube${count}`;
    const { x, y } = this.find('wang');
    return [{ who, shown: true, from: { x: x - this.find(who).x, y: y + 330 - this.find(who).y }, seconds: 0.6, sound: 'lv516_63_plink' }];
  }

  private async moveIn() {
    await this.perform([
      ...composed,
      { who: 'wang', mood: 'shocked', meanwhile: true },
      ...Array.from({ length: 8 }, (_, i) => ({ who: `cube${i + 1}`, to: { x: -190, y: 40, opacity: 0 }, seconds: 0.6, meanwhile: true })),
      { wait: 0.5 },
      { who: 'boby', look: 'drinks', how: 'jelly', sound: 'lv516_63_drink' },
      { wait: 1.2 },
      { who: 'boby', look: 'open', how: 'jelly', sound: 'lv516_63_burp' },
      ...allMourn({ look: 'startled' }, 0),
      { who: 'wang', mood: 'happy', pose: 'point', facing: 'left', says: lines.warm },
    ]);
    await this.blackout();
    this.end.active = true;
    showOnly(this.end, '0');
    await this.finale({ on: '0/poster', cast: 'all' });
  }
  private async gameEnd(line: Line) {
    this.decide('lost');
    await this.perform({ who: 'chief', look: 'startled', says: line });
    this.end.active = true;
    showOnly(this.end, '1');
    this.sound('lv516_63_fall');
    await this.wait(2);
    this.lose();
  }
}
