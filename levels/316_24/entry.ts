export const iconTitle = '老师念错名字了';
export const level = '改好写错的名字，再点名';
export const hint = '第八个先到，第七个才敢答应。';
export const result = '林老师叫错了自己。';
