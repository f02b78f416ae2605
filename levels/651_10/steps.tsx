/*
 * Turns a table of seven choices into the steps of the swipe game. Each row gives a side and two
 * offers, the fresh one first and the musty one second, whichever side is named. An offer can
 * carry what the hero will wear, what is shown in the basket, a joke from jokes.tsx, and paths of
 * hero nodes to bring or hide. The last row differs: it offers an open heart and a leaning clock,
 * with no joke, and the heart holds a hidden second clock named item3.
 */
import { Clothes, Prop, Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import type { Reaction } from 'kits/story/cues';
import type { Offer, Side, Step } from 'kits/swap/offers';
import { clock, openHeart, trainer, wear } from './drawings';
import { jokes } from './jokes';

/**
 * Gives these four the same size in the basket. The list of names is closed, so another picture
 * has to be added to the type first.
 */
const prop = (of: 'sunflower' | 'wilted-flower' | 'nest-with-eggs' | 'coffin'): Markup => <Prop of={of} size={216} isCentred />;

/** Over to the heart, where it belongs, and it rings. */
const leans = clip(
  {
    x: { 0.4: [-26, 'sineInOut'], 1.1: -26, 1.5: [0, 'sineInOut'], 2: 0 },
    angle: { 0.4: 18, 0.5: 28, 0.6: 10, 0.7: 28, 0.8: 10, 0.9: 28, 1.1: 18, 1.5: 0, 2: 0 },
  },
  { onTop: true, loops: true },
);

/** What living people wear, and what belongs in a crypt. */
const choices: readonly (readonly [Side, fresh: Offer, musty: Offer])[] = [
  [
    'left',
    { wears: wear.shirt, shown: <Clothes of={wear.shirt} size={250} /> },
    { wears: wear.mummy, joke: jokes.mummy, shown: <Thing of="bandage" x={20} y={-80} scale={2} /> },
  ],
  ['left', { wears: wear.sunflower, shown: prop('sunflower') }, { wears: wear.wilted, joke: jokes.wilted, shown: prop('wilted-flower') }],
  [
    'right',
    { wears: wear.wig, shown: <Thing of="wig" look="short" tone="ink" y={-104} scale={1.34} />, hides: 'hero/tf1' },
    { wears: wear.nest, joke: jokes.nest, shown: prop('nest-with-eggs'), hides: 'hero/tf1' },
  ],
  [
    'right',
    { wears: wear.rouge, shown: <Thing of="cosmetics" look="powder" tone="red" y={-104} scale={2} /> },
    { wears: wear.paint, joke: jokes.paint, shown: <Thing of="paintCan" look="open" tone="green" accent="white" y={-104} scale={1.9} /> },
  ],
  [
    'left',
    { wears: wear.straw, shown: <Clothes of={wear.straw} size={236} />, hides: 'hero/tf1' },
    { shown: <Thing of="bat" look="sleeps" y={-100} scale={1.34} />, brings: 'hero/bat', joke: jokes.bat },
  ],
  [
    'left',
    { wears: wear.trainers, shown: <Sprite picture={trainer} y={-34} scale={0.94} angle={-12} /> },
    { wears: wear.coffins, joke: jokes.coffins, shown: prop('coffin') },
  ],
  [
    'left',
    {
      shown: (
        <node>
          <Sprite picture={openHeart} scale={1.1} />
          <Sprite name="item3" picture={clock} y={-10} active={false} />
        </node>
      ),
      brings: 'hero/susSocks',
      hides: 'hero/bhs2',
    },
    {
      shown: (
        <Sprite picture={clock} scale={1.5}>
          <ClipPlayer clips={{ leans }} auto />
        </Sprite>
      ),
    },
  ],
];

/** Even butterflies believe it. */
const alive: Reaction = [{ who: 'hero/butterfly', clip: 'popIn', sound: 'lv651_10_beat' }];

/**
 * Row 0 becomes side left with the shirt and the bandage as items. Just the row with index 6 also
 * gets ifRight; for the others the condition is false, and spreading false adds nothing. A row
 * appended to the table would take ifRight over from the heart.
 */
export const steps = choices.map(([side, ...items], i): Step => ({ side, items, ...(i === choices.length - 1 && { ifRight: alive }) }));
