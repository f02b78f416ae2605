/*
 * Puts the level together as one tree: the rooms, the father, his family, the things to be taken
 * and the ending. The controller sits in that tree as a component, and the cues in gifts.ts find
 * their nodes by the names given here. Later siblings are drawn over earlier ones, so the order of
 * the children matters as much as their positions.
 */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { Rays } from 'art/components/ui/Rays';
import { SpeechBubble } from 'art/components/ui/SpeechBubble';
import { ClipPlayer, clip, type Picture, Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { lv850_1_LevelCtr as LevelCtr } from './controller';
import { booth, briefcase, cloud, feather, fountain, icons, leg, snore, socks, trousers } from './drawings';
import { Saturday } from './ending';
import { Father } from './father';
import { Bedroom, Kitchen, Parlour } from './home';

/**
 * The box that an icon has to fit into; the node "icon" in the cloud has the same size.
 */
const ICON = { w: 112, h: 82 };
/** Its middle is on the spot, whatever the picture's own place is. */
const Icon = ({ name, picture }: { name: string; picture: Picture }) => {
  // A frame counts y downwards and the scene counts it upwards, which is why the two offsets below
  // differ in sign.
  const { x, y, w, h } = picture.frame;
  // The smaller ratio wins, so the picture fits both ways and keeps its proportions: one of 224 by
  // 82 gets min(0.5, 1) = 0.5 and is drawn 112 by 41.
  const scale = Math.min(ICON.w / w, ICON.h / h);
  // With a frame of x -20, y -100, w 40, h 100 the scale is 0.82 and the middle lies 50 above the
  // picture's origin, so the sprite goes down by 41.
  return <Sprite name={name} picture={picture} x={-(x + w / 2) * scale} y={(y + h / 2) * scale} scale={scale} />;
};

/**
 * Folds up again and switches its own node off at 1.2, so the booth needs no cue to hide it.
 */
const opens = clip({ scaleX: { 0: 0.1, 0.3: [1, 'backOut'], 0.9: 1, 1.2: [0.1, 'quadIn'] }, active: { 0: true, 1.2: false } });
/**
 * Starts and ends at 0.9, so the loop has no jump.
 */
const spouts = clip({ scale: { 0: 0.9, 0.2: 1.1, 0.4: 0.9 } }, { loops: true });

/**
 * "inBasket" stands exactly where "basket" does, at 104, -380, since gifts.ts hides the one and
 * brings in the other. The dog's three looks are children too, of which only "calm" is active at
 * first.
 */
const Family = () => (
  <node name="family">
    {/* Whatever is put down before his feet is his, too. */}
    <node name="dog" x={-255} y={-380} width={130} height={150} anchorY={40 / 150}>
      <ClipPlayer usual="breathe" auto />
      <node name="calm">
        <Thing of="dog" look="sits" />
        <Sprite name="loot" picture={socks} x={2} y={34} scale={0.75} />
      </node>
      <Thing name="coming" of="dog" look="runs" active={false} />
      <node name="glad" active={false}>
        <Thing of="dog" look="startled" />
        <Prop of="bone" size={70} isCentred y={58} angle={-45} />
      </node>
    </node>
    <Sprite name="briefcase" picture={briefcase} x={-18} y={-262} />
    <Thing name="pig" of="pig" look="sits" x={-70} y={-380}>
      <ClipPlayer usual="breathe" auto />
    </Thing>
    <Thing name="basket" of="laundryBasket" look="full" x={104} y={-380}>
      <ClipPlayer usual="breathe" auto />
      <Sprite name="leg" picture={leg} x={-40} y={84} />
      <Sprite picture={snore} x={46} y={150}>
        <ClipPlayer usual="float" auto />
      </Sprite>
    </Thing>
    <node name="inBasket" x={104} y={-380} active={false}>
      <Figure name="grandpa" who="grandpa" pose="carry" mood="sleepy" scale={0.6} y={10} />
      <Thing of="laundryBasket" look="empty" />
      <Sprite name="trousers" picture={trousers} y={112} />
    </node>
    <Figure name="boy" who="boy" x={286} y={-390} scale={0.6}>
      <BubbleAt place="family/words" firm />
      <node name="cry" active={false}>
        <Worn on="face" />
        <Sprite picture={fountain} x={34} y={46}>
          <ClipPlayer clips={{ spouts }} auto />
        </Sprite>
        <Sprite picture={fountain} x={-34} y={46} scaleX={-1} />
      </node>
    </Figure>
    <node name="words" x={236} y={-180} />
    <node name="hanging" active={false} scale={0.42} angle={30}>
      <Figure name="dangling" who="boy" pose="hang" mood="laughing" y={-330} />
      <node name="rect" y={-80} width={120} height={120} />
    </node>
  </node>
);

/**
 * The ending comes last and so covers the rest once it is active. The cloud holds all icons at
 * once, named '0', '1' and so on by their index, so the order of that list decides which name gets
 * which picture.
 */
export const scene = (
  <LevelRoot name="850_1">
    <LevelCtr />
    <Bedroom />
    <Rays name="goldenFlashNode" r={330} y={0} active={false} />
    <Kitchen />
    <Thing of="rug" look="round" tone="teal" w={250} y={-194} />
    <Father />
    {/* The keys come to his ear, in front of his head. */}
    <Parlour />
    <Sprite name="booth" picture={booth} y={190} scale={1.25} active={false}>
      <ClipPlayer clips={{ opens }} />
    </Sprite>
    <Family />
    <Sprite name="socks" picture={socks} x={-244} y={-410} scale={1.2} active={false} />
    <Prop name="bone" of="bone" size={112} isCentred x={-156} y={-450} />
    <Sprite name="feather" picture={feather} x={22} y={-450} scale={1.25} />
    <Prop name="apple" of="red-apple" size={104} isCentred x={184} y={-446} />
    <Prop of="potted-plant" size={250} x={-286} y={-716} />
    <node name="dkNode" x={-156} y={236} active={false}>
      <Sprite name="cloud" picture={cloud}>
        <node name="icon" width={ICON.w} height={ICON.h}>
          {icons.map((picture, i) => (
            <Icon name={`${i}`} picture={picture} />
          ))}
        </node>
      </Sprite>
    </node>
    <SpeechBubble name="gudiehint" form="narrator" text="头发里找找" x={170} y={-134} active={false} />
    <Saturday />
  </LevelRoot>
);
