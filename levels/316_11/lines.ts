/*
 * Gives each spoken line a key and a speaker. Reactions pick lines by key and sounds.ts voices the
 * same table; item_10 is the husband's one line.
 */
import { script, spokenBy } from 'kits/story/lines';

const wife = spokenBy('girl');
const husband = spokenBy('boy');

/** Word for word from home. */
export const lines = script('lv316_11_', {
  item_1: wife('这墙，够让王姐难受一星期！'),
  item_2: wife('门大点好，快递进得来！'),
  item_3: wife('新衣服藏里面，别跟你爸说！'),
  item_4: wife('猫都睡上了，你还在加班？'),
  item_5: wife('桌子归我，你用那个角。'),
  item_6: wife('别问多少钱，问就是打折！'),
  item_7: wife('刚拖的地！脚抬起来！'),
  item_8: wife('私房钱？我早就数过了！'),
  item_9: wife('这件？去年就有了呀！'),
  item_10: husband('老婆说得对！\n刚才说啥？'),
  start: wife('孩子他爸，这家该换换了！'),
});
