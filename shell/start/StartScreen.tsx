import { CaptionButton } from 'art/components/ui/CaptionButton';
import { Logo } from 'art/components/ui/Logo';
import { RoundButton } from 'art/components/ui/RoundButton';
import type { Markup } from 'engine';
import { Align } from 'engine/ui';
import { FullScreen } from 'shell/FullScreen';
import { PreStartUI } from './PreStartUI';

/** A theatre with its troupe on stage. */
export const StartScreen = (): Markup => (
  <node name="PreStartUI">
    <FullScreen />
    <PreStartUI btn_start="./start" btn_setting="./setting" />
    <Logo y={330} />
    <CaptionButton name="start" caption="开始游戏" icon="play" w={360} h={122} y={-506} />
    <RoundButton name="setting" icon="gear" x={304}>
      <Align top={14} />
    </RoundButton>
  </node>
);
