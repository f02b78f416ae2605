/*
 * Builds the closing screen and the two cue lists played on it. End holds both outcomes side by
 * side, all switched off; the controller's gameEnd switches on "end", then either "won" or "lost",
 * and performs the matching list. The cues find their targets by node name, so a name changed here
 * must change in both places. Before a loss is played, the controller hangs "clad" under "cork",
 * which is why the losing cues can pose "hero" though Lost has no such figure.
 */
import { Figure, Nature, Thing } from 'art/components';
import { Sprite } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { BubbleAt } from 'kits/story/Speech';
import { PanelBar } from 'panel/TimeHintPanel';
import { entrance, JOHNS, label, snowmen, thief } from './clothes';
import { lines } from './lines';

/** All look down, and then he does. */
export const won: Reaction = [
  { who: 'barrier', look: 'open', sound: '300_ef_door_open_lock', meanwhile: true },
  { who: 'runner', from: { y: 160 }, sound: 'lv316_step' },
  { who: 'runner', move: null, pose: 'cheer', mood: 'laughing', wait: 0.5 },
  { who: 'wonGuard', mood: 'shocked', pose: 'point', meanwhile: true },
  { who: 'wonWoman', mood: 'laughing', pose: 'point', meanwhile: true },
  { who: 'runner', mood: 'shocked', says: lines.trousers },
  { who: 'snowThief', clip: 'jump', sound: '300_ef_findS_2', meanwhile: true },
];

/** However little he still has on, the gate is a little narrower, and the label hangs on him. */
const GATES = [
  { scale: 1, x: 0 },
  { scale: 1, x: 26 },
  { scale: 1.45, x: 30 },
  { scale: 2.25, x: 44 },
  { scale: 2.8, x: 60 },
] as const;
/**
 * The band picks the row of GATES: band 3 gives scale 2.25 and a label at x 44.
 */
export const lost = (band: number): Reaction => {
  // A band without a row falls back to scale 1 and x 0; without the empty object, taking undefined
  // apart would throw.
  const { scale = 1, x = 0 } = GATES[band] ?? {};
  // Size and label offset are set in zero seconds and come first, so they are in place before the
  // cork rolls in from x 400.
  return [
    { who: 'narrow', to: { scale }, seconds: 0 },
    { who: 'label', to: { x }, seconds: 0 },
    { who: 'cork', from: { x: 400 }, sound: 'lv316_cart' },
    { who: 'hero', move: null, pose: band > 1 ? 'prim' : 'hips', mood: band > 1 ? 'shocked' : 'shy', meanwhile: true },
    { who: 'narrow', look: 'refused', sound: 'lv_106_err' },
    { who: 'lostGuard', pose: 'hips', says: lines.luggage },
    { who: 'label', clip: 'popIn', sound: '110_4_8', wait: 2 },
  ];
};

/** Outside the station stand those who have all that he has lost. */
const Won = () => (
  <node name="won" active={false}>
    {[-282, -150, 40].map((x, i) => (
      <Sprite picture={snowmen[i]} x={x} y={i === 1 ? 10 : -20} scale={0.86} />
    ))}
    <Figure name="wonWoman" who="heroine" look={{ outfit: 'coat' }} facing="left" x={92} y={-220} scale={0.86} />
    {/* He has come through it: it stands around his legs, and nobody hides it. */}
    <Thing name="barrier" of="ticketGate" look="closed" x={-86} y={-370} scale={1.4} />
    <Figure name="wonGuard" who="guard" x={-290} y={-420} scale={0.86} />
    <Sprite name="snowThief" picture={thief} x={232} y={-400} scale={1.62} />
    <Figure
      name="runner"
      who="father"
      look={{ dyes: { legs: 'blush' }, sewn: JOHNS }}
      hold={{ L: 'briefcase' }}
      move="dash"
      mood="laughing"
      x={-86}
      y={-400}
      scale={1.7}
    />
  </node>
);
/**
 * The label is a child of the cork, so it travels with him, and its zIndex keeps it in front of
 * the "clad" that is added beside it later. It stays hidden until the popIn cue. The guard's
 * bubble finds the empty "sky" node by its full path.
 */
const Lost = () => (
  <node name="lost" active={false}>
    <Thing name="narrow" of="ticketGate" look="closed" x={-20} y={-340} />
    <node name="cork" x={-20} y={-370} scale={1.45}>
      <Sprite name="label" picture={label} active={false} y={110} zIndex={1} scale={0.85} angle={-8} />
    </node>
    <Figure name="lostGuard" who="guard" facing="left" x={270} y={-440} scale={1.1}>
      <BubbleAt place="end/lost/sky" firm />
    </Figure>
    <node name="sky" x={262} y={100} />
  </node>
);

/**
 * The empty "poster" node only marks the area that the controller's finale uses after a win.
 */
export const End = () => (
  <node name="end" active={false}>
    <Nature land="snow" light="afternoon" />
    <Sprite picture={entrance} x={-60} y={-40} scale={1.6} />
    <Won />
    <Lost />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
