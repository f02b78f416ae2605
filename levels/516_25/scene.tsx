/*
 * Builds the node tree of one level and three clips for it. Twelve nodes under Actors stand in a
 * grid, and each carries the sprites of art.straw; Object.entries counts them from 0, so the first
 * key is the one shown at the start and the rest wait inactive. Around them lie draggable things
 * and several nodes that begin hidden until something switches them on by name. Sibling order
 * decides what covers what, so moving a line in the tree changes the picture.
 */
import { Figure, Nature, Prop, Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { StandsOut } from 'kits/drag/StandsOut';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv516_25_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Alarm, Discovery } from './ending';

/**
 * Three hops of 46 units, each 0.14 up and 0.14 down, the last one landing at 0.84. All twelve
 * nodes share this clip although their rows differ in height, so its numbers have to count from
 * where each node stands.
 */
const hops = clip(
  { y: { 0.14: [46, 'quadOut'], 0.28: [0, 'quadIn'], 0.42: [46, 'quadOut'], 0.56: [0, 'quadIn'], 0.7: [46, 'quadOut'], 0.84: [0, 'quadIn'] } },
  { onTop: true },
);
/**
 * Crosses from -500 to 500 while fading in and out. The clip switches its own sprite on at 0 and
 * off at 1.6, just when the opacity is back at 0, so neither end is seen to jump.
 */
const blows = clip({ active: { 0: true, 1.6: false }, x: { 0: -500, 1.6: 500 }, opacity: { 0: 0, 0.3: 200, 1.2: 200, 1.6: 0 } });
const blinks = clip({ active: { 0: true, 0.7: false }, scaleY: { 0: 0, 0.12: 0.5, 0.5: 0.5, 0.62: 0 } });

/** Three rows of four; the last two have changed places. */
const PLACES = Array.from({ length: 12 }, (_, i) => ({ x: [-250, -85, 85, 250][i % 4] ?? 0, y: [214, 31, -152][Math.floor(i / 4)] ?? 0 }));
/**
 * Index 10 gets x 250 and index 11 gets x 85, while the order of the children stays the same. The
 * peeping eyes at x 85 are therefore in the column of the last child.
 */
const swapped = PLACES.map((place, i) => PLACES[i === 10 ? 11 : i === 11 ? 10 : i] ?? place);

/**
 * The three names are those of nodes in the scene below; renaming one there means renaming it
 * here.
 */
const Tool = (): Markup => <Draggable refusedBy={['role', 'board', 'tree']} />;

export const scene = (
  <LevelRoot name="516_lv_25" panel="516_25" shelf={false}>
    <LevelCtrl music="lv516_25_bgm" Actors="Actors" />
    <Nature name="farm" land="farm" light="morning" bare />
    <Sprite name="dawn" picture={art.dawn} y={300} opacity={0} />
    <Thing name="tree" of="tree" look="bare" x={-286} y={170} scale={0.9} />
    <Prop name="owl" of="owl" size={70} x={-270} y={330} active={false} />
    <Sprite picture={art.field} y={160} />
    <Sprite name="mist" picture={art.mist} y={70} opacity={190} />
    <Sprite name="prints" picture={art.prints} y={-30} active={false} />
    {/* Behind them: in front it would pale the very stains that it shows. */}
    <Sprite name="shoudiantong" picture={art.beam} x={-300} y={-330} scaleY={-1} active={false} />
    <node name="Actors" width={640} height={560} y={60}>
      {swapped.map(({ x, y }) => (
        <node x={x} y={y - 60}>
          <ClipPlayer clips={{ hops }} />
          {Object.entries(art.straw).map(([name, picture], look) => (
            <Sprite name={name} picture={picture} active={!look} />
          ))}
        </node>
      ))}
    </node>
    <Thing name="peeping" of="darkEyes" x={85} y={-85} scale={0.42} active={false}>
      <ClipPlayer clips={{ blinks }} />
    </Thing>
    <Sprite name="gust" picture={art.mist} y={40} scaleY={0.5} active={false}>
      <ClipPlayer clips={{ blows }} />
    </Sprite>
    <Prop name="6" of="wind-face" size={94} isCentred x={0} y={438}>
      <StandsOut />
    </Prop>
    <Sprite name="board" picture={art.board} x={-74} y={-300} />
    <Figure name="role" who="grandpa" costume="pyjamas" hold={{ L: 'abacus' }} mood="puzzled" pose="think" x={-282} y={-480} scale={0.86} />
    <Sprite picture={art.cart} x={172} y={-400} />
    {/* Behind its neighbours: whoever reaches for them at their edge doesn't get what loses. */}
    <Thing name="8" of="match" look="burning" shine={1} x={250} y={-312} scale={0.72}>
      <Tool />
    </Thing>
    <Sprite name="2" picture={art.boot} x={16} y={-424}>
      <Tool />
    </Sprite>
    <Sprite name="1" picture={art.tapeMeasure} x={96} y={-424}>
      <Tool />
    </Sprite>
    <Thing name="3" of="torch" x={196} y={-400} scale={0.74}>
      <Tool />
    </Thing>
    <Prop name="5" of="watermelon" size={92} x={300} y={-430}>
      <Tool />
    </Prop>
    <Thing name="4" of="catchNet" x={60} y={-316} scale={0.6}>
      <Tool />
    </Thing>
    <Prop name="7" of="bell" size={84} x={156} y={-310}>
      <Tool />
    </Prop>
    <Discovery />
    <Alarm />
  </LevelRoot>
);
