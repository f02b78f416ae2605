import { INK } from 'art/components/ui/caption';
import { FloatButton } from 'art/components/ui/FloatButton';
import { CountdownPill } from 'art/components/ui/pills';
import { HEAD, TitleBar } from 'art/components/ui/TitleBar';
import { Align, Label, type Markup, Shield } from 'engine';
import { HintButton } from 'panel/HintButton';
import { CONTROLS } from 'panel/places';
import { StageUnits } from 'panel/StageUnits';
import { Footing } from 'services/placeLevel';
import { FullScreen } from 'shell/FullScreen';
import { OwnBar } from './OwnBar';

const { time, addtime, restart, more, hint } = CONTROLS;

/** What a level's own panel has, in the same places. */
export const OwnFoot = (): Markup => (
  <node name="bottom" active={false}>
    <StageUnits />
    <Footing />
    <OwnBar timelabel="../top/time" btn_restart="../top/restart" btn_hint="../top/btn_hint" btn_addtime="../top/addtime" btn_hint2="./hint" />
    <HintButton name="hint" {...hint} />
  </node>
);

/** The controls float over the level's picture. */
export const Top = (): Markup => (
  <node name="top">
    <FullScreen />
    <CountdownPill name="time" words="lbl" x={time.x}>
      <Align top={time.top} />
    </CountdownPill>
    <FloatButton name="addtime" icon="plus" badge="video" d={addtime.d} x={addtime.x}>
      <Align top={addtime.top} />
    </FloatButton>
    <FloatButton name="restart" icon="retry" d={restart.d} x={restart.x}>
      <Align top={restart.top} />
    </FloatButton>
    <FloatButton name="btn_hint" icon="help" d={more.d} x={more.x} active={false}>
      <Align top={more.top} />
    </FloatButton>
    <node name="bar">
      <Align top={0} />
      <TitleBar name="title" no={1}>
        <FloatButton name="exit" icon="pause" x={-310} y={-HEAD} />
        <FloatButton name="jump" icon="skip" badge="video" x={308} y={-HEAD} />
      </TitleBar>
    </node>
  </node>
);

/** What is to be done, on the paper of the title bar; it counts in canvas units. */
export const Task = (): Markup => (
  <Label name="titleLabel" width={700} height={80} fit="shrink" size={54} color={INK}>
    <Align top={1.5 * HEAD - 38} />
  </Label>
);

/** Keeps touches from the level and from all controls. */
export const Blocked = ({ active = false }): Markup => (
  <node name="blocked" active={active}>
    <FullScreen />
    <Shield />
  </node>
);
