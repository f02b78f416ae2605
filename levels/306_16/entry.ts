export const iconTitle = '猫眼里的三个人';
export const level = '从猫眼找破绽，别乱开门';
export const hint = '说得越急，越要多看一眼。';
export const result = '门没锁，白躲了。';
