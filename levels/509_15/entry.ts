export const iconTitle = '妈妈罢工一天';
export const level = '把十张家务单派给全家';
export const hint = '装睡的、锁门的，划一下就露馅。';
export const result = '碗洗了，锅没人认。';
