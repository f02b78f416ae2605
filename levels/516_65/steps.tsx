/*
 * Lists the nine choices of the level, each with a heavy thing that keeps her down and a light one
 * that takes her up. An entry says on which side the heavy one hangs, how both look on the trays,
 * and which cues follow: `sinks` for the heavy, `lifts` for the light. `weighed` turns the list
 * into the steps that the controller plays. The cues reach into the scene by node name, so `rock`,
 * `hooked` or `balloon` must exist there.
 */
import { Prop, Thing } from 'art/components';
import { Portrait } from 'art/components/ui/Portrait';
import { held } from 'art/figure';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import type { Cue } from 'kits/story/cues';
import { type Weights, weighed } from 'kits/swap/afloat';
import { airTag, DIVER, items, safe, tasted, wear } from './drawings';
import { lines } from './lines';

/** From her place to where her head is out of the water. */
export const UP = 380;

/**
 * One size and a centred origin for all the stock props on the trays. The union admits just those
 * in use, so a new prop has to be added to it first.
 */
const prop = (of: 'rock' | 'ring-buoy' | 'flatbread' | 'printer' | 'anchor' | 'brick' | 'file-cabinet'): Markup => (
  <Prop of={of} size={214} isCentred />
);
/**
 * A cue for the heroine. The given cue is spread last, so a `who` inside it would win over 'hero'.
 */
const her = (cue: Cue): Cue => ({ who: 'hero', ...cue });
/** And only then she speaks of it: her words would hang before it. */
const lands = (who: string): Cue => ({ who, clip: 'drop', sound: '110_4_8' });
/**
 * Shared by the real food and the false: bread, rice, the boss's promise and the cola all go down
 * the same way, and what follows tells them apart.
 */
const eats: Cue = her({ mood: 'stuffed', clip: 'jelly', sound: '300_ef_eatL' });

/**
 * The order here is the order of play, and others count on it by index: the eyes in the dark, the
 * numbered answer and the steps picked in the test. Within an entry the order of cues matters as
 * well. The safe is held while she speaks, then her hands are emptied, and after that the one on
 * the ground drops; otherwise two would be seen at once. What `brings` names, `duck` and `plank`,
 * are nodes in the scene.
 */
const choices: readonly Weights[] = [
  {
    side: 'right',
    heavy: { shown: prop('rock') },
    light: { wears: { extras: ['swimRing'] }, shown: prop('ring-buoy') },
    sinks: [lands('rock'), her({ mood: 'happy', says: lines.rock })],
    // She stands still first: without a cap on, she is spoken beside, and the words would change sides.
    lifts: [{ who: 'sy', shown: true, sound: 'lv511_10_bubble', wait: 0.7 }, her({ mood: 'shocked', says: lines.buoy })],
  },
  {
    side: 'left',
    heavy: { wears: wear.bread, shown: prop('flatbread') },
    light: { shown: <Sprite picture={items.promise} /> },
    sinks: [eats, her({ mood: 'love', says: lines.bread }), her({ wears: DIVER, clip: 'jelly', sound: '300_ef_eatL' })],
    lifts: [
      her({ wears: { hold: { L: tasted.promise } } }),
      eats,
      her({ to: { scaleX: 1.5 }, ease: 'elasticOut', seconds: 0.9 }),
      her({ mood: 'angry', says: lines.paper }),
    ],
  },
  {
    side: 'right',
    heavy: { wears: wear.rice, shown: <Thing of="bowl" look="rice" y={-86} scale={1.9} /> },
    light: { shown: <Thing of="cola" look="shaken" y={-104} scale={1.8} /> },
    sinks: [eats, her({ mood: 'sleepy', says: lines.rice })],
    lifts: [
      her({ wears: { hold: { L: tasted.cola } } }),
      eats,
      { who: 'sy', shown: true, sound: 'lv511_10_bubble' },
      her({ mood: 'dizzy', says: lines.cola }),
    ],
  },
  {
    side: 'right',
    heavy: { shown: <Thing of="safe" y={-100} scale={1.4} /> },
    light: { shown: <Sprite picture={items.packet} /> },
    sinks: [her({ wears: { hold: { both: safe } }, mood: 'smug', clip: 'jelly', says: lines.safe }), her({ hold: null }), lands('safe')],
    lifts: [{ who: 'hooked', shown: true }, her({ mood: 'love', says: lines.packet })],
  },
  {
    side: 'left',
    heavy: { wears: wear.dumbbell, shown: <Thing of="dumbbell" look="heavy" y={-50} scale={1.36} /> },
    light: {
      shown: (
        <node>
          <Sprite picture={items.ball} />
          <Sprite picture={airTag} x={40} y={-40}>
            <ClipPlayer usual="sway" auto />
          </Sprite>
        </node>
      ),
    },
    // With her arms folded it couldn't be made out.
    sinks: [her({ mood: 'smug', pose: 'hips', clip: 'jump', says: lines.dumbbell }), her({ pose: 'stand' })],
    lifts: [{ who: 'balloon', clip: 'popIn' }, her({ mood: 'shocked', says: lines.ball })],
  },
  {
    side: 'left',
    heavy: { shown: prop('printer') },
    light: { shown: <Thing of="rubberDuck" y={-98} scale={2.1} />, brings: 'duck' },
    sinks: [lands('printer'), her({ mood: 'laughing', says: lines.printer })],
    lifts: [her({ to: { y: 90 }, seconds: 0.2 }), her({ mood: 'angry', says: lines.duck })],
  },
  {
    side: 'right',
    heavy: { wears: wear.anchor, shown: prop('anchor') },
    light: { shown: <Sprite picture={items.table} scale={1.1} />, brings: 'plank' },
    sinks: [her({ mood: 'happy', says: lines.anchor })],
    lifts: [her({ mood: 'puzzled', says: lines.table })],
  },
  {
    side: 'right',
    heavy: { wears: wear.brick, shown: prop('brick') },
    light: {
      // It can be seen who rings.
      shown: (
        <Thing of="phone" look="ringing" y={-104} scale={1.1}>
          <Portrait who="boss" mood="smug" tone="white" d={72} y={124} />
        </Thing>
      ),
    },
    sinks: [her({ mood: 'winking', says: lines.brick })],
    lifts: [
      her({
        wears: { hold: { R: held('mobile-phone', 92) } },
        mood: 'happy',
        pose: 'salute',
        sound: 'lv516_65_ring',
        says: lines.phone,
      }),
    ],
    isWilling: true,
  },
  {
    side: 'left',
    heavy: { shown: prop('file-cabinet') },
    light: { wears: wear.soot, shown: <Thing of="socket" look="sparking" scale={2.3} /> },
    sinks: [lands('files'), lands('burden'), her({ mood: 'sleepy', says: lines.files })],
    lifts: [her({ mood: 'dizzy', clip: 'tremble', sound: 'lv516_65_zap', says: lines.shock })],
  },
];
/**
 * UP goes in here and into the controller's cues for a missed board, so a light choice and a
 * missed one are given the same height.
 */
export const steps = weighed(choices, UP);
/**
 * The winning sides, read from the steps so that they can't drift apart: right, left, right,
 * right, left, left, right, right, left.
 */
export const SIDES = steps.map(({ side }) => side);
