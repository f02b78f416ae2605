/** What one sees when one looks twice. */
import { Figure, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { CloseUp } from 'kits/find/CloseUp';
import * as art from './drawings';

/**
 * The names are those the controller lists under closeUps; answer is the one it does not list. In
 * nextdoor the neighbour stands between the dark room and the wall with the hole, so the order of
 * the three makes him appear behind the wall.
 */
export const CloseUps = (): Markup => [
  <CloseUp name="purse">
    <Sprite picture={art.purse} scale={1.15} />
  </CloseUp>,
  <CloseUp name="battery">
    <Thing of="phone" look="lowBattery" y={-320} scale={3.4} />
    <Sprite picture={art.sticker} x={70} y={190} scale={1.5} />
  </CloseUp>,
  <CloseUp name="plan">
    <Sprite picture={art.plan} scale={1.2} />
  </CloseUp>,
  <CloseUp name="letter">
    <Sprite picture={art.noteLarge} scale={1.15} />
  </CloseUp>,
  <CloseUp name="nextdoor">
    <Sprite picture={art.peep} />
    <Figure who="neighbour" hold={{ L: 'receipt' }} mood="happy" pose="wave" light="night" shadow={false} y={-330} scale={1.4} />
    <Sprite picture={art.peepFrame} />
  </CloseUp>,
  <CloseUp name="savings">
    <Sprite picture={art.pigLarge} scale={1.2} />
  </CloseUp>,
  <CloseUp name="answer">
    <Sprite picture={art.receipt} scale={1.2} />
  </CloseUp>,
];
