import { BottomBar } from 'art/components/ui/BottomBar';
import { TYPE } from 'art/components/ui/caption';
import { GuideHand } from 'art/components/ui/GuideHand';
import { RoundButton } from 'art/components/ui/RoundButton';
import { Valance } from 'art/components/ui/TitleBar';
import { Align, Label, type Markup, PageView, Sprite } from 'engine';
import { FullScreen } from 'shell/FullScreen';
import { GiftButton } from 'shell/gifts/GiftButton';
import { getOnlinerewards as OnlineGift } from 'shell/gifts/TimedGift';
import { Level } from './Level';
import { Pages } from './Pages';
import { wallpaper } from './wallpaper';

/** All levels, page by page. */
export const LevelList = (): Markup => (
  <node name="level" active={false}>
    <FullScreen />
    <Level
      animationState="fadeTo"
      animationNode="./view"
      pages="./view"
      pageViewlabel="./foot/bar/page"
      leftbtn="./foot/bar/left"
      rightbtn="./foot/bar/right"
      backbtn="./back"
    />
    <Sprite picture={wallpaper} kind="sliced" borders={[2, 8, 2, 8]} keepsSize width={770} height={2400} />
    <node name="view" width={720}>
      <Align top={110} bottom={150} />
      <PageView content="./content" />
      <Pages />
      <node name="content" />
    </node>
    <node name="foot">
      <Align bottom={150} />
      <BottomBar name="bar">
        <RoundButton name="left" icon="back" x={-130} y={-74} d={84} />
        <Label name="page" size={TYPE.heading} y={-74} />
        <RoundButton name="right" icon="next" x={130} y={-74} d={84} />
        <GiftButton name="gift" x={278} y={-76}>
          <OnlineGift hand="./hand" />
          <GuideHand name="hand" scale={0.8} active={false} />
        </GiftButton>
      </BottomBar>
    </node>
    <node name="head">
      <Align top={0} />
      <Valance />
    </node>
    <RoundButton name="back" icon="home" x={304}>
      <Align top={14} />
    </RoundButton>
  </node>
);
