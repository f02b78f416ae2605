/*
 * Lays out the whole level as one tree: the floors with their stairs and ghosts, the mother, the
 * lift cabin, the bag, three sheets to read close up, and the endings. It holds no behaviour
 * itself. The controller sits in the same tree, and story code finds nodes by the names given
 * here, so renaming one means changing the code that looks for it.
 */
import { Figure } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { CloseUp } from 'kits/find/CloseUp';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { BagBar } from './bag';
import { Cabin } from './cabin';
import { LevelCtrl_308_1 as LevelCtrl } from './controller';
import { Home, Seated } from './endings';
import { Floors } from './floors';
import * as hall from './hall';
import * as art from './liftArt';

/** Afraid of the dark, and helpful as soon as there is light. */
const Ghost = ({ name, x }: { name: string; x: number }): Markup => (
  <node name={name} x={x} y={-70} active={false}>
    <Figure name="girl" who="ghost" pose="block" mood="happy" scale={0.84}>
      {/* Below her they would cross her sign. */}
      <BubbleAt place="./words" firm />
      <node name="words" x={-1.2 * x} y={200} />
    </Figure>
    <node name="sign" y={66}>
      <Sprite name="detour" picture={hall.detour} />
      <Sprite name="back" picture={hall.back} active={false} />
    </node>
  </node>
);

/**
 * Both ghosts start hidden, one at each flight of stairs, with the detour sign up. Their words are
 * placed at -1.2 times their own x, 300 to the right for the one at -250, so either bubble opens
 * towards the middle.
 */
export const scene = (
  <LevelRoot name="308_lv_1">
    <LevelCtrl />
    <Floors />
    <node name="upFloorBtn" x={-250} y={192} width={210} height={356} />
    {/* Only the stairs: the wall above them has room for goods. */}
    <node name="downFloorBtn" x={278} y={92} width={160} height={156} />
    <Ghost name="girlGhostNode" x={-250} />
    <Ghost name="girlGhostNode2" x={256} />
    <Figure
      name="mother"
      who="mother"
      look={{ extras: ['quiltCape'], sewn: [hall.sample] }}
      mood="shocked"
      pose="shrug"
      x={-190}
      y={-460}
      scale={1.06}
    />
    <Cabin />
    <BagBar />
    <CloseUp name="poetry">
      <Sprite picture={art.poetry} />
    </CloseUp>
    <CloseUp name="diaryPage">
      <Sprite picture={art.diary} />
    </CloseUp>
    <CloseUp name="answer">
      <Sprite picture={art.answer} />
    </CloseUp>
    <Home />
    <Seated />
  </LevelRoot>
);
