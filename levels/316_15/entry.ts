export const iconTitle = '老李不让进饭馆';
export const level = '拖道具，帮排队的人混进去';
export const hint = '老李也有馋的，给他试试。';
export const result = '都进去了，老李排最后。';
