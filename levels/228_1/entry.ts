export const iconTitle = '歌词跑出来了';
export const level = '把人物和道具放回歌里';
export const hint = '有的要等别人先站好。';
export const result = '唱完了，鬼在伴唱。';
