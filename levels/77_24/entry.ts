export const iconTitle = '指挥棒是根油条';
export const level = '左右拖，点出能吃的乐器';
export const hint = '真乐器不冒热气，也不掉渣。';
/** Nothing is explained here: whoever is stuck asks 王姐. */
export const answer = '';
export const result = '曲子没演完，乐器吃完了。';
