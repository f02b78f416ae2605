/*
 * Lays out the level as one tree of named nodes under LevelRoot. The controller gets the names
 * target and end, while the draggable things find their goals by paths such as house/door/rect.
 * Names and nesting are therefore a contract: a node renamed or moved out of house is no longer
 * where a drop looks for it. Envelopes are given out by the one TokenStack, whereas the plank and
 * the hammer each carry a Draggable with a single goal.
 */
import { Prop, Thing } from 'art/components';
import { ClipPlayer, Particles, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { TokenStack } from 'kits/drag/TokenStack';
import { LevelRoot } from 'kits/story/LevelRoot';
import { PanelBar } from 'panel/TimeHintPanel';
import { Guests, Outside, Visit } from './beast';
import { lv516_24_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Girl, Places } from './places';

/**
 * Life times speed gives each petal a path of 7 * 90 = 630 to 10 * 130 = 1300 units.
 */
const petals = {
  amount: 4,
  streams: true,
  life: [7, 10],
  speed: [90, 130],
  angle: -110,
  spread: 20,
  area: [420, 10],
  size: [14, 22],
  spin: [-90, 90],
  picture: art.petal,
} as const;

/** What stands before something else comes first. */
const PLACES = [
  'girl',
  'house/window/cat',
  ...['window/pane', 'stove', 'door', 'sweets', 'gap', 'mouse', 'pot', 'carpet'].map((place) => `house/${place}`),
];

/**
 * The eight envelopes are fanned out by their index: x runs from -186 to 73, the tilt from 17.5 to
 * -17.5 degrees, and the two outermost lie 10 below the top of the curve. That centres them near x
 * -56, where the fan node lies, so the two have to be moved together.
 */
export const scene = (
  <LevelRoot name="516_lv_24" panel="516_24" shelf={false}>
    <LevelCtrl target="target" end="end" music="lv516_kb" />
    <Outside />
    <Thing name="beast" of="nian" x={20} y={66} scale={3.3}>
      <ClipPlayer usual="breathe" auto />
      {/* What looks over the roof. */}
      <node name="rect" y={125} width={150} height={104} />
    </Thing>
    <node name="house">
      <Sprite picture={art.house} />
      <node name="qiqiu">
        {[-130, 20, 176].map((x, i) => (
          <Sprite name={`lantern${i}`} picture={art.lantern} x={x} y={186} scale={0.84}>
            <ClipPlayer usual="breathe" auto />
          </Sprite>
        ))}
      </node>
      <Places />
    </node>
    <Guests />
    <Girl />
    <node y={700}>
      <Particles of={petals} />
    </node>
    <PanelBar shelf />
    {/* Whoever reaches where an envelope has lain has the next one. */}
    <node name="fan" x={-56} y={-566} width={320} height={130} />
    <node name="target">
      {/* The lantern beside the sweets is red already, and whoever means it buys no sweets. */}
      <TokenStack vessel="fan" spends="touched" isCentred hits="finger" onto={PLACES} refusedBy={['beast', 'house/qiqiu/lantern1']} />
      {Array.from({ length: 8 }, (_, i) => (
        <Prop
          name={`packet${i}`}
          of="red-envelope"
          size={104}
          isCentred
          x={-186 + i * 37}
          y={-562 - ((i - 3.5) / 3.5) ** 2 * 10}
          angle={(3.5 - i) * 5}
        >
          <node name="rect" width={30} height={30} />
        </Prop>
      ))}
    </node>
    {/* It is thinner than a thumb. */}
    <node name="plank" x={-306} y={-553} width={96} height={190}>
      <Thing of="plank" x={14} y={-7} angle={70} scale={0.8} />
      <Draggable onto={['house/door/rect']} refusedBy={['beast']} />
    </node>
    <Prop name="hammer" of="hammer" size={110} isCentred x={172} y={-556}>
      <Draggable onto={['house/gap/rect']} refusedBy={['beast']} />
    </Prop>
    <Visit />
  </LevelRoot>
);
