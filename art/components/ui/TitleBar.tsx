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
  return box(-58, -19, 116, 38, TONES.yellow.dark, 19) + box(-58, -22, 116, 38, TONES.yellow.base, 19) + print(0, -4, words, { size: TYPE.tiny });
});
const Paper = live({ w: 504 }, ({ w }) => box(-w / 2, -39, w, 84, ROLE.barEdge, 40) + box(-w / 2, -43, w, 82, ROLE.paper, 40));

interface Plan extends Omit<NodeFields, 'width' | 'height'> {
  title?: string;
  no?: number;
  children?: Markup;
}

/** The head of a game screen: the task on the label "title", the level's number "no", and room for a round button on either side (x ±302, y -70). */
export const TitleBar = ({ title = '', no = 0, children, ...node }: Plan): Markup => (
  <Valance {...node}>
    <Paper name="paper" y={-70} />
    <Label name="title" text={title} y={-70} width={460} height={60} fit="shrink" size={TYPE.heading - 4} color={INK} />
    <LevelNumber name="no" y={-25} no={no} active={no > 0} />
    {children}
  </Valance>
);
