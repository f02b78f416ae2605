import { script } from 'kits/story/lines';

const left = (text: string) => ({ by: 'guard', text }) as const;
const right = (text: string) => ({ by: 'boss', text }) as const;

export const lines = script(
  'lv630_15_',
  [
    left('师父最疼我！'),
    right('明明最疼我！'),
    left('我量过了，我这边少！'),
    left('多的？我先替师弟存着。'),
    left('公平了！师弟，出招洗碗！'),
    right('我占百分之几？重新开会！'),
    right('多劳多得，我坐着也很累！'),
    right('接招！输的洗一辈子碗！'),
    left('师父，他的影子比我大！'),
    right('师父，他多吸了一口气！'),
    { text: '哎哟！' },
  ],
  0,
);
/** From somewhere below the clouds. */
export const OUCH = 10;
