import { Confetti } from 'art/components/ui/Confetti';
import { INK, TYPE } from 'art/components/ui/caption';
import { FillBar } from 'art/components/ui/FillBar';
import { Cross, Tick } from 'art/components/ui/marks';
import { Stars } from 'art/components/ui/Stars';
import { Card } from 'art/components/ui/surfaces';
import { Align, Label, type Markup, Shape } from 'engine';

/** What `LC_cleanKZ` needs on its level: the caption of a step, its progress, and the marks and lights of the end. */
export const Signs = (): Markup => [
  <Card name="lbl_title" w={470} h={66}>
    <Align top={156} />
    <Label size={TYPE.body} color={INK} fit="shrink" width={430} height={50} />
  </Card>,
  <FillBar name="progressBar" w={380} h={34}>
    <Align top={242} />
  </FillBar>,
  <Shape name="splash" width={760} height={2400} color={0xffffff} opacity={0} />,
  <Stars name="succ" y={250} />,
  <Confetti name="ef_stars" y={100} />,
  <Tick name="dd" size={200} />,
  <Cross name="xx" size={130} />,
];
