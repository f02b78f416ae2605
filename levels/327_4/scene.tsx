/*
 * Builds the whole tree of the rhythm level: backdrop, guest, cook, track, three buttons, hints
 * and the hidden ending. The parts find each other by name and not by reference: the controller
 * gets paths from the root, the generator the names of the clock and the bowl, and the noodle
 * paths relative to its own node. A node that is renamed or moved therefore needs its path changed
 * as well. The notes come from the chart, one for each entry.
 */
import { Figure, Skeleton, Thing } from 'art/components';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { INK } from 'art/components/ui/caption';
import { GuideHand } from 'art/components/ui/GuideHand';
import { ClipPlayer, clip, Label, type Markup, Shape, Sprite } from 'engine';
import { TuneClock } from 'kits/clock/TuneClock';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { triggerConfig } from './chart';
import { LevelCtrl_327_4 as LevelCtrl } from './controller';
import { animations } from './dance';
import * as art from './drawings';
import { Result } from './ending';
import { Generate } from './Generate';
import { Noodle } from './Noodle';
import { Note } from './Note';

/** The counter, and where the noodle stands on it. */
const TRACK = { x: -215, y: -280 };
/**
 * The swings get smaller and end at scale 1 and angle 0, so the string is left straight for the
 * next twang.
 */
const twangs = clip({ scaleX: { 0.04: 1.8, 0.1: 0.7, 0.18: 1.3, 0.28: 1 }, angle: { 0.04: 4, 0.1: -4, 0.18: 2, 0.28: 0 } }, { onTop: true });
/**
 * The clip switches its sprite on at 0 and off at 0.7, so whoever plays it needn't hide it
 * afterwards. It pops up a little too big, to 1.12, and then settles to 1.
 */
const shines = clip({ active: { 0: true, 0.7: false }, scale: { 0: 0.5, 0.14: [1.12, 'backOut'], 0.7: 1 }, y: { 0.7: 26 } }, { onTop: true });
/**
 * The scale begins and ends at 1, so the loop closes without a jump. The path "./warn" starts from
 * the node with the player, "patience", whose sign is on for the first half of each round and off
 * for the second.
 */
const warns = clip({ scale: { 0: 1, 0.25: 1.1, 0.5: 1 }, './warn': { active: { 0: true, 0.25: false } } }, { loops: true });

/** Once round in the air. */
const whirls = clip({ scaleX: { 0.1: -1, 0.2: 1, 0.3: -1, 0.4: 1 } }, { onTop: true });

/**
 * Each of the two places holds every picture, one on top of the other, with just one switched on:
 * picture 0 in the first, picture 1 in the second. To change a pose, one child goes off and
 * another on. Each row gives all three numbers, so the defaults only serve the types.
 */
const Murals = (): Markup => (
  <node name="goddesses">
    {[
      [-206, 226, 1],
      [168, 330, 0.78],
    ].map(([x = 0, y = 0, scale = 1], i) => (
      <node name={`goddess${i}`} x={x} y={y} scale={scale}>
        {art.goddesses.map((picture, k) => (
          <Sprite name={`${k}`} picture={picture} active={k === i} />
        ))}
      </node>
    ))}
  </node>
);
/**
 * Both pictures lie in the same spot, so they have to be swapped together: "shut" off when "open"
 * goes on.
 */
const Camel = ({ name, ...place }: { name: string; x: number; y: number; scale?: number }): Markup => (
  <node name={name} {...place}>
    <Sprite name="shut" picture={art.camels[0]} />
    <Sprite name="open" picture={art.camels[1]} active={false} />
  </node>
);
const Cook = (): Markup => (
  <node name="stage" x={-34} y={-156} scale={1.12}>
    <Sprite picture={art.ground} />
    <node name="cook">
      <ClipPlayer clips={{ whirls }} />
      <node name="rope">
        <Noodle holder="../dancer" edge="./edge" body="./body" />
        <Shape name="edge" kind="line" thickness={17} color={art.noodleColours[0]} />
        <Shape name="body" kind="line" thickness={10} color={art.noodleColours[1]} />
      </node>
      <Sprite name="wok" picture={art.wok} x={-14} y={268} angle={16} scale={1.9} active={false} />
      <Figure name="dancer" who="guard" costume="cook" look={{ hat: 'toque' }} mood="happy" shadow={false}>
        <Skeleton animations={animations} animation="dj" />
      </Figure>
    </node>
  </node>
);
/**
 * A fragment, so that "words", "bowl" and "patience" hang directly from the root, where their
 * paths expect them. The bar is anchored at its left end, x = -64: at full width it reaches to 64,
 * and at a width of 64 it would end at 0, with the left end unmoved.
 */
const Guest = (): Markup => (
  <>
    <Figure name="boss" who="boss" costume="scholar" look={{ hat: 'kerchief' }} mood="bored" facing="left" x={250} y={-164} scale={0.86}>
      <BubbleAt place="words" />
    </Figure>
    <node name="words" x={226} y={182} />
    <Sprite name="noodles" picture={art.noodles} x={250} y={-74} scaleX={0.78} scaleY={0.24} />
    <Sprite picture={art.bowl} x={250} y={-162} scale={0.8} />
    <node name="bowl" x={250} y={-70} />
    <node name="patience" x={268} y={412}>
      <ClipPlayer clips={{ warns }} />
      <Sprite picture={art.frame} />
      <Shape name="hp" x={-64} width={128} height={20} anchorX={0} radius={10} color={0x94e444} />
      <Label name="val" text="100" size={22} color={0xffffff} outline={INK} outlineWidth={5} />
      <Sprite name="warn" picture={art.warning} x={-92} y={2} active={false} />
    </node>
  </>
);
/**
 * The string, the sticks and the generator share TRACK, so a note's own x is counted from the
 * string, and moving TRACK moves them all. Object.entries gives each timing as a string, even if
 * the chart writes it as a number.
 */
const Track = (): Markup => (
  <>
    <Sprite picture={art.counter} y={TRACK.y} />
    <Sprite name="string" picture={art.string} {...TRACK}>
      <ClipPlayer clips={{ twangs }} />
    </Sprite>
    <Sprite picture={art.sticks} {...TRACK} />
    <node name="tune">
      <TuneClock tune="327_4_1" />
    </node>
    <node name="generator" {...TRACK}>
      <Generate clock="tune" bowl="bowl" />
      {Object.entries(triggerConfig).map(([timing, { type }]) => (
        <Note timing={timing} type={type} />
      ))}
    </node>
    <Sprite name="pefect" picture={art.great} x={-170} y={-176} active={false}>
      <ClipPlayer clips={{ shines }} />
    </Sprite>
  </>
);
/**
 * The order counts: the index gives the button its name, its place (x = -232, 0 or 232) and its
 * ware. Swapping two colours here leaves the wares where they are.
 */
const BUTTONS = ['red', 'green', 'violet'] as const;

/**
 * The glow and the halo start at opacity 0, and the combo badge and the guide start switched off,
 * so none of them shows until something turns it up or on.
 */
export const scene = (
  <LevelRoot name="327_lv_4">
    <LevelCtrl
      generator="generator"
      comboLabel="combo/num"
      pefect="pefect"
      girlSpine="stage/cook/dancer"
      noodle="stage/cook/rope"
      bottomBtns={['btns/0', 'btns/1', 'btns/2']}
      hp="patience/hp"
      resultNode="end/result"
      guideNode="guide"
    />
    <Sprite picture={art.oasis} />
    <Shape name="glow" width={728} height={1800} color={art.dusk} opacity={0} />
    <Murals />
    <Sprite name="halo" picture={art.halo} x={-34} y={124} scale={1.12} opacity={0} />
    <Thing of="palmTree" x={330} y={-60} scale={1.1} />
    <Camel name="camel2" x={-322} y={-14} scale={0.72} />
    <Sprite picture={art.dune} x={-330} y={-50} scale={0.8} />
    <Camel name="camel" x={-288} y={-196} />
    <Guest />
    <Cook />
    <Thing name="dog" of="dog" look="sleeps" x={118} y={-196} scale={0.62} />
    <Track />
    <node name="btns">
      {BUTTONS.map((tone, i) => (
        <CaptionButton name={`${i}`} tone={tone} w={216} h={156} x={(i - 1) * 232} y={-446} sound="">
          <Sprite name="ware" picture={art.wares[i] ?? null} scale={1.3} />
        </CaptionButton>
      ))}
    </node>
    <Sprite name="combo" picture={art.badge} x={-282} y={396} active={false}>
      <Label name="num" text="" size={46} color={INK} y={10} />
    </Sprite>
    <node name="guide" active={false}>
      <Label text={'到达黄线时\n点击对应颜色按钮'} size={36} color={0xffffff} outline={INK} outlineWidth={8} x={116} y={-582} />
      <GuideHand from="btns/0" />
    </node>
    <Result />
  </LevelRoot>
);
