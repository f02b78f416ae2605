import { AudioMag } from './AudioManager';
import { ListenerManager } from './ListenerManager';
import { waitingEndFunc, waitingFunc, waitingStartFunc } from './loading/WaitingLayer';
import { Platforms_Android } from './Platforms_Android';

/** What the phone's host, and whoever looks in from outside, finds on the page. */
Object.assign(globalThis, {
  Platforms_Android: Platforms_Android.getInstance(),
  listenerMag: ListenerManager.getInstance(),
  AudioMag,
  waitingStartFunc,
  waitingFunc,
  waitingEndFunc,
});
