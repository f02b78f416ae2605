import { script, spokenBy } from 'kits/story/lines';

const rabbit = spokenBy('girl');

/** The jade rabbit comments on everything. The first ten belong to what gets warm. */
export const lines = script('lv630_11_', {
  window: rabbit('奶奶家！她有暖气！'),
  washing: rabbit('裤子软了，不罚站了！'),
  dog: rabbit('叫你别舔，你非要舔！'),
  kid: rabbit('我的耳朵！原来还在！'),
  kitchen: rabbit('姜汤好了，给嫦娥喝！'),
  bed: rabbit('床一热，后羿就来！'),
  wife: rabbit('她要飞了！带上他吧！'),
  ceiling: rabbit('擦掉鼻涕，屋顶真俊！'),
  wall: rabbit('墙脸红了，不敢冷了！'),
  floor: rabbit('地暖了！我要打滚！'),
  cured: rabbit('不是相思，她是怕冷！'),
  gone: rabbit('人走了，呼噜没走！'),
  opening: rabbit('停暖气了！热水袋呢？'),
});
export type Zone = Exclude<keyof typeof lines, 'cured' | 'gone' | 'opening'>;
