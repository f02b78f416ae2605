export const iconTitle = '十只小猪找床位';
export const level = '给十只小猪各找个地方睡';
export const hint = '井边、车上、草垛，都能躺。';
export const result = '数三遍，多出一只哼哼。';
