import { RoundButton } from 'art/components/ui/RoundButton';
import { Valance } from 'art/components/ui/TitleBar';
import { TONES } from 'art/palette';
import { picture } from 'art/pictures';
import { box, times } from 'art/svg';
import { Align, type Markup, Sprite } from 'engine';
import { FullScreen } from 'shell/FullScreen';

/** Stripes across the whole stage, to be stretched upwards. */
const wallpaper = picture(
  box(-384, -12, 768, 24, TONES.cream.dark) + times(8, (i) => box(i * 96 - 384, -12, 48, 24, TONES.cream.base, 0, 'opacity=".6"')),
);

/** A screen on which one chooses something; "back" leads to the start. */
export const ListScreen = ({ name, children }: { name: string; children: Markup }): Markup => (
  <node name={name} active={false}>
    <FullScreen />
    <Sprite picture={wallpaper} kind="sliced" borders={[2, 8, 2, 8]} keepsSize width={770} height={2400} />
    {children}
    <node name="head">
      <Align top={0} />
      <Valance />
    </node>
    <RoundButton name="back" icon="home" x={304}>
      <Align top={14} />
    </RoundButton>
  </node>
);
