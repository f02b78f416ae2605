export const iconTitle = '这会什么时候完';
export const level = '把2400分钟的会砍到97分钟';
export const hint = '最后两位还想补充？站中间，别理。';
export const result = '散会！下一个会三点开。';
