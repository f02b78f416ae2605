export const iconTitle = '出门落了个人';
export const level = '帮美玲收拾行李，别落下谁';
export const hint = '最后一块牌子落地前，看看门口。';
export const result = '奶奶的行李是一口铁锅。';
