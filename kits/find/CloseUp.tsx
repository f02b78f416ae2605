import { Popup } from 'art/components/ui/Popup';
import { Veil } from 'art/components/ui/Veil';
import { Button, Component, type Markup } from 'engine';

/** Closes a popup that nobody has closed by then. */
class Brief extends Component {
  seconds = 0;

  override enable(): void {
    this.once(this.close, this.seconds);
  }
  override disable(): void {
    this.cancel(this.close);
  }
  private readonly close = (): void => void this.node.the(Popup).close();
}

interface Plan {
  name: string;
  /** It closes by itself after so many seconds. */
  lasts?: number;
  children?: Markup;
}

/** Something seen large over the darkened place, until a finger taps anywhere. */
export const CloseUp = ({ name, lasts, children }: Plan): Markup => (
  <node name={name} active={false} width={720} height={2400}>
    <Popup panel="./panel" veil="./veil" closeButton="./panel" isBreak />
    {lasts !== undefined && <Brief seconds={lasts} />}
    <Veil name="veil" />
    <node name="panel" width={720} height={2400}>
      <Button press="stays" />
      {children}
    </node>
  </node>
);
