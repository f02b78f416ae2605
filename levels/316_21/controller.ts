import { type Node, type Point, register, type Touch } from 'engine';
import { isInside } from 'kits/drag/hits';
import type { Cue, Reaction } from 'kits/story/cues';
import { SOFTLY } from 'kits/story/Speech';
import { StoryLevel } from 'kits/story/StoryLevel';
import { asides } from './asides';
import { lines } from './lines';
import { QUESTIONS } from './questions';

/** Where his hands are: she can be seen between them, or not, or they are down. */
const HANDS = { peek: { x: 326, y: -96, angle: 8 }, shut: { x: 150, y: 40, angle: 0 }, down: { x: 330, y: -1060, angle: 0 } } as const;
/** Canvas units that her clothes have to be pulled, and what a finger's way is on them. */
const [FAR, SHARE] = [50, 2 / 3];

/** 阿飘 has nothing to wear, and 阿强 no wish to look. */
export class LevelCtrl_316_21 extends StoryLevel {
  override manner = SOFTLY;
  override asides = asides;
  override async play() {
    // She can be led to a picture by her clothes, too.
    this.find('role').on('touchCancel', (touch: Touch) => touch.state === 'lifted' && this.leads(touch.point), this);
    const dress = await this.ask(0);
    await this.ask(1);
    await this.perform({ who: 'muban', shown: true, from: { y: 300 }, seconds: 0.5 });
    const coat = await this.ask(2, (answer) => answer === dress);
    if (coat !== dress) return this.slap([['ghost', lines.mismatch]]);
    void this.perform([
      { who: 'muban', to: { y: 720 }, seconds: 0.5 },
      { who: 'muban', shown: false },
    ]);
    if ((await this.ask(3, (answer) => answer === 1)) === 0) return this.slap(QUESTIONS[3]?.answers[0]);
    // Nobody has paid her a compliment for three hundred years.
    void this.perform({ who: 'ghost', mood: 'shy' });
    if ((await this.ask(4, (answer) => answer === 0)) === 1) return this.slap(QUESTIONS[4]?.answers[1]);
    await this.leave();
  }

  /** Tells which answer was chosen. What it is about is worn, and unless it loses she has her say. */
  private async ask(no: number, isRight: (answer: number) => boolean = () => true): Promise<number> {
    const { asks = [], labels = [], wears, answers } = QUESTIONS[no] ?? {};
    if (no < 2) void this.perform(this.hands('peek', 0.4));
    const pictures = ['left', 'right'].map((side) => this.find(`${side}${no}`));
    void this.perform(pictures.map((who) => ({ who, from: { y: 20 }, meanwhile: true })));
    for (const one of pictures) one.active = true;
    // One can choose while she goes on talking.
    void this.talk(asks);
    const answer = await this.chosen(labels, pictures);
    if (!isRight(answer)) this.decide('lost');
    // She has her answer, and asks no further.
    void this.hush();
    for (const one of pictures) one.active = false;
    if (wears) await this.wear(`female/${wears.part}`, wears.names[answer] ?? '', no < 2);
    if (isRight(answer)) await this.talk(answers?.[answer] ?? []);
    return answer;
  }
  /** The pictures are answers too. */
  private async chosen(labels: readonly string[], pictures: readonly Node[]): Promise<number> {
    const shown = this.tapped(...pictures).then((one) => pictures.indexOf(one));
    const answer = await Promise.race([this.choose('btn', labels), shown]);
    this.find('btn').active = false;
    return answer;
  }
  private leads(to: Point): void {
    const picture = this.find('table').children.find((one) => one.active && isInside(one, to));
    if (picture) this.countsAsTap(picture);
  }
  /** It slides up on her, and he looks only when that is over. */
  private async wear(part: string, name: string, isHidden: boolean): Promise<void> {
    if (isHidden) await this.perform(this.hands('shut', 0.25));
    for (const one of this.find(part).children) one.active = one.name === name;
    await this.perform({ who: `${part}/${name}`, from: { y: -50 }, seconds: 0.5, sound: 'lv316_21_cloth' });
    await this.perform([{ who: 'ghost', mood: 'happy', meanwhile: true }, ...(isHidden ? this.hands('down', 0.4) : [])]);
  }
  private hands(where: keyof typeof HANDS, seconds: number): Reaction {
    const { x, y, angle } = HANDS[where];
    const hand = (who: string, side: number): Cue => ({
      who,
      to: { x: x * side, y, angle: angle * side },
      seconds,
      ease: 'backOut',
      meanwhile: true,
    });
    return [hand('leftHand', -1), hand('rightHand', 1), { wait: seconds }];
  }

  /** With a powder puff. */
  private async slap(words: (typeof QUESTIONS)[number]['answers'][number] = []): Promise<void> {
    this.decide('lost');
    await this.perform({ who: 'ghost', mood: 'angry', clip: 'shake' });
    await this.talk(words);
    await this.perform([
      ...this.hands('peek', 0.2),
      { who: 'slap', shown: true, to: { x: 0, y: 60, scale: 3.4, angle: 30 }, seconds: 0.35, ease: 'quadIn', sound: 'lv316_21_puff' },
      { who: 'powder', clip: 'popIn', sound: 'lv316_slap' },
      { who: 'slap', shown: false },
      { who: 'leftHand', look: 'white' },
      { who: 'rightHand', look: 'white' },
      { who: 'ghost', mood: 'scared', clip: 'shake' },
      { who: 'powder', clip: 'fadeOut', sound: 'lv316_21_sneeze' },
      { wait: 0.5 },
    ]);
    this.lose();
  }

  /** Ghosts go through doors, clothes don't. */
  private async leave(): Promise<void> {
    await this.perform([
      { who: 'leaf', clip: 'fadeIn' },
      { who: 'ghost', to: { opacity: 0, scale: 1.1 }, seconds: 0.6, sound: 'lv316_21_ghost' },
      { who: 'handle', shown: true },
      { who: 'female', to: { angle: -9 }, seconds: 0.4, ease: 'backOut', meanwhile: true },
      { who: 'peep', clip: 'popIn' },
    ]);
    this.showPull();
    await this.pulled();
    this.decide('won');
    for (const part of ['stockings', 'inner', 'outer'])
      for (const [i, one] of this.find(`female/${part}`).children.entries())
        Object.assign(this.find(`nobody/${part}`).children[i] ?? {}, { active: one.active });
    await this.poster('end', [{ sound: 'lv316_21_run' }, { who: 'escort', says: lines.end }]);
    this.win();
  }
  /** Nothing else is left to do, and so only a pull takes the hand away. */
  private readonly showPull = (): void => this.guide('female/inner', { to: 'heap', until: 'told' });
  /** Dress and coat hang on the finger, and then they come free. */
  private pulled(): Promise<void> {
    const grip = this.find('grip');
    grip.active = true;
    const clothes = ['inner', 'outer'].map((part) => this.find(`female/${part}`));
    const scale = this.find('female').scaleX;
    let way = 0;
    return new Promise((resolve) => {
      const pull = ({ delta }: Touch): void => {
        this.hideGuide();
        way += Math.hypot(delta.x, delta.y);
        for (const one of clothes) one.position = { x: one.x + (delta.x * SHARE) / scale, y: one.y + (delta.y * SHARE) / scale };
        if (way <= FAR) return;
        grip.off('touchMove', pull, this);
        grip.off('touchEnd', tooSoon, this);
        resolve();
      };
      // Whoever only taps them sees that they are caught, and how to get them off.
      const tooSoon = (): void => {
        void this.clip('female', 'shake');
        this.showPull();
      };
      grip.on('touchMove', pull, this);
      grip.on('touchEnd', tooSoon, this);
    });
  }
}
register({ '316_21_LevelCtrl': LevelCtrl_316_21 });
