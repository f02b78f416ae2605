/*
 * Turns each unsuitable gift into a short run of cues. steps.tsx hangs the lists in `his` and
 * `hers` on its offers as jokes, and plays `applause` on the fourth board. A cue finds its target
 * by name alone: Mishaps puts pictures inside a figure, as `father/steam`, and Noises puts words
 * next to it, as `father-hiss`. A picture or noise renamed on one side must therefore be renamed
 * on the other. The clips that move pictures and bodies are defined here too.
 */
import { Worn } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import type { Cue, Reaction } from 'kits/story/cues';
import { Noise } from 'kits/story/Noise';
import { mishaps } from './drawings';

/**
 * The `as const` keeps the two literal names, from which One is made. With plain strings,
 * `NOISES[of]` would no longer be checked.
 */
const [HE, SHE] = ['father', 'mother'] as const;
type One = typeof HE | typeof SHE;
/**
 * The hyphen addresses a sibling of the figure, not a part of it. Without a sound the spread adds
 * nothing, so the key is absent rather than undefined: `cries(HE, 'hiss')` gives who
 * `father-hiss`, clip `heard` and meanwhile true. Since `noise` is any string, the compiler won't
 * catch one that NOISES lacks.
 */
const cries = (who: One, noise: string, sound?: string): Cue => ({ who: `${who}-${noise}`, clip: 'heard', meanwhile: true, ...(sound && { sound }) });
/**
 * The slash leads into the figure: `gets(HE, 'steam')` plays `comes` on `father/steam`. The type
 * admits any picture for either parent, so check that Mishaps hangs it on the one you name.
 */
const gets = (who: One, thing: keyof typeof mishaps): Cue => ({ who: `${who}/${thing}`, clip: 'comes', meanwhile: true });

/** What the things for the snow do to him, who wants to the beach. */
export const his = {
  hat: [gets(HE, 'steam'), cries(HE, 'hiss'), { who: HE, mood: 'dizzy' }],
  coat: [gets(HE, 'sweat'), { who: HE, mood: 'dizzy', clip: 'melts' }],
  // Hot, hot: it is in neither hand.
  potato: [
    { who: HE, hold: null, mood: 'scared', meanwhile: true },
    cries(HE, 'hot'),
    { who: `${HE}/potato`, clip: 'juggled' },
    { who: HE, hold: { L: 'roasted-sweet-potato' } },
  ],
  boots: [
    gets(HE, 'puddle'),
    cries(HE, 'squelch', 'lv501_fang'),
    { who: HE, clip: 'jump' },
    cries(HE, 'squelch', 'lv501_fang'),
    { who: HE, clip: 'jump' },
  ],
  skis: [{ who: HE, mood: 'scared', clip: 'skis' }],
  scarf: [gets(HE, 'muffle'), cries(HE, 'mumble'), { who: HE, clip: 'shake' }],
  snowman: [gets(HE, 'drips'), { who: HE, mood: 'scared', does: 'shiver' }, { who: HE, does: 'shiver' }],
} as const satisfies Record<string, Reaction>;

/** And those for the beach to her. */
export const hers = {
  hat: [gets(SHE, 'snow'), { who: SHE, clip: 'sinks' }],
  shirt: [gets(SHE, 'bumps'), cries(SHE, 'brr'), { who: SHE, does: 'shiver' }, { who: SHE, does: 'shiver' }],
  melon: [gets(SHE, 'icicles'), { who: SHE, mood: 'shocked', clip: 'tugs' }],
  sandals: [gets(SHE, 'toes'), { who: SHE, clip: 'jump' }, { who: SHE, clip: 'jump' }],
  board: [gets(SHE, 'wave'), { who: SHE, mood: 'scared', clip: 'surfs', sound: '300_ef_waterfade' }],
  // The bubble finds its place before she turns.
  ring: [
    { wait: 0.5 },
    cries(SHE, 'squeak', 'lv306_1_3'),
    { who: SHE, clip: 'turns' },
    cries(SHE, 'squeak', 'lv306_1_3'),
    { who: SHE, clip: 'turns' },
  ],
  crab: [{ wait: 0.4 }, cries(SHE, 'snip', '110_4_7'), { who: SHE, mood: 'scared', clip: 'jump' }, { who: SHE, clip: 'shake' }],
} as const satisfies Record<string, Reaction>;

/** In sandals one is applauded, and before he says so they can be seen. */
export const applause: Reaction = [1, 2].flatMap(() => [cries(HE, 'clap', 'lv501_fang'), { who: HE, clip: 'jump' }]);

/**
 * Shared by all the clips below. Their keys count from where a node already stands: `comes` rests
 * at y 0 for steam placed at 140 as well as for a muffle at -46.
 */
const onTop = { onTop: true } as const;
/** All of it is over before the next tray comes. */
const comes = clip(
  {
    active: { 0: true, 2.6: false },
    scale: { 0: 0.2, 0.3: [1, 'backOut'], 2.6: 1 },
    y: { 0.3: 0, 0.8: 7, 1.3: 0, 1.8: 7, 2.3: 0 },
    opacity: { 0: 1, 2.2: 1, 2.6: 0 },
  },
  onTop,
);
/**
 * Three throws of 0.7 seconds, from 84 to -84, back, and over again. Each peaks at 130 halfway,
 * slowing on the way up and gathering speed on the way down, and meets y 0 just as x reaches a
 * hand. The potato turns two and a half times (900 degrees) and vanishes at 2.1, after which the
 * next cue in `his.potato` puts one in his hand.
 */
const juggled = clip(
  {
    active: { 0: true, 2.1: false },
    x: { 0: 84, 0.35: 0, 0.7: -84, 1.05: 0, 1.4: 84, 1.75: 0, 2.1: -84 },
    y: { 0: 0, 0.35: [130, 'quadOut'], 0.7: [0, 'quadIn'], 1.05: [130, 'quadOut'], 1.4: [0, 'quadIn'], 1.75: [130, 'quadOut'], 2.1: [0, 'quadIn'] },
    angle: { 2.1: 900 },
  },
  onTop,
);
/**
 * Clips for the whole body, called by these keys in the cues. Each ends at its resting value, 0
 * for place and angle or 1 for scale, so that nobody stays bent and a clip can be played twice in
 * a row, as `turns` is for the ring. There the flip holds from 0.2 to 0.55, and the last stretch
 * to 0.9 is a pause before the next turn.
 */
const moves = {
  melts: clip({ scaleY: { 0.9: [0.8, 'sineInOut'], 1.8: 0.8, 2.1: [1, 'backOut'] }, scaleX: { 0.9: [1.1, 'sineInOut'], 1.8: 1.1, 2.1: 1 } }, onTop),
  skis: clip(
    {
      x: { 0.25: -26, 0.5: 26, 0.75: -26, 1: 26, 1.25: -26, 1.5: 26, 1.8: 0 },
      angle: { 0.25: 9, 0.5: -9, 0.75: 9, 1: -9, 1.25: 9, 1.5: -9, 1.8: 0 },
    },
    onTop,
  ),
  sinks: clip({ scaleY: { 0.3: 0.9, 1.9: 0.9, 2.1: [1, 'backOut'] } }, onTop),
  tugs: clip({ angle: { 0.3: 9, 0.4: -3, 0.8: 11, 0.9: -3, 1.3: 13, 1.4: 0 } }, onTop),
  surfs: clip({ y: { 0.4: 34, 0.8: 6, 1.2: 34, 1.6: 6, 2: 0 }, angle: { 0.4: 11, 0.8: -11, 1.2: 11, 1.6: -11, 2: 0 } }, onTop),
  turns: clip({ scaleX: { 0.2: -1, 0.55: -1, 0.75: 1, 0.9: 1 } }, onTop),
};

/**
 * Called as a plain function, not as a tag, because `worn` is a second argument and not a prop.
 * The picture starts inactive; `comes` or `juggled` switches it on at 0 and off again at its end.
 * Pass null for what needs no Worn, such as the puddle.
 */
const Gag = ({ of, x = 0, y = 0 }: { of: keyof typeof mishaps; x?: number; y?: number }, worn: Markup): Markup => (
  <Sprite name={of} picture={mishaps[of]} x={x} y={y} active={false}>
    <ClipPlayer clips={{ comes, juggled }} />
    {worn}
  </Sprite>
);

/** On the body of each, out of sight until it is wrong. */
export const Mishaps = ({ of }: { of: One }): Markup => (
  <>
    <ClipPlayer clips={moves} />
    {of === HE ? (
      <>
        {Gag({ of: 'steam', y: 140 }, <Worn />)}
        {Gag({ of: 'sweat', y: 20 }, <Worn on="face" />)}
        {Gag({ of: 'potato', y: 96 }, null)}
        {Gag({ of: 'puddle', y: -4 }, null)}
        {Gag({ of: 'muffle', y: -46 }, <Worn on="face" />)}
        {Gag({ of: 'drips', y: -40 }, <Worn on="face" />)}
      </>
    ) : (
      <>
        {Gag({ of: 'snow', y: 122 }, <Worn />)}
        {Gag({ of: 'bumps', y: 0 }, <Worn on="face" />)}
        {Gag({ of: 'icicles', y: -4 }, <Worn on="face" />)}
        {Gag({ of: 'toes', y: 4 }, null)}
        {Gag({ of: 'wave', y: -10 }, null)}
      </>
    )}
  </>
);

/**
 * The keys become node names, `hiss` under father being `father-hiss`, and have to match what
 * `cries` is given. A noise without an entry in HEIGHTS appears at y 60.
 */
const NOISES = {
  father: { hiss: '滋——', hot: '烫！烫！', squelch: '咕叽', mumble: '唔唔！', clap: '啪！啪！' },
  mother: { brr: '哆嗦', squeak: '吱——', snip: '咔嚓' },
} as const;
/** Above the hat, and below the sandals. */
const HEIGHTS: Readonly<Record<string, number>> = { snip: 440, clap: -84 };
/** Beside them, so that no letter is mirrored. */
export const Noises = ({ of }: { of: One }): Markup =>
  Object.entries(NOISES[of]).map(([name, text]) => <Noise name={`${of}-${name}`} text={text} y={HEIGHTS[name] ?? 60} />);
