import { type Clip, clip } from './clip';

const onTop = { onTop: true } as const;
const loop = { onTop: true, loops: true } as const;

/** Clips that every node knows by name. They come on top of whatever it is and does, and leave it as it was. */
export const USUAL_CLIPS = {
  popIn: clip({ active: { 0: true }, scale: { 0: 0, 0.35: [1, 'backOut'] } }, onTop),
  /** It is hidden at the end. */
  popOut: clip({ scale: { 0.25: [0, 'backIn'] }, active: { 0.25: false } }, onTop),
  fadeIn: clip({ active: { 0: true }, opacity: { 0: 0, 0.5: 1 } }, onTop),
  /** It is hidden at the end. */
  fadeOut: clip({ opacity: { 0.5: 0 }, active: { 0.5: false } }, onTop),
  /** Falls from above and bounces. */
  drop: clip({ active: { 0: true }, y: { 0: 600, 0.7: [0, 'bounceOut'] }, opacity: { 0: 0, 0.1: 1 } }, onTop),
  jump: clip({ y: { 0.2: [90, 'quadOut'], 0.4: [0, 'quadIn'] }, scaleY: { 0.1: 1.08, 0.4: 1, 0.47: 0.9, 0.56: 1 } }, onTop),
  /** No, not that one. */
  shake: clip({ x: { 0.05: -14, 0.15: 14, 0.25: -10, 0.35: 8, 0.42: 0 } }, onTop),
  /** A thing that does not fit. */
  wobble: clip({ angle: { 0.08: 15, 0.22: -15, 0.34: 9, 0.44: -6, 0.52: 0 } }, onTop),
  /** A figure says yes. */
  nod: clip({ angle: { 0.12: -7, 0.24: 0, 0.36: -7, 0.5: 0 }, y: { 0.12: -8, 0.24: 0, 0.36: -8, 0.5: 0 } }, onTop),
  /** Squeezed and let go. */
  jelly: clip({ scaleX: { 0.5: [1.2, 'jelly'] }, scaleY: { 0.5: [1 / 1.2, 'jelly'] } }, onTop),
  spin: clip({ angle: { 0.5: [360, 'cubicInOut'] } }, onTop),
  /** Look here. */
  beat: clip({ scale: { 0.12: [1.15, 'quadOut'], 0.3: [1, 'quadIn'], 0.42: [1.1, 'quadOut'], 0.6: [1, 'quadIn'] } }, onTop),

  breathe: clip({ scaleY: { 0.5: [1.02, 'sineInOut'], 1: [1, 'sineInOut'] } }, loop),
  sway: clip({ angle: { 0.6: [4, 'sineOut'], 1.8: [-4, 'sineInOut'], 2.4: [0, 'sineIn'] } }, loop),
  float: clip({ y: { 0.8: [14, 'sineInOut'], 1.6: [0, 'sineInOut'] } }, loop),
  pulse: clip({ scale: { 0.4: [1.08, 'sineInOut'], 0.8: [1, 'sineInOut'] } }, loop),
  flicker: clip({ opacity: { 0.08: 0.5, 0.16: 1, 0.5: 1, 0.56: 0.6, 0.64: 1, 1.1: 1 } }, loop),
  tremble: clip({ x: { 0.03: 4, 0.09: -4, 0.12: 0 } }, loop),
  turn: clip({ angle: { 2: 360 } }, loop),
} as const satisfies Readonly<Record<string, Clip>>;

/** One that shows nobody who was hidden, such as a shake of the head. */
export const isGesture = (name = ''): boolean =>
  name in USUAL_CLIPS && !USUAL_CLIPS[name as UsualClip].tracks.some(({ field }) => field === 'active');

export type UsualClip = keyof typeof USUAL_CLIPS;
