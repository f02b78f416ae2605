/** Who runs the place, and who has paid for it; and what the glass makes of them. */
import { Figure, Prop, Thing } from 'art/components';
import { type Markup, Shape, Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import * as ice from './ice';

const MEN = { x: 44, y: -704, scale: 1.1 } as const;
const WOMEN = { x: -240, y: -704, scale: 1.1 } as const;

/** It makes a polar explorer. */
export const COTTON_WOOL = { hat: 'beanie', beard: 'full', hairColour: 'white' } as const;

export const People = (): Markup => (
  <node name="people">
    <Sprite name="sofa" picture={ice.iceSofa} x={50} y={-520} />
    {/* Between the two heads his words would seem to be hers. */}
    <node name="hisWords" x={190} y={-300} />
    {/* And hers his, once the glass has driven them aside. */}
    <node name="herWords" x={0} y={-300} />
    <Figure name="men" who="father" costume="coat" look={COTTON_WOOL} mood="smug" shadow={false} {...MEN}>
      <BubbleAt place="../hisWords" />
    </Figure>
    <Figure name="women" who="heroine" costume="fur" look={{ hat: 'beanie', extras: ['shades'] }} mood="puzzled" shadow={false} {...WOMEN}>
      <BubbleAt place="../herWords" firm />
    </Figure>
  </node>
);

/** Nothing of it counts, but who could leave it at that? */
export const Undressed = (): Markup => (
  <node name="undressed">
    <Shape x={-100} y={-500} width={560} height={300} color={0xff9f43} />
    <Thing name="hotWaterBottle" of="hotWaterBottle" x={156} y={-450} />
    <Figure name="bareMen" who="father" look={{ beard: 'full', hairColour: 'pink' }} mood="shy" shadow={false} {...MEN} />
    <Prop name="ant" of="ant" size={40} x={64} y={-440} />
    <Figure name="bareWomen" who="heroine" costume="swim" hold={{ R: 'folding-hand-fan' }} mood="shocked" shadow={false} {...WOMEN} />
  </node>
);
