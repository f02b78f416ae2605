export const iconTitle = '照片里少个人';
export const level = '把溜走的人拖回照片里';
export const hint = '看衣服认人：谁和旁边的人穿一样？';
export const result = '七张合影，没一张睁眼。';
