export const iconTitle = '别抢新娘风头';
export const level = '左右滑，穿得体面又不抢镜';
export const hint = '会发光的、会拖地的都别选。';
export const result = '新娘没输，司仪输了。';
