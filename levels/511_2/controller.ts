import { game, link, type Node, type Point, register } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { StandsOut } from 'kits/drag/StandsOut';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { poke } from 'kits/story/Ticklish';
import { LevelDataLabel, opening } from './lines';
import { EndPos, envies, stares, turns, waysFor } from './ways';

const startPos = { x: 0, y: 200 };
const EndPos1 = { x: -230, y: -530 };
/** Some things also go where they will be used: stilts, fish and reed into the water, the mushroom onto its rock. */
const AT_HOME: Readonly<Record<string, string>> = { 0: 'water', 2: 'water', 3: 'rock', 4: 'water' };

/** Eight old men, eight ways across, and not a single ticket. */
export class lv511_2_levelCtrl extends StoryLevel {
  /** Who has not crossed yet; the last one is next. */
  Peoples = link();
  Items = link();
  /** Where they cross, and where they stand on this side. */
  Node1 = link();
  Node2 = link();
  rides = link();
  reed = link();
  isworking = false;
  /** How many are across. */
  step = 0;
  private readonly ways = waysFor((reaction) => this.perform(reaction));
  override wrongTries: Answers = {
    ferry: [
      [
        { who: 'granny', strikes: 'shrug', mood: 'bored' },
        { who: 'sign', clip: 'wobble' },
      ],
    ],
    river: [{ who: 'granny', mood: 'laughing', sound: 'lv511_2_splash', wait: 1 }],
  };

  override async play() {
    for (const thing of this.Items.all(Draggable)) this.offer(thing);
    this.onDrop(this.node, (_, thing) => void this.onItemEvent(Number(thing.name)));
    this.onStray(this.Items, () => this.sigh());
    this.reed.on('touchStart', this.clickReed, this);
    for (const who of this.Peoples.children) this.onTap(who.at('body'), ({ point }) => this.ask(who.at('body'), point));
    // Whoever wants her to row sees what keeps her from it.
    this.onTap('granny', () =>
      this.perform([
        { who: 'sign', clip: 'wobble', meanwhile: true },
        { who: 'granny', does: 'eat', sound: 'lv511_2_seed' },
      ]),
    );
    this.onTap('sign', () => this.perform({ who: 'sign', clip: 'wobble', sound: 'lv511_2_wind' }));
    this.beckon({ 'Items/4': { who: 'Items/4', clip: 'wobble' } });
    await this.input.during(this.say(this.next, opening));
    this.guide('Items/0', { to: this.next });
  }
  private get next(): Node {
    const who = this.Peoples.children.at(-1);
    if (!who) throw new Error('nobody is left to cross');
    return who.at('body');
  }
  /** While somebody crosses, nobody takes anything: it comes home, and goes there afterwards. */
  private offer(thing: Draggable): void {
    const home = AT_HOME[thing.node.name];
    Object.assign(thing, {
      onto: ['group', ...(home ? [home] : [])].map((place) => this.find(place)),
      refusedBy: [this.find('ferry'), this.find('river')],
      liftsEarly: true,
    });
    thing.picks = () => (this.isworking ? null : thing.node);
    thing.accepts = () => !this.isworking;
    // Heard by the thing itself: at all other times a tap has no answer here, and a hand shows how to drag it.
    thing.node.on('touchStart', () => this.isworking && this.input.isOpen && this.putOff(thing.node), thing);
  }
  /** One after the other: the thing stays where it is, and all who wait have patience. */
  private putOff(thing: Node): void {
    void this.clip(thing, 'wobble');
    for (const who of this.Peoples.children) void this.perform({ who: who.at('body'), strikes: 'hush' });
  }

  /** Whoever taps one of them, or pulls him to the boat, sees that he waits for something from over here. Pulled to such a thing, he has it. */
  private ask(body: Node, point: Point): void {
    poke(body);
    if (this.isworking) return;
    const thing = game.touches.under(point)?.lineage.find((one) => one.parent === this.Items);
    if (thing === this.reed && !thing.get(Draggable)) return void this.clickReed();
    if (thing) {
      thing.active = false;
      this.stir('right', this.next);
      return void this.onItemEvent(Number(thing.name));
    }
    for (const thing of this.Items.children) if (thing.isActiveInTree && thing.opacity) void this.clip(thing, 'jump');
  }
  /** One is cut, and can be taken from the next touch on. */
  private clickReed(): void {
    this.reed.off('touchStart', this.clickReed, this);
    this.reed.get(StandsOut)?.remove();
    void this.perform([
      { who: this.reed, look: 'one', how: 'jelly', sound: 'lv511_2_frog', meanwhile: true },
      { who: 'frog', shown: true, to: { x: 236, y: 150 }, seconds: 0.3, ease: 'quadOut' },
      { who: 'frog', to: { x: 170, y: 0, opacity: 0 }, seconds: 0.35, ease: 'quadIn' },
    ]);
    // One stalk is thinner than any thumb.
    this.reed.reach = ({ x, y }) => Math.abs(x) < 50 && y > -20 && y < 190;
    this.once(() => this.offer(this.reed.attach(Draggable)), 0);
  }

  private async onItemEvent(id: number): Promise<void> {
    const body = this.next;
    const who = body.parent ?? body;
    this.isworking = true;
    this.hush(null);
    if (this.Peoples.children.length === 1) this.decide('won');
    this.Node1.add(who);
    who.position = startPos;
    this.watch(id);
    await this.perform(this.ways[id]?.(who, body, this.rides.at(`${id}`)) ?? []);
    this.Node2.add(who);
    who.position = EndPos;
    await this.arrive(who, body, id);
    this.GameSccfun();
  }
  private watch(id: number): void {
    void this.perform({ who: 'granny', mood: stares[id] ?? 'bored' });
    for (const [i, who] of this.Peoples.children.entries())
      void this.perform({ who: who.at('body'), mood: envies[(i + id) % envies.length] ?? 'calm' });
  }
  /** He has his say, walks off, and sits down to watch the others. */
  private async arrive(who: Node, body: Node, id: number): Promise<void> {
    const isLast = !this.Peoples.children.length;
    await this.perform([
      { who: body, pose: 'stand', sound: 'lv511_2_gong', meanwhile: true },
      { who: body, says: LevelDataLabel[id], meanwhile: true },
      { wait: isLast ? 2 : 3 },
      ...(isLast ? [...turns(true), { who: body, mood: 'shocked', wait: 1.6 } as const] : []),
      { who: body, move: isLast ? 'tired' : 'walk', meanwhile: true },
      { who, to: EndPos1, seconds: 2 },
    ]);
    who.destroy();
    void this.perform({ who: `seat${this.step}`, clip: 'popIn' });
    if (this.find('mushroom').active) void this.clip('mushroom', 'popOut');
  }
  private GameSccfun(): void {
    this.step += 1;
    if (!this.Peoples.children.length) return void this.end();
    void this.perform({ who: this.next.parent ?? this.next, to: startPos, seconds: 0.4 });
    void this.perform({ who: this.next, strikes: 'offer', mood: 'smug' });
    // On this shore there is nothing left: whoever has overlooked the reeds until now looks for something else.
    if (this.Peoples.children.length === 1 && !this.reed.get(Draggable)) this.reed.attach(StandsOut);
    this.once(() => {
      this.isworking = false;
    }, 0.2);
  }

  private sigh(): void {
    for (const who of this.Peoples.children) void this.perform({ who: who.at('body'), strikes: 'stooped' });
  }
  private async end(): Promise<void> {
    await this.poster('end', { sound: 'lv511_2_gong' });
    this.win();
  }
}
register({ lv511_2_levelCtrl });
