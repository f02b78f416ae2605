import { Popup } from 'art/components/ui/Popup';
import { Veil } from 'art/components/ui/Veil';
import { Button, type Markup } from 'engine';

interface Plan {
  name: string;
  children?: Markup;
}

/** Something seen large over the darkened place, until a finger taps anywhere. */
export const CloseUp = ({ name, children }: Plan): Markup => (
  <node name={name} active={false} width={720} height={2400}>
    <Popup panel="./panel" veil="./veil" closeButton="./panel" isBreak />
    <Veil name="veil" />
    <node name="panel" width={720} height={2400}>
      <Button press="stays" />
      {children}
    </node>
  </node>
);
