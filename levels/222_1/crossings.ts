/*
 * Plays the scenes that bring one person over the road, each as a chain of awaited tweens. A scene
 * takes its person out of the queue with begin, moves him to KERB, lets him speak there through
 * lands, and hides him once he has walked off. The subclass supplies closeRanks, which a scene
 * calls only after begin, so that the queue no longer counts the one who is on his way. Where he
 * crosses on foot, Traffic is stopped before the walk and started again after it.
 */
import { Figure } from 'art/components';
import { type EasingName, game, link, type Node, type Point, type Tween, tween } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { BubbleAt } from 'kits/story/Speech';
import { StoryLevel } from 'kits/story/StoryLevel';
import type { Walker } from './cast';
import { type Cry, cry } from './lines';
import { Traffic } from './Traffic';

/** In the middle of a body: the foremost place, the other side, and the way out. */
const START: Point = { x: -120, y: -8 };
/**
 * The way under the road depends on this too: onSpade shifts its hole by KERB minus START.
 */
const KERB: Point = { x: 143, y: -266 };
const EXIT: Point = { x: 430, y: -313 };
/** So deep they sink. */
const DEEP = 350;

/** Eight ways over one road. */
export abstract class Crossings extends StoryLevel {
  traffic = link(Traffic);
  /** The foremost is its last child. */
  oldGrannyNode = link();
  /** Behind the cars, and before them. */
  node_1 = link();
  node_2 = link();
  /** The one whom the finger has put on the swing. */
  protected seated: Node | null = null;

  /** Everybody moves up one place. */
  protected abstract closeRanks(seconds: number): void;

  /**
   * Worked out anew at each access: as soon as begin has moved somebody out, this is the next one.
   * With nobody left it falls back to the layer itself, never to null.
   */
  protected get foremost(): Node {
    return this.oldGrannyNode.children.at(-1) ?? this.oldGrannyNode;
  }
  /**
   * Call it once a scene: it takes the person out of the queue, so a second call would fetch the
   * next one. Clearing seated keeps him from being chosen again in a later scene.
   */
  private begin(layer: Node): Node {
    const person = this.seated ?? this.foremost;
    this.seated = null;
    person.moveTo(layer);
    person.zIndex = 0;
    void this.clip(person.at('web'), 'fadeOut');
    // The scenes work with fixed coordinates, so he has to start from the same point even if a
    // finger has carried him elsewhere.
    Object.assign(person, START);
    this.face(person, 'shocked');
    // Over the road and close to him: farther off, the words would be the granny's, the cat's or the girl's.
    Object.assign(person.at('body').the(BubbleAt), { place: this.find('words'), firm: false });
    return person;
  }
  /** In front of the cars. Whoever wants to send the next one over already sees who that is. */
  private leavesKerb(person: Node): void {
    person.moveTo(this.node_2);
    this.closeRanks(0.5);
  }
  private figure(person: Node): Figure {
    return person.at('body').the(Figure);
  }
  /**
   * Without a third argument move becomes null, so a mere change of mood also ends a walk: that is
   * how lands stops his steps.
   */
  protected face(person: Node, mood: Figure['mood'], move: Figure['move'] = null): void {
    Object.assign(this.figure(person), { mood, move });
  }
  protected says(person: Node, name: Cry): void {
    void this.say(person.at('body'), cry(name, person.name as Walker));
  }
  /**
   * The fade isn't awaited, so the scene goes on meanwhile; the node is returned for the caller to
   * move or hide later.
   */
  private shows(person: Node, thing: string, seconds = 0.5): Node {
    const worn = person.at(thing);
    Object.assign(worn, { active: true, opacity: 0 });
    tween(worn).to(seconds, { opacity: 255 });
    return worn;
  }
  private goes(person: Node, seconds: number, to: Point, ease?: EasingName): Promise<void> {
    return tween(person).to(seconds, { x: to.x, y: to.y }, ease).done;
  }
  private lands(person: Node, name: Cry): void {
    // Has to come before the thud, which it would otherwise cut off; it ends what still sounds
    // from the way over, such as the propeller.
    game.audio.stopEffects();
    this.sound('222_thud');
    void this.clip(person, 'jelly');
    this.face(person, 'laughing');
    this.says(person, name);
  }
  /** Round the corner, to the buns. */
  private async leaves(person: Node) {
    this.face(person, 'happy', 'walk');
    await this.goes(person, 2, EXIT);
    // Only hidden: he remains a child of node_2.
    person.active = false;
  }
  private async goesOn(person: Node) {
    await this.wait(1);
    await this.leaves(person);
  }
  /** The zebra is free for as long as somebody is on it. */
  private async walksOver(person: Node, name: Cry) {
    // The caller must have stopped the cars already, and they use this pause to roll to their
    // places in the queue. With the walk, the pause at the kerb and the way out it takes 1.5 + 3 +
    // 1 + 2 = 7.5 seconds.
    await this.wait(1.5);
    this.leavesKerb(person);
    this.face(person, 'smug', 'walk');
    await this.goes(person, 3, KERB);
    this.lands(person, name);
    await this.goesOn(person);
  }
  private async startsAgain() {
    await this.wait(1);
    // The zebra fades for half a second before the cars are released, so they start about 1.5
    // seconds after the walker has gone.
    await this.traffic.onGreenLight();
  }

  /** Hangs on something that flies. */
  private async flies(person: Node) {
    await this.wait(1);
    this.face(person, 'scared', 'jump');
    // He rises from y -8 to 104 while still behind the cars, and changes to the layer before them
    // only at the top.
    await this.goes(person, 0.5, { x: -62, y: 104 }, 'quadOut');
    this.leavesKerb(person);
    await this.goes(person, 1, { x: 193, y: 60 }, 'quadInOut');
    await this.goes(person, 0.8, KERB, 'quadIn');
  }
  protected async onTake_Copter() {
    const person = this.begin(this.node_1);
    const hat = this.shows(person, 'copter');
    this.sound('222_propeller');
    await this.flies(person);
    this.lands(person, '001');
    tween(hat).to(0.8, { opacity: 0 });
    await this.leaves(person);
  }
  protected async onUAV() {
    const person = this.begin(this.node_1);
    const drone = this.shows(person, 'drone');
    this.sound('222_propeller');
    await this.flies(person);
    this.lands(person, '006');
    tween(drone).to(1, { opacity: 0, y: 300 });
    await this.leaves(person);
  }
  protected async onRocket() {
    const person = this.begin(this.node_1);
    const rocket = this.shows(person, 'rocket');
    await this.wait(0.5);
    this.face(person, 'scared');
    person.at('rocket/fire').active = true;
    this.leavesKerb(person);
    person.angle = -30;
    this.sound('222_rocket');
    await this.goes(person, 0.8, { x: 145, y: 230 }, 'quadOut');
    // Turned over for the fall, since the climb went with a slight tilt; the tween after the
    // landing sets him upright again.
    person.angle = 180;
    await this.goes(person, 0.8, KERB, 'quadIn');
    tween(person).to(0.3, { angle: 0 }, 'backOut');
    rocket.active = false;
    this.lands(person, '002');
    await this.goesOn(person);
  }

  protected async onSwing() {
    const person = this.begin(this.node_1);
    const swing = this.find('swing');
    // As a child of the swing he turns with it, and his position now counts from the swing, so the
    // one set by begin is replaced.
    person.moveTo(swing);
    Object.assign(person, { x: 0, y: -110 });
    this.face(person, 'happy');
    await this.rocks(tween(swing));
    this.sound('222_swing');
    // He must leave the swing before it turns back to 0, or it would take him along; the flight
    // also needs the road's coordinates again.
    person.moveTo(this.node_2);
    this.face(person, 'laughing');
    tween(swing).to(0.5, { angle: 0 }, 'backOut');
    void this.perform([
      { who: 'swing/seat', to: { x: 160, y: 620, angle: -540 }, seconds: 0.9 },
      { who: 'swing/seat', shown: false },
    ]);
    // Two full turns in 1.3 seconds, as long as both parts of the flight together (0.5 + 0.8). At
    // -720 he is upright, so setting 0 afterwards shows no jump.
    tween(person).to(1.3, { angle: -720 });
    await this.goes(person, 0.5, { x: 67, y: 260 }, 'quadOut');
    await this.goes(person, 0.8, KERB, 'quadIn');
    person.angle = 0;
    // All that he says fits only where the next one will stand.
    this.lands(person, '003');
    await this.goesOn(person);
    this.closeRanks(0.5);
  }
  /**
   * The six steps are queued on one tween and run one after the other, wider and quicker each
   * time, 1.8 seconds in all.
   */
  private rocks(swing: Tween<Node>): Promise<void> {
    for (const [angle, seconds] of [
      [-20, 0.5],
      [24, 0.3],
      [-30, 0.3],
      [36, 0.3],
      [-42, 0.2],
      [46, 0.2],
    ] as const)
      swing.to(seconds, { angle }, 'sineInOut');
    return swing.done;
  }

  protected async onSpade() {
    const hole = this.find('mask_004');
    const person = this.begin(this.node_1);
    const spade = this.shows(person, 'spade', 0.2);
    await this.wait(0.5);
    for (const scale of [0.33, 0.66, 1]) {
      this.sound('222_spade');
      this.find('hole_1').scale = scale;
      // The second step takes back exactly what the first has done, so the spade is at rest again
      // before each new thrust.
      await tween(spade).by(0.3, { angle: -15, y: -8 }).by(0.2, { angle: 15, y: 8 }).done;
    }
    // From here on he belongs to the hole, so that moving the hole takes him along while he is
    // down there.
    person.moveTo(hole);
    this.face(person, 'cheeky');
    await tween(person).by(0.8, { y: -DEEP }).done;
    // The next one will stand there.
    tween(this.find('hole_1')).to(0.3, { opacity: 0 });
    // Called directly, because leavesKerb would also pull him out of the hole and into node_2.
    this.closeRanks(0.5);
    this.sound('222_spade');
    await this.wait(1);
    // The same hole, on the other side.
    Object.assign(hole, { x: hole.x + KERB.x - START.x, y: hole.y + KERB.y - START.y });
    hole.moveTo(this.node_2);
    spade.active = false;
    await this.clip('hole_2', 'popIn');
    // Up by the same DEEP he went down, which brings him to KERB: -120 + 263 = 143 and -8 - 258 =
    // -266.
    await tween(person).by(0.8, { y: DEEP }, 'backOut').done;
    person.moveTo(this.node_2);
    this.lands(person, '004');
    // As long as it is spoken of.
    void this.perform([{ who: 'mole', clip: 'popIn' }, { wait: 2 }, { who: 'mole', clip: 'popOut' }]);
    await this.goesOn(person);
    tween(this.find('hole_2')).to(0.5, { opacity: 0 });
  }

  protected async onCamera() {
    this.find('camera_trafficLight').active = true;
    this.sound('222_camera');
    this.stops();
    await this.walksOver(this.begin(this.node_1), '005');
    await this.startsAgain();
  }
  /**
   * Traffic sends no further cars after this, so a scene that calls it has to end with
   * startsAgain.
   */
  private stops(): void {
    this.sound('222_brake');
    this.traffic.onRedLight();
    void this.clip('light', 'jelly');
  }
  protected async onSunlight() {
    const [cloud, sunlight] = [this.find('cloudAside'), this.find('sunlight')];
    // On cloudPlace the cloud keeps its own x; dropped anywhere else, it appears at that of
    // openSky.
    const isLeft = this.find('prop7').the(Draggable).landedOn?.name === 'cloudPlace';
    Object.assign(cloud, { active: true, x: isLeft ? cloud.x : this.find('openSky').x });
    // Nothing more belongs there when it has gone.
    this.find('cloudPlace').active = false;
    this.sound('222_sun');
    await this.clip(sunlight, 'shines');
    this.stops();
    await this.walksOver(this.begin(this.node_1), '007');
    tween(sunlight).to(0.5, { opacity: 0 });
    tween(cloud).to(1, { opacity: 0 });
    await this.startsAgain();
  }
  protected async onDollClothing() {
    const person = this.begin(this.node_1);
    const figure = this.figure(person);
    // The old look is spread first so that the new hat and dyes win while the rest stays: the
    // guard remains bald, the teacher loses his hat.
    Object.assign(figure, { costume: 'fur', look: { ...figure.look, hat: null, dyes: { main: 'forest', second: 'lime' } }, hold: null });
    for (const part of ['body/dino', 'body/dinoTail']) person.at(part).active = true;
    this.face(person, 'angry', 'stomp');
    await this.wait(1);
    // Here begin comes before the stop, as the cars brake only after he has stomped for a second.
    this.stops();
    this.says(person, '008-1');
    await this.walksOver(person, '008-2');
    await this.startsAgain();
  }
}
