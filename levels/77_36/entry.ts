export const iconTitle = '关灯才看得见';
export const level = '找出夜里才出来的东西';
export const hint = '墙上有个开关，按一下。';
export const result = '开灯后，椅子少了一把。';
