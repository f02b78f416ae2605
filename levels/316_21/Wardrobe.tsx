import { type Markup, Sprite } from 'engine';
import { garments, type Part } from './clothes';

const PARTS: readonly Part[] = ['stockings', 'inner', 'outer'];

/** All that there is to wear; what is chosen is shown. */
export const Wardrobe = (): Markup => (
  <>
    {PARTS.map((part) => (
      <node name={part}>
        {Object.entries(garments[part]).map(([name, picture]) => (
          <Sprite name={name} picture={picture} active={false} />
        ))}
      </node>
    ))}
  </>
);
