export const iconTitle = '查房的来了';
export const level = '敲门前，把屋里人打扮过关';
export const hint = '先挪开挡路的，后面还有一件。';
export const result = '老李说合格，顺走个苹果。';
