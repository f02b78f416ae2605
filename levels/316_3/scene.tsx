/*
 * Puts the level together: a strip of five film pages above, a tray with two rows of props below,
 * and the layers that cover them. Each prop knows the path of its one role and asks that role's
 * target how much it still takes before it is accepted. The reactions from roles then run on nodes
 * found by name, including the white sheet that belongs to this scene. Poster, sheet and ending
 * all start inactive.
 */
import { BottomBar } from 'art/components/ui/BottomBar';
import { colour } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import { ShowTapOnRect } from 'behaviours/ShowTapOnRect';
import { Label, type Markup, PageView, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Floor } from 'panel/Floor';
import { LevelCtrl_316_3 as LevelCtrl } from './controller';
import * as art from './drawings';
import { OneFilm } from './ending';
import { Films, LOWER, UPPER } from './roles';

/**
 * Paths from the root of the level, built from the names that Films gives; index 0 is role 1.
 */
const ROLES = [1, 2, 3, 4, 5].map((no) => `map/films/film_${no}/role_${no}`);
/** The upper edge of what lies ready, and its two rows. */
const [EDGE, HIGH, LOW] = [-352, -424, -556];

/**
 * Five to a row, centred: the slots stand at -278, -139, 0, 139 and 278. A piece is taken only by
 * its own role and only when that target's count equals left, so the wok is not accepted while
 * granny still takes 2. Slot and caption lie outside the named node and stay when the piece is
 * dragged off.
 */
const Row = ({ of, y, left }: { of: typeof UPPER; y: number; left: number }): Markup =>
  of.map(({ name, title, role, picture }, i) => (
    <node x={(i - 2) * 139} y={y}>
      <Sprite picture={art.slot} />
      <node name={name} width={132} height={116}>
        <Draggable
          onto={[ROLES[role - 1] ?? '']}
          refusedBy={ROLES.filter((_, k) => k !== role - 1)}
          accepts={(target) => target.the(LevelTargetItem).takes === left}
          grows={1.7}
        />
        <node y={10}>{picture}</node>
      </node>
      <Label text={title} size={27} y={-42} />
    </node>
  ));

/**
 * Later children lie over earlier ones, so the blocker has to follow the rows. It is 144 high
 * around -556 and reaches up to -484, just short of the upper pieces, which end at -482. The white
 * sheet follows the poster so that it can cover it too.
 */
export const scene = (
  <LevelRoot name="316_lv_3">
    <ShowTapOnRect />
    <LevelCtrl map="map" />
    <node name="map" width={720} height={2000}>
      <PageView content="./films" seconds={0.5} />
      <node name="films">
        <Films />
      </node>
    </node>
    <node name="ui_bottom" y={EDGE}>
      <Floor top={EDGE} />
      <BottomBar y={-240} />
      <BottomBar />
    </node>
    <node name="icons_bar">
      <Row of={UPPER} y={HIGH} left={2} />
      <Row of={LOWER} y={LOW} left={1} />
    </node>
    <node name="block_input" width={720} height={144} y={LOW}>
      <Sprite picture={art.blocker} />
      <Label text="先用上面一排" size={38} />
    </node>
    <Sprite name="premiere" picture={art.frame} active={false}>
      <Label name="title" text="" size={112} y={-506} color={colour(TONES.yellow.light)} />
      <Label name="cast" text="" size={40} y={-596} />
      <Sprite name="dd" picture={art.stamp} x={-236} y={-330} angle={14} />
    </Sprite>
    <Sprite name="white" picture={art.white} opacity={0} active={false} />
    <OneFilm />
  </LevelRoot>
);
