/** All that he hides behind, each in its own place. */
import { Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';

/** Feet at (0, 0); whole, or built piece by piece. */
export const WallPieces = ({ isWhole = false }: { isWhole?: boolean }): Markup => {
  const name = (piece: string): string => (isWhole ? '' : piece);
  return [
    // Beside the broom, which would hide who stays in his place; and so he isn't there when the wall goes home.
    ...(isWhole
      ? []
      : [
          <node name="manq" x={176} y={50} scale={1.5} active={false}>
            <Thing of="mannequin" look="suit" scale={0.72} />
            <Sprite picture={art.wave} x={34} y={118} />
          </node>,
        ]),
    <Sprite name={name('plank')} picture={art.plank} x={-104} active={isWhole} />,
    <Sprite name={name('broom')} picture={art.broom} x={106} active={isWhole} />,
    <Sprite name={name('floor')} picture={art.floor} y={60} active={isWhole} />,
    <Sprite name={name('painting')} picture={art.painting} y={152} active={isWhole} />,
    <Sprite name={name('ceiling')} picture={art.ceiling} y={isWhole ? 214 : 236} active={isWhole} />,
    <Sprite name={name('tape')} picture={art.taped} active={isWhole} />,
  ];
};
