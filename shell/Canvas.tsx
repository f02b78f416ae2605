import { Align, type Markup } from 'engine';
import { TapLayer } from 'services';
import { FullScreen } from './FullScreen';
import { FloatManager } from './feedback/FloatManager';
import { LevelList } from './list/LevelList';
import { ModeScreen } from './modes/ModeScreen';
import { GameScreen } from './play/GameScreen';
import { Purse } from './purse/Purse';
import { Secrets } from './secrets';
import { StartScreen } from './start/StartScreen';
import { WaitingUI } from './WaitingUI';

/** All screens, one of them shown, and what lies over them. */
export const mainScene = (): Markup => (
  <node name="Canvas">
    <Align left={0} right={0} top={0} bottom={0} />
    <StartScreen />
    <ModeScreen />
    <LevelList />
    <GameScreen />
    <Purse />
    <node name="float">
      <FullScreen />
      <FloatManager
        targetNode_gold="purse/bars/goldBar/jinbi"
        targetNode_energy="purse/bars/energyBar/jinbi"
        targetNode_freehint="purse/bars/freehintBar/jinbi"
      />
    </node>
    <Secrets />
    <WaitingUI />
    <node name="tap">
      <TapLayer />
    </node>
  </node>
);
