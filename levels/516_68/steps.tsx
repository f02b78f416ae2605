/*
 * Describes the nine boards, each a choice between two things. An entry pairs a heavy thing with a
 * light one and gives the cues for both outcomes: sinks when the heavy one is taken, lifts when
 * the light one is. weighed turns the entries into the steps that the controller runs, and SIDES
 * keeps just their right answers for the test. The order of entries matters, since the controller
 * and the test refer to steps by position.
 */
import { Prop, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import type { Cue } from 'kits/story/cues';
import { type Weights, weighed } from 'kits/swap/afloat';
import { items, paper, wear } from './drawings';
import { lines } from './lines';

/** From her place to where the chopsticks are. */
export const UP = 470;

const prop = (
  of: 'potato' | 'rock' | 'anchor' | 'moon-cake' | 'popcorn' | 'doughnut' | 'hot-pepper' | 'beach-with-umbrella' | 'thumbs-up',
): Markup => <Prop of={of} size={184} isCentred />;
const drawn = (item: keyof typeof items): Markup => <Sprite picture={items[item]} />;
/**
 * Saves naming the hero in each cue. The spread comes last, so a who inside the cue would win.
 */
const her = (cue: Cue): Cue => ({ who: 'hero', ...cue });

/**
 * side is the swipe that takes the heavy thing. A thing can leave its mark in three ways: wears
 * changes her look, brings names a node of the scene such as raft or hero/homework, and a cue can
 * show a piece of the pile, as with rock. Those names have to match the scene's. Cues stand in the
 * order of the tale: with the yeast she swallows, then swells to 1.5, then speaks.
 */
const choices: readonly Weights[] = [
  {
    side: 'right',
    heavy: { name: '大土豆', wears: wear.potato, shown: prop('potato') },
    light: { name: '小葱花', shown: <Sprite picture={items.chives} scale={1.3} /> },
    sinks: [her({ pose: 'carry', mood: 'smug', says: lines.potato })],
    lifts: [{ who: 'sy', shown: true, sound: 'lv511_10_bubble', wait: 0.5 }, her({ mood: 'shocked', says: lines.onion })],
  },
  {
    side: 'left',
    heavy: { name: '秤砣', wears: wear.weight, shown: drawn('weight') },
    light: { name: '发酵粉', shown: drawn('rising') },
    sinks: [her({ mood: 'stuffed', clip: 'jelly', sound: '300_ef_eatL' }), her({ mood: 'happy', says: lines.weight })],
    lifts: [
      her({ mood: 'stuffed', sound: '300_ef_eatL', wait: 0.4 }),
      her({ to: { scale: 1.5 }, ease: 'elasticOut', seconds: 0.9 }),
      her({ mood: 'shocked', says: lines.yeast }),
    ],
  },
  {
    side: 'right',
    heavy: { name: '大石头', shown: prop('rock') },
    light: { name: '爆米花', shown: prop('popcorn'), brings: 'popcorn' },
    sinks: [{ who: 'rock', shown: true, from: { x: -300 }, sound: '110_4_8' }, her({ mood: 'winking', says: lines.rock })],
    lifts: [
      her({ mood: 'stuffed', sound: '300_ef_eatL', wait: 0.4 }),
      { who: 'pops', shown: true },
      her({ clip: 'beat', mood: 'dizzy', says: lines.popcorn }),
    ],
  },
  {
    side: 'right',
    heavy: { name: '大铁锚', shown: prop('anchor') },
    light: { name: '肥皂泡', shown: <Thing of="bubbles" scale={1.5} /> },
    sinks: [{ who: 'anchor', clip: 'drop', sound: '110_4_8' }, her({ mood: 'love', says: lines.anchor })],
    lifts: [
      { who: 'bubble', clip: 'popIn', wait: 0.7 },
      { who: 'bubble', clip: 'popOut', sound: 'lv306_1_3' },
      her({ mood: 'weepy', says: lines.bubble }),
    ],
  },
  {
    side: 'left',
    heavy: { name: '老月饼', wears: wear.cake, shown: prop('moon-cake') },
    light: { name: '夸一夸', shown: prop('thumbs-up') },
    sinks: [her({ mood: 'stuffed', clip: 'shake', sound: '110_4_8' }), her({ mood: 'dizzy', says: lines.cake })],
    lifts: [her({ mood: 'love', pose: 'cuddle', says: lines.praise })],
  },
  {
    side: 'left',
    heavy: { name: '大铁锅', shown: <Thing of="wok" y={-50} scale={1.4} />, brings: 'wok' },
    light: { name: '甜甜圈', wears: wear.doughnut, shown: prop('doughnut') },
    sinks: [her({ mood: 'angry', says: lines.wok })],
    lifts: [her({ mood: 'cheeky', says: lines.doughnut })],
  },
  {
    side: 'right',
    heavy: { name: '一摞作业', shown: <Thing of="homeworkPile" look="high" y={-90} scale={1.24} />, brings: 'hero/homework' },
    light: { name: '木勺子', shown: drawn('spoon'), brings: 'raft' },
    sinks: [
      her({ mood: 'weepy', says: lines.homework }),
      { who: 'hero/homework', shown: false },
      // They slide off her head: from further up they would fall through the next two bowls.
      { who: 'papers', shown: true, from: { x: 60, y: 150 }, ease: 'bounceOut', sound: '110_4_8', meanwhile: true },
    ],
    lifts: [her({ mood: 'puzzled', pose: 'block', says: lines.spoon })],
  },
  {
    side: 'right',
    heavy: { name: '期末考', shown: <Sprite picture={paper} y={-96} /> },
    light: { name: '放暑假', shown: prop('beach-with-umbrella'), brings: 'beach' },
    sinks: [{ who: 'exam', clip: 'drop', sound: '110_4_8' }, her({ mood: 'sad', says: lines.exam })],
    lifts: [her({ mood: 'laughing', pose: 'cheer', clip: 'jump', says: lines.holidays })],
  },
  {
    side: 'left',
    heavy: { name: '石狮子', shown: <Thing of="stoneLion" look="awake" y={-94} scale={0.86} /> },
    light: { name: '小辣椒', wears: wear.chilli, shown: prop('hot-pepper') },
    sinks: [{ who: 'lion', clip: 'drop', sound: '110_4_8' }, her({ mood: 'puzzled', says: lines.lion })],
    lifts: [her({ mood: 'furious', clip: 'tremble', says: lines.chilli })],
  },
];
/**
 * The controller hands the same UP to floats, and at the win rises by UP - 60 = 410, so a change
 * of UP moves those too.
 */
export const steps = weighed(choices, UP);
/**
 * For these choices: right, left, right, right, left, left, right, right, left.
 */
export const SIDES = steps.map(({ side }) => side);
