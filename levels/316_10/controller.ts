import { CaptionButton } from 'art/components/ui/CaptionButton';
import { register } from 'engine';
import { FindLevel, type Finds } from 'kits/find/FindLevel';
import { SOFTLY } from 'kits/story/Speech';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';
import { DRILL, type Father, SQUAD } from './squad';

const WORDS = Object.values(lines);

/** Whoever is found is ashamed, and does as the others do. */
const corrected = ({ name, odd: { id, at } }: Father) => [
  { who: `odd_${id}`, shown: false },
  { who: `back_${id}`, shown: false },
  { who: name, look: `${at}`, clip: 'jump' },
  { who: name, mood: 'shy' },
];
/** Whoever has done nothing wrong takes it as an inspection. One hand is enough for the bear. */
const salutes = ({ name }: Father) => ({ who: name, hold: { L: 'teddy-bear' }, strikes: 'salute', sound: 'lv316_step' }) as const;

/** Six commands for eight fathers. At each somebody has his own way, and he is to be found. */
export class LevelCtrl_316_10 extends FindLevel {
  override manner = SOFTLY;
  override finds = {
    ...Object.fromEntries(SQUAD.map((father) => [father.odd.id, corrected(father)])),
    1: [{ who: 'baby', mood: 'happy', clip: 'jelly', sound: 'lv316_10_snore' }],
    2: { who: 'bush', seems: 'walking', to: { x: 26 }, sound: 'lv316_10_rustle' },
  } as Finds;
  override asides = {
    ...Object.fromEntries(SQUAD.map((father) => [father.name, [[salutes(father), () => this.drill(father, this.current)]]])),
    sergeant: [{ who: 'sergeant', mood: 'furious', clip: 'drop', sound: 'lv316_10_whistle' }],
    slide: [{ who: 'slide', clip: 'shake' }],
    mothers: [{ who: 'mothers', clip: 'shake', sound: 'lv316_10_giggle' }],
    pit: [
      [
        { who: 'dug', to: { y: 60 }, sound: 'lv316_10_dog' },
        { who: 'dug', to: { y: 2 }, wait: 0.3 },
      ],
    ],
  } as Answers;

  private current = 0;
  /** How many commands there were; the first one comes by itself. */
  private orders = 0;

  override async play() {
    for (const k of DRILL.keys()) {
      this.onTap(`order${k}`, () => this.command(k));
      this.onGiven(`order${k}`, () => this.command(k));
    }
    this.node.on('found', (id: number) => this.tick(id), this);
    void this.command(0);
    this.guide('charmer');
    void this.pointOn();
    this.giveSigns();
    await this.allFound();
    this.decide('won');
    await this.settled();
    await this.perform([
      ...SQUAD.map(({ name }) => ({ who: name, look: '0', meanwhile: true })),
      { who: 'sergeant', mood: 'shocked', sound: 'lv316_10_drip' },
      { wait: 0.9 },
    ]);
    await this.poster('alarm', { sound: 'lv316_10_whistle' });
    this.win();
  }

  /** When all obey the first command, a hand shows that there are more, until one is given. */
  private async pointOn(): Promise<void> {
    await this.allFound('recruit1');
    await this.wait(1);
    if (this.orders === 1) this.guide('order1', { until: 'told' });
  }
  /** His dummy pops out at every word. What all obey needs no command any more. */
  private async command(k: number): Promise<void> {
    if (this.isDone(k)) return this.perform({ who: `order${k}`, clip: 'shake' });
    this.orders += 1;
    this.hideGuide();
    this.sound('lv316_step');
    for (const [i, father] of SQUAD.entries()) void this.obey(father, k, 0.1 + i * 0.04);
    this.mark(k);
    await this.perform([
      { who: 'sergeant', wears: { extras: [] }, clip: 'jump', says: WORDS[k] },
      { who: 'sergeant', wears: { extras: ['dummy'] } },
    ]);
  }
  private isDone(k: number): boolean {
    return SQUAD.every(({ odd }) => odd.at !== k || this.hasFound(odd.id));
  }
  private isOdd({ odd }: Father, k: number): boolean {
    return odd.at === k && !this.hasFound(odd.id);
  }
  private async obey(father: Father, k: number, wait: number): Promise<void> {
    for (const part of ['odd', 'back']) this.find(`${part}_${father.odd.id}`).active = this.isOdd(father, k);
    await this.wait(wait);
    // By now he may have been found.
    await this.drill(father, k);
  }
  private drill(father: Father, k: number): Promise<void> {
    return this.perform({ who: father.name, look: this.isOdd(father, k) ? 'odd' : `${k}` });
  }

  private tick(id: number): void {
    this.mark();
    if (SQUAD.some(({ odd }) => odd.id === id && this.isDone(odd.at))) this.sound('lv316_findS_2');
  }
  /** The command that is given now is yellow, and one that all obey has its tick. */
  private mark(now = this.current): void {
    this.current = now;
    DRILL.forEach((_, k) => {
      const button = this.find(`order${k}`).the(CaptionButton);
      const isDone = this.isDone(k);
      Object.assign(button, { tone: isDone ? 'green' : k === now ? 'yellow' : 'blue', ...(isDone && { icon: 'tick' }) });
    });
  }
}
register({ '316_10_LevelCtrl': LevelCtrl_316_10 });
