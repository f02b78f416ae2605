/*
 * Turns a table of spoken lines into lines through script, under one prefix; each entry pairs a
 * speaker with a text, and reactions.ts picks them by key.
 */
import { script } from 'kits/story/lines';

export const lines = script('lv228_1_', {
  sofa: { by: 'father', text: '遥控器在手，谁也别想换台！' },
  remote: { by: 'ghost', text: '借过，我要换台。' },
  falls: { by: 'father', text: '关机！快关机！' },
  gossip: { by: 'neighbour', text: '我跟你们说个秘密！' },
  louder: { by: 'neighbour', text: '喂喂！全城都听着！' },
  eggs: { by: 'grandpa', text: '鸡蛋半价！还剩一分钟！' },
  awake: { by: 'guard', text: '全城不睡，我哪敢睡。' },
  tucked: { by: 'guard', text: '我就靠一下……呼。', seconds: 1.6 },
  early: { by: 'guard', text: '谁关的灯？还有人没睡着！' },
});
