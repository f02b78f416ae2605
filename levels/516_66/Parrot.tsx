import { ClipPlayer, clip, type Markup, type NodeFields, Sprite } from 'engine';
import { KeptFree } from 'kits/story/Speech';
import * as art from './plumage';

/** On top: whatever cuts one of them short finds it upright, with its beak shut. */
const CLIPS = {
  /** It opens its beak once for each character. */
  squawks: clip({ './head/jaw': { y: { 0.06: -16, 0.2: 0 } }, './head': { angle: { 0.06: -5, 0.2: 0 } } }, { onTop: true }),
  /** What was that? */
  tilts: clip({ './head': { angle: { 0.12: -22, 0.6: -22, 0.8: 0 } } }, { onTop: true }),
  /** Head over heels, as what it was told. */
  hangs: clip({ angle: { 0.2: [180, 'quadIn'], 1: 180, 1.25: [360, 'backOut'], 1.26: 0 } }, { onTop: true }),
};

/** In mother's hair and apron; "wig" can be lost. */
export const Parrot = ({ face = 'strict', children = null, ...place }: NodeFields & { face?: keyof typeof art.faces; children?: Markup }): Markup => (
  <node name="parrot" {...place}>
    <ClipPlayer clips={CLIPS} />
    <Sprite picture={art.tail} />
    <Sprite name="locks" picture={art.backHair} y={216} />
    <Sprite name="akimbo" picture={art.akimbo} x={50} y={144} />
    <Sprite picture={art.body} />
    <Sprite name="pointing" picture={art.pointing} x={-50} y={138} />
    <node name="head" y={216}>
      <KeptFree />
      <Sprite picture={art.skull} />
      <Sprite name="jaw" picture={art.jaw} y={-34} />
      <node name="face">
        {Object.entries(art.faces).map(([name, picture]) => (
          <Sprite name={name} picture={picture} active={name === face} />
        ))}
      </node>
      <Sprite picture={art.bill} />
      <Sprite name="wig" picture={art.wig} />
    </node>
    {/* Over hair and brow: behind them nobody would see it suffer. */}
    <Sprite name="onBrow" picture={art.onBrow} x={62} y={122} active={false} />
    <node name="mouth" x={-72} y={204} />
    {children}
  </node>
);
