import { Popup } from 'art/components/ui/Popup';
import { Veil } from 'art/components/ui/Veil';
import { Button, type Markup } from 'engine';
import { AudioManager } from 'services';

/** The glass, of whatever phone. */
const ALL = { width: 720, height: 2400 };

/** Something that can't be read in the picture, large and by itself. A tap anywhere closes it. */
export const CloseUp = ({ name, children }: { name: string; children?: Markup }): Markup => (
  <node name={name} active={false} {...ALL}>
    <Popup panel="./panel" veil="./veil" closeButton="./pad" isBreak />
    <Veil name="veil" />
    <node name="panel">{children}</node>
    <node name="pad" {...ALL}>
      <Button press="stays" sound={AudioManager.audioName.BUTTON} />
    </node>
  </node>
);
