import { Choice } from 'art/components/ui/Choice';
import { ClipPlayer, type Markup } from 'engine';

const TONES = ['blue', 'yellow', 'green'] as const;
const GAP = 12;

interface Row {
  name: string;
  y: number;
  /** Buttons side by side, "0" from the left. */
  of?: number;
  wide?: number;
  /** Of the letters. */
  size?: number;
}

/** Answers side by side under the thumb; `choose` writes on them, shows them and waits for one. */
export const Choices = ({ name, y, of = 3, wide = 694, size = 36 }: Row): Markup => {
  const w = (wide - (of - 1) * GAP) / of;
  return (
    <node name={name} y={y} active={false}>
      {Array.from({ length: of }, (_, i) => (
        <Choice name={`${i}`} letter="" {...{ size }} tone={TONES[i % TONES.length] ?? 'blue'} w={w} x={(i - (of - 1) / 2) * (w + GAP)}>
          <ClipPlayer usual="popIn" auto />
          <node name="edge" x={w * -0.25} y={-60} />
        </Choice>
      ))}
    </node>
  );
};
