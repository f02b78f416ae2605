export const iconTitle = '八盘青菜八种味';
export const level = '给八盘青菜各加一种调料';
export const hint = '冰箱和柜子里还藏着两瓶。';
export const result = '鞋是谁放桌上的？';
