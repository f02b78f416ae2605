import type { Node } from 'engine';
import { AudioManager } from 'services';
import { FindLevel } from './FindLevel';
import { FloatCount } from './FloatCount';

const pass = (): void => {};
/** What belongs to a spot and may stand out from it. */
const partsOf = (spot: Node): Node[] => spot.children.filter(({ name, width }) => (name === 'trace' || name === 'rect') && width > 0);

/**
 * One wide picture with things to find. What lies below a spot as "mark" is seen from its find on;
 * until then its "trace" plays a clip now and then, or the spot gives a little if it has none.
 * A tap on the trace is one on the spot, also where it stands out from that; so is one on a "rect".
 */
export abstract class LevelCtrl_PanoramaFind extends FindLevel {
  override findSound: string = AudioManager.audioName.FINDWORD_SUCCESS;
  totalCount = 0;

  override load(): void {
    super.load();
    const count = this.node.the(FloatCount);
    count.aniOpration = { stayTime: 0 };
    this.totalCount = this.useful().length;
    count.init(this.totalCount, 0, '$1/$2');
    for (const part of this.useful().flatMap(partsOf)) part.on('touchStart', pass, this);
    this.node.on('found', (_: number, spot: Node) => this.mark(spot), this);
    this.giveSigns();
  }
  /** Found so far. */
  get num(): number {
    return this.totalCount - this.useful().length;
  }

  /** Settles when all is found, and the last find has had its say. */
  async search(): Promise<void> {
    await this.allFound();
    this.decide('won');
    await this.settled();
  }

  private mark(spot: Node): void {
    for (const part of partsOf(spot)) part.off('touchStart', pass, this);
    const mark = spot.child('mark');
    if (mark) void this.clip(mark, 'popIn');
  }
}
