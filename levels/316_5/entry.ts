export const iconTitle = '醒来不在自己家';
export const level = '找出十条线索，再打对电话';
export const hint = '脏的擦一擦，箱子打开看看。';
export const result = '是自己家，妈妈收拾过。';
