import { ROLE, TONES } from 'art/palette';
import { picture } from 'art/pictures';
import { box, fade, path, type Svg, times } from 'art/svg';
import { Label, type Markup, type NodeFields, Sprite } from 'engine';
import { INK, print, TYPE } from './caption';
import { live } from './live';

const W = 724;
const SCALLOPS = 15;
const SCALLOP = W / SCALLOPS;
/** From the screen's edge down to the hem. */
const HEM = 126;

/** A scalloped hem, as of a theatre curtain: the sign of the whole game. */
const hem = (y: number, fill: string): Svg => path(`M0 ${y - 40}H${W}V${y}${times(SCALLOPS, () => `q${-SCALLOP / 2} 36 ${-SCALLOP} 0`)}Z`, fill);
const curtain = picture(
  fade(0.2, hem(HEM + 16, ROLE.shade)) +
    hem(HEM + 8, ROLE.barEdge) +
    box(0, 0, W, HEM + 2, ROLE.bar) +
    hem(HEM, ROLE.bar) +
    times(SCALLOPS, (i) => box((i + 0.5) * SCALLOP - 3, 0, 6, HEM, ROLE.barLight, 0, 'opacity=".16"')),
);
/** The curtain goes on above the screen's edge, for the moment in which it drops in. */
const ABOVE = 400;

/** The curtain along the upper edge of a screen; (0, 0) is the middle of that edge. */
export const Valance = ({ children, ...node }: Omit<NodeFields, 'width' | 'height'> & { children?: Markup }): Markup => {
  const { frame } = curtain;
  return (
    <Sprite
      {...node}
      keepsSize
      picture={curtain}
      kind="sliced"
      borders={[0, 4, 0, frame.h - 20]}
      width={frame.w}
      height={frame.h + ABOVE}
      anchorY={1 - (ABOVE - frame.y) / (frame.h + ABOVE)}
    >
      {children}
    </Sprite>
  );
};

/** The plate with the level's number, on the node "no". */
export const LevelNumber = live({ no: 0 }, ({ no }) => {
  const words = `第${no}关`;
  return box(-50, -14, 100, 32, TONES.yellow.dark, 16) + box(-50, -17, 100, 32, TONES.yellow.base, 16) + print(0, -1, words, { size: TYPE.tiny });
});
const Paper = live({ w: 500 }, ({ w }) => box(-w / 2, -25, w, 62, ROLE.shade, 31, 'opacity=".22"') + box(-w / 2, -31, w, 62, ROLE.paper, 31));

/** From the screen's edge to the middle of the head's row: the task, and a round button on either side of it (x ±312). */
export const HEAD = 58;

interface Plan extends Omit<NodeFields, 'width' | 'height'> {
  title?: string;
  no?: number;
  children?: Markup;
}

/** The head of a game screen floats over its picture: the task on the label "title", and the level's number "no". (0, 0) is the middle of the screen's upper edge. */
export const TitleBar = ({ title = '', no = 0, children, ...node }: Plan): Markup => (
  <node {...node}>
    <Paper name="paper" y={-HEAD} />
    <Label name="title" text={title} y={-HEAD - 1} width={460} height={54} fit="shrink" size={TYPE.heading - 4} color={INK} />
    <LevelNumber name="no" y={-HEAD + 36} no={no} active={no > 0} />
    {children}
  </node>
);
