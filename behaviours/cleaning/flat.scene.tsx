/*
 * Lays out a story level as a tree: things that outlast a step lie outside the step nodes, and
 * each of the eight step nodes pairs a task with an Opening. LC_cleanKZ gets the step names in
 * order. Once a step node is enabled, its Opening finds Flat among its ancestors and has it show
 * the hand and perform the cues. News travels the other way: farewells and progress bubble up to
 * Flat, which answers with a line or a happier father. Floor reads the progress of LC_cleanKZ to
 * number the lift.
 */
import { Figure, Prop, Room, Thing } from 'art/components';
import { BottomBar } from 'art/components/ui/BottomBar';
import { Tray } from 'art/components/ui/surfaces';
import { TitleBar } from 'art/components/ui/TitleBar';
import {
  Align,
  type Bubble,
  ClipPlayer,
  Component,
  Label,
  type Markup,
  Mask,
  type Node,
  type NodeFields,
  nodeMarkup,
  Particles,
  playClip,
  Sprite,
} from 'engine';
import type { Reaction } from 'kits/story/cues';
import { LevelRoot } from 'kits/story/LevelRoot';
import { script, voicesOf } from 'kits/story/lines';
import { StoryLevel } from 'kits/story/StoryLevel';
import type { Sounds } from 'sound';
import { climb, rest, rub, stand, suck } from './flat/clips';
import { cabin, crack, dustBall, foam, grime, PANE, patch, portrait, shine, soap, thread } from './flat/drawings';
import { words } from './flat/lines';
import { LC_cleanKZ } from './LC_cleanKZ';
import { Task_MoveTool_cleanKZ, Task_MoveTool_nAni_cleanKZ, Tool_MoveTool_cleanKZ } from './moveTool';
import { Signs } from './Signs';
import { Task_ChangeState_cleanKZ, Task_Click_cleanKZ, Task_Wait_cleanKZ } from './simpleTasks';
import { Ani_PosiShow } from './slides';
import { Task_Eraser_cleanKZ } from './Task_Eraser_cleanKZ';
import { PlasterTaskData, Task_Plaster_cleanKZ } from './Task_Plaster_cleanKZ';
import { Obj_ef_Contact_Opacity, Tool_ef_Animation, Tool_ef_Obj, Tool_ef_Opacity, Tool_ef_root_Particle } from './toolEffects';

const lines = script('flat_', words);
/**
 * The key flat_bgm has to match the music that the scene gives to Flat.
 */
export const sounds: Sounds = { ...voicesOf(lines), flat_bgm: { tune: 'home' } };

/** Father has to make the flat spotless before granny is upstairs. */
class Flat extends StoryLevel {
  /**
   * Listens on the level's own node, so spiders and dust balls deep in the tree need no link to
   * it: their clips bubble the farewell up to here.
   */
  override play(): void {
    this.node.on('farewell', ({ source }: Bubble) => this.leave(source), this);
    this.node.on('KZ_CLEAN_PROGRESSBAR', ({ data }: Bubble<number>) => this.cheerUp(data), this);
  }
  /**
   * The name of the leaving node doubles as the key of its line: papa, mama, baby, big and small
   * have one, while middle has none and goes silently. Renaming a node therefore costs it its last
   * word, unless the key in words is renamed too.
   */
  private leave(who: Node): void {
    if (who.name in lines) void this.say(who, lines[who.name as keyof typeof lines]);
  }
  /**
   * Exactly half is not enough. With three targets, 1/3 leaves his mood alone and 2/3 makes him
   * happy; he then stays so until a cue gives him another mood.
   */
  private cheerUp(progress: number): void {
    if (progress > 0.5) this.find('father').the(Figure).mood = 'happy';
  }
}
/** What happens when a step begins; after a while a hand shows the first move. */
class Opening extends Component {
  /**
   * Performed from first to last; the rest is dropped when the step ends early, so cues that
   * change the picture, such as the opening blind, stand before the talk.
   */
  cues: Reaction = [];
  /**
   * Node paths for the hand: one alone for a tap, as on the blind, or two for a drag from the
   * first to the second. Null shows no hand.
   */
  shows: readonly [at: string, to?: string] | null = null;

  override enable(): void {
    // The step before has not quite ended yet.
    this.once(() => this.begin());
  }
  /**
   * The hand is ordered before the first cue is awaited, so its delay runs alongside the talk and
   * not after it. Each cue is awaited alone, with isRunning asked before each one: a cue already
   * under way is not cut off here, but no further one starts.
   */
  private async begin(): Promise<void> {
    // An ancestor without a Flat adds an empty list, which flatMap drops, so the first entry is a
    // real one. Without any, flat is undefined and both hand and cues are skipped quietly.
    const flat = this.node.lineage.flatMap((one) => one.get(Flat) ?? [])[0];
    if (this.shows) {
      const [at, to] = this.shows;
      // Spreading an undefined target adds nothing, so the options then have no key "to" at all.
      flat?.guide(at, { ...(to && { to }), after: 2 });
    }
    // Quick players leave the rest unsaid.
    for (const cue of this.cues) if (this.isRunning) await flat?.perform([cue]);
  }
}
const father = 'father';
/**
 * Used at the start of the spiders and hole steps, so the joy over a finished job is shown by the
 * Opening of the step after it.
 */
const glad = { who: father, mood: 'happy', does: 'jump', meanwhile: true } as const;

/**
 * Shared by the pane, its frame, the dirt, the sparkle and the window step, which have to cover
 * one another. Children of that step count from here: its tool at x 250 and y SHELF - 165 = -713
 * lies at 90 and -548 in the level, where the other tools of the tray rest.
 */
const WINDOW = { x: -160, y: 165 };
/** Where tools lie. */
const SHELF = -548;

/** A tool that is held by its work point; the handle is as large as a thumb. */
const Tool = ({ children, ...place }: NodeFields & { children?: Markup }): Markup => {
  // Splits components from looks: components go on the tool node itself, where tasks send their
  // signals, and looks go under core. Clips and effects reach them by paths such as ./core/body,
  // so the names tool, core and touchNode must stay.
  const { parts, children: looks } = nodeMarkup({}, [], children);
  return (
    <node {...place} name="tool">
      {parts}
      <node name="core">
        {looks}
        <node name="touchNode" width={210} height={170} />
      </node>
    </node>
  );
};

/**
 * Tool_MoveTool_cleanKZ plays the first clip of the ClipPlayer it finds on this node, so that has
 * to be the player with climb, not the one with drop. There is no second clip, so a signal to stop
 * does nothing. The luggage stays hidden until climb switches it on, and stands clear of the body:
 * at x 75 for size 130, at 45 for size 70.
 */
const Spider = ({ name, x, y, size }: { name: string; x: number; y: number; size: number }): Markup => (
  <node name={name} x={x} y={y}>
    <ClipPlayer clips={{ climb }} />
    <ClipPlayer usual="drop" auto />
    <Tool_MoveTool_cleanKZ />
    <Sprite picture={thread} />
    <Prop of="spider" size={size} isCentred />
    <Prop name="luggage" of="luggage" size={54} x={size / 2 + 10} y={-50} active={false} />
  </node>
);
/**
 * The move task puts the tool at the child toolAlignPos, so each ball needs one. It scales with
 * the ball: 36 below the centre at scale 1.2, 24 at 0.8.
 */
const Dust = ({ name, x, y, scale }: { name: string; x: number; y: number; scale: number }): Markup => (
  <Sprite name={name} picture={dustBall} x={x} y={y} scale={scale}>
    <ClipPlayer usual="tremble" auto />
    <node name="toolAlignPos" y={-30} />
  </Sprite>
);
/**
 * The route climbs from 0 to 170, the height of the drawn crack, swaying by 10 to either side,
 * while the patch starts unfilled and fills from the bottom. Route and drawing have to change
 * together. The cracks step only names these nodes; they are in the room from the start.
 */
const Crack = ({ name, x, y }: { name: string; x: number; y: number }): Markup => (
  <node name={name} x={x} y={y}>
    <PlasterTaskData
      toolRoutePos={[
        { x: 10, y: 0 },
        { x: -10, y: 80 },
        { x: 10, y: 170 },
      ]}
      toolAngleChangeArr={[
        { x: 0, y: 20 },
        { x: 1, y: -10 },
      ]}
    />
    <Sprite name="other" picture={crack} />
    <Sprite name="target" picture={patch} kind="filled" fillFrom="bottom" fillRange={0} />
  </node>
);

/** Granny comes nearer with every step. */
class Floor extends Component {
  /**
   * Agrees with the first text of the label, 1楼, so the lift does not hop when the level opens.
   */
  private shown = 0;
  override update(): void {
    const floor = this.node.lineage.flatMap((one) => one.get(LC_cleanKZ) ?? [])[0]?.currProgress ?? 0;
    // Update runs on each frame; without this return the hop would start anew every time.
    if (floor === this.shown) return;
    this.shown = floor;
    // Progress counts from 0 and floors from 1: a progress of 3 shows 4楼.
    this.node.at('floor').the(Label).text = `${floor + 1}楼`;
    void playClip(this.node, 'jump');
  }
}
/**
 * Floor looks for its label as a child named floor of the node it sits on, so the two belong
 * together here. The lift lies in the node bar with the tray, which lets one cue of the last step
 * fade both.
 */
const Lift = (): Markup => (
  <Sprite picture={cabin} x={-258} y={SHELF - 8} scale={0.86}>
    <Floor />
    <Label name="floor" text="1楼" y={62} size={28} color={0xffe985} />
  </Sprite>
);

/**
 * Names and titles in LC_cleanKZ pair up by place, so a new step needs an entry in both lists and
 * a node of that name. The sprite dirty covers the pane until the window step hides it and its own
 * masked grime takes over. The portrait waits unseen at the very spot of the gap. The call and
 * visit steps have only a delayTime beside their cues, so longer talk needs a longer time there.
 */
export const scene = (
  <LevelRoot name="flat">
    <Flat music="flat_bgm" />
    <LC_cleanKZ
      taskArr={['call', 'curtain', 'window', 'spiders', 'dust', 'cracks', 'hole', 'visit']}
      titleArr={['奶奶来电话了', '拉起百叶窗', '把窗户擦亮', '请蜘蛛一家搬走', '吸掉三个灰尘球', '用灰泥补好墙缝', '挂张画挡住洞', '奶奶来检查了']}
    />
    <Room name="room" wall="wallpaper" tone="mint" floor="planks">
      <Thing of="rug" x={-20} y={-370} w={560} />
      <Thing name="mud" of="dirt" look="footprints" x={-180} y={-300} />
      <Thing name="mud2" of="dirt" look="mud" x={60} y={-420} />
    </Room>
    <node name="pane" {...WINDOW} width={PANE.w} height={PANE.h}>
      <Mask />
      <Thing of="outlook" look="city" w={PANE.w} h={PANE.h} />
      <Figure name="neighbour" who="neighbour" mood="cheeky" y={-390} scale={1.1} />
    </node>
    <Thing of="window" {...WINDOW} w={PANE.w} h={PANE.h} />
    <Sprite name="dirty" picture={grime} {...WINDOW} />
    <Thing name="blind" of="blind" look="closed" x={WINDOW.x} y={WINDOW.y + 200} w={364} h={420} />
    <Thing name="gap" of="crack" look="hole" x={196} y={190} />
    <Sprite name="portrait" picture={portrait} x={196} y={190} opacity={0} />
    <Crack name="crack1" x={80} y={120} />
    <Crack name="crack2" x={312} y={150} />
    <Particles name="shine" of={shine} {...WINDOW} active={false} />
    <BottomBar y={-470} />
    <node name="bar">
      <Lift />
      <Tray w={480} h={130} x={90} y={SHELF - 10} />
    </node>
    <Figure name="father" who="father" costume="apron" x={250} y={-380} />
    <Figure name="guard" who="guard" x={560} y={-390} facing="left" />
    <Figure name="granny" who="granny" x={560} y={-350} facing="left" />

    <node name="call">
      <Task_Wait_cleanKZ delayTime={4.6} />
      <Opening
        cues={[
          { who: father, hold: 'mobile-phone', pose: 'think', mood: 'shocked', sound: 'lv306_4_4', wait: 0.8 },
          { says: lines.call },
          { who: father, mood: 'scared', says: lines.panic },
        ]}
      />
    </node>

    <node name="curtain">
      <Task_Click_cleanKZ btn="blind" isShowSplash_comp />
      <Opening cues={[{ who: father, hold: null, pose: 'stand', mood: 'puzzled', says: lines.curtain }]} shows={['blind']} />
    </node>

    <node name="window" {...WINDOW}>
      <Task_Eraser_cleanKZ sizeNode="" tool="window/tool" audioNameKey="lv316_wipe" />
      <Opening
        cues={[
          { who: 'dirty', shown: false },
          { who: 'blind', look: 'open', how: 'sink', sound: '300_ef_curtain', meanwhile: true },
          { who: father, mood: 'shocked', says: lines.window },
        ]}
        shows={['window/tool', 'window/mask']}
      />
      <node name="mask" width={PANE.w} height={PANE.h}>
        <Mask by="forms" inverted />
        <Sprite picture={grime} />
      </node>
      <Prop of="spider-web" size={110} x={-110} y={140} isCentred>
        <Obj_ef_Contact_Opacity checkNode="window/tool" durTime={0.5} />
      </Prop>
      <Tool x={250} y={SHELF - WINDOW.y} width={110} height={54}>
        <Tool_ef_Animation anim="./core/body" />
        <Tool_ef_Obj node_obj="./core/foam" isNotHide={false} />
        <Tool_ef_Opacity node_opacity="./core/body/dirty" />
        <Tool_ef_root_Particle ps="./core/soap" />
        <Particles name="soap" of={soap} plays={false} />
        <Sprite name="foam" picture={foam} />
        <node name="body">
          <ClipPlayer clips={{ rub, rest }} />
          <Thing of="rag" look="wet" y={-36} />
          <Thing name="dirty" of="rag" look="dirty" y={-36} />
        </node>
      </Tool>
    </node>

    <node name="spiders">
      <Task_MoveTool_nAni_cleanKZ sizeNode="" tool="spiders/tool" taskNodeArr={['spiders/papa', 'spiders/mama', 'spiders/baby']} />
      <Opening
        cues={[
          glad,
          { who: 'shine', shown: true, sound: 'clean_over' },
          { who: 'neighbour', says: lines.neighbour },
          { who: father, mood: 'shocked', says: lines.spiders },
        ]}
        shows={['spiders/tool', 'spiders/papa']}
      />
      <Spider name="papa" x={-230} y={120} size={130} />
      <Spider name="mama" x={-20} y={220} size={110} />
      <Spider name="baby" x={200} y={80} size={70} />
      <Tool>
        <Ani_PosiShow startPosi={{ x: 90, y: -800 }} endPosi={{ x: 90, y: SHELF }} moveSpeed={500} />
        <Thing name="body" of="sprayBottle" x={24} y={-70} />
      </Tool>
    </node>

    <node name="dust">
      <Task_MoveTool_cleanKZ sizeNode="" tool="dust/tool" taskNodeArr={['dust/big', 'dust/middle', 'dust/small']} />
      <Opening cues={[{ who: father, mood: 'scared', sound: 'lv306_jumpScare', says: lines.dust }]} shows={['dust/tool', 'dust/big']} />
      <Dust name="big" x={-230} y={-330} scale={1.2} />
      <Dust name="middle" x={-40} y={-250} scale={1} />
      <Dust name="small" x={100} y={-400} scale={0.8} />
      <Tool x={0} y={SHELF - 50}>
        <ClipPlayer clips={{ suck, stand }} />
        <Tool_MoveTool_cleanKZ />
        <Thing name="body" of="vacuum" x={105} y={-14} />
      </Tool>
    </node>

    <node name="cracks">
      <Task_Plaster_cleanKZ sizeNode="" tool="cracks/tool" taskDataArr={['crack1', 'crack2']} />
      <Opening
        cues={[
          { who: 'room/mud', clip: 'fadeOut', meanwhile: true },
          { who: 'room/mud2', clip: 'fadeOut', meanwhile: true },
          { who: father, mood: 'smug', says: lines.cracks },
        ]}
        shows={['cracks/tool', 'crack1']}
      />
      <Tool x={90} y={SHELF}>
        <Thing of="trowel" look="plaster" x={30} y={-40} />
      </Tool>
    </node>

    <node name="hole">
      <Task_ChangeState_cleanKZ sizeNode="" tool="hole/tool" rect="gap" node_show="portrait" node_hide="gap" />
      <Opening cues={[glad, { who: father, mood: 'puzzled', says: lines.hole }]} shows={['hole/tool', 'gap']} />
      <Tool x={90} y={SHELF}>
        <Sprite picture={portrait} />
      </Tool>
    </node>

    <node name="visit">
      <Task_Wait_cleanKZ delayTime={16.5} />
      <Opening
        cues={[
          { who: 'portrait', clip: 'jelly', meanwhile: true },
          { who: 'bar', clip: 'fadeOut', meanwhile: true },
          { who: father, mood: 'puzzled', says: lines.who },
          { who: father, mood: 'happy', sound: 'lv306_12_16', says: lines.proud },
          { who: father, walks: -220, meanwhile: true },
          { who: 'guard', sound: 'lv516_opendoor', walks: 60 },
          { who: 'guard', mood: 'shocked', pose: 'hips', says: lines.owner },
          { who: father, mood: 'scared', facing: 'right', wait: 0.2 },
          { who: 'granny', walks: 270 },
          { who: 'granny', mood: 'smug', pose: 'crossed', says: lines.opposite },
          { who: father, mood: 'dizzy', pose: 'shrug', sound: 'lv306_fart', wait: 0.2 },
          { who: 'guard', mood: 'love', pose: 'plead', says: lines.again },
        ]}
      />
    </node>

    <Signs />
    <node name="top">
      <Align top={0} />
      <TitleBar title="奶奶突击检查" />
    </node>
  </LevelRoot>
);
