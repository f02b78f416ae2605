import { script } from 'kits/story/lines';

export const leveltextdata = script('lv_651_6_', [
  { by: 'granny', text: '礼物都成双，准有一半糊弄我！' },
  { by: 'grandpa', text: '胡子是真的，我自己的！' },
  { by: 'teacher', text: '主语错了！糊弄的是隔壁！' },
  { by: 'heroine', text: '我这么美，哪有空作假？' },
  { by: 'neighbour', text: '它是孔雀，今天穿便装！' },
  { by: 'mother', text: '说我假？今晚你洗碗。' },
  { by: 'father', text: '刚出土的！……从厨房出的。' },
  { by: 'girl', text: '假画哪敢画得这么丑？' },
  { by: 'boy', text: '正面是画，背面别看！' },
  { by: 'guard', text: '锅里十只饺子，都能作证！' },
  { by: 'boss', text: '先喝热气，肉明年再上！' },
  { by: 'dog', text: '汪？汪汪汪！' },
  { by: 'cat', text: '喵。……嗝！' },
  { by: 'ghost', text: '反正哪面镜子都照不见我！' },
  { by: 'zombie', text: '不好意思，投诉请先取号。' },
  { by: 'charmer', text: '里面是我的\n心意，看不见！' },
  { by: 'pig', text: '哼！哼哼哼！' },
  { by: 'narrator', text: '您这是验货，还是拆迁？' },
  { by: 'granny', text: '假的一件没少，蛋糕呢？' },
]);
/**
 * The lines outside the steps: 0 comes first, and 17 and 18 follow the sixteen of the guests.
 */
export const [OPENING, SMASHED, CLOSING] = [0, 17, 18];
