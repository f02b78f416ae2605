import { ClipPlayer, clip, type Markup, type NodeFields, type Picture, Sprite } from 'engine';

interface Plan extends NodeFields {
  /** Shown in turn, so that it runs. */
  of: readonly Picture[];
  children?: Markup;
}

/** Rain, a jet or a spiral. */
export const Water = ({ of: [one, two], children, ...node }: Plan): Markup => (
  <Sprite {...node} picture={one ?? null}>
    <ClipPlayer clips={{ runs: clip({ picture: { 0: one ?? null, 0.14: two ?? null, 0.28: two ?? null } }, { loops: true }) }} auto />
    {children}
  </Sprite>
);
