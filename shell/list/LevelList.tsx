import { BottomBar } from 'art/components/ui/BottomBar';
import { TYPE } from 'art/components/ui/caption';
import { GuideHand } from 'art/components/ui/GuideHand';
import { RoundButton } from 'art/components/ui/RoundButton';
import { Align, Label, type Markup, PageView } from 'engine';
import { GiftButton } from 'shell/gifts/GiftButton';
import { getOnlinerewards as OnlineGift } from 'shell/gifts/TimedGift';
import { Level } from './Level';
import { ListScreen } from './ListScreen';
import { Pages } from './Pages';

/** All levels, page by page. */
export const LevelList = (): Markup => (
  <ListScreen name="level">
    <Level
      animationState="fadeTo"
      animationNode="./view"
      pages="./view"
      pageViewlabel="./foot/bar/page"
      leftbtn="./foot/bar/left"
      rightbtn="./foot/bar/right"
      backbtn="./back"
    />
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
  </ListScreen>
);
