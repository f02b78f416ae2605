export const iconTitle = '捏个小星球';
export const level = '往星球上盖房子，看它变脸';
export const hint = '想让它笑，把冒烟的换成种树的。';
export const result = '星球说：下次先问我。';
