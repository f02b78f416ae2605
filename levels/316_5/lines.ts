/*
 * Holds the words of the level under the keys by which the finds and the controller say them. The
 * number after "item" is that of the clue.
 */
import { script, spokenBy } from 'kits/story/lines';

const [heroine, narrator] = [spokenBy('heroine'), spokenBy('narrator')];

/**
 * A clip given by hand is written in full, prefix included. The entries without a speaker get
 * their manner where they are used, as the question does in the controller.
 */
export const lines = script('lv316_5_', {
  item1: heroine('这副圆眼镜，我认识！'),
  item2: heroine('五点的火车？公鸡都没醒！'),
  item3: narrator('一九七五年，毛衣冠军队。'),
  item4: narrator('画心这位，拍照都没停针。'),
  item5: heroine('枸杞茶还烫嘴，\n刚走！'),
  item6: heroine('马桶都量过……下一个是我！'),
  item7: heroine('第一名，桂香？！'),
  item8: heroine('小偷是跳着舞进来的？'),
  item9: heroine('这味一闻，蚊子包都不痒了！'),
  item10: heroine('我家钥匙！她从来不敲门！'),
  boss: { by: 'boss', text: '毛衣？\n给全公司也织上！', clip: 'lv316_5_11_0' },
  guard: { by: 'guard', text: '我进屋看看……\n哎，真暖和！', clip: 'lv316_5_11_1' },
  granny: { by: 'granny', text: '不冷啊？\n那奶奶改织秋裤！', clip: 'lv316_5_11_2' },
  over: { by: 'father', text: '别跑，我试过，越跑袖子越长！', clip: 'lv316_5_11_3' },
  start: { ...heroine('我睡了一觉，屋子长毛了！'), clip: 'lv316_5_12' },
  all: { ...heroine('床头手机亮了！快让她停针！'), clip: 'lv316_5_13' },
  search: { text: '找找看，昨晚谁来过？' },
  heart: { text: '照片里还有一条线索。' },
  call: { text: '二十秒！打给谁，她才停？' },
});
