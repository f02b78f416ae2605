import { Curtains } from 'art/components/ui/Curtains';
import { Logo } from 'art/components/ui/Logo';
import { Tick } from 'art/components/ui/marks';
import { Align, type Markup, Shield } from 'engine';
import { StageUnits } from 'panel/StageUnits';
import { Aside } from './Aside';
import { Blocked, OwnFoot, Task, Top } from './Frame';
import { Game } from './Game';
import { LevelPopups } from './LevelPopups';
import { LogoTaps } from './LogoTaps';

/** Where levels are played. They find their way by the names of these nodes, and count in canvas units. */
export const GameScreen = (): Markup => (
  <node name="game" active={false} width={1080}>
    <Align left={0} right={0} top={0} bottom={0} />
    <Game
      levelContent="./levelContent"
      curtain="./curtain"
      titleBar="./top/bar/title"
      titleLabel="./titleLabel"
      ownBar="./bottom"
      crrect="./crrect"
      blockEventNode="./blocked"
    />
    <LogoTaps logo="./logo" />
    <Aside pieces={['./top', './titleLabel', './bottom']} shield="./blocked" />
    <LevelPopups
      ownBar="./bottom"
      levelContent="./levelContent"
      btn_exit="./top/bar/title/exit"
      btn_jump="./top/bar/title/jump"
      btn_hint="./top/btn_hint"
      purse="../purse"
      head={['./top', './titleLabel']}
    />
    <node name="levelContent" />
    <OwnFoot />
    <Curtains name="curtain" active={false} w={720} h={1760} width={720} height={1760}>
      <StageUnits />
      <Shield />
    </Curtains>
    <Top />
    <Task />
    <Tick name="crrect" size={240} active={false} />
    <Blocked />
    <Logo name="logo" size={240} active={false} />
  </node>
);
