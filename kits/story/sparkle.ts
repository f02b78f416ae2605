/*
 * Throws a short burst of stars up from the middle of a node, in a node of its own that is
 * destroyed after SECONDS.
 */
import { colour } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import { middle, Node, Particles, type Spray, tween } from 'engine';

export const STARS: Spray = {
  amount: 18,
  life: [0.4, 0.8],
  speed: [260, 620],
  spread: 70,
  pull: -900,
  size: [14, 26],
  grows: 0.3,
  colors: [TONES.yellow.base, TONES.yellow.light, TONES.pink.base, TONES.sky.base].map(colour),
};
/**
 * As long as the longest `life` in STARS: if stars are to live longer, this must grow too, or
 * their node goes first.
 */
const SECONDS = 0.8;

/** Stars fly up in a layer from the middle of something. */
export const sparkle = (thing: Node, layer: Node): void => {
  const stars = layer.add(new Node('sparkle'));
  stars.position = layer.toLocal(middle(thing.worldBox()));
  stars.attach(Particles, { of: STARS });
  tween(stars)
    .delay(SECONDS)
    .call(() => stars.destroy());
};
