/** What stands around two suspects. */
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { ClipPlayer, Component, type Markup, playClip, type Touch } from 'engine';

/** Whoever touches anything else sees its children jump; on one half of the screen only those that belong there. */
class Insists extends Component {
  override load(): void {
    this.node.on('touchStart', this.jump, this);
  }
  private jump(touch: Touch): void {
    if (touch.target !== this.node) return;
    const { x } = this.node.toLocal(touch.point);
    for (const child of this.node.children) if (child.x * x >= 0) void playClip(child, 'beat');
  }
}

/** As long as it is up, only what is in it can be touched. It stands after all else, and is hidden until somebody chooses from it. */
export const Alone = ({ name, children }: { name: string; children: Markup }): Markup => (
  <node name={name} width={720} height={2400} active={false}>
    <Insists />
    {children}
  </node>
);

interface Buttons {
  name?: string;
  caption: string;
  /** How far they are from the middle. */
  x?: number;
  y: number;
  w?: number;
}
/** A button below each suspect. */
export const Accusation = ({ name = 'btns', caption, x = 180, y, w = 210 }: Buttons): Markup => (
  <Alone name={name}>
    {[-x, x].map((at, i) => (
      <CaptionButton name={`${i}`} caption={caption} tone="red" w={w} h={84} x={at} y={y}>
        <ClipPlayer usual="popIn" auto />
      </CaptionButton>
    ))}
  </Alone>
);

interface Row {
  name?: string;
  of: number;
  gap: number;
  y: number;
  /** What rises there after a right verdict, and after a wrong one. */
  right: Markup;
  wrong?: Markup;
}
/** A place for each verdict, side by side. */
export const Verdicts = ({ name = 'prison', of, gap, y, right, wrong }: Row): Markup => (
  <node name={name} y={y}>
    {Array.from({ length: of }, (_, i) => (
      <node name={`${i}`} x={(i - (of - 1) / 2) * gap}>
        <node name="right" active={false}>
          {right}
        </node>
        {wrong && (
          <node name="wrong" active={false}>
            {wrong}
          </node>
        )}
      </node>
    ))}
  </node>
);
