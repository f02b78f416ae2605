import { Figure, Thing } from 'art/components';
import { type Node, register } from 'engine';
import { FindLevel, type Finds } from 'kits/find/FindLevel';
import { FloatCount } from 'kits/find/FloatCount';
import { Ride } from 'kits/ride/Ride';
import type { Cue, Reaction } from 'kits/story/cues';
import { SOFTLY } from 'kits/story/Speech';
import type { Answers } from 'kits/story/StoryLevel';
import { write } from 'kits/story/write';
import { lines } from './lines';

/** Units a second for each km/h. */
const PACE = 6.5;
const EACH = 88;

/** What 钱总 says of it, and what else is seen at once. */
const protests = (no: keyof typeof lines, ...cues: readonly Cue[]): Reaction => [
  { sound: 'lv316_13_throw' },
  ...cues.map((cue) => ({ ...cue, meanwhile: true })),
  { who: 'boss', says: lines[no] },
];

/** A taxi takes off as soon as 钱总 has lost enough. */
export class LevelCtrl_316_13 extends FindLevel {
  override manner = SOFTLY;
  override worth: Readonly<Record<number, number>> = { 1: 5, 2: 20, 3: 50, 4: 8, 5: 7, 6: 2, 7: 25, 8: 18, 9: 25, 10: 20 };
  override finds: Finds = {
    1: protests(1, { who: 'string', shown: false }, { who: 'bag', to: { y: 34, scaleY: 0.62 }, ease: 'backOut' }),
    2: protests(2, { who: 'notes', shown: true, to: { x: -580, y: -60 }, ease: 'quadIn', seconds: 1 }),
    3: protests(3, { who: 'taxi', to: { angle: 0 }, ease: 'jelly', seconds: 0.8 }, { who: 'pilot', mood: 'laughing', sound: 'lv316_13_boing' }),
    4: protests(4, { who: 'parachute', clip: 'popIn', sound: 'lv316_13_dog' }),
    5: protests(5),
    6: protests(6),
    // With the mountain on the roof gone, his words come down to him, but not onto the pilot's face when the nose goes up, nor onto his flag.
    7: [{ who: 'words', to: { x: -150, y: 130 }, seconds: 0 }, ...protests(7)],
    8: protests(8),
    9: protests(9, { who: 'cases', clip: 'burst' }),
    10: protests(10),
  };
  override asides: Answers = {
    pilot: [{ who: 'pilot', mood: 'cheeky', clip: 'nod' }],
    boss: [{ who: 'boss', mood: 'angry', clip: 'shake' }],
    meter: [[() => this.charge(1), { who: 'meter', clip: 'jelly', sound: 'redpacket_click' }]],
    bag_1: [{ who: 'bag', clip: 'jelly', sound: 'lv316_13_boing' }],
    wing: [{ who: 'wing', clip: 'wobble', sound: 'lv316_13_boing' }],
    guard: [{ who: 'guard', mood: 'shocked', does: 'jump' }],
  };
  /** These come out of what is tapped, and fly instead of it. */
  private readonly contents: Readonly<Record<number, string>> = { 1: 'jewels', 5: 'pants' };
  private carSpeed = 60;
  private fare = 8;

  override async play() {
    this.drive(0);
    this.node.the(FloatCount).init(240, this.carSpeed, '当前：$1km/h;目标：$2km/h');
    const guard = this.find('guard').the(Figure);
    // He waves faster each time he comes by.
    const hurry = (): void => {
      guard.speed += 0.4;
    };
    guard.node.on('again', hurry, this);
    await this.allFound();
    this.decide('won');
    this.find('body').the(Thing).shadow = false;
    void this.perform([
      { who: 'airfield', to: { y: -260 }, seconds: 2.4, ease: 'quadIn', meanwhile: true },
      { who: 'taxi', to: { y: 70, angle: 9 }, seconds: 2, ease: 'sineInOut' },
    ]);
    await this.settled();
    await this.poster('flight');
    this.win();
  }

  private drive(faster: number): void {
    this.carSpeed += faster;
    this.node.the(Ride).speed = this.carSpeed * PACE;
    const mood = this.carSpeed < 120 ? 'smug' : this.carSpeed < 200 ? 'scared' : 'crying';
    this.find('boss').the(Figure).mood = mood;
  }
  private charge(yuan: number): void {
    this.fare += yuan;
    write(this.find('fare'), `${this.fare}`);
  }

  /** It flies off behind the car, and from there to its slot. */
  protected override async bring(id: number, node: Node): Promise<void> {
    // However fast they are by now, one sees what flies off.
    const seconds = Math.max(1, (720 + node.x) / this.carSpeed / 10);
    this.drive(this.worth[id] ?? 0);
    this.charge(EACH);
    const thing = await this.unpack(id, node);
    await this.node.the(Ride).fling(thing, { to: { x: -720, y: -180 }, turns: -2, seconds });
    await super.bring(id, thing);
  }
  private async unpack(id: number, node: Node): Promise<Node> {
    // It lies at the very end of the car: without a moment up here it would be gone before anybody sees what hangs on it.
    if (id === 10) await this.perform([{ who: node, to: { x: -262, y: -112, scale: 1.15 }, seconds: 0.25, ease: 'backOut' }, { wait: 0.5 }]);
    const name = this.contents[id];
    if (name === undefined) return node;
    node.active = id !== 5;
    await this.perform([{ who: name, clip: 'popIn' }, { wait: 0.5 }]);
    return this.find(name);
  }
}
register({ '316_13_LevelCtrl': LevelCtrl_316_13 });
