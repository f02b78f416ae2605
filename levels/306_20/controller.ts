import { Figure } from 'art/components';
import { type Node, register, type Touch } from 'engine';
import type { Finds } from 'kits/find/FindLevel';
import { IN_SIGHT, PAGE } from 'kits/find/FindRow';
import { LevelCtrl_PanoramaFind } from 'kits/find/PanoramaFind';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';

type Way = Pick<Cue, 'strikes' | 'does'>;

/** Somebody notices what has gone, and goes on as a model, a little less sure of it. */
const misses = (who: string, way: Way, then: Cue['mood']): Reaction => [
  { who, mood: 'shocked', ...way, sound: 'lv306_20_gasp' },
  { who, ...(then && { mood: then }) },
];
const leaves = (spot: string, ...reaction: Reaction): Reaction => [{ who: `${spot}/trace`, shown: false }, ...reaction];

const KEEPER = ['puzzled', 'shocked', 'happy', 'love', 'laughing', 'smug', 'shocked', 'laughing', 'love', 'happy', 'laughing'] as const;
const MODELS = ['bearskin', 'tailcoat', 'nightshirt', 'gown', 'robe', 'nightgown'];

/** Canvas units after which a finger on the row has pulled it. */
const PULL = 80;

const posed = (who: string): readonly Cue[] =>
  (['showLeg', 'think', 'tipHat'] as const).map((strikes) => ({ who, strikes, sound: 'lv306_20_camera' }));

/** Ten animals on a catwalk, and all of them are worn. */
export class LevelCtrl_306_20 extends LevelCtrl_PanoramaFind {
  override music = 'lv306_20_bgm';
  override finds: Finds = {
    1: [{ who: 'snore', shown: false }, { who: 'male', look: '2' }, ...misses('tailcoat', { does: 'shiver' }, 'smug')],
    2: [{ who: 'female', look: '2' }, ...misses('robe', { strikes: 'cuddle' }, 'smug')],
    3: leaves('tie_3', ...misses('tailcoat', { strikes: 'plead' }, 'shy')),
    4: leaves('bag_4', { who: 'strap', shown: true }, ...misses('robe', { strikes: 'point' }, 'angry')),
    5: leaves('quiff_5', ...misses('tailcoat', { strikes: 'hide' }, 'crying')),
    6: leaves('collar_6', ...misses('robe', { strikes: 'cuddle' }, 'scared')),
    7: leaves('bow_7', ...misses('nightshirt', { strikes: 'plead' }, 'weepy')),
    8: leaves('hat_8', ...misses('nightgown', { strikes: 'shrug' }, 'furious')),
    9: leaves('slippers_9', ...misses('nightshirt', { does: 'shiver' }, 'scared')),
    10: leaves('pattern_10', ...misses('nightgown', { strikes: 'hide' }, 'shy')),
  };
  override asides: Answers = {
    ...Object.fromEntries(MODELS.map((name) => [name, posed(name)])),
    motto: [
      { who: 'motto', look: 'back', how: 'jelly' },
      { who: 'motto', look: 'front', how: 'jelly' },
    ],
    keeper: [{ who: 'keeper', strikes: 'salute', sound: 'lv306_20_whistle' }],
  };

  override async play() {
    this.sound('lv306_20_snore');
    this.node.on('found', this.watch, this);
    this.find('findbar').on('touchEnd', this.leaf, this);
    void this.dress('male', 'btn_1');
    void this.dress('female', 'btn_2');
    await this.search();
    await this.poster('end', { sound: 'lv306_20_applause' });
    this.win();
  }
  private watch(): void {
    this.find('keeper').the(Figure).mood = KEEPER[this.num] ?? 'laughing';
  }

  /** When both animals of the second look have gone, there is another one to put on. */
  private async dress(model: string, button: string): Promise<void> {
    await this.allFound(`${model}/2`);
    await this.settled();
    void this.clip(button, 'popIn');
    await this.tapped(button);
    await this.perform([
      { who: button, shown: false, sound: 'lv306_20_camera' },
      { who: model, look: '3', how: 'jelly' },
    ]);
  }

  /** Whoever pulls the row along sees its other half. */
  private leaf({ startPoint, point }: Touch): void {
    const way = point.x - startPoint.x;
    if (Math.abs(way) > PULL) void this.turn(way < 0 ? -PAGE : 0);
  }
  private async turn(x: number): Promise<void> {
    if (this.find('row').x !== x) await this.input.during(this.perform({ who: 'row', to: { x }, ease: 'sineInOut' }));
  }
  /** The row turns to where there is room: before the sixth one sets out, and the fifth has arrived by then. */
  protected override async bring(id: number, node: Node): Promise<void> {
    const found = this.num;
    await this.turn(found > IN_SIGHT ? -PAGE : 0);
    const flight = super.bring(id, node);
    await (found === IN_SIGHT ? this.input.during(flight) : flight);
  }
}
register({ '306_20_LvCtrl': LevelCtrl_306_20 });
