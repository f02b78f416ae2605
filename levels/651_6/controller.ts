import { Figure } from 'art/components';
import { type Node, register } from 'engine';
import { Belated } from 'kits/drag/Belated';
import { Draggable } from 'kits/drag/Draggable';
import type { Cue, Reaction } from 'kits/story/cues';
import { showOnly } from 'kits/story/looks';
import { StoryLevel } from 'kits/story/StoryLevel';
import { CLOSING, leveltextdata, OPENING, SMASHED } from './lines';
import { EFFECTS, refusals, type Side, STEPS } from './steps';

const GIFTS = ['left', 'right'] as const;
const GUESTS = ['role1Node', 'role2Node'] as const;

/** Whoever taps a guest, or what he has brought, is shown how to accuse, but not whom. */
const showButtons: readonly Cue[] = [
  { who: 'btns/0', clip: 'beat', meanwhile: true },
  { who: 'btns/1', clip: 'beat' },
];

/** Every gift comes twice, and one of two is a swindle with a very good excuse. */
export class lv651_6_LevelCtrl extends StoryLevel {
  override music = 'lv651_6_bgm';
  override wrongTries = refusals;
  override asides = {
    role1Node: [[() => this.pointAt(0)]],
    left: [[() => this.pointAt(0)]],
    role2Node: [[() => this.pointAt(1)]],
    right: [[() => this.pointAt(1)]],
  };
  /** She still doesn't know who has cheated her. */
  override timeUp: Reaction = [{ who: 'granny', mood: 'furious' }];
  gamestep = 0;
  /** The swindle of this step has been seen. */
  private isOut = false;
  /** Somebody honest has been accused: it is lost, but the guests still file past. */
  isgamefaill = false;
  /** The steps in which a swindler got away. */
  private readonly missed: number[] = [];

  override async play() {
    for (const tool of this.find('tableNode').all(Draggable)) {
      tool.accepts = (gift, { name }) => this.shows(name, gift);
      tool.isEager = (gift) => !this.isOnTheWay(gift);
    }
    this.onDrop('tableNode', (gift, tool) => this.try(gift.name === 'left' ? 0 : 1, tool.name));
    this.onMiss('tableNode', (refusing, tool) => this.vouch(refusing?.name, tool.name));
    // The first two are there already, and her wish is heard at once.
    void this.wait(0).then(() => this.say('granny', leveltextdata[OPENING]));
    for (; this.gamestep < STEPS.length; this.gamestep++) await this.appraise(this.gamestep);
    if (this.isgamefaill) return this.fail();
    await this.blackout();
    this.find('hall').active = false;
    this.find('end').active = true;
    await this.finale({ on: 'poster', cast: 'all', says: ['dowager', leveltextdata[CLOSING]] });
    this.win();
  }
  private guest(side: Side): Node {
    return this.find(GUESTS[side]).at(`${this.gamestep}`);
  }

  /** A swindler who has been found out can be pointed at, too, or what he has brought: that accuses him. */
  private pointAt(side: Side): unknown {
    if (this.isOut && side === STEPS[this.gamestep]?.fake) return this.find(`btns/${side}`).emit('tap');
    return this.perform(showButtons);
  }

  private async appraise(step: number): Promise<void> {
    const { fake, right, wrong } = STEPS[step] as (typeof STEPS)[number];
    this.isOut = false;
    // On any other gift it would lose the level: until then it neither glints nor comes by itself.
    this.find('hammer').the(Draggable).glints = step === STEPS.length - 1;
    this.present(step);
    if (step) await this.input.during(this.enter());
    else this.guide('glass', { to: 'left' });
    const chosen = (await this.choose('btns')) as Side;
    const isRight = chosen === fake;
    this.isgamefaill ||= !isRight;
    if (!isRight) this.missed.push(step);
    if (step === STEPS.length - 1) this.decide(this.isgamefaill ? 'lost' : 'won');
    await this.input.during(this.judge(chosen, isRight, isRight ? right : wrong));
    if (step < STEPS.length - 1) await this.input.during(this.leave());
  }
  private present(step: number): void {
    for (const place of [...GUESTS, ...GIFTS]) showOnly(this.find(place), step);
    // Only the first gifts are there before their guests.
    this.find('goodsNode').active = !step;
  }
  private async enter(): Promise<void> {
    await this.perform([
      { who: GUESTS[0], from: { x: -380 }, sound: 'lv316_step', meanwhile: true },
      { who: GUESTS[1], from: { x: 380 } },
      { who: 'goodsNode', shown: true, from: { y: -40 }, seconds: 0.3 },
    ]);
  }
  private async judge(side: Side, isRight: boolean, line: number): Promise<void> {
    const guest = this.guest(side);
    const step = `${this.gamestep}`;
    const gift = this.find(GIFTS[side]).at(step);
    const verdict: Reaction = isRight
      ? [
          { who: `lantern${step}`, look: 'on', how: 'pop', sound: 'lv651_6_gong', meanwhile: true },
          { who: this.find('shame').at(step), clip: 'popIn', meanwhile: true },
          { who: 'granny', mood: 'laughing', meanwhile: true },
          // Whoever has only guessed sees what it was, too, or the excuse would make no sense.
          ...(this.isOut ? [] : [this.unmask(side)]),
          ...feels(guest, 'shy'),
        ]
      : [
          { who: `lantern${step}`, clip: 'fadeOut', meanwhile: true },
          { who: 'granny', mood: 'furious', meanwhile: true },
          ...(gift.child('proof') ? [{ who: gift, look: 'proof', how: 'jelly' as const, meanwhile: true }] : []),
          ...feels(guest, 'furious'),
        ];
    await this.perform([...verdict, { who: guest, clip: 'jelly' }, { who: guest, says: leveltextdata[line] }, { who: 'granny', mood: 'smug' }]);
  }
  private async leave(): Promise<void> {
    this.find('goodsNode').active = false;
    const away = (who: string, x: number): Cue => ({ who, to: { x, opacity: 0 }, meanwhile: true });
    const places = GUESTS.map((who) => this.find(who).x);
    await this.perform([away(GUESTS[0], -676), away(GUESTS[1], 676), { wait: 0.5 }]);
    for (const [i, who] of GUESTS.entries()) Object.assign(this.find(who), { x: places[i], opacity: 255 });
    // Whoever has taken the hammer to a swindle meant that one, and not the next gift.
    this.node.get(Belated)?.forget();
  }

  /** The way of the hammer to the last fake leads past the last honest gift: that one it only hits where it is let go. */
  private isOnTheWay(gift: Node): boolean {
    const step = STEPS[this.gamestep];
    return step?.tool === 'hammer' && gift.name !== GIFTS[step.fake];
  }
  /** The hammer works on everything, all others on one gift of theirs. */
  private shows(tool: string, gift: Node): boolean {
    const step = STEPS[this.gamestep];
    return tool === 'hammer' || (tool === step?.tool && gift.name === GIFTS[step.fake]);
  }
  private async try(side: Side, tool: string): Promise<void> {
    const { fake, tool: own } = STEPS[this.gamestep] as (typeof STEPS)[number];
    const isSmashed = tool === 'hammer' && (own !== 'hammer' || side !== fake);
    await this.input.during(isSmashed ? this.smash(side) : this.reveal(side, tool));
  }
  /** Nothing is wrong with the tool, nor with the gift: whoever has brought the real thing opens the hands: please, look closer. */
  private vouch(examined: string | undefined, tool: string): void {
    const { fake, tool: own } = STEPS[this.gamestep] as (typeof STEPS)[number];
    const honest = fake ? 0 : 1;
    if (tool !== own || (examined !== GIFTS[honest] && examined !== GUESTS[honest])) return;
    const guest = this.guest(honest);
    void this.perform(guest.get(Figure) ? { who: guest, strikes: 'curtsy', feels: 'smug' } : { who: guest, clip: 'nod' });
  }
  private unmask(side: Side): Cue {
    return { who: this.find(GIFTS[side]).at(`${this.gamestep}`), look: 'is', how: 'jelly', sound: 'lv306_16_2', meanwhile: true };
  }
  private async reveal(side: Side, tool: string): Promise<void> {
    const effect = { who: EFFECTS[tool] ?? 'ring', clip: tool === 'dryer' ? 'fadeIn' : 'shows' };
    this.find('effects').x = this.find(GIFTS[side]).x;
    this.find('feathers').active = false;
    const change = this.unmask(side);
    const swindler = this.guest(side);
    // From now on he laughs no more with the others, whatever else is tried; and she takes no delight in seeing it again.
    for (const figure of swindler.all(Figure)) figure.heeds = false;
    const caught: Reaction = [...feels(swindler, 'shocked'), { who: 'granny', mood: 'shocked', feels: 'shocked', meanwhile: true }];
    const shown: Reaction = tool === 'hammer' ? [{ ...effect, sound: '651_6_hamer' }, change] : [change, { ...effect, sound: `lv651_6_${tool}` }];
    await this.perform([...caught, ...shown]);
    this.isOut = true;
  }
  private async smash(side: Side): Promise<void> {
    this.decide('lost');
    void this.hush();
    this.find('btns').active = false;
    this.find('effects').x = this.find(GIFTS[side]).x;
    const guest = this.guest(side);
    const gift = this.find(GIFTS[side]);
    await this.perform([
      ...([0, 1] as const).flatMap((each) => feels(this.guest(each), 'shocked')),
      { who: 'granny', mood: 'shocked', meanwhile: true },
      { who: 'burst', clip: 'shows', sound: '651_6_hamer' },
      { who: gift.at(`${this.gamestep}`), clip: 'popOut', meanwhile: true },
      { who: gift.at('shards'), clip: 'popIn', meanwhile: true },
      { who: 'granny', mood: 'furious', meanwhile: true },
      ...feels(guest, 'furious'),
      { who: guest, clip: 'jelly' },
      { who: guest, says: leveltextdata[SMASHED] },
      { wait: 1 },
    ]);
    this.lose();
  }
  private async fail(): Promise<void> {
    await this.perform([
      ...feels(this.guestOf(0), 'furious'),
      ...feels(this.guestOf(1), 'furious'),
      { who: 'granny', mood: 'furious', meanwhile: true },
      ...this.missed.map((step, i) => ({ who: this.layOut(step, i), clip: 'popIn', meanwhile: true })),
      { sound: 'lv651_6_giggle', wait: 2 },
    ]);
    this.lose();
  }
  /** Whoever has forgotten his mistake sees what slipped through: it lies on the cloth as what it is. */
  private layOut(step: number, i: number): Node {
    const { length } = this.missed;
    const apart = Math.min(170, 620 / length);
    const gift = this.find('shame').at(`${step}`);
    return Object.assign(gift, { x: (i - (length - 1) / 2) * apart, y: 300, scale: apart / 250 });
  }
  /** They stay where they are. */
  private guestOf(side: Side): Node {
    return this.find(GUESTS[side]).at(`${STEPS.length - 1}`);
  }
}

/** Animals have no moods, but they can be startled, and cross as well. */
const feels = (who: Node, mood: 'shy' | 'shocked' | 'furious'): Cue[] =>
  who.get(Figure)
    ? [{ who, mood, meanwhile: true }]
    : [
        { who: who.at('body'), look: 'startled', meanwhile: true },
        ...(mood === 'furious' ? [{ who: who.at('vein'), clip: 'popIn', meanwhile: true }] : []),
      ];

register({ lv651_6_LevelCtrl });
