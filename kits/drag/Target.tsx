import { type Clip, ClipPlayer, type Markup, type NodeFields, type Point } from 'engine';
import type { Cue, Reaction } from 'kits/story/cues';
import { Outline } from './hits';
import { LevelTargetItem } from './LevelTargetItem';

interface Plan extends NodeFields {
  name: string;
  /** What is there at first. */
  before: Markup;
  /** What a drop makes of it. */
  after: Markup;
  /** Only where a drop has to meet less or more than what is seen there: its middle and its size. */
  spot?: readonly [x: number, y: number, width: number, height: number];
  /** The corners of all that takes a drop, where that is more than the spot: a bubble may hang there. */
  reaches?: readonly Point[];
  /** How the new look comes: a clip moves "./before" and "./after", and null leaves it to `does`. */
  how?: 'jelly' | 'fill' | 'fade' | Clip | null;
  /** Says no until the level opens it: `this.find('door').the(LevelTargetItem).interactable = true`. */
  locked?: boolean;
  /** Not where what lies beside it would lose the level. */
  fetches?: boolean;
  sound?: string;
  /** What else happens. Then the line comes. */
  does?: Reaction;
  says?: readonly [who: string, line: Cue['says']];
}

const CHANGES = 'changes';
const isClip = (how: Plan['how']): how is Clip => (typeof how === 'object' ? how !== null : typeof how === 'function');

const EFFECTS = { jelly: 'jellyCurve', fill: 'fill', fade: 'fade' } as const;

/** A place with a before and an after: something is dropped there, it looks new, sounds, and somebody has something to say. */
export const Target = ({
  before,
  after,
  spot: [x, y, width, height] = [0, 0, 0, 0],
  reaches,
  how = 'jelly',
  locked = false,
  fetches = true,
  sound,
  does = [],
  says,
  ...place
}: Plan): Markup => (
  <node {...place}>
    {reaches && <Outline corners={reaches} />}
    {isClip(how) && <ClipPlayer clips={{ [CHANGES]: how }} />}
    <LevelTargetItem
      effectType={how && !isClip(how) ? EFFECTS[how] : 'other'}
      interactable={!locked}
      fetches={fetches}
      does={[
        ...(sound ? [{ sound }] : []),
        ...(isClip(how) ? [{ who: place.name, clip: CHANGES, meanwhile: true }] : []),
        ...does,
        ...(says ? [{ who: says[0], says: says[1] }] : []),
      ]}
    />
    <node name="before">{before}</node>
    <node name="after" active={false}>
      {after}
    </node>
    {width > 0 && <node name="rect" x={x} y={y} width={width} height={height} />}
  </node>
);
