export const iconTitle = '寒假作业捉迷藏';
export const level = '点开家具，找出十份寒假作业';
export const hint = '会动的都点点，有一份自己会跑。';
export const result = '找齐了，昨天开的学。';
