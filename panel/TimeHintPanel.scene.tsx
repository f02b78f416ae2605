import { Prop, Room, Thing } from 'art/components';
import { FloatButton } from 'art/components/ui/FloatButton';
import { Tray } from 'art/components/ui/surfaces';
import { HEAD, TitleBar } from 'art/components/ui/TitleBar';
import { Align, Component } from 'engine';
import { LevelCtrl_CommonResult } from 'services';
import { PanelBar, TimeHintPanel } from './TimeHintPanel';

/** Tells the panel what a level tells it whose second room was just entered. */
class Teller extends Component {
  override start(): void {
    this.node.emit('ADDHINTLIST', ['先把窗帘拉上。', '钥匙就在沙发下面，别吵醒鸭子。']);
    this.node.emit('UPDATEHINT');
    this.node.emit('SWITCHGUIDEHINT', true);
  }
}

/** An almost empty level with its panel, three things on the bar, and the head of the game's screen. */
export const scene = (
  <node name="level" width={720} height={1280}>
    <Teller />
    <LevelCtrl_CommonResult />
    <Room name="room" wall="stripes" floor="planks" window={{ x: -180, y: 240, view: 'city', curtain: 'coral' }}>
      <Thing of="sofa" x={120} />
    </Room>
    <PanelBar />
    <Tray y={-553} w={320} h={116} />
    <Prop of="duck" size={76} isCentred x={-96} y={-553} />
    <Prop of="soap" size={76} isCentred y={-553} />
    <Prop of="key" size={76} isCentred x={96} y={-553} />
    <node name="ui">
      <node name="dd" />
      <node name="xx" />
    </node>
    <TimeHintPanel level="327_56" />
    <node name="head">
      <Align top={0} />
      <TitleBar title="帮豆豆藏好零食" no={12}>
        <FloatButton icon="pause" x={-310} y={-HEAD} />
        <FloatButton icon="skip" badge="video" x={308} y={-HEAD} />
      </TitleBar>
    </node>
  </node>
);
