/*
 * Holds what is said in the level and who says it. The steps take one line for each way a choice
 * can go, nine heavy and nine light; the last five belong to the controller, for the opening and
 * the two endings. The sounds are given the same object, so a new line reaches them without
 * further work.
 */
import { script } from 'kits/story/lines';

/**
 * `as const` keeps the two names as literals instead of plain strings.
 */
const [her, him] = ['heroine', 'boss'] as const;

export const lines = script('lv516_65_', {
  rock: { by: her, text: '石头比同事靠得住。' },
  bread: { by: her, text: '真的饼，就是压肚子！' },
  rice: { by: her, text: '午饭一饱，人就往下沉。' },
  safe: { by: her, text: '抱着公司的钱，真踏实。' },
  dumbbell: { by: her, text: '健身三年，头一回用上。' },
  printer: { by: her, text: '又卡纸？这回卡得好！' },
  anchor: { by: her, text: '稳住，离周一还早着呢。' },
  brick: { by: her, text: '还是砖头好，从来不响。' },
  files: { by: her, text: '旧文件一压，谁也叫不动。' },
  buoy: { by: her, text: '救生圈，就数你话多！' },
  paper: { by: her, text: '老板画的饼，全是气！' },
  cola: { by: her, text: '嗝！……我可没说话！' },
  packet: { by: her, text: '红包！……怎么带钩？' },
  ball: { by: her, text: '一百公斤……的空气？' },
  duck: { by: her, text: '小黄鸭，你出卖我！' },
  table: { by: her, text: '会议太空，桌子都飘了！' },
  phone: { by: her, text: '喂，老板！我在，我在！' },
  shock: { by: her, text: '这回真的来电了！' },
  who: { by: him, text: '周末谁加班？谁冒泡谁来！' },
  diving: { by: her, text: '我在潜水，没看见消息呀。' },
  saturday: { by: him, text: '冒泡了！周六早八点见！' },
  headquarters: { by: 'granny', text: '钱总，总部问谁能加班！' },
  me: { by: him, text: '挪一挪，我也在潜水！' },
});
