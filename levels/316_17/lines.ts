import { script, spokenBy } from 'kits/story/lines';

const waiter = spokenBy('charmer');

/** 阿强 sees a good side of everything. */
export const lines = script('lv316_17_', {
  flour: waiter('您的面粉，抽穗了！'),
  egg: waiter('荷包蛋不肯躺，我劝劝！'),
  bowl: waiter('碗成古董了，您轻点端！'),
  chopsticks: waiter('筷子略长，您站远点夹？'),
  onion: waiter('葱花开了，真的葱花！'),
  kitchen: waiter('厨房盖好了！还差个厨子！'),
  soup: waiter('汤里来鸭子了，不加钱！'),
  cat: waiter('猫带全家来了，加个座？'),
  napkin: waiter('餐巾飞了，您用袖子？'),
  guest: waiter('老板，您下巴上有面条！'),
  fifty: { by: 'boss', text: '我说五分钟，没说五十年！' },
  served: { by: 'grandpa', text: '面来了！我爷爷让我端的。' },
  knock: { by: 'boss', text: '厨房有门了！快敲！' },
});
