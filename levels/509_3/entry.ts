export const iconTitle = '养娃账单一米长';
export const level = '把十张账单，贴给家里的东西';
export const hint = '付一张，就多一张笑脸。';
export const result = '最贵一项：笑出皱纹。';
