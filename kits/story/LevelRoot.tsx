import { Place } from 'art/components/Place';
import { Curtains } from 'art/components/ui/Curtains';
import { GuideHand } from 'art/components/ui/GuideHand';
import { Cross, Tick } from 'art/components/ui/marks';
import { Punchline } from 'art/components/ui/Punchline';
import { type Markup, type NodeMarkup, nodeMarkup } from 'engine';
import { Belated } from 'kits/drag/Belated';
import { Fetched } from 'kits/drag/Fetched';
import { HeldOff } from 'kits/drag/HeldOff';
import type { PanelLevel } from 'panel/specs';
import { PanelBar, TimeHintPanel } from 'panel/TimeHintPanel';
import { LevelCtrl_CommonResult } from 'services';
import { Blackout } from './Blackout';
import { Bystanders } from './Bystanders';
import { Camera } from './Camera';
import { DragLesson } from './DragLesson';
import { FirstMove } from './FirstMove';
import { Foreground } from './Foreground';
import { Guide } from './Guide';
import { InputGate } from './InputGate';
import { LastMove } from './LastMove';
import { Speech } from './Speech';
import { Ticklish } from './Ticklish';

interface Plan {
  name: string;
  /** The level whose timer and hints it has. "own" is for a level that wants neither; without a word the game's own bar serves it. */
  panel?: PanelLevel | 'own';
  /** Under what lies below the stage. It comes by itself; true brings it before the things are there, false is for things in a box of their own. */
  shelf?: boolean;
  /** Where the panel's idle finger taps; else it is on the hint button. */
  finger?: Parameters<typeof TimeHintPanel>[0]['finger'];
  children?: Markup;
}

const hasPlace = ({ parts, children }: NodeMarkup): boolean => parts.some(({ part }) => part === Place) || children.some(hasPlace);

/** The bar of the panel lies right in front of the first place, so that things can lie on it. */
const withBar = (nodes: readonly NodeMarkup[], shelf?: boolean): Markup => {
  const behind = nodes.findIndex(hasPlace) + 1;
  return [...nodes.slice(0, behind), <PanelBar shelf={shelf} />, ...nodes.slice(behind)];
};

const panelOf = ({ panel, finger }: Plan): Markup => {
  if (panel === 'own') return <node name="timehintsystem" />;
  return panel && <TimeHintPanel level={panel} {...(finger && { finger })} />;
};

/** The top of a level, 720 wide: its controller, place and things stand between the tags, and all that every level has comes along. */
export const LevelRoot = ({ name, children, ...plan }: Plan): Markup => {
  const { parts, children: nodes } = nodeMarkup({}, [], children);
  const hasBar = plan.panel && plan.panel !== 'own';
  return (
    <node name={name} width={720} height={1280}>
      <LevelCtrl_CommonResult />
      <InputGate cover="closed" />
      <Speech layer="dialogs" />
      <Foreground layers={['draglayer', 'dialogs']} />
      <Guide hand="guidehand" curtain="black1" />
      <FirstMove />
      <DragLesson />
      <LastMove />
      <Bystanders />
      <Ticklish />
      <Belated />
      <Fetched />
      <HeldOff />
      <Blackout cover="black1" words="ui/chapter" />
      <Camera
        glass={['closed', 'dialogs', 'guidehand', 'black1', 'ui', 'timehintsystem'].filter((name) => name !== 'timehintsystem' || plan.panel)}
      />
      {parts}
      {hasBar ? withBar(nodes, plan.shelf) : nodes}
      <node name="closed" active={false} width={720} height={2400} />
      <node name="draglayer" />
      <node name="dialogs" />
      <GuideHand name="guidehand" active={false} />
      <Curtains name="black1" active={false} w={728} h={1800} width={728} height={1800} />
      <node name="ui">
        <Punchline name="chapter" active={false} />
        <Punchline name="punchline" active={false} />
        <Tick name="dd" size={160} scale={0} opacity={0} />
        <Cross name="xx" size={160} scale={0} opacity={0} />
      </node>
      {panelOf({ name, ...plan })}
    </node>
  );
};
