import type { MoodName } from 'art/figure';
import { register } from 'engine';
import { Draggable, hasMoved } from 'kits/drag/Draggable';
import type { Finds } from 'kits/find/FindLevel';
import { SceneStory } from 'kits/find/SceneStory';
import type { Reaction } from 'kits/story/cues';
import { showOnly } from 'kits/story/looks';
import { AFTER, answers, signs } from './answers';
import { answer } from './entry';
import { BEHIND, HAUNTED, lines } from './lines';

/** 阿飘 and 僵僵, at each of the ten. */
const FEAR: readonly (readonly [ghost: MoodName, zombie: MoodName])[] = [
  ['shocked', 'puzzled'],
  ['scared', 'shocked'],
  ['crying', 'sad'],
  ['shocked', 'angry'],
  ['dizzy', 'scared'],
  ['puzzled', 'shocked'],
  ['scared', 'dizzy'],
  ['shocked', 'weepy'],
  ['weepy', 'sleepy'],
  ['fainted', 'crying'],
];
const WHO = { ghost: 'rolo1', zombie: 'rolo2' } as const;

/** Both start, and one of them finds words for it. */
const frightens = (i: number): Reaction => {
  const [ghost, zombie] = FEAR[i] ?? ['scared', 'scared'];
  const line = lines[i];
  return [
    { who: 'rolo1', mood: ghost, clip: 'jump', meanwhile: true },
    { who: 'rolo2', mood: zombie, clip: 'tremble', meanwhile: true },
    ...(AFTER[i + 1] ?? []),
    { who: WHO[line?.by === 'zombie' ? 'zombie' : 'ghost'], says: line },
  ];
};

/** A house that is haunted by people. */
export class lv511_14_LevelCtrl extends SceneStory {
  override isSad = true;
  override findSound = 'findword_success';
  override finds: Finds = Object.fromEntries(FEAR.map((_, i) => [i + 1, frightens(i)]));
  override closeUps = { 5: 'findpage' };
  override asides = answers;
  override wrongTries = { rag: [{ who: 'rag', clip: 'jelly', sound: 'lv511_14_dust' }] };

  override async play() {
    this.tellPanel('ADDHINTLIST', answer.split(/\n(?=【)/));
    this.beckon({ ...signs, box: [() => this.find('news_5').active || this.clip('box', 'wobble')] }, 3);
    void this.say('rolo2', lines[HAUNTED]);
    void this.unpack();
    await this.search('hall');
    await this.leave();
    void this.tearBills();
    void this.RubPainting();
    await this.search('bedroom', { decides: true });
    this.find('icons_1').active = false;
    await this.perform({ who: 'rolo1', mood: 'scared', says: lines[BEHIND] });
    await this.wait(1.5);
    await this.poster('end', { who: 'shadow', clip: 'fadeIn', sound: 'lv511_14_emcx' });
    this.win();
  }

  private async unpack() {
    await this.tapped('box');
    await this.perform([
      { who: 'news_5', clip: 'popIn', sound: 'lv511_14_bz' },
      { who: 'bag_5', shown: true },
    ]);
  }
  /** A house like this has a secret switch. */
  private async leave() {
    this.find('icons_0').active = false;
    // Nothing else is left to do here, and nothing else tells of it.
    this.guide('grip', { until: 'told' });
    await this.tapped('kaiguan');
    this.hideGuide();
    await this.input.during(this.changesceneanim());
    this.tellPanel('UPDATEHINT');
  }
  /** They roll upstairs, as neither lets go of the other. */
  private async changesceneanim() {
    const both = (shown: boolean): Reaction => Object.values(WHO).map((who) => ({ who, shown }));
    await this.perform([
      ...both(false),
      { who: 'changescene', shown: true, to: { angle: 360, scale: 3 }, seconds: 1.25, sound: 'lv511_14_zc' },
      () => showOnly(this.find('scenes'), 'bedroom'),
      { who: 'changescene', to: { angle: 0, scale: 1 }, seconds: 1.25 },
      { who: 'changescene', shown: false },
      ...both(true),
      { sound: 'lv511_14_cj' },
    ]);
  }

  /** They look like spells, and are older than that. */
  private async tearBills() {
    const bills = [...this.find('ft').children];
    while (bills.length) {
      // The one that was tapped; between them it is the uppermost.
      const tapped = await this.tapped(...bills, 'ft');
      const [bill] = bills.splice(Math.max(0, bills.indexOf(tapped)), 1);
      if (bill) void this.perform({ who: bill, to: { y: bill.y + 50, opacity: 0, angle: 20 }, seconds: 0.5, sound: 'lv511_14_ft' });
    }
    await this.bares('window_7', 'ft', this.wait(0.5));
    this.find('ft').active = false;
  }
  private async RubPainting() {
    this.onStray('rag', () => this.refuse('rag'));
    this.needs('painting', 'rag');
    // Whoever rubs it with a finger, or pulls it to the rag, means the same.
    const rag = this.find('rag');
    this.onTap('painting', (touch) => {
      if (!hasMoved(touch) || !rag.active || rag.the(Draggable).isLifted) return;
      rag.active = false;
      rag.bubble('dropped', this.find('painting'));
    });
    // Whoever rubs to and fro has wiped it, wherever the finger is lifted in the end.
    await this.dropped('rag', 'painting', { isEager: true });
    await this.bares('photo_6', 'painting', this.perform({ who: 'mask', clip: 'wiped', sound: 'lv511_14_ca' }));
  }
  /** Whoever taps it while it still comes into view has found it as soon as all of it is there. */
  private async bares(clue: string, place: string, goes: Promise<unknown>) {
    const isSeen = await this.touchedDuring(goes, place);
    this.find(clue).active = true;
    // Only then its ring can be drawn.
    await this.wait(0.05);
    if (isSeen) this.discover(clue);
  }
}
register({ lv511_14_LevelCtrl });
