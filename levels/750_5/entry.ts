export const iconTitle = '天上掉快递';
export const level = '点一下换位，包裹各归各人';
export const hint = '一人一件轮着来，最后点点花盆。';
export const result = '爸爸数了数，没有他的。';
