import { Figure } from 'art/components';
import { Ribbon } from 'art/components/ui/PopupPanel';
import { type Bubble, game, Label, link, type Node, playClip, Sprite, type Touch, tween } from 'engine';
import { hasMoved } from 'kits/drag/Draggable';
import { showOnly } from 'kits/story/looks';
import { StoryLevel } from 'kits/story/StoryLevel';
import { poke } from 'kits/story/Ticklish';
import { AudioManager, ListenerManager, ListenerType } from 'services';
import { itemData } from './buildings';
import { cloud_sp, globesp } from './cat';
import { explodes, purrs, SKIES } from './endings';
import { lines, TextData } from './lines';
import { Meter } from './Meter';
import { GOOD, Offers } from './Offers';
import { Planet } from './Planet';
import { lv526_people } from './people';
import { slotFor, stageOf } from './rules';

interface Stage {
  readonly sky?: number;
  readonly dream?: number;
  readonly plea?: number;
  readonly unlocks?: number;
  /** How the builder takes it. */
  readonly boss: Partial<Pick<Figure, 'mood' | 'pose'>>;
}
/** What is new when she gets worse, or better; all else stays as it was. */
const STAGES: readonly Stage[] = [
  { sky: SKIES.blue, dream: 0, boss: { mood: 'happy', pose: 'point' } },
  { sky: SKIES.sand, dream: 1, boss: { mood: 'laughing', pose: 'hips' } },
  { boss: { mood: 'love', pose: 'cheer' } },
  { sky: SKIES.grey, dream: 2, plea: 0, unlocks: 6, boss: { mood: 'smug', pose: 'crossed' } },
  { unlocks: 7, boss: { mood: 'laughing', pose: 'proud' } },
  { sky: SKIES.red, dream: 3, plea: 1, unlocks: 8, boss: { mood: 'puzzled', pose: 'think' } },
  { plea: 2, boss: { mood: 'scared', pose: 'plead' } },
];
const BURST = STAGES.length;
/** From here on she would be glad of any change, and shows what itches most. */
const ILL = 4;
const TITLES = { boom: '获得称号:星球害虫', calm: '获得称号:悬崖勒马' } as const;
type Ending = keyof typeof TITLES;
/** Whoever taps beside their buttons sees what they wait for. */
const PANELS = { hintpanel: ['ok'], GameEndpanel: ['restart_btn', 'next_btn'] } as const;

/** A round, soft planet, and a builder who has not looked at it from further off. */
export class lv526_LevelCtrl extends StoryLevel {
  planet = link(Planet);
  offers = link(Offers);
  meter = link(Meter);
  /** What stands on each place adds so much. */
  private placeData: number[] = [];
  private readonly istandata = new Set<number>();
  private isgameend2 = false;
  /** How bad it was after the last building. */
  private felt = 0;
  private isOver = false;

  override play() {
    this.placeData = this.planet.rects.children.map(() => 0);
    this.offers.node.on('built', ({ data }: Bubble<number>) => this.build(data), this);
    this.onMiss(this.offers, () => this.planet.rest());
    this.onTap('planet', () => void this.tickle());
    for (const end of ['touchEnd', 'touchCancel'] as const) this.find('planet').on(end, this.pulled, this);
    // He stands before her dream, and it must not answer for him.
    this.onTap('boss', () => poke(this.find('boss')));
    this.onTap('ok', () => this.closePanel());
    for (const [panel, buttons] of Object.entries(PANELS)) {
      // Below it lie the buildings, some of them for a video.
      this.find(panel).on('touchStart', (touch) => touch.stop(), this);
      this.onTap(`${panel}/panel`, () => buttons.map((button) => this.clip(button, 'beat')));
    }
    this.every(() => this.itch(), 2);
    this.node.on('guided', () => Object.assign(this.planet, { isrotate: true }), this);
    this.guide('btn_fangwu', { to: 'planet', hint: 'gudiehint' });
    void this.say('boss', lines.soft);
  }
  private get stage(): number {
    return stageOf(this.meter.total);
  }

  private build(k: number): void {
    const building = itemData[k];
    if (!building || this.isOver) return;
    const aimed = this.planet.land();
    const place = aimed < 0 ? slotFor(this.placeData, building.value) : aimed;
    const before = this.placeData[place];
    const isFree = !before;
    this.placeData[place] = building.value;
    this.sound('lv501_fang');
    void this.planet.raise(this.planet.rects.at(place), building);
    void this.clip('face', 'flicks');
    this.globestate();
    // On free fur it doesn't help her yet: a hand shows what it is meant for.
    if (isFree && this.isgameend2 && !this.isOver && GOOD.includes(k)) this.replace(this.dearest, building.name);
    if (before === building.value) this.showMore(k);
  }
  /** The same once more in the same place changes nothing: free fur waves, or else what would be more. */
  private showMore(k: number): void {
    const { free } = this.planet;
    for (const node of free.length ? free : this.offers.dearer(k)) playClip(node, 'jelly');
  }
  /** The place that she would be most glad to be rid of. */
  private get dearest(): Node {
    return this.planet.rects.at(this.placeData.indexOf(Math.max(...this.placeData)));
  }
  private globestate(): void {
    this.meter.total = this.placeData.reduce((sum, one) => sum + one, 0);
    const { stage } = this;
    const isSaved = this.isgameend2 && stage <= 1;
    this.isgameend2 ||= stage >= ILL;
    if (this.isgameend2) this.offers.recommend();
    this.Setpeople(5 * stage);
    if (stage === BURST) void this.end('boom');
    else {
      this.feel(isSaved ? 0 : stage);
      if (isSaved) void this.end('calm');
    }
  }
  private feel(stage: number): void {
    // A skyscraper can take her over several stages at once.
    const news = STAGES.slice(Math.min(this.felt + 1, stage), stage + 1);
    this.felt = stage;
    const { sky, dream, plea, boss }: Stage = Object.assign({}, ...news);
    if (sky !== undefined) tween(this.find('bg')).to(0.8, { color: sky });
    if (dream !== undefined) this.find('cloudlayer').the(Sprite).picture = cloud_sp[dream] ?? null;
    for (const { unlocks } of news) if (unlocks) this.offers.unlock(unlocks);
    if (plea !== undefined) this.showhintPanel(plea);
    this.showFace(stage);
    // From here on even he sees that it goes wrong.
    this.isSad = stage > ILL;
    const builder = this.find('boss').the(Figure);
    if (builder.mood !== boss.mood) Object.assign(builder, boss);
  }
  private showFace(stage: number): void {
    this.find('face').the(Sprite).picture = globesp[stage] ?? null;
  }
  private Setpeople(last: number): void {
    for (const walker of this.find('peoplelayer').children.slice(0, last + 1)) {
      walker.active = true;
      walker.the(lv526_people).ismove = true;
    }
  }
  /** Once she has been ill, the dearest building hops until she is well: whatever is dropped right there takes its place. */
  private itch(): void {
    const building = this.dearest.child(0);
    if (building && !this.isOver && this.isgameend2) void playClip(building, 'jump');
  }
  /** Whoever touches her wakes one eye, wherever: her fur, what stands in it, or what she dreams of. */
  private async tickle() {
    if (this.isOver) return;
    this.sound('lv526_cat');
    this.showFace(Math.max(2, this.stage));
    await this.clip('face', 'flicks');
    await this.wait(0.6);
    if (!this.isOver) this.showFace(this.stage);
  }

  /** Nothing that has been built comes off her: whoever pulls at it, or taps it once it hops, sees what would take its place. */
  private pulled(touch: Touch): void {
    const slot = (hasMoved(touch) || this.isgameend2) && touch.state === 'lifted' && !this.isOver ? this.planet.builtAt(touch.startPoint) : null;
    const house = slot?.child(0);
    // What it is pulled to takes its place by itself.
    if (!slot || !house || game.touches.under(touch.point)?.lineage.includes(this.offers.node)) return;
    void playClip(house, 'jump');
    // Her plea lies on the buildings.
    if (this.find('hintpanel').active) void this.clip('ok', 'beat');
    else if (house.name !== 'fengche') this.replace(slot, 'fengche');
  }
  /** A hand shows what would take that place. She holds still for it, or it would soon point at another one. */
  private replace(slot: Node, name: string): void {
    this.guide(`btn_${name}`, { to: slot });
    this.planet.isrotate = false;
  }

  private showhintPanel(k: number): void {
    const line = TextData[k];
    if (!line || this.istandata.has(k)) return;
    this.istandata.add(k);
    this.find('hintpanel/panel/lbl').the(Label).text = line.text;
    this.open('hintpanel');
    void AudioManager.playEffect(line.clip);
  }
  private open(panel: string): void {
    game.touches.ignoreDoubleTap();
    game.touches.ignoreImpatience();
    const node = this.find(panel);
    Object.assign(node, { active: true, scaleX: 0 });
    tween(node).to(0.2, { scaleX: 1 });
  }
  private closePanel(): void {
    // Below its button there is a building that a second tap would buy for a video.
    game.touches.ignoreDoubleTap();
    game.touches.ignoreImpatience();
    this.find('hintpanel').active = false;
  }

  /** The first ending counts: from now on nothing can be built. */
  private async end(kind: Ending) {
    if (this.isOver) return;
    this.isOver = true;
    // Either way it may be played once more, and it stays won.
    this.decide('won', { closes: false });
    this.closePanel();
    await this.input.during(this.perform(kind === 'boom' ? explodes(this) : purrs));
    this.offers.close();
    await this.showGameEnd(kind);
  }
  private async showGameEnd(kind: Ending) {
    this.find('GameEndpanel/panel/ribbon').the(Ribbon).title = TITLES[kind];
    showOnly(this.find('GameEndpanel/panel/portrait'), kind);
    this.open('GameEndpanel');
    const chosen = await this.tapped('restart_btn', 'next_btn');
    this.find('GameEndpanel').active = false;
    if (chosen.name === 'restart_btn') this.once(() => ListenerManager.getInstance().trigger(ListenerType.RESTART_GAME), 0);
    else await this.gamescc(kind);
  }
  private async gamescc(kind: Ending) {
    this.find('end').active = true;
    showOnly(this.find('end/scenes'), kind);
    await this.finale({ on: 'poster', cast: 'all' });
    this.win();
  }
}
