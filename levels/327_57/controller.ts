import { Figure } from 'art/components';
import { type Node, register, tween } from 'engine';
import { StandsOut } from 'kits/drag/StandsOut';
import type { Reaction } from 'kits/story/cues';
import { SOFTLY } from 'kits/story/Speech';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { items } from './drawings';
import { lines } from './lines';
import { besides, cookIs, cookIsBack, type Item } from './tastes';

const PLATES = Array.from({ length: 8 }, (_, i) => `${i}`);
const shrugs = { who: 'wangMa', strikes: 'shrug' } as const;

/** A tiger on his first day of greens, and a cook with long ears who has every reason to season well. */
export class LevelCtrl_327_57 extends StoryLevel {
  override manner = SOFTLY;
  override wrongTries: Answers = {
    luShao: [
      [
        { who: 'luShao', mood: 'happy', strikes: 'cheer', meanwhile: true },
        { who: 'wangMa', clip: 'shake', mood: 'shocked' },
      ],
    ],
    // Neither of them eats here, and he would rather nobody saw his shoes.
    wangMa: [{ who: 'wangMa', mood: 'shy', strikes: 'hush' }],
    nana: [{ who: 'nana', mood: 'puzzled', strikes: 'shrug' }],
    // What has its flavour already can't hold another one.
    ...Object.fromEntries(
      PLATES.map((plate) => [plate, [[{ who: `table/${plate}`, clip: 'jelly', sound: '327_57_burp', meanwhile: true }, shrugs]]]),
    ),
    any: [shrugs],
  };
  /** Whoever sits under the table would rather not be found yet. */
  override asides = { below: [{ who: 'below', clip: 'shake' }] } as const;
  /** Whoever gets no greens thinks of something else. */
  override timeUp: Reaction = [
    { who: 'wangMa', mood: 'crying', pose: 'plead', meanwhile: true },
    { who: 'nana', mood: 'shocked', meanwhile: true },
    { who: 'luShao', mood: 'angry', clip: 'stand', sound: '327_57_hungry' },
  ];
  private readonly cplFoods = new Set<Node>();

  override play() {
    void this.say('nana', lines.opening);
    for (const item of Object.keys(items)) if (item !== 'iceCream' && item !== 'sugar') this.offer(item);
    void this.tapped('fridgeDoor').then(() => this.openFridge());
    void this.tapped('cabinetDoor').then(() => this.openTree());
    // Whoever asks what belongs on a plate also sees where there is more.
    this.find('stage').on('poked', () => this.useful().forEach((door) => door.get(StandsOut)?.flash()), this);
    // There is cake in it, too, but not on her diet.
    this.find('fridgeDoor').on('poked', () => this.reply({ who: 'nana', mood: 'angry', clip: 'shake' }), this);
    this.guide('lemon', { to: 'table/0' });
  }
  private get plates(): readonly Node[] {
    return this.find('table').children;
  }

  private offer(name: string): void {
    void this.dropped(name, this.plates, {
      refusedBy: ['luShao', 'wangMa', 'nana'].map((who) => this.find(who)),
      // Whoever shows the shoes to somebody behind the table doesn't serve them.
      hits: name === 'shoes' ? 'middle' : 'boxes',
      // They stand so close that a tall thing touches several.
      isNearest: true,
      // They are the last thing in sight when the rest is still behind the doors.
      glints: name !== 'shoes',
      accepts: (plate) => !this.cplFoods.has(plate),
      liftSound: '300_ef_release',
      missSound: '300_ef_error',
      wobble: [10, -10, 5, -5, 0],
    }).then((plate) => (name === 'shoes' ? this.fail() : this.completeItem(name as Item, plate)));
    // He would like it at once, but he gets it on greens.
    if (name !== 'shoes') this.onMiss(name, (on) => on?.name === 'luShao' && this.showFree());
  }
  private showFree(): void {
    for (const plate of this.plates) if (!this.cplFoods.has(plate)) void this.clip(plate, 'jelly');
  }
  private async openFridge() {
    await this.perform([
      { who: 'fridgeDoor', look: 'open', sound: '300_ef_open_cabinet' },
      { who: 'iceCream', clip: 'popIn' },
    ]);
    this.offer('iceCream');
  }
  private async openTree() {
    await this.perform({ who: 'cabinetDoor', clip: 'fadeOut', sound: '300_ef_open_cabinet' });
    this.offer('sugar');
  }

  private async completeItem(item: Item, plate: Node) {
    this.sound('300_ef_findS_2');
    this.cplFoods.add(plate);
    const isLast = this.cplFoods.size >= this.plates.length;
    if (isLast) this.decide('won');
    const dish = this.find('foods').at(item);
    for (const child of plate.children) child.active = false;
    dish.moveTo(plate);
    Object.assign(dish, { x: 0, y: 0, scale: 1 });
    void this.clip(dish, 'jelly');
    void this.perform([
      { who: 'luShao', look: item, sound: '327_57_bite', meanwhile: true },
      { who: 'wangMa', mood: cookIs[item], meanwhile: true },
      ...(besides[item] ?? []),
    ]);
    if (isLast) void this.gulp();
    const heard = await this.say('wangMa', lines[item]);
    if (isLast) await this.success();
    // With a shoe in his mouth he doesn't calm down.
    else if (heard !== 'replaced' && this.input.isOpen)
      await this.perform([{ who: 'luShao', look: 'calm' }, cookIsBack, { who: 'wangMa', mood: 'scared' }]);
  }
  /** All eight plates at once. */
  private async gulp() {
    await this.wait(1.6);
    this.sound('327_57_gulp');
    for (const [i, plate] of this.plates.entries()) {
      const dish = plate.children.at(-1);
      plate.at('empty').active = true;
      if (dish)
        tween(dish)
          .delay(i * 0.06)
          .to(0.4, { x: -plate.x, y: 240 - plate.y, scale: 0.1 }, 'quadIn')
          .set({ active: false });
    }
  }

  private async success() {
    await this.perform([
      // Somebody may need them soon.
      { who: 'shoes', clip: 'fadeOut', meanwhile: true },
      { who: 'luShao', look: 'calm' },
      cookIsBack,
      { who: 'luShao', mood: 'happy' },
      { who: 'nana', mood: 'angry', pose: 'hips', says: lines.allGone },
      { who: 'luShao', clip: 'stand', sound: '327_57_hungry' },
      { who: 'luShao', mood: 'love', says: lines.more },
      { who: 'guests', shown: true },
      { who: 'luShao', clip: 'kick', sound: '327_57_kick', meanwhile: true },
      { wait: 0.1 },
      { who: 'stage', to: { x: -80, y: 744, opacity: 0 } },
      // What is left? He looks at his cook, whatever anybody says.
      () => Object.assign(this.find('luShao').the(Figure), { heeds: false }),
      { who: 'luShao', mood: 'smug', pose: 'haunt', meanwhile: true },
      { who: 'wangMa', mood: 'crying', pose: 'plead', says: lines.glance },
    ]);
    await this.poster('end');
    this.win();
  }
  private async fail() {
    this.decide('lost');
    // Her first words would hide what he chews.
    void this.hush('nana');
    this.stir('wrong', 'luShao');
    await this.perform([
      // He meant to run with those.
      { who: 'wangMa', mood: 'crying', pose: 'plead', meanwhile: true },
      { who: 'luShao', look: 'chews', sound: '300_ef_error' },
      { who: 'luShao', clip: 'stand' },
      { who: 'luShao', says: lines.shoes },
    ]);
    this.lose();
  }
}
register({ LevelCtrl_327_57 });
