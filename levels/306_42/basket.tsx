/*
 * Lays out the fifteen things in a row that scrolls sideways, each in a cell with its caption. A
 * cell offers two handles with the same rules, the picture itself and a larger area around it, so
 * that a finger beside the thing takes it too.
 */
import { TYPE } from 'art/components/ui/caption';
import { Label, Layout, type Markup, Mask, ScrollView, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Floor } from 'panel/Floor';
import { BELONGINGS } from './belongings';
import { Nears } from './Nears';
import * as art from './spring';

/** Everybody's things are mixed. */
const ORDER = [11, 6, 1, 12, 7, 2, 13, 8, 3, 14, 9, 4, 15, 10, 5];
const CELL = 146;
const GUESTS = [0, 1, 2].map((no) => `guest${no}`);

/**
 * The targets are found by name, `guest0` to `guest2`.
 */
const Leaves = ({ isSecret = false }: { isSecret?: boolean }): Markup => (
  <Draggable
    onto={GUESTS}
    lifts="up"
    rise={75}
    hits="boxes"
    isNearest
    isCentred
    above={25}
    grows={1}
    quietOver="basket"
    after="back"
    wobble={[360]}
    wobbleSeconds={[0.7]}
    hitSound=""
    missSound=""
    isSecret={isSecret}
  />
);
const Packed = ({ no }: { no: number }): Markup => {
  const { picture = null, packed = picture, caption = '' } = BELONGINGS[no] ?? {};
  // An unknown number leaves w and h at 1, so nothing is divided by zero.
  const { x = 0, y = 0, w = 1, h = 1 } = packed?.frame ?? {};
  // The tighter side decides: a frame of 236 by 140 gives 0.5 from its width and 0.8 from its
  // height, so 0.5. The offsets below then centre the frame, wherever its origin lies.
  const size = Math.min(118 / w, 112 / h);
  return (
    <node name={`cell${no}`} width={CELL} height={170}>
      <node name="lifted" width={CELL} height={170} y={14}>
        <Nears />
        {/* Whoever takes it by its name, or right beside it. */}
        <node name="byName" width={CELL} height={196} y={-13}>
          <Leaves isSecret />
        </node>
        <Sprite name={`item${no}`} picture={packed} x={-(x + w / 2) * size} y={(y + h / 2) * size} scale={size}>
          <Leaves />
        </Sprite>
      </node>
      <Label name="caption" text={caption} size={TYPE.small} y={-60} />
    </node>
  );
};

export const Basket = (): Markup => (
  <node name="basket" y={-552} width={720} height={176}>
    <Floor top={-456} />
    <ScrollView content="./content" inertia={false} takesOver={false} />
    <Mask enabled={false} />
    <Sprite picture={art.back} y={-88} />
    <Sprite picture={art.front} y={-40} />
    <node name="content" x={-360} width={CELL * ORDER.length} height={176} anchorX={0}>
      <Layout resizes />
      {ORDER.map((no) => (
        <Packed no={no} />
      ))}
    </node>
  </node>
);
