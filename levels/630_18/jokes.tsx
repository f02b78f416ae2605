import { Figure, Prop } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import type { Cue, Reaction } from 'kits/story/cues';
import { Noise } from 'kits/story/Noise';
import * as art from './drawings';

export const GUARDS = ['guard0', 'guard1', 'guard2', 'guard3'];
const rings = (who: string): Cue => ({ who, clip: 'heard', sound: 'lv630_18_bell', wait: 0.35, meanwhile: true });
/** Left, right, left. */
export const tinkles = (times: number): Reaction => Array.from({ length: times }, (_, i) => [rings(`ding${i % 2}`), { wait: 0.4 }]).flat();

/** What a palace does to a nobody. */
export const jokes = {
  gold: [
    { who: 'gleam', clip: 'shines', sound: 'lv630_18_shine', meanwhile: true },
    { wait: 0.7 },
    // They sleep on.
    ...GUARDS.map((who) => ({ who, adds: ['shades' as const], clip: 'jelly', meanwhile: true })),
  ],
  bells: tinkles(6),
  pearls: [
    { who: 'pearl', clip: 'rolls', sound: 'lv630_18_pearl', meanwhile: true },
    { wait: 2 },
    { who: 'follower', clip: 'pounces' },
    { who: 'mine', clip: 'heard' },
  ],
  pins: [{ who: 'hooked', clip: 'drags', sound: 'lv630_18_snore' }],
  rouge: [{ who: 'admirer', clip: 'leans', sound: 'lv630_18_kiss' }],
  phoenix: [{ who: 'peacock', clip: 'opens', sound: 'lv630_18_fan' }],
  jade: tinkles(4),
} as const satisfies Record<string, Reaction>;

const gone = { 0: true, 3: false } as const;
const shines = clip(
  { active: gone, scale: { 0: 0.2, 0.4: [1, 'backOut'], 3: 1 }, angle: { 0: 0, 3: 24 }, opacity: { 0: 0, 0.2: 1, 2.4: 1, 3: 0 } },
  { onTop: true },
);
const opens = clip(
  {
    active: { 0: true, 3.2: false },
    opacity: { 0: 0, 0.2: 1, 2.8: 1, 3.2: 0 },
    './tail': { scale: { 0: 0.2, 0.3: 0.2, 0.8: [1, 'backOut'] }, angle: { 0.9: 0, 1.1: 5, 1.3: -5, 1.5: 5, 1.7: -5, 1.9: 0 } },
  },
  { onTop: true },
);
/** On the walls and the road, below all that can be read. */
export const Gleam = (): Markup => (
  <node name="lit" y={-270}>
    {/* So large that no ray ends in the sky, on a tall phone either. */}
    <Sprite name="gleam" picture={art.gleam} scale={1.35} active={false}>
      <ClipPlayer clips={{ shines }} />
    </Sprite>
  </node>
);

/** She throws it herself. */
export const Peacock = (): Markup => (
  <node name="peacock" scale={1.25} opacity={190} active={false}>
    <ClipPlayer clips={{ opens }} />
    <Sprite name="tail" picture={art.fan} />
    <Sprite picture={art.peacock} />
  </node>
);

const drags = clip(
  {
    active: gone,
    x: { 0: -420, 0.4: [0, 'quadOut'], 2.5: 0, 3: [-420, 'quadIn'] },
    angle: { 0.4: 0, 0.8: 5, 1.2: -3, 1.6: 5, 2: -3, 2.5: 0, 3: -60 },
  },
  { onTop: true },
);
/** He holds on to his halberd, and it to her hair. */
export const Hooked = (): Markup => (
  <node name="hooked" x={128} y={20} zIndex={-1} active={false}>
    <ClipPlayer clips={{ drags }} />
    <Figure who="guard" look={art.GUARD} mood="asleep" angle={-16} scale={0.76} />
    <Sprite picture={art.halberd} x={24} y={60} angle={28} />
  </node>
);

const leans = clip({ active: gone, x: { 0: -260, 0.5: [0, 'quadOut'], 2.5: 0, 3: [-260, 'quadIn'] } }, { onTop: true });
/** Of whom does he dream? */
export const Admirer = (): Markup => (
  <node name="admirer" x={-300} y={-420} active={false}>
    <ClipPlayer clips={{ leans }} />
    <Figure who="guard" look={art.GUARD} mood="asleep" angle={-16} />
    <Prop of="two-hearts" size={120} isCentred x={130} y={410} light="day">
      <ClipPlayer usual="pulse" auto />
    </Prop>
  </node>
);

/** Down to the ground, and along to somebody who can use it. */
const rolls = clip(
  {
    active: { 0: true, 2.25: false },
    x: { 0: 200, 0.4: 120, 1.6: [-70, 'quadOut'], 2.25: -70 },
    y: { 0: 240, 0.4: [-70, 'quadIn'], 0.6: [20, 'quadOut'], 0.8: [-70, 'quadIn'], 0.95: [-40, 'quadOut'], 1.1: [-70, 'quadIn'] },
    angle: { 0: 0, 1.6: -720 },
  },
  { onTop: true },
);
export const Pearl = (): Markup => (
  <>
    <Sprite name="pearl" picture={art.pearl} scale={1.7} active={false}>
      <ClipPlayer clips={{ rolls }} />
    </Sprite>
    {/* Below its eyes. */}
    <Noise name="mine" text="嘿嘿" y={165} size={70} />
  </>
);
/** A basket sits down on what it finds. */
export const pounces = clip(
  { x: { 0.25: -50, 0.7: -50, 1: 0 }, y: { 0.15: [70, 'quadOut'], 0.3: [-30, 'quadIn'], 0.7: -30, 1: 0 }, scaleY: { 0.3: 1, 0.36: 0.84, 0.7: 1 } },
  { onTop: true },
);
