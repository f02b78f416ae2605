export const iconTitle = '旺财许了五个愿';
export const level = '满足旺财，它会叼钱回来';
export const hint = '看它望着哪儿，就先买哪样。';
export const result = '第六个愿望：再来一遍。';
