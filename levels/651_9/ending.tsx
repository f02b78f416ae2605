/*
 * Builds two closing pictures and the cue lists `won` and `lost` that play on them. Cues find
 * their nodes by `name`, so renaming a node means renaming its cues; `heap`, `meat` and `cart` are
 * not built here but belong to the running scene. Both pictures and the `end` node around them
 * start inactive, so `end` and the fitting picture must be switched on for a list to be seen.
 */
import { Figure, Nature, Prop, Thing } from 'art/components';
import { colour } from 'art/components/ui/caption';
import { Worn } from 'art/components/Worn';
import { TONES } from 'art/palette';
import { ClipPlayer, clip, Label, Sprite } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { PanelBar } from 'panel/TimeHintPanel';
import { grain, serving } from './drawings';
import { lines } from './lines';

/**
 * Keys are seconds. The cloud swells from 0.2 to 1.2 in a quarter of a second, tilts by -8 on the
 * way, and settles at 1 and upright by 0.4. The key at 0 switches on its prop, which starts
 * inactive.
 */
const burp = clip({ active: { 0: true }, scale: { 0: 0.2, 0.25: [1.2, 'backOut'], 0.4: 1 }, angle: { 0.25: -8, 0.4: 0 } }, { onTop: true });

/** The king burps: the mountain is gone, and he is as large as it was. */
export const won: Reaction = [
  { who: 'pusher', shown: false },
  { who: 'hero', shown: false },
  { who: 'crates', shown: false },
  { who: 'baskets', shown: false },
  // Whoever had enough before the last gates may have passed between them.
  { who: 'meat', shown: true },
  { who: 'parent', from: { x: 430 }, sound: 'lv316_step' },
  { who: 'wonWang', pose: 'cheer', mood: 'laughing', says: lines.much },
  { who: 'burp', clip: 'burp', sound: '110_4_8', meanwhile: true },
  { who: 'heap', to: { scaleY: 0.16 }, seconds: 0.6, ease: 'quadIn', meanwhile: true },
  { who: 'meat', to: { y: 96, scale: 1.3 }, seconds: 0.6, ease: 'backOut' },
  { who: 'cart', clip: 'jelly', meanwhile: true },
  { who: 'wonWang', pose: 'block', mood: 'shocked', meanwhile: true },
  { who: 'wonQian', pose: 'wave', mood: 'weepy', meanwhile: true },
  { who: 'grain', clip: 'popIn', sound: '300_ef_findS_2' },
];

/**
 * The guests walk in as one group, since the cue moves their common node. The shout comes last,
 * and its wait of 2 leaves time to read it.
 */
export const lost: Reaction = [
  { who: 'guests', from: { x: 430 }, sound: 'lv316_step' },
  { who: 'lostWang', pose: 'hips', mood: 'angry', says: lines.little },
  { who: 'lostQian', pose: 'cheer', mood: 'laughing', clip: 'jump', meanwhile: true },
  { who: 'three', clip: 'popIn', sound: '300_ef_findS_2', wait: 2 },
];

/**
 * The grain is nested at his `thingR`, so it goes along when the cues make him wave, and it stays
 * inactive until the last cue of `won` pops it in.
 */
const Won = () => (
  <node name="won" active={false}>
    {/* Behind both of them, however large the king gets. */}
    <node name="parent" x={10} y={-380} scale={1.62} />
    <Figure name="wonQian" who="grandpa" costume="farmer" look={{ hat: 'straw' }} mood="shocked" x={-256} y={-330}>
      <node>
        <Worn on="thingR" />
        <Sprite name="grain" picture={grain} active={false} y={26} scale={1.5} />
      </node>
    </Figure>
    <Figure name="wonWang" who="neighbour" look={{ hat: 'kerchief' }} facing="left" x={246} y={-330} />
  </node>
);
/**
 * With `(i - 1) * 112` the four guests stand at -112, 0, 112 and 224, which keeps the left free
 * for `lostQian` at -250. Odd ones stand 16 higher. Table and bowls come later in the tree, so
 * they cover the guests' lower halves.
 */
const Lost = () => (
  <node name="lost" active={false}>
    <node name="guests" y={-150}>
      {/* None of them behind him: what he counts stands above his own head. */}
      {(['boy', 'boss', 'girl', 'father'] as const).map((who, i) => (
        <Figure
          who={who}
          look={{ hat: i % 2 ? 'headband' : 'straw' }}
          hold={{ R: 'chopsticks' }}
          mood="shocked"
          x={(i - 1) * 112}
          y={i % 2 ? 16 : 0}
          scale={0.8}
        />
      ))}
    </node>
    <Thing of="table" y={-330} scale={1.4} />
    {[-110, 0, 110].map((x) => (
      <Thing of="bowl" look="licked" x={x} y={-170}>
        <Sprite picture={serving} y={70} scale={1.25} />
      </Thing>
    ))}
    <Figure name="lostQian" who="grandpa" costume="farmer" look={{ hat: 'straw' }} x={-250} y={-360} />
    <Figure name="lostWang" who="neighbour" look={{ hat: 'kerchief' }} facing="left" x={260} y={-360} />
    <Label name="three" text="三！" active={false} size={100} outline={colour(TONES.ink.deep)} outlineWidth={5} x={-230} y={120} />
  </node>
);

/**
 * The burp is a sibling after both pictures, so it is drawn over the king, near whom it stands.
 */
export const End = () => (
  <node name="end" active={false}>
    <Nature land="harvest" light="afternoon" />
    <PanelBar />
    <Won />
    <Lost />
    <Prop name="burp" of="dashing-away" active={false} isCentred size={130} x={220} y={170}>
      <ClipPlayer clips={{ burp }} />
    </Prop>
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
