/*
 * Pairs the level's spoken lines with their speakers. The first nine keys are also the names by
 * which Place in things.tsx looks up its line, so a key and its thing must be renamed together.
 */
import { script, spokenBy } from 'kits/story/lines';

const waiter = spokenBy('charmer');

/** 阿强 sees a good side of everything. */
export const lines = script('lv316_17_', {
  flour: waiter('您的面粉，抽穗了！'),
  egg: waiter('荷包蛋不肯躺，我劝劝！'),
  bowl: waiter('碗成古董了，\n您轻点端！'),
  chopsticks: waiter('筷子略长，您站远点夹？'),
  onion: waiter('葱花开了，真的葱花！'),
  kitchen: waiter('厨房盖好了！\n还差个厨子！'),
  soup: waiter('汤里来鸭子了，不加钱！'),
  cat: waiter('猫带全家来了，加个座？'),
  napkin: waiter('餐巾飞了，您用袖子？'),
  guest: waiter('老板，\n您下巴上\n有面条！'),
  fifty: { by: 'boss', text: '我说\n五分钟，\n没说\n五十年！' },
  served: { by: 'grandpa', text: '面来了！我爷爷让我端的。' },
  knock: { by: 'boss', text: '厨房\n有门了！\n快敲！' },
});
