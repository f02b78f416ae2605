import { Drawn } from 'art/components/ui/Drawn';
import { curtainDown } from 'art/components/ui/LevelCell';
import { ICON } from 'art/iconFrame';
import { type Markup, type NodeFields, Sprite } from 'engine';
import { LevelIcon } from './LevelIcon';

/** The icon of a level ("Icon/516_21"); the curtain is down while there is none. */
export const LevelPicture = ({ of, ...node }: NodeFields & { of: string }): Markup => (
  <Drawn {...node} art={curtainDown}>
    <Sprite keepsSize width={ICON.w + 2} height={ICON.h + 2}>
      <LevelIcon of={of} />
    </Sprite>
  </Drawn>
);
