import { script } from 'kits/story/lines';

/** What a caption stays. */
const seconds = 2.5;

/** The first eleven clips are what he does, not what anybody says. */
export const lines = script(
  'lv306_7_',
  {
    please: { by: 'grandpa', text: '快哭啊！白菜等着呢！' },
    phone: { text: '三集看完，\n枕头能养鱼了。', seconds },
    onion: { text: '洋葱没开口，\n他先哭了。', seconds },
    corset: { text: '一扣上，\n跟拧毛巾一样。', seconds },
    quilt: { text: '捂一捂，\n被子也出汗了。', seconds },
    tea: { text: '喝进去一杯，\n下出来八斤。', seconds },
  },
  12,
);
