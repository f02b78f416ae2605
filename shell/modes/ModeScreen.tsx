/*
 * Lays out the screen of modes: a scrolling column of posters between the head and a bar with the
 * chests and, if switched on, the daily sign-in. Main gets its buttons by path, the back button
 * being the one ListScreen makes. The names of the modes are read while the screen is built, so
 * they must be complete by then.
 */
import { BottomBar } from 'art/components/ui/BottomBar';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { Drawn } from 'art/components/ui/Drawn';
import { ROLE } from 'art/palette';
import { dot } from 'art/svg';
import { Align, type Markup, ScrollView } from 'engine';
import { GameData, LevelModeName } from 'services';
import { ListScreen } from 'shell/list/ListScreen';
import { SignInButton } from 'shell/signIn/SignInButton';
import { Main } from './Main';
import { ModeBtnFadeEff } from './ModeBtnFadeEff';
import { MODE, ModeButton, NextMode } from './ModeButton';

/**
 * From one poster to the next: 360 of height and a gap of 70, so 430.
 */
const STEP = MODE.h + 70;
/** So many posters fill the wall. */
const LEAST = 2;

/** A poster for each mode. */
const Posters = (): Markup => {
  // A single mode still gives two places, the second a closed stage; four modes give four posters
  // and no closed stage.
  const count = Math.max(LEAST, LevelModeName.length);
  // Pulled down as far as it goes, so that one begins at the top.
  return (
    <node name="layout" width={720} height={count * STEP} y={-count * STEP}>
      {Array.from({ length: count }, (_, mode) => {
        // Centres the column on its node with the first mode on top: two posters lie at 215 and
        // -215.
        const y = ((count - 1) / 2 - mode) * STEP;
        const name = LevelModeName[mode];
        return name ? <ModeButton mode={mode} name={name} y={y} /> : <NextMode y={y} />;
      })}
    </node>
  );
};

export const ModeScreen = (): Markup => (
  <ListScreen name="main">
    <Main animationState="fadeTo" animationNode="./modes" btn_fragment="./foot/bar/fragment" dot="./foot/bar/fragment/dot" btn_back="./back" />
    <node name="modes" width={720}>
      <Align top={170} bottom={170} />
      <ScrollView axis="y" content="./layout" />
      <ModeBtnFadeEff layout="./layout" />
      <Posters />
    </node>
    <node name="foot">
      <Align bottom={150} />
      <BottomBar name="bar">
        {GameData.isclassifymode && <SignInButton name="sign" x={-270} y={-76} />}
        <CaptionButton name="fragment" caption="宝箱" icon="admission-tickets" tall tone="green" w={118} h={116} x={270} y={-76}>
          <Drawn name="dot" art={dot(0, 0, 15, '#ffffff') + dot(0, 0, 11, ROLE.bad)} x={50} y={50} />
        </CaptionButton>
      </BottomBar>
    </node>
  </ListScreen>
);
