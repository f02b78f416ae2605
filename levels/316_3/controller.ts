import { Label, link, type Node, PageView, register } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import type { Cue, Reaction } from 'kits/story/cues';
import { SOFTLY } from 'kits/story/Speech';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { greetings, lacks, ready } from './lines';
import { FILMS, LOWER } from './roles';

/** So long a finished picture hangs as a poster. */
const HANGS = 2;

/** On the sofa, in costume and at last: whoever of them is to be seen takes the wrong thing in his own way. */
const tries = (no: number, mood: NonNullable<Cue['mood']>, ...also: Reaction): Reaction => [
  ...also,
  ...['actor', 'hero', ...(no === 2 || no === 3 ? ['last'] : [])].map(
    (who) => ({ who: `${who}_${no}`, mood, clip: 'shake', meanwhile: true }) as const,
  ),
];

/** A mountain doesn't move, and the paint on him must not either: he only has a fright. */
const unmoved: Reaction = ['actor_4', 'hero_4'].map((who) => ({ who, mood: 'scared' }));

/** Five films without actors: the family steps in, with whatever the kitchen has. */
export class LevelCtrl_316_3 extends StoryLevel {
  override manner = SOFTLY;
  map = link(PageView);
  private readonly greeted = new Set<number>();
  private done = 0;

  override wrongTries: Answers = {
    role_1: [tries(1, 'puzzled'), [...tries(1, 'angry'), this.wishes(1)]],
    role_2: [tries(2, 'stuffed', { sound: '300_ef_eatL' }), [...tries(2, 'sad'), this.wishes(2)]],
    role_3: [tries(3, 'shy'), [...tries(3, 'smug'), this.wishes(3)]],
    // Only a mountain on wheels does.
    role_4: [
      [...unmoved, { who: 'box', clip: 'wobble' }],
      [...unmoved, { who: 'box', clip: 'wobble' }, this.wishes(4)],
    ],
    role_5: [tries(5, 'scared'), [...tries(5, 'winking'), this.wishes(5)]],
  };

  /** Whoever has missed what one of them wants taps him. */
  override asides: Answers = {
    ...Object.fromEntries(
      [1, 2, 3, 5].flatMap((no) => ['actor', 'hero'].map((who) => [`${who}_${no}`, [[{ who: `${who}_${no}`, clip: 'jelly' }, this.wishes(no)]]])),
    ),
    // Not to be seen before the flour, the white horse already kneels in front of the other one.
    last_3: [[{ who: 'role_3/state_2', clip: 'jelly' }, this.wishes(3)]],
    actor_4: [[...unmoved, this.wishes(4)]],
    hero_4: [[...unmoved, this.wishes(4)]],
  };

  override async play() {
    this.map.node.on('page-turning', this.turns, this);
    this.onDrop('icons_bar', (role) => void this.dresses(role));
    // Whoever pulls at what lies below it is told so, too.
    this.find('block_input').on('touchStart', () => void this.perform({ who: 'block_input', clip: 'shake', sound: 'button' }), this);
    this.onMiss('icons_bar', (role, prop) => role && (this.tellsOrder(prop, role) ?? this.leadsOn(role)));
    for (const { name, star } of FILMS) this.onTap(star, () => this.leadsOn(this.find(name)));
    this.find('icons_bar').onNext('dropped', () => void this.clip('block_input', 'fadeOut'), this);
    await this.greets();
    // Whoever has turned the page meanwhile would see the hand pull the pole out of the picture.
    if (this.map.page === 0) this.guide('pole', { to: 'role_1' });
  }

  private turns(): void {
    this.sound('lv316_transition2');
    void this.hush();
    // It frames the page behind it, and that is another film now.
    this.find('premiere').active = false;
    void this.greets();
  }
  /** Each of them says once what is needed. */
  private async greets(): Promise<void> {
    const { page } = this.map;
    if (this.greeted.has(page)) return;
    this.greeted.add(page);
    await this.input.during(this.say(`actor_${page + 1}`, greetings[page]));
  }

  /** He says once more what he wants, or what he still lacks. */
  private wishes(no: number): () => unknown {
    return () => {
      const { takes } = this.find(`role_${no}`).the(LevelTargetItem);
      if (takes === 2) return this.say(`actor_${no}`, greetings[no - 1]);
      return takes === 1 && this.say(`hero_${no}`, lacks[no - 1]);
    };
  }

  /** The second prop before the first: the right one, and so he tells at once what comes before it. */
  private tellsOrder(prop: Node, role: Node): unknown {
    const own = LOWER.find(({ name, role: no }) => name === prop.name && role.name === `role_${no}`);
    return own && this.wishes(own.role)();
  }

  /** Whoever has turned the pages himself may have left a film behind: who is ready needs nothing more, and shows where it is. */
  private async leadsOn(role: Node): Promise<void> {
    const isOpen = (one: Node) => one.the(LevelTargetItem).takes > 0;
    const next = FILMS.findIndex(({ name }) => isOpen(this.find(name)));
    if (!isOpen(role) && next >= 0) await this.input.during(this.map.turnTo(next));
  }

  private async dresses(role: Node): Promise<void> {
    const open = this.input.close();
    void this.hush();
    if (FILMS.every(({ name }) => !this.find(name).the(LevelTargetItem).takes)) this.decide('won');
    await this.settled();
    if (!role.the(LevelTargetItem).takes) await this.isReady(FILMS.findIndex(({ name }) => name === role.name));
    open();
  }
  private async isReady(film: number): Promise<void> {
    const { star } = FILMS[film] ?? {};
    // Whoever turns the page meanwhile has gone on by himself.
    const isSeen = () => this.map.page === film;
    if (star && isSeen()) await this.say(star, ready[film]);
    this.done += 1;
    if (this.done === FILMS.length) return this.ends();
    if (isSeen()) await this.premiere(film);
    if (isSeen() && film < FILMS.length - 1) await this.map.turnTo(film + 1);
  }
  /** A flash, and what has been an actor on a sofa hangs there as a poster. */
  private async premiere(film: number): Promise<void> {
    const { title, cast } = FILMS[film] ?? { title: '', cast: '' };
    this.find('premiere/title').the(Label).text = title;
    this.find('premiere/cast').the(Label).text = cast;
    await this.perform([
      { who: 'white', shown: true, to: { opacity: 255 }, seconds: 0.12, sound: 'lv316_3_photo' },
      { who: 'premiere', shown: true },
      { who: 'white', to: { opacity: 0 }, seconds: 0.35 },
      { who: 'white', shown: false },
      { who: 'premiere/dd', clip: 'popIn', sound: 'lv316_successS', meanwhile: true },
      { wait: HANGS },
      { who: 'premiere', shown: false },
    ]);
  }
  private async ends(): Promise<void> {
    await this.poster('end', { sound: 'lv316_3_horse' });
    this.win();
  }
}
register({ '316_3_LevelCtrl': LevelCtrl_316_3 });
