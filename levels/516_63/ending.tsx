/*
 * Paints the two endings, one for a win and one for a loss. The controller shows one of them by
 * its node name, 0 for the tenants and 1 for the floe, and hands 0/poster to the finale, so these
 * names must stay. Both are built from back to front, since whatever comes later covers what came
 * before.
 */
import { Figure, Nature, Thing } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';
import { BLACK_AND_WHITE } from './uses';

/**
 * Where the four penguins sit on the upper shelf. The house stands at 30 and its shelves are drawn
 * at -318 and 70, which in the scene gives 30 + 318 = 348 and 30 - 70 = -40; hence the 352 here
 * and the values near -40 for those on the lower shelf. In the drawer the order matters too:
 * lettuce, penguin, then the front that hides their lower halves.
 */
const TOP = [-214, -120, 40, 122];
/** It is warm in there, and everybody has always been dressed for it. */
export const Tenants = (): Markup => (
  <node name="0">
    <Nature land="polar" light="night" bare />
    <Sprite picture={art.house} y={30} />
    {TOP.map((x, i) => (
      <Thing of="penguin" light="day" look={i === 2 ? 'giggles' : 'sits'} x={x} y={352} scale={i % 2 ? 0.98 : 1.06} />
    ))}
    <Figure
      name="tenant"
      who="neighbour"
      light="day"
      look={BLACK_AND_WHITE}
      mood="love"
      pose="sitCheer"
      x={-54}
      y={-50}
      scale={1.06}
      shadow={false}
    />
    <Thing of="penguin" light="day" look="giggles" x={-206} y={-38} scale={1.2} />
    <Thing of="penguin" light="day" x={106} y={-38} scale={1.2} />
    <Sprite picture={art.lettuce} x={-50} y={-310} />
    <Thing of="penguin" light="day" x={-50} y={-384} scale={1.6} angle={-5}>
      <Sprite picture={art.shades} y={137} scale={1.05} />
    </Thing>
    <Sprite picture={art.drink} x={110} y={-262} />
    <Sprite picture={art.drawerFront} x={-50} y={-346} />
    <Sprite picture={art.frosty} x={274} y={-96} scale={0.74} angle={4} />
    <Figure
      name="owner"
      who="father"
      costume="suit"
      look={{ dyes: { main: 'ink', legs: 'ink' } }}
      light="night"
      mood="shocked"
      move="shiver"
      x={272}
      y={-440}
      scale={0.66}
    />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);

/** Whoever laughs has a floe to himself. */
export const Adrift = (): Markup => (
  <node name="1">
    <Nature land="polar" light="evening" bare>
      {[-300, -210, -120, -30, 60, 150, 240, 330].map((x, i) => (
        <Thing of="penguin" look="weeps" x={x} y={i % 2 ? 70 : 96} scale={0.56}>
          <Sprite picture={art.wavedHanky} x={44} y={112}>
            <ClipPlayer usual="sway" auto />
          </Sprite>
        </Thing>
      ))}
    </Nature>
    <Sprite picture={art.swell} y={20} />
    <node>
      <ClipPlayer usual="float" auto />
      <Sprite picture={art.floe} y={-390} scale={1.75} />
      <Figure
        name="outcast"
        who="neighbour"
        look={BLACK_AND_WHITE}
        light="evening"
        mood="shocked"
        pose="sitFloor"
        x={20}
        y={-396}
        scale={1.4}
      ></Figure>
    </node>
    <PanelBar />
  </node>
);
