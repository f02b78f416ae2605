/*
 * Lays out the barber's shop: customers in the mirror, a bill below it, a column of hearts, and a
 * scrolling list of names to choose from. LevelCtrl gets its nodes by names and paths such as
 * list/content, icon and hps, so a node and its prop must be renamed together. The customers, the
 * paper bag, the shutter and the end start inactive and wait to be switched on.
 */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { Choice } from 'art/components/ui/Choice';
import { colour } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import { Label, type Markup, Mask, ScrollView, Shape, Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv516_79_LevelCtrl as LevelCtrl } from './controller';
import { customers } from './customers';
import * as art from './drawings';
import { End } from './ending';
import { namelist } from './names';

const COLUMNS = 3;
/**
 * Steps from one button to the next, not its size: a button 212 wide leaves a gap of 14.
 */
const [W, H] = [226, 106];
/**
 * 22 names need 8 rows, so the content is 848 high in a window of 580, and y = 290 - 424 = -134
 * brings the upper edges together. Button i = 4 stands in the middle column at 424 - 53 - 106 =
 * 265.
 */
const rows = Math.ceil(namelist.length / COLUMNS);
/** Places in the list, row by row; the words come from the level. */
const Names = (): Markup => (
  <node name="list" y={-350} width={690} height={580}>
    <Mask />
    <ScrollView axis="y" content="./content" />
    <node name="content" y={290 - (rows * H) / 2} width={690} height={rows * H}>
      {namelist.map((_, i) => (
        <Choice
          name={`btn${i + 1}`}
          letter=""
          sound=""
          size={44}
          w={212}
          x={((i % COLUMNS) - 1) * W}
          y={(rows * H) / 2 - H / 2 - Math.floor(i / COLUMNS) * H}
        >
          <Sprite name="err" picture={art.cross} x={88} y={30} active={false} />
          <Sprite name="g" picture={art.tick} x={88} y={30} active={false} />
        </Choice>
      ))}
    </node>
  </node>
);

/**
 * Later nodes cover earlier ones: the counter and the mint shape follow the barber and the
 * customers to hide their lower parts, and End comes last to cover the shop. Customers are known
 * by index, so their order under icon matters.
 */
export const scene = (
  <LevelRoot name="516_lv_79">
    <LevelCtrl content="list/content" icon="icon" hps="hps" end="end" bill="bill" music="lv516_77_bgm" />
    <Sprite picture={art.shop} />
    <node name="mirror" x={46} y={170}>
      <Sprite picture={art.mirror} />
      <node name="rect" y={50} width={392} height={492} />
    </node>
    <Figure name="barber" who="charmer" costume="flashy" mood="smug" x={-262} y={-250} scale={1.2}>
      <Prop of="scissors" size={90} isCentred>
        <Worn on="thingR" />
      </Prop>
    </Figure>
    <node name="icon" x={46} y={170}>
      {customers.map((customer) => (
        <node active={false}>{customer}</node>
      ))}
    </node>
    <node name="words" x={-300} y={300} />
    <Prop name="pole" of="barber-pole" size={150} isCentred x={312} y={200} />
    {/* Over the pole: the wall on the left is for words, and all else for heads. */}
    <node name="hps" x={322} y={392}>
      {[58, 0, -58].map((y) => (
        <node y={y} scale={0.72}>
          <Sprite picture={art.heart} />
          <Sprite picture={art.lostHeart} active={false} />
        </node>
      ))}
    </node>
    <Sprite picture={art.counter} y={-40} />
    <Shape y={-900} width={760} height={850} anchorY={0} color={colour(TONES.mint.dark)} />
    <Names />
    <Sprite name="plate" picture={art.bill} x={46} y={-14} />
    <Label name="bill" text="什么头？" size={50} color={colour(TONES.ink.deep)} x={46} y={-14} />
    <Thing name="bag" of="paperBag" look="sulky" x={46} y={240} scale={2} active={false} />
    <Sprite name="shutter" picture={art.door} y={1000} active={false} />
    <End />
  </LevelRoot>
);
