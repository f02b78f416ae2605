export const iconTitle = '长发公主剪短发';
export const level = '把能当绳子的都递给她';
export const hint = '剪刀可不是绳子，桶里再翻翻。';
export const result = '下来才发现，有电梯。';
