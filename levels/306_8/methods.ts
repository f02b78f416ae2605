/** Eight ways to wake her, by the numbers of their icons. Seven of them don't. */
import type { Cue, Reaction } from 'kits/story/cues';

/** What she takes up, asleep, with a sound of hers. No water comes when she has no umbrella any more. */
const answers = (look: string, sound: string): Reaction => [
  { who: 'jets', shown: false },
  { who: 'beauty', look, sound, meanwhile: true },
];
/** What strikes has its head on the left. */
const blows = (who: string, sound: string, times: number): Reaction =>
  Array.from(
    { length: times },
    (): Reaction => [
      { who, to: { angle: -15 }, seconds: 0.3, ease: 'sineOut' },
      { who, to: { angle: 35 }, seconds: 0.2, ease: 'backIn', sound },
    ],
  ).flat();

export interface Method {
  readonly no: number;
  /** One of these is dropped on the other, or it is tapped as often as one likes. */
  readonly what: string;
  readonly on?: string;
  /** What is seen close up before she answers, and what leads to it. */
  readonly closeUp?: string;
  readonly begins?: Cue;
  readonly does: Reaction;
}

export const methods: readonly Method[] = [
  {
    no: 1,
    what: 'pistol',
    on: 'role',
    does: [
      { who: 'gun', clip: 'popIn' },
      ...answers('nv1', 'lv306_8_4'),
      { who: 'jets', shown: true, sound: 'lv306_8_10', meanwhile: true },
      { who: 'guard', does: 'shiver', meanwhile: true },
      { wait: 2.6 },
      { who: 'jets', shown: false },
      { who: 'gun', clip: 'popOut' },
    ],
  },
  {
    no: 2,
    what: 'phone',
    does: [
      { who: 'ring', shown: true, sound: 'lv306_4_4' },
      { who: 'phone', clip: 'shake' },
      ...answers('nv5', 'lv306_8_3'),
      { who: 'phone', clip: 'tremble', meanwhile: true },
      { wait: 1.6 },
      { who: 'ring', shown: false },
      { who: 'phone', clip: 'shake' },
    ],
  },
  {
    no: 3,
    what: 'stinky',
    on: 'role',
    does: [...answers('nv3', 'lv306_8_2'), { who: 'guard', mood: 'dizzy', meanwhile: true }, { wait: 2.2 }, { who: 'guard', mood: 'asleep' }],
  },
  {
    no: 4,
    what: 'feather',
    on: 'role',
    does: [
      ...answers('nv4', 'lv306_8_3'),
      { who: 'foot', clip: 'popIn', sound: 'lv306_8_7' },
      { who: 'foot', clip: 'wobble' },
      { who: 'foot', clip: 'wobble', sound: 'lv306_8_7' },
      { who: 'foot', clip: 'wobble' },
      { who: 'foot', clip: 'popOut' },
    ],
  },
  {
    no: 5,
    what: 'lamp',
    does: [
      { who: 'lamp', look: 'on', to: { y: 410 }, seconds: 0.8, ease: 'backOut', sound: 'lv306_8_5' },
      { who: 'cone', shown: true, to: { opacity: 255 }, seconds: 0.3, meanwhile: true },
      ...answers('nv5', 'lv306_8_3'),
      { wait: 2 },
      // Whoever has tapped twice sees it go out only once.
      { who: 'cone', to: { opacity: 0 }, seconds: 0.3 },
      { who: 'lamp', look: 'off', to: { y: 470 }, seconds: 0.8 },
    ],
  },
  {
    no: 6,
    what: 'remote',
    on: 'aircon',
    begins: { who: 'aircon', look: 'cool', how: 'jelly', sound: 'lv306_8_8', wait: 1.2 },
    closeUp: 'chill',
    does: [...answers('nv6', 'lv306_8_2'), { wait: 2.2 }, { who: 'aircon', look: 'off' }],
  },
  {
    no: 7,
    what: 'mallet',
    on: 'gong',
    does: [
      { who: 'striker', shown: true },
      ...blows('striker', 'lv306_8_9', 2),
      ...answers('nv7', 'lv306_8_4'),
      { who: 'gong', look: 'struck' },
      ...blows('striker', 'lv306_8_9', 3),
      { who: 'striker', shown: false },
      { wait: 1 },
      { who: 'gong', look: 'still' },
    ],
  },
];
/** What only makes something else of a thing. */
export const makings = {
  socks: {
    on: 'tofu',
    does: [
      { who: 'socks', shown: false },
      { who: 'tofu', shown: false, sound: 'lv306_8_6' },
      { who: 'stinky', clip: 'popIn' },
    ],
  },
  hammer: {
    on: 'cock',
    does: [
      { who: 'breaker', shown: true },
      ...blows('breaker', 'lv306_1_1', 1),
      { who: 'cock', look: 'cracked' },
      ...blows('breaker', 'lv306_1_1', 2),
      { who: 'breaker', shown: false, sound: 'lv306_8_11' },
      { who: 'cock', look: 'broken', how: 'jelly', meanwhile: true },
      { who: 'hen', clip: 'popIn', sound: 'lv306_8_hen' },
      // She leaves it behind: in front of her it would hide her.
      { who: 'hen', look: 'runs', to: { x: -700, y: -260 }, seconds: 1.6, meanwhile: true },
      { wait: 0.7 },
      { who: 'feather', clip: 'popIn' },
    ],
  },
} satisfies Readonly<Record<string, { readonly on: string; readonly does: Reaction }>>;
