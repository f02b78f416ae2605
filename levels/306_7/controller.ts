import { Figure } from 'art/components';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { Choice } from 'art/components/ui/Choice';
import { Popup } from 'art/components/ui/Popup';
import { type Bubble, game, type Node, type Point, register, ScrollView, type Touch } from 'engine';
import { Belated } from 'kits/drag/Belated';
import { Draggable } from 'kits/drag/Draggable';
import { HITS, type Hit } from 'kits/drag/hits';
import { Icon2Scale } from 'kits/find/Icon2Scale';
import { StoryLevel } from 'kits/story/StoryLevel';
import { write } from 'kits/story/write';
import { ListenerManager, ListenerType } from 'services';
import { gags } from './gags';
import { lines } from './lines';
import { SHARES, stages, type Use, uses } from './uses';

const TARGET = 100;
const HELD = { hits: 'boxes', above: 80, misses: 'home', hitSound: 'button', missSound: 'button' } as const;
/** What is to be seen only while its cupboard is open. */
const INSIDE = { cabinet_up: 'corset', cabinet_down: 'quilt', water_machine: 'tea' } as const;
const isCupboard = (name: string): name is keyof typeof INSIDE => name in INSIDE;
/** Seconds. The second of two quick taps doesn't shut in again what nobody has seen yet. */
const SOON = 0.5;
/** Whoever lets go of him sooner has swiped. */
const SWIPE = 0.35;
const WINDS = ['hairDryer', 'fan'] as const;
/** Whoever only clears them away may brush him. */
const BLOWING = { ...HELD, hits: 'middle', glints: false, comes: false } as const;

/** The only cloud far and wide holds a hundred jin of water, and 老钱's cabbages wait below. */
export class LevelCtrl_306_7 extends StoryLevel {
  override wrongTries = gags;
  private curJin = 0;
  private readonly used = new Set<string>();
  private valley = stages.at(-1);
  /** When each cupboard was opened or shut last. */
  private readonly turned = new Map<string, number>();

  override async play() {
    this.onStray(this.node, (thing) => this.refuse(thing));
    this.hearSwipes();
    for (const [cupboard, thing] of Object.entries(INSIDE)) {
      this.onTap(cupboard, () => this.turn(cupboard, thing));
      // Whoever reaches into it beside the thing has that, too, as long as it is there.
      const inside = this.find(cupboard).at('open');
      inside.attach(Draggable, { ...HELD, onto: [this.find('roleNode')], lifts: 'moved', picks: () => this.find(thing), isSecret: true });
      this.onDrop(thing, () => inside.get(Draggable)?.remove());
      this.hearPull(cupboard, () => this.find(cupboard).at('open').active || this.turn(cupboard, thing));
    }
    // Where the room ends, a swipe that begins at the gate reaches him, too.
    const hasRun = (): boolean => this.used.has('roleNode');
    this.hearPull('doorNode', (seconds) => seconds < SWIPE || hasRun() || this.node.the(Belated).bring(this.find('roleNode'), this.find('doorNode')));
    for (const who of ['farmer', 'scarecrow', 'sign']) this.onTap(who, () => this.refuse(who));
    // Whoever has had his run no longer points that way.
    this.onTap('doorNode', () => (hasRun() ? this.clip('doorNode', 'wobble') : this.refuse('doorNode')));
    for (const wind of WINDS) void this.dropped(wind, 'roleNode', BLOWING).then(() => this.blowAway());
    void this.say('farmer', lines.please, { stays: true });
    // Seen from elsewhere the words would hang at the scarecrow.
    this.find('scrollNode').onNext('scrolling', () => this.used.size || void this.hush(), this);
    this.guide('phone', { to: 'roleNode' });
    await Promise.all(Object.entries(uses).map(([name, use]) => this.spend(name, use)));
    await this.poster('end', { sound: 'lv306_7_rain' });
    this.win();
  }

  /** Also in cupboards, and nothing that blows. */
  protected override get unfinished(): readonly Node[] {
    return Object.keys(uses).flatMap((name) => (this.used.has(name) ? [] : this.find(name)));
  }

  /** He fills the middle of the gym, and things hang all over it: a quick swipe there is meant for the room. */
  private hearSwipes(): void {
    const him = this.find('roleNode');
    const room = this.find('scrollNode').the(ScrollView);
    const middle = (node: Node): number => node.toWorld().x;
    for (const one of [...Object.keys(uses), ...WINDS].map((name) => this.find(name))) {
      let way = 0;
      const held = ({ data: carried }: Bubble<Node>): void => {
        const { x } = carried;
        const since = game.time;
        one.onNext(
          'released',
          () => {
            way = game.time - since < SWIPE ? carried.x - x : 0;
          },
          this,
        );
      };
      one.on('lifted', held, this);
      const missed = (miss: Bubble<Node | null>): void => {
        // What is thrown towards him and falls short was meant for him.
        if (way && (one === him || way * (middle(one) - middle(him)) > 0)) {
          // He has nothing against that.
          miss.stop();
          room.pull(way);
          // Whoever carries him to a thing wants him to have it.
        } else if (miss.data && one === him) {
          miss.stop();
          this.fetch(miss.data);
        }
      };
      one.on('missed', missed, this);
    }
  }

  private fetch(place: Node): void {
    const inside = isCupboard(place.name) ? INSIDE[place.name] : null;
    // He knows better.
    if (WINDS.some((wind) => wind === place.name)) this.refuse(place.name);
    else if (inside && !place.at('open').active) this.turn(place.name, inside);
    else if (!inside || place.at('open').get(Draggable)) this.node.the(Belated).bring(inside ? this.find(inside) : place, this.find('roleNode'));
  }

  /** Over to him: something sticks out of each cupboard, and the gate belongs to his way out. */
  private hearPull(what: string, answer: (seconds: number) => unknown): void {
    let finger: Touch | null = null;
    let since = 0;
    const begin = (touch: Touch): void => {
      finger = touch;
      since = game.time;
    };
    const him = this.find('roleNode');
    // After his run he hears no touches any more.
    const isOnHim = (point: Point): boolean => him.feels(point) || him.at('rect').holds(point);
    const end = (touch: Touch): unknown => touch === finger && isOnHim(touch.point) && answer(game.time - since);
    this.find(what).on('touchStart', begin, this);
    // By then the room has taken the finger.
    this.find('scrollNode').on('touchEnd', end, this);
  }

  private turn(cupboard: string, thing: string): void {
    if (game.time - (this.turned.get(cupboard) ?? -SOON) < SOON) return;
    this.turned.set(cupboard, game.time);
    const isOpen = this.find(cupboard).at('open').active;
    const isThere = !!this.find(cupboard).at('open').get(Draggable);
    // Whoever is shut in again says so.
    const sound = isOpen && isThere ? 'lv306_7_oh' : '300_ef_open_cabinet';
    void this.perform({ who: cupboard, look: isOpen ? 'closed' : 'open', how: 'jelly', sound });
    if (isThere) this.find(thing).active = !isOpen;
  }

  private async spend(name: string, use: Use): Promise<void> {
    if (name === 'roleNode') {
      const others = [...Object.keys(INSIDE), ...WINDS].map((one) => this.find(one));
      const things = [...Object.keys(uses).flatMap((one) => (one === name ? [] : [this.find(one)])), ...others];
      let since = 0;
      const lifted = (): void => {
        since = game.time;
      };
      this.find(name).on('lifted', lifted, this);
      const hits: Hit = (him, place, finger) => {
        const isAt = (one: Node): boolean => HITS.finger(him, one, finger);
        if (!HITS.boxes(him, place)) return false;
        // He is so large that he touches several: the finger tells which one is meant, or that he is to rain on the field.
        if (things.includes(place)) return isAt(place) || (!isAt(this.find('field')) && !others.includes(place) && !things.some(isAt));
        // And each swipe to the right brushes the gate: a quick finger has to get there itself.
        return isAt(place) || (game.time - since >= SWIPE && !things.some(isAt));
      };
      await this.dropped(name, 'doorNode', { ...HELD, hits, quietOver: this.find('navel'), refusedBy: things, comes: false });
      this.find(name).the(Draggable).remove();
    } else await this.dropped(name, 'roleNode', HELD);
    void this.hush();
    if (use.no === 1) await this.watch();
    this.used.add(name);
    if (this.used.size === Object.keys(uses).length) this.decide('won');
    this.sound(`lv306_7_${use.no}`);
    if (use.action) {
      // There he is as full as here.
      const { sewn = [] } = this.find('roleNode').the(Figure).look;
      for (const one of this.find(use.action).all(Figure).slice(0, 1)) one.look = { ...one.look, sewn };
      // What he was given has to be gone before everything stands still.
      await this.perform({ wait: 0.2, ...use.sets });
      await this.study(use.action);
    }
    await this.perform(use.does ?? []);
    await this.reduce(use);
  }

  /** He cries only over all three episodes. */
  private async watch(): Promise<void> {
    const episodes = this.find('drama').all(Choice);
    const submit = this.find('submit').the(CaptionButton);
    const rate = (): void => {
      const on = episodes.filter(({ state }) => state === 'right').length;
      write(this.find('num'), `${Math.floor(((TARGET * (uses.phone?.weight ?? 0)) / SHARES) * (on / episodes.length))}斤`);
      submit.tone = on < episodes.length ? 'grey' : 'yellow';
      for (const [i, tissue] of this.find('tissues').children.slice(0, -1).entries()) tissue.active = i < on;
    };
    for (const episode of episodes)
      this.onTap(episode, () => {
        episode.state = episode.state === 'right' ? 'usual' : 'right';
        rate();
      });
    this.find('drama').the(Popup).open();
    const left = () => episodes.filter(({ state }) => state !== 'right');
    do {
      await this.tapped('submit');
      // What is still off says so.
      for (const { node } of left()) void this.clip(node, 'shake');
    } while (left().length);
    await this.find('drama').the(Popup).close();
  }

  private async reduce({ no, weight, leaves }: Use): Promise<void> {
    const lost = (TARGET * weight) / SHARES;
    this.curJin += lost;
    // The shares add up to a hair less than a hundred.
    const full = Math.floor(this.curJin + 1);
    write(this.find('titleNode'), `目标剩余：${Math.max(0, Math.floor(TARGET - this.curJin))}斤`);
    write(this.find('loss'), `-${Math.floor(lost)}`);
    void this.clip('loss', 'floats');
    void this.clip('rain', 'falls');
    void this.perform([
      { who: 'roleNode', look: full >= TARGET ? 'nv-3' : full >= TARGET / 2 ? 'nv-2' : 'nv-1' },
      { who: 'roleNode', mood: leaves },
    ]);
    this.water(full);
    await this.perform([() => this.node.the(Icon2Scale).showIcon(no, this.find('roleNode').toWorld())]);
  }
  private water(full: number): void {
    const valley = stages.find(({ from }) => full >= from);
    if (!valley || valley === this.valley) return;
    this.valley = valley;
    void this.perform([
      { who: 'field', look: valley.field, how: 'fill', meanwhile: true },
      { who: 'farmer', ...valley.farmer },
    ]);
    // Whoever hears of it moves in.
    if (full >= 50 && !this.find('frog').active) void this.perform({ who: 'frog', shown: true, from: { x: 300 }, seconds: 1 });
  }

  /** A cloud that is blown at rains on somebody else. */
  private async blowAway(): Promise<void> {
    const open = this.input.close();
    void this.hush();
    await this.perform([
      { who: 'roleNode', mood: 'scared', to: { x: 800, y: 260, angle: -200 }, seconds: 1, ease: 'quadIn', sound: 'wrong', meanwhile: true },
      { who: 'ui/xx', to: { opacity: 255, scale: 1.5 }, seconds: 0.3 },
      { wait: 0.75 },
      { who: 'ui/xx', to: { scale: 0 }, seconds: 0 },
    ]);
    open();
    this.sound('lv306_7_11');
    await this.study('action_6');
    ListenerManager.getInstance().trigger(ListenerType.RESTART_GAME);
  }
}
register({ '306_7_LvCtrl': LevelCtrl_306_7 });
