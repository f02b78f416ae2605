import { Component, link, type Node, type Point, register, tween } from 'engine';
import { TuneClock } from 'kits/clock/TuneClock';
import { chartTime, noteSpeed } from './chart';

type TriggerState = 'NONE' | 'CAN' | 'PERFECT' | 'FAIL' | 'DONE' | 'MISS';

/** One thing on its way along the counter. */
export class Trigger extends Component {
  state: TriggerState = 'NONE';
  /** When it crosses the noodle: its key in the chart. */
  timing = '';
  /** Its colour. */
  keyType = 0;
}

/** What the node hears. */
export const EventType = {
  ON_TRIGGER_SUCC: 'trigger_succ',
  ON_TRIGGER_FAIL: 'triggerFail',
  ON_TRIGGER_MISS: 'triggerMiss',
  ALL_TRIGGER: 'allTrigger',
} as const;

/** Along the counter, seen from the noodle. Both lie a little behind it: a tap counts when the finger lifts, and that is later than it feels. */
const ZONES = { CAN: [-95, 45], PERFECT: [-55, 5] } as const;
const isIn = (x: number, [from, to]: readonly [number, number]): boolean => x >= from && x <= to;
/** Beyond it nothing is to be seen. */
const SIGHT = 640;

/** Moves the notes in time with the tune, and judges taps. Its node lies on the line that they cross. */
export class Generate extends Component {
  clock = link(TuneClock);
  /** Into it goes whatever was hit. */
  bowl = link();
  noteSpeed = noteSpeed;
  /** Hits in a row. */
  combo = 0;
  /** Those that can still be hit or missed, in the order of the chart. */
  private triggers: Trigger[] = [];
  private last: Trigger | undefined;

  override enable(): void {
    const isToCome = ({ timing, isAlive }: Trigger): boolean => isAlive && Number(timing) > this.currentTime;
    this.triggers = this.node
      .all(Trigger)
      .filter(isToCome)
      .sort((a, b) => Number(a.timing) - Number(b.timing));
    this.last = this.triggers.at(-1);
    this.updateTime();
  }
  override disable(): void {
    this.triggers = [];
  }
  override update(): void {
    this.updateTime();
  }

  /** On the chart's clock. */
  get currentTime(): number {
    return chartTime(this.clock.place);
  }
  /** Puts a note where it is now, and tells how far that is from the noodle. */
  place({ node, timing }: Trigger): number {
    const x = this.noteSpeed * (Number(timing) - this.currentTime);
    Object.assign(node, { x, active: x < SIGHT });
    return x;
  }

  private updateTime(): void {
    for (const one of [...this.triggers]) {
      const x = this.place(one);
      one.state = isIn(x, ZONES.PERFECT) ? 'PERFECT' : isIn(x, ZONES.CAN) ? 'CAN' : 'NONE';
      if (x < ZONES.CAN[0]) this.judge(one, 'MISS');
    }
  }

  /** A tap on the button of a colour; false if nothing lies on the noodle. */
  trigger(type: number): boolean {
    const near = this.triggers.filter(({ state }) => state !== 'NONE');
    const meant = near.find(({ keyType }) => keyType === type);
    if (meant) this.judge(meant, 'DONE');
    else if (near[0]) this.judge(near[0], 'FAIL');
    return near.length > 0;
  }

  private judge(one: Trigger, outcome: 'DONE' | 'FAIL' | 'MISS'): void {
    const isPerfect = one.state === 'PERFECT';
    one.state = outcome;
    this.triggers = this.triggers.filter((other) => other !== one);
    this.combo = outcome === 'DONE' ? this.combo + 1 : 0;
    if (outcome === 'DONE') {
      this.fly(one.node);
      this.node.emit(EventType.ON_TRIGGER_SUCC, isPerfect, this.combo, one.keyType);
    } else {
      fall(one.node);
      this.node.emit(outcome === 'FAIL' ? EventType.ON_TRIGGER_FAIL : EventType.ON_TRIGGER_MISS);
    }
    if (one === this.last) this.node.emit(EventType.ALL_TRIGGER);
  }
  /** In a high arc. */
  private fly(note: Node): void {
    const from: Point = note.position;
    const to = this.bowl.placeIn(this.node);
    tween(note)
      .run(0.55, (k) => {
        const up = 4 * 190 * k * (1 - k);
        Object.assign(note, { x: from.x + (to.x - from.x) * k, y: from.y + (to.y - from.y) * k + up, angle: -400 * k, scale: 1 - 0.45 * k });
      })
      .call(() => {
        note.active = false;
        this.bowl.emit('plop');
      });
  }
}
const fall = (note: Node): void => void tween(note).by(0.1, { y: 10 }).by(0.5, { y: -100, opacity: -255 }, 'backIn');
register({ Generate, Trigger });
