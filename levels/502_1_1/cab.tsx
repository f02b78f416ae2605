import { Figure } from 'art/components';
import { Label, type Markup, type Picture, Sprite } from 'engine';
import { Scene } from 'kits/find/Scene';
import type { Reaction } from 'kits/story/cues';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './cabArt';

const { x: X, y: Y, w: W, h: H } = art.DOORWAY;

interface Plan {
  name: string;
  /** What lies behind the doors. */
  view: keyof typeof art.floors;
  /** What the display says before it goes. */
  from: string;
  /** What somebody has stuck to the door, for whoever rides. */
  note?: Picture;
  /** Stands in the cabin, before the doors: the bar for finds. */
  bar?: Markup;
  children?: Markup;
}
/** A lift whose doors are shut. What stands between the tags waits outside. */
export const Cab = ({ name, view, from, note, bar, children }: Plan): Markup => (
  <Scene name={name}>
    <Sprite picture={art.floors[view]} x={X} y={Y} />
    {children}
    <Sprite name="veil" picture={art.veil} x={X} y={Y} />
    <Sprite name="left" picture={art.leaves[0]} x={X - W / 4} y={Y}>
      {note && <Sprite picture={note} y={70} angle={-5} />}
    </Sprite>
    <Sprite name="right" picture={art.leaves[1]} x={X + W / 4} y={Y} />
    <Sprite name="cab" picture={art.cab} />
    <Sprite name="beam" picture={art.beam} x={X} y={Y - H / 2} scaleX={0.02} opacity={0} />
    <node name="num" x={X} y={420} width={220} height={76}>
      <Sprite picture={art.display} />
      <Label name="floor" text={from} size={52} color={art.GLOWS} />
    </node>
    <node name="words" x={-236} y={-16} />
    <Figure name="he" who="father" mood="sleepy" x={-264} y={-530} scale={1.18}>
      <BubbleAt place="../words" firm />
    </Figure>
    {bar}
  </Scene>
);

/** First there is only light in the gap, then somebody in the light. */
export const opens = (at: string): Reaction => [
  { who: `${at}/veil`, to: { opacity: 255 }, seconds: 0.01, sound: 'lv502_dtd' },
  { who: `${at}/he`, mood: 'puzzled', meanwhile: true },
  { who: `${at}/beam`, to: { opacity: 255, scaleX: 0.14 }, seconds: 0.7, meanwhile: true },
  { who: `${at}/left`, to: { x: X - W / 4 - 34 }, seconds: 0.7, ease: 'sineOut', meanwhile: true },
  { who: `${at}/right`, to: { x: X + W / 4 + 34 }, seconds: 0.7, ease: 'sineOut', wait: 0.9 },
  { who: `${at}/beam`, to: { scaleX: 1 }, seconds: 1.5, meanwhile: true },
  { who: `${at}/left`, to: { x: X - (W * 3) / 4 }, seconds: 1.5, ease: 'sineInOut', meanwhile: true },
  { who: `${at}/right`, to: { x: X + (W * 3) / 4 }, seconds: 1.5, ease: 'sineInOut', meanwhile: true },
  { who: `${at}/veil`, to: { opacity: 0 }, seconds: 1.7, meanwhile: true },
  // By now all can be seen, and so it can be touched, too.
  { wait: 0.8 },
];
export const closes = (at: string, seconds = 0.9): Reaction => [
  { sound: 'lv502_dtd' },
  { who: `${at}/beam`, to: { opacity: 0, scaleX: 0.02 }, seconds, meanwhile: true },
  { who: `${at}/left`, to: { x: X - W / 4 }, seconds, meanwhile: true },
  { who: `${at}/right`, to: { x: X + W / 4 }, seconds },
];
