export const iconTitle = '镜子里慢一拍';
export const level = '左右拖，找出十处怪事';
export const hint = '碎掉的镜子，拼好再照一照。';
export const result = '镜子里的人先鼓了掌。';
