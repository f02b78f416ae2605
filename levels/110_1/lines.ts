/*
 * Turns what is said in the level into three scripts, each with its own prefix. Grandpa's list
 * goes by the numbers of the things on the stall, so its entry 4 speaks of the umbrella, thing 4.
 */
import { script, type Words } from 'kits/story/lines';

const SECONDS = 2.5;
const grandpa = (text: string): Words => ({ by: 'grandpa', text, seconds: SECONDS });

/** What he says to each thing, in the order of the stall. */
export const dialoglist = script(
  'lv110_1_',
  [
    grandpa('有气了！珍珠味的！'),
    grandpa('看清了！都像我的！'),
    grandpa('住我胡子，不交房租！'),
    grandpa('闻什么闻，我是荷花！'),
    grandpa('喷泉漏水，我打把伞。'),
    grandpa('鱼帮我挡，不收钱！'),
    grandpa('这池子比我会挣钱！'),
    grandpa('字这么小，不算数！'),
    grandpa('舒服！……怎么往上走？'),
    grandpa('就喝一口……嗝！'),
  ],
  0,
);
/**
 * The second line speaks of a fountain that burps, which fits the cola, thing 9.
 */
export const faildialoglist = script('lv110_1_fail', [
  { by: 'guard', text: '这朵荷花，怎么穿毛衣？', seconds: SECONDS },
  { by: 'guard', text: '喷泉还会打嗝？捞上来！', seconds: SECONDS },
]);
export const others = script('lv110_1_other', {
  wish: { by: 'grandpa', text: '没发财！退我一块！' },
  asleep: { by: 'guard', text: '许愿……排队……' },
  empty: { by: 'guard', text: '我的珍珠呢？再买一杯！' },
});
