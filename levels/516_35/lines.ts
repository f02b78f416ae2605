import { script, spokenBy } from 'kits/story/lines';

const teacher = spokenBy('girl');

/** The first eight call the names as they stand on the register, by their place there. */
export const leveltextdata = script(
  'lv516_35_',
  {
    0: teacher('犬咪！……这是猫还是狗？'),
    1: teacher('师师！老师在这儿，你是谁？'),
    2: teacher('无宝？……不是我拿的！'),
    3: teacher('年糕！坐好！没碗坐不住？'),
    4: teacher('忙忙！非得打电话才理我？'),
    5: teacher('馋馋！\n袋子不响你不醒？'),
    6: teacher('旺财！旺财到了没有？'),
    7: teacher('兽医！兽医到了没有？'),
    8: teacher('大咪！多一点就成狗了。'),
    9: teacher('帅帅！多一横他都不认。'),
    10: teacher('元宝！一出头，钱就没了。'),
    11: teacher('汪？……\n他真到了！下课！'),
    12: teacher('别跑！她今天不带针！'),
  },
  1,
);
