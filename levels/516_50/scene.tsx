/*
 * Lays out the whole level: the town, the two princesses left and right of the treasure, the guide
 * behind her counter, and the things to hand over. The controller, the trials and the reactions
 * reach all of this by node name, so the names are a contract with them. A dragged thing is
 * matched to its trial by the name in `drops`, and the places it may go to are named in `onto`.
 * What turns up later is already here, but inactive or out of sight.
 */
import { Figure, Nature, Prop, Thing, Worn } from 'art/components';
import { colour } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import { Label, ProgressBar, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Outline } from 'kits/drag/hits';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Accusation, Verdicts } from 'kits/suspects/parts';
import { lv516_50_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Bill, Toast } from './ending';
import { Princess } from './princess';

/** A remote control is pointed at it from below: down to the treasure. */
const AIMED_AT = [
  { x: -122, y: 54 },
  { x: 122, y: 54 },
  { x: 122, y: -110 },
  { x: -122, y: -110 },
];
/**
 * Shared by the five things that are meant for the princesses or their guide. The remote control
 * has its own list, because the air conditioner is its goal and the princesses are the ones to
 * refuse it.
 */
const REFUSED = { refusedBy: ['jug', 'airconditioner'] };

/**
 * The order of the children is also their depth, so the closing screens come last and cover the
 * rest. The official waits at x -800 until the opening brings him to 0 with the jug in his arms.
 * The jug on the pedestal is a second one, inactive until he has spoken. The count given to
 * `Verdicts` is the number of trials, eight, and has to change with them.
 */
export const scene = (
  <LevelRoot name="516_lv_50" panel="516_50" shelf={false}>
    <LevelCtrl music="lv516_50_bgm" left="left" right="right" btns="btns" prison="prison" ProgressBar="sign" />
    <Nature name="square" land="park" bare />
    <Verdicts of={8} gap={86} y={252} right={<Sprite picture={art.stillHere} />} wrong={<Sprite picture={art.goesHome} />} />
    <Sprite picture={art.wall} />
    <Sprite picture={art.ground} y={-120} />
    <node name="sign" y={268}>
      <ProgressBar bar="./bar" />
      <Sprite picture={art.plaque} />
      <Sprite name="bar" picture={art.gilding} kind="filled" x={88} />
      <Label name="lbl" size={32} x={88} />
    </node>
    <Thing name="airconditioner" of="airConditioner" y={178} scale={0.74}>
      <Outline corners={AIMED_AT} />
    </Thing>
    <Sprite picture={art.pedestal} y={-52} />
    <Sprite name="jug" picture={art.jug} y={24} scale={0.86} active={false} />
    {/* Behind the two: what they show while he still speaks is to be seen. */}
    <node name="role" x={-800}>
      <Figure name="boss" who="boss" look={{ hat: 'official' }} mood="happy" pose="carry" y={-176} scale={0.96}>
        <Sprite picture={art.jug} y={32} scale={0.84}>
          <Worn on="chest" />
        </Sprite>
      </Figure>
    </node>
    <Princess name="left" x={-212} />
    <Princess name="right" x={212} />
    {[-258, 258].map((x, i) => (
      <Label name={`doubt${i}`} text="真假？" size={56} x={x} y={280} color={colour(TONES.yellow.light)} outline={colour(TONES.red.deep)} />
    ))}
    <Sprite name="cold" picture={art.snow} y={150} active={false} />
    <Figure name="teacher" who="teacher" hold={{ R: 'triangular-flag' }} pose="wave" mood="happy" y={-560} scale={0.9} />
    <node name="flag" width={128} height={104} x={147} y={-254} />
    <Sprite picture={art.counter} y={-344} />
    <Thing name="cooler" of="remote" look="cooler" x={-300} y={-424} scale={0.86}>
      <Draggable refusedBy={['left', 'right', 'jug']} />
    </Thing>
    <Prop name="ticket" of="ticket" size={100} x={-208} y={-430}>
      <Draggable {...REFUSED} />
    </Prop>
    <Prop name="tea" of="bubble-tea" size={118} x={-112} y={-424}>
      <Draggable {...REFUSED} />
    </Prop>
    <Thing name="bill" of="bill" x={112} y={-372} scale={0.6}>
      <Draggable {...REFUSED} />
    </Thing>
    <Thing name="phone" of="phone" look="home" x={204} y={-424} scale={0.58}>
      <Draggable {...REFUSED} />
    </Thing>
    <Sprite name="brush" picture={art.brush} x={302} y={-374} scale={0.9}>
      <Draggable {...REFUSED} />
    </Sprite>
    <Thing name="lion" of="stoneLion" x={-262} y={-660}>
      <Sprite picture={art.tag} x={66} y={54} />
      <Sprite name="dearer" picture={art.dearer} x={66} y={54} active={false} />
    </Thing>
    {/* So low that nothing of the flag looks out below, like the tail of a bubble. */}
    <Accusation caption="假公主！" x={212} y={-252} w={200} />
    <Toast />
    <Bill />
  </LevelRoot>
);
