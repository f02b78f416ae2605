import { script } from 'kits/story/lines';

export const lines = script('lv327_19_', {
  please: { by: 'girl', text: '旺财，让我坐会儿！' },
  no: { by: 'dog', text: '汪。', seconds: 1 },
  never: { by: 'dog', text: '汪汪汪！', seconds: 1 },
  thanks: { by: 'dog', text: '汪呜～', seconds: 1 },
});
