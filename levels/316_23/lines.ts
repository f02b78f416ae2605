import { inVoiceOf, type Line, script, spokenBy } from 'kits/story/lines';

const girl = spokenBy('girl');
const boy = spokenBy('boy');

/** What each of them says to a thing without a screen. */
export const lines = script(
  'lv316_23_',
  {
    start: { by: 'grandpa', text: '太阳不要钱，\n怎么没人晒？' },
    item_1: girl('牙膏皮支付？\n怎么绑定？'),
    item_2: boy('这无人机，不用充电？'),
    item_3: girl('哇，活的铃声！'),
    item_4: boy('驾！我有\n坐骑了！'),
    item_5: girl('吹这个\n不费流量！'),
    item_6: boy('真的球？画质太好了！'),
    item_7: girl('爷爷给冬天存了档！'),
    item_8: boy('三、二……去外面数一！'),
    item_9: girl('宠物跑了，\n快组队！'),
    item_10: boy('明天开学？我还坐着？'),
  },
  0,
);

/** Any child may say any of them. */
export const toldBy = (sex: 'f' | 'm', said: Line): Line => inVoiceOf(sex === 'f' ? 'girl' : 'boy', said);
const { start, ...answers } = lines;
export const everyVoice: readonly Line[] = [start, ...Object.values(answers).flatMap((said) => [toldBy('f', said), toldBy('m', said)])];
