import { type Node, register } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import type { Reaction } from 'kits/story/cues';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { AudioManager, ListenerManager, ListenerType } from 'services';
import { hints, lines } from './lines';

const COLLEAGUES = ['polite', 'gossip', 'rusher'];
/** What goes where, by place. */
const STEPS: Readonly<Record<number, readonly (readonly [thing: string, to: string])[]>> = {
  1: [['wazi_2', 'item_3']],
  2: [
    ['tiepi_1', 'tiepi_2'],
    ['wood', 'window'],
    ['pea_seed', 'tudui'],
  ],
};
/** Through the open door. */
const runsOut = (who: string): Reaction => [
  { who, pose: 'run', to: { x: 196, y: -150, opacity: 128, scale: 0.8 }, seconds: 0.5, sound: 'lv316_step' },
  { who, shown: false },
];
const moults: Reaction = [
  { who: 'feather', shown: true, from: { y: 120 }, seconds: 0.5, sound: 'lv316_8_feather' },
  { who: 'feather', to: { y: -480, angle: 160 }, seconds: 0.9, ease: 'sineInOut' },
  { who: 'feather', shown: false, to: { y: -330, angle: 0 }, seconds: 0 },
];
const notes = (who: string): Reaction => [{ who, mood: 'smug', clip: 'nod' }];

/** The six from the office have followed her home: three are lured out of the flat, and three are shut out of the bedroom. */
export class LevelCtrl_316_8 extends StoryLevel {
  /** The place in which she is; 0 as long as nobody has said anything. */
  private place = 0;
  private hasBait = false;

  override wrongTries: Answers = {
    item_1: [moults],
    wazi: [
      { who: 'gossip', mood: 'love', strikes: 'receive' },
      { who: 'polite', mood: 'shy' },
    ],
    any: [notes('sangshi_5'), notes('sangshi_6')],
  };

  override async play() {
    this.onTap('hint', () => this.helps());
    await this.flat();
    await this.blackout();
    await this.bedroom();
    await this.poster('end', { sound: 'lv316_8_ping' });
    this.win();
  }

  private async flat(): Promise<void> {
    this.place = 1;
    const crowed = this.dropped('item_1');
    this.sound('lv316_zombie_1');
    await this.input.during(this.say('girl_1', lines.followed));
    this.guide('item_1', { to: 'rusher' });
    await crowed;
    await this.input.during(this.crows());
    this.showLater(5);
    this.temptsWithCharm();
    this.temptsWithSupper();
    await this.baited();
    await this.wait(1);
    this.find('button').active = true;
    await this.tapped('button');
    this.forgets();
    await this.perform([
      { who: 'leaf', shown: true, sound: 'lv316_door_close_lock', meanwhile: true },
      { who: 'girl_1', mood: 'happy', to: { y: 134 }, seconds: 0.5 },
    ]);
  }
  private all(...names: string[]): Node[] {
    return names.map((name) => this.find(name));
  }

  /** It is morning, they think, and one of them wants to be the first. */
  private crows(): Promise<void> {
    return this.perform([
      { who: 'item_1', look: 'squeaking', how: 'jelly', sound: 'lv316_crow' },
      { who: 'polite', mood: 'shocked', meanwhile: true },
      { who: 'gossip', mood: 'shocked', meanwhile: true },
      { who: 'rusher', mood: 'scared', wait: 2 },
      { who: 'item_1', to: { opacity: 0 }, seconds: 0.2 },
      { who: 'item_1', shown: false },
      ...runsOut('rusher'),
      { who: 'timeClock', look: 'punctual', how: 'jelly', meanwhile: true },
      { who: 'gossip', mood: 'angry', says: lines.crow },
      { who: 'polite', mood: 'sad' },
    ]);
  }
  private temptsWithCharm(): void {
    const puzzles: Reaction = [
      { who: 'charm_1', clip: 'popIn', meanwhile: true },
      { who: 'charm_2', clip: 'popIn', sound: 'lv316_wrongS' },
      { who: 'gossip', mood: 'dizzy', meanwhile: true },
      { who: 'polite', mood: 'puzzled', says: lines.charm },
      { who: 'charm_1', clip: 'popOut', meanwhile: true },
      { who: 'charm_2', clip: 'popOut' },
      { who: 'gossip', mood: 'bored' },
    ];
    void this.dropped('item_2', COLLEAGUES).then(() => this.input.during(this.perform(puzzles)));
  }
  /** Whoever is fed stays. */
  private temptsWithSupper(): void {
    void this.dropped('item_3', COLLEAGUES, { after: 'back' });
    this.onDrop('item_3', () =>
      this.input.during(
        this.perform([
          { who: 'polite', mood: 'love', meanwhile: true },
          { who: 'gossip', mood: 'happy', says: lines.supper },
        ]),
      ),
    );
  }

  /** Her socks make somebody's foot of it, and everybody knows whose. */
  private async baited(): Promise<void> {
    const plan = {
      picks: () => this.find('wazi'),
      shownAs: this.find('socks'),
      isCentred: true,
      refusedBy: this.all(...COLLEAGUES),
      hits: 'boxes',
    } as const;
    for (const sock of this.all('wazi_1', 'wazi_2')) Object.assign(sock.attach(Draggable), plan, { onto: this.all('item_3') });
    await new Promise<void>((resolve) => this.find('wazi').onNext('dropped', () => resolve(), this));
    this.hasBait = true;
    this.forgets();
    for (const bait of this.all('item_2', 'item_3')) bait.get(Draggable)?.remove();
    await this.input.during(
      this.perform([
        { who: 'item_2', shown: false },
        { who: 'item_3', look: 'yuzu', how: 'jelly', sound: 'lv316_successS' },
        { who: 'girl_1', mood: 'laughing', meanwhile: true },
        { who: 'gossip', mood: 'scared', pose: 'bowTo', meanwhile: true },
        { who: 'polite', mood: 'scared', pose: 'bowTo', says: lines.boss },
        { who: 'item_3', shown: false },
        () => void this.perform(runsOut('polite')),
        ...runsOut('gossip'),
      ]),
    );
  }

  private async bedroom(): Promise<void> {
    this.find('scene_1').active = false;
    this.find('scene_2').active = true;
    this.place = 2;
    this.showLater(20);
    this.sound('lv316_zombie_2');
    await this.input.during(this.say('girl_2', lines.meeting));
    await Promise.all([this.patches(), this.plants(), this.boards()]);
    this.decide();
    this.forgets();
    await this.wait(1);
    await this.perform([
      { who: 'girl_2', mood: 'happy', wait: 0.6 },
      { who: 'girl_2', wears: { skin: 'zombie' }, mood: 'shocked', clip: 'jelly', says: lines.green },
    ]);
  }
  private async patches(): Promise<void> {
    await this.dropped('tiepi_1', 'tiepi_2', { hits: 'boxes', refusedBy: this.all('window', 'tudui') });
    await this.perform([
      { who: 'patch', clip: 'popIn', sound: 'lv316_patch' },
      { who: 'girl_2', mood: 'smug' },
    ]);
  }
  private async boards(): Promise<void> {
    await this.dropped('wood', 'window', { refusedBy: this.all('tiepi_2', 'tudui') });
    this.sound('lv316_successS');
    for (const board of this.find('planks').children) await this.perform({ who: board, clip: 'popIn', sound: 'lv316_plank' });
  }
  private async plants(): Promise<void> {
    await this.dropped('pea_seed', 'tudui', { hits: 'boxes', refusedBy: this.all('tiepi_2', 'window') });
    await this.perform([
      { who: 'pea', shown: true, from: { y: 50 }, seconds: 0.5 },
      { who: 'pea', clip: 'sways', meanwhile: true },
      { who: 'sangshi_5', mood: 'sleepy', says: lines.soft },
      { who: 'sangshi_5', mood: 'asleep', to: { scaleY: 0.2 }, seconds: 0.5, ease: 'backIn' },
      { who: 'sangshi_5', shown: false },
    ]);
  }

  /** What is left to be done is shown to whoever does nothing about it. */
  private showLater(seconds: number): void {
    this.once(this.shows, seconds);
  }
  private forgets(): void {
    this.cancel(this.shows);
    this.hideGuide();
  }
  private readonly shows = (): void => {
    const left = STEPS[this.place]?.find(([thing]) => this.find(thing).isActiveInTree);
    if (left) this.guide(left[0], { to: left[1] });
  };
  private helps(): void {
    if (!this.place) return;
    this.sound(AudioManager.audioName.BUTTON);
    this.forgets();
    if (this.place === 1 && !this.hasBait) this.shows();
    ListenerManager.getInstance().trigger(ListenerType.OPENTITLELAYER, 0, hints[this.place - 1]);
  }
}
register({ '316_8_LevelCtrl': LevelCtrl_316_8 });
