import { Clothes, Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { body, faces } from './drawings';

/** Court ladies of three hundred years, from the lowest to the topmost. */
const HATS = ['crown', 'straw', 'bow', 'official', 'party', 'tall', 'halo', 'colander', 'emperor'] as const;
export const COUNT = 10;
/** From one to the next. */
const STEP = 41;
export const GHOSTS = Array.from({ length: COUNT }, (_, i) => `ghost${i}`);

const shivers = clip({ angle: { 0.1: 2.5, 0.3: -2.5, 0.4: 0 } }, { loops: true, onTop: true });
/** Up and through the ceiling. */
const leaves = clip(
  { y: { 0.5: [130, 'quadIn'] }, scaleX: { 0.2: 0.7, 0.5: 0.5 }, scaleY: { 0.2: 1.5, 0.5: 2 }, opacity: { 0.2: 1, 0.5: 0 }, active: { 0.5: false } },
  { onTop: true },
);

/** Heads look out on both sides by turns. */
export const Pile = (): Markup =>
  // Those below lie before those above, so that each hat is seen.
  GHOSTS.map((_, down) => {
    const i = COUNT - 1 - down;
    const side = i % 2 ? -1 : 1;
    const hat = HATS[i];
    return (
      <node name={`ghost${i}`} x={-146 - side * 40} y={-84 + i * STEP} width={280} height={62}>
        <ClipPlayer clips={{ shivers, leaves }} />
        <node name="mouth" x={-90 * side} y={46} />
        <node name="whole" scaleX={side * 0.88} scaleY={0.88}>
          <Sprite picture={body} />
          <node name="face">
            {faces.map((picture, look) => (
              <Sprite name={`${look}`} picture={picture} active={look === 2} />
            ))}
          </node>
          <node name="hat" x={-106} y={hat === 'halo' ? 76 : 62} angle={14}>
            {hat ? (
              <Clothes of={{ hat }} light="day" size={hat === 'tall' || hat === 'party' ? 50 : 72} />
            ) : (
              <Thing of="phoenixCrown" light="day" y={-14} scale={0.62} />
            )}
          </node>
        </node>
      </node>
    );
  });
