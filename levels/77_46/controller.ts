import { type Bubble, holds, type Node, register, ScrollView, type Steps, type Touch } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { TokenStack } from 'kits/drag/TokenStack';
import { Cover } from 'kits/find/Cover';
import { FindLevel } from 'kits/find/FindLevel';
import { pullsWith } from 'kits/find/PullsThrough';
import { showOnly } from 'kits/story/looks';
import type { Answers } from 'kits/story/StoryLevel';
import { write } from 'kits/story/write';
import { seatFor } from './ending';
import { PLACES, type Place, recast, roleIn } from './places';
import type { Animal } from './roles';
import { Trunk } from './Trunk';

/** What has to go before somebody can hide there. */
const OPENS: Readonly<Record<string, Place>> = { goods2: 'seat', goods3: 'bunk', goods4: 'lamp', goods5: 'blind', goods6: 'case', goods7: 'niche' };
/** What the animal wears from then on. */
const WORN: Partial<Record<Place, string>> = { coat: 'hook', case: 'goods6', lamp: 'goods4' };
const ALL = 8;
/** Seconds from one door to the next. */
const ROUND = 40;
/** So long she is seen behind the middle door at first, on her way to the far one. */
const PASSES = 4;
const TIME = 120;

const sign = (name: string) => [
  [
    { who: `${name}/top`, to: { angle: -13, y: -72 }, seconds: 0.3, wait: 1.2 },
    { who: `${name}/top`, to: { angle: 0, y: 0 }, seconds: 0.3 },
  ],
];

/** Eight animals on a night train become lamps, luggage and passengers. Nobody says a word about the elephant. */
export class Level_77_46 extends FindLevel {
  override asides: Answers = {
    'elephant/body': [
      [
        { who: 'director', strikes: 'hide', meanwhile: true },
        { who: 'elephant/eyes', seems: 'tight', wait: 1 },
      ],
    ],
    director: [{ who: 'director', mood: 'shocked', strikes: 'point' }],
    meadow: [
      [
        { who: 'cow', to: { scaleX: -1 }, seconds: 0.3, wait: 1 },
        { who: 'cow', to: { scaleX: 1 }, seconds: 0.3 },
      ],
    ],
    sign0: sign('sign0'),
    sign1: sign('sign1'),
    sign2: sign('sign2'),
    plant: [{ who: 'plant', clip: 'jelly' }],
    // Singing is forbidden too.
    guitar: [
      [
        { who: 'guitar', clip: 'wobble', sound: 'lv77_46_twang', meanwhile: true },
        { who: 'director', strikes: 'hide' },
      ],
    ],
    // Locked, and too small for anybody.
    luggage: [{ who: 'luggage', clip: 'wobble', sound: 'lv77_46_fall' }],
    extinguisher: [{ who: 'extinguisher', clip: 'wobble', sound: 'lv77_46_fall' }],
  };
  /** The key comes before the panel in front of the lock is aside. */
  override wrongTries: Answers = { goods9: [{ who: 'goods8', clip: 'shake' }] };
  override timeUp = [
    ...[0, 1, 2].map((i) => () => showOnly(this.find(`door${i}`), 'open')),
    { who: 'director', mood: 'crying', pose: 'plead', sound: 'lv77_46_door', meanwhile: true },
    { who: 'money', clip: 'jump' },
  ] as const;

  /** Who has hidden where. */
  private readonly cast = new Map<Place, Animal>();

  override async play() {
    pullsWith(this.find('elephant'), this.find('view'));
    const money = this.find('money');
    this.node.on('opened', ({ source }: Bubble<Cover>) => this.free(OPENS[source.name]), this);
    this.onDrop(money, (place, animal) => this.hide(animal, place));
    this.onMiss(money, (place) => place && this.turnAway(place));
    this.hearCoat();
    this.find('time').on('tick', (left: number) => this.comeNearer(left), this);
    for (const lost of ['goods1', 'goods9']) this.find(lost).the(Draggable).fails = (steps, thing) => this.bringBack(steps, thing, lost);
    this.needs('mattress', 'goods1');
    this.needs('goods8_rect', 'goods9', { who: 'goods8_rect', clip: 'shake' });
    void this.makeBed();
    void this.unlock();
    this.beckon({
      goods7: { who: 'goods7', clip: 'shake' },
      goods6: { who: 'goods6', clip: 'jelly' },
      goods8: { who: 'goods8', clip: 'shake' },
      goods2: { who: 'goods2', clip: 'jelly' },
      goods5: { who: 'goods5', clip: 'jelly' },
      goods3: { who: 'goods3', clip: 'shake' },
      goods4: { who: 'goods4', clip: 'wobble' },
    });
    this.guide('flamingo', { to: 'coat' });
    await money.the(TokenStack).allSpent();
    this.decide('won');
    this.look('beams');
    await this.perform({ who: 'director', mood: 'happy', does: 'jump', wait: 1 });
    this.seat();
    await this.poster('end');
    this.win();
  }

  private look(eyes: string): void {
    showOnly(this.find('elephant/eyes'), eyes);
  }
  private free(place?: Place): void {
    if (place) this.find(`rect/${place}`).the(LevelTargetItem).interactable = true;
  }
  private hide({ name }: Node, place: Node): void {
    const who = name as Animal;
    const worn = WORN[place.name as Place];
    const { left } = this.find('money').the(TokenStack);
    this.cast.set(place.name as Place, who);
    recast(place.at('guest'), roleIn(place.name as Place), who);
    write(this.find('plan'), `${ALL - left.length}/${ALL}`);
    if (worn) this.find(worn).active = false;
    void this.perform([
      { who: 'director', mood: 'cheeky', strikes: 'cheer', meanwhile: true },
      { who: place.at('guest'), clip: 'popIn', sound: 'lv77_46_hide' },
      { who: 'director', mood: left.length ? 'scared' : 'happy' },
    ]);
  }
  /** Whoever pulls the coat to an animal has pulled the carriage along, and means that the two belong together. */
  private hearCoat(): void {
    const [view, hook, coat] = [this.find('view'), this.find('hook'), this.find('rect/coat')];
    const room = view.at('picture');
    let before: number | null = null;
    view.on(
      'touchStart',
      ({ point }: Touch) => {
        before = hook.active && holds(hook.worldBox(), point) ? room.x : null;
      },
      this,
    );
    view.on(
      'touchEnd',
      ({ point }: Touch) => {
        const animal = this.find('money')
          .the(TokenStack)
          .left.find((one) => holds(one.worldBox(), point));
        if (before === null || !hook.active || !animal) return;
        view.the(ScrollView).stop();
        room.x = before;
        animal.active = false;
        void coat.the(LevelTargetItem).hit();
        animal.bubble('dropped', coat);
      },
      this,
    );
  }
  /** The last picture shows everybody as he has travelled. It has no coat hook: the coat sits where nobody has hidden. */
  private seat(): void {
    for (const place of Object.keys(PLACES) as Place[]) {
      const role = this.cast.has(place) ? place : 'coat';
      const who = this.cast.get(role);
      if (place !== 'coat' && who) recast(this.find(seatFor(roleIn(place))), roleIn(role), who);
    }
  }
  /** Whoever is in there says no, disguise and all; or what is in the way rattles. */
  private turnAway(place: Node): void {
    const door = this.find('goods8').the(Cover).isOpen ? 'goods8_rect' : 'goods8';
    const covers = { ...OPENS, goods1: 'berth', [door]: 'cupboard' };
    const cover = Object.entries(covers).find(([, hidden]) => hidden === place.name)?.[0];
    const guest = place.at('guest');
    const who = guest.active ? guest : cover;
    void this.perform([{ who: 'director', strikes: 'hide', meanwhile: true }, { ...(who && { who, clip: 'shake' }) }]);
  }
  private comeNearer(left: number): void {
    const nearest = left > TIME - PASSES ? 1 : 2 - Math.floor(left / ROUND);
    for (const i of [0, 1, 2]) this.find(`door${i}/shade`).active = i === nearest;
  }
  /** The floor has gaps. Whoever brings it back has never been on this train. */
  private bringBack(steps: Steps<Node>, thing: Node, lost: string): void {
    this.find('trunk').the(Trunk).fetch(steps, thing, this.find(lost));
    void this.perform({ who: 'elephant/eyes', seems: 'tight', sound: 'lv77_46_fall', wait: 1.4 });
  }
  private async makeBed() {
    await this.dropped('goods1');
    this.find('made').active = true;
    this.free('berth');
  }
  private async unlock() {
    const panel = this.find('goods8').the(Cover);
    this.find('goods9').the(Draggable).accepts = () => panel.isOpen;
    await this.dropped('goods9');
    await this.perform({ who: 'goods8_rect', clip: 'fadeOut', sound: 'lv77_46_door' });
    this.free('cupboard');
  }
}
register({ Level_77_46 });
