import { type Component, type Handler, Listeners } from 'engine';

/** What the shell's screens, the bars and the running level tell each other. */
export const ListenerType = {
  GOLD: 'GOLD',
  RESTART_GAME: 'RESTART_GAME',
  BACK_TO_MAIN: 'BACK_TO_MAIN',
  UPDATE_LEVEL_DATA: 'UPDATE_LEVEL_DATA',
  NEXT_GAME: 'NEXT_GAME',
  SHOW_POPULARLEVELLAYER: 'SHOW_POPULARLEVELLAYER',
  REHANDLING_ITEM_BTNCLICK: 'REHANDLING_ITEM_BTNCLICK',
  REHANDLING_UP_CHOOSE: 'REHANDLING_UP_CHOOSE',
  LEVELUI: 'LEVELUI',
  BOXLAYER: 'BOXLAYER',
  OPENBOXLAYER: 'OPENBOXLAYER',
  limitopenBoxLayer: 'limitopenBoxLayer',
  OPENTITLELAYER: 'OPENTITLELAYER',
  REDPACKETLAYER: 'REDPACKETLAYER',
  REFRESH_GOLDBAR: 'UI_REFRESH_GOLDBAR',
  REFRESH_ENERGYBAR: 'REFRESH_ENERGYBAR',
  OPEN_ADDENERGYLAYER: 'OPEN_ADDENERGYLAYER',
  OPEN_ADDGOLDYLAYER: 'OPEN_ADDGOLDYLAYER',
  FAIL_LAYER: 'FAIL_LAYER',
  SUCCESS_LAYER: 'SUCCESS_LAYER',
  STOP_TIME: 'STOP_TIME',
  RECOVER_TIME: 'RECOVER_TIME',
  refreshhitBtn1: 'refreshhitBtn1',
  refreshhitBtn2: 'refreshhitBtn2',
  VIDEO_BEGINS: 'VIDEO_BEGINS',
  VIDEO_ENDS: 'VIDEO_ENDS',
  SHOW_TAP: 'SHOW_TAP',
  UnlokLevel: 'UnlokLevel',
  TIME_OVER: 'TIME_OVER',
  RESET_Time: 'RESET_Time',
} as const;

/** The one event bus. A handler runs with its caller as `this`, and ends with it. */
export class ListenerManager {
  private static readonly mInstance = new ListenerManager();
  private readonly listeners = new Listeners();

  static getInstance(): ListenerManager {
    return ListenerManager.mInstance;
  }

  register(type: string, caller: Component, handler: Handler): void {
    this.listeners.on(type, handler, caller);
  }
  trigger(type: string, ...args: unknown[]): void {
    this.listeners.emit(type, ...args);
  }
  /** The record of exactly this handler; null if there is none or something is missing. */
  find(type: string, caller: Component | null, handler: Handler | null): { mListener: Handler } | null {
    return caller && handler && this.listeners.has(type, handler, caller) ? { mListener: handler } : null;
  }
  has(type: string, caller: Component | null, handler: Handler | null): boolean {
    return this.find(type, caller, handler) !== null;
  }
  removeBy(type: string, caller: Component): void {
    this.listeners.off(type, undefined, caller);
  }
  removeByCaller(caller: Component): void {
    this.listeners.offOwner(caller);
  }
  removeAll(): void {
    this.listeners.clear();
  }
}
