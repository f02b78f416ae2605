/*
 * Puts a button on the screen that opens the sign-in sheet and wears a badge of 1 while a reward
 * can be claimed.
 */
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { Component, type Markup, type NodeFields } from 'engine';
import { canSignIn } from 'services';
import { openOnCanvas } from 'shell/openOnCanvas';
import { sevenLayer } from './SevenMenuLayer';

/** Says on its button whether something waits there today. */
class SignInSheet extends Component {
  override load(): void {
    this.node.on('tap', () => openOnCanvas(sevenLayer()), this);
  }
  /**
   * Shows the badge at once and then checks each second, so it follows a claim or a new day
   * without being told.
   */
  override enable(): void {
    this.show();
    this.every(this.show, 1);
  }
  private readonly show = (): void => {
    this.node.the(CaptionButton).badge = canSignIn() ? 1 : null;
  };
}

export const SignInButton = ({ children, ...node }: NodeFields & { children?: Markup }): Markup => (
  <CaptionButton {...node} caption="签到" icon="tear-off-calendar" tall tone="red" w={118} h={116}>
    <SignInSheet />
    {children}
  </CaptionButton>
);
