/*
 * Gives the scenes their common frame: a title bar with two buttons, and a panel with the hint
 * button. `Panel` sizes everything by the number of things: three make a shelf 384 wide with props
 * at -98, 0 and 98. With none, shelf and slots are left out and `children` can fill the room.
 */
import type { PropName } from 'art/props';
import type { Markup } from 'engine';
import { Prop } from '../Prop';
import { FloatButton } from '../ui/FloatButton';
import { Slots } from '../ui/slots';
import { Shelf } from '../ui/surfaces';
import { HEAD, TitleBar } from '../ui/TitleBar';

/**
 * The buttons are children of the bar, so `-HEAD` counts from the bar's own `y` of 640, not from
 * the middle of the screen.
 */
export const Head = ({ title, no }: { title: string; no: number }): Markup => (
  <TitleBar name="head" y={640} title={title} no={no}>
    <FloatButton icon="pause" x={-310} y={-HEAD} />
    <FloatButton icon="skip" badge="video" x={308} y={-HEAD} />
  </TitleBar>
);

/** The hint button, and a shelf with the things of the level. */
export const Panel = ({ things = [], children }: { things?: readonly PropName[]; children?: Markup }): Markup => (
  <node name="panel" y={-470}>
    {things.length > 0 && <Shelf w={things.length * 98 + 90} h={400} y={-200} />}
    <FloatButton caption="提示" tone="green" icon="light-bulb" badge="video" d={108} x={280} y={-90} />
    {things.length > 0 && (
      <Slots of={things.length} isForThings y={-83}>
        {things.map((of, i) => (
          <Prop of={of} size={66} isCentred light="day" x={(i - (things.length - 1) / 2) * 98} />
        ))}
      </Slots>
    )}
    {children}
  </node>
);
