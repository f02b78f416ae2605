import { propPicture } from 'art/pictures';
import { game, middle, Node, Sprite, tween } from 'engine';
import { areaOf } from 'kits/drag/hits';

const COINS = 20;
/** Of the ring, and how far aside and up a coin may go astray. */
const [RADIUS, ASTRAY] = [50, 60];
const RISES = 50;

/** A ring of coins flies out of whatever has paid, rises and fades. It stays with the scene, wherever that is pulled. */
export const coinsFrom = (thing: Node): void => {
  const layer = thing.parent ?? thing;
  const { x, y } = layer.toLocal(middle(areaOf(thing).worldBox()));
  for (let k = 0; k < COINS; k++) {
    const way = (2 * Math.PI * k) / COINS;
    const coin = layer.add(new Node('coin'));
    Object.assign(coin, { x, y, isMade: true });
    coin.attach(Sprite, { picture: propPicture('coin', 46) });
    const to = { x: x + RADIUS * Math.sin(way) + ASTRAY * game.random(), y: y + RADIUS * Math.cos(way) + ASTRAY * game.random() };
    tween(coin)
      .to(0.5, to, 'sineInOut')
      .to(0.5, { y: to.y + RISES, opacity: 0 })
      .call(() => coin.destroy());
  }
};
