import { CaptionButton } from 'art/components/ui/CaptionButton';
import { ClipPlayer, Component, game, Layout, USUAL_CLIPS, type UsualClip } from 'engine';

/** Plays its clip again and again, so that it can be studied. */
class Again extends Component {
  override load(): void {
    this.play();
  }
  private play(): void {
    void this.node.the(ClipPlayer).play();
    // A node that has hidden itself has no timers.
    game.later(() => this.isAlive && this.play(), 1.5);
  }
}

/** The clips that every node knows. */
export const scene = (
  <node name="clips" width={700} height={1200}>
    <Layout kind="grid" columns={3} spacingX={40} spacingY={50} align="middle" />
    {(Object.keys(USUAL_CLIPS) as UsualClip[]).map((name) => (
      <node name={name} width={180} height={110}>
        <CaptionButton caption={name} w={180} h={110} tone="violet">
          <ClipPlayer usual={name} />
          <Again />
        </CaptionButton>
      </node>
    ))}
  </node>
);
