import { Component, maybe, type Node, register, type Touch } from 'engine';
import { AudioManager } from 'services';

/** Seconds from one tick to the next. */
const TICK = 0.5;

/** Above -360 up to 0: hands turn clockwise. */
const wrapped = (angle: number): number => (angle - 360) % 360;

/** A face whose hands are turned with a finger. Hours pass only by turning: a touch alone changes nothing. */
export class Clock extends Component {
  static readonly EventType = { DRAG_POINT: 'DRAG_POINT', RELEASS_POINT: 'RELEASS_POINT' } as const;
  /** The hour and the minutes. */
  initTime = '00-00';
  hour = maybe();
  minute = maybe();
  /** Degrees for each unit that the finger moves. */
  sensitivity = 1;
  isSound = true;
  time: readonly [hour: number, minute: number] = [0, 0];
  private _isSounding = false;

  override load(): void {
    const [hour = 0, minute = 0] = this.initTime.split('-').map(Number);
    this.setTime([hour, minute]);
    // Where no minutes can be turned, a finger anywhere on the face means the hour.
    if (this.hour)
      for (const at of this.minute ? [this.hour] : [this.hour, this.node])
        this.hear(this.hour, this.dragHour, (reading) => [reading, this.time[1]], at);
    if (this.minute)
      this.hear(
        this.minute,
        () => {},
        (reading) => [this.time[0], 5 * reading],
      );
  }
  setTime(time: readonly [hour: number, minute: number]): void {
    this.time = time;
    if (this.hour) this.hour.angle = this._time2Angle(time[0]);
    if (this.minute) this.minute.angle = this._time2Angle(time[1] / 5);
  }
  /** The one that the hour hand points at, or almost. */
  get nearestHour(): number {
    return Math.round(-wrapped(this.hour?.angle ?? 0) / 30) % 12;
  }
  /** The hour that a hand has passed. */
  _angle2Hour(angle: number): number {
    return Math.max(0, Math.abs(Math.floor(wrapped(angle) / 30)) - 1);
  }
  _time2Angle(hour: number): number {
    return -30 * hour;
  }

  private hear(hand: Node, dragged: (hand: Node) => void, read: (reading: number) => readonly [number, number], at = hand): void {
    let isTurned = false;
    const move = (touch: Touch): void => {
      if (!this.enabled) return;
      touch.stop();
      isTurned = this.turn(hand, touch) || isTurned;
      dragged(hand);
    };
    const release = (): void => {
      if (!this.enabled || !isTurned) return;
      isTurned = false;
      this.setTime(read(this._angle2Hour(hand.angle)));
      this.node.emit(Clock.EventType.RELEASS_POINT, this.time);
    };
    at.on('touchMove', move, this);
    at.on('touchEnd', release, this);
    at.on('touchCancel', release, this);
  }
  /** It follows a finger that circles round its pivot. */
  private turn(hand: Node, { point, delta }: Touch): boolean {
    const pivot = hand.toWorld();
    const turned = (point.x > pivot.x ? delta.y : -delta.y) + (point.y > pivot.y ? -delta.x : delta.x);
    hand.angle += turned * this.sensitivity;
    return turned !== 0;
  }
  private readonly dragHour = (hand: Node): void => {
    hand.angle = wrapped(hand.angle);
    this.node.emit(Clock.EventType.DRAG_POINT, this._angle2Hour(hand.angle));
    if (!this.isSound || this._isSounding) return;
    this._isSounding = true;
    void AudioManager.playEffect('lv306_37_1');
    this.once(() => {
      this._isSounding = false;
    }, TICK);
  };
}
register({ '306_37_Clock': Clock });
