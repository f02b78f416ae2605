import type { PropName } from 'art/props';
import type { Markup } from 'engine';
import { Prop } from '../Prop';
import { BottomBar } from '../ui/BottomBar';
import { CaptionButton } from '../ui/CaptionButton';
import { RoundButton } from '../ui/RoundButton';
import { Slots } from '../ui/slots';
import { TitleBar } from '../ui/TitleBar';

export const Head = ({ title, no }: { title: string; no: number }): Markup => (
  <TitleBar name="head" y={640} title={title} no={no}>
    <RoundButton icon="pause" x={-302} y={-70} d={80} />
    <RoundButton icon="list" x={302} y={-70} d={80} />
  </TitleBar>
);

/** The usual panel: time and hint, and the things of the level between them. */
export const Panel = ({ things = [], children }: { things?: readonly PropName[]; children?: Markup }): Markup => (
  <BottomBar name="panel" y={-470}>
    <CaptionButton caption="加时" icon="stopwatch" tall w={124} h={116} badge="video" x={-268} y={-83} />
    <CaptionButton caption="提示" tone="green" icon="light-bulb" tall w={124} h={116} badge="video" x={268} y={-83} />
    {things.length > 0 && (
      <Slots of={things.length} isForThings y={-83}>
        {things.map((of, i) => (
          <Prop of={of} size={66} isCentred light="day" x={(i - (things.length - 1) / 2) * 98} />
        ))}
      </Slots>
    )}
    {children}
  </BottomBar>
);
