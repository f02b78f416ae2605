import { TONES } from 'art/palette';
import { box } from 'art/svg';
import { CaptionButton } from './CaptionButton';
import { CurrencyBar } from './CurrencyBar';
import { Drawn } from './Drawn';
import { FillBar } from './FillBar';
import { FloatButton } from './FloatButton';
import { KeyRow } from './KeyRow';
import { CountdownPill, CounterPill } from './pills';
import { QuietButton } from './QuietButton';
import { RoundButton } from './RoundButton';
import { Slots, Tile } from './slots';
import { Shelf } from './surfaces';
import { HEAD, TitleBar } from './TitleBar';
import { Treasure } from './Treasure';

/** Buttons, bars and displays. */
export const scene = (
  <node name="controls">
    <Drawn art={box(-362, -900, 724, 1800, TONES.cream.dark)} />
    <TitleBar y={640} title="帮豆豆藏好零食" no={12}>
      <FloatButton icon="pause" x={-310} y={-HEAD} />
      <FloatButton icon="skip" badge="video" x={308} y={-HEAD} />
    </TitleBar>
    <CurrencyBar kind="gold" amount="1280" x={-262} y={446} />
    <CurrencyBar kind="energy" amount="8/10" x={-86} y={446} />
    <CurrencyBar kind="hints" amount="3" x={90} y={446} />
    <CurrencyBar kind="tickets" amount="2" x={266} y={446} />

    <CaptionButton caption="开始" icon="play" x={-214} y={344} />
    <CaptionButton caption="领取双倍" tone="green" badge="video" x={76} y={344} />
    <RoundButton icon="close" tone="red" x={272} y={344} />
    <CaptionButton caption="返回" tone="violet" icon="back" x={-214} y={226} />
    <CaptionButton caption="已签到" disabled x={76} y={226} />
    <RoundButton icon="gear" x={272} y={226} />
    <CaptionButton caption="提示" tone="green" icon="light-bulb" tall w={124} h={116} badge="free" x={-282} y={96} />
    <CaptionButton caption="签到" tone="red" icon="spiral-calendar" tall w={124} h={116} badge={1} x={-134} y={96} />
    <CaptionButton caption="问一问" tone="blue" w={200} x={64} y={96} />
    <QuietButton caption="返回关卡" x={264} y={96} />

    <CountdownPill text="倒计时:118s" x={-228} y={-10} />
    <CountdownPill text="倒计时:8s" hurry x={20} y={-10} />
    <CounterPill text="3/10" x={242} y={-10} />
    <FillBar value={0.6} x={-140} y={-82} />
    <FillBar
      value={0.55}
      tone="yellow"
      w={230}
      milestones={[
        { at: 0.5, icon: 'wrapped-gift' },
        { at: 1, icon: 'wrapped-gift' },
      ]}
      x={210}
      y={-82}
    />

    <KeyRow keys={2} x={-228} y={-200} />
    <Treasure x={12} y={-206} size={170} />
    <Treasure open x={232} y={-206} size={170} />
    <Slots of={4} x={-140} y={-372}>
      <Tile letter="红" x={-147} />
      <Tile letter="烧" x={-49} />
    </Slots>
    <Tile letter="肉" x={160} y={-372} />
    <Tile letter="鱼" tone="blue" x={270} y={-372} />

    <Shelf w={400} h={400} y={-670} />
    <Slots of={3} size={80} y={-553} />
    <FloatButton caption="提示" tone="green" icon="light-bulb" badge="video" d={108} x={280} y={-560} />
  </node>
);
