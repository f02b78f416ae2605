import { ClipPlayer, clip, type Markup, type Picture, Sprite } from 'engine';
import { SpotCom } from 'kits/find/entities';
import { seal } from './ink';
import { SEALS } from './lines';

/** From above, with a thump. */
const popIn = clip({ active: { 0: true }, scale: { 0: 2.6, 0.16: [1, 'quadIn'], 0.24: 0.9, 0.34: 1 }, opacity: { 0: 90, 0.16: 255 } });

interface Plan {
  name: `${string}_${number}`;
  of: Picture;
  x: number;
  y: number;
  scale?: number;
  /** Where the seal goes. */
  at?: readonly [x: number, y: number];
  /** A finger meets it here, if not all of the picture. */
  children?: Markup;
}
/** Something to be found in the picture, with the seal that it will get. */
export const Fake = ({ name, of, at = [0, 0], scale = 1, children, ...place }: Plan): Markup => {
  const no = Number(name.split('_')[1]);
  return (
    <node
      name={name}
      {...place}
      width={of.frame.w * scale}
      height={of.frame.h * scale}
      anchorX={-of.frame.x / of.frame.w}
      anchorY={1 + of.frame.y / of.frame.h}
    >
      <SpotCom />
      {children}
      <Sprite name="trace" picture={of} scale={scale}>
        <ClipPlayer usual="jelly" />
      </Sprite>
      <node name="mark" x={at[0]} y={at[1]} active={false}>
        <ClipPlayer clips={{ popIn }} />
        <Sprite name="seal" picture={seal(SEALS[0], no)} />
      </node>
    </node>
  );
};
