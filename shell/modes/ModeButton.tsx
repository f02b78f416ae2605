/*
 * Draws the posters on which a mode is chosen, and the closed stage that stands in for a further
 * one. The art is put together once, when the module loads, and shared by the posters. A tap on a
 * poster stores its mode in GameData and then shows the level list, which picks its levels by that
 * value.
 */
import { Figure } from 'art/components/Figure';
import { print, TYPE } from 'art/components/ui/caption';
import { Drawn } from 'art/components/ui/Drawn';
import { Ribbon } from 'art/components/ui/PopupPanel';
import { TONES } from 'art/palette';
import { box, clip as cut, path, type Svg, times } from 'art/svg';
import type { Actor } from 'art/troupe';
import { Button, ClipPlayer, Component, clip, type Markup, type NodeFields } from 'engine';
import { GameData } from 'services';
import { showScreen } from 'shell/showScreen';

/** Opens the level list of its mode. */
class GameModeBtn extends Component {
  /** Place in the catalogue. */
  gameModeId = 0;

  override load(): void {
    this.node.on('tap', this.open, this);
  }
  private open(): void {
    // Has to be set before the screen changes, or the list would be made for the mode chosen
    // before.
    GameData.leveltype = this.gameModeId;
    showScreen('level');
  }
}

export const MODE = { w: 620, h: 360 } as const;
const { w: W, h: H } = MODE;
const { red, violet, wood, yellow } = TONES;

/**
 * The darker box lies 12 lower and shows as an edge below the frame.
 */
const frame = box(-W / 2, -H / 2 + 12, W, H, yellow.dark, 40) + box(-W / 2, -H / 2, W, H, yellow.base, 40);
/**
 * Leaves a rim of 14 all round, and bounds what is painted inside; the floor, for one, reaches
 * down to 196, past the frame's 180.
 */
const hole = box(-W / 2 + 14, -H / 2 + 14, W - 28, H - 28, '#ffffff', 28);
/**
 * Folds run from both sides towards the middle, 22 wide each. On the right the first spans 273 to
 * 295, just inside the hole, and the fourth begins at 207, so 4 a side leave the stage open. The
 * fourteenth spans -13 to 9 and meets its counterpart from the left, which closes the curtain.
 */
const folds = (count: number): Svg =>
  [-1, 1].map((side) => times(count, (i) => box(side * (W / 2 - 26 - i * 22) - 11, -H / 2, 22, H - 40, i % 2 ? red.dark : red.base))).join('');
/**
 * Painted from back to front: backdrop, beam of light, floor with its bright edge, and the curtain
 * over them all.
 */
const stage = cut(
  hole,
  box(-W / 2, -H / 2, W, H, violet.deep) +
    path(`M-80 ${-H / 2}H80L260 ${H / 2}H-260Z`, yellow.light, 'opacity=".2"') +
    box(-W / 2, 76, W, 120, wood.base) +
    box(-W / 2, 76, W, 8, wood.light) +
    folds(4),
);
const closed = cut(hole, box(-W / 2, -H / 2, W, H, wood.base) + folds(14));
const tag =
  box(-50, -24, 100, 56, red.dark, 18) +
  box(-50, -29, 100, 56, red.base, 18) +
  print(0, -1, '新!', { size: TYPE.body, fill: '#ffffff', rim: red.deep, rimWidth: 5 });

/** The tag comes, rocks and goes. */
const greet = clip(
  {
    scale: { 0: 1.2, 0.2: [1, 'expoIn'], 2.2: 1, 3.2: [1.2, 'sineInOut'] },
    opacity: { 0: 0, 0.2: [255, 'expoOut'], 2.2: 255, 3.2: [0, 'sineInOut'] },
    angle: { 0: 0, 0.2: [5, 'expoIn'], 0.7: [-5, 'sineInOut'], 1.2: [5, 'sineInOut'], 1.7: [-5, 'sineInOut'], 2.7: [5, 'sineInOut'] },
  },
  { loops: true },
);

/** Who is on the poster of which mode. */
const CASTS: readonly (readonly Actor[])[] = [
  ['granny', 'heroine', 'boss'],
  ['girl', 'ghost', 'boy'],
  ['mother', 'zombie', 'grandpa'],
];

/** The poster of a mode. */
export const ModeButton = ({ mode, name, ...node }: NodeFields & { mode: number; name: string }): Markup => (
  <Drawn {...node} name={`${mode}`} art={frame + stage}>
    <Button sound="button" />
    <GameModeBtn gameModeId={mode} />
    {CASTS[mode % CASTS.length]?.map((who, i) => (
      <Figure who={who} mood="laughing" x={(i - 1) * 140} y={-126} scale={0.78} />
    ))}
    <Ribbon name="modename" title={name} w={360} y={-H / 2 + 8} />
    <Drawn name="tag" art={tag} x={W / 2 - 50} y={H / 2 - 20}>
      <ClipPlayer clips={{ greet }} auto />
    </Drawn>
  </Drawn>
);

/** Stands where a further mode may hang one day. */
export const NextMode = (node: NodeFields): Markup => (
  <Drawn {...node} art={frame + closed}>
    <Ribbon title="排练中" tone="violet" w={360} y={-H / 2 + 8} />
  </Drawn>
);
