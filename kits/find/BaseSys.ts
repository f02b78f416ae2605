import { Component, type Handler, Listeners, type Listening } from 'engine';

/** Acts on all entities of one class, and tells of it on an event target of its own. */
export abstract class BaseSys extends Component {
  /** What it takes from the player while this is off is lost. */
  interactable = true;
  private readonly _eventTarget = new Listeners();

  on(type: string, fn: Handler, owner?: Listening): void {
    this._eventTarget.on(type, fn, owner);
  }
  /** With a function first, it is the timer that every component has. */
  override once(fn: () => void, seconds?: number): void;
  override once(type: string, fn: Handler, owner?: Listening): void;
  override once(what: string | (() => void), more?: number | Handler, owner?: Listening): void {
    if (typeof what === 'string') this._eventTarget.on(what, more as Handler, owner, true);
    else super.once(what, more as number);
  }
  off(type: string, fn?: Handler, owner?: Listening): void {
    this._eventTarget.off(type, fn, owner);
  }
  targetOff(owner: Listening): void {
    this._eventTarget.offOwner(owner);
  }
  hasEventListener(type: string): boolean {
    return this._eventTarget.has(type);
  }
  emit(type: string, ...data: unknown[]): void {
    this._eventTarget.emit(type, ...data);
  }
  dispatchEvent(event: { readonly type: string }): void {
    this._eventTarget.emit(event.type, event);
  }
  removeAll(what: string | Listening): void {
    if (typeof what === 'string') this.off(what);
    else this.targetOff(what);
  }
  clear(): void {
    this._eventTarget.clear();
  }
}
