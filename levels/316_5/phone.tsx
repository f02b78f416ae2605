/** Twenty seconds, three numbers, and only one of them can stop the needles. */

import { Popup } from 'art/components/ui/Popup';
import { CountdownPill } from 'art/components/ui/pills';
import { Veil } from 'art/components/ui/Veil';
import { Button, type Markup, Sprite } from 'engine';
import { LevelClock } from 'kits/clock/LevelClock';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './calls';

/**
 * The number in "call0" to "call2" is the answer of the choice, and the controller uses it again
 * for "line0" to "line2" and for the words spoken, so cards, callers and answers must keep one
 * order, with granny at 2. The clock stands still until the controller restarts it after opening,
 * and the controller itself decides what follows when time is up. The wool starts at no height and
 * is stretched with each tick.
 */
export const Calls = (): Markup => (
  <node name="calls" active={false} width={720} height={2400}>
    <Popup panel="./handset" veil="./veil" />
    <Veil name="veil" />
    <node name="handset" y={20}>
      <Sprite picture={art.handset} />
      <Sprite name="wool" picture={art.wool} y={-420} scaleY={0} />
      <CountdownPill name="seconds" text="20" y={330} scale={1.3}>
        <LevelClock totalTime={20} isOn={false} loses={false} format="$1" rounds="down" />
      </CountdownPill>
      <node name="contacts">
        {[art.boss, art.guard, art.granny].map((picture, i) => (
          <Sprite name={`call${i}`} picture={picture} y={170 - i * 204}>
            <Button />
          </Sprite>
        ))}
      </node>
      <node name="talk" active={false}>
        {art.callers.map((picture, i) => (
          <Sprite name={`line${i}`} picture={picture} y={-10} active={false}>
            <BubbleAt place="../answer" firm />
          </Sprite>
        ))}
        {/* On the screen, above whoever answers. */}
        <node name="answer" y={240} />
      </node>
    </node>
  </node>
);
