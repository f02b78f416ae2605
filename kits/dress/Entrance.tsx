import { CaptionButton } from 'art/components/ui/CaptionButton';
import { colour } from 'art/components/ui/caption';
import type { Light } from 'art/light';
import { ROLE, TONES, type Tone } from 'art/palette';
import { ClipPlayer, clip, Label, type Markup, Mask, Sprite } from 'engine';
import { StandsOut } from 'kits/drag/StandsOut';
import { CloseUp } from 'kits/find/CloseUp';
import * as art from './drawings';

/** What the inspector wants to see in a room. */
export interface Wanted {
  /** On the plate over the door. */
  readonly plate: string;
  /** Under the picture on the card. */
  readonly title: string;
  /** Whoever is dressed, with all of it on and the feet at (0, 0), 400 high. */
  readonly picture: Markup;
}

const opens = clip({ scaleX: { 0: 1, 0.5: [0.12, 'sineIn'] }, opacity: { 0: 255, 0.3: 255, 0.5: 0 } });

interface Plan {
  x?: number;
  y?: number;
  tone: Tone;
  frame?: Tone;
  light?: Light;
  rooms: readonly Wanted[];
  /** The inspector: a figure "role1" at x -140, with the guises `knocks waits passes rejects leaves`. */
  children: Markup;
}

const MIDDLE = -140;

/** The same door for all rooms, with the inspector behind its pane, and on it a picture of what has to be seen when it opens. */
export const Entrance = ({ x = 0, y = -140, tone, frame = tone, light = 'day', rooms, children }: Plan): Markup => (
  <node name="entrance" x={x} y={y}>
    <node x={MIDDLE}>
      <Sprite picture={art.beyond(light)} />
      <node width={art.WIDE} height={art.HIGH} anchorY={0}>
        <Mask />
        <node x={-MIDDLE}>{children}</node>
      </node>
      <node name="door" x={-art.WIDE / 2}>
        <ClipPlayer clips={{ opens }} />
        <Sprite name="leaf" picture={art.leaf(tone, light)} x={art.WIDE / 2} />
        <Sprite name="doormessage" picture={art.note} x={art.WIDE / 2 - 12} y={200} scale={1.22}>
          <StandsOut />
          <ClipPlayer usual="sway" auto />
          <node name="notes" y={-112}>
            {rooms.map((room) => (
              <node scale={0.27}>{room.picture}</node>
            ))}
          </node>
        </Sprite>
      </node>
      <Sprite picture={art.frame(frame, light)} />
      <Sprite picture={art.plate} y={art.HIGH + 26}>
        <node name="doorplate">
          {rooms.map(({ plate }) => (
            <Label text={plate} size={36} y={4} color={colour(TONES.yellow.light)} />
          ))}
        </node>
      </Sprite>
      <CaptionButton name="opendoorBtn" caption="开门" y={-62} w={220} h={84} active={false} />
    </node>
  </node>
);

/** The same pictures large, one for each room. */
export const Cards = ({ rooms }: Pick<Plan, 'rooms'>): Markup => (
  <CloseUp name="showmessage">
    {rooms.map(({ title, picture }) => (
      <node>
        <Sprite picture={art.card} />
        <node y={-190} scale={1.25}>
          {picture}
        </node>
        <Label text={title} size={46} y={-282} color={colour(ROLE.ink)} />
      </node>
    ))}
  </CloseUp>
);
