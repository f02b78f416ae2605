export const iconTitle = '闭着眼睛选衣服';
export const level = '帮小雅二选一，别选错';
export const hint = '外套跟着裙子走，配好就别换。';
export const result = '她最后穿了第一件。';
