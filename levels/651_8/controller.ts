import { Comes } from 'kits/runner/Comes';
import { LevelCtrl_CounterRunner } from 'kits/runner/CounterRunner';
import type { Offers, Side } from 'kits/runner/GatePlate';
import type { Reaction } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';
import { BubbleAt } from 'kits/story/Speech';
import { dressed, lost, won } from './ending';
import { lines } from './lines';
import { bands, items, limits, plates } from './weight';

/** What he thinks of each weight. */
const REMARKS = [lines.toys, lines.toys, lines.toys, lines.toys, lines.bath, lines.full];

const setsOut: Reaction = [
  { who: 'hero', says: lines.trip },
  { who: 'chair', clip: 'jelly', sound: '110_4_8', meanwhile: true },
  { who: 'laoqian', mood: 'shocked', meanwhile: true },
  { who: 'hero', says: lines.off },
  { who: 'laoqian', mood: 'bored', meanwhile: true },
  { who: 'role2', says: lines.limit },
  { who: 'dayong', says: lines.walk },
];

/** An emperor's sedan chair has to become light enough for a bridge. */
export class lv651_8_LevelCtrl extends LevelCtrl_CounterRunner {
  override weightcount = 2400;
  override bounds = { least: 70, whole: 'down' } as const;
  override wants = 'less' as const;
  override lvdata = limits;
  override bands = bands;
  override itemdata = items;
  override gameitemlist = plates.map(() => [3, 4, 3, 3, 2, 3]);
  override droptime = 1.2;
  override levelplatedata = plates;
  private remark: Line | undefined = lines.full;
  private readonly said = new Set<Line>();
  /** He has put on what nobody can see. */
  private clothes: Side | null = null;

  override async play() {
    void this.ready();
    await this.tell(setsOut, 'role2');
    await this.RunGame();
    this.halt();
    await this.gameEnd();
  }

  private get isLight() {
    return this.weightcount <= 97;
  }
  protected override get isWon() {
    return this.isLight && !this.clothes;
  }
  protected override counted(value: number) {
    return { text: `${value}斤` };
  }

  /** He waits until the gates have gone by before he says what he thinks. */
  protected override async rest(): Promise<void> {
    const remark = REMARKS[this.rolelv];
    if (!remark || remark === this.remark) return;
    this.remark = remark;
    if (this.said.has(remark)) return;
    this.said.add(remark);
    if (remark === lines.bath) void this.clip('bathtub', 'leaves');
    if (remark === lines.toys) {
      void this.clip('toys', 'leaves');
      void this.clip('snacks', 'popIn');
    }
    await this.say('hero', remark);
    if (remark === lines.toys) void this.clip('snacks', 'popOut');
  }

  /** Between the last two gates there is room, and somebody beside the road who knows better. */
  override async dropNodemvoe(offers: Offers): Promise<void> {
    if (offers.between)
      for (const who of ['tailor', 'xiaoman']) {
        // Before the gates, which would hide what they think of them.
        const road = this.find('map');
        road.add(this.find(who), road.children.indexOf(this.plate.node) + 1);
        void this.find(who).the(Comes).come(this.platetime);
      }
    await super.dropNodemvoe(offers);
  }
  protected override passBetween(): void {
    void this.perform([
      { who: 'dayong', clip: 'shake', meanwhile: true },
      { who: 'laoqian', clip: 'shake' },
    ]);
  }
  protected override async pass(side: Side): Promise<void> {
    if (this.gamestep < plates.length - 1) return super.pass(side);
    // Nothing praises him for these.
    this.plate.take(side);
    this.clothes = side;
    void this.perform(dressed(side, this.rolelv));
  }

  private async gameEnd(): Promise<void> {
    const { isLight, isWon } = this;
    await this.blackout();
    this.find('end').active = true;
    this.find('place').add(this.find('chair'));
    // Nothing comes here that his words could hide.
    this.find('dayong').the(BubbleAt).remove();
    await this.perform(isWon ? won : lost(this.clothes !== null, isLight));
    if (isWon) await this.finale({ on: 'poster', cast: 'all' });
    if (isWon) this.win();
    else this.lose();
  }
}
