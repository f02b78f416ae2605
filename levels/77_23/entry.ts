export const iconTitle = '妈妈一分钟到家';
export const level = '门响前，找出所有零食袋';
export const hint = '谁坐得最端正，就看他坐着什么。';
export const result = '妈妈手里也有一包。';
