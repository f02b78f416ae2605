import { script } from 'kits/story/lines';

/** What the customers say about their new heads. */
export const leveltextdata = script('lv516_79_', [
  { by: 'granny', text: '刚出锅，省得戴帽子。' },
  { by: 'heroine', text: '说好的\n宝石呢？\n先切开？' },
  { by: 'boss', text: '呜——\n总经理\n专列，\n中途不停！', seconds: 5 },
  { by: 'pig', text: '哼……哼……呼噜……' },
  { by: 'dog', text: '汪！汪汪！……吧唧。' },
  { by: 'mother', text: '真好，今天没人喊妈。' },
  { by: 'neighbour', text: '想听新闻？拧一下就有！' },
  { by: 'zombie', text: '睡了三十年，一点没坏。' },
  { by: 'ghost', text: '我怕黑，\n先插上再说。' },
  { by: 'guard', text: '厕所这边，\n跟着我的\n头走。' },
  { by: 'mother', text: '家里钉钉子，我点个头。' },
  { by: 'boss', text: '朕要威风，\n怎么是\n盘菜？' },
  { by: 'heroine', text: '别躲，\n我的头\n在拍你！' },
  { by: 'granny', text: '奶奶一点头，坏人先溜。' },
  { by: 'grandpa', text: '停船十块，\n掉头再收十块。' },
  { by: 'father', text: '洗剪一起，省一道工序！' },
  { by: 'grandpa', text: '买房\n第一步，\n先有一块。' },
  { by: 'girl', text: '鞠个躬，\n地就翻好了！' },
  { by: 'boy', text: '谁敲门？进来吧！' },
  { by: 'cat', text: '喵……它怎么老躲着我？' },
  { by: 'teacher', text: '严格地说，\n只有我是发型。' },
  { by: 'boy', text: '老师说\n我是刺头，\n这回有\n证据了！', seconds: 5 },
] as const);
