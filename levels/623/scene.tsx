/*
 * Puts the level together: controller, room and furniture, then hammer and coins, and the endings
 * last, over everything else. What may be dropped where is set here on the hammer and on the stack
 * of coins. What a hit leads to is left to the controller.
 */
import { Prop, Room } from 'art/components';
import { Draggable } from 'kits/drag/Draggable';
import { TokenStack } from 'kits/drag/TokenStack';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv623_LevelCtrl as LevelCtrl } from './controller';
import { Quiet, Scare, Star } from './ending';
import { Furniture } from './things';

/**
 * The places for coins. The hammer is refused here by name, so that it gets an answer of its own.
 * A place inside a group needs the group in its path.
 */
const PLACES = [
  ...['outside/window', 'qiang/surface', 'qiang/hole', 'baoxiangui/water', 'door', 'floor'],
  ...['pyjamas', 'cake', 'tele', 'rug', 'pillow', 'phone'],
];
/**
 * The eight coins go with the controller's index of 7: the eighth payment takes it to -1 and ends
 * the night. Five ways in leave three coins to spend freely.
 */
export const scene = (
  <LevelRoot name="lv_623" panel="623">
    <LevelCtrl music="kongbu_bgm" qian="qian" />
    <Room wall="wallpaper" tone="teal" floor="planks" light="evening" y={100} />
    <Furniture />
    <Prop name="chuizi" of="hammer" size={92} isCentred x={164} y={-566}>
      <Draggable onto={['qiang/crack']} refusedBy={['bedcover/inbed/meizi', ...PLACES]} missSound="err" hitSound="hammer_hit" />
    </Prop>
    <node name="qian" y={-566}>
      <TokenStack
        spends="first"
        hits="on"
        isNearest
        grows={1.3}
        refusedBy={['qiang/crack', 'bedcover/inbed/meizi']}
        missSound="err"
        hitSound="right"
      />
      {Array.from({ length: 8 }, (_, i) => (
        <Prop name={`coin${i}`} of="coin" size={62} isCentred x={-310 + i * 54} />
      ))}
    </node>
    <Quiet />
    <Star />
    <Scare />
  </LevelRoot>
);
