/*
 * Lays out the start screen from back to front: wall, rays, hall floor, theatre, then the logo and
 * buttons. `PreStartUI` gets its buttons and the curtain by path, so renaming `start`, `setting`,
 * `theatre` or the curtain inside it breaks those links. The sign-in button is left out in
 * classify mode, which is read when the markup is built. The buttons at the foot share one
 * distance from the bottom edge.
 */
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { Logo } from 'art/components/ui/Logo';
import { Rays } from 'art/components/ui/Rays';
import { RoundButton } from 'art/components/ui/RoundButton';
import { TONES } from 'art/palette';
import { picture } from 'art/pictures';
import { box } from 'art/svg';
import { UIAni_Breathe } from 'behaviours/loops';
import { Align, type Markup, Sprite } from 'engine';
import { GameData } from 'services';
import { FullScreen } from 'shell/FullScreen';
import { FlyingGift } from 'shell/gifts/FlyingGift';
import { GiftButton } from 'shell/gifts/GiftButton';
import { UFOrewards } from 'shell/gifts/TimedGift';
import { SignInButton } from 'shell/signIn/SignInButton';
import { PreStartUI } from './PreStartUI';
import { hallFloor } from './stageArt';
import { Theatre } from './Theatre';

/**
 * A plain square of 20 units is enough, because the sliced sprite stretches it to 728 by 2400 and
 * keeps a border of 2 on each side.
 */
const wall = picture(box(-10, -10, 20, 20, TONES.violet.dark));

/** Units below the buttons. */
const FOOT = 72;

/** A theatre with its troupe on stage. */
export const StartScreen = (): Markup => (
  <node name="PreStartUI">
    <FullScreen />
    <PreStartUI btn_start="./start" btn_setting="./setting" curtain="./theatre/curtain" />
    <Sprite picture={wall} kind="sliced" borders={[2, 2, 2, 2]} keepsSize width={728} height={2400} />
    <Rays r={1100} tone="violet" y={220} />
    <Sprite picture={hallFloor} y={-290} />
    <Theatre name="theatre" y={-344} />
    <Logo name="logo" y={344} size={160} />
    <CaptionButton name="start" caption="开始游戏" icon="play" w={344} h={122}>
      <Align bottom={FOOT} />
      <UIAni_Breathe />
    </CaptionButton>
    {!GameData.isclassifymode && (
      <SignInButton name="sign" x={-262}>
        <Align bottom={FOOT} />
      </SignInButton>
    )}
    <GiftButton name="gift" x={262}>
      <Align bottom={FOOT} />
      <UFOrewards />
    </GiftButton>
    <node name="sky" y={345} width={720} height={400}>
      <FlyingGift name="gift" />
    </node>
    <RoundButton name="setting" icon="gear" x={304}>
      <Align top={14} />
    </RoundButton>
  </node>
);
