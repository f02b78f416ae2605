/*
 * Holds the choices of a level as one table, in the order they are played: a right offer, a wrong
 * one, and what is acted out after either. Small helpers turn a key into a drawing or into a line
 * for granny, and longer reactions are put together from these by spreading. The sides and the
 * steps at the end are both derived from the table, so the same index means the same choice in
 * both. Offers and reactions name nodes by plain strings, which have to match the names in the
 * scene.
 */
import { Clothes, Prop, Thing } from 'art/components';
import type { Held } from 'art/figure/types';
import { type Markup, Sprite } from 'engine';
import type { Reaction } from 'kits/story/cues';
import type { Offer, Side, Step } from 'kits/swap/offers';
import { bowl, heldSnow, heldSoup, items } from './drawings';
import { lines } from './lines';

/**
 * Takes only keys of items, so a misspelt drawing does not compile. Offers made with Prop, Thing
 * or Clothes set their own size instead.
 */
const drawn = (item: keyof typeof items): Markup => <Sprite picture={items[item]} scale={1.24} />;
/**
 * A list of one cue, so that it can be a whole reaction or be spread into a longer one, as showing
 * does.
 */
const says = (line: keyof typeof lines): Reaction => [{ who: 'granny', says: lines[line] }];
/** She holds it up for as long as she speaks of it. */
const showing = (thing: Held, line: keyof typeof lines): Reaction => [
  { who: 'granny', wears: { hold: { L: thing } } },
  ...says(line),
  { who: 'granny', wears: { hold: {} } },
];
/** Her head shows what the board has promised. */
const beanie = { hat: 'beanie', dyes: { trim: 'yellow' } } as const;
/** She would have kept it. */
const flies = (...things: readonly string[]): Reaction => [
  ...things.map((who) => ({ who, clip: 'flies', meanwhile: true })),
  { who: 'granny', mood: 'shocked', says: lines.flies },
];

/** A mishap that ends it all is looked at before the curtain falls. */
const SEEN = { wait: 0.7 } as const;

/** Out of the basin, into the armchair. */
const sitsDown: Reaction = [
  ...['inside', 'basin', 'tongue'].map((who) => ({ who, shown: false })),
  { who: 'granny', pose: 'sit', mood: 'smug', to: { y: 96 }, seconds: 0.01, wears: { extras: ['shades'] } },
  { who: 'cloths', to: { y: 224 }, seconds: 0, meanwhile: true },
  { who: 'boots', to: { y: -16 }, seconds: 0, meanwhile: true },
  { who: 'blanket', to: { y: 44 }, seconds: 0, meanwhile: true },
  { who: 'chair', shown: true, clip: 'jelly', sound: 'lv306_1_3', meanwhile: true },
  { who: 'granny', says: lines.chair },
];

/**
 * A step before its offers are put in order: here they have names, so nobody has to remember which
 * comes first.
 */
interface Choice extends Pick<Step, 'side' | 'ifRight' | 'ifWrong'> {
  /**
   * Becomes items[0].
   */
  readonly right: Offer;
  /**
   * Becomes items[1]; the bowl, the basin and the ticket are marked isFatal.
   */
  readonly wrong: Offer;
}
/**
 * The order matters, as choices build on each other. The coat and the soup hide the frost that an
 * earlier wrong offer brings. Sitting down comes fifth: it puts away the tongue that the snow may
 * have brought just before, and moves the blanket and the boots to the height of the chair before
 * the sixth and seventh choice bring them.
 */
const choices: readonly Choice[] = [
  {
    side: 'right',
    right: { name: '发热背心', shown: drawn('vest'), brings: 'glow' },
    wrong: { name: '旧报纸', shown: <Prop of="newspaper" size={200} isCentred />, brings: 'granny/frost' },
    ifRight: says('vest'),
    ifWrong: flies('page0', 'page1', 'page2'),
  },
  {
    side: 'right',
    right: { name: '羽绒服', wears: { outfit: 'coat', build: 4, dyes: { main: 'teal', second: 'white', trim: 'yellow' } }, hides: 'granny/frost' },
    wrong: { name: '破麻袋', shown: drawn('sack'), brings: 'granny/frost' },
    ifRight: says('coat'),
    ifWrong: flies('sack'),
  },
  {
    side: 'left',
    right: { name: '毛线帽', wears: beanie, shown: <Clothes of={beanie} size={200} /> },
    wrong: { name: '大饭碗', shown: <Thing of="bowl" look="rice" y={-80} scale={1.9} />, wears: { hat: 'bowlLow' }, isFatal: true },
    // It is put by where she can reach it at noon.
    ifRight: showing(bowl, 'hat'),
    // She sees nothing until the fir has knocked it aside.
    ifWrong: [
      SEEN,
      { who: 'fir', clip: 'comes', meanwhile: true },
      { who: 'ride', clip: 'sinks' },
      { who: 'granny', wears: { hat: 'bowlAskew' } },
      SEEN,
    ],
  },
  {
    side: 'left',
    right: { name: '热姜汤', shown: drawn('soup'), brings: 'granny/steam', hides: 'granny/frost' },
    wrong: { name: '干吃雪', shown: drawn('snow'), brings: 'granny/tongue' },
    ifRight: showing(heldSoup, 'soup'),
    ifWrong: showing(heldSnow, 'soup'),
  },
  {
    side: 'right',
    right: { name: '沙发雪橇', shown: drawn('sofa') },
    wrong: { name: '旧脸盆', shown: drawn('basin'), isFatal: true },
    ifRight: sitsDown,
    ifWrong: [{ who: 'bottom', clip: 'rollsOff', meanwhile: true }, { who: 'ride', clip: 'sinks' }, SEEN],
  },
  {
    side: 'left',
    right: { name: '厚毛毯', shown: drawn('fur'), brings: 'blanket' },
    wrong: { name: '旧床单', shown: drawn('sheet') },
    ifRight: says('blanket'),
    ifWrong: flies('sheet'),
  },
  {
    side: 'right',
    right: { name: '新棉靴', shown: drawn('boots'), brings: 'boots' },
    wrong: { name: '凉拖鞋', shown: <Thing of="slippers" y={-60} scale={1.7} />, wears: { shoes: 'bare' } },
    ifRight: says('boots'),
    ifWrong: flies('slipper1', 'slipper2'),
  },
  {
    side: 'right',
    right: { name: '叫上老伴', shown: drawn('him') },
    wrong: { name: '省张门票', shown: drawn('ticket'), isFatal: true },
    ifRight: [{ who: 'role/ride/nan', shown: true, from: { x: 0, y: 900 }, seconds: 0.7 }, ...says('him')],
    // There is nobody to wave back.
    ifWrong: [
      { who: 'emptyChair', clip: 'passes', meanwhile: true },
      { who: 'granny', mood: 'happy', strikes: 'sitCheer' },
    ],
  },
];
/**
 * Gives right, right, left, left, right, left, right, right.
 */
export const SIDES: readonly Side[] = choices.map(({ side }) => side);

/**
 * Takes the two names out and keeps side, ifRight and ifWrong as they are. From here on only the
 * position tells which offer is right, so the right one must stay first.
 */
export const steps = choices.map(({ right, wrong, ...step }): Step => ({ ...step, items: [right, wrong] }));
