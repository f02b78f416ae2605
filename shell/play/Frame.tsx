import { BottomBar } from 'art/components/ui/BottomBar';
import { badge } from 'art/components/ui/badge';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { Drawn } from 'art/components/ui/Drawn';
import { CountdownPill } from 'art/components/ui/pills';
import { RoundButton } from 'art/components/ui/RoundButton';
import { TitleBar } from 'art/components/ui/TitleBar';
import { STAGE } from 'art/stage';
import { Align, type Markup } from 'engine';
import { StageUnits } from 'panel/StageUnits';
import { Footing } from 'services/placeLevel';
import { FullScreen } from 'shell/FullScreen';
import { OwnBar } from './OwnBar';

/** What a level's own panel has, in the same places. */
export const OwnFoot = (): Markup => (
  <node name="bottom" active={false}>
    <StageUnits />
    <Footing />
    <OwnBar timelabel="../top/time" btn_restart="../top/restart" btn_hint="../top/btn_hint" btn_addtime="./addtime" btn_hint2="./hint" />
    <BottomBar y={STAGE.h / 2 - STAGE.foot} />
    <CaptionButton name="addtime" caption="加时" icon="stopwatch" tall badge="video" w={124} h={116} x={-260} y={-553} />
    <CaptionButton name="hint" caption="提示" icon="light-bulb" tall tone="green" badge="video" w={124} h={116} x={260} y={-553} />
  </node>
);

export const Top = (): Markup => (
  <node name="top">
    <FullScreen />
    <CountdownPill name="time" words="lbl" x={230}>
      <Align top={166} />
    </CountdownPill>
    <RoundButton name="restart" icon="retry" d={60} x={-316}>
      <Align top={174} />
    </RoundButton>
    <RoundButton name="btn_hint" icon="help" tone="green" d={60} x={-316} active={false}>
      <Align top={248} />
    </RoundButton>
    <node name="bar">
      <Align top={0} />
      <TitleBar name="title" no={1}>
        <RoundButton name="exit" icon="pause" d={80} x={-302} y={-70} />
        <RoundButton name="jump" icon="skip" d={80} x={302} y={-70}>
          <Drawn art={badge('video')} x={22} y={-38} scale={0.8} />
        </RoundButton>
      </TitleBar>
    </node>
  </node>
);
